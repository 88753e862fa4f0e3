/*
 * Checks what the guild tells a player: the countdown to new quests, the wording of objectives,
 * the buttons on a quest card and the comparison of gear. The first two are plain functions fed
 * from tables. The card and gear tests change `game` step by step on a fresh player, so the order
 * of their lines matters.
 */
import { beforeEach, expect, test } from "vitest";
import type { Objective } from "../content/quests";
import { newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import { getQuestDef } from "../world/quest-lookup";
import { renderQuestCard } from "./card.screen";
import { _bestGearOfStyle, compareStats, wornPiece } from "./compare";
import { fmtQuestTimer } from "./guild.screen";
import { objectiveText } from "./objective-text";

beforeEach(() => {
  newPlayer();
});

// Days appear just above 24 whole hours: 86,400,000 ms still read 24h 0m, while 90,000,000 ms are
// 25 hours and read 1d 1h. Minutes are rounded down.
test.each([
  [-1, "Refreshing..."],
  [0, "Refreshing..."],
  [3_599_999, "0h 59m"],
  [86_400_000, "24h 0m"],
  [90_000_000, "1d 1h"],
])("%i ms to the next quests read %s", (ms, text) => {
  expect(fmtQuestTimer(ms)).toBe(text);
});

// One craft type gets different verbs depending on the item, and "Cooked" drops out of the name
// once the verb is Cook.
test.each<[Objective, string]>([
  [{ type: "craft", item: "Cooked Salmon", qty: 9000 }, "Cook 9,000x Salmon"],
  [{ type: "craft", item: "Iron Bar", qty: 1 }, "Smelt 1x Iron Bar"],
  [{ type: "craft", item: "Frost Nova", qty: 1 }, "Imbue 1x Frost Nova"],
  [{ type: "craft", item: "Iron Sword", qty: 1 }, "Smith 1x Iron Sword"],
  [{ type: "craft", item: "Short Bow", qty: 1 }, "Craft 1x Short Bow"],
  [{ type: "gather", item: "Raw Eel", qty: 1 }, "Catch 1x Raw Eel"],
  [{ type: "boss_kill", target: "frost_boss", qty: 5 }, "Vanquish Frozen Overlord 5x"],
  [{ type: "kill_magic_zone", zone: "abyssal", qty: 2 }, "Vanquish 2 monsters with magic in Abyssal Depths"],
])("%o reads %s", (objective, text) => {
  expect(objectiveText(objective)).toBe(text);
});

/**
 * An unknown id yields an empty text, so a check that something is absent would pass for it as
 * well.
 */
const card = (id: string): string => {
  const quest = getQuestDef(id);
  return quest ? renderQuestCard(quest).text : "";
};

// The states build on each other: open, enough progress, completed. Wearing the quiver at the end
// takes the Summon button away from rp_6 but leaves it Done.
test("a card offers what its state allows", () => {
  const shows = (id: string) => ["Go to", "Claim Reward", "Done", "Summon"].filter((text) => card(id).includes(text));
  expect(shows("rp_6")).toEqual([]);
  expect(shows("sq_meadow")).toEqual(["Go to"]);
  game.quests.progress.sq_meadow = { 0: 100 };
  expect(shows("sq_meadow")).toEqual(["Claim Reward"]);
  game.quests.completed = ["sq_meadow", "rp_5", "rp_6"];
  expect(shows("sq_meadow")).toEqual(["Done"]);
  expect(shows("rp_6")).toEqual(["Done", "Summon"]);
  wear({ shield: "Runic Quiver" });
  expect(shows("rp_6")).toEqual(["Done"]);
});

test("a quiver can be compared, a sigil has nothing to compare", () => {
  expect([card("rp_6").includes(">vs<"), card("bp_6").includes(">vs<")]).toEqual([true, false]);
});

test("gear is set against what is worn, and against the best of its style in the bag", () => {
  wear({ shield: ["Iron Shield", 3] });
  const offered = { name: "Titanium Shield", tier: 6 };
  expect(compareStats(wornPiece("shield"), offered)).toEqual([{ stat: "def", old: 21, offered: 95 }]);
  expect(_bestGearOfStyle("shield", "magic")).toBeNull();
  // The expected 3 is the one given to `wear` above; neither shield has a 3 in this map.
  game.itemRarities = { "Copper Shield": { 2: 1 }, "Iron Shield": { 1: 4 } };
  expect(_bestGearOfStyle("shield", "melee")).toEqual({ name: "Iron Shield", tier: 3 });
});
