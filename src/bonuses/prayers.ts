import { PRAYERS, type Prayer, type PrayerEffect, TOME_UNLOCKED_PRAYERS } from "../content/prayers";
import { KIND_COLOR } from "../content/skill-colors";
import { events } from "../core/events";
import { game } from "../core/game";
import { getLevel, getXPFor } from "../core/levels";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { isOn, toggled } from "../core/switches";
import { tN, tPray } from "../core/text";
import { mark, notify } from "../core/toasts";
import { equippedSkillPetBonus } from "../pets/skill-pets";

export type PrayerEffects = Readonly<Partial<Record<PrayerEffect, number>>>;

const NONE: PrayerEffects = {};

const prayers = new Map([...PRAYERS, ...TOME_UNLOCKED_PRAYERS].map((prayer) => [prayer.id, prayer]));

export const findPrayer = (id: string): Prayer | undefined => prayers.get(id);

/** The last prayer that a pet has strengthened: fights ask for it at every blow. */
let strengthened = { of: NONE, power: 0, effects: NONE };

/** All that a prayer gives grows; what it takes does not. */
function strengthen(of: PrayerEffects, power: number): PrayerEffects {
  if (strengthened.of !== of || strengthened.power !== power) {
    const effects: Partial<Record<PrayerEffect, number>> = { ...of };
    for (const key of Object.keys(effects) as PrayerEffect[])
      if (key !== "dmg_increase") effects[key] = (effects[key] ?? 0) * (1 + power);
    strengthened = { of, power, effects };
  }
  return strengthened.effects;
}

/** What the active prayer does. It rests while the divinity level is too low for it. */
export function getPrayerBonuses(): PrayerEffects {
  const prayer = game.activePrayer ? findPrayer(game.activePrayer) : undefined;
  if (!prayer || game.skills.divinity < getXPFor(prayer.level)) return NONE;
  const power = equippedSkillPetBonus("divinity")?.blessing_power;
  return power ? strengthen(prayer.effect, power) : prayer.effect;
}

/** Chooses a prayer in place of the active one, or lets go of that one. */
export function togglePrayer(prayerId: string): void {
  const prayer = findPrayer(prayerId);
  if (!prayer) return;
  const name = mark(tPray(prayer.name), KIND_COLOR.Divinity);
  if (game.activePrayer === prayerId) {
    game.activePrayer = null;
    notify(tN("{0} deactivated", name));
  } else if (getLevel(game.skills.divinity) < prayer.level) {
    notify(tN("Need Divinity level {0}", prayer.level), "error");
    return;
  } else {
    game.activePrayer = prayerId;
    notify(tN("{0} activated!", name), "success");
  }
  events.productionBonusChanged.emit();
  saveGame();
  render();
}

export function toggleFavoritePrayer(id: string): void {
  game.favoritePrayers = toggled(game.favoritePrayers, id);
  saveGame();
  render();
}

/** The prayers that the player is shown: those of tomes only once they have been read. */
export const listedPrayers = (): Prayer[] => [
  ...PRAYERS,
  ...TOME_UNLOCKED_PRAYERS.filter((prayer) => game.unlockedTomes.includes(prayer.id)),
];

/** Whether a stronger prayer does all that this one does, so that lists may leave it out. */
export function isPrayerDominated(prayer: Prayer): boolean {
  const level = getLevel(game.skills.divinity);
  if (prayer.level > level || prayer.id === game.activePrayer || game.favoritePrayers.includes(prayer.id)) return false;
  const covers = ({ effect }: Prayer): boolean =>
    (effect.dmg_increase ?? 0) <= (prayer.effect.dmg_increase ?? 0) &&
    (Object.keys(prayer.effect) as PrayerEffect[]).every(
      (key) => key === "dmg_increase" || (effect[key] ?? 0) >= (prayer.effect[key] ?? 0),
    );
  // A tome's prayer needs no level, so it outranks none.
  return PRAYERS.some((other) => other.level <= level && other.level > prayer.level && covers(other));
}

/** The favourites, or all prayers that there is a use for, and how many weaker ones that leaves out. */
export function shownPrayers(favorites: boolean): { shown: Prayer[]; hidden: number } {
  const all = listedPrayers();
  if (favorites) return { shown: all.filter(({ id }) => game.favoritePrayers.includes(id)), hidden: 0 };
  const shown = isOn("hideWeakerBlessings") ? all.filter((prayer) => !isPrayerDominated(prayer)) : all;
  return { shown, hidden: all.length - shown.length };
}
