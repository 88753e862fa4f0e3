import { expect, test } from "vitest";
import type { DamageKind } from "../core/events";
import { placeOf, textOf } from "./damage-numbers";

test("numbers of one kind stack, and what was absorbed hangs below the damage taken", () => {
  const shown: DamageKind[] = [];
  const show = (amount: number, kind: DamageKind): number => {
    const top = placeOf(amount, kind, (of) => shown.filter((other) => other === of).length);
    shown.push(kind);
    return top;
  };
  expect(show(9, "shield")).toBe(71);
  expect([1, 2, 3, 4, 5].map(() => show(1, "dealt"))).toEqual([55, 38, 21, 5, 5]);
  expect([1, 2, 3, 4, 5].map(() => show(1, "taken"))).toEqual([55, 38, 21, 5, 5]);
  expect(show(9, "shield")).toBe(5);
  shown.length = 0;
  expect(show(1, "taken")).toBe(55);
  expect(show(0, "shield")).toBe(38);
});

test("a number says what it does to hit points", () => {
  expect([textOf(12.5, "taken"), textOf(12.5, "dealt"), textOf(3, "heal"), textOf(0, "shield")]).toEqual([
    "-13",
    "13",
    "+3",
    "",
  ]);
});
