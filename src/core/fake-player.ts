import { POTIONS } from "../content/potions";
import { game, type TimedEffect } from "./game";
import { getXPFor } from "./levels";
import type { SkillId, SlotId, Tier } from "./types";

/* Makes the player of a test what the test needs. */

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
export function potion(name: string): TimedEffect {
  const { stat = "", value = 0, flat = 0 } = POTIONS[name] ?? {};
  return { name, stat, value, flat, msLeft: 1000 };
}
