import { expect, test } from "vitest";
import { PNG_ICONS } from "../src/art/picture-table";
import { familyNames, loadFamily } from "./family";

test("every picture that an icon shows is drawn, but for the gloves that have none", async () => {
  const families = await Promise.all(familyNames().map(loadFamily));
  const drawn = new Set(families.flatMap(({ pictures = {} }) => Object.keys(pictures)));
  const missing = Object.values(PNG_ICONS).filter((file) => !drawn.has(file));
  expect([...new Set(missing)]).toEqual(["Items/Armor/na_gloves.png"]);
});
