import { expect, test } from "vitest";
import { LANGS } from "../core/text";
import { _koRo, phrases } from "./phrases";

test.each([
  ["요리", "로"],
  ["대장기술", "로"],
  ["벌목", "으로"],
  ["계정", "으로"],
  ["힣", "으로"],
  ["Vael", "로"],
  ["", "로"],
])("the particle after %j is %s", (word, particle) => {
  expect(_koRo(word)).toBe(particle);
});

test("every phrase is there in every language and holds each of its parts once", () => {
  for (const [name, byLang] of Object.entries(phrases)) {
    expect(Object.keys(byLang), name).toEqual(LANGS.slice(1).map((lang) => lang.code));
    for (const [code, phrase] of Object.entries<(a: string, b: string) => string>(byLang)) {
      const parts = ["<1>", "<2>"].slice(0, phrase.length);
      for (const part of parts) expect(phrase("<1>", "<2>").split(part), `${name} ${code}`).toHaveLength(2);
    }
  }
});
