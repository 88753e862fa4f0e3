/*
 * Checks the map page as a player would read it. The page is rendered to text and cut into cards,
 * which are looked up by title. The tests then change bosses killed, gold, attempts, the portal or
 * the server clock and render again, since a set of cards holds just the state at its call.
 */
import { beforeEach, expect, test } from "vitest";
import { newWorldBossRecord } from "../core/boss-record";
import { _anchorServerClock, weekOf } from "../core/clock";
import { newPlayer } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { renderMapTab } from "./map.screen";

beforeEach(() => {
  newPlayer();
  // A day on which the haunted zone is not shown; tests that need an event move the clock
  // themselves.
  _anchorServerClock(Date.parse("2026-12-01"));
});

/** The cards by their titles, as a player reads them. */
function cards(): Record<string, string> {
  // The first piece is what comes before the first card, so it is dropped.
  const texts = renderMapTab()
    .text.split(/<div\s+class="card /)
    .slice(1);
  return Object.fromEntries(
    texts.map((card) => {
      // The split leaves the rest of the opening tag in front, which is cut off. Everything from a
      // following section heading on goes too, or the last card of a section would take it in.
      const words = readable(card.replace(/^[^>]*>/, "").replace(/<h2[\s\S]*/, ""));
      // The title is the text of the first bold element, also when a coloured span or another bold
      // one lies inside it.
      const title = /<b>(?:<(?:span|b)[^>]*>)?([^<]+)/.exec(card)?.[1] ?? "";
      return [title.replace("&#39;", "'"), words];
    }),
  );
}

test("a new player stands in the first zone, and the next one waits for its boss and for gold", () => {
  expect(cards()).toMatchObject({
    "Verdant Meadows": expect.stringMatching(/You are here$/),
    "Darkwood Forest": expect.stringMatching(/Locked · Vanquish Verdant Meadows Boss first$/),
    "Vampire Lord Ashlyn": expect.stringMatching(/Defeat the Drowned Ruins boss to unlock$/),
  });
  // With the boss beaten the price comes next: 3000 of 5000 gold leaves 2K missing, and 5000
  // exactly brings the button.
  game.bossesKilled = ["meadow_boss"];
  game.gold = 3000;
  expect(cards()["Darkwood Forest"]).toMatch(/5K Need 2K more gold$/);
  game.gold = 5000;
  expect(cards()["Darkwood Forest"]).toMatch(/5K Unlock Zone$/);
});

test("attempts of an earlier week are forgotten, and there are never less than none", () => {
  game.bossesKilled = ["ruins_boss"];
  const week = weekOf(Date.parse("2026-12-01"));
  // Writes a record with `used` attempts for the week `of` and reads the count back from the card.
  // Six used give 0, not -1, and five used with `prepaidAtt` 5 still leave one.
  const left = (used: number, of: number, prepaidAtt = 0): string | undefined => {
    game.worldBoss = { ...newWorldBossRecord(), week: of, att: used, prepaidAtt, prepaidWeek: of };
    return /\d\/5 attempts left/.exec(cards()["Vampire Lord Ashlyn"] ?? "")?.[0];
  };
  expect([left(6, week), left(2, week), left(5, week - 1), left(5, week, 5)]).toEqual([
    "0/5 attempts left",
    "3/5 attempts left",
    "5/5 attempts left",
    "1/5 attempts left",
  ]);
});

// Both countdowns run to a midnight: 6 hours from 18:00 on 10 May, and 8 days 6 hours from 18:00
// on 31 October, which is the start of 9 November.
test.each([
  ["2026-05-10T18:00Z", "Easter Event", "Shop closes in 0d 6h"],
  ["2026-10-31T18:00Z", "Halloween", "Event ends in 8d 6h"],
])("on %s the map tells of %s: %s", (time, name, text) => {
  _anchorServerClock(Date.parse(time));
  expect(cards()[name]).toContain(text);
});

test("the haunted zone is on the map while its event pays, to be entered through the portal", () => {
  // Owning the portal is not enough to bring up the card outside the event. During the event the
  // card is there either way, and without the portal it points to the shop.
  game.hauntedPortal = true;
  expect(cards()).not.toHaveProperty("Haunted Hollow");
  _anchorServerClock(Date.parse("2026-10-31"));
  expect(cards()["Haunted Hollow"]).toMatch(/Travel Here$/);
  game.hauntedPortal = false;
  expect(cards()["Haunted Hollow"]).toMatch(/Buy the Haunted Portal in the Event Shop Event Shop$/);
});
