/** The names that the whole game shares: ids stored in saves and used as keys of tables. */

export const SKILL_IDS = [
  "woodcutting",
  "mining",
  "fishing",
  "cooking",
  "smithing",
  "crafting",
  "alchemy",
  "magic",
  "attack",
  "strength",
  "defense",
  "ranged",
  "divinity",
  "arcane_arts",
  "thieving",
] as const;
export type SkillId = (typeof SKILL_IDS)[number];

export const GATHERING_SKILLS = ["woodcutting", "mining", "fishing"] as const;
export type GatheringSkill = (typeof GATHERING_SKILLS)[number];
export const isGathering = (skill: SkillId): skill is GatheringSkill =>
  (GATHERING_SKILLS as readonly SkillId[]).includes(skill);

export const SLOT_IDS = [
  "weapon",
  "shield",
  "helm",
  "body",
  "legs",
  "boots",
  "gloves",
  "ring1",
  "ring2",
  "cape",
  "ammo",
  "amulet",
  "pet",
] as const;
export type SlotId = (typeof SLOT_IDS)[number];

export type CombatStyle = "melee" | "ranged" | "magic";

export type ZoneId =
  "meadow" | "forest" | "dungeon" | "shadowlands" | "volcano" | "frostlands" | "abyssal" | "ruins" | "haunted";

export type TabId =
  "skills" | "combat" | "items" | "map" | "forge" | "vael" | "events" | "worldboss" | "skillboss" | "shop" | "tools";

/** A rarity tier, 1 (Common) to 21 (Primordial). */
export type Tier = number;

declare const kept: unique symbol;

/** Items are told apart by their English name. */
export type Counts = Record<string, number> & { [kept]?: never };

/** Counts held per tier; the tiers are texts, as in a stored save. */
export type TierCounts = Counts;

/** Counts of which a save writes only what is noted as changed: what changes `Counts` doesn't take them. */
export type KeptCounts = Readonly<Record<string, number>> & { readonly [kept]?: true };

export type ThievingType = "pickpocket" | "stall" | "heist";
