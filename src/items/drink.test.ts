/*
 * Checks drinking potions, eating candy and reading tomes, together with the replace dialogs. The
 * real `askToReplace` is connected to its event, and fake dialogs keep each window's text in
 * `windows` under its id. The tests call `replacePotion` and `replaceCandy` directly, in place of
 * a tap on Replace. Time moves when a test passes it on the fake device, so pauses can be checked
 * to the millisecond.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { endActivity } from "../core/activity";
import { _anchorServerClock, serverNow } from "../core/clock";
import { events } from "../core/events";
import { windows } from "../core/fake-dialogs";
import { newPlayer, work } from "../core/fake-player";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { run } from "../core/run";
import type { FakeDevice } from "../platform/fake";
import { useCandy, usePotion, useTome } from "./drink";
import { askToReplace, replaceCandy, replacePotion } from "./drink.screen";

vi.mock("../core/dialogs", async (original) => ({
  ...(await original<object>()),
  ...(await import("../core/fake-dialogs")),
}));

const MINUTE = 60_000;
let device: FakeDevice;
// Without this subscription a question would be emitted and no window would open.
events.replaceAsked.on(askToReplace);

/**
 * Gives the time left in minutes. Candies carry `expiresAt` instead of `msLeft` and would read 0
 * here, so their test looks at the effects themselves.
 */
const effects = () => game.activeEffects.map(({ name, msLeft }) => [name, (msLeft ?? 0) / MINUTE]);
/** Drinks after the pause that every drink needs. */
const drink = (name: string, qty?: number): void => {
  device.pass(600);
  usePotion(name, qty);
};

beforeEach(() => {
  device = newPlayer(Date.parse("2026-10-10"));
  // The map of windows is shared by the whole file, and a dialog left open would spoil the checks
  // on its size.
  windows.clear();
});

test("drinks that follow too soon are one, and the same potion adds its time", () => {
  Object.assign(game.inv, { "Attack Potion": 5 });
  drink("Attack Potion");
  device.pass(400);
  usePotion("Attack Potion");
  expect(effects()).toEqual([["Attack Potion", 5]]);
  // Asks for 100 with four left: the four are used, and 5 + 4 * 5 gives 25 minutes.
  drink("Attack Potion", 100);
  expect(effects()).toEqual([["Attack Potion", 25]]);
  expect(game.inv).not.toHaveProperty("Attack Potion");
});

test("a stronger potion is never lost, another one only after a question", () => {
  Object.assign(game.inv, { "Supreme Attack Potion": 1, "Easter Attack Potion": 3, "Greater Attack Potion": 1 });
  Object.assign(game.inv, { "Strength Potion": 1 });
  drink("Supreme Attack Potion");
  // Weaker than the running potion, so it is refused without a question and stays in the
  // inventory, as the last line of the test checks. The Strength Potion after it runs beside the
  // attack potion.
  drink("Greater Attack Potion");
  drink("Strength Potion");
  expect(windows.size).toBe(0);
  // Ten are asked for and three are held, so the dialog offers 3x, at 7 minutes each.
  drink("Easter Attack Potion", 10);
  const text = windows.get("replace-potion") ?? "";
  expect(text).toContain("Same strength, so they do not stack. You will lose the remaining 7m 0s.");
  expect(text).toContain("<strong>Easter Attack Potion</strong> (3x) gives you <strong>21m 0s</strong>");

  // One millisecond before the guard ends the answer is ignored and no potion is spent; the next
  // millisecond lets it through.
  device.pass(399);
  replacePotion("Easter Attack Potion", 3);
  expect(countOf("Easter Attack Potion")).toBe(3);
  device.pass(1);
  replacePotion("Easter Attack Potion", 3);
  expect(windows.size).toBe(0);
  expect(effects()).toEqual([
    ["Strength Potion", 5],
    ["Easter Attack Potion", 21],
  ]);
  expect(countOf("Greater Attack Potion")).toBe(1);
});

test("a production potion speeds the running recipe up at once", () => {
  Object.assign(game.inv, { "Aeon Production Potion": 1 });
  work({ skill: "smithing", name: "x", time: 3000, adjTime: 3000 });
  drink("Aeon Production Potion");
  // The action already under way gets the shorter time; no new one has to start.
  expect(run.currentAction?.adjTime).toBe(2000);
  // Stops the recipe so that it doesn't run on into the next test.
  endActivity();
});

test("candy waits for the server clock, goes on from its end, and another size takes its place", () => {
  Object.assign(game.inv, { "Small Gathering Candy": 3, "Large Gathering Candy": 1 });
  useCandy("Small Gathering Candy");
  // Nothing is spent while the server time is unknown, so all three are left for the calls below.
  expect(countOf("Small Gathering Candy")).toBe(3);
  _anchorServerClock(Date.parse("2026-12-01"));
  const now = serverNow();
  useCandy("Small Gathering Candy", 2);
  // The third candy starts at the end of the first two: 60 + 30 minutes make 90 from `now`.
  useCandy("Small Gathering Candy");
  expect(game.activeEffects).toEqual([
    { name: "Small Gathering Candy", candy: "gather", value: 0.1, expiresAt: now + 90 * MINUTE },
  ]);
  useCandy("Large Gathering Candy");
  expect(windows.get("replace-candy") ?? "").toContain("You will lose the remaining 1h 30m.");
  // The new hour counts from `now`, not from the end of the old candy, whose 90 minutes are lost.
  replaceCandy("Large Gathering Candy", 1);
  expect(game.activeEffects).toEqual([
    { name: "Large Gathering Candy", candy: "gather", value: 0.15, expiresAt: now + 60 * MINUTE },
  ]);
  Object.assign(game.inv, { "Small Gathering Candy": 1 });
  // The smaller candy can't displace the larger one: no question comes and the candy is kept.
  useCandy("Small Gathering Candy");
  expect(windows.size).toBe(0);
  expect(countOf("Small Gathering Candy")).toBe(1);
});

test("a tome teaches once", () => {
  Object.assign(game.inv, { "Knight's Tome": 2 });
  useTome("Knight's Tome");
  // The second reading is refused because the tome is already unlocked, so one copy remains.
  useTome("Knight's Tome");
  expect(game.unlockedTomes).toEqual(["knights_vow"]);
  expect(countOf("Knight's Tome")).toBe(1);
});
