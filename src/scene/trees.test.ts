import { expect, test } from "vitest";
import { _ssTreeFor, _ssTreeSvg, SS_TREES } from "./trees";

test("a tree's variant for a season is made once, and only where it has one", () => {
  expect(_ssTreeFor("Birch Tree", "winter")).toBe(_ssTreeFor("Birch Tree", "winter"));
  expect(_ssTreeFor("Birch Tree", "winter").fall).toBe("snow");
  expect(_ssTreeFor("Birch Tree", "fall").pal.c).not.toBe(SS_TREES["Birch Tree"]?.pal.c);
  for (const [name, season] of [
    ["Redwood Tree", "fall"],
    ["Frozen Tree", "winter"],
    ["Sunken Grove", "winter"],
  ] as const)
    expect(_ssTreeFor(name, season)).toBe(SS_TREES[name]);
  expect(_ssTreeFor("constructor", "winter")).toBe(SS_TREES.Tree);
});

test("the crown sways in four bands above the rows that stand still", () => {
  const rows = Array.from({ length: 11 }, () => "c");
  const drawing = _ssTreeSvg({ ...SS_TREES.Tree, pal: { c: "#0a0" }, rows, sway: [5, 9], svg: "" });
  const bands = [...drawing.matchAll(/<i class="(ss-\w+)" style="top:(\d+)px"><svg width="3" height="(\d+)"/g)];
  expect(bands.map(([, name, top, height]) => [name, Number(top) / 3, Number(height) / 3])).toEqual([
    ["ss-trunk", 9, 2],
    ["ss-sb1", 7, 2],
    ["ss-sb2", 5, 2],
    ["ss-sb3", 2, 3],
    ["ss-sb4", 0, 2],
  ]);
});
