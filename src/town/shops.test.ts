/*
 * Tests that goods sold once for gold are charged once, on a repeated call, a double tap or a pet
 * that is already worn. Each test sets the gold, calls the purchase directly and compares what is
 * left.
 */
import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { toasts } from "../core/toasts";
import { buyPetWhistle1Day } from "../pets/whistles";
import { _confirmBuyEnchanterEffect, _confirmBuyEventPet } from "./shops";

beforeEach(() => {
  newPlayer();
  toasts.activeNotifications = {};
});

test("an effect is paid once and not put on, and the gold must still be there when the player agrees", () => {
  game.gold = 199_999_999;
  _confirmBuyEnchanterEffect("gold_leaves");
  expect(game.gold).toBe(199_999_999);
  game.gold = 400_000_000;
  // Takes 200,000,000; the second call finds the effect owned, and candy changes neither gold nor
  // ownership.
  _confirmBuyEnchanterEffect("gold_leaves");
  _confirmBuyEnchanterEffect("gold_leaves");
  _confirmBuyEnchanterEffect("candy");
  expect([game.gold, game.killEffectsOwned]).toEqual([200_000_000, { gold_leaves: true }]);
  expect(game.killEffect ?? null).toBeNull();
});

test("a pet is sold once, also while it is worn", () => {
  game.gold = 300_000_000;
  game.equip.pet = "Bear";
  // Bear is refused because it is worn; of the two Moose calls only the first takes 100,000,000.
  for (const name of ["Bear", "Moose", "Moose", "Black Cat"]) _confirmBuyEventPet(name);
  expect([game.gold, game.inv.Moose, game.inv.Bear]).toEqual([200_000_000, 1, undefined]);
});

test("a double tap buys one whistle", () => {
  game.gold = 300_000_000;
  buyPetWhistle1Day();
  buyPetWhistle1Day();
  expect([game.gold, game.inv["Pet Whistle (1 day)"]]).toEqual([200_000_000, 1]);
});
