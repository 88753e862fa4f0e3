import { expect, test } from "vitest";
import { _freshDefaults, replaceGame } from "./game";
import { cellText, rowText } from "./syllables";

const shown = (text: string): string => text.replaceAll("\u00ad", "|");

test.each([
  ["Wraithpiercer", "Wraith|pier|cer"],
  ["[Abgr] Äonenstahl-Großschwert", "[Abgr] Äonen|stahl-Groß|schwert"],
  ["Göttlichkeit", "Gött|lich|keit"],
  ["Adivinhação", "Adi|vi|nha|ção"],
  ["Bûcheronnage", "Bûche|ron|nage"],
  ["Czarnoksiężnik", "Czar|no|księż|nik"],
  ["Złodziejstwo", "Zło|dziejstwo"],
  ["Производство", "Произ|водство"],
  ["Американский", "Аме|ри|кан|ский"],
  ["Секвойевые", "Сек|войе|вые"],
  ["Reinforced Glyphstones", "Rein|forced Glyph|stones"],
  ["Unrestricted Challenges", "Unres|tric|ted Chal|len|ges"],
  ["Copper Ore", "Copper Ore"],
])("%s breaks between syllables only, and none of them is left alone with two letters", (text, broken) => {
  expect(shown(cellText(text))).toBe(broken);
});

test("a row breaks only what is too long for a row", () => {
  expect(shown(rowText("Frostdrachenknochen Gletscherbarren"))).toBe("Frost|dra|chen|kno|chen Glet|scher|bar|ren");
  expect(rowText("Crystalline Greatsword")).toBe("Crystalline Greatsword");
});

test("German breaks where words are joined", () => {
  replaceGame({ ..._freshDefaults(), lang: "de" });
  expect(shown(cellText("Lederumhang Gletschererz"))).toBe("Leder|umhang Glet|scher|erz");
});

test("Indonesian keeps the letters of one sound together", () => {
  replaceGame({ ..._freshDefaults(), lang: "id" });
  expect(shown(cellText("Ramuan Keberuntungan"))).toBe("Ramuan Kebe|run|tu|ngan");
});
