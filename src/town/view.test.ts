/*
 * Tests how the town remembers the screen that a visit came from, and when it forgets it. The
 * tests share one town, market and screen, so each starts in the streets after a switch to another
 * tab.
 */
import { beforeEach, expect, test } from "vitest";
import { events } from "../core/events";
import { newPlayer } from "../core/fake-player";
import { screen, switchTab } from "../core/screen";
import { market } from "./market-view";
import { backFromShop, endVisit, goToShop, goToToolShop, goToTown, town } from "./view";

// view.ts exports endVisit without subscribing it, so the test must do so, or the way back would
// outlast the visit.
events.tabOpened.on(endVisit);

beforeEach(() => {
  newPlayer();
  switchTab("skills");
  goToTown("city");
});

test("a shop leads back to the skill that it was opened from, once", () => {
  switchTab("skills");
  screen.currentSkill = "mining";
  goToToolShop("mining");
  expect([screen.currentTab, town.vaelSubView]).toEqual(["vael", "tools"]);
  backFromShop();
  expect([screen.currentTab, screen.currentSkill, town._returnFrom]).toEqual(["skills", "mining", null]);
  switchTab("vael");
  // The first return has cleared the target, so this one leads into the streets.
  backFromShop();
  expect([screen.currentTab, town.vaelSubView]).toEqual(["vael", "city"]);
});

test("a visit goes on through the streets and ends with any other tab", () => {
  switchTab("items");
  goToShop("enchanter", { type: "items" });
  goToTown("city");
  goToTown("pets");
  expect(town._returnFrom).toMatchObject({ type: "items" });
  switchTab("map");
  switchTab("vael");
  expect([town.vaelSubView, town._returnFrom]).toEqual(["pets", null]);
});

test("the Supply Shop is entered as a buyer, but waits for who has only left the town", () => {
  goToTown("supplies");
  market.vaelSupplyMode = "sell";
  switchTab("combat");
  // The view was still "supplies", so the market is not opened anew; going through "city" changes
  // that.
  goToTown("supplies");
  expect(market.vaelSupplyMode).toBe("sell");
  goToTown("city");
  goToTown("supplies");
  expect(market.vaelSupplyMode).toBe("buy");
});
