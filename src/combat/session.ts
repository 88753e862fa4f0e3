import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import { deviceNow, HOUR_MS } from "../core/clock";
import { game, newSessionLoot, type PetShares, type SessionLoot, type TieredLoot } from "../core/game";
import { render } from "../core/screen";
import { sessionMs } from "../core/tally";
import type { Counts, SkillId, Tier } from "../core/types";
import { weaponStyle } from "../gear/worn";
import { homesOf } from "../items/kinds";
import { getPetDef } from "../pets/pets";
import { _reduceRaritiesByPetBonus } from "../pets/shares";
import { isEventLoot } from "../world/calendar";
import { STYLE_SKILLS } from "./kill";

/** The skill that kills train first with the worn weapon. */
export const fightingSkill = (): SkillId => STYLE_SKILLS[weaponStyle()][0] ?? "attack";

export interface FightRates {
  kills: number;
  gold: number;
  xp: number;
  food: number;
}

/** What the session brings in an hour; the figures of a kill follow from its whole kills. */
export function fightRates(session: SessionLoot): FightRates {
  const hours = sessionMs(session) / HOUR_MS;
  const perHour = (count: number): number => (hours > 0 ? Math.floor(count / hours) : 0);
  const kills = perHour(session.kills);
  const ofKills = (sum: number): number => (kills > 0 ? Math.floor((sum / session.kills) * kills) : 0);
  return { kills, gold: ofKills(session.gold), xp: ofKills(Math.floor(session.xp)), food: perHour(session.foodEaten) };
}

/** Counts from zero again; the running fight goes on. */
export function resetSession(): void {
  game.sessionLoot = newSessionLoot(deviceNow());
  render();
}

// ---- what was found, by kind

/** In the order in which the kinds are listed. */
export const LOOT_GROUPS = ["event", "pets", "cons", "tomes", "gear", "ammo", "mats", "food"] as const;
export type LootGroup = (typeof LOOT_GROUPS)[number];

export interface Found {
  name: string;
  qty: number;
  /** Only of items that have tiers. */
  tier?: Tier;
}

function groupOf(name: string): LootGroup {
  if (isEventLoot(name)) return "event";
  if (getPetDef(name)) return "pets";
  const gear = EQUIPMENT[name];
  if (gear) return gear.slot === "ammo" ? "ammo" : "gear";
  const [home] = homesOf(name);
  if (home === "Consumables") return "cons";
  if (home === "Tomes") return "tomes";
  return name in FOOD_HEALS ? "food" : "mats";
}

/** The loot of a session or of a report by kind, the best tiers first. What pets found is told apart. */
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
  for (const { name, qty, tier } of byTier) groups[groupOf(name)].push({ name, qty, tier });
  const listed = new Set(tiered.map(({ name }) => name));
  for (const [name, all] of Object.entries(loot.items)) {
    const qty = all - (loot.petBonusItems?.[name] ?? 0);
    if (qty > 0 && !listed.has(name)) groups[groupOf(name)].push({ name, qty });
  }
  return groups;
}

type LootKind = "events" | "pets" | "ammo" | "items";

const lootKind = (name: string): LootKind => {
  if (isEventLoot(name)) return "events";
  if (getPetDef(name)) return "pets";
  return EQUIPMENT[name]?.slot === "ammo" ? "ammo" : "items";
};

/** The items of a session as its summary shows them, each kind in the order in which it was found. */
export function sortLoot({ items }: SessionLoot): Record<LootKind, [name: string, qty: number][]> {
  const sorted: Record<LootKind, [string, number][]> = { events: [], pets: [], ammo: [], items: [] };
  for (const found of Object.entries(items)) sorted[lootKind(found[0])].push(found);
  return sorted;
}
