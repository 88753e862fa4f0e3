/*
 * Checks where damage numbers stand and how they read; the steps of the first test build on one
 * another, since earlier numbers are remembered.
 */
import { expect, test } from "vitest";
import type { DamageKind } from "../core/events";
import { newPlayer } from "../core/fake-player";
import { placeFor, textOf } from "./damage-numbers";

test("numbers of one kind stack while they are seen, and what was absorbed hangs below the damage taken", () => {
  const device = newPlayer();
  const show = (kind: DamageKind, times: number): number[] => Array.from({ length: times }, () => placeFor(1, kind));
  expect(show("shield", 1)).toEqual([71]);
  expect(show("dealt", 5)).toEqual([55, 38, 21, 5, 5]);
  expect(show("taken", 5)).toEqual([55, 38, 21, 5, 5]);
  // The fifth taken number left the unclamped place at 55 - 4 * 17 = -13; 16 below that is 3,
  // raised to 5.
  expect(show("shield", 1)).toEqual([5]);
  device.pass(1000);
  expect(show("taken", 1)).toEqual([55]);
  expect(placeFor(0, "shield")).toBe(38);
  expect(show("dealt", 1)).toEqual([55]);
});

test("a number says what it does to hit points", () => {
  expect([textOf(12.5, "taken"), textOf(12.5, "dealt"), textOf(3, "heal"), textOf(0, "shield")]).toEqual([
    "-13",
    "13",
    "+3",
    "",
  ]);
});
