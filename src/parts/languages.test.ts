/*
 * Checks that the text helpers build sentences the way each language needs them, and that a
 * translated line still gets its colours. The helper waits until a language has been loaded before
 * it makes it the current one. The game record is replaced before each test.
 */
import { beforeEach, expect, test } from "vitest";
import { _freshDefaults, replaceGame } from "../core/game";
import { type Lang, setLang, tBackTo, tEquipSlot, tMisc, tN, tSection, tSkill, tSlot, tSlotLabel } from "../core/text";
import { loadLanguage } from "../i18n/languages";
import { colorizePetDesc } from "./descriptions";

beforeEach(() => replaceGame(_freshDefaults()));

const inLanguage = async (code: Lang): Promise<void> => {
  await loadLanguage(code);
  setLang(code);
};

// Translations may move the placeholders: in the German row 40 is passed first, as {0}, yet stands
// after the skill's name.
test.each<[Lang, string, () => string]>([
  [
    "de",
    "Zum Abholen Arkane Künste Stufe 40 nötig",
    () => tN("Need level {0} {1} to claim", 40, tSkill("arcane_arts")),
  ],
  ["fr", "Pas de X cette fois. Le tirage était de 35 %", () => tN("No {0} this time. The roll was {1}%", "X", 35)],
  ["fr", "Équiper : arme", () => tEquipSlot(tSlot("weapon"))],
  ["fr", "Arme: Valider", () => `${tSlotLabel("weapon")}: ${tMisc("goal_set")}`],
  ["ko", "대장기술로 돌아가기", () => tBackTo(tSkill("smithing"))],
  ["ru", "Снаряжение получено", () => tSection("Gear", "Looted")],
  ["zh", "材料获得", () => tSection("Materials", "Looted")],
])("in %s the game says: %s", async (code, expected, text) => {
  await inLanguage(code);
  expect(text()).toBe(expected);
});

test("a translated line has the colours of its own words, the longest first", async () => {
  await inLanguage("fr");
  const line = colorizePetDesc("+10% DEF, +10 HP per tick, +1% LS, -20% Gold").text;
  // With the tags stripped, only the words are compared.
  expect(line.replace(/<[^>]*>/g, "")).toBe("+10% DEF, +10 HP par tick, +1% LS, -20% Or");
  // "HP par tick" comes out as a single coloured piece, so the shorter "HP" hasn't claimed its
  // beginning.
  expect([...line.matchAll(/(#\w+)">([^<]*)</g)].map(([, colour, word]) => `${word} ${colour}`)).toEqual([
    "DEF #60a5fa",
    "HP par tick #4ade80",
    "LS #a78bfa",
    "Or #fbbf24",
  ]);
});
