/*
 * Maps an item name to the homes it is listed under. `findHomes` runs a fixed chain of tests on
 * the name: glyph names, the equipment table, the tables for consumables, food, tools and chests,
 * word patterns for materials, then pets and tomes, with Other as the last resort. Gear can get
 * several homes, while the other branches give exactly one. Callers use the wrapped form
 * `homesOf`, and `lootKind` reads only its first entry.
 */
import { CANDY_DEFS } from "../content/candy";
import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { POTIONS } from "../content/potions";
import { TOME_UNLOCKED_PRAYERS } from "../content/prayers";
import { TOOL_NAMES } from "../content/tools";
import { TREASURE_ITEMS } from "../content/treasures";
import { remembered } from "../core/lookup";
import { ALL_STYLES, servesSkills } from "../gear/gear-style";
import { getPetDef } from "../pets/pets";
import { isEventCurrency } from "../world/calendar";
import { isAshlynChest, isSkillBossChest } from "../world/chests";

/*
 * Where an item belongs in the bag. The rules read the English name and the tables, in this order; the first that fits
 * decides. They are case-sensitive: a Greataxe is no Axe.
 */

export type MaterialKind = "ores" | "bars" | "logs" | "bones" | "hides" | "essences" | "other";

/** A section, a list that ends up in one, a kind of material, or the currency of an event. */
export type Home =
  | "MeleeEquipment"
  | "RangedEquipment"
  | "MagicEquipment"
  | "SkillingEquipment"
  | "Arrows"
  | "Spells"
  | "Food"
  | "Tools"
  | "Potions"
  | "EventConsumables"
  | "Consumables"
  | "Pets"
  | "Tomes"
  | "WorldBoss"
  | "SkillBoss"
  | "Treasures"
  | "Other"
  | "EventCurrency"
  | MaterialKind;

/**
 * Matched as whole names, so a whistle with another duration has to be added here to count as a
 * consumable.
 */
const WHISTLES: ReadonlySet<string> = new Set([
  "Pet Whistle (1 day)",
  "Pet Whistle (7 days)",
  "Pet Whistle",
  "Skilling Pet Whistle (1 day)",
  "Skilling Pet Whistle (7 days)",
]);
const tomePrayers: ReadonlySet<string> = new Set(TOME_UNLOCKED_PRAYERS.map((prayer) => prayer.id));

const ACCESSORIES: ReadonlySet<string> = new Set(["cape", "amulet", "ring1"]);

function ammoHome(gear: Equipment): Home {
  // A ranged bonus wins over a magic multiplier, and a sigil is asked for only when neither is
  // set.
  if (gear.rngBonus) return "Arrows";
  if (gear.magicMult) return "Spells";
  return gear.sigil ? "MeleeEquipment" : "Other";
}

/** Gear stands under every style that it serves. */
function gearHomes(name: string, gear: Equipment): Home[] {
  if (gear.slot === "ammo") return [ammoHome(gear)];
  if (servesSkills(gear)) return ["SkillingEquipment"];
  const { slot, atk, str, def, magic } = gear;
  const ranged = gear.ranged || gear.rng || gear.quiver;
  // Gear without ranged or magic stats falls back to melee, so a shield with nothing but `def`
  // still finds a home. A cape, amulet or ring needs `def` for this fallback.
  const plain = !ranged && !magic && (!ACCESSORIES.has(slot) || def);
  const allStyles = name === ALL_STYLES;
  const homes: Home[] = [];
  if (ranged || allStyles) homes.push("RangedEquipment");
  if (magic || allStyles) homes.push("MagicEquipment");
  // Homes add up: a piece with both `atk` and `magic` stands under magic and melee.
  if (atk || str || plain) homes.push("MeleeEquipment");
  return homes;
}

/**
 * Case keeps the patterns apart: a name ending in Core holds only a lower-case "ore", so it passes
 * the first pattern and lands in essences.
 */
const MATERIALS: readonly (readonly [kind: MaterialKind, words: RegExp])[] = [
  ["ores", /Ore|^Coal$|^Gold Nugget$/],
  ["bars", /Bar$/],
  ["logs", /Log|Driftwood|Aeonwood/],
  ["bones", /Bone/],
  ["hides", /hide|Pelt|Leather|Hide|^Abyssal Scale$|^Aeon Scale$/],
  ["essences", /Essence|Crystal|Vial|Ectoplasm|Flesh|Ember|Core|Feather|Ash|Shard|Seed/],
  ["other", /Bowstring|Tail|Cloth|Venom|Arrow Shafts/],
];

/**
 * Spaces must become underscores before the other characters are dropped, or the words would run
 * together. "Knight's Oath" turns into knights_oath, which is then looked up among the prayer ids.
 */
const isTome = (name: string): boolean =>
  name.includes("Tome") ||
  tomePrayers.has(
    name
      .toLowerCase()
      .replace(/\s+/g, "_")
      .replace(/[^a-z_]/g, ""),
  );

function findHomes(name: string): readonly Home[] {
  if (/Glyphstone|Imbued Glyph/.test(name)) return ["MagicEquipment"];
  const gear = EQUIPMENT[name];
  if (gear) return gearHomes(name, gear);
  if (CANDY_DEFS[name]) return ["EventConsumables"];
  if (isEventCurrency(name)) return ["EventCurrency"];
  if (POTIONS[name]) return ["Potions"];
  if (WHISTLES.has(name)) return ["Consumables"];
  if (FOOD_HEALS[name] || name.includes("Raw")) return ["Food"];
  if (TOOL_NAMES.has(name)) return ["Tools"];
  if (isSkillBossChest(name)) return ["SkillBoss"];
  if (isAshlynChest(name) || name === "Castle Key") return ["WorldBoss"];
  if (TREASURE_ITEMS.has(name)) return ["Treasures"];
  const material = MATERIALS.find(([, words]) => words.test(name));
  if (material) return [material[0]];
  if (getPetDef(name)) return ["Pets"];
  return [isTome(name) ? "Tomes" : "Other"];
}

export const homesOf = remembered(findHomes);
