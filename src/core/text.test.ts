/*
 * Checks how texts are looked up, filled and joined for the language of the player's record, and
 * what shows when a translation is lacking. Each test starts with a fresh record, but the language
 * tables sit in a module-wide map that is not emptied in between. `useLanguage` lays its tables
 * over those already there, so what one test puts in place can still be seen by the next.
 */
import { beforeEach, expect, test } from "vitest";
import { loadLanguage } from "../i18n/languages";
import { _freshDefaults, game, replaceGame } from "./game";
import { html } from "./markup";
import {
  _fill,
  curLang,
  getItemDisplay,
  rich,
  setLang,
  tAttLeft,
  tBackTo,
  tGearRow,
  tLabel,
  tMisc,
  tN,
  tNav,
  tSection,
  tSkill,
  tSlotLabel,
  useLanguage,
} from "./text";

beforeEach(async () => {
  replaceGame(_freshDefaults());
  await loadLanguage("fr");
});

test("an unknown language is English and can't be chosen", () => {
  // Written past the check in `setLang`, so `curLang` itself has to turn the unknown code into
  // "en".
  game.lang = "xx";
  expect([curLang(), tNav("Map"), tAttLeft(2, 3)]).toEqual(["en", "Map", "2/3 attempts left"]);
  setLang("fr");
  setLang("yy");
  expect([game.lang, tNav("Map"), tBackTo("Minage")]).toEqual(["fr", "Carte", "Retour à Minage"]);
});

test("what has no translation shows in English", () => {
  setLang("de");
  expect([tMisc("u_h"), tMisc("Sell"), tSkill("arcane_arts"), tSkill("juggling"), tSlotLabel("ring2")]).toEqual([
    "h",
    "Sell",
    "Arcane Arts",
    "juggling",
    "Ring",
  ]);
});

test("only what a table holds is found in it", () => {
  // Plain objects inherit this name, so a bare index would find a function. The cast to `string`
  // gets it past the `Known` key check.
  const name = "constructor" as string;
  expect([tMisc(name), tSkill(name), getItemDisplay("toString"), tGearRow([name, 1, "red"])]).toEqual([
    name,
    name,
    "toString",
    [name, 1, "red"],
  ]);
});

test("holes are filled in one pass", () => {
  // The "{1}" that comes in as an argument is not filled again, and {2}, which has no argument,
  // vanishes.
  expect(_fill("{1} {0} {2}{1}", "{1}", 7)).toBe("7 {1} 7");
  // "$&" stays literal because `_fill` replaces through a function, and 0 is kept because only
  // null and undefined count as lacking.
  expect(tN("Requires {0} level {1}", "$&", 0)).toBe("Requires $& level 0");
  expect(rich("<b>{0}</b> {1}", "<i>", html`<u>${"&"}</u>`).text).toBe("<b>&lt;i&gt;</b> <u>&amp;</u>");
});

test("a label has the colon of its language, once", () => {
  // Even an empty table makes `shownLang` answer "zh"; without one the label would keep the
  // English colon.
  useLanguage("zh", {});
  const shown = () => ["Total", "Total:", "Total :", "Total："].map((label) => `${tLabel(label)}5`);
  expect(new Set(shown())).toEqual(new Set(["Total: 5"]));
  setLang("fr");
  expect(new Set(shown())).toEqual(new Set(["Total : 5"]));
  setLang("zh");
  expect(new Set(shown())).toEqual(new Set(["Total：5"]));
});

test("an item shows its translation, else its English rename, else its pet name, else itself", () => {
  // An empty translation counts as none, so "Feathers" falls through to its own name.
  useLanguage("fr", { items: { Bones: "Os", Feathers: "" }, petNames: { Chick: "Poussin" } });
  const shown = () => ["Bones", "Pet Whistle", "Chick", "Feathers"].map(getItemDisplay);
  expect(shown()).toEqual(["Bones", "Combat Pet Whistle", "Chick", "Feathers"]);
  setLang("fr");
  expect(shown()).toEqual(["Os", "Combat Pet Whistle", "Poussin", "Feathers"]);
});

test("a report's heading agrees with its noun", () => {
  useLanguage("fr", {
    headings: {
      cat: { Gear: ["Équipement", "ms"], Food: ["Nourriture", "fs"], Pets: ["Familiers", "mp"] },
      verb: { Looted: { ms: "obtenu", fs: "obtenue" } },
    },
  });
  useLanguage("zh", { headings: { cat: { Gear: ["装备", "x"] }, verb: { Looted: { x: "掉落" } } } });
  expect(tSection("Gear", "Looted")).toBe("Gear Looted");
  setLang("fr");
  // "mp" has no form of "Looted" and takes "ms"; "Found" has no forms at all, which leaves the
  // noun alone; "Tomes" has no noun, so the whole heading is English.
  expect([
    tSection("Food", "Looted"),
    tSection("Pets", "Looted"),
    tSection("Gear", "Found"),
    tSection("Tomes", "Looted"),
  ]).toEqual(["Nourriture obtenue", "Familiers obtenu", "Équipement", "Tomes Looted"]);
  setLang("zh");
  expect(tSection("Gear", "Looted")).toBe("装备掉落");
});

test("a preview's row names skills and words, and leaves numbers alone", () => {
  expect(tGearRow(["Defense", 12, "red"])).toEqual(["Defense", 12, "red"]);
  expect(tGearRow(["Type", "Two-Handed", "red"])).toEqual(["Type", "Two-Handed", "red"]);
});
