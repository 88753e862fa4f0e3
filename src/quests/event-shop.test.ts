/*
 * Checks the event shop from purchase to page, against the real content tables. Each test starts
 * with a new player and a server clock set into Halloween's earning time; a test that needs
 * another event or a closed shop moves the clock itself. Purchases go through buyEventShopItem and
 * are judged by what is left in the bag and on the player.
 */
import { beforeEach, expect, test } from "vitest";
import { CANDY_DEFS } from "../content/candy";
import { FOOD_HEALS } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import { EVENTS, type EventId } from "../content/events";
import { POTIONS } from "../content/potions";
import { _anchorServerClock } from "../core/clock";
import { newPlayer } from "../core/fake-player";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import { totalOf } from "../core/holdings";
import { toChange } from "../core/kept";
import { getPetDef } from "../pets/pets";
import { buyEventShopItem } from "./event-shop";
import { _eventGearStats, renderEventsTab } from "./events.screen";

const CANDY = "Halloween Candy";
const { shopItems } = EVENTS.halloween;

beforeEach(() => {
  newPlayer();
  _anchorServerClock(Date.parse("2026-10-10"));
});

/**
 * Looks the row up by name, since the shop wants its place. A misspelt name gives -1, which is no
 * row, so the purchase would silently do nothing.
 */
const buy = (name: string, qty?: number, event: EventId = "halloween"): void =>
  buyEventShopItem(
    event,
    EVENTS[event].shopItems.findIndex((item) => item.name === name),
    qty,
  );

// A purchase names its row by index, so a row put in ahead of these would shift what an index
// buys.
test("the rows of Halloween stand where purchases look for them", () => {
  expect([10, 17, 25, 48, 49].map((i) => [shopItems[i]?.name, shopItems[i]?.cost])).toEqual([
    ["Large Gathering Candy", 400],
    ["Grand XP Candy", 1000],
    ["Cursed Attack Potion", 150],
    ["Wraith Fortune Potion", 600],
    ["Candy Burst", 100_000],
  ]);
});

test("everything that is sold exists", () => {
  const known = { potion: POTIONS, candy: CANDY_DEFS, food: FOOD_HEALS, gear: EQUIPMENT };
  for (const { type, name, fx } of Object.values(EVENTS).flatMap((event) => event.shopItems)) {
    // Pets are looked up by getPetDef, effects need just an fx and a portal passes as it is; the
    // other types must have an entry in their own table.
    const found = type === "pet" ? getPetDef(name) : type === "effect" ? fx : type === "portal" || known[type][name];
    expect(found, name).toBeTruthy();
  }
});

test("goods are bought by the number, and not beyond what is held", () => {
  Object.assign(game.inv, { [CANDY]: 250 });
  // A hundred cost more than the 250 held, and the whole order is refused rather than cut down to
  // what can be paid.
  buy("Candy Apple", 100);
  expect(game.inv).toMatchObject({ [CANDY]: 250 });
  buy("Candy Apple", 10);
  buy("Small XP Candy");
  expect(game.inv).toMatchObject({ [CANDY]: 70, "Candy Apple": 10, "Small XP Candy": 1 });
});

test("what is sold once is paid once", () => {
  Object.assign(game.inv, { [CANDY]: 365_000 });
  // Each is tried twice, yet the 215,000 spent pays for one of each, of which Candy Burst makes up
  // 100,000.
  for (const name of ["Haunted Portal", "Black Cat", "Candy Burst"]) for (let i = 0; i < 2; i++) buy(name);
  expect(game).toMatchObject({ hauntedPortal: true, unlocked: ["meadow", "haunted"], killEffect: "candy" });
  expect(game.inv).toMatchObject({ [CANDY]: 150_000, "Black Cat": 1 });
  // Moves the pet from the bag to the worn slot, so that ownership has to be found there.
  Object.assign(game.equip, { pet: "Black Cat" });
  delete toChange(game.inv, "Black Cat")["Black Cat"];
  buy("Black Cat");
  expect(game.inv[CANDY]).toBe(150_000);
});

test("event gear comes in a tier, once for good, and the last coin leaves no trace", () => {
  _anchorServerClock(Date.parse("2026-02-10"));
  Object.assign(game.inv, { "Chocolate Bar": 25_000 });
  buy("Rose Crown", 1, "valentines");
  // The price uses up all 25,000, and the key itself must go, not stay at zero.
  expect([totalOf("Rose Crown"), game.eventBought, "Chocolate Bar" in game.inv]).toEqual([
    1,
    { "Rose Crown": true },
    false,
  ]);
  // A year on the same event runs again, and the record in eventBought still bars a second
  // purchase.
  _anchorServerClock(Date.parse("2027-02-10"));
  Object.assign(game.inv, { "Chocolate Bar": 25_000 });
  buy("Rose Crown", 1, "valentines");
  expect(game.inv["Chocolate Bar"]).toBe(25_000);
});

test("after its event a shop sells nothing, and no portal once it leads nowhere", () => {
  Object.assign(game.inv, { [CANDY]: 20_000 });
  // The event still runs here but its currency has stopped, which ends the sale of the portal
  // alone.
  _anchorServerClock(Date.parse("2026-11-02"));
  buy("Haunted Portal");
  expect([game.inv[CANDY], game.hauntedPortal]).toEqual([20_000, undefined]);
  _anchorServerClock(Date.parse("2026-11-09"));
  buy("Candy Apple");
  expect(game.inv[CANDY]).toBe(20_000);
});

const page = (time: string): string => {
  _anchorServerClock(Date.parse(time));
  return readable(renderEventsTab());
};

test("the page tells how long the event and its shop last", () => {
  const open = page("2026-10-31T18:00Z");
  // These are 198 and 30 hours. The next look comes 42 hours later, which leaves 156, or 6d 12h,
  // for the shop.
  expect(open).toContain("Event ends in 8d 6h Halloween Candies stop dropping in 1d 6h");
  expect(open).toContain("Portal Haunted Portal");
  const closing = page("2026-11-02T12:00Z");
  expect(closing).toContain("Shop closes in 6d 12h Halloween Candy can no longer be earned");
  expect(closing).not.toContain("Haunted Portal");
  expect(page("2026-07-10")).toContain("Fireworks stop dropping in 19d 0h");
  expect(page("2026-12-24")).toContain("No active events.");
});

test("event gear shows its stats", () => {
  expect(_eventGearStats("Chocolate Greataxe")).toBe("ATK +111 · STR +25 · 2H");
  expect(_eventGearStats("Rose Crown")).toBe("STR +3 · DEF +56");
});
