import { type Game, game } from "./game";
import { saveGame } from "./save";
import { render } from "./screen";

/** What a record lacks until it is first turned on; for all other settings, absent means on. */
type OffWhenAbsent =
  | "skillBossPass"
  | "tutorialActive"
  | "tutorialDone"
  | "keepScreenOn"
  | "musicEnabled"
  | "hauntedPortal"
  | "starterPetsCollapsed";

/** A setting that the player turns on or off. */
export type Switch = Exclude<
  { [K in keyof Game]-?: NonNullable<Game[K]> extends boolean ? K : never }[keyof Game],
  OffWhenAbsent
>;

/** Settings that older records lack are on; the others have their default. */
export const isOn = (setting: Switch): boolean => game[setting] !== false;

export function toggleSwitch(setting: Switch): void {
  game[setting] = !isOn(setting);
  saveGame();
  render();
}

/** A list of favourites or of what is kept, without an entry that it has or with one that it lacks. */
export const toggled = (list: readonly string[], entry: string): string[] =>
  list.includes(entry) ? list.filter((other) => other !== entry) : [...list, entry];
