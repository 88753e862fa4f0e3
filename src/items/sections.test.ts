/*
 * Checks `inventorySections` against a made-up bag: where an item is listed, in what order, and
 * which gear is held back. Before a test the clock is pinned to a day and the game starts afresh
 * with an empty bag; `hold` then puts items in, and the small readers below it pick names out of
 * the result. The content tables aren't mocked, so a change to an item there can break an
 * expectation here.
 */
import { beforeEach, expect, test } from "vitest";
import { serverClock } from "../core/clock";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { itemHasRarity } from "../core/holdings";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { inventorySections, type SectionKey } from "./sections";

beforeEach(() => {
  // On this day the event that drops `Chocolate Bar` isn't running, which the table of places
  // relies on to find it under `Other`.
  at("2026-01-15");
  replaceGame({ ..._freshDefaults(), inv: {}, itemRarities: {} });
  // Worn gear counts when weaker gear is hidden, so a piece left in these slots could push held
  // ones out of the lists.
  for (const slot of ["weapon", "shield", "helm"] as const) game.equip[slot] = null;
});

function at(day: string): void {
  usePlatform(fakeDevice(Date.parse(day)));
  Object.assign(serverClock, { ready: true, confirmed: true, serverBase: Date.parse(day), monotonicBase: 0 });
}

function hold(...names: string[]): void {
  for (const name of names) {
    // `heldCount` reads the tiers of an item with rarities and `inv` for the others, so the unit
    // goes where it will be counted.
    if (itemHasRarity(name)) Object.assign(game.itemRarities, { [name]: { "1": 1 } });
    else Object.assign(game.inv, { [name]: 1 });
  }
}

/**
 * The sections are worked out anew on each call, so a test can change the game between two looks.
 */
const section = (key: SectionKey) => inventorySections().find((found) => found.key === key);
const list = (key: SectionKey): string[] =>
  (section(key)?.groups ?? []).flatMap(({ entries }) => entries.map(({ name }) => name));
const places = (name: string): SectionKey[] =>
  inventorySections()
    .map(({ key }) => key)
    .filter((key) => list(key).includes(name));

test.each<[string, SectionKey[]]>([
  ["Chocolate Greataxe", ["MeleeEquipment"]],
  ["Frozen Heart Pendant", ["MeleeEquipment", "RangedEquipment", "MagicEquipment"]],
  ["Copper Ring", ["MeleeEquipment", "RangedEquipment"]],
  ["Glyphstone", ["MagicEquipment"]],
  ["Aeon Arrows", ["RangedEquipment"]],
  ["Berserker's Sigil", ["MeleeEquipment"]],
  ["Pearl Ring", ["SkillingEquipment"]],
  ["Chocolate Bar", ["Other"]],
  ["Nanaimo Bar", ["Food"]],
  ["Treant Axe", ["Tools"]],
  ["Empty Bird Nest", ["Treasures"]],
  ["Knight's Tome", ["Tomes"]],
  ["Castle Key", ["WorldBoss"]],
  ["Golem's Grand Chest", ["SkillBoss"]],
  ["Small XP Candy", ["EventConsumables"]],
  ["Skilling Pet Whistle (1 day)", ["Consumables"]],
  ["Black Cat", ["Pets"]],
])("%s stands under %j", (name, keys) => {
  hold(name);
  expect(places(name)).toEqual(keys);
});

test("the currency of the running event has a section of its own", () => {
  hold("Chocolate Bar");
  at("2026-02-15");
  expect(places("Chocolate Bar")).toEqual(["Event"]);
});

test("lists are ordered by strength", () => {
  // With hiding on, `Copper Sword` would be left out beside `Titanium Sword`.
  game.hideWeakerGear = false;
  hold("Copper Ring", "Copper Helm", "Copper Sword", "Iron Helm", "Iron Blade", "Steel Greatsword", "Ancient Amulet");
  hold("Cobalt Plate", "Chocolate Greataxe", "Titanium Sword", "Rose Crown", "Berserker's Sigil");
  hold("Iron Bar", "Coal", "Copper Ore", "Iron Ore", "Glacial Bar", "Venom", "Logs", "Elder Logs");
  hold("Greater Attack Potion", "Attack Potion", "Cursed Attack Potion", "Fortune Potion");
  hold("Raw Deepfin Meat", "Cooked Deepfin", "Raw Minnow", "Poutine");
  expect(list("MeleeEquipment").join()).toBe(
    "Berserker's Sigil,Rose Crown,Titanium Sword,Chocolate Greataxe,Cobalt Plate,Steel Greatsword,Ancient Amulet," +
      "Iron Blade,Iron Helm,Copper Sword,Copper Helm,Copper Ring",
  );
  expect(list("Materials").join()).toBe("Glacial Bar,Iron Ore,Iron Bar,Coal,Copper Ore,Elder Logs,Logs,Venom");
  expect(section("Potions")?.groups.map(({ label, entries }) => [label, ...entries.map(({ name }) => name)])).toEqual([
    ["Attack", "Greater Attack Potion", "Cursed Attack Potion", "Attack Potion"],
    ["Fortune", "Fortune Potion"],
  ]);
  // The raw and the cooked Deepfin tie on healing, and the cooked one goes first.
  expect(list("Food").join()).toBe("Cooked Deepfin,Raw Deepfin Meat,Poutine,Raw Minnow");
});

test("gear two materials below the best of its kind is hidden and counted, worn gear included", () => {
  hold("Abyssal Arrows", "Mythril Arrows", "Copper Sword", "Copper Greatsword");
  game.equip.weapon = "Titanium Sword";
  expect([list("RangedEquipment"), section("RangedEquipment")?.hidden]).toEqual([["Abyssal Arrows"], 1]);
  // The worn `Titanium Sword` outclasses `Copper Sword`, but the two-handed `Copper Greatsword`
  // has no rival and stays.
  expect([list("MeleeEquipment"), section("MeleeEquipment")?.hidden]).toEqual([["Copper Greatsword"], 1]);
  game.hideWeakerGear = false;
  expect([list("MeleeEquipment").length, section("MeleeEquipment")?.hidden]).toEqual([2, 0]);
});

test("a stray count outside the tiers doesn't count, and worn ammunition shows its stack", () => {
  // The tiers give 4 + 3 = 7; the 100 in `inv` is ignored because the item has tiers.
  Object.assign(game.itemRarities, { "Iron Arrows": { "1": 4, "5": 3 } });
  Object.assign(game.inv, { "Iron Arrows": 100 });
  game.equip.ammo = "Iron Arrows";
  game.equip.pet = "Black Cat";
  expect(section("RangedEquipment")?.groups[0]?.entries).toEqual([{ name: "Iron Arrows", qty: 7 }]);
  expect(section("Equipped")?.groups[0]?.entries).toEqual([
    { name: "Iron Arrows", slot: "ammo", qty: 7 },
    { name: "Black Cat", slot: "pet", qty: 1 },
  ]);
});
