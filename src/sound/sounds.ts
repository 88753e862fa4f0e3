import type { CombatSound } from "../core/events";
import type { Rarity } from "../core/rarity";
import type { SkillId } from "../core/types";

/*
 * The way to all sound effects. Their code comes once the game can be played, and until then nothing is heard.
 */

type Effects = typeof import("./effects");

let effects: Effects | null = null;
let fetching = false;

/** Fetches the sound effects. What fails is tried again at the next call. */
export async function fetchSounds(): Promise<void> {
  if (effects || fetching) return;
  fetching = true;
  try {
    effects = await import("./effects");
  } catch (error) {
    console.warn("Could not load the sounds", error);
  }
  fetching = false;
}

/** The sound of an action that the eye sees land `delay` seconds from now. A failed theft is not `ok`. */
export const sfxSkill = (skill: SkillId, ok = true, delay = 0): void => effects?.sfxSkill(skill, ok, delay);
/** A treasure flies to the character `delay` seconds from now. */
export const sfxTreasure = (delay = 0): void => effects?.sfxTreasure(delay);
/** `at` is when it lands, in seconds from now, if not after the usual flight; `w` the share of the hit points that it took. */
export const sfxCombat = (kind: CombatSound, at: number | null = null, w = 0): void => effects?.sfxCombat(kind, at, w);
/** The jingle of a rare find, if it is one. */
export const _rareGearSfx = (name: string, rolls: readonly Rarity[]): void => effects?._rareGearSfx(name, rolls);

/** Lets what plays follow the player's volume. */
export const followVolume = (): void => effects?.followVolume();
/** Silences all effects until the next one. */
export const sleep = (): void => effects?.sleep();
/** Makes ready for the next effect. */
export const wake = (): void => effects?.wake();
