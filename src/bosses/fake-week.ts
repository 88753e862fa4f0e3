import { endActivity } from "../core/activity";
import { _anchorServerClock, DAY_MS, WEEK_MS } from "../core/clock";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { getXPFor } from "../core/levels";
import { saveState } from "../core/save";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import type { Tree } from "../platform/local-tree";
import { usePlatform } from "../platform/platform";
import { fillTree } from "../platform/testing/fill";
import { nothingYet } from "./hunt";
import { bossTime } from "./record";
import { forgetAttempts } from "./return";
import { skillHunt } from "./skill-boss";
import { worldHunt } from "./world-boss";

/* Puts the player of a test into a boss's week. */

/** The Kraken's. */
export const WEEK = 2944;

export interface Hunter {
  device: FakeDevice;
  uid: string;
}

/** Forgets what only a run of the game knows. */
export function startAnew(): void {
  forgetAttempts();
  Object.assign(bossTime, { _wbSettledThisReturn: 0, lastGoesOn: false });
  for (const { now, family } of [worldHunt, skillHunt]) {
    Object.assign(now, nothingYet());
    family.mode = null;
  }
}

/** A signed-in player who may fight both bosses, on the second day of the week. */
export async function enterWeek(): Promise<Hunter> {
  startAnew();
  const device = fakeDevice(WEEK * WEEK_MS + DAY_MS);
  usePlatform(device);
  endActivity();
  replaceGame({ ..._freshDefaults(), hp: 1300, maxHp: 1300, bossesKilled: ["ruins_boss", "forest_boss"] });
  game.skills.defense = getXPFor(130);
  _anchorServerClock(device.clock.deviceNow());
  const { uid } = await device.accounts.signInWithPopup();
  saveState.signedInUid = uid;
  return { device, uid };
}

/** Puts values into the cloud that no rule has checked. */
export function fillCloud({ storage }: FakeDevice, values: Readonly<Record<string, unknown>>): void {
  const before: Tree = JSON.parse(storage.get("quillfen_cloud") ?? "null");
  const tree = fillTree(values, before);
  storage.set("quillfen_cloud", JSON.stringify(tree));
}
