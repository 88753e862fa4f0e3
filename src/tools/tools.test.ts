import { beforeEach, expect, test } from "vitest";
import { CHANGELOGS } from "../content/changelog";
import { LORE } from "../content/lore";
import { VERSION } from "../content/version";
import { level, newPlayer, wear } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { useLanguage } from "../core/text";
import { calculator, fmtMs, renderXPCalc } from "./calculator.screen";
import { chapterCard } from "./lore.screen";

beforeEach(() => {
  newPlayer(1_769_040_000_000);
  Object.assign(calculator, {
    calcSkill: "woodcutting",
    calcTo: 130,
    calcShowResults: true,
    calcLastSyncedSkill: null,
    calcSpecificMethod: null,
  });
});

const page = () => readable(renderXPCalc());

test("the calculator tells the whole way", () => {
  expect(page()).toMatch(
    /XP Needed: 1\.1B Compute Lvl 1–15 Tree 19\.9K XP\/hr · 13 avg XP each 350 actions 14\.0m 4\.6K XP Lvl 15–30 Birch Tree .* 1,130 actions 1\.6h/,
  );
  expect(page()).toContain("Total Estimate ~1,479,694 actions ~12097.6h");
});

test("a target below the start comes back when the start is lowered", () => {
  level({ woodcutting: 50 });
  calculator.calcTo = 20;
  expect(renderXPCalc().text).toMatch(/value="50".*value="51"/s);
  calculator.calcFrom = 10;
  expect(renderXPCalc().text).toMatch(/value="10".*value="20"/s);
  calculator.calcFrom = 130;
  expect(page()).toMatch(/✓ Max Level reached!$/);
});

test("one method can be kept to, if its level allows", () => {
  renderXPCalc();
  calculator.calcSpecificMethod = "Birch Tree";
  expect(page()).toMatch(/Requires level 15 \. Set From Level to 15 or higher\.$/);
  Object.assign(calculator, { calcFrom: 15, calcTo: 16 });
  expect(page()).toMatch(/Lvl 15–16 Birch Tree .* Total Estimate ~\d+ actions ~[\d.]+m$/);
  calculator.calcSpecificMethod = "Gone";
  expect(page()).toContain("Activity Optimal path");
});

test("what helps is named with what it adds", () => {
  Object.assign(game.tools, { woodcutting: "Cobalt Axe" });
  Object.assign(game.toolRarities, { woodcutting: 3 });
  wear({ pet: "Chuck" });
  expect(page()).toContain("Cobalt Axe [Rare] (2.95x speed) Chuck +25% bonus Logs Total: 1.75× XP Total: 2.95× speed");
});

test("a thief has three ways, and a fighter none", () => {
  calculator.calcSkill = "thieving";
  expect(page()).toMatch(/Pickpocket Path .* Total Estimate .* Stall Path .* Heist Path .* Total Estimate/);
  calculator.calcSkill = "magic";
  expect(page()).toMatch(/Magic · 1\.1B XP needed Combat XP is earned/);
});

test.each([
  [59_999, "60.0s"],
  [60_000, "1.0m"],
  [5_400_000, "1.5h"],
])("%i ms are %s", (ms, text) => {
  expect(fmtMs(ms)).toBe(text);
});

test("a chapter falls back to English text by text", () => {
  const chapter = { id: "ruins", title: "Ruins", sub: "Zone 8", paras: ["One.", "Two.", "Three."] };
  useLanguage("fr", { lore: { ruins: { sub: "", paras: ["Un.", "", "Trois.", "Quatre."] } } });
  game.lang = "fr";
  expect(readable(chapterCard(chapter))).toBe("Ruins Zone 8 Un. Two. Trois.");
});

test("the releases follow each other, no two changes say the same, and the lore's chapters have ids of their own", () => {
  const keys = CHANGELOGS.map(({ version }) =>
    version
      .split(".")
      .map((part) => part.padStart(4, "0"))
      .join(""),
  );
  expect(keys).toEqual([...new Set(keys)].sort().reverse());
  expect(CHANGELOGS[0]?.version).toBe(VERSION);
  const changes = CHANGELOGS.flatMap((release) => release.changes);
  expect(new Set(changes).size).toBe(changes.length);
  expect(new Set(LORE.map(({ id }) => id)).size).toBe(LORE.length);
});
