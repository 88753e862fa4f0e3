import { MUTANT_CHANCE } from "../combat/spoils";
import { ARCANE_ARTS } from "../content/arcane";
import { CANDY_DEFS, type CandySize } from "../content/candy";
import { CHEST_BANDS } from "../content/containers";
import { BONE_TYPES } from "../content/divinity";
import type { EventShopItem } from "../content/event-shops";
import { EVENTS, type EventId } from "../content/events";
import { GATHERING } from "../content/gathering";
import { KILL_EFFECT_DEFS } from "../content/kill-effects";
import { MAKING_SKILLS, RECIPES } from "../content/making";
import { MONSTERS } from "../content/monsters";
import { BOSS_PETS, EVENT_PETS, EXTRA_PET_DROPS, MONSTER_PETS, SKILL_PETS } from "../content/pets";
import { QUEST_CHAINS } from "../content/quest-chains";
import { THIEVING } from "../content/thieving";
import { TOOLS } from "../content/tools";
import { SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { ZONES } from "../content/zones";
import { HOUR_MS } from "../core/clock";
import { fmt, fmtCount, fmtG, rarityOneIn } from "../core/format";
import { SKILL_EN } from "../core/text";
import { GATHERING_SKILLS, type ZoneId } from "../core/types";
import { swbArmor } from "../items/container-rolls";
import { SKILL_PET_TARGET_MS } from "../pets/skill-pets";
import { EVENT_EGG_THRESHOLD } from "../quests/event-currency";
import { PETS_FOR_SALE } from "../town/shops";
import { ASHLYN_CHESTS, SKILL_BOSS_CHESTS } from "../world/chests";

/*
 * Where every item comes from and what it is used for, in English lines read off the tables of the game. A row shows the
 * first lines of an item, so the order of the steps counts.
 */

type Add = (item: string, line: string) => void;

// ---- fights

/** From this many monsters of one zone on they are counted instead of named. */
const MANY_MONSTERS = 3;

function monsterDrops(add: Add): void {
  for (const [zone, monsters] of Object.entries(MONSTERS)) {
    const place = ZONES[zone as ZoneId].name;
    const droppers = new Map<string, string[]>();
    for (const { name, drops } of monsters)
      for (const { item } of drops) droppers.set(item, [...(droppers.get(item) ?? []), name]);
    for (const [item, names] of droppers) {
      if (names.length >= MANY_MONSTERS) add(item, `Monsters in ${place} (×${names.length})`);
      else for (const name of names) add(item, `${name} (${place})`);
    }
  }
}

// ---- skills

function skills(add: Add): void {
  for (const skill of GATHERING_SKILLS)
    for (const { name, item } of GATHERING[skill]) add(item, `${SKILL_EN[skill]} (${name})`);
  for (const skill of MAKING_SKILLS) {
    for (const { name, output, level, input } of RECIPES[skill]) {
      // Other ways to make the same have rows of their own.
      add(skill === "cooking" ? output : name, `${SKILL_EN[skill]} (Lv ${level})`);
      for (const item of Object.keys(input)) add(item, `Used in ${SKILL_EN[skill]}`);
    }
  }
  for (const { name, spell, require, questOnly } of ARCANE_ARTS.runes)
    if (!questOnly) add(name, `Unlock: cast ${spell} ${fmt(require)}x`);
  for (const { name } of BONE_TYPES) add(name, "Divinity offering");
  for (const { name, level, drops = [] } of THIEVING.stalls)
    for (const { item } of drops) add(item, `Thieving: ${name} (Lv ${level})`);
}

// ---- shops and quests

function shopsAndQuests(add: Add): void {
  for (const { name, cost, drop } of Object.values(TOOLS).flat()) if (!drop) add(name, `Tool Shop (${fmtG(cost)})`);
  for (const item of ["Empty Vial", "Cloth"]) add(item, "Shop");
  for (const { name, quests } of Object.values(QUEST_CHAINS)) {
    const reward = quests[quests.length - 1]?.reward;
    const line = `Quest: ${name} (Step ${quests.length})`;
    if (!reward) continue;
    if ("rune" in reward) add(reward.rune, line);
    if ("items" in reward) for (const item of reward.items) add(item.name, line);
  }
}

// ---- bosses and pets

const monsterNames = new Map(
  [...Object.values(MONSTERS).flat(), ...SKILL_BOSSES].map(({ id, name }) => [id as string, name]),
);
const nameOf = (id: string): string => monsterNames.get(id) ?? id;

const percent = (chance: number): string => `${Number((chance * 100).toFixed(1))}%`;

function bossPets(add: Add): void {
  for (const { name, bossId, dropChance, recolor } of BOSS_PETS) {
    const boss = nameOf(bossId);
    if (dropChance > 0) add(name, `${boss} (${rarityOneIn(dropChance)} drop)`);
    if (recolor) add(recolor.name, `${boss} (Mutated, ${percent(MUTANT_CHANCE)} of pet drop)`);
    const others = Object.entries(EXTRA_PET_DROPS).filter(([, { pet }]) => pet === name);
    const [first, last] = [others[0], others.at(-1)];
    if (!first || !last) continue;
    const [least, most] = [first, last].map(([id, { chance }]) => `${rarityOneIn(chance)} (${nameOf(id)})`);
    add(name, `The other ${ZONES.haunted.name} monsters, from ${least} to ${most}`);
  }
}

function weeklyBosses(add: Add): void {
  for (const chest of ASHLYN_CHESTS) add(chest, "World boss weekly rewards");
  for (const item of [WORLD_BOSS.pet, "Castle Key", ...WORLD_BOSS.gear])
    for (const chest of ASHLYN_CHESTS) add(item, chest);
  for (const boss of SKILL_BOSSES) {
    for (const [size, chest] of SKILL_BOSS_CHESTS[boss.id].entries()) {
      add(chest, `${boss.name} (weekly gathering boss)`);
      for (const item of [boss.tools[size] ?? "", ...swbArmor(boss, size)]) add(item, chest);
      add(boss.pet, `${chest} (${percent(CHEST_BANDS[size]?.petChance ?? 0)} an open)`);
    }
  }
}

function otherPets(add: Add): void {
  for (const { name, skill } of SKILL_PETS)
    add(name, `${SKILL_EN[skill]} (rare drop, ~${SKILL_PET_TARGET_MS / HOUR_MS} hrs)`);
  for (const { name, monsterId, dropChance } of MONSTER_PETS)
    add(name, `${nameOf(monsterId)} (${rarityOneIn(dropChance)} drop)`);
}

// ---- events

/** How an event and its shop are called, and what the shop counts in. */
const SHOPS: Readonly<Record<EventId, readonly [event: string, shop: string, unit: string]>> = {
  easter: ["Easter Event", "Easter Event Shop", "eggs"],
  halloween: ["Halloween Event", "Halloween Event Shop", "candy"],
  july4: ["4th of July Event", "4th of July & Canada Day Event Shop", "fireworks"],
  valentines: ["Valentine's Day Event", "Valentine's Day Event Shop", "bars"],
};

const SOLD: Readonly<Record<EventShopItem["type"], string>> = {
  food: " each",
  potion: " each",
  candy: " each",
  effect: ", attack effect",
  gear: ", one each, rarity rolled when bought",
  pet: "",
  portal: "",
};

const CANDY_PLACES: Readonly<Record<CandySize, string>> = {
  Small: "the Haunted Hollow tiers 1 to 3",
  Large: "the Haunted Hollow tiers 4 to 6",
  Grand: "the Haunted Hollow tiers 7 to 9 and the Haunted Relic Wraith",
};

function event(add: Add, id: EventId): void {
  const { dropItem, shopItems } = EVENTS[id];
  const [name, shop, unit] = SHOPS[id];
  const also = id === "halloween" ? `, plus drops in the ${ZONES.haunted.name}` : "";
  add(dropItem, `${name} (${fmtCount(HOUR_MS / EVENT_EGG_THRESHOLD)} per hour, online or offline)${also}`);
  for (const item of shopItems) {
    const candy = CANDY_DEFS[item.name];
    const end = candy ? ` and ${CANDY_PLACES[candy.tier]}` : item.type === "portal" ? ". Opens the Haunted Hollow" : "";
    add(item.name, `${shop} (${fmtCount(item.cost)} ${unit}${SOLD[item.type]})${end}`);
  }
}

function treasures(add: Add): void {
  add("Bird Nest", "Rare find while Woodcutting, open for bones, feathers, logs, gold nuggets and gems");
  add("Empty Bird Nest", "Left over from opening a Bird Nest, used to brew Production Potions");
  add("Gem Bag", "Rare find while Mining, open for random gems");
  add("Underwater Chest", "Rare find while Fishing, open for gold and treasure");
  for (const gem of ["Topaz", "Amethyst"]) add(gem, "From Gem Bags");
  add("Pearl", "From Underwater Chests");
  for (const find of ["Rubber Ducky", "Old Boot"]) add(find, "A rare treasure from Underwater Chests");
}

const FROM_THE_START = "Every player has it from the start";

function cosmetics(add: Add): void {
  for (const { name, goldCost, src } of Object.values(KILL_EFFECT_DEFS)) {
    if (goldCost) add(name, `Cosmetic Shop in Vael (${fmt(goldCost)}, attack effect)`);
    else if (!src) add(name, FROM_THE_START);
  }
}

function petShop(add: Add): void {
  for (const { name, cost } of PETS_FOR_SALE) add(name, `Vael Pet Shop (${fmt(cost.gold)})`);
  for (const { name, starter } of EVENT_PETS) if (starter) add(name, FROM_THE_START);
}

// ---- all of it

export interface IndexEntry {
  name: string;
  sources: readonly string[];
}

/** Every item that the game can say something about, by name. */
export function findSources(): IndexEntry[] {
  const sources = new Map<string, Set<string>>();
  const add: Add = (item, line) => {
    const lines = sources.get(item);
    if (lines) lines.add(line);
    else sources.set(item, new Set([line]));
  };
  for (const step of [monsterDrops, skills, shopsAndQuests, bossPets, weeklyBosses, otherPets]) step(add);
  event(add, "easter");
  treasures(add);
  event(add, "halloween");
  event(add, "july4");
  cosmetics(add);
  event(add, "valentines");
  petShop(add);
  const { compare } = new Intl.Collator();
  return [...sources].map(([name, lines]) => ({ name, sources: [...lines] })).sort((a, b) => compare(a.name, b.name));
}
