import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import type { PetShares, TieredLoot } from "../core/session-loot";
import type { Counts, Tier } from "../core/types";
import { getPetDef } from "../pets/pets";
import { _reduceRaritiesByPetBonus } from "../pets/shares";
import { isEventLoot } from "../world/calendar";
import { homesOf } from "./kinds";

/* What a session, a report or a chest has brought, by kind. */

/** In the order in which the kinds are listed. */
export const LOOT_GROUPS = ["event", "pets", "cons", "tomes", "gear", "ammo", "mats", "food"] as const;
export type LootGroup = (typeof LOOT_GROUPS)[number];

export interface Found {
  name: string;
  qty: number;
  /** Only of items that have tiers. */
  tier?: Tier;
}

function lootKind(name: string): LootGroup {
  if (isEventLoot(name)) return "event";
  if (getPetDef(name)) return "pets";
  const gear = EQUIPMENT[name];
  if (gear) return gear.slot === "ammo" ? "ammo" : "gear";
  const [home] = homesOf(name);
  if (home === "Consumables") return "cons";
  if (home === "Tomes") return "tomes";
  return name in FOOD_HEALS ? "food" : "mats";
}

/** The loot by kind, the best tiers first. What pets found is told apart. */
export function groupLoot(
  loot: PetShares & { items: Readonly<Counts>; itemRarities: Readonly<Record<string, TieredLoot>> },
): Record<LootGroup, Found[]> {
  const groups: Record<LootGroup, Found[]> = {
    event: [],
    pets: [],
    cons: [],
    tomes: [],
    gear: [],
    ammo: [],
    mats: [],
    food: [],
  };
  const tiered = Object.values(loot.itemRarities);
  const byTier = _reduceRaritiesByPetBonus(tiered, loot.petBonusRarities).sort((a, b) => b.tier - a.tier);
  for (const { name, qty, tier } of byTier) groups[lootKind(name)].push({ name, qty, tier });
  const listed = new Set(tiered.map(({ name }) => name));
  for (const [name, all] of Object.entries(loot.items)) {
    const qty = all - (loot.petBonusItems?.[name] ?? 0);
    if (qty > 0 && !listed.has(name)) groups[lootKind(name)].push({ name, qty });
  }
  return groups;
}

type Split<Kind extends LootGroup> = Record<Kind | "others", Found[]>;

/** Some kinds of items told apart from all others, each list in the order in which they were found. */
export function splitLoot<Kind extends LootGroup>(items: Readonly<Counts>, ...apart: Kind[]): Split<Kind> {
  const lists = Object.fromEntries([...apart, "others"].map((key) => [key, []])) as unknown as Split<Kind>;
  for (const [name, qty] of Object.entries(items)) {
    const kind = lootKind(name);
    const list = apart.find((own) => own === kind) ?? "others";
    lists[list].push({ name, qty });
  }
  return lists;
}
