/*
 * Runs one late value through a failed load, a good one and a further call, with the answers
 * queued in that order.
 */
import { expect, test, vi } from "vitest";
import { late } from "./late";

test("it is sent for once, however many ask, and again only after a failure", async () => {
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const answers = [Promise.reject(new Error("offline")), Promise.resolve("here")];
  const load = vi.fn(() => answers.shift() ?? Promise.reject(new Error("asked too often")));
  const come = vi.fn();
  const scenes = late(load, come);
  expect([await Promise.all([scenes.fetch(), scenes.fetch()]), scenes.now]).toEqual([[null, null], null]);
  expect([await Promise.all([scenes.fetch(), scenes.fetch()]), scenes.now]).toEqual([["here", "here"], "here"]);
  expect(await scenes.fetch()).toBe("here");
  // Five calls made two loads, and only the good one reached `come`.
  expect([load.mock.calls.length, come.mock.calls]).toEqual([2, [["here"]]]);
});
