import type { QuestRank } from "../content/quests";
import type { Draw } from "../core/random";

/*
 * The quests of a day or a week are worked out from its number alone, so that every player has the same ones and two
 * devices of one player can be brought together. Each draw, its seed and its place in the sequence are fixed for good.
 */

/** Factors that spread a number over 32 bits. */
export const SPREAD = {
  time: 2654435761,
  pool: 2654435761,
  id: 2654435761,
  rank: 668265263,
  slot: 374761393,
  ownTime: 2246822519,
  rewardTime: 48271,
} as const;

/** Keeps the draws for different purposes of one day or week apart. */
export const SALT = { day: 0x1234, daySlotS: 0xbeef, bonus: 0xdead, second: 0xface, weekly: 0xabcd } as const;

/** Mixes numbers, each times its factor, into one seed. Products keep their lowest 32 bits. */
export const seedOf = (salt: number, ...parts: readonly (readonly [value: number, factor: number])[]): number =>
  parts.reduce((seed, [value, factor]) => seed ^ Math.imul(value, factor), salt) >>> 0;

export function hashText(text: string): number {
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) >>> 0;
  return hash;
}

/** The number that stands for a rank in a seed; S and SS share theirs. */
export const codeOf = (rank: QuestRank): number => rank.charCodeAt(0);

/** One element for one draw; none from an empty list. */
export const pick = <T>(draw: Draw, list: readonly T[]): T | undefined => list[Math.floor(draw() * list.length)];

/** A whole number from a range, both ends included. */
export const pickFrom = (draw: Draw, [min, max]: readonly [number, number]): number =>
  min + Math.floor(draw() * (max - min + 1));
