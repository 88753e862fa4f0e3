import { beforeEach, expect, test, vi } from "vitest";
import { startFight } from "../combat/fight-loop";
import { findMonster } from "../combat/kill";
import type { QuestDef } from "../content/quests";
import { endActivity } from "../core/activity";
import { dayOf } from "../core/clock";
import { events } from "../core/events";
import { face, level, wear } from "../core/fake-player";
import { _freshDefaults, game, type QuestRecord, replaceGame } from "../core/game";
import { saveState } from "../core/save";
import { breathe, type FakeDevice, fakeDevice } from "../platform/fake";
import type { PhoneNotification } from "../platform/phone";
import { usePlatform } from "../platform/platform";
import { stopAction } from "../skilling/action";
import { startCooking } from "../skilling/cooking";
import { startGathering } from "../skilling/gathering";
import { startSmithing } from "../skilling/production";
import { _foodNotifOnLeave, _foodNotifOnReturn, planAhead, toggleGoalNotif, toggleMatsOutNotif } from "./notifications";

const notices = vi.hoisted((): string[] => []);
vi.mock("../core/toasts", async (load) => ({
  ...(await load<typeof import("../core/toasts")>()),
  notify: (text: string) => void notices.push(text),
}));

let device: FakeDevice;
/** What the phone holds. */
const held = new Map<number, PhoneNotification>();
const service = { state: "granted", asked: 0 };
events.plansChanged.on(planAhead);

beforeEach(() => {
  device = fakeDevice(Date.UTC(2026, 5, 10));
  device.phone = {
    ...device.phone,
    native: true,
    notifications: {
      permission: async () => service.state,
      requestPermission: async () => {
        service.asked++;
        return service.state;
      },
      schedule: async (list) => {
        for (const notice of list) held.set(notice.id, notice);
      },
      cancel: async (ids) => {
        for (const id of ids) held.delete(id);
      },
    },
  };
  usePlatform(device);
  Object.assign(service, { state: "granted", asked: 0 });
  saveState.startupDone = true;
  replaceGame(_freshDefaults());
  endActivity();
  held.clear();
  notices.length = 0;
  vi.spyOn(console, "log").mockImplementation(() => {});
});

/** Milliseconds from now until a notification is due. */
const dueIn = (id: number): number | undefined => {
  const notice = held.get(id);
  return notice && notice.at - device.clock.deviceNow();
};

async function cookPike(raw: number): Promise<void> {
  level({ cooking: 60 });
  game.inv = { "Raw Pike": raw };
  startCooking("pike");
  await breathe();
}

test("the phone warns of materials that run out", async () => {
  await cookPike(1000);
  expect(dueIn(1001)).toBe(430_000);
  expect(held.get(1001)).toMatchObject({
    title: "Cooking mats running low",
    body: "Raw Pike runs out in ~2 minutes. Restock or switch tasks.",
    smallIcon: "ic_stat_name",
    iconColor: "#a78bfa",
  });
  stopAction();
  await breathe();
  expect(held.size).toBe(0);
  await cookPike(137);
  expect(dueIn(1001)).toBeUndefined();
});

test("of two inputs the one that lasts shorter is named, and an action that stops at once leaves nothing behind", async () => {
  level({ smithing: 20 });
  game.inv = { "Iron Bar": 5000, Coal: 900 };
  startSmithing("Steel Bar");
  await breathe();
  expect(held.get(1001)?.body).toMatch(/^Coal runs out/);
  stopAction();
  startSmithing("Steel Bar");
  stopAction();
  await breathe();
  expect(held.size).toBe(0);
});

test("a goal is announced for the moment when it will be reached", async () => {
  game.skillGoals = { woodcutting: 30 };
  startGathering("woodcutting", "Tree");
  await breathe();
  expect(held.get(1002)).toMatchObject({ title: "Woodcutting goal reached!", body: "You hit Lvl 30 Woodcutting." });
  expect(dueIn(1002)).toBeGreaterThan(60_000);
  const { at = 0 } = held.get(1002) ?? {};
  // So near that the notification that stands is right.
  level({ woodcutting: 30 });
  game.skills.woodcutting -= 1;
  planAhead();
  await breathe();
  expect(held.get(1002)?.at).toBe(at);
  level({ woodcutting: 30 });
  planAhead();
  await breathe();
  expect(held.has(1002)).toBe(false);
});

test("no goal is announced that the materials don't last for", async () => {
  game.skillGoals = { cooking: 61 };
  for (const [raw, announced] of [
    [10, false],
    [10_000, true],
  ] as const) {
    await cookPike(raw);
    expect(held.has(1002)).toBe(announced);
  }
});

function cut(quests: Partial<QuestRecord>): void {
  Object.assign(game.quests, quests);
  startGathering("woodcutting", "Tree");
}

/** At 1500 an hour, until midnight. */
function cutForToday(qty: number): void {
  const objectives: QuestDef["objectives"] = [{ type: "gather", item: "Logs", qty }];
  const quest: QuestDef = { id: "dyn_logs", rank: "E", name: "", desc: "", objectives, reward: {} };
  cut({ daily: [quest.id], dailyDefs: { [quest.id]: quest }, lastDailyDay: dayOf(device.clock.deviceNow()) });
}

function forge(bars: number): void {
  level({ smithing: 130 });
  game.inv = { "Steel Bar": bars };
  startSmithing("Steel Sword");
}

function huntGoblins(strength: number, arrows = 0): void {
  level({ attack: strength, strength, defense: strength, ranged: strength });
  game.quests.progress.sq_meadow = { 0: 50 };
  game.itemRarities = { "Copper Arrows": { 1: arrows } };
  if (arrows) wear({ weapon: "Short Bow", ammo: "Copper Arrows" });
  startFight("goblin");
}

test.each<[does: string, begin: () => void, told: string | undefined]>([
  ["cuts one of two kinds of logs", () => cut({}), undefined],
  ["cuts the last logs", () => cut({ progress: { sq_woodsman: { 1: 250 } } }), "The Woodsman finished."],
  ["cuts all logs before midnight", () => cutForToday(30_000), "A daily/weekly quest just finished."],
  ["needs until tomorrow", () => cutForToday(40_000), undefined],
  ["has all bars", () => forge(1500), "Steel and Will finished."],
  ["has one bar too few", () => forge(1499), undefined],
  ["hunts and survives", () => huntGoblins(60), "First Strike finished."],
  ["won't survive", () => huntGoblins(1), undefined],
  ["has enough arrows", () => huntGoblins(60, 5000), "First Strike finished."],
  ["has too few arrows", () => huntGoblins(60, 50), undefined],
])("who %s is told: %3$s", async (_, begin, told) => {
  begin();
  planAhead();
  await breathe();
  expect(held.get(1003)?.body).toBe(told);
});

function fightScorpion(): void {
  const foe = findMonster("scorpion");
  if (!foe) throw new Error("no scorpion");
  level({ attack: 60, strength: 60, defense: 60 });
  Object.assign(game, { maxHp: 420, hp: 420, inv: { "Cooked Chicken": 300 } });
  face({ ...foe, currentHp: foe.hp });
}

test("food is watched from the leave to the return, also when that comes at once", async () => {
  fightScorpion();
  planAhead();
  await breathe();
  expect(held.has(1004)).toBe(false);
  _foodNotifOnLeave();
  await breathe();
  expect(held.get(1004)?.body).toMatch(/^Scorpion: your food runs out in ~5 minutes/);
  const before = held.get(1004);
  _foodNotifOnLeave();
  await breathe();
  expect(held.get(1004)).toBe(before);
  _foodNotifOnReturn();
  await breathe();
  expect(held.size).toBe(0);
  _foodNotifOnLeave();
  _foodNotifOnReturn();
  await breathe();
  expect(held.size).toBe(0);
});

test("without permission nothing is planned, every start asks for it once, and a leave never does", async () => {
  service.state = "denied";
  fightScorpion();
  _foodNotifOnLeave();
  await breathe();
  expect(service.asked).toBe(0);
  game.skillGoals = { cooking: 70 };
  await cookPike(1000);
  expect([held.size, service.asked]).toEqual([0, 1]);
  await cookPike(1000);
  expect([held.size, service.asked]).toEqual([0, 2]);
  game.goalNotif = false;
  await toggleGoalNotif();
  expect(game.goalNotif).toBe(true);
  expect(notices).toEqual(["Notification permission needed. Enable in phone Settings → Apps → Quillfen."]);
});

test("a kind that is switched off is called off, and planned again when it is switched on", async () => {
  await cookPike(1000);
  await toggleMatsOutNotif();
  expect(held.has(1001)).toBe(false);
  await toggleMatsOutNotif();
  await breathe();
  expect(held.has(1001)).toBe(true);
});
