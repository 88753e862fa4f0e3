import { readFileSync } from "node:fs";

/*
 * Makes the item names of the other languages. A row of names.tsv with a group is put together from that group's rows
 * in words.tsv; a name that stands there whole wins, and "-" keeps the English one. Both open in a spreadsheet.
 *
 * A noun ends in its gender: m, f, n, or p for a plural, mp and fp where plurals differ. "*" marks an adjective, which
 * agrees with the noun; "^" puts a word before the noun, "<" right behind it, ahead of what follows already.
 */

type Row = Readonly<Record<string, string>>;

const read = (file: string): Row[] => {
  const [heads = [], ...rows] = readFileSync(new URL(file, import.meta.url), "utf8")
    .trimEnd()
    .split("\n")
    .map((line) => line.split("\t"));
  return rows.map((cells) => Object.fromEntries(heads.map((head, at) => [head, cells[at] ?? ""])));
};

/** Where a group's words are looked for that it doesn't have itself. */
const WIDER: Row = {
  "boss armour": "gear",
  "boss tools": "gear",
  chests: "gear",
  halloween: "potions",
  materials: "gear",
  meat: "food",
  ores: "gear",
};

const words = new Map(read("words.tsv").map((row) => [`${row.group} ${row.english}`, row]));

const groupsFrom = (group: string | undefined): string[] => (group ? [group, ...groupsFrom(WIDER[group])] : []);

/** The words of an English name, the last one first; of two that fit, the longer one. */
function split(name: string, groups: readonly string[]): string[] {
  if (!name) return [];
  const parts = name.split(" ");
  for (let from = 0; from < parts.length; from++) {
    const word = parts.slice(from).join(" ");
    if (groups.some((group) => words.has(`${group} ${word}`)))
      return [word, ...split(parts.slice(0, from).join(" "), groups)];
  }
  throw new Error(`No word of ${groups.join(", ")} ends "${name}"`);
}

const capital = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
const small = (text: string): string => text.charAt(0).toLowerCase() + text.slice(1);

// ---- adjectives

/** How adjectives end in the table, the first that fits, and what stands there for a gender that differs. */
type Endings = readonly (readonly [own: RegExp, others: Row])[];

const POLISH: Endings = [
  [/(?<=[kg])i$/, { f: "a", n: "ie", p: "ie" }],
  [/[yi]$/, { f: "a", n: "e", p: "e" }],
];

const RUSSIAN: Endings = [
  [/(?<=дракон|волч)ий$/, { f: "ья", n: "ье", p: "ьи" }],
  [/(?<=[кгх])[ио]й$/, { f: "ая", n: "ое", p: "ие" }],
  [/(?<=[жшчщ])ий$/, { f: "ая", n: "ее", p: "ие" }],
  [/(?<=[жшчщ])ой$/, { f: "ая", n: "ое", p: "ие" }],
  [/ий$/, { f: "яя", n: "ее", p: "ие" }],
  [/[ыо]й$/, { f: "ая", n: "ое", p: "ые" }],
];

const FRENCH: Endings = [
  [/al$/, { f: "ale", mp: "aux", fp: "ales" }],
  [/en$/, { f: "enne", mp: "ens", fp: "ennes" }],
  [/if$/, { f: "ive", mp: "ifs", fp: "ives" }],
  [/e$/, { mp: "es", fp: "es" }],
  [/$/, { f: "e", mp: "s", fp: "es" }],
];

const PORTUGUESE: Endings = [
  [/o$/, { f: "a", mp: "os", fp: "as" }],
  [/u$/, { f: "ua", mp: "us", fp: "uas" }],
  [/al$/, { mp: "ais", fp: "ais" }],
];

const SPANISH: Endings = [
  [/o$/, { f: "a", mp: "os", fp: "as" }],
  [/l$/, { mp: "les", fp: "les" }],
];

const ITALIAN: Endings = [
  [/co$/, { f: "ca", mp: "ci", fp: "che" }],
  [/o$/, { f: "a", mp: "i", fp: "e" }],
  [/e$/, { mp: "i", fp: "i" }],
];

const GERMAN: Endings = [[/$/, { m: "er", f: "e", n: "es", p: "e" }]];

function inflect(adjective: string, gender: string, endings: Endings): string {
  const [own, others] = endings.find(([ending]) => ending.test(adjective)) ?? [];
  return own ? adjective.replace(own, (ending) => others?.[gender] ?? ending) : adjective;
}

// ---- names

interface Grammar {
  endings?: Endings;
  /** Which words stand before the noun without a mark. */
  before?: "adjectives" | "all";
  blank?: string;
}

const GRAMMARS: Readonly<Record<string, Grammar>> = {
  fr: { endings: FRENCH },
  pt: { endings: PORTUGUESE },
  es: { endings: SPANISH },
  it: { endings: ITALIAN },
  pl: { endings: POLISH, before: "adjectives" },
  ko: { before: "all" },
  id: {},
  ru: { endings: RUSSIAN, before: "adjectives" },
  zh: { before: "all", blank: "" },
};

/** Puts the words around the noun, from the nearest outwards. */
function join({ endings = [], before, blank = " " }: Grammar, head: string, others: readonly string[]): string {
  const [noun = "", gender = ""] = head.split("/");
  let start = noun;
  let end = "";
  for (const cell of others) {
    const [, mark, word = ""] = /^([\^<]?)(.*)$/.exec(cell) ?? [];
    const adjective = word.startsWith("*");
    const text = word.replace(/\*(\S+)/g, (_, masculine) => inflect(masculine, gender, endings));
    if (mark === "<") start += blank + text;
    else if (mark || before === "all" || (adjective && before)) start = text + blank + start;
    else end += blank + text;
  }
  return capital(start + end);
}

/**
 * German writes everything but adjectives as one word: with a hyphen where either part has one, and where three equal
 * letters would meet.
 */
function joinGerman(head: string, others: readonly string[]): string {
  const [noun = "", gender = ""] = head.split("/");
  let name = noun;
  let start = "";
  for (const word of others.flatMap((cell) => cell.split(" ").reverse())) {
    if (word.startsWith("*")) start = `${inflect(word.slice(1), gender, GERMAN)} ${start}`;
    else if (word.startsWith("^")) start = `${word.slice(1)} ${start}`;
    else {
      const next = small(name);
      const hyphen = word.endsWith("-") || name.startsWith("-") || word.endsWith(next.charAt(0).repeat(2));
      name = hyphen ? `${word.replace(/-$/, "")}-${name.replace(/^-/, "")}` : word + next;
    }
  }
  return capital(start + name.replace(/^-/, ""));
}

function compose(lang: string, name: string, group: string): string {
  const groups = groupsFrom(group);
  const cells = split(name.replace("Dragonhide", "Dragon Hide"), groups).map((word) => {
    for (const place of groups) {
      const cell = words.get(`${place} ${word}`)?.[lang];
      if (cell) return cell;
    }
    throw new Error(`"${word}" of "${name}" has no ${lang}`);
  });
  const [head = "", ...others] = cells;
  const grammar = GRAMMARS[lang];
  return grammar ? join(grammar, head, others) : joinGerman(head, others);
}

/** All item names of a language by their English ones, without those that it leaves in English. */
export const itemNames = (lang: string): [english: string, name: string][] =>
  read("names.tsv").flatMap(({ english = "", group = "", [lang]: whole }) =>
    whole === "-" ? [] : [[english, whole || compose(lang, english, group)]],
  );
