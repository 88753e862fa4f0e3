import { POTIONS } from "../content/potions";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { beginActivity, endActivity } from "./activity";
import { serverClock } from "./clock";
import type { FightRecord } from "./fight";
import { _freshDefaults, game, replaceGame, type TimedEffect } from "./game";
import { getXPFor } from "./levels";
import type { RunningAction } from "./run";
import type { SkillId, SlotId, Tier } from "./types";

/* Makes the player of a test what the test needs. */

/** Somebody who has just begun, on a device of their own, and does nothing yet. */
export function newPlayer(now?: number): FakeDevice {
  endActivity();
  const device = fakeDevice(now);
  usePlatform(device);
  replaceGame(_freshDefaults());
  Object.assign(serverClock, { offset: 0, ready: false, confirmed: false });
  return device;
}

/** Has them work at something, or fight somebody; nothing of it goes on by itself. */
export const work = (action: RunningAction): void =>
  beginActivity({ kind: "action", action, progress: 0, stop: endActivity });
export const face = (foe: FightRecord): void =>
  beginActivity({ kind: foe._worldBoss ? "attempt" : "fight", foe, isWalking: false, stop: endActivity });

export function level(skills: Partial<Record<SkillId, number>>): void {
  for (const [skill, to] of Object.entries(skills)) game.skills[skill as SkillId] = getXPFor(to);
}

/** Puts a set of gear on, Common unless a tier is given. */
export function wear(gear: Partial<Record<SlotId, string | [string, Tier]>>): void {
  for (const [slot, piece] of Object.entries(gear) as [SlotId, string | [string, Tier]][]) {
    const [name, tier] = typeof piece === "string" ? [piece, 1] : piece;
    game.equip[slot] = name;
    game.equippedRarity[slot] = tier;
  }
}

/** A potion that has just been drunk. */
export function potion(name: string, msLeft = 1000): TimedEffect {
  const { stat = "", value = 0, flat = 0 } = POTIONS[name] ?? {};
  return { name, stat, value, flat, msLeft };
}
