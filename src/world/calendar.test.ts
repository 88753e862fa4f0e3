/*
 * Tests which seasonal event runs at a moment, whether its currency is still earned, and how days
 * and the Halloween pets are given. Each test starts with an unconfirmed clock, so it must supply
 * the server time itself.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock, serverClock } from "../core/clock";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import type { Lang } from "../core/text";
import { _eventDate, getActiveEvent, HALLOWEEN_PETS, isEventEarnActive } from "./calendar";

beforeEach(() => {
  newPlayer(Date.parse("2026-10-10"));
  serverClock.confirmed = false;
});

// The times lie on both sides of a limit in UTC. Halloween stops paying on November 2 but still
// runs, and is over by November 9.
test.each([
  ["2026-03-08T23:59Z", "valentines", false],
  ["2026-03-09T00:00Z", undefined, false],
  ["2026-11-01T23:59Z", "halloween", true],
  ["2026-11-02T00:00Z", "halloween", false],
  ["2026-11-09T00:00Z", undefined, false],
  ["2026-07-04T12:00Z", "july4", true],
])("on %s the event is %s", (time, id, earning) => {
  _anchorServerClock(Date.parse(time));
  expect(getActiveEvent()?.id).toBe(id);
  expect(isEventEarnActive(getActiveEvent())).toBe(earning);
});

test("the device's clock starts no event", () => {
  expect(getActiveEvent()).toBeNull();
  // While the clock is unconfirmed, the last known server time is enough to start an event.
  game.lastServerMs = Date.parse("2026-07-04");
  expect(getActiveEvent()?.id).toBe("july4");
});

test("days are written in the player's language", () => {
  const days = (lang: Lang): string[] => {
    game.lang = lang;
    // The 11th shows that only a whole "1" is replaced, not any number that begins with it.
    return [_eventDate(3, 1), _eventDate(3, 11)];
  };
  expect(days("en")).toEqual(["March 1", "March 11"]);
  expect(days("fr")).toEqual(["1er mars", "11 mars"]);
  expect(days("it")).toEqual(["1° marzo", "11 marzo"]);
  expect(days("pt")).toEqual(["1º de março", "11 de março"]);
});

test("Halloween has the pets of its shop and of its boss", () => {
  expect([...HALLOWEEN_PETS]).toEqual(["Black Cat", "Pumpkin Slime", "Pokoli"]);
});
