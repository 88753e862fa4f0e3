import { expect, test } from "vitest";
import { LANGUAGES } from "./languages";

const sources = Object.entries(
  import.meta.glob<string>(["../**/*.ts", "!../**/*.test.ts"], { query: "?raw", import: "default", eager: true }),
);
const code = sources.flatMap(([file, text]) => (file.startsWith("./") ? [] : text)).join("\n");

/** The texts of a file of keys. */
const keysIn = (text: string): string[] => [...text.matchAll(/^ +\| (["'])(.*)\1;?$/gm)].map(([, , key]) => key ?? "");

/** Answers to what the screens no longer let happen, and labels that nothing needs at the moment. */
const SPARE = [
  "Next",
  "No stat differences",
  "Support the realm",
  "not owned",
  "(press to view)",
  "Out of stock!",
  "Not enough Chocolate Bars",
  "No progress while away (insufficient damage)",
  "You died while away! (No damage output - couldn't vanquish monster)",
  "{0} is locked{1}",
  "Need level {0} {1} to claim",
  "Need {0}x {1} to claim",
];

/** Keys stand in quotes, or name the rows of a table. */
const inCode = (key: string): boolean =>
  [`"${key}"`, `'${key}'`].some((text) => code.includes(text)) ||
  (/^\w+$/.test(key) && code.includes(` ${key}: `)) ||
  (key.includes(" ") && code.includes(`${key.replaceAll(" ", "_")}: `));

test("every key is a text that somebody shows", () => {
  const keys = sources.filter(([file]) => file.startsWith("./keys/")).flatMap(([, text]) => keysIn(text));
  expect(keys.length).toBeGreaterThan(1000);
  expect(keys.filter((key) => !inCode(key))).toEqual(SPARE);
});

const all = (text: string, look: RegExp): string => [...new Set(text.match(look))].sort().join(" ");

/** May name the event, which the English text leaves out. */
const FREE = /^Event consumables work like potions/;

/** What a translation must have in common with its English text, and what none may hold. */
const FAULTS: Readonly<Record<string, (key: string, text: string) => boolean>> = {
  "other holes": (key, text) => !FREE.test(key) && all(key, /\{\d+\}/g) !== all(text, /\{\d+\}/g),
  "other tags": (key, text) => all(key, /<[^>]*>/g) !== all(text, /<[^>]*>/g),
  "other blanks at the ends": (key, text) => all(key, /^\s|\s$/g) !== all(text, /^\s|\s$/g),
  "nothing, or characters that no text holds": (_, text) => !text || /[\n\r\u00a0\u202f\ue000-\ue002…]/.test(text),
};

test.each(Object.entries(LANGUAGES))("the texts of %s fit their English ones", async (_, load) => {
  const { headings, statPhrases, lore, ...tables } = (await load()).default;
  const faults = Object.entries(tables).flatMap(([table, texts]) =>
    typeof texts === "function"
      ? []
      : Object.entries(texts).flatMap(([key, text]) =>
          Object.entries(FAULTS).flatMap(([fault, has]) => (has(key, text) ? `${table}: ${fault}: ${text}` : [])),
        ),
  );
  expect(faults).toEqual([]);
});
