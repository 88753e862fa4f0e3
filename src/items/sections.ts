/*
 * Turns the player's holdings into the ordered sections that the bag shows. `inventorySections` is
 * the way in: `sortBag` first spreads the held items over their homes, then each section gets its
 * own order and, for combat gear, loses what is outclassed, and at last empty groups and sections
 * are dropped. All of it is read from the shared `game` state and the content tables, and nothing
 * is written back. The result is built anew on each call, so it has to be asked for again after
 * the holdings change.
 */
import { CANDY_DEFS, CANDY_TIERS } from "../content/candy";
import { COOKABLE, FOOD_HEALS, rawOf } from "../content/cooking";
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { EVENTS, type SeasonalEvent } from "../content/events";
import { POTIONS, type PotionStat } from "../content/potions";
import { TOOLS } from "../content/tools";
import { TREASURES } from "../content/treasures";
import { SKILL_BOSSES } from "../content/weekly-bosses";
import { game } from "../core/game";
import { getBestRarityTier, itemHasRarity } from "../core/holdings";
import { isOn } from "../core/switches";
import { type CombatStyle, SLOT_IDS, type SlotId } from "../core/types";
import { ALL_STYLES } from "../gear/gear-style";
import { getItemMaterialTier } from "../gear/material-tier";
import { compareGear } from "../gear/order";
import { wornGear } from "../gear/worn";
import { getActiveEvent } from "../world/calendar";
import { _wbChestOrder } from "../world/chests";
import { type Home, homesOf, type MaterialKind } from "./kinds";

/** The sections of the bag in the order of the screen. */
// biome-ignore format: a table
export const SECTIONS = [
  { key: "Equipped", title: "Equipped" },
  { key: "MeleeEquipment", title: "Melee Equipment" },
  { key: "RangedEquipment", title: "Ranged Equipment" },
  { key: "MagicEquipment", title: "Magic Equipment" },
  { key: "SkillingEquipment", title: "Skilling Equipment" },
  { key: "Materials", title: "Materials" },
  { key: "Food", title: "Food" },
  { key: "Tools", title: "Tools" },
  { key: "Potions", title: "Potions" },
  { key: "EventConsumables", title: "Event Consumables" },
  { key: "Consumables", title: "Consumables" },
  { key: "Pets", title: "Pets" },
  { key: "Tomes", title: "Tomes" },
  { key: "WorldBoss", title: "World Boss" },
  { key: "SkillBoss", title: "Gathering Boss" },
  { key: "Treasures", title: "Treasures" },
  { key: "Other", title: "Other" },
  { key: "Event", title: "Event" },
] as const;
/**
 * Taken from the table, so a new row there also demands an entry in the `content` record of
 * `inventorySections` before the types agree.
 */
export type SectionKey = (typeof SECTIONS)[number]["key"];

/** Materials can be narrowed down to one of these. */
// biome-ignore format: a table
export const MAT_GROUPS = [
  { key: "metals", label: "Ores & Bars" },
  { key: "logs", label: "Logs" },
  { key: "bones", label: "Bones" },
  { key: "hides", label: "Hides" },
  { key: "essences", label: "Essences" },
  { key: "other", label: "Other" },
] as const;
/**
 * Apart from `metals`, these keys double as the kinds under which the bag files materials, so a
 * new group needs a kind of the same name.
 */
export type MatGroup = (typeof MAT_GROUPS)[number]["key"];

export interface Entry {
  name: string;
  qty: number;
  /** Worn entries only. */
  slot?: SlotId;
  /** Materials only. */
  grp?: MatGroup;
}

export interface Group {
  /** Potions and event consumables stand under headings. */
  label?: string;
  /**
   * Set for event consumables; the screen takes the colours and the heading of the group from it.
   */
  event?: SeasonalEvent;
  entries: readonly Entry[];
}

export interface Section {
  key: SectionKey;
  title: (typeof SECTIONS)[number]["title"];
  groups: readonly Group[];
  /** Entries in all groups. */
  count: number;
  /** Gear left out because better gear is held. */
  hidden: number;
}

/** Units in the bag. A count outside the tiers means nothing for an item that has some. */
export function heldCount(name: string): number {
  // Tiers win over `inv`: with tiers of 4 and 3 and 100 in `inv`, the result is 7. An item that
  // can have rarities but has no record of them falls back to `inv`.
  const tiers = itemHasRarity(name) ? game.itemRarities[name] : undefined;
  if (!tiers) return game.inv[name] ?? 0;
  let held = 0;
  for (const tier in tiers) held += tiers[tier] ?? 0;
  return held;
}

type Bag = Partial<Record<Home | "Event", Entry[]>>;

/** Everything in the bag by where it belongs, in the order of the holdings. */
function sortBag(running: SeasonalEvent | null): Bag {
  const bag: Bag = {};
  const put = (name: string): void => {
    const qty = heldCount(name);
    if (qty <= 0) return;
    // An item can have several homes, such as a ring for both melee and ranged; it then gets a
    // separate entry in each.
    for (const found of homesOf(name)) {
      // Event currency moves to the `Event` section only while its own event runs. With no event
      // running, the comparison fails and it lands in `Other`.
      const home = found === "EventCurrency" ? (name === running?.dropItem ? "Event" : "Other") : found;
      bag[home] ??= [];
      bag[home].push({ name, qty });
    }
  };
  for (const name in game.inv) put(name);
  for (const name in game.itemRarities) if (!game.inv[name]) put(name);
  return bag;
}

type Compare = (a: Entry, b: Entry) => number;
/**
 * Sorts a copy, since `sort` works in place, and takes a missing list as empty. Entries that
 * compare as equal keep the order of the holdings.
 */
const sorted = (entries: readonly Entry[] | undefined, compare: Compare): Entry[] => [...(entries ?? [])].sort(compare);
const highestFirst =
  (value: (name: string) => number): Compare =>
  (a, b) =>
    value(b.name) - value(a.name);

// ---- worn

const wornEntries = (): Entry[] =>
  SLOT_IDS.flatMap((slot) => {
    const name = game.equip[slot];
    // Worn ammunition shows the whole stack that is held, and at least 1 even if the bag counts
    // none. Other slots show 1, and empty slots give no entry.
    return name ? [{ name, slot, qty: slot === "ammo" ? heldCount(name) || 1 : 1 }] : [];
  });

// ---- materials

const METALS = [
  "Aeonite",
  "Abyssalite",
  "Glacial",
  "Shadowsteel",
  "Mythril",
  "Titanium",
  "Cobalt",
  "Gold Nugget",
  "Steel",
  "Iron",
  "Coal",
  "Copper",
  "Tin",
];

/** Materials without a rank end their group. */
// biome-ignore format: a table
const MATERIAL_RANKS: Readonly<Partial<Record<string, number>>> = {
  Logs: 1, "Birch Logs": 2, "Aspen Logs": 3, "Redwood Logs": 4, "Ebony Logs": 5, "Elder Logs": 6, "Frozen Logs": 6.5,
  "Abyssal Driftwood": 7, Aeonwood: 8,

  Bones: 1, "Big Bones": 2, "Mossy Bones": 3, "Young Dragon Bones": 4.5, "Giant Bone": 5, "Small Dragon Bones": 5.5,
  "Ancient Bone": 6, "Hellfire Bone": 7, "Dragon Bones": 8, "Frost Bone": 8.5, "Giant Frost Bone": 8.8,
  "Frost Dragon Bones": 9, "Abyssal Bone": 10, "Colossus Bone": 11, "Ruin Bone": 12, "Wraith Bone": 13,

  Hide: 1, Leather: 1.5, "Reinforced Leather": 2, "Wolf Pelt": 2.5, "Troll Hide": 3, "Frozen Pelt": 3.5,
  "Green Dragonhide": 4, "Blue Dragonhide": 5, "Red Dragonhide": 6, "Black Dragonhide": 7, "Frost Dragonhide": 8,
  "Abyssal Scale": 9, "Aeon Scale": 10,

  "Empty Vial": 0.5, Cloth: 1, Feathers: 1, "Vital Essence": 2, "Rotten Flesh": 3, "Shadow Essence": 4, Ectoplasm: 4,
  "Void Crystal": 4.5, "Eternal Ember": 5, "Ember Core": 5, "Molten Core": 5.5, "Phoenix Feather": 5.5,
  "Frozen Essence": 6, "Glacial Crystal": 6, "Frozen Core": 6.5, "Glacial Core": 6.5, "Deep Crystal": 7,
  "Deep Shard": 7, "Aeon Crystal": 8, "Relic Shard": 8,
};

function materialEntries(bag: Bag): Entry[] {
  // Walks the metals from best to least and takes the first ore and then the first bar whose name
  // contains the word: `Iron` gives the ore, then the bar. A metal missing from `METALS` would not
  // be listed. The match heeds capitals, so `Steel` doesn't catch a name with `Shadowsteel`.
  const metals = METALS.flatMap((word) =>
    [bag.ores, bag.bars].flatMap((list) => list?.find(({ name }) => name.includes(word)) ?? []),
  );
  // Ranks are compared within one kind only, which is why `Logs`, `Bones` and `Hide` can all have
  // rank 1.
  const ranked = (kind: MaterialKind): Entry[] =>
    sorted(
      bag[kind],
      highestFirst((name) => MATERIAL_RANKS[name] ?? 0),
    );
  // The entry is copied with its group, which the screen's chips filter by.
  return MAT_GROUPS.flatMap(({ key }) =>
    (key === "metals" ? metals : ranked(key)).map((entry) => ({ ...entry, grp: key })),
  );
}

// ---- food, tools, skilling gear and finds

const rawHeals = new Map(COOKABLE.map((dish) => [rawOf(dish), dish.heal]));

/** What a food heals, and a raw one once it is cooked. */
export const healOf = (name: string): number => FOOD_HEALS[name] ?? rawHeals.get(name) ?? 0;

const isRaw = (name: string): number => Number(name.startsWith("Raw "));
/**
 * On equal healing the cooked food goes first: for a raw `a` and a cooked `b` the second part
 * gives 1 - 0 = 1, which puts `a` after `b`.
 */
const compareFood: Compare = (a, b) => healOf(b.name) - healOf(a.name) || isRaw(a.name) - isRaw(b.name);

/**
 * Tools of the three skills share one map, so they are mixed in one list by level, not grouped by
 * skill.
 */
const toolLevels = new Map(
  [...TOOLS.woodcutting, ...TOOLS.mining, ...TOOLS.fishing].map(({ name, level }) => [name, level]),
);
/**
 * Between tools of the same level, the one held in the better rarity goes first.
 */
const compareTools: Compare = (a, b) =>
  (toolLevels.get(b.name) ?? 0) - (toolLevels.get(a.name) ?? 0) ||
  getBestRarityTier(b.name) - getBestRarityTier(a.name);

const SET_ORDER = ["helm", "body", "legs", "boots", "gloves"];
/**
 * A slot outside the list, or a name without equipment data, gets 5 and so follows the gloves at
 * 4. The -1 of `indexOf` would have put it before the helm.
 */
const setPlace = (gear: Equipment | undefined): number => {
  const place = SET_ORDER.indexOf(gear?.slot ?? "");
  return place < 0 ? SET_ORDER.length : place;
};
/**
 * Gear that belongs to no boss's set gives -1 and therefore stands before all the sets.
 */
const bossPlace = (gear: Equipment | undefined): number => SKILL_BOSSES.findIndex(({ id }) => id === gear?.bossSet);

/**
 * Each step decides only when the ones before it tie: boss, then higher set tier, then slot, then
 * name.
 */
const compareSkilling: Compare = (a, b) => {
  const [x, y] = [EQUIPMENT[a.name], EQUIPMENT[b.name]];
  return (
    bossPlace(x) - bossPlace(y) ||
    (y?.setTier ?? 0) - (x?.setTier ?? 0) ||
    setPlace(x) - setPlace(y) ||
    a.name.localeCompare(b.name)
  );
};

// ---- potions and candies

const POTION_GROUPS: readonly (readonly [label: string, stat: PotionStat])[] = [
  ["Attack", "atk_pct"],
  ["Strength", "str_pct"],
  ["Defense", "def_pct"],
  ["Ranged", "rng_pct"],
  ["Magic", "mag_pct"],
  ["Lifesteal", "lifesteal"],
  ["Protection", "damage_reduction"],
  ["Gathering Speed", "gathering_speed"],
  ["Production Speed", "production_speed"],
  ["Gathering XP", "gathering_xp_boost"],
  ["Combat XP", "combat_xp_boost"],
  ["Fortune", "gold_boost"],
];

const comparePotions: Compare = (a, b) => {
  const [x, y] = [POTIONS[a.name], POTIONS[b.name]];
  return (y?.value ?? 0) - (x?.value ?? 0) || (y?.level ?? 0) - (x?.level ?? 0);
};

/**
 * A potion whose stat has no row in `POTION_GROUPS` appears nowhere, so a new stat needs a row.
 * Groups may be empty here; `inventorySections` drops those.
 */
const potionGroups = (potions: readonly Entry[] = []): Group[] =>
  POTION_GROUPS.map(([label, stat]) => ({
    label,
    entries: sorted(
      potions.filter(({ name }) => POTIONS[name]?.stat === stat),
      comparePotions,
    ),
  }));

const candySize = (name: string): number => {
  const candy = CANDY_DEFS[name];
  return candy ? CANDY_TIERS.indexOf(candy.tier) : -1;
};

/** The candies of the running event first. */
function candyGroups(candies: readonly Entry[] = [], running: SeasonalEvent | null): Group[] {
  // `Object.values` gives a new array, so sorting leaves `EVENTS` alone. Only the running event
  // moves, to the front; without one all comparisons give 0 and the order of the table stays.
  const events = Object.values(EVENTS).sort((a, b) => Number(b === running) - Number(a === running));
  return events.map((event) => ({
    label: event.logLabel,
    event,
    entries: sorted(
      candies.filter(({ name }) => CANDY_DEFS[name]?.event === event.id),
      (a, b) => candySize(b.name) - candySize(a.name) || a.name.localeCompare(b.name),
    ),
  }));
}

// ---- combat gear, and what of it is outclassed

const SERVES: Readonly<Record<CombatStyle, (gear: Equipment) => unknown>> = {
  // Pure defence counts as melee, but defence on a piece with ranged or magic stats doesn't make
  // it a melee piece.
  melee: (gear) => gear.atk || gear.str || gear.meleeMult || (gear.def && !gear.rng && !gear.magic),
  ranged: (gear) => gear.rng || gear.ranged || gear.rngBonus || gear.rangedMult,
  magic: (gear) => gear.magic || gear.magicMult,
};

/** Gear of one kind competes: one-handed weapons don't with two-handed ones. */
function rivals(name: string): string | null {
  const gear = EQUIPMENT[name];
  if (!gear) return null;
  return gear.slot === "weapon" && gear.twoHand ? "two hands" : gear.slot;
}

/** Leaves out what is outclassed: the best material of a kind stays, and the one below it. */
function withoutWeaker(entries: readonly Entry[], style: CombatStyle): readonly Entry[] {
  const best = new Map<string, number>();
  // Raises the mark for the kind of this gear. Pieces without a kind or a material tier set no
  // mark.
  const count = (name: string): void => {
    const kind = rivals(name);
    const tier = getItemMaterialTier(name);
    if (kind && tier) best.set(kind, Math.max(best.get(kind) ?? 0, tier));
  };
  // `ALL_STYLES` stands in more than one list, but its tier sets the mark only among melee gear,
  // so elsewhere it doesn't push out pieces made for that style.
  for (const { name } of entries) if (name !== ALL_STYLES || style === "melee") count(name);
  // Worn gear sets the mark too, though it isn't in `entries`, provided it serves this style.
  for (const slot of SLOT_IDS) {
    const name = game.equip[slot];
    const gear = wornGear(slot);
    if (name && gear && SERVES[style](gear)) count(name);
  }
  return entries.filter(({ name }) => {
    const kind = rivals(name);
    const tier = getItemMaterialTier(name);
    // With a best tier of 6, tiers 6 and 5 stay and 4 goes, as 4 isn't above 6 - 2. What has no
    // kind or tier can't be compared and stays.
    return !kind || !tier || tier > (best.get(kind) ?? 0) - 2;
  });
}

interface Content {
  groups: readonly Group[];
  hidden?: number;
}

const plain = (entries: readonly Entry[] = []): Content => ({ groups: [{ entries }] });

/**
 * `ammo` has to come sorted, as it is put behind the pieces as it stands. It goes through the same
 * weeding, and `hidden` is what that took away: 5 pieces with 3 left give 2.
 */
function gear(style: CombatStyle, pieces: readonly Entry[] = [], ammo: readonly Entry[] = []): Content {
  const all = [...sorted(pieces, (a, b) => compareGear(style, a.name, b.name)), ...ammo];
  const entries = isOn("hideWeakerGear") ? withoutWeaker(all, style) : all;
  return { groups: [{ entries }], hidden: all.length - entries.length };
}

// ---- all of it

/** The player's holdings as the bag shows them; sections and groups without entries are left out. */
export function inventorySections(): Section[] {
  // Asked once, so that the currency and the order of the candies go by the same event.
  const running = getActiveEvent();
  const bag = sortBag(running);
  const arrows = sorted(
    bag.Arrows,
    highestFirst((name) => EQUIPMENT[name]?.rngBonus ?? 0),
  );
  const spells = sorted(
    bag.Spells,
    highestFirst((name) => EQUIPMENT[name]?.magicMult ?? 0),
  );
  const content: Readonly<Record<SectionKey, Content>> = {
    Equipped: plain(wornEntries()),
    MeleeEquipment: gear("melee", bag.MeleeEquipment),
    RangedEquipment: gear("ranged", bag.RangedEquipment, arrows),
    MagicEquipment: gear("magic", bag.MagicEquipment, spells),
    SkillingEquipment: plain(sorted(bag.SkillingEquipment, compareSkilling)),
    Materials: plain(materialEntries(bag)),
    Food: plain(sorted(bag.Food, compareFood)),
    Tools: plain(sorted(bag.Tools, compareTools)),
    Potions: { groups: potionGroups(bag.Potions) },
    EventConsumables: { groups: candyGroups(bag.EventConsumables, running) },
    Consumables: plain(bag.Consumables),
    Pets: plain(bag.Pets),
    Tomes: plain(bag.Tomes),
    WorldBoss: plain(sorted(bag.WorldBoss, (a, b) => _wbChestOrder(a.name) - _wbChestOrder(b.name))),
    SkillBoss: plain(bag.SkillBoss),
    Treasures: plain(sorted(bag.Treasures, (a, b) => TREASURES.indexOf(a.name) - TREASURES.indexOf(b.name))),
    Other: plain(bag.Other),
    Event: plain(bag.Event),
  };
  return SECTIONS.flatMap((section) => {
    const { groups, hidden = 0 } = content[section.key];
    const filled = groups.filter(({ entries }) => entries.length > 0);
    const count = filled.reduce((sum, { entries }) => sum + entries.length, 0);
    // `count` covers only the entries that are listed; hidden gear is told apart in `hidden`.
    return count ? [{ ...section, groups: filled, count, hidden }] : [];
  });
}
