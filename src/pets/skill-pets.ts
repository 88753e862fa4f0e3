import type { PetBonus, PetDef } from "../content/pets";
import { HOUR_MS, serverNow } from "../core/clock";
import { game } from "../core/game";
import { addItem } from "../core/holdings";
import { _expectN } from "../core/random";
import { TICK_MS } from "../core/run";
import { tallyItem } from "../core/tally";
import { tN, tPetName } from "../core/text";
import { notify, petMark } from "../core/toasts";
import type { SkillId } from "../core/types";
import { SKILL_PET_BY_SKILL } from "./pets";
import { SKILL_WHISTLE_VALUE } from "./whistles";
import { wornPet } from "./worn-pet";

/** The time of training in which one pet is found on average. */
export const SKILL_PET_TARGET_MS = 300 * HOUR_MS;

/** How many pets a span of training that ends now has found. */
export function rollSkillPet(skill: SkillId, timeMs: number): number {
  if (!(timeMs > 0) || !SKILL_PET_BY_SKILL[skill]) return 0;
  const end = game.skillWhistleExpiresAt || 0;
  let boosted = 0;
  if (end) {
    const now = serverNow();
    boosted = Math.max(0, Math.min(Math.min(end, now) - (now - timeMs), timeMs));
  }
  return _expectN((timeMs + boosted * SKILL_WHISTLE_VALUE) / SKILL_PET_TARGET_MS);
}

/** Puts found pets into the bag. */
export function _grantSkillPet(skill: SkillId, n: number): void {
  const pet = SKILL_PET_BY_SKILL[skill];
  if (!(n > 0) || !pet) return;
  addItem(pet, n);
  tallyItem(game.skillSession, pet, n);
  notify(tN("RARE DROP: {0}! Check your pets!", petMark(tPetName(pet))), "legendary");
}

/** One tick of a running action. */
export const _tickSkillPet = (skill: SkillId): void => _grantSkillPet(skill, rollSkillPet(skill, TICK_MS));

/** What the worn pet does for a skill, if it is that skill's pet. */
export function equippedSkillPetBonus(skill: SkillId): PetDef["bonus"] | undefined {
  const pet = wornPet();
  return pet?.skill === skill ? pet.bonus : undefined;
}

const EXTRAS: Partial<Record<SkillId, PetBonus>> = {
  smithing: "smith_extra",
  crafting: "craft_extra",
  cooking: "cook_extra",
  alchemy: "alch_extra",
  arcane_arts: "arcane_extra",
};

/** The chance that the worn pet makes one more product for free. */
export function skillPetExtraChance(skill: SkillId): number {
  const extra = EXTRAS[skill];
  return (extra && equippedSkillPetBonus(skill)?.[extra]) ?? 0;
}
