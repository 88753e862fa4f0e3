import { expect, test } from "vitest";
import { rarityOneIn } from "./format";
import { _seededRandom, withRandom } from "./random";
import { getRarityByTier, RARITIES, rarityRealChance, rollRarity, rollRarityCounts, rollRarityMin } from "./rarity";

const at = <T>(draw: number, roll: () => T): T => withRandom(() => draw, roll);

test.each([
  [0, 1],
  [0.5499999, 1],
  [0.55, 2],
  [0.765, 3],
  [0.9958911, 21],
  [0.9958912, 1],
  [0.9999999, 1],
])("a draw of %d gives tier %i", (draw, tier) => expect(at(draw, rollRarity).tier).toBe(tier));

test.each([
  [1, 0.7, 2],
  [5, 0.5, 5],
  [5, 0.6, 6],
  [5, 0.8, 7],
  [5, 0.99, 11],
  [20, 0.73, 20],
  [20, 0.74, 21],
  [21, 0.99, 21],
])("with at least tier %i a draw of %d gives tier %i", (least, draw, tier) =>
  expect(at(draw, () => rollRarityMin(least)).tier).toBe(tier),
);

test("no tier is above Primordial, and none is below Common", () => {
  const noDraw = () => {
    throw new Error("drew");
  };
  expect(withRandom(noDraw, () => rollRarityMin(22)).tier).toBe(21);
  expect([0, 22, 1.5, 21].map((tier) => getRarityByTier(tier).tier)).toEqual([1, 1, 1, 21]);
});

test("odds are shown as one in so many", () => {
  expect(RARITIES.slice(0, 7).map((row) => rarityOneIn(rarityRealChance(row)))).toEqual([
    "1/1.8",
    "1/4.7",
    "1/9.2",
    "1/15.4",
    "1/33.3",
    "1/66.7",
    "1/143",
  ]);
  expect(rarityOneIn(0.5)).toBe("1/2");
});

test.each([
  [150_000_001, 200],
  [140, 10_000],
])("tiers of %i units that are drawn as counts follow the odds of single rolls", (qty, rounds) => {
  const rolls = withRandom(_seededRandom(7), () => Array.from({ length: rounds }, () => rollRarityCounts(qty)));
  for (const counts of rolls) expect(Object.values(counts).reduce((a, b) => a + b)).toBe(qty);
  for (const row of RARITIES) {
    const p = rarityRealChance(row);
    if (p * qty * rounds < 300) continue;
    const variance = qty * p * (1 - p);
    const off = rolls.map((counts) => (counts[row.tier] ?? 0) - qty * p);
    const mean = off.reduce((a, b) => a + b) / rounds;
    const spread = off.reduce((a, b) => a + b * b, 0) / rounds;
    expect(Math.abs(mean) / Math.sqrt(variance / rounds), row.name).toBeLessThan(4);
    expect(Math.abs(spread / variance - 1), row.name).toBeLessThan(0.4);
  }
});
