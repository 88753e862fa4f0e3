/*
 * Checks which buffs and pictures the strip shows in chosen weeks, reading both from the same
 * markup.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock, WEEK_MS } from "../core/clock";
import { newPlayer } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { renderSkyBuffs } from "./sky-buffs";

beforeEach(() => {
  newPlayer();
});

// In week 3000 both skills get the XP of fall, but smithing has no use for gathering speed, so the
// rain's picture goes along with its text.
test.each([
  [2929, "Short Bow", "fishing", "+5% Gathering Speed", ["spring"]],
  [2929, "Short Bow", "cooking", "", []],
  [2924, "Apprentice Wand", "combat", "+8% Magic Damage", ["snow"]],
  [3000, "Short Bow", "woodcutting", "+6% Gathering Speed · +5% All XP", ["fall", "rain"]],
  [3000, "Short Bow", "smithing", "+5% All XP", ["fall"]],
] as const)("in week %i, with %s, %s has its own buffs", (week, weapon, what, text, pictures) => {
  _anchorServerClock(week * WEEK_MS);
  game.equip.weapon = weapon;
  const strip = renderSkyBuffs(what).text;
  expect(readable(strip)).toBe(text);
  expect([...strip.matchAll(/Weather\/(\w+)/g)].map(([, name]) => name)).toEqual(pictures);
});
