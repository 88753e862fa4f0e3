import { expect, test, vi } from "vitest";
import { events } from "../core/events";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { shownLang } from "../core/text";
import { _koRo } from "./ko/particle";
import { LANGUAGES, loadLanguage } from "./languages";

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

test("a language that doesn't come is asked for again, and tells when it is here", async () => {
  const device = newPlayer();
  const shown: string[] = [];
  events.languageChanged.on(() => shown.push(shownLang()));
  const file = vi.spyOn(LANGUAGES, "fr").mockRejectedValueOnce(new Error("no answer"));
  game.lang = "fr";
  await loadLanguage();
  device.pass(10_000);
  expect(file).toHaveBeenCalledTimes(2);
  await loadLanguage();
  expect(shown).toEqual(["fr"]);
});

test("every language has every phrase, and each holds each of its parts once", async () => {
  const names = new Set<string>();
  const languages = await Promise.all(
    Object.entries(LANGUAGES).map(async ([code, load]) => [code, (await load()).default] as const),
  );
  for (const [, texts] of languages)
    for (const [name, text] of Object.entries(texts)) if (typeof text === "function") names.add(name);
  expect(names.size).toBeGreaterThan(0);
  for (const [code, texts] of languages) {
    for (const name of names) {
      const phrase = texts[name as "goalNotice"];
      const parts = ["<1>", "<2>"].slice(0, phrase?.length);
      for (const part of parts) expect(phrase?.("<1>", "<2>").split(part), `${name} ${code}`).toHaveLength(2);
      expect(phrase, `${name} ${code}`).toBeDefined();
    }
  }
});
