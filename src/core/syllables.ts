import { remembered } from "./lookup";
import { curLang } from "./text";

const VOWEL = "[aeiouyà-æè-ïò-öø-ýąęœаеёиоуыэюя]";
const CONSONANT = `(?:(?!${VOWEL})\\p{L})`;
/** What may begin a syllable: a consonant, or several that are spoken as one. */
const STARTS = [
  "sch[lmnrw]?|[bcfgkpv][lr]|[dt]r|[cpst]h[lr]?|[ln]h|c[kz]|[gk]n|[rs]z",
  `(?<=${CONSONANT})s[cklmnptw][lr]?`,
  "szcz|[bdgkpt]rz|d[zźż]|(?:[bdgkpt]|ch)ł|ks(?=i[ąę])",
  `[бгдзкпстфх][лр]|вр|(?<=${CONSONANT})с[квлмнпт]р?`,
  `(?![йьъ])${CONSONANT}`,
];
const START = `(?:${STARTS.join("|")})`;
const SYLLABLE = new RegExp(`${VOWEL}+${CONSONANT}*?(?=${START}${VOWEL})`, "giu");

const SOFT_HYPHEN = "\u00ad";
/** Fewer letters don't stand alone on a line. */
const BROKEN_OFF = new RegExp(`^(.{1,2})${SOFT_HYPHEN}|${SOFT_HYPHEN}(.{1,2})$`, "gu");

/** Indonesian speaks "ng" and "ny" as one consonant. */
const ONE_SOUND = new RegExp(`n${SOFT_HYPHEN}(?=[gy])`, "gu");

/** German joins words. Where one of these begins, its first letters would otherwise go to the word before it. */
const JOINT = new RegExp(
  `(?<=\\p{L}{3})(?=${[
    "amulett|angel|armbrust|asche|axt|einsturz|entchen|ernte|essenz|explosion|umhang",
    "hand|haut|helm|herr|holz|hose|händler|kapuze|klinge|krone|markt|panzer|pfeife|pfeil|pferd",
    "rhythmus|rune|rute|trank|tränk|wache|welle|wissen|zauber|zepter|zorn",
    "(?:ader|(?<!h)erz|herz|hut|ling|ring|stand)$",
  ].join("|")})`,
  "iu",
);

function inSyllables(word: string): string {
  if (curLang() === "de" && JOINT.test(word)) return word.split(JOINT).map(inSyllables).join(SOFT_HYPHEN);
  const syllables = word.replace(SYLLABLE, `$&${SOFT_HYPHEN}`);
  return (curLang() === "id" ? syllables.replace(ONE_SOUND, `${SOFT_HYPHEN}n`) : syllables).replace(BROKEN_OFF, "$1$2");
}

/*
 * Long words in narrow places may be broken between syllables, with a hyphen that shows only there. Browsers can't do it:
 * few know how to hyphenate every language, and none the names of this world.
 */

/** The text of a tile, a cell of a grid or a small button. What is counted "an hour" may break before its hour. */
export const cellText = remembered<string>((text) =>
  text.replace(/\p{L}{10,}/gu, inSyllables).replace(/(?<=\p{L}{6}\/)(?=\p{L}{3})/gu, "\u200b"),
);
/** The text of a row, where other words find room on the next line. */
export const rowText = remembered<string>((text) => text.replace(/\p{L}{14,}/gu, inSyllables));
