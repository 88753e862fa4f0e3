import { HOUR_MS } from "./clock";
import type { SkillId } from "./types";

export const MAX_LEVEL = 130;

const easing = (level: number): number =>
  level < 10 ? 0.3 : level < 20 ? 0.65 : level < 30 ? 0.85 : level < 40 ? 0.93 : 1;

/** XP from a level to the next one. Both roundings belong to the curve. */
const step = (level: number): number => Math.floor(Math.floor(level + 300 * 2 ** (level / 7)) * easing(level));

/** Total XP by level; the entry of level 0 is never reached. */
const TOTALS = [0, 0];
for (let level = 1; level < MAX_LEVEL; level++) TOTALS.push((TOTALS[level] ?? 0) + step(level));

/** Total XP that reaches a level. */
export const getXPFor = (level: number): number => TOTALS[Math.min(MAX_LEVEL, Math.ceil(level))] ?? 0;

/** The most XP that a skill can hold. */
export const XP_CAP = getXPFor(MAX_LEVEL);

export function getLevel(xp: number | undefined): number {
  if (!xp || xp < 0) return 1;
  let low = 1;
  let high = MAX_LEVEL;
  while (low < high) {
    const middle = (low + high + 1) >> 1;
    if (getXPFor(middle) <= xp) low = middle;
    else high = middle - 1;
  }
  return low;
}

/** Percent of the way to the next level. */
export function getLvlProg(xp: number): number {
  const level = getLevel(xp);
  if (level === MAX_LEVEL) return 100;
  const from = getXPFor(level);
  return Math.max(0, Math.min(100, ((xp - from) / (getXPFor(level + 1) - from)) * 100));
}

/** Milliseconds from some XP to a level at a rate, or null without one. */
export const msToLevel = (xp: number, level: number, xpHr: number): number | null =>
  xpHr > 0 ? ((getXPFor(level) - xp) / xpHr) * HOUR_MS : null;

/** As `msToLevel`, to the next level; null at the highest too. */
export function msToNextLevel(xp: number, xpHr: number): number | null {
  const level = getLevel(xp);
  return level < MAX_LEVEL ? msToLevel(xp, level + 1, xpHr) : null;
}

/** Hit points that one defence level adds. */
export const hpPerDefLvl = (level: number): number => (level <= 50 ? 5 : 5 + Math.ceil((level - 50) / 8));

/** Maximum hit points at a defence level. */
export function getMaxHpFor(defLvl: number): number {
  let hp = 100;
  for (let level = 1; level <= defLvl; level++) hp += hpPerDefLvl(level);
  return hp;
}

/** The combat level that a map of skill XP stands for: defence and the best of the three styles count most. */
export function getCombatLvl(skills: Partial<Record<SkillId, number>>): number {
  const melee = (getLevel(skills.attack) + getLevel(skills.strength)) / 2;
  const [first = 0, second = 0, third = 0] = [melee, getLevel(skills.ranged), getLevel(skills.magic)].sort(
    (a, b) => b - a,
  );
  return Math.floor(getLevel(skills.defense) * 0.25 + first * 0.75 + second * 0.3 + third * 0.15);
}

/** The level up to which each skill's level-ups have been announced in this run. */
export const announced = { levels: {} as Partial<Record<SkillId, number>> };

/** Takes the levels of a record as known, so that loading it announces nothing. */
export function resetAnnouncedLevels(skills: Partial<Record<SkillId, number>>): void {
  announced.levels = Object.fromEntries(Object.entries(skills).map(([skill, xp]) => [skill, getLevel(xp)]));
}
