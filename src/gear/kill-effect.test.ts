/*
 * Checks on a new player which effects count as worn, and that choosing the same effect twice
 * takes it off.
 */
import { beforeEach, expect, test } from "vitest";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { setKillEffect, wornKillEffect } from "./kill-effect";

beforeEach(() => void newPlayer());

test("only an effect that the player owns plays, and two are everybody's", () => {
  const plays = (id: string): boolean => {
    game.killEffect = id;
    return wornKillEffect() !== undefined;
  };
  // "constructor" is a name that plain objects inherit, so its false fails if the lookup ever
  // reads past the table's own keys.
  expect(["rainbow_leaves", "rainbow_fireworks", "maple", "constructor"].map(plays)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  game.killEffectsOwned = { maple: true };
  expect(plays("maple")).toBe(true);
});

test("an effect that is chosen again comes off", () => {
  setKillEffect("rainbow_leaves");
  expect(wornKillEffect()?.name).toBe("Rainbow Leaves");
  setKillEffect("rainbow_leaves");
  expect(game.killEffect).toBeNull();
});
