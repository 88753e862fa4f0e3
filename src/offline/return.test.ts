import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { connect as connectBosses } from "../bosses/connect";
import { launch, quietDevice } from "../cloud/fake-launch";
import { loadCloudSave } from "../cloud/manual-load";
import { cloudEvents, session, setAccount } from "../cloud/session";
import { endFight, startFight } from "../combat/fight-loop";
import { stopActivity } from "../core/activity";
import { _anchorServerClock, HOUR_MS } from "../core/clock";
import { events } from "../core/events";
import { fight } from "../core/fight";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { run } from "../core/run";
import { saveState } from "../core/save";
import { breathe, type FakeDevice, passSlowly } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { goOn } from "../shell/resume";
import { dropAction } from "../skilling/action";
import { startGathering } from "../skilling/gathering";
import { noteHidden, returning } from "./away";
import { _grantColdStartAway } from "./cold-start";
import { connect } from "./connect";
import { awayEvents } from "./events";
import { simulators } from "./grant";
import { beat } from "./heartbeat";
import { awayBetween, noteLeave, notePlayed, noteSilentEnd, owed } from "./owed";
import { beginPresence, comeBack, leave, liveOn } from "./presence";
import { newAwayOutcome, type OfflineResults } from "./results";
import { _applyWakeLock, holdScreenOn } from "./wake-lock";

let device: FakeDevice;
let uid: string;
let age = 0;
const real = { ...simulators };
connectBosses();
connect();

const now = (): number => device.clock.deviceNow();
const anchorAt = (ms: number) => device.cloud.set(`players/${uid}/backgroundTime`, ms);

beforeEach(async () => {
  device = quietDevice();
  // Two returns in a row count as one, and all tests share a page.
  age += 1_000_000;
  device.pass(age);
  await launch(device, "Robin");
  uid = session.currentUser?.uid ?? "";
  game.skills.mining = 500;
  _anchorServerClock(now());
  saveState.startupDone = true;
  beat();
  beginPresence();
  game.leftAtServerEst = null;
});
afterEach(() => {
  Object.assign(simulators, real);
  vi.restoreAllMocks();
});

/** The player looks elsewhere for a while, and the device sleeps: of its clocks only one goes on. */
async function goAway(ms: number): Promise<void> {
  device.shown = false;
  leave("hidden");
  await breathe();
  device.setDeviceClock(now() + ms);
  device.shown = true;
  comeBack();
}

/** The game is in sight for so many seconds. */
async function live(seconds: number): Promise<void> {
  for (let second = 0; second < seconds; second++) {
    await passSlowly(device, 1000, 100);
    beat();
  }
}

test.each([
  [660_000, null],
  [660_001, 60_001],
])("a start %i ms after an anchor paid for 600 s works off %s", async (later, span) => {
  const paid = now() - later;
  await anchorAt(paid);
  Object.assign(game, { lastProcessedBgTime: paid, lastGrantedEnd: paid + 600_000 });
  const times: Record<string, number> = { backgroundTime: paid, foregroundTime: paid + later };
  vi.spyOn(device.cloud, "read").mockImplementation(async (path) => times[path.split("/").at(-1) ?? ""] ?? null);
  const work = vi.spyOn(simulators, "calculateOfflineProgress").mockReturnValue(null);
  await _grantColdStartAway("start", uid);
  expect(work.mock.calls).toEqual(span ? [[span]] : []);
  expect(game.lastGrantedEnd).toBe(paid + later);
});

test.each([
  ["an earlier launch has sent", true],
  ["another device has sent", false],
])("a start that couldn't read the copy that %s pays the time away: %s", async (_, isKnown) => {
  await device.cloud.set(`saves/${uid}`, { game: { lastSave: 77 } });
  if (isKnown) device.storage.set("quillfen_known_copies", "0,77");
  await anchorAt(now() - HOUR_MS);
  const work = vi.spyOn(simulators, "calculateOfflineProgress").mockReturnValue(null);
  await _grantColdStartAway("start", uid);
  await passSlowly(device, 1000);
  expect([work.mock.calls.length, device.reloads]).toEqual(isKnown ? [1, 0] : [0, 1]);
});

test("a start and a sign-in that ask at the same time pay an absence once", async () => {
  await anchorAt(now() - HOUR_MS);
  const work = vi.spyOn(simulators, "calculateOfflineProgress").mockReturnValue(null);
  await Promise.all([_grantColdStartAway("start", uid), _grantColdStartAway("signIn", uid)]);
  expect(work).toHaveBeenCalledTimes(1);
});

test("play while time was owed doesn't shorten an absence after a grant on another device", () => {
  const left = now();
  noteLeave(left);
  notePlayed(HOUR_MS);
  expect(awayBetween(left, left + 3 * HOUR_MS)).toBe(2 * HOUR_MS);
  game.lastGrantedEnd = left + 3 * HOUR_MS;
  game.leftAtServerEst = left + 4 * HOUR_MS;
  expect(awayBetween(left + 4 * HOUR_MS, left + 7 * HOUR_MS)).toBe(3 * HOUR_MS);
});

test("a cloud that can't be asked is asked again after 1, 6, 12, 20, 60 and 60 s", async () => {
  const tries: number[] = [];
  vi.spyOn(device.cloud, "read").mockImplementation(async (path) => {
    if (path.endsWith("backgroundTime")) tries.push(now());
    throw new Error("no answer");
  });
  await goAway(100_000);
  await passSlowly(device, 200_000, 100);
  const first = tries.filter((_, i) => i % 2 === 0);
  const waits = first.slice(1, 7).map((at, i) => Math.round((at - (first[i] ?? 0)) / 1000));
  expect(waits).toEqual([1, 6, 12, 20, 60, 60]);
  expect(owed._offlineAnchorPending).toBe(true);
});

test("a cloud that can't be reached covers the page for long at the first return only", async () => {
  vi.spyOn(device.cloud, "read").mockReturnValue(new Promise(() => {}));
  let covered = 0;
  awayEvents.calculating.on((underWay) => {
    covered += Number(underWay);
  });
  for (const [connected, times] of [
    [true, 1],
    [false, 1],
    [false, 1],
    [true, 2],
  ] as const) {
    session.connected = connected;
    await goAway(HOUR_MS);
    expect(covered).toBe(times);
    session.connected = false;
    await passSlowly(device, 100_000);
  }
});

test("a phone that says that the app is active before its page is in sight covers it all the same", async () => {
  let covered = 0;
  awayEvents.calculating.on((underWay) => {
    covered += Number(underWay);
  });
  device.shown = false;
  leave("hidden");
  await breathe();
  device.setDeviceClock(now() + HOUR_MS);
  comeBack();
  expect([covered, returning()]).toEqual([0, false]);
  device.shown = true;
  comeBack();
  expect(covered).toBe(1);
});

test("a page whose game goes on in another one isn't covered after a sleep", async () => {
  let covered = 0;
  awayEvents.calculating.on((underWay) => {
    covered += Number(underWay);
  });
  device.storage.set("quillfen_turn", "another page's");
  device.pass(HOUR_MS);
  liveOn();
  expect(covered).toBe(0);
});

test("time away belongs to what the player was doing, whatever runs by now", async () => {
  Object.assign(game, { fightTarget: "chicken", lastAction: null, zone: "meadow" });
  const seen: unknown[] = [];
  Object.assign(simulators, {
    processBackgroundTime: () => {
      seen.push(game.lastActivity, game.lastAction);
      return newAwayOutcome();
    },
  });
  await goAway(20_000);
  game.fightTarget = null;
  startGathering("woodcutting", "Tree");
  await passSlowly(device, 3000, 50);
  expect(seen).toEqual([{ kind: "combat", fightTarget: "chicken", zone: "meadow" }, null]);
  expect(game).toMatchObject({ fightTarget: null, lastAction: { name: "Tree" } });
});

test.each([
  ["begun something else keeps at it", () => startGathering("woodcutting", "Tree"), "Tree"],
  ["begun and stopped something else rests", () => [startGathering("woodcutting", "Tree"), dropAction()], undefined],
  ["begun nothing goes on with what the time was granted to", () => {}, "Minnow"],
])("who had stopped everything before the leave, and since the return has %s", async (_, begin, runs) => {
  startGathering("fishing", "Minnow");
  game.lastActivity = game.lastAction && { kind: "skill", action: game.lastAction };
  dropAction();
  await goAway(60_000);
  while (!game.inv["Raw Minnow"]) await passSlowly(device, 50, 50);
  expect(run.currentAction).toBeNull();
  begin();
  await passSlowly(device, 3500, 50);
  expect(run.currentAction?.name).toBe(runs);
});

test("a night that can't be granted yet stays the woodcutter's, whatever is begun before the next leave", async () => {
  startGathering("woodcutting", "Tree");
  game.lastActivity = game.lastAction && { kind: "skill", action: game.lastAction };
  device.setOnline(false);
  session.connected = false;
  await goAway(3 * HOUR_MS);
  startGathering("fishing", "Minnow");
  game.lastActivity = game.lastAction && { kind: "skill", action: game.lastAction };
  await passSlowly(device, 5000);
  leave("hidden");
  noteSilentEnd();
  expect(game.leftDoing).toMatchObject({ action: { name: "Tree" } });
  device.setOnline(true);
});

test("a start pays owed time to what was done before it, and what was begun since goes on", async () => {
  const begin = (skill: "woodcutting" | "fishing", name: string): void => {
    startGathering(skill, name);
    game.lastActivity = game.lastAction && { kind: "skill", action: game.lastAction };
  };
  begin("woodcutting", "Tree");
  noteLeave(now());
  await anchorAt(now());
  stopActivity();
  device.pass(10 * 60_000);
  begin("fishing", "Minnow");
  await _grantColdStartAway("start", uid);
  expect(game.inv.Logs).toBeGreaterThan(200);
  expect(game).toMatchObject({ lastAction: { name: "Minnow" }, skillSession: { skill: "fishing", items: {} } });
});

test("who only glances at the game and lets the device sleep at once is paid for the night", async () => {
  startGathering("woodcutting", "Tree");
  await goAway(2000);
  await passSlowly(device, 1000, 50);
  await goAway(3 * HOUR_MS);
  await passSlowly(device, 3000, 50);
  expect(game.inv.Logs).toBeGreaterThan(4000);
});

test("the yield of owed time is reported, and the session begun since goes on", async () => {
  const told: OfflineResults[] = [];
  awayEvents.granted.on((results) => void told.push(results));
  startGathering("woodcutting", "Tree");
  await goAway(10 * 60_000);
  startGathering("fishing", "Minnow");
  const { skillSession } = game;
  await passSlowly(device, 3000, 50);
  expect(told[0]?.items.Logs).toBe(250);
  expect(game.skillSession).toBe(skillSession);
  expect(game.skillSession).toMatchObject({ skill: "fishing", items: {} });
});

test.each([
  ["is granted first, and the fight that it ends is reported once", true],
  ["can't be granted yet, and is no part of the fight", false],
])("a player with one hit point comes back to a fight: the time away %s", async (_, answers) => {
  const told: OfflineResults[] = [];
  awayEvents.granted.on((results) => void told.push(results));
  if (!answers) vi.spyOn(device.cloud, "read").mockRejectedValue(new Error("no answer"));
  device.draw = 0;
  Object.assign(game, { autoEat: false, hp: 1 });
  startFight("meadow_boss");
  await passSlowly(device, 600, 50);
  await goAway(10 * 60_000);
  // The cloud takes its time.
  device.pass(3000);
  expect([told, game.hp]).toEqual([[], 1]);
  await passSlowly(device, 60_000, 50);
  expect(told).toMatchObject([{ died: true, diedAfter: answers ? 0 : 600 }]);
});

test.each([
  ["read", "backgroundTime"],
  ["set", "foregroundTime"],
  ["read", "foregroundTime"],
] as const)("an account that is replaced during the %s of %s leaves nothing to that one", async (call, what) => {
  const work = vi.spyOn(simulators, "processBackgroundTime");
  const real = device.cloud[call] as (path: string, value?: unknown) => Promise<unknown>;
  vi.spyOn(device.cloud, call).mockImplementation(async (path: string, value?: unknown): Promise<never> => {
    const answer = await real(path, value);
    if (path.endsWith(what)) {
      setAccount({ uid: "another", email: "", createdAt: 1 });
      replaceGame(_freshDefaults());
    }
    return answer as never;
  });
  await goAway(HOUR_MS);
  await live(20);
  expect(work).not.toHaveBeenCalled();
  expect([game.leftAtServerEst, game.lastGrantedEnd]).toEqual([undefined, undefined]);
});

test("a fight that rests until the cloud answers is paid for that time too", async () => {
  const unpaid: number[] = [];
  Object.assign(simulators, {
    processBackgroundTime: (span: number) => {
      unpaid.push(Math.round((now() - left - span) / 1000));
      return newAwayOutcome();
    },
  });
  const left = now();
  const { read } = device.cloud;
  let answers = false;
  vi.spyOn(device.cloud, "read").mockImplementation(async (path) => {
    if (answers) return read(path);
    throw new Error("no answer");
  });
  startFight("chicken");
  await goAway(60_000);
  await live(20);
  answers = true;
  await passSlowly(device, 20_000, 100);
  expect(unpaid).toEqual([0]);
  endFight();
});

test("a simulation that breaks off leaves nothing behind, and the time stays owed", async () => {
  let breaks = true;
  const spans: number[] = [];
  Object.assign(simulators, {
    processBackgroundTime: (span: number) => {
      spans.push(Math.round(span / 1000));
      game.gold += 1000;
      if (breaks) throw new Error("half way");
      return newAwayOutcome();
    },
  });
  await goAway(60_000);
  await passSlowly(device, 3000, 50);
  expect([game.gold, owed._offlineAnchorPending]).toEqual([_freshDefaults().gold, true]);
  breaks = false;
  await goAway(10_000);
  await passSlowly(device, 3000, 50);
  expect(game.gold).toBe(_freshDefaults().gold + 1000);
  expect(spans).toEqual([60, 73]);
});

test("who has left again before the server could tell the time is paid for both at the next return", async () => {
  const spans: number[] = [];
  Object.assign(simulators, {
    processBackgroundTime: (span: number) => {
      spans.push(Math.round(span / 1000));
      return newAwayOutcome();
    },
  });
  await goAway(60_000);
  device.shown = false;
  leave("hidden");
  await passSlowly(device, 5000, 50);
  expect(spans).toEqual([]);
  device.pass(55_000);
  device.shown = true;
  comeBack();
  await passSlowly(device, 3000, 50);
  expect(spans).toEqual([120]);
});

test("an hour asleep while the page is still covered is paid at once, not at the next return", async () => {
  const spans: number[] = [];
  Object.assign(simulators, {
    processBackgroundTime: (span: number) => {
      spans.push(Math.round(span / 60_000));
      return newAwayOutcome();
    },
  });
  await goAway(120_000);
  while (!spans.length) await passSlowly(device, 10, 10);
  noteHidden();
  device.shown = false;
  leave("hidden");
  device.setDeviceClock(now() + HOUR_MS);
  device.shown = true;
  comeBack();
  await passSlowly(device, 4000, 50);
  expect(spans).toEqual([2, 60]);
});

test("a fight that a broken grant had ended goes on", async () => {
  startFight("chicken");
  Object.assign(simulators, {
    processBackgroundTime: () => {
      endFight();
      throw new Error("half way");
    },
  });
  await goAway(60_000);
  await passSlowly(device, 3000, 50);
  expect([game.fightTarget, fight.currentFight?.id]).toEqual(["chicken", "chicken"]);
  const { kills } = game;
  await passSlowly(device, 30_000, 100);
  expect(game.kills).toBeGreaterThan(kills);
  endFight();
});

test("the screen is kept on while the player wants it and looks", async () => {
  const held = new Set<() => void>();
  usePlatform({
    phone: {
      ...device.phone,
      keepAwake: async (released) => {
        held.add(released);
        return async () => void held.delete(released);
      },
    },
  });
  replaceGame({ ..._freshDefaults(), keepScreenOn: true });
  await Promise.all([_applyWakeLock(), _applyWakeLock()]);
  expect(held.size).toBe(1);
  // The phone lets go of a hidden page by itself.
  for (const released of held) released();
  held.clear();
  await _applyWakeLock();
  expect(held.size).toBe(1);
  game.keepScreenOn = false;
  await _applyWakeLock();
  expect(held.size).toBe(0);

  holdScreenOn();
  await breathe();
  replaceGame({ ..._freshDefaults(), keepScreenOn: true });
  events.recordReplaced.emit();
  await breathe();
  expect(held.size).toBe(1);
});

test("a copy from a short absence, loaded by hand, is paid nothing for the play since, and nothing begins by itself", async () => {
  cloudEvents.recordReady.on(goOn);
  game.lastActivity = { kind: "skill", action: { type: "gathering", skill: "mining", name: "Copper Vein" } };
  await passSlowly(device, 3000);
  leave("unloaded");
  await passSlowly(device, 30_000);
  await launch(device, "Robin");
  await _grantColdStartAway("start", uid);
  saveState.startupDone = true;
  await live(600);

  const grant = vi.spyOn(simulators, "processBackgroundTime");
  expect(await loadCloudSave()).toBe(true);
  await live(60);
  expect([grant.mock.calls, run.currentAction]).toEqual([[], null]);
});
