/*
 * Checks the item index against the game's real tables: where items come from, what a search finds
 * and in which order, and what the page and its rows show. Searches go through `findItems` with a
 * folded query, as the page does it, and page tests set the shared `toolsItemSearch`. Since names,
 * prices and counts are taken from the content, a change there can call for new expectations here.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { useLanguage } from "../core/text";
import { _foldSearch } from "../items/filter";
import { buildCalItemIndex, findItems, toolsItemSearch } from "./item-index";
import { buildItemIndexRow, renderItemIndex } from "./item-index.screen";

// `void` keeps the hook from returning anything; Vitest would take a returned function for a
// cleanup.
beforeEach(() => void newPlayer());
// The search text belongs to the module and would otherwise carry over into the next test.
afterEach(() => void Object.assign(toolsItemSearch, { text: "" }));

/**
 * Gives undefined for an unknown name, so a renamed item fails its row rather than passing with an
 * empty list.
 */
const sourcesOf = (name: string) => buildCalItemIndex().find((entry) => entry.name === name)?.sources;
const search = (text: string) => findItems(_foldSearch(text)).map(({ name }) => name);

// The lists are compared whole, so an extra source or another order fails as well.
test.each([
  ["Raw Gravemaw", ["Void Lurker (The Drowned Ruins)", "Fishing (Gravemaw)", "Used in Cooking"]],
  ["Copper Axe", ["Goblin (Verdant Meadows)", "Thieving: Smithy Stall (Lv 28)", "Tool Shop (100g)"]],
  ["Frost Covenant Rune", ["Quest: The Mage's Path (Step 6)"]],
  ["Fire Rune", ["Unlock: cast Fire Bolt 150Kx"]],
  ["Sage", ["Arcane Arts (rare drop, ~300 hrs)"]],
  [
    "Elder Treant Pet",
    ["Treant's Minor Chest (0.2% an open)", "Treant's Chest (0.4% an open)", "Treant's Grand Chest (0.8% an open)"],
  ],
  [
    "Small XP Candy",
    ["Monsters in Haunted Hollow (×3)", "Halloween Event Shop (150 candy each) and the Haunted Hollow tiers 1 to 3"],
  ],
  ["Rose Crown", ["Valentine's Day Event Shop (25,000 bars, one each, rarity rolled when bought)"]],
  ["Gold Leaves", ["Cosmetic Shop in Vael (200M, attack effect)"]],
])("%s comes from where the tables say", (name, sources) => {
  expect(sourcesOf(name)).toEqual(sources);
});

test("a boss's name finds its whole family, in its order, ahead of what only holds the word", () => {
  // The family runs chests, tools, armour, pet. Places 0, 3 and 6 are the first of the first three
  // groups, as there are three chests and three tools. "Sapling Helm" lacks the word and is found
  // through its boss set.
  const family = search("treant");
  expect([family[0], family[3], family[6], family.at(-1)]).toEqual([
    "Treant's Minor Chest",
    "Treant Axe",
    "Sapling Helm",
    "Elder Treant Pet",
  ]);
  // "Bones" begins with the query, while "Ancient Bone" only contains it and would come first by
  // the alphabet.
  const bones = search("bone");
  expect(bones.indexOf("Bones")).toBeLessThan(bones.indexOf("Ancient Bone"));
});

test("kinds are found by their word", () => {
  // This pet's name doesn't hold the word, so only the rule for kinds can find it.
  expect(search("pets")).toContain("Black & White Horse");
  expect(search("pet")).toEqual(expect.arrayContaining(search("pets")));
  // The exact number catches both missing effects and strangers; a new attack effect raises it.
  expect(search("attack effects")).toHaveLength(9);
});

test("accents count on neither side, and both names of an item find it", () => {
  // Only one item is translated, which suffices to search by both its French and its English name.
  useLanguage("fr", { items: { Feathers: "Plumes légères" } });
  game.lang = "fr";
  expect(search("legeres")).toEqual(["Feathers"]);
  expect(search("LÉGÈRES")).toEqual(["Feathers"]);
  expect(search("feathérs")).toEqual(["Feathers"]);
});

test("the page shows a hundred rows at most and says how many there are", () => {
  // Spaces alone count as no query, so the page shows the total and no list.
  toolsItemSearch.text = "  ";
  expect(readable(renderItemIndex())).toMatch(/items, type to search$/);
  // A quote and angle brackets would end the attribute if they weren't escaped, and no item holds
  // them, so this also gives the empty result.
  toolsItemSearch.text = 'a"><b';
  expect(renderItemIndex().text).toContain('value="a&quot;&gt;&lt;b"');
  expect(readable(renderItemIndex())).toContain("No items found");
  toolsItemSearch.text = "a";
  expect(readable(renderItemIndex())).toMatch(/\d+ items \(showing first 100\)/);
});

test("a row opens what explains its item, also one with an apostrophe", () => {
  // The sources have no say in which window opens, so an empty list will do.
  const rowOf = (name: string) => buildItemIndexRow({ name, sources: [] }).text;
  // The pattern reads the handler's name at the start of `data-tap`. Coal's row is no button, so
  // nothing matches and undefined is expected.
  expect(
    ["Knight's Tome", "Black & White Horse", "Copper Axe", "Copper Sword", "Treant's Chest", "Coal"].map(
      (name) => /data-tap="(\w+)/.exec(rowOf(name))?.[1],
    ),
  ).toEqual([
    "showTomePreview",
    "showPetPreview",
    "showToolPreview",
    "showItemPreview",
    "showContainerPreview",
    undefined,
  ]);
});
