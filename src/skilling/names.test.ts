/*
 * Checks that an action is called by its dish when cooking and by its item otherwise, in English
 * and in French, where the missing dish name for "Chicken" falls back to the raw meat, "Poulet
 * cru".
 */
import { expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import type { RunningAction } from "../core/run";
import { loadLanguage } from "../i18n/languages";
import { workName } from "./names";

const WORK: readonly RunningAction[] = [
  { skill: "cooking", name: "Chicken", time: 1 },
  { skill: "cooking", name: "Carp", time: 1 },
  { skill: "fishing", name: "Carp", time: 1 },
];

test.each([
  ["en", ["Chicken", "Carp", "Carp"]],
  ["fr", ["Poulet cru", "Carpe", "Carpe"]],
])("what is cooked has a name in %s, also where its dish has none", async (lang, names) => {
  newPlayer();
  game.lang = lang;
  await loadLanguage();
  expect(WORK.map(workName)).toEqual(names);
});
