import { expect, it } from "vitest";
import { updateFor } from "./version-gate";

it.each([
  ["1.9.9", "1.10.0", "1.10.0", "required"],
  ["1.2", "1.2.0", "1.2.0", "required"],
  ["1.0.0", "1.0.0", "oops", "required"],
  ["1.10.0", "1.10.0", "1.10.0", null],
  ["1.9.0", "1.10.0", "1.9.0", "offered"],
  ["1.9.0", "1.10.0", "", "offered"],
  ["2.0.0", "1.10.0", "", null],
  ["1.0.0", "", "9.0.0", null],
])(
  "a player of %s, with %s in the store and %s the lowest allowed, has an update %s",
  (own, newest, lowest, update) => {
    expect(updateFor(own, newest, lowest)).toBe(update);
  },
);
