/*
 * Runs small letter grids through the snow and autumn changes, small enough to be followed by
 * hand.
 */
import { expect, test } from "vitest";
import { _ssSnowRows, inAutumn, type Tree } from "./seasons";

test.each([
  ["a flat top has snow and shade under it", ["ccccc", "ccccc", "ccccc"], ["SSSSS", "TTTTT", "ccccc"]],
  ["a peak has snow alone", [".d.", "ccc", "ccc"], [".S.", "ScS", "ccc"]],
  [
    "a ledge inside the crown is snowed on, the wood is not",
    ["qqq", "bqb", "aaa", "vvv"],
    ["qqq", "SqS", "aSa", "vvv"],
  ],
])("%s", (_, rows, snowed) => {
  expect(_ssSnowRows(rows)).toEqual(snowed);
});

test("leaves that fall in autumn have the colour that the crown has turned to", () => {
  const tree: Tree = {
    pal: { c: "#00aa00", w: "#553311" },
    rows: ["c", "w"],
    hit: [0, 1],
    sway: [0, 1],
    fz: [0, 0],
    chip: ["#553311", "#553311"],
    fall: "leaf",
    fc: ["#00aa00", "#ffffff"],
  };
  // Only c gets a new shade here, so the first falling colour, which equals the old c, turns with
  // it; white belongs to no replaced letter and stays.
  expect(inAutumn(tree, { c: "#ee8800" })).toMatchObject({
    pal: { c: "#ee8800", w: "#553311" },
    fc: ["#ee8800", "#ffffff"],
  });
});
