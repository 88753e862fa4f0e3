/*
 * Feeds hand-made colour lists and pixel arrays to the three exported measuring functions, so that
 * no canvas or page is needed.
 */
import { expect, test } from "vitest";
import { commonTint, lowestRow, meanTint } from "./icon-measure";

const picture = (...pixels: (readonly [number, number, number, number])[]) => new Uint8ClampedArray(pixels.flat());

test.each([
  ["short forms count as their colour, greys not at all", ["#f00", "#888", "#888", " #FF0000 ", "#999"], "255,0,0"],
  ["the first of equals wins", ["#00ff00", "#0000ff", "#0000ff", "#00ff00"], "0,255,0"],
  ["greys, names and references have no colour to give", ["#777777", "red", "url(#a)", "none"], null],
])("of a drawing's fills, %s", (_, fills, tint) => expect(commonTint(fills)).toBe(tint));

test("a strong colour outweighs the outline around it, and what is faint does not count", () => {
  // Black weighs 0.15 and red 0.15 + 1 + 0.5 = 1.65, so red becomes 255 * 1.65 / 1.8 = 233.75.
  expect(meanTint(picture([0, 0, 0, 255], [255, 0, 0, 255], [0, 0, 255, 159]))).toBe("234,0,0");
  expect(meanTint(picture([255, 0, 0, 100]))).toBeNull();
});

test("the lowest row is the last one with a pixel that can be seen", () => {
  const [clear, faint, solid] = [
    [0, 0, 0, 0],
    [9, 9, 9, 127],
    [9, 9, 9, 128],
  ] as const;
  // At two pixels a row, the last solid one has index 3, hence row 1; alpha 127 in row 2 just
  // misses.
  expect(lowestRow(picture(solid, clear, clear, solid, faint, clear), 2)).toBe(1);
  expect(lowestRow(picture(clear, faint), 2)).toBe(-1);
});
