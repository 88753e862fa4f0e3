import { addCount, addTiered } from "../core/counts";
import { game } from "../core/game";
import { newSkillSession, type TieredLoot } from "../core/session-loot";
import type { Counts, SkillId } from "../core/types";
import { background } from "../skilling/extras-away";
import { type AwayOutcome, newOfflineResults, type OfflineResults } from "./results";

/* What a grant straight into the record has yielded is told by comparing the record before and after. */

const grownCounts = (into: Counts, before: Counts, now: Counts): void => {
  for (const name in now) {
    const growth = (now[name] ?? 0) - (before[name] ?? 0);
    if (growth > 0) addCount(into, name, growth);
  }
};

type Loot = Record<string, TieredLoot>;

const grownTiers = (into: Loot, before: Loot = {}, now: Loot = {}): void => {
  for (const key in now) {
    const row = now[key];
    const growth = (row?.qty ?? 0) - (before[key]?.qty ?? 0);
    if (row && growth > 0) addTiered(into, row.name, row.tier, growth);
  }
};

/** Looks at the record now; the function it returns tells what has been gained since. */
export function watchGains(): (time: number, outcome: AwayOutcome) => OfflineResults {
  const { gold, skills, sessionLoot: fights, skillSession } = structuredClone(game);
  return (time, outcome) => {
    // What was set up to work off the span may have begun a session of its own.
    const goneOn = skillSession.startTime !== null && skillSession.skill === game.skillSession.skill;
    const work = goneOn ? skillSession : newSkillSession();
    const results = {
      ...newOfflineResults(time),
      ...outcome,
      ...background._bgPetBonus,
      gold: game.gold - gold,
    };
    for (const [skill, xp] of Object.entries(game.skills) as [SkillId, number][])
      if (xp > skills[skill]) results.xp[skill] = xp - skills[skill];
    grownCounts(results.items, work.items, game.skillSession.items);
    grownCounts(results.items, fights.items, game.sessionLoot.items);
    grownTiers(results.itemRarities, work.itemRarities, game.skillSession.itemRarities);
    grownTiers(results.itemRarities, fights.itemRarities, game.sessionLoot.itemRarities);
    results.kills = Math.max(0, game.sessionLoot.kills - fights.kills);
    results.foodEaten = Math.max(0, game.sessionLoot.foodEaten - fights.foodEaten);
    if (work.skill === "thieving" && game.skillSession.skill === "thieving") {
      results.thievingSuccess = Math.max(0, game.skillSession.count - work.count);
      results.thievingCaught = Math.max(0, (game.skillSession.caught ?? 0) - (work.caught ?? 0));
    }
    return results;
  };
}
