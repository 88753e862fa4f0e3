/*
 * Runs quests through their whole life on a fake device: what a day or week hands out, how work is
 * counted and claimed, which things are wanted, and how a refresh replaces, keeps or restores
 * sets. Tests set the server clock, then make sets directly or through checkQuestRefresh, and read
 * the result from the shared game state, which is renewed before each test. Exact ids, amounts and
 * gold are pinned because sets follow from the day or week number, so a changed seed or order of
 * draws fails here.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { _anchorServerClock, DAY_MS, serverClock } from "../core/clock";
import { events } from "../core/events";
import { level, newPlayer } from "../core/fake-player";
import { game, newQuests } from "../core/game";
import { QUEST_BACKUP_KEY, saveState } from "../core/save";
import type { FakeDevice } from "../platform/fake";
import { getQuestDef, isQuestComplete } from "../world/quest-lookup";
import { claimQuestReward, extraRewardOf } from "./claim";
import { addQuestProgress } from "./progress";
import { checkQuestRefresh, rollovers } from "./refresh";
import { initDailyQuests, initWeeklyQuests } from "./sets";
import { getActiveQuestItems } from "./wanted";

let device: FakeDevice;
/**
 * One second into the day. Anchoring also makes the server clock ready, which checkQuestRefresh
 * requires for a signed-in player.
 */
const at = (day: number): void => _anchorServerClock(day * DAY_MS + 1000);

beforeEach(() => {
  device = newPlayer();
  saveState.signedInUid = null;
  // The clock is one object shared by all tests, so it goes back to its unanchored state here.
  Object.assign(serverClock, { ready: false, confirmed: false, offset: 0 });
});

// ---- what is handed out

function daily(day: number): string[] {
  at(day);
  initDailyQuests();
  return game.quests.daily;
}

/**
 * Week 2920 is set as day 20440.
 */
function weekly(week: number): string[] {
  at(week * 7);
  initWeeklyQuests();
  return game.quests.weekly;
}

/**
 * Cuts the prefix and the final number: "dyn_mining_E_0_20600" becomes "mining_E_0". The slot
 * number stays, because the pattern for digits is tied to the end.
 */
const kindsOf = (ids: readonly string[]): string => ids.map((id) => id.replace(/^w?dyn_|_\d+$/g, "")).join(" ");

// The first day has thirteen quests, the last of them in slot 20; the second has the plain twelve.
test.each([
  [
    20600,
    "mining_E_0 divinity_E_1 thieving_D_2 divinity_D_3 woodcutting_C_4 boss_hunt_C_5 smelting_B_6 thieving_B_7 smelting_A_8 boss_hunt_A_9 boss_hunt_S_10 combat_S_11 smithing_SS_20",
  ],
  [
    20442,
    "woodcutting_E_0 mining_E_1 mining_D_2 combat_D_3 divinity_C_4 boss_hunt_C_5 smelting_B_6 thieving_B_7 mining_A_8 smelting_A_9 mining_S_10 divinity_S_11",
  ],
])("every player has the same quests on day %i", (day, kinds) => {
  expect(kindsOf(daily(day))).toBe(kinds);
});

// Values given as expect.any or expect.anything are left unpinned.
test.each([
  [
    20600,
    "mining_E_0",
    "Ore Rush",
    { type: "gather", item: "Copper Ore", qty: 1372 },
    4972,
    { name: "Coal", qty: 450 },
  ],
  [
    20600,
    "boss_hunt_A_9",
    "Boss Hunter",
    { type: "boss_kill", target: "frost_boss", qty: 791 },
    491438,
    { name: "Frost Ring", rarity: 7 },
  ],
  [
    20600,
    "smithing_SS_20",
    "Iron Will",
    { type: "craft", item: "Abyssal Greatsword", qty: 182 },
    5267144,
    { name: "Coal", qty: 8550 },
  ],
  [20442, "woodcutting_E_0", "Log Haul", { type: "gather", item: "Logs", qty: 983 }, 5165, { name: "Logs", qty: 480 }],
  [
    20442,
    "combat_D_3",
    "The Hunt",
    { type: "kill_zone", zone: "forest", qty: 696 },
    expect.any(Number),
    { name: "Adept Gloves", rarity: 5 },
  ],
  [20442, "divinity_C_4", expect.any(String), expect.anything(), expect.any(Number), { skill: "divinity", xp: 32000 }],
  [
    20448,
    "fishing_S_20",
    "Net Full",
    { type: "gather", item: "Raw Octopus", qty: 14373 },
    expect.any(Number),
    expect.anything(),
  ],
])("on day %i the quest %s is the same to the last piece of gold", (day, kind, name, objective, gold, extra) => {
  // The set is made first, so that the id built below belongs to a quest that exists.
  daily(day);
  const id = `dyn_${kind}_${day}`;
  expect(getQuestDef(id)).toMatchObject({ name, objectives: [objective], reward: { gold } });
  expect(extraRewardOf(id)).toEqual(extra);
});

test("half the days have a thirteenth quest, most of them of the highest rank", () => {
  const sets = Array.from({ length: 100 }, (_, i) => daily(20600 + i));
  // What comes after the twelve regular quests; days without an extra one add nothing.
  const bonuses = sets.flatMap((ids) => ids.slice(12));
  expect(sets.every((ids) => ids.length >= 12)).toBe(true);
  // Of the 53 extra quests in these 100 days, 47 are SS and six are of another rank.
  expect([bonuses.length, bonuses.filter((id) => id.includes("_SS_")).length]).toEqual([53, 47]);
});

test("a week has its quests, and now and then more of them", () => {
  const plain = weekly(2920);
  expect(plain).toHaveLength(13);
  // Pins the first two and the last two of the thirteen.
  expect(kindsOf([...plain.slice(0, 2), ...plain.slice(-2)])).toBe(
    "boss_hunt_C_0 smelting_C_1 thieving_C_99 boss_hunt_SS_50",
  );
  expect(getQuestDef(plain[0] ?? "")).toMatchObject({
    name: "Warden's Call",
    objectives: [{ type: "boss_kill", target: "forest_boss", qty: 3755 }],
    reward: { gold: 86165 },
  });
  expect(extraRewardOf(plain[0] ?? "")).toEqual({ name: "Steel Helm", rarity: 7 });

  const rich = weekly(2918);
  expect(rich).toHaveLength(15);
  // Pins places 11, 12 and 14, counted from 0; place 13 is left out.
  expect(kindsOf([...rich.slice(11, 13), ...rich.slice(14)])).toBe("arcane_arts_S_99 smithing_C_100 woodcutting_SS_51");
});

// ---- doing them

test("work that completes a quest claims it", () => {
  at(20442);
  checkQuestRefresh();
  const id = "dyn_woodcutting_E_0_20442";
  // Three short of the 983 wanted. The 50 reported below would make 1030, but progress is capped
  // at 983.
  game.quests.progress[id] = { 0: 980 };
  const gold = game.gold;
  addQuestProgress("gather", "Logs", 50);
  expect(game.quests.progress[id]).toEqual({ 0: 983 });
  expect(game.quests.completed).toEqual([id]);
  // The 480 logs are the quest's extra reward; reporting gathered logs adds none to the inventory.
  expect([game.gold - gold, game.inv.Logs, game.resourceLog.Logs]).toEqual([5165, 480, 480]);
  expect(game.quests.stats).toEqual({ dailyDone: 1, weeklyDone: 0, questlineDone: 0 });
  // Claiming a second time pays nothing.
  claimQuestReward(id);
  expect(game.gold - gold).toBe(5165);
});

test("a step of a questline counts from when the one before it was claimed", () => {
  // One sword short of completing kv_1. While that is unclaimed, kv_2 is locked, and the 5000
  // kills are not kept for it.
  addQuestProgress("craft", "Steel Sword", 499);
  addQuestProgress("kill_any", "any", 5000);
  expect(game.quests.progress.kv_2).toBeUndefined();
  // The last sword claims kv_1 at once, so the same kills now count for kv_2 and complete it.
  addQuestProgress("craft", "Steel Sword", 1);
  addQuestProgress("kill_any", "any", 5000);
  expect(game.quests.completed).toEqual(["kv_1", "kv_2"]);
  expect(game.itemRarities["Titanium Plate"]).toEqual({ 5: 1 });
  expect(game.quests.stats?.questlineDone).toBe(2);
});

test("a quest that also asks for a level is claimed at the next step of any quest after it", () => {
  addQuestProgress("craft", "Steel Greatsword", 500);
  expect(game.quests.completed).not.toContain("bp_1");
  // Completion reads the level live, but a level gained this way reports no quest work, so nothing
  // claims the quest yet.
  level({ strength: 40 });
  expect(isQuestComplete("bp_1")).toBe(true);
  // No open quest wants a Rat, so addQuestProgress returns before it looks for complete quests. A
  // Goblin is wanted, and that report claims bp_1 along the way.
  addQuestProgress("kill", "Rat", 1);
  expect(game.quests.completed).not.toContain("bp_1");
  addQuestProgress("kill", "Goblin", 1);
  expect(game.quests.completed).toContain("bp_1");
});

test("items that a quest takes are handed over at the claim, and only on demand", () => {
  game.quests.daily = ["q"];
  const objectives = [
    { type: "turn_in", item: "Logs", qty: 5 },
    { type: "kill_any", qty: 1 },
  ] as const;
  game.quests.dailyDefs.q = { id: "q", rank: "E", name: "", objectives, reward: { gold: 1 } };
  Object.assign(game.inv, { Logs: 7 });
  // This completes the quest, but one with a "turn_in" objective is left out of automatic
  // claiming.
  addQuestProgress("kill_any", "any", 1);
  expect(game.inv.Logs).toBe(7);
  claimQuestReward("q");
  // Of the 7 logs, the claim takes 5.
  expect(game.inv.Logs).toBe(2);
});

test("the last step of the mage binds a rune once", () => {
  level({ arcane_arts: 110 });
  // Marking mp_5 as claimed opens the step after it.
  game.quests.completed = ["mp_5"];
  addQuestProgress("kill_magic_zone", "abyssal", 100_000);
  expect([game.unlockedRunes, game.inv["Frost Covenant Rune"]]).toEqual([["Frost Covenant Rune"], 1]);
});

test("what quests want carries the highest rank that wants it", () => {
  const quest = (id: string, rank: "E" | "A", qty: number) =>
    ({ id, rank, name: "", objectives: [{ type: "gather", item: "Coal", qty }], reward: {} }) as const;
  game.quests = {
    ...newQuests(),
    daily: ["e"],
    weekly: ["a"],
    dailyDefs: { e: quest("e", "E", 9) },
    weeklyDefs: { a: quest("a", "A", 5) },
  };
  expect(getActiveQuestItems().Coal).toBe("A");
  // With 5 of 5 done, the A quest no longer wants coal, and the E quest's rank shows.
  game.quests.progress = { a: { 0: 5 } };
  expect(getActiveQuestItems().Coal).toBe("E");
});

test("lasting quests want things from the start, a questline only those of its open step", () => {
  // The keys are of mixed kinds: a monster's name, a boss's id and an item's name.
  expect(getActiveQuestItems()).toMatchObject({ Goblin: "E", meadow_boss: "D", "Steel Greatsword": "C" });
  expect(getActiveQuestItems()).not.toHaveProperty("Cobalt Greatsword");
  // Claiming sq_meadow removes its Goblin, while claiming bp_1 opens the next step with its own
  // greatsword.
  game.quests.completed = ["sq_meadow", "bp_1"];
  expect(getActiveQuestItems()).toHaveProperty("Cobalt Greatsword");
  expect(getActiveQuestItems()).not.toHaveProperty("Goblin");
});

test("the cloud gets the progress once, ten seconds after the last of it", () => {
  let saves = 0;
  events.cloudSaveDue.on(() => void saves++);
  // Reports come at 0, 2, 4, 6 and 8 seconds, and each restarts the ten-second wait, so the save
  // is due at 18 seconds.
  for (let i = 0; i < 5; i++) {
    addQuestProgress("gather", "Logs", 1);
    device.pass(2000);
  }
  // Sent at 10 seconds. Unwanted work leaves the timer alone, so the save still comes 8000 ms
  // later.
  addQuestProgress("gather", "Nothing that a quest wants", 1);
  device.pass(7999);
  expect(saves).toBe(0);
  device.pass(1);
  expect(saves).toBe(1);
});

// ---- day by day

test("a quest for a place that this version doesn't know leaves the board", () => {
  at(20442);
  checkQuestRefresh();
  const [id = "", ...others] = game.quests.daily;
  // "moon" is not a key of ZONES, so the next check drops both the id and its definition. The day
  // is unchanged, so no replacement is drawn.
  Object.assign(game.quests.dailyDefs[id] ?? {}, { objectives: [{ type: "kill_zone", zone: "moon", qty: 5 }] });
  checkQuestRefresh();
  expect([game.quests.daily, game.quests.dailyDefs[id]]).toEqual([others, undefined]);
});

test("a new day replaces what was done for its quests, and nothing else", () => {
  at(20442);
  checkQuestRefresh();
  const [claimed = "", begun = ""] = game.quests.daily;
  const [week = ""] = game.quests.weekly;
  game.quests.completed = [claimed, "kv_1"];
  // One entry each for a daily, a weekly and a lasting quest, to show which of them a new day
  // clears.
  game.quests.progress = { [begun]: { 0: 1 }, [week]: { 0: 3 }, sq_meadow: { 0: 2 } };
  // A second check on the same day must leave everything as it was.
  checkQuestRefresh();
  expect(game.quests.completed).toEqual([claimed, "kv_1"]);
  at(20443);
  checkQuestRefresh();
  // The claimed daily goes with its set; the questline step stays claimed for good.
  expect(game.quests.completed).toEqual(["kv_1"]);
  expect(game.quests.progress).toEqual({ [week]: { 0: 3 }, sq_meadow: { 0: 2 } });
  expect([game.quests.lastDailyDay, game.quests.daily.every((id) => id.endsWith("_20443"))]).toEqual([20443, true]);
});

// A set may be one day ahead: 20443 is kept on day 20442. One made for 20445 is beyond that and is
// made anew.
test.each([
  [1, 20443],
  [3, 20442],
])("a set made %i day ahead by a fast device clock", (ahead, kept) => {
  at(20442 + ahead);
  checkQuestRefresh();
  at(20442);
  checkQuestRefresh();
  expect(game.quests.lastDailyDay).toBe(kept);
});

test("an account waits for the server's clock, then everything rolls over even when one part fails", () => {
  const steps: string[] = [];
  vi.spyOn(console, "warn").mockImplementationOnce(() => {});
  // The array is changed in place because checkQuestRefresh loops over this same one. The removed
  // entries are kept and put back at the end.
  const usual = rollovers.splice(
    0,
    rollovers.length,
    () => {
      throw new Error("no weather");
    },
    () => void steps.push("pool"),
  );
  saveState.signedInUid = "robin";
  checkQuestRefresh();
  // Signed in without a ready clock, the check returns before any rollover or set.
  expect([steps, game.quests.daily]).toEqual([[], []]);
  at(20442);
  checkQuestRefresh();
  // The second step ran although the first threw, and the daily set was made as well.
  expect([steps, game.quests.daily.length]).toEqual([["pool"], 12]);
  rollovers.splice(0, rollovers.length, ...usual);
});

test("quests come back from the backup, but not to another account", () => {
  at(20442);
  // The start of day 20442 in milliseconds, as older records stored it.
  const lastDailyRefresh = 1_766_188_800_000;
  const old = { daily: ["x"], completed: ["kv_1"], lastDailyRefresh, _owner: "robin" };
  device.storage.set(QUEST_BACKUP_KEY, JSON.stringify(old));
  // The backup's owner is another account, so it is ignored and new sets are made.
  saveState.signedInUid = "kim";
  checkQuestRefresh();
  expect(game.quests.completed).toEqual([]);
  // The backup is read only when there are no daily quests and no progress, so the state is
  // emptied again.
  game.quests = newQuests();
  saveState.signedInUid = "robin";
  checkQuestRefresh();
  // "x" survives without a definition because its day is still current. The backup holds no weekly
  // set, so one is made.
  expect(game.quests).toMatchObject({
    daily: ["x"],
    completed: ["kv_1"],
    lastDailyDay: 20442,
    weekly: expect.any(Array),
  });
  // The old time has become lastDailyDay and is not carried along.
  expect(game.quests).not.toHaveProperty("lastDailyRefresh");
});
