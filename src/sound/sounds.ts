import type { CombatSound } from "../core/events";
import { late } from "../core/late";
import type { Rarity } from "../core/rarity";
import type { SkillId } from "../core/types";

/*
 * The way to all sound effects. Their code comes once the game can be played, and until then nothing is heard.
 */

const effects = late(() => import("./effects"));
export const fetchSounds = effects.fetch;

/** The sound of an action that the eye sees land `delay` seconds from now. A failed theft is not `ok`. */
export const sfxSkill = (skill: SkillId, ok = true, delay = 0): void => effects.now?.sfxSkill(skill, ok, delay);
/** A treasure flies to the character `delay` seconds from now. */
export const sfxTreasure = (delay = 0): void => effects.now?.sfxTreasure(delay);
/** `at` is when it lands, in seconds from now, if not after the usual flight; `w` the share of the hit points that it took. */
export const sfxCombat = (kind: CombatSound, at: number | null = null, w = 0): void =>
  effects.now?.sfxCombat(kind, at, w);
/** The jingle of a rare find, if it is one. */
export const _rareGearSfx = (name: string, rolls: readonly Rarity[]): void => effects.now?._rareGearSfx(name, rolls);

/** Lets what plays follow the player's volume. */
export const followVolume = (): void => effects.now?.followVolume();
/** Silences all effects until the next one. */
export const sleep = (): void => effects.now?.sleep();
/** Makes ready for the next effect. */
export const wake = (): void => effects.now?.wake();
