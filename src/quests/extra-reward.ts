import type { PoolKey } from "../content/quest-pools";
import { DAILY_MATERIAL_POOLS, GEAR_POOLS, RANK_RARITY_RANGES } from "../content/quest-rewards";
import type { ExtraReward, Objective, QuestDef, QuestRank } from "../content/quests";
import { makeSeededRand } from "../core/random";
import type { ZoneId } from "../core/types";
import { hashText, pick, pickFrom, SPREAD, seedOf } from "./seeds";

// ---- how far into the game a quest leads

const ZONE_TIERS: Readonly<Partial<Record<ZoneId, number>>> = {
  meadow: 1,
  forest: 2,
  dungeon: 3,
  shadowlands: 4,
  volcano: 5,
  frostlands: 6,
  abyssal: 7,
};

const BOSS_TIERS: Readonly<Partial<Record<string, number>>> = {
  meadow_boss: 1,
  forest_boss: 2,
  dungeon_boss: 3,
  shadow_boss: 4,
  volcano_boss: 5,
  frost_boss: 6,
  abyssal_boss: 7,
  ruins_boss: 8,
};

/** Parts of the names of items; the first row that fits decides. */
const ITEM_TIERS: readonly (readonly [tier: number, name: RegExp])[] = [
  [7, /Abyssal|Colossus|Abyssalite|Tidal/],
  [6, /Glacial Ore|Frost Bone|Frost Dragon|Giant Frost/],
  [5, /Mythril|Elder Bow|Frozen Tuna|Glacial Bar/],
  [4, /Titanium|Ebony|Sea Snake|Anglerfish|Octopus|Dragon Bones|Hellfire/],
  [3, /Cobalt|Aspen|Redwood|Barracuda|Ancient Bone|Imbued Glyph/],
  [2, /Iron Ore|Steel Bar|Birch|Coal|Big Bones|Mossy/],
  [1, /Copper Ore|^Logs$|Minnow|Perch|Salmon|^Bones$/],
];

const RANK_TIERS: Readonly<Record<QuestRank, number>> = { E: 1, D: 1, C: 2, B: 3, A: 4, S: 6, SS: 7 };

function tierOf(objective: Objective): number | undefined {
  if ("zone" in objective) return ZONE_TIERS[objective.zone];
  if ("target" in objective) return BOSS_TIERS[objective.target];
  return "item" in objective ? ITEM_TIERS.find(([, name]) => name.test(objective.item))?.[0] : undefined;
}

/** How far into the game a quest leads, from 1 to 8: by what it asks for, else by its rank. */
function getQuestZoneTier({ objectives, rank }: Pick<QuestDef, "objectives" | "rank">): number {
  for (const objective of objectives) {
    const tier = tierOf(objective);
    if (tier) return tier;
  }
  return RANK_TIERS[rank];
}

// ---- what comes on top of the gold

const LEAST_GEAR_TIER: Readonly<Record<QuestRank, number>> = { E: 1, D: 1, C: 2, B: 3, A: 4, S: 5, SS: 6 };
const BEST_GEAR_TIER = 7;
const FIRST_TIER_WITH_ACCESSORIES = 3;
const STYLES = ["melee", "ranged", "magic"] as const;
/** An accessory comes one time in seven. */
const STYLES_AND_ACCESSORIES = [...STYLES, ...STYLES, "accessory"] as const;

/** What a daily or weekly quest gives beside its gold; null when its rank gives nothing. */
export function resolveQuestRewardItem(
  q: QuestDef,
  poolType: "daily" | "weekly",
  timeSeed: number,
): ExtraReward | null {
  const draw = makeSeededRand(seedOf(0, [hashText(q.id), SPREAD.id], [timeSeed, SPREAD.rewardTime]));
  const materials = poolType === "daily" ? DAILY_MATERIAL_POOLS[q.skillType as PoolKey]?.[q.rank] : undefined;
  if (materials?.length) return pick(draw, materials) ?? null;

  const rarities = RANK_RARITY_RANGES[poolType][q.rank];
  if (!rarities) return null;
  const tier = Math.min(BEST_GEAR_TIER, Math.max(getQuestZoneTier(q), LEAST_GEAR_TIER[q.rank]));
  const style = pick(draw, tier >= FIRST_TIER_WITH_ACCESSORIES ? STYLES_AND_ACCESSORIES : STYLES) ?? "melee";
  const name = pick(draw, GEAR_POOLS[tier]?.[style] ?? []);
  return name ? { name, rarity: pickFrom(draw, rarities) } : null;
}
