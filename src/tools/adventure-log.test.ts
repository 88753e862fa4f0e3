import { beforeEach, expect, test } from "vitest";
import { serverClock } from "../core/clock";
import { newPlayer, wear } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { gearFound, gearKind, resourceKind, resources } from "./adventure-log";
import {
  advBuildGearRows,
  advBuildKillRows,
  advBuildPetRows,
  advBuildResRows,
  advBuildTimeRows,
} from "./adventure-log.screen";

const HOUR = 3_600_000;
const WINTER = 1_769_040_000_000;
beforeEach(() => void newPlayer(WINTER));

test("what was found stands either with the resources or with the gear", () => {
  game.resourceLog = { "Chocolate Greataxe": 1, "Iron Pick": 2, "Raw Deepfin Meat": 3, "Raw Frost Dragon Meat": 4 };
  expect(gearFound().map(({ kind, items }) => [kind, items.map(({ name }) => name)])).toEqual([
    ["melee", ["Chocolate Greataxe"]],
    ["tools", ["Iron Pick"]],
  ]);
  expect(resources()).toEqual([
    { kind: "fish", items: [{ name: "Raw Deepfin Meat", qty: 3 }] },
    { kind: "food", items: [{ name: "Raw Frost Dragon Meat", qty: 4 }] },
  ]);
});

test.each([
  ["Nanaimo Bar", "food"],
  ["Copper Bar", "bars"],
  ["Ashlyn's Minor Chest", "treasures"],
  ["Molten Core", "essences"],
  ["Coal", "ores"],
  ["Minor Attack Potion", "potions"],
  ["Fireworks", null],
  ["Black Cat", null],
])("%s is among %s", (name, kind) => {
  expect(resourceKind(name)).toBe(kind);
});

test.each([
  ["Knight's Tome", "tomes"],
  ["Relic Crown", "helms"],
  ["Copper Arrows", "rangedAmmo"],
  ["Spark", "magicAmmo"],
  ["Wraith Rune", "magic"],
  ["Berserker's Sigil", "melee"],
  ["Runic Quiver", "ranged"],
  ["Elder Bow", "ranged"],
  ["Mage Robe", "magic"],
  ["Red Dragon Tunic", "ranged"],
  ["Copper Shield", "melee"],
  ["Topaz Amulet", "accessories"],
  ["Coal", null],
])("the gear tab has %s among %s", (name, kind) => {
  expect(gearKind(name)).toBe(kind);
});

test("the best comes first, and equals stay as they were found", () => {
  game.resourceLog = { Logs: 1, "Frozen Logs": 1, "Abyssal Driftwood": 1, Zinc: 1, Amber: 1 };
  expect(resources().map(({ items }) => items.map(({ name }) => name))).toEqual([
    ["Abyssal Driftwood", "Frozen Logs", "Logs"],
    ["Zinc", "Amber"],
  ]);
});

test("names that come from a save are text", () => {
  game.resourceLog = { "<img src=x>": 1 };
  expect(advBuildResRows().text).toContain("&lt;img");
});

test("kills of unknown monsters are not shown, and a boss shows whether its pet is there", () => {
  game.killLog = { Nobody: 5 };
  expect(readable(advBuildKillRows())).toBe("No monsters vanquished yet.");
  game.killLog = { "Goblin Chieftain": 1234 };
  expect(readable(advBuildKillRows())).toMatch(/^Verdant Meadows · 1,234 vanquished Goblin Chieftain BOSS 1,234$/);
  expect(advBuildKillRows().text).toContain("Goblin Chieftain Pet (not obtained)");
  wear({ pet: "Goblin Chieftain Pet" });
  expect(advBuildKillRows().text).toContain("Goblin Chieftain Pet (owned)");
  expect(readable(advBuildPetRows())).toMatch(/^1 \/ \d+ Pets Collected/);
});

test("an event shows while it goes on, and afterwards if it has left something", () => {
  const halloween = () => readable(advBuildResRows());
  expect(halloween()).toBe("No resources tracked yet.");
  newPlayer(Date.UTC(2026, 9, 10));
  serverClock.confirmed = true;
  expect(halloween()).toBe("Halloween Halloween Candy 0");
  newPlayer(WINTER);
  game.resourceLog = { "Halloween Candy": 12, "Small XP Candy": 2 };
  expect(halloween()).toBe("Halloween Halloween Candy 12 Small XP Candy 2");
});

test("time is shared out among what it was spent on", () => {
  game.accountCreated = WINTER - 36 * HOUR;
  game.timeSpent = { mining: HOUR, combat: 3 * HOUR, fishing: 0 };
  expect(readable(advBuildTimeRows())).toMatch(
    /^Account age 1 day Created \S+ Time played · 4h 0m Combat 75% 3h 0m Mining 25% 1h 0m$/,
  );
  game.timeSpent = {};
  game.accountCreated = WINTER;
  expect(readable(advBuildTimeRows())).toMatch(/^Account age 0 days .*counting from this update\.$/);
});

test("without gear the tab says so", () => {
  expect(readable(advBuildGearRows())).toBe("No gear obtained yet.");
});

test("spells stand by their power, though hardly any is of a material", () => {
  game.resourceLog = { Spark: 1, "Frozen Orb": 1, "Glacial Spike": 1, "Frost Nova": 1, "Abyssal Wave": 1 };
  expect(
    gearFound()[0]
      ?.items.map(({ name }) => name)
      .at(-1),
  ).toBe("Spark");
  expect(
    gearFound()[0]
      ?.items.map(({ name }) => name)
      .slice(0, 2)
      .sort(),
  ).toEqual(["Abyssal Wave", "Glacial Spike"]);
});
