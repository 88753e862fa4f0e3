/*
 * Compares the table of walls with the game's thieving content: names must exist there, none may
 * stand twice, and an unlisted one belongs to the village.
 */
import { expect, test } from "vitest";
import { THIEVING } from "../content/thieving";
import { ROBBED_AT, streetOf } from "./streets";

test("everybody who is robbed elsewhere than in the village exists, and at one place", () => {
  const robbed = [...THIEVING.pickpocket, ...THIEVING.stalls].map(({ name }) => name);
  const placed = Object.values(ROBBED_AT).flat();
  expect(robbed).toEqual(expect.arrayContaining(placed));
  expect(new Set(placed).size).toBe(placed.length);
  expect([streetOf("Farmer"), streetOf("Glacial Tyrant")]).toEqual(["village", "ice"]);
});
