import { expect, test } from "vitest";
import { newPlayer, wear } from "../core/fake-player";
import { spellElement } from "./spell-element";

test.each([
  ["Soul Rend", "soul"],
  ["Spark", "fire"],
  ["Dragonfire Rune", "fire"],
  ["Tidal Surge", "ice"],
  ["Arc Surge", "lightning"],
  ["Storm Rune", "void"],
])("%s is of %s", (ammo, element) => {
  newPlayer();
  wear({ ammo });
  expect(spellElement()).toBe(element);
});
