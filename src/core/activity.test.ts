import { beforeEach, expect, test } from "vitest";
import type { FakeDevice } from "../platform/fake";
import { activity, asIfRunning, endActivity, goOnAfter, goOnEvery, stopActivity } from "./activity";
import { face, newPlayer, work } from "./fake-player";
import { type FightRecord, fight } from "./fight";
import { run } from "./run";

let device: FakeDevice;
let ran: string[];
const note = (what: string) => () => void ran.push(what);
const MINING = { skill: "mining", name: "Copper Vein", time: 2400 } as const;
const RAT = { id: "rat" } as FightRecord;

beforeEach(() => {
  device = newPlayer();
  ran = [];
});

test("what begins replaces all of what ran, and what that waited for never comes", () => {
  work(MINING);
  run.actionProgress = 40;
  goOnEvery(600, note("pick"));
  face(RAT);
  expect([run.currentAction, run.actionProgress, fight.currentFight]).toEqual([null, 0, RAT]);
  goOnAfter(700, note("first blow"));
  goOnEvery(500, note("blow"));
  device.pass(1000);
  device.shown = false;
  device.pass(1000);
  expect(ran).toEqual(["blow", "blow"]);
  work(MINING);
  device.shown = true;
  device.pass(1000);
  expect([ran.length, fight.now, run.actionProgress]).toEqual([2, null, 0]);
});

test("what only seems to run can end without touching what does, even if both are the same", () => {
  face(RAT);
  goOnEvery(600, note("blow"));
  const { current } = activity;
  asIfRunning(current, () => {
    expect(fight.currentFight).toBe(RAT);
    stopActivity();
    expect(fight.now).toBeNull();
  });
  expect(() =>
    asIfRunning(null, () => {
      throw new Error("half way");
    }),
  ).toThrow();
  device.pass(600);
  expect([activity.current, ran]).toEqual([current, ["blow"]]);
  endActivity();
});
