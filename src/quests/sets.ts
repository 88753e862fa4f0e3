/*
 * Chooses the quests of a day and of a week and puts them on `game.quests`. The number of the day
 * or week goes into the seeds of the draws, so the same number leads to the same choice of ranks,
 * pools and slots. `dailyQuests` and `weeklyQuests` return lists that may hold nulls where no
 * quest came about; `toSet` drops those and files the rest by id together with their rewards. The
 * two init functions replace ids, definitions and rewards in one step, and `fillBoard` calls them
 * only for a list that is empty.
 */
import { type PoolKey, QUEST_SKILL_POOLS } from "../content/quest-pools";
import { DAILY_RANK_SKILLS } from "../content/quest-rewards";
import type { ExtraReward, QuestDef, QuestRank } from "../content/quests";
import { dayOf, serverNow, weekOf } from "../core/clock";
import { game } from "../core/game";
import { type Draw, makeSeededRand, shufflePick } from "../core/random";
import { resolveQuestRewardItem } from "./extra-reward";
import { generateQuestDef } from "./generate";
import { codeOf, pick, SALT, SPREAD, seedOf } from "./seeds";

/**
 * The pools listed for rank A also serve the weekly ranks, the S quests of a day and the bonuses;
 * `withRank` then keeps those that have the wanted rank.
 */
const HARDEST = DAILY_RANK_SKILLS.A;
const withRank = (pools: readonly PoolKey[], rank: QuestRank): PoolKey[] =>
  pools.filter((key) => QUEST_SKILL_POOLS[key].ranks[rank]);

/** Draws a pool that is not used yet; when all are, any of them. */
function pickFresh(draw: Draw, pools: readonly PoolKey[], used: PoolKey[]): PoolKey | undefined {
  const fresh = pools.filter((key) => !used.includes(key));
  const key = pick(draw, fresh.length ? fresh : pools);
  if (key) used.push(key);
  return key;
}

interface QuestSet {
  ids: string[];
  defs: Record<string, QuestDef>;
  rewards: Record<string, ExtraReward>;
}

function toSet(quests: readonly (QuestDef | null)[], kind: "daily" | "weekly", time: number): QuestSet {
  const set: QuestSet = { ids: [], defs: {}, rewards: {} };
  for (const quest of quests) {
    if (!quest) continue;
    set.ids.push(quest.id);
    set.defs[quest.id] = quest;
    const reward = resolveQuestRewardItem(quest, kind, time);
    if (reward) set.rewards[quest.id] = reward;
  }
  return set;
}

// ---- the quests of a day

const DAILY_RANKS = ["E", "E", "D", "D", "C", "C", "B", "B", "A", "A"] as const;
const DAILY_S = 2;
/**
 * Clear of the slots before it: ranked quests take 0 to 9 and the two S quests 10 and 11.
 */
const BONUS_SLOT = 20;
const BONUS_CHANCE = 0.5;
const BONUS_SS_CHANCE = 0.8;

function dailyQuests(day: number): (QuestDef | null)[] {
  const today = [day, SPREAD.time] as const;
  // Kept for each rank apart: the second E quest avoids the pool of the first, but a D quest may
  // have it again. This relies on the slots being drawn in order.
  const used: Partial<Record<QuestRank, PoolKey[]>> = {};
  const quest = (draw: Draw, pools: readonly PoolKey[], rank: QuestRank, slot: number): QuestDef | null => {
    used[rank] ??= [];
    const key = pickFresh(draw, pools, used[rank]);
    return key ? generateQuestDef(key, rank, slot, day, false) : null;
  };

  const ranked = DAILY_RANKS.map((rank, i) => {
    const draw = makeSeededRand(seedOf(0, today, [codeOf(rank), SPREAD.rank], [i + 1, SPREAD.slot]));
    return quest(draw, DAILY_RANK_SKILLS[rank], rank, i);
  });
  const hard = Array.from({ length: DAILY_S }, (_, s) => {
    const draw = makeSeededRand(seedOf(SALT.daySlotS, today, [s + 1, SPREAD.rank]));
    return quest(draw, withRank(HARDEST, "S"), "S", DAILY_RANKS.length + s);
  });
  return [...ranked, ...hard, dailyBonus(day)];
}

function dailyBonus(day: number): QuestDef | null {
  const today = [day, SPREAD.time] as const;
  if (makeSeededRand(seedOf(SALT.day, today))() >= BONUS_CHANCE) return null;
  const draw = makeSeededRand(seedOf(SALT.bonus, today));
  // With the gate of 0.5 before it, a day has an SS bonus in 0.5 × 0.8 = 40% of cases, an S bonus
  // in 10% and none in 50%.
  const rank = draw() < BONUS_SS_CHANCE ? "SS" : "S";
  const key = pick(draw, withRank(HARDEST, rank));
  return key ? generateQuestDef(key, rank, BONUS_SLOT, day, false) : null;
}

/** Hands out the quests of the current day in place of the ones before. */
export function initDailyQuests(): void {
  const day = dayOf(serverNow());
  const { ids, defs, rewards } = toSet(dailyQuests(day), "daily", day);
  Object.assign(game.quests, { daily: ids, dailyDefs: defs, dailyRewards: rewards });
}

// ---- the quests of a week

const WEEKLY_COUNTS = [
  ["C", 2],
  ["B", 3],
  ["A", 3],
  ["S", 3],
] as const;
const WEEKLY_BONUS_SLOT = 99;
const WEEKLY_SS_SLOT = 50;
const SECOND_SS_CHANCE = 0.33;

function weeklyQuests(week: number): (QuestDef | null)[] {
  const thisWeek = [week, SPREAD.time] as const;
  // This one generator decides in a fixed order how many bonuses there are, the rank and pool of
  // each, and last the second SS. An extra draw in between would change all that follow for the
  // same week.
  const draw = makeSeededRand(week);
  const quests: (QuestDef | null)[] = [];
  const add = (key: PoolKey | undefined, rank: QuestRank, slot: number): void => {
    if (key) quests.push(generateQuestDef(key, rank, slot, week, true));
  };

  for (const [rank, count] of WEEKLY_COUNTS) {
    const pools = withRank(HARDEST, rank);
    // The whole list is put in order before the slice; with fewer pools than `count` the rank
    // simply gets fewer quests.
    const order = shufflePick(pools, pools.length, seedOf(0, thisWeek, [codeOf(rank), SPREAD.rank]));
    for (const [slot, key] of order.slice(0, count).entries()) add(key, rank, slot);
  }

  // No bonus in half the weeks, one in a quarter and two in a quarter; the second value is drawn
  // only when the first is below 0.5.
  const bonuses = draw() >= BONUS_CHANCE ? 0 : draw() < 0.5 ? 1 : 2;
  for (let b = 0; b < bonuses; b++) {
    const [rank] = pick(draw, WEEKLY_COUNTS) ?? ["C"];
    add(pick(draw, withRank(HARDEST, rank)), rank, WEEKLY_BONUS_SLOT + b);
  }

  const hardest = withRank(HARDEST, "SS");
  add(pick(makeSeededRand(seedOf(SALT.bonus, thisWeek)), hardest), "SS", WEEKLY_SS_SLOT);
  if (draw() < SECOND_SS_CHANCE)
    add(pick(makeSeededRand(seedOf(SALT.second, thisWeek)), hardest), "SS", WEEKLY_SS_SLOT + 1);
  return quests;
}

/** As `initDailyQuests`, for the week. */
export function initWeeklyQuests(): void {
  const week = weekOf(serverNow());
  const { ids, defs, rewards } = toSet(weeklyQuests(week), "weekly", week);
  Object.assign(game.quests, { weekly: ids, weeklyDefs: defs, weeklyRewards: rewards });
}

/** While an account still waits for the server's clock, the guild's board isn't left empty. */
export function fillBoard(): void {
  if (!game.quests.daily.length) initDailyQuests();
  if (!game.quests.weekly.length) initWeeklyQuests();
}
