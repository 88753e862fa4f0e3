/*
 * Checks through the drawn text of the bag how a search, folded finds and the material filter act
 * together. The steps of the test share one search state, so their order matters.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { clearInventoryFilter, foldedFinds, setInventoryFilter } from "./filter";
import { inventorySections } from "./sections";
import { inventorySection } from "./sections.screen";

beforeEach(() => {
  newPlayer();
  Object.assign(game, { inv: { Logs: 5, "Iron Bar": 2, "Cooked Gravemaw": 3 }, itemRarities: {} });
});
// The search lives in its own module rather than in `game`, so it is cleared separately.
afterEach(clearInventoryFilter);

const shown = (): string[] =>
  inventorySections()
    .map((section) => readable(inventorySection(section, true)))
    .filter((text) => /^(Materials|Food)/.test(text));

test("a search hides rows and whole sections, but titles go on counting everything", () => {
  expect(shown()).toEqual(["Materials (2)", "Food (1)"]);
  setInventoryFilter(" LÓG ");
  expect(shown()).toEqual([expect.stringMatching(/^Materials \(2\) All .* Logs x5$/)]);
  foldedFinds.add("Materials");
  expect(shown()).toEqual(["Materials (2)"]);
  // Going from one search to another keeps the folds, so the rows stay hidden.
  setInventoryFilter("log");
  expect(shown()).toEqual(["Materials (2)"]);
  game.matFilter = "metals";
  expect(shown()).toEqual([]);
  // An empty search forgets the folds, so the next find stands open again.
  setInventoryFilter("");
  setInventoryFilter("bar");
  expect(shown()).toEqual([expect.stringMatching(/Iron Bar x2$/)]);
});
