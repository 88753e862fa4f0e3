import { CANDY_DEFS } from "../content/candy";
import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { EVENTS, type SeasonalEvent } from "../content/events";
import { ANY_WORD, MAT_ORDER, WORD_ORDER } from "../content/log-order";
import { MONSTERS, type Monster } from "../content/monsters";
import { BOSS_PETS, EVENT_PETS, MONSTER_PETS, type PetDef, SKILL_PETS } from "../content/pets";
import { POTIONS } from "../content/potions";
import { ZONES } from "../content/zones";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { lookUp } from "../core/lookup";
import type { ZoneId } from "../core/types";
import { getItemMaterialTier } from "../gear/material-tier";
import { _museumPieceCmp } from "../gear/order";
import { TOMES } from "../items/drink";
import { getPetDef } from "../pets/pets";
import { getActiveEvent, isEventLoot } from "../world/calendar";
import { isAshlynChest } from "../world/chests";

/* What the player has ever done, sorted for reading. Names tell what an item is, and capitals count: a Greataxe is no Axe. */

interface Counted {
  name: string;
  qty: number;
}

type Test<Kind> = (name: string) => Kind | null;

/** Sorts what was counted into kinds; of equals the one that came first stays first. */
function sorted<Kind extends string>(
  kinds: readonly Kind[],
  kindOf: Test<Kind>,
  compare: (a: string, b: string) => number,
): { kind: Kind; items: Counted[] }[] {
  const found = new Map<Kind | null, Counted[]>();
  for (const [name, qty] of Object.entries(game.resourceLog)) {
    const kind = kindOf(name);
    const items = found.get(kind);
    if (items) items.push({ name, qty });
    else found.set(kind, [{ name, qty }]);
  }
  return kinds.flatMap((kind) => {
    const items = found.get(kind);
    return items ? [{ kind, items: items.sort((a, b) => compare(a.name, b.name)) }] : [];
  });
}

// ---- monsters

interface ZoneKills {
  zone: ZoneId;
  total: number;
  monsters: { monster: Monster; kills: number }[];
}

export function killsByZone(): ZoneKills[] {
  return Object.values(ZONES).flatMap(({ id: zone }) => {
    const monsters = MONSTERS[zone]
      .map((monster) => ({ monster, kills: game.killLog[monster.name] ?? 0 }))
      .filter(({ kills }) => kills > 0);
    const total = monsters.reduce((sum, { kills }) => sum + kills, 0);
    return monsters.length ? [{ zone, total, monsters }] : [];
  });
}

// ---- resources

// biome-ignore format: a table
const RESOURCES = [
  "wood", "ores", "bars", "bones", "hides", "fish", "food", "gems", "treasures", "potions", "glyphs", "essences", "other",
] as const;
export type ResourceKind = (typeof RESOURCES)[number];

const isTool = (name: string): boolean => /Axe|Pick|Rod/.test(name);

const FINDS: readonly string[] = [
  "Bird Nest",
  "Empty Bird Nest",
  "Gem Bag",
  "Underwater Chest",
  "Rubber Ducky",
  "Old Boot",
];

/** Raw and cooked food: fish, but for the meat of land animals. */
const caughtOrHunted = (name: string): ResourceKind =>
  !/Deepfin|Razorjaw/.test(name) && /Chicken|Meat|Scorpion/.test(name) ? "food" : "fish";

const isFood = (name: string): boolean => lookUp(FOOD_HEALS, name) !== undefined;

/** The kind of a resource; null for what stands elsewhere in the log. */
export function resourceKind(name: string): ResourceKind | null {
  if (lookUp(EQUIPMENT, name) || isTool(name) || isEventLoot(name) || getPetDef(name)) return null;
  if (/Log|Driftwood|Aeonwood/.test(name)) return "wood";
  if (/Ore/.test(name) || name === "Coal" || name === "Gold Nugget") return "ores";
  if (name.endsWith("Bar") && !isFood(name)) return "bars";
  if (/Bone/.test(name)) return "bones";
  if (/Hide|Pelt|Dragonhide|Cloth|^(Reinforced )?Leather$/.test(name)) return "hides";
  if (/^(Raw|Cooked) /.test(name)) return caughtOrHunted(name);
  if (isFood(name)) return "food";
  if (/Ruby|Sapphire|Emerald|Diamond|Topaz|Amethyst|Pearl/.test(name)) return "gems";
  if (FINDS.includes(name) || isAshlynChest(name)) return "treasures";
  if (lookUp(POTIONS, name)) return "potions";
  if (/Glyphstone|Imbued Glyph/.test(name)) return "glyphs";
  return /Essence|Crystal|Shard|Vial|Scale|Ectoplasm|Ember|Core|Ash|Feather|Flesh/.test(name) ? "essences" : "other";
}

/** How far up its kind a resource is. */
const getMatOrder = (name: string): number =>
  lookUp(POTIONS, name)?.level ??
  lookUp(MAT_ORDER, name) ??
  WORD_ORDER.find(([words]) => words.test(name))?.[1] ??
  ANY_WORD;

export const resources = () => sorted(RESOURCES, resourceKind, (a, b) => getMatOrder(b) - getMatOrder(a));

// ---- events

/** The event that goes on and those that have left something, with their candies. */
export function eventFinds(): { event: SeasonalEvent; currency: number; candies: Counted[] }[] {
  const active = getActiveEvent();
  const countIn = (name: string): number => game.resourceLog[name] ?? 0;
  return Object.values(EVENTS)
    .filter((event) => event.id === active?.id || countIn(event.dropItem) > 0)
    .map((event) => ({
      event,
      currency: countIn(event.dropItem),
      candies: Object.values(CANDY_DEFS)
        .filter((candy) => candy.event === event.id && countIn(candy.name) > 0)
        .map(({ name }) => ({ name, qty: countIn(name) })),
    }));
}

// ---- gear

// biome-ignore format: a table
const GEAR = [
  "melee", "ranged", "rangedAmmo", "magic", "magicAmmo", "helms", "accessories", "tomes", "tools",
] as const;
export type GearKind = (typeof GEAR)[number];

const ARMOUR: readonly string[] = ["helm", "body", "legs", "boots", "gloves"];
const RANGED_ARMOUR = /Dragon|Reinforced|Leather|Tidalscale|Aeonscale/;
const MAGIC_ARMOUR = /Apprentice|Adept|Mage|Sorcerer|Warlock|Archmage|Frostweave|Abyssweave|Aeonweave/;

/** What is worn or wielded and is neither ammunition nor an ornament. */
function armKind(name: string, { slot, rng, rngBonus, magic, magicMult }: Equipment): GearKind {
  const ranged = (rng ?? 0) > 0 || (rngBonus ?? 0) > 0;
  const magical = (magic ?? 0) > 0 || (magicMult ?? 0) > 0;
  if (slot === "shield") return /Tome/.test(name) || magical ? "magic" : "melee";
  const armour = ARMOUR.includes(slot);
  const forMage = (slot === "weapon" && /Wand|Staff/.test(name)) || (armour && magical && MAGIC_ARMOUR.test(name));
  const forArcher = (slot === "weapon" && /Bow|Crossbow/.test(name)) || (armour && ranged && RANGED_ARMOUR.test(name));
  if (forArcher || (ranged && !forMage)) return "ranged";
  return forMage || magical ? "magic" : "melee";
}

/** The section of a piece of gear; null for what is none. */
export function gearKind(name: string): GearKind | null {
  if (isTool(name)) return "tools";
  if (lookUp(TOMES, name)) return "tomes";
  const gear = lookUp(EQUIPMENT, name);
  if (!gear) return null;
  const { slot, rngBonus, magicMult, rune, sigil, quiver } = gear;
  if (slot === "ammo" && rngBonus) return "rangedAmmo";
  if (rune) return "magic";
  if (slot === "ammo" && magicMult) return "magicAmmo";
  if (sigil) return "melee";
  if (quiver) return "ranged";
  if (slot === "helm" && /Crown/.test(name)) return "helms";
  if (["cape", "amulet", "ring1", "ring2"].includes(slot)) return "accessories";
  return armKind(name, gear);
}

/** Rewards of quests and most spells are of no material; of some spells the first word tells. */
const OTHER_GEAR: Readonly<Record<string, number>> = {
  "Runic Quiver": 10,
  "Berserker's Sigil": 11,
  Glacial: 8,
  Frozen: 7,
};
const BOSS_GEAR = 9.5;

const getGearTier = (name: string): number =>
  name.startsWith("Ashlyn's")
    ? BOSS_GEAR
    : (getItemMaterialTier(name) ?? lookUp(OTHER_GEAR, name) ?? lookUp(OTHER_GEAR, name.split(" ", 1)[0] ?? "") ?? 0);

export const gearFound = () =>
  sorted(GEAR, gearKind, (a, b) => getGearTier(b) - getGearTier(a) || _museumPieceCmp(a, b));

// ---- pets

export type PetGroup = "boss" | "worldBoss" | "monster" | "skilling" | "event";

/** How many of a pet the player has, the worn one included. */
export const petCount = (name: string): number => countOf(name) + Number(game.equip.pet === name);

/** A pet, and the mutated one of its kind. */
const withMutant = (pet: PetDef & { recolor?: { readonly name: string } }): PetDef[] => {
  const mutant = pet.recolor && getPetDef(pet.recolor.name);
  return mutant ? [pet, mutant] : [pet];
};

const eventBosses: ReadonlySet<string> = new Set(
  Object.values(ZONES)
    .filter(({ event }) => event)
    .flatMap(({ id }) => MONSTERS[id].map((monster) => monster.id)),
);
const isWeekly = (bossId: string): boolean => /^(world|skill)_boss_/.test(bossId);

/** All pets that can be collected. */
export const PET_GROUPS: Readonly<Record<PetGroup, readonly PetDef[]>> = {
  boss: BOSS_PETS.filter(({ bossId }) => !isWeekly(bossId) && !eventBosses.has(bossId)).flatMap(withMutant),
  worldBoss: BOSS_PETS.filter(({ bossId }) => isWeekly(bossId)),
  monster: MONSTER_PETS,
  skilling: SKILL_PETS,
  event: [
    ...EVENT_PETS.filter(({ eventOnly }) => eventOnly),
    ...BOSS_PETS.filter(({ bossId }) => eventBosses.has(bossId)).flatMap(withMutant),
  ],
};

/** The pets that a boss leaves: its own, and the mutated one if there is any. */
export const petsOfBoss = (bossId: string): PetDef[] => {
  const pet = BOSS_PETS.find((row) => row.bossId === bossId);
  return pet ? withMutant(pet) : [];
};
