import { EVENT_PETS, type PetBonus, type PetDef } from "../content/pets";
import { SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { game, hasGame } from "../core/game";
import { addItem, countOf } from "../core/holdings";
import type { SkillId } from "../core/types";
import { getPetDef } from "./pets";

/** The pet that the player wears; one in the bag does nothing. */
export function wornPet(): PetDef | undefined {
  const name = hasGame() ? game.equip.pet : null;
  return name ? getPetDef(name) : undefined;
}

const bonus = (key: PetBonus): number => wornPet()?.bonus[key] ?? 0;

/** May be negative: some pets cost gold. */
export const getPetGoldBoost = (): number => bonus("gold_boost");
export const getPetCandyBoost = (): number => bonus("halloween_candy");
export const getPetBoneDouble = (): number => bonus("bone_double");
export const getPetFlatDmg = (): number => bonus("flat_dmg");
export const getPetProductionSpeed = (): number => bonus("production_speed");
export const getPetWalkSpeed = (): number => bonus("walk_speed");

/** Speed for all gathering, and for one skill what its own pet adds. */
export function getPetGatheringSpeed(skill?: SkillId): number {
  const pet = wornPet();
  if (!pet) return 0;
  return (pet.bonus.tool_speed ?? 0) + (skill && pet.skill === skill ? (pet.bonus.skill_speed ?? 0) : 0);
}

/** The colour of a weekly boss's pet. */
export const _worldPetAccent = (name: string): string | undefined =>
  name === WORLD_BOSS.pet ? WORLD_BOSS.color : SKILL_BOSSES.find((boss) => boss.pet === name)?.color;

/** Every player has one of each starter pet, in the bag or worn. */
export function grantStarterPets(): void {
  for (const { name, starter } of EVENT_PETS) {
    if (starter && !countOf(name) && game.equip.pet !== name) addItem(name);
  }
}
