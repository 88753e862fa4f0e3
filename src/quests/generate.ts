import { type PoolKey, QUEST_SKILL_POOLS, type QuestPool, WEEKLY_MULT } from "../content/quest-pools";
import { QUEST_RANK_GOLD } from "../content/quest-rewards";
import type { QuestDef, QuestRank, Task } from "../content/quests";
import { type Draw, makeSeededRand } from "../core/random";
import { codeOf, hashText, pick, pickFrom, SALT, SPREAD, seedOf } from "./seeds";

/** The share of the gold by which it varies. */
const GOLD_SPREAD = 0.08;

interface Wanted {
  task: Task;
  qty: readonly [min: number, max: number];
}

/** One of the things that a pool can ask for at a rank. */
function drawTask(pool: QuestPool, rank: QuestRank, draw: Draw): Wanted | undefined {
  if (!pool.type) {
    const entry = pick(draw, pool.ranks[rank] ?? []);
    return entry && { task: entry.objective, qty: entry.qty };
  }
  const entry = pick(draw, pool.ranks[rank] ?? []);
  return entry && { task: { type: pool.type, item: entry.item }, qty: entry.qty };
}

/** One quest of a pool; null when the pool has none of the rank. `timeSeed` is the number of the day or of the week. */
export function generateQuestDef(
  skillType: string,
  rank: QuestRank,
  index: number,
  timeSeed: number,
  isWeekly: boolean,
): QuestDef | null {
  const pool: QuestPool | undefined = QUEST_SKILL_POOLS[skillType as PoolKey];
  if (!pool) return null;
  const draw = makeSeededRand(
    seedOf(
      isWeekly ? SALT.weekly : 0,
      [hashText(skillType), SPREAD.pool],
      [codeOf(rank), SPREAD.rank],
      [index + 1, SPREAD.slot],
      [timeSeed, SPREAD.ownTime],
    ),
  );
  const wanted = drawTask(pool, rank, draw);
  if (!wanted) return null;
  const qty = pickFrom(draw, wanted.qty) * (isWeekly ? (pool.weeklyMult ?? WEEKLY_MULT) : 1);
  const name = pick(draw, pool.names) ?? "";
  const base = QUEST_RANK_GOLD[isWeekly ? "weekly" : "daily"][rank] ?? 0;
  const variance = Math.floor(draw() * base * GOLD_SPREAD);
  return {
    id: `${isWeekly ? "wdyn" : "dyn"}_${skillType}_${rank}_${index}_${timeSeed}`,
    rank,
    name,
    skillType,
    objectives: [{ ...wanted.task, qty }],
    reward: { gold: draw() < 0.5 ? base + variance : base - variance },
  };
}
