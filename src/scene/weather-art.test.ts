import { afterEach, expect, test, vi } from "vitest";
import { _czVar } from "./backdrop-art";
import { type Packed, rowsOf } from "./packed";
import { _wxVar, sheetSvg } from "./weather-art";

afterEach(() => vi.unstubAllGlobals());

test("packed drawings unfold, and one that lends its rows is unpacked once", () => {
  const pal = {};
  const table: Record<string, Packed> = {
    runs: { pal, r: "A.2|Bb2^3" },
    points: { pal, w: 5, h: 3, pts: "1,0,AB 4,2,C" },
    other: { pal, same: "points" },
  };
  expect(rowsOf(table, "runs")).toEqual(["A..", "Bbb", "Bbb", "Bbb"]);
  expect(rowsOf(table, "other")).toEqual([".AB..", ".....", "....C"]);
  expect(rowsOf(table, "points")).toBe(table.other?.rows);
});

test("frames stand below each other, their bands moved", () => {
  const pal = { a: "#aa0000/.5" };
  const path = (d: string) => `<path fill="#aa0000" fill-opacity=".5" d="${d}"/>`;
  const branch = sheetSvg(pal, ["aaa"], { P: 4, fr: [[0, 0], [0, 3]], cuts: [1, 2], ax: "y" }); // biome-ignore format: a table
  expect(branch).toContain('height="24" viewBox="0 0 3 8"');
  expect(branch).toContain(
    [path("M0 4h1v1H0z"), path("M1 4h1v1H1z"), `<g transform="translate(0 1)">${path("M2 4h1v1H2z")}</g>`].join(""),
  );
  const ground = sheetSvg(pal, ["a", ".", ".", "a"], { P: 8, fh: 2, bottom: true });
  expect(ground).toContain(
    `viewBox="0 0 1 16" shape-rendering="crispEdges">${path("M0 6h1v1H0z")}${path("M0 15h1v1H0z")}`,
  );
  const plant = sheetSvg(pal, ["a", "a"], { P: 2, fr: [[-3]], cuts: [1], row: true, ax: "x" });
  expect(plant).toContain(`${path("M0 1h1v1H0z")}<g transform="translate(-1 0)">${path("M0 0h1v1H0z")}</g>`);
});

test("a picture is given to the styles once, and a key without one is passed over", () => {
  const setProperty = vi.fn();
  vi.stubGlobal("document", { documentElement: { style: { setProperty } } });
  for (const key of ["wx:sky-fall", "sky_sea", "sky_sea", "nothing", "wx:constructor"]) _czVar(key);
  _wxVar("sky-fall");
  expect(setProperty.mock.calls.map(([name]) => name)).toEqual(["--wx-sky-fall", "--cz-sky_sea"]);
  expect(setProperty.mock.calls[0]?.[1]).toMatch(/^url\("data:image\/svg\+xml,%3Csvg%20xmlns[^"]+"\)$/);
});
