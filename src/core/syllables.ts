import { remembered } from "./lookup";
import { curLang } from "./text";

const VOWEL = "[aeiouyà-æè-ïò-öø-ýąęœаеёиоуыэюя]";
const CONSONANT = `(?:(?!${VOWEL})\\p{L})`;
/** What may begin a syllable: a consonant, or several that are spoken as one. */
const STARTS = [
  "sch[lmnrw]?|[bcfgkpv][lr]|[dt]r|[cpst]h[lr]?|[ln]h|c[kz]|[gk]n|[rs]z",
  "szcz|[bdgkpt]rz|d[zźż]|(?:[bdgkpt]|ch)ł|ks(?=i[ąę])",
  "[бгдзкпстфх][лр]|вр",
  `(?![йьъ])${CONSONANT}`,
];
/** What may do so only behind another consonant. */
const LATER_STARTS = ["s[cklmnptw][lr]?", "с[квлмнпт]р?"];
const ahead = (starts: readonly string[]): string => `(?=(?:${starts.join("|")})${VOWEL})`;
// Not every browser can look back in a text.
const SYLLABLE = new RegExp(
  `${VOWEL}+(?:${ahead(STARTS)}|${CONSONANT}+?${ahead([...STARTS, ...LATER_STARTS])})`,
  "giu",
);

const SOFT_HYPHEN = "\u00ad";
/** Fewer letters don't stand alone on a line. */
const BROKEN_OFF = new RegExp(`^(.{1,2})${SOFT_HYPHEN}|${SOFT_HYPHEN}(.{1,2})$`, "gu");

/** Where a language breaks a word otherwise than the rules above, and how. */
const EXCEPTIONS: Readonly<Record<string, readonly [wrong: RegExp, right: string]>> = {
  // The last "e" of "reinforced" and "glyphstones" isn't spoken.
  en: [new RegExp(`${SOFT_HYPHEN}(?=(?:[^aeiouydt${SOFT_HYPHEN}]+ed|[^aeiouycgsxz]es)$)`, "giu"), ""],
  // "ng" and "ny" are one consonant.
  id: [new RegExp(`n${SOFT_HYPHEN}(?=[gy])`, "gu"), `${SOFT_HYPHEN}n`],
};

/** German joins words. Where one of these begins, its first letters would otherwise go to the word before it. */
const JOINT = new RegExp(
  [
    "amulett|angel|armbrust|asche|axt|einsturz|entchen|ernte|essenz|explosion|umhang",
    "hand|haut|helm|herr|holz|hose|händler|kapuze|klinge|krone|markt|panzer|pfeife|pfeil|pferd",
    "rhythmus|rune|rute|trank|tränk|wache|welle|wissen|zauber|zepter|zorn",
    "(?:ader|herz|erz|hut|ling|ring|stand)$",
  ].join("|"),
  "giu",
);
const SHORTEST_JOINED = 3;

function inSyllables(word: string): string {
  const joint = (part: string, at: number): string => (at < SHORTEST_JOINED ? part : SOFT_HYPHEN + part);
  const joined = curLang() === "de" ? word.replace(JOINT, joint) : word;
  if (joined !== word) return joined.split(SOFT_HYPHEN).map(inSyllables).join(SOFT_HYPHEN);
  const syllables = word.replace(SYLLABLE, `$&${SOFT_HYPHEN}`);
  const exception = EXCEPTIONS[curLang()];
  return (exception ? syllables.replace(...exception) : syllables).replace(BROKEN_OFF, "$1$2");
}

/*
 * Long words in narrow places may be broken between syllables, with a hyphen that shows only there. Browsers can't do it:
 * few know how to hyphenate every language, and none the names of this world.
 */

/** The text of a tile, a cell of a grid or a small button. What is counted "an hour" may break before its hour. */
export const cellText = remembered<string>((text) =>
  text.replace(/\p{L}{10,}/gu, inSyllables).replace(/(\p{L}{6}\/)(?=\p{L}{3})/gu, "$1\u200b"),
);
/** The text of a row, where other words find room on the next line. */
export const rowText = remembered<string>((text) => text.replace(/\p{L}{14,}/gu, inSyllables));
