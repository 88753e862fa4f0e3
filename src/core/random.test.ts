import { expect, test } from "vitest";
import { usePlatform } from "../platform/platform";
import {
  _seededRandom,
  _seedFrom,
  makeSeededRand,
  rand,
  seededRandom,
  sharedRandom,
  shufflePick,
  withRandom,
} from "./random";

test("the seeded generators give their published fractions", () => {
  expect([_seedFrom(""), _seedFrom("a")]).toEqual([2166136261, 3826002220]);
  expect(_seededRandom(0)()).toBe(0.26642920868471265);
  expect(makeSeededRand(0)()).toBe(1013904223 / 4294967296);
  const last = makeSeededRand(4294967295);
  expect([last(), last()]).toEqual([0.2356804204173386, 0.18786314339376986]);
  const weekly = makeSeededRand(20000);
  expect([weekly(), weekly()]).toEqual([0.9871165154036134, 0.3538701725192368]);
  expect([0, 2147483647, 1].map(seededRandom)).toEqual([0.9999921736307369, 0.9999921736307369, 16806 / 2147483646]);
  const list = [0, 1, 2, 3, 4];
  expect(shufflePick(list, 5, 1)).toEqual([3, 4, 1, 2, 0]);
  expect(shufflePick(list, 2, 1)).toEqual([3, 4]);
  expect(list).toEqual([0, 1, 2, 3, 4]);
});

test("a borrowed source serves every draw and is given back even when the work fails", () => {
  const restore = usePlatform({ random: () => 0.5 });
  expect(
    withRandom(
      () => 0.999,
      () => [
        rand(1, 6),
        withRandom(
          () => 0,
          () => rand(1, 6),
        ),
        rand(1, 6),
      ],
    ),
  ).toEqual([6, 1, 6]);
  expect(() =>
    withRandom(
      () => 0,
      () => {
        throw new Error("failed part-way");
      },
    ),
  ).toThrow("failed part-way");
  expect(sharedRandom()).toBe(0.5);
  restore();
});
