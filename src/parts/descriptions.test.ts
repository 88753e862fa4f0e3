/*
 * Checks how lines about pets and potions are coloured and translated, using a small French table.
 * Each test starts from a fresh game, so a language set in one does not reach the next.
 */
import { beforeEach, expect, test } from "vitest";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { useLanguage } from "../core/text";
import { colorizePetDesc, colorizePotionDesc, tPotDesc } from "./descriptions";

// Loading the French table does not switch to it: texts stay English until a test sets game.lang.
beforeEach(() => {
  replaceGame(_freshDefaults());
  useLanguage("fr", {
    statPhrases: { "vitesse de récolte": "Gathering Speed", Or: "Gold", FOR: "STR", XP: "XP" },
    bonusLines: { "-20% Gold": "-20% Or" },
  });
});

/** The coloured parts of a line, each with its colour. */
const parts = (line: { text: string }): string[] =>
  [...line.text.matchAll(/<b [^>]*?(#\w+)[^>]*>([^<]*)<\/b>/g)].map(([, colour, text]) => `${text} ${colour}`);

// The candy phrase is coloured as a whole up to the comma, and Gold inside an existing element
// keeps that element's colour.
test.each([
  ["+35% Gold from combat", ["Gold #fbbf24"]],
  ["+10% DEF, +10 HP per tick, +1% LS", ["DEF #60a5fa", "HP per tick #4ade80", "LS #a78bfa"]],
  ["+10% Gathering XP", ["Gathering XP #60a5fa"]],
  ["+25% passive Halloween Candy, +2% LS", ["+25% passive Halloween Candy #f97316", "LS #a78bfa"]],
  ['+2% LS<br><i style="color:#a855f7">Gold altered it</i>', ["LS #a78bfa"]],
])("colours the stats in %s", (line, expected) => {
  const coloured = colorizePetDesc(line);
  expect(parts(coloured)).toEqual(expected);
  // Without the added b tags the line must be unchanged; the pattern leaves br alone.
  expect(coloured.text.replace(/<\/?b( [^>]*)?>/g, "")).toBe(line);
});

test("short names of stats are coloured in potion texts only as whole words", () => {
  // STRONG contains STR but must stay plain.
  expect(parts(colorizePotionDesc("+0.5% ATK (min +10) for 250 attacks, STRONG"))).toEqual(["ATK #fb923c"]);
});

test("lines and potion texts are put together in the player's language", () => {
  expect(tPotDesc("+10% Gathering Speed for 60m")).toBe("+10% Gathering Speed for 60m");
  game.lang = "fr";
  expect(parts(colorizePetDesc("-20% Gold"))).toEqual(["Or #fbbf24"]);
  // Minutes are reformatted, so 60m becomes 1h, while 6m below stays.
  expect(tPotDesc("+10% Gathering Speed for 60m")).toBe("+10% vitesse de récolte for 1h");
  expect(tPotDesc("+1.5% STR (min +50) for 6m")).toBe("+1.5% FOR (min +50) for 6m");
  expect(tPotDesc("Smells of roses")).toBe("Smells of roses");
  expect(parts(colorizePotionDesc("+10% Gathering Speed for 60m"))).toEqual(["vitesse de récolte #6ee7b7"]);
});
