/*
 * Loads every family of drawings and checks the small icons for size, number of colours, and
 * matching pairs of raw and cooked fish.
 */
import { expect, test } from "vitest";
import { familyNames, loadFamily } from "./family";
import type { Pic } from "./painter";

const families = await Promise.all(familyNames().map(loadFamily));
/**
 * Families without icons count as empty; for a repeated key the later family wins.
 */
const drawings: Record<string, () => Pic> = Object.assign({}, ...families.map(({ icons = {} }) => icons));

/** The outline as zeros and ones, and the number of colours. */
function look(draw: (() => Pic) | undefined): { outline: string; colours: number } {
  // A missing drawing gives an empty outline and -1 colours, so a comparison with a real icon
  // fails instead of throwing.
  const pixels = Buffer.from(draw?.().rgba() ?? []);
  const colours = Array.from({ length: pixels.length / 4 }, (_, i) => pixels.readUInt32BE(i * 4));
  // One is taken off for the empty background, whose pixels are 0.
  return { outline: colours.map((colour) => (colour ? 1 : 0)).join(""), colours: new Set(colours).size - 1 };
}

test("every small icon is 16 pixels wide and has 4 to 13 colours", () => {
  const odd = Object.entries(drawings).filter(([, draw]) => {
    const { outline, colours } = look(draw);
    return outline.length !== 16 * 16 || colours < 4 || colours > 13;
  });
  expect(odd.map(([key]) => key)).toEqual([]);
});

test("a cooked fish keeps the outline of the raw one and gains a colour", () => {
  const fish = Object.keys(drawings).filter((key) => /^raw_(?!.*(meat|chicken))/.test(key));
  // The fixed count keeps the loop from passing on an empty or shortened list.
  expect(fish).toHaveLength(16);
  for (const key of fish) {
    const raw = look(drawings[key]);
    expect(look(drawings[key.replace("raw", "cooked")]), key).toEqual({ ...raw, colours: raw.colours + 1 });
  }
});
