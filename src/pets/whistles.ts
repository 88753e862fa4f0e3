import { DAY_MS, serverClock, serverNow, WEEK_MS } from "../core/clock";
import { fmtTime } from "../core/format";
import { game, type TimedEffect } from "../core/game";
import { addItem, countOf, takeItem } from "../core/holdings";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { canPay, passShopGuard } from "../core/shop-guard";
import { getItemDisplay, tN } from "../core/text";
import { mark, notify } from "../core/toasts";
import type { SkillId } from "../core/types";
import { SKILL_PET_BY_SKILL } from "./pets";

/** What a whistle adds to the chance of a pet, as a fraction. */
const PET_WHISTLE_VALUE = 0.15;
export const SKILL_WHISTLE_VALUE = 0.15;
export const PET_WHISTLE_DAY_MS = DAY_MS;
export const PET_WHISTLE_WEEK_MS = WEEK_MS;
export const PET_WHISTLE_GOLD = 100_000_000;
export const SKILL_WHISTLE_GOLD = 250_000_000;

/** The names under which whistles run; the items say for how long. */
export const COMBAT_WHISTLE = "Pet Whistle";
export const SKILLING_WHISTLE = "Skilling Pet Whistle";

/** One whistle serves the pets that kills leave, the other those that training finds. */
const COMBAT = {
  name: COMBAT_WHISTLE,
  stat: "boss_pet_luck",
  value: PET_WHISTLE_VALUE,
  endField: "petWhistleExpiresAt",
  gold: PET_WHISTLE_GOLD,
  bought: "Combat Pet Whistle (1 day) added to inventory!",
  begun: "Combat Pet Whistle active for {0}! +15% boss & monster pet catch rate.",
  extended: "Combat Pet Whistle extended! Now active for {0}",
} as const;
const SKILLING = {
  name: SKILLING_WHISTLE,
  stat: "skill_pet_luck",
  value: SKILL_WHISTLE_VALUE,
  endField: "skillWhistleExpiresAt",
  gold: SKILL_WHISTLE_GOLD,
  bought: "Skilling Pet Whistle (1 day) added to inventory!",
  begun: "Skilling Pet Whistle active for {0}! +15% skilling pet catch rate.",
  extended: "Skilling Pet Whistle extended! Now active for {0}",
} as const;
type Whistle = typeof COMBAT | typeof SKILLING;
export type WhistleName = Whistle["name"];

const effectOf = ({ name }: { name: WhistleName }): TimedEffect | undefined =>
  game.activeEffects.find((effect) => effect.name === name);

/** How long a whistle still works; not above 0 when it doesn't. */
export const whistleMsLeft = (name: WhistleName): number => (effectOf({ name })?.expiresAt ?? 0) - serverNow();

const runs = (effect: TimedEffect | undefined): effect is TimedEffect => serverNow() < (effect?.expiresAt ?? 0);

function buy(whistle: Whistle): void {
  if (!passShopGuard() || !canPay(whistle.gold)) return;
  game.gold -= whistle.gold;
  addItem(`${whistle.name} (1 day)`);
  notify(tN(whistle.bought), "success");
  saveGame();
  render();
}

function use(whistle: Whistle, ms: number): void {
  const item = `${whistle.name} ${ms === PET_WHISTLE_WEEK_MS ? "(7 days)" : "(1 day)"}`;
  if (!countOf(item)) {
    notify(tN("No {0} in inventory", getItemDisplay(item)), "error");
    return;
  }
  if (!serverClock.confirmed) {
    notify(tN("Waiting for the server clock. Try again in a moment."), "error");
    return;
  }
  takeItem(item);
  const running = effectOf(whistle);
  const extends_ = runs(running);
  const now = serverNow();
  const end = (extends_ ? (running.expiresAt ?? now) : now) + ms;
  const { name, stat, value } = whistle;
  if (extends_) Object.assign(running, { value, expiresAt: end });
  else {
    game.activeEffects = game.activeEffects.filter((effect) => effect !== running);
    game.activeEffects.push({ name, stat, value, expiresAt: end });
  }
  // Outlives the effect, for time away that began while it ran.
  game[whistle.endField] = end;
  notify(tN(extends_ ? whistle.extended : whistle.begun, mark(fmtTime(end - now))), "legendary");
  saveGame();
  render();
}

export const buyPetWhistle1Day = (): void => buy(COMBAT);
export const buySkillWhistle1Day = (): void => buy(SKILLING);

/** Blows a whistle that lasts a day or a week; the time of one kind adds up. */
export const usePetWhistle = (variantMs = PET_WHISTLE_DAY_MS): void => use(COMBAT, variantMs);
export const useSkillWhistle = (variantMs = PET_WHISTLE_DAY_MS): void => use(SKILLING, variantMs);

/** The factor on the chances of pets that kills leave. */
export function getPetWhistleMult(): number {
  const running = effectOf(COMBAT);
  return runs(running) ? 1 + (running.value ?? 0) : 1;
}

/** The same at a server time, for kills that are worked out later. */
export function _petWhistleMultAt(time: number): number {
  const effect = effectOf(COMBAT);
  const end = Math.max(game.petWhistleExpiresAt || 0, effect?.expiresAt ?? 0);
  return time < end ? 1 + (effect?.value ?? PET_WHISTLE_VALUE) : 1;
}

/** The running whistle that helps to find the pet of a skill. */
export function _activeSkillWhistle(skill: SkillId): TimedEffect | undefined {
  const running = SKILL_PET_BY_SKILL[skill] ? effectOf(SKILLING) : undefined;
  return runs(running) ? running : undefined;
}
