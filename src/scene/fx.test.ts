/*
 * Checks the flight of thrown pieces and the choice of chip colours by worked values.
 */
import { expect, test } from "vitest";
import { _fxBallistic, _fxChipColor, _fxRgb } from "./fx";

test("a thrown piece rises, turns, falls and fades", () => {
  const flight = _fxBallistic(10, 20, 0.1, -0.1, 0.00045, 300, 90);
  expect(flight).toHaveLength(11);
  // After 150 ms: 10 + 15 across, and 20 - 15 + 5.06 down.
  expect(flight[5]).toEqual({ offset: 0.5, transform: "translate(25px,10.1px) rotate(45deg)", opacity: 1 });
  expect(flight[7]).toMatchObject({ transform: "translate(31px,8.9px) rotate(63deg)" });
  expect(flight[7]?.opacity).toBeCloseTo(0.75);
  // The height is 10.25, which may round either way.
  expect(flight[10]).toMatchObject({ transform: expect.stringMatching(/^translate\(40px,10\.[23]px\)/), opacity: 0 });
});

test("chips keep the colour of a blow unless it is a strong red or pink", () => {
  const white = "#f8fafc";
  // The first two have hues of 330 and 12 degrees; the orange has 30. The next three are too pale
  // or too dark to count.
  const cases = {
    "#cc0066": white,
    "#ff3300": white,
    "#ff8000": "#ff8000",
    "#ff99ff": "#ff99ff",
    "#ffffff": "#ffffff",
    "#4a0000": "#4a0000",
    "#00cc99": "#00cc99",
  };
  for (const [color, chips] of Object.entries(cases)) expect(_fxChipColor(color), color).toBe(chips);
  expect(_fxRgb("#FFD700")).toBe("255,215,0");
});
