import { game } from "../core/game";
import { getLevel, getXPFor, MAX_LEVEL } from "../core/levels";
import type { SkillId } from "../core/types";

/* What a fight that is worked out at once needs to know of levels that it gains on the way. */

export const _COMBAT_LVL_SKILLS = ["attack", "strength", "defense", "ranged", "magic"] as const satisfies SkillId[];
export type CombatSkill = (typeof _COMBAT_LVL_SKILLS)[number];

type XpOf = (skill: CombatSkill) => number;
type NextLevels = Readonly<Record<CombatSkill, number>>;

const nextLevel = (xp: number): number => {
  const level = getLevel(xp);
  return level < MAX_LEVEL ? getXPFor(level + 1) : Number.POSITIVE_INFINITY;
};

/** The XP at which each combat skill reaches its next level. */
export const _nextCombatLevels = (xpOf: XpOf): NextLevels => ({
  attack: nextLevel(xpOf("attack")),
  strength: nextLevel(xpOf("strength")),
  defense: nextLevel(xpOf("defense")),
  ranged: nextLevel(xpOf("ranged")),
  magic: nextLevel(xpOf("magic")),
});

export function _combatLevelGained(next: NextLevels, xpOf: XpOf): boolean {
  for (const skill of _COMBAT_LVL_SKILLS) if (xpOf(skill) >= next[skill]) return true;
  return false;
}

/** Lets `work` see the player with other XP in the combat skills than the record holds. */
export function _withLentXp<T>(xpOf: XpOf, work: () => T): T {
  const { skills } = game;
  const stored: Partial<typeof skills> = {};
  const lent = _COMBAT_LVL_SKILLS.filter((skill) => xpOf(skill) !== skills[skill]);
  for (const skill of lent) {
    const xp = xpOf(skill);
    if (skill in skills) stored[skill] = skills[skill];
    skills[skill] = xp;
  }
  try {
    return work();
  } finally {
    for (const skill of lent) {
      const xp = stored[skill];
      if (xp === undefined) delete (skills as Partial<typeof skills>)[skill];
      else skills[skill] = xp;
    }
  }
}
