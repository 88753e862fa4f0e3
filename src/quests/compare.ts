import { _ownedBestTier } from "../bonuses/museum";
import { EQUIPMENT } from "../content/equipment";
import { game } from "../core/game";
import { getRarityByTier } from "../core/rarity";
import type { CombatStyle, SlotId, Tier } from "../core/types";
import { _gearStyle } from "../gear/gear-style";
import { wornTier } from "../gear/worn";

/** A piece of gear at a tier. */
export interface Piece {
  name: string;
  tier: Tier;
}

/** The stats of gear that are points, by their short names. */
export const POINTS = { atk: "ATK", str: "STR", def: "DEF", rng: "RNG", magic: "MAG" } as const;
export const POINT_STATS = Object.keys(POINTS) as (keyof typeof POINTS)[];

type ComparedStat = keyof typeof POINTS | "lifesteal";
const COMPARED_STATS: readonly ComparedStat[] = [...POINT_STATS, "lifesteal"];

/** What a piece gives, in points; lifesteal is a fraction and the same at every tier. */
function statOf(piece: Piece | null, stat: ComparedStat): number {
  const base = (piece && EQUIPMENT[piece.name]?.[stat]) || 0;
  return stat === "lifesteal" ? base : Math.floor(base * getRarityByTier(piece?.tier).mult);
}

export interface StatRow {
  stat: ComparedStat;
  /** What the player has, and what is offered. */
  old: number;
  offered: number;
}

/** The stats that at least one of two pieces has. */
export const compareStats = (old: Piece | null, offered: Piece): StatRow[] =>
  COMPARED_STATS.map((stat) => ({ stat, old: statOf(old, stat), offered: statOf(offered, stat) })).filter(
    (row) => row.old || row.offered,
  );

export function wornPiece(slot: SlotId): Piece | null {
  const name = game.equip[slot];
  return name ? { name, tier: wornTier(slot) } : null;
}

/** The strongest piece that the player has for a slot and a style; the first of equals. */
export function _bestGearOfStyle(slot: SlotId, style: CombatStyle): Piece | null {
  let best: (Piece & { score: number }) | null = null;
  for (const [name, gear] of Object.entries(EQUIPMENT)) {
    if (gear.slot !== slot || _gearStyle(name) !== style) continue;
    const tier = _ownedBestTier(name);
    if (!tier) continue;
    const { atk = 0, str = 0, def = 0, rng = 0, magic = 0 } = gear;
    const score = (atk + str + def + rng + magic) * getRarityByTier(tier).mult;
    if (!best || score > best.score) best = { name, tier, score };
  }
  return best && { name: best.name, tier: best.tier };
}
