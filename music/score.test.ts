import { expect, test } from "vitest";
import { slips } from "./score";

test("no part runs parallel to another, and no long note rubs on its chord", () => {
  expect(slips()).toEqual([]);
});
