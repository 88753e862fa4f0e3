/*
 * Checks the drawings of the families as a whole: that each file in PNG_ICONS has one under its
 * key, and that no two come out with equal pixels. The families are loaded once, before the tests,
 * which share them.
 */
import { expect, test } from "vitest";
import { PNG_ICONS } from "../src/art/picture-table";
import { familyNames, loadFamily } from "./family";

const families = await Promise.all(familyNames().map(loadFamily));

test("every picture that an icon shows is drawn, but for the gloves that have none", () => {
  const drawn = new Set(families.flatMap(({ pictures = {} }) => Object.keys(pictures)));
  const missing = Object.values(PNG_ICONS).filter((file) => !drawn.has(file));
  expect([...new Set(missing)]).toEqual(["Items/Armor/na_gloves.png"]);
});

test("no two drawings are the same", { timeout: 60_000 }, () => {
  const seen = new Map<string, string>();
  const twins: string[] = [];
  for (const [key, draw] of families.flatMap(({ pictures, icons }) => Object.entries({ ...pictures, ...icons }))) {
    // One character per byte, so equal strings mean equal bytes.
    const pixels = Buffer.from(draw().rgba()).toString("latin1");
    const twin = seen.get(pixels);
    if (twin) twins.push(`${twin} = ${key}`);
    seen.set(pixels, key);
  }
  expect(twins).toEqual([]);
});
