import { beforeEach, expect, it } from "vitest";
import { MINUTE_MS, serverClock } from "../core/clock";
import { _freshDefaults, type Game, game, replaceGame } from "../core/game";
import { _cloudCompare } from "./compare";
import { _mergeQuestProgress } from "./merge-quests";
import { _mergeCommunityCenter, _mergeWorldBoss } from "./merge-world";

beforeEach(() => replaceGame(_freshDefaults()));

it.each<[local: number, cloud: number, older: number, confirmed: boolean, suspicious: boolean, useCloud: boolean]>([
  [200, 100, 61, true, true, false],
  [200, 100, 59, true, false, false],
  [200, 100, 61, false, false, false],
  [100, 200, -600, true, false, true],
  [100, 100, 0, true, false, true],
  [100, 100, -1, true, false, false],
  [100, 100, 61, true, false, true],
  [100, 100, 61, false, false, false],
  [100, 100, 120, false, false, true],
])(
  "with %i XP here and %i in the cloud, %i min older, clock confirmed: %s",
  (local, cloud, older, confirmed, suspicious, useCloud) => {
    Object.assign(serverClock, { ready: true, offset: 5000, confirmed });
    const copy = { skills: { ..._freshDefaults().skills, mining: cloud } };
    const cloudTime = 1e9;
    const lastSave = cloudTime - 5000 - older * MINUTE_MS;
    const compared = _cloudCompare(copy, cloudTime, { localSide: { lastSave, xp: local } });
    expect([compared.suspiciousConflict, compared.useCloud]).toEqual([suspicious, useCloud]);
    const forced = _cloudCompare(copy, cloudTime, { forceCloud: true, localSide: { lastSave, xp: local } });
    expect(forced.useCloud).toBe(true);
  },
);

const quests = (part: Partial<Game["quests"]>): Game["quests"] => ({ ..._freshDefaults().quests, ...part });

it.each([
  { theirs: { 0: 3 }, mine: { 0: 30 }, merged: 25 },
  { theirs: [3] as unknown as Record<string, number>, mine: { 0: 30 }, merged: 25 },
  { theirs: [7] as unknown as Record<string, number>, mine: undefined, merged: 7 },
])("merges the amounts $mine and $theirs of an objective to $merged", ({ theirs, mine, merged }) => {
  game.quests = quests({
    daily: ["dyn_1"],
    lastDailyDay: 4,
    dailyDefs: { dyn_1: { id: "dyn_1", objectives: [{ qty: 25 }] } } as never,
    progress: mine ? { dyn_1: mine } : {},
  });
  _mergeQuestProgress(quests({ lastDailyDay: 4, progress: { dyn_1: theirs, dyn_gone: theirs } }));
  expect(game.quests.progress).toEqual({ dyn_1: { 0: merged } });
});

it("adds completions, but those of another day or week only when they last", () => {
  game.quests = quests({
    completed: ["a"],
    lastDailyDay: 4,
    lastWeeklyWeek: 1,
    stats: { dailyDone: 5, weeklyDone: 0, questlineDone: 0 },
  });
  const stats = { dailyDone: 2, weeklyDone: 3, questlineDone: 0 };
  _mergeQuestProgress(quests({ completed: ["a", "dyn_1", "wdyn_1", "b"], lastDailyDay: 3, lastWeeklyWeek: 1, stats }));
  expect(game.quests).toMatchObject({ completed: ["a", "wdyn_1", "b"], stats: { dailyDone: 5, weeklyDone: 3 } });
});

it.each<[string, object, object, object]>([
  [
    "a later week",
    { week: 5, dmg: 9, aTicks: 3 },
    { week: 6, dmg: 2, strictWeek: 6 },
    { week: 6, dmg: 2, strictWeek: 6, aTicks: 3 },
  ],
  [
    "the same week",
    { week: 5, dmg: 9, att: 1, strictWeek: 5 },
    { week: 5, dmg: 2, att: 2 },
    { dmg: 9, att: 2, strictWeek: 0 },
  ],
  ["an earlier week", { week: 5, dmg: 1 }, { week: 4, dmg: 2 }, { week: 5, dmg: 1 }],
  ["what is left to claim", { pendingWeek: 3 }, { pendingWeek: 4, pendingDmg: 7 }, { pendingWeek: 4, pendingDmg: 7 }],
  ["what was claimed here", { pendingWeek: 0, claimedWeek: 4 }, { pendingWeek: 4, pendingDmg: 7 }, { pendingWeek: 0 }],
  ["what was claimed there", { claimedWeek: 2 }, { claimedWeek: 3 }, { claimedWeek: 3 }],
])("merges a weekly boss with %s", (_, mine, theirs, merged) => {
  Object.assign(game, { worldBoss: mine });
  _mergeWorldBoss(theirs);
  expect(game.worldBoss).toMatchObject(merged);
});

it.each([
  [
    { pending: 3, goldDay: 5, goldUsed: 2 },
    { pending: 9, goldDay: 5, goldUsed: 4 },
    { pending: 9, goldUsed: 4 },
  ],
  [
    { pending: 3, goldDay: 5, goldUsed: 2 },
    { goldDay: 6, goldUsed: 4 },
    { pending: 3, goldDay: 5, goldUsed: 2 },
  ],
  [null, { goldDay: 6, goldUsed: 4 }, { pending: 0, goldDay: 6, goldUsed: 4 }],
])("merges the community's part %j with %j", (mine, theirs, merged) => {
  game.communityCenter = mine;
  _mergeCommunityCenter(theirs);
  expect(game.communityCenter).toMatchObject(merged);
});
