import { beforeEach, expect, test, vi } from "vitest";
import { newPlayer } from "../core/fake-player";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { countOfTier, totalOf } from "../core/holdings";
import { getXPFor } from "../core/levels";
import type { SlotId, Tier } from "../core/types";
import type { FakeDevice } from "../platform/fake";
import { equipBestGear, updateAutoEquipWeight } from "./best-gear";
import { doEquipFromPicker, equipItem, equipItemRarity, picker, unequipSlot } from "./equip";
import { equipSkillingGear } from "./skilling-gear";
import { buyTool, equipToolByName, openToolSlot, toolChoices, unequipTool } from "./tools";

const notices = vi.hoisted((): string[] => []);
vi.mock("../core/toasts", async (load) => ({
  ...(await load<typeof import("../core/toasts")>()),
  mark: String,
  tierMark: String,
  notify: (text: string) => void notices.push(text),
}));

let device: FakeDevice;

beforeEach(() => {
  device = newPlayer();
  notices.length = 0;
});

/** Gives the player this gear and nothing else; a tier makes it worn. */
function own(held: Record<string, Tier[]>, worn: Partial<Record<SlotId, [string, Tier]>> = {}): void {
  const { skills } = game;
  replaceGame({ ..._freshDefaults(), skills, inv: {}, itemRarities: {}, equippedRarity: {} });
  for (const slot of Object.keys(game.equip) as SlotId[]) game.equip[slot] = worn[slot]?.[0] ?? null;
  for (const [slot, gear] of Object.entries(worn)) game.equippedRarity[slot as SlotId] = gear[1];
  for (const [name, tiers] of Object.entries(held)) {
    const counts: Record<string, number> = {};
    for (const tier of tiers) counts[tier] = (counts[tier] ?? 0) + 1;
    Object.assign(game.itemRarities, { [name]: counts });
  }
}

const wornNow = (): Record<string, string> =>
  Object.fromEntries(
    Object.entries(game.equip).flatMap(([slot, name]) =>
      name ? [[slot, `${name} ${game.equippedRarity[slot as SlotId] ?? "-"}`]] : [],
    ),
  );

test("a worn piece is not in the bag, and comes back at its own tier", () => {
  own({ "Iron Sword": [1, 4] }, { weapon: ["Copper Sword", 3] });
  equipItemRarity("Iron Sword", 9);
  expect(wornNow()).toEqual({ weapon: "Iron Sword 4" });
  expect(game.itemRarities).toEqual({ "Iron Sword": { 1: 1 }, "Copper Sword": { 3: 1 } });
  equipItemRarity("Iron Sword", 1);
  unequipSlot("weapon");
  expect(game.itemRarities["Iron Sword"]).toEqual({ 1: 1, 4: 1 });
  expect(game.equippedRarity).toEqual({});
});

test.each([
  [2, { 3: 4 }],
  [99, { 3: 1 }],
])("of an older record, %s arrows shot leave %j when the rest is taken off", (shot, left) => {
  own({ "Iron Arrows": [3, 3, 3, 3, 3] }, { ammo: ["Iron Arrows", 3] });
  Object.assign(game, { equippedAmmoConsumed: shot, equippedAmmoTotal: 5 });
  unequipSlot("ammo");
  expect(game.itemRarities).toEqual({ "Iron Arrows": left });
  expect(game).toMatchObject({ equippedAmmoConsumed: 0, equippedAmmoTotal: 0 });
});

// Weapon, what is put on, and what then lies in the bag.
test.each([
  ["Short Bow", "Copper Shield", ["Short Bow"], "Two-handed weapon unequipped"],
  ["Short Bow", "Runic Quiver", [], undefined],
  ["Iron Greatsword", "Copper Shield", ["Iron Greatsword"], "Two-handed weapon unequipped"],
  ["Iron Sword", "Copper Shield", [], undefined],
])("with %s in hand, putting on %s", (weapon, offHand, bag, notice) => {
  own({ [offHand]: [1] }, { weapon: [weapon, 1] });
  game.combatStyle = "ranged";
  equipItem(offHand);
  expect(game.equip.shield).toBe(offHand);
  expect(Object.keys(game.itemRarities)).toEqual(bag);
  expect(notices[0]).toBe(notice);
});

test("a bow sends the shield and the sigil back", () => {
  own({ "Short Bow": [1] }, { shield: ["Copper Shield", 2], ammo: ["Wraith Sigil", 5] });
  equipItem("Short Bow");
  expect(wornNow()).toEqual({ weapon: "Short Bow 1" });
  expect(game.itemRarities).toEqual({ "Copper Shield": { 2: 1 }, "Wraith Sigil": { 5: 1 } });
});

test.each([
  ["ranged", "Wraith Sigil", "Switch to Melee style to equip the sigil"],
  ["ranged", "Wraith Rune", "Switch to Magic style to equip spells"],
  ["magic", "Iron Arrows", "Switch to Ranged style to equip arrows"],
  ["melee", "Iron Arrows", "Switch to Ranged or Magic style to equip ammo"],
  ["melee", "Runic Quiver", "Switch to Ranged style to equip a quiver"],
] as const)("the %s style refuses %s", (style, name, notice) => {
  own({ [name]: [1] });
  game.combatStyle = style;
  equipItem(name);
  expect(notices).toEqual([notice]);
  expect(wornNow()).toEqual({});
});

test("a ring from the bag takes the place of the first one", () => {
  own({ "Copper Ring": [1] }, { ring1: ["Gold Ring", 5] });
  equipItem("Copper Ring");
  expect(wornNow()).toEqual({ ring1: "Copper Ring 1" });
  expect(game.itemRarities).toEqual({ "Gold Ring": { 5: 1 } });
});

test("the picker can fill the second ring slot, and not with what is gone", () => {
  own({ "Pearl Ring": [2] }, { ring1: ["Pearl Ring", 1] });
  const row = { name: "Pearl Ring", tier: 2, score: 0 };
  picker._equipPicker = { slot: "ring2", items: [row], allItems: {} };
  doEquipFromPicker(0);
  doEquipFromPicker(0);
  expect(wornNow()).toEqual({ ring1: "Pearl Ring 1", ring2: "Pearl Ring 2" });
  expect(notices).toEqual(["No Pearl Ring in inventory"]);
});

// ---- the best gear

test("a new player who turns to ranged keeps the helm and lays the rest down", () => {
  equipBestGear("ranged");
  expect(wornNow()).toEqual({ weapon: "Short Bow 1", helm: "Copper Helm 1" });
  expect(game.itemRarities).toEqual({
    "Copper Sword": { 1: 2 },
    "Copper Shield": { 1: 2 },
    "Copper Helm": { 1: 1 },
    "Apprentice Wand": { 1: 1 },
  });
});

test("the weights decide between two hands and a shield", () => {
  own({ "Iron Sword": [1], "Iron Shield": [1], "Iron Greatsword": [1] });
  equipBestGear("melee");
  expect(wornNow()).toEqual({ weapon: "Iron Greatsword 1" });
  updateAutoEquipWeight("offense", "0.5");
  updateAutoEquipWeight("defense", "3");
  equipBestGear("melee");
  expect(wornNow()).toEqual({ weapon: "Iron Sword 1", shield: "Iron Shield 1" });
});

test("a shield alone stays in the bag, and both rings may be of one kind", () => {
  own({ "Iron Shield": [1], "Pearl Ring": [3, 5] }, { pet: ["Bear", 1] });
  equipBestGear("melee");
  expect(wornNow()).toEqual({ pet: "Bear 1", ring1: "Pearl Ring 5", ring2: "Pearl Ring 3" });
});

// Spells held, whether the weakest go first, whether the rune always does, and what is chosen.
test.each([
  [["Thunder Storm", "Chain Lightning"], false, false, "Thunder Storm"],
  [["Chain Lightning"], false, false, "Inferno Rune"],
  [["Thunder Storm"], true, false, "Inferno Rune"],
  [["Thunder Storm"], false, true, "Inferno Rune"],
])("of %j (weakest first: %s, always the rune: %s) magic takes %s", (spells, worstFirst, alwaysRune, chosen) => {
  own({});
  for (const name of [...spells, "Inferno Rune"]) Object.assign(game.inv, { [name]: 3 });
  game.ammoWorstFirst = worstFirst;
  game.alwaysBestRune = alwaysRune;
  equipBestGear("magic");
  expect(game.equip.ammo).toBe(chosen);
});

test("kept arrows stay in the bag", () => {
  own({ "Short Bow": [1], "Iron Arrows": [1, 3], "Steel Arrows": [2] });
  game.keptAmmo = ["Steel Arrows"];
  game.keptAmmoTiers = { "Iron Arrows": [3] };
  equipBestGear("ranged");
  expect(wornNow().ammo).toBe("Iron Arrows 1");
});

// ---- gear for skills

test("skilling gear takes the best copies and only the slots that it needs", () => {
  own(
    { "Pearl Ring": [7, 4], "Topaz Amulet": [2] },
    { ring2: ["Pearl Ring", 2], amulet: ["Topaz Amulet", 3], weapon: ["Iron Sword", 1] },
  );
  equipSkillingGear("production");
  expect(wornNow()).toEqual({
    weapon: "Iron Sword 1",
    ring1: "Pearl Ring 7",
    ring2: "Pearl Ring 4",
    amulet: "Topaz Amulet 3",
  });
  expect(game.itemRarities).toEqual({ "Topaz Amulet": { 2: 1 }, "Pearl Ring": { 2: 1 } });
  expect(notices).toEqual(["Production gear equipped"]);
});

test("a boss's armour is put on for its own skill, and only where it is faster", () => {
  own({ "Sapling Helm": [1, 3] });
  equipSkillingGear("gathering", "mining");
  expect(wornNow()).toEqual({});
  expect(notices).toEqual(["No Amethyst Amulet yet - craft it in the Skilling section of Crafting"]);
  equipSkillingGear("gathering", "woodcutting");
  expect(wornNow()).toEqual({ helm: "Sapling Helm 3" });
});

// ---- tools

test("a faster tool is put on when it is bought, a slower one stays in the bag", () => {
  game.gold = 10_000;
  game.skills.mining = getXPFor(20);
  const buy = (name: string, cost: number) => {
    device.pass(200);
    buyTool("mining", name, cost);
  };
  buy("Steel Pick", 2000);
  buy("Iron Pick", 500);
  buyTool("mining", "Iron Pick", 500);
  expect(game.gold).toBe(7500);
  expect(game.tools.mining).toBe("Steel Pick");
  expect([totalOf("Iron Pick"), totalOf("Copper Pick"), totalOf("Steel Pick")]).toEqual([1, 1, 0]);
  buy("Cobalt Pick", 8000);
  buy("Steel Pick", 8000);
  expect(notices.slice(-2)).toEqual(["Requires Mining level 35", "Not enough gold"]);
  expect(game.gold).toBe(7500);
});

test("an empty hand takes the fastest tool of the bag that the level allows", () => {
  unequipTool("fishing");
  expect(game.toolRarities.fishing).toBeUndefined();
  game.skills.fishing = getXPFor(10);
  Object.assign(game.itemRarities, { "Iron Rod": { "9": 1, "10": 1 } });
  Object.assign(game.itemRarities, { "Steel Rod": { "1": 1 } });
  expect(toolChoices("fishing").map(({ tool, tier }) => `${tool.name} ${tier}`)).toEqual([
    "Iron Rod 10",
    "Iron Rod 9",
    "Basic Rod 1",
  ]);
  openToolSlot("fishing");
  expect([game.tools.fishing, game.toolRarities.fishing]).toEqual(["Iron Rod", 10]);
  equipToolByName("Iron Rod", 3);
  expect(notices).toEqual(["Tool not found in inventory"]);
  equipToolByName("Iron Rod", 9);
  expect(game.toolRarities.fishing).toBe(9);
  expect(countOfTier("Iron Rod", 10)).toBe(1);
});
