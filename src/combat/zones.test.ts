/*
 * Tests the way into zones and the loot table of one monster, on a new player who starts in the
 * meadow. The zone tests go through unlockZone and travelTo, which refuse silently, so they
 * compare the state afterwards instead of waiting for an error.
 */
import { beforeEach, expect, test } from "vitest";
import { MONSTERS } from "../content/monsters";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { lootTable } from "./loot-table";
import { travelTo, unlockZone } from "./travel";

beforeEach(() => {
  newPlayer();
});

// The first try has gold enough but no fallen boss, so neither the purchase nor the journey
// changes anything. After the boss, two purchases in a row cost 5000 only once: 12,000 becomes
// 7000, because the second finds the zone unlocked.
test("a zone is bought once, after the boss before it, and only then can be entered", () => {
  game.gold = 12_000;
  unlockZone("forest");
  travelTo("forest");
  expect([game.gold, game.unlocked, game.zone]).toEqual([12_000, ["meadow"], "meadow"]);
  game.bossesKilled.push("meadow_boss");
  unlockZone("forest");
  unlockZone("forest");
  travelTo("forest");
  expect([game.gold, game.unlocked, game.zone]).toEqual([7000, ["meadow", "forest"], "forest"]);
});

// Being unlocked isn't enough for this zone: travelTo also asks hauntedOpen. The zone is pushed in
// directly, so that only this second condition is tested.
test("the zone of Halloween opens for its portal, while the event is on", () => {
  game.unlocked.push("haunted");
  game.hauntedPortal = true;
  travelTo("haunted");
  expect(game.zone).toBe("meadow");
  // Months count from zero in Date.UTC, so 9 is October. The device's clock and the last known
  // server time are set to the same moment, so that they agree on the date.
  usePlatform(fakeDevice(Date.UTC(2026, 9, 20)));
  game.lastServerMs = Date.UTC(2026, 9, 20);
  travelTo("haunted");
  expect(game.zone).toBe("haunted");
});

test("what a goblin may leave a new player", () => {
  const goblin = MONSTERS.meadow.find(({ id }) => id === "goblin");
  if (!goblin) throw new Error("no goblin");
  const { luck, gold, drops, pet } = lootTable(goblin);
  expect([luck, gold, pet]).toEqual([1.75, [24, 56], null]);
  // Chances are compared as the text that the table shows, so their rounding is tested along with
  // their size. The order of the rows counts too.
  expect(drops.slice(0, 5).map(({ item, chance, q }) => `${item} ${chance}% (${q[0]}-${q[1]})`)).toEqual([
    "Bones 100% (1-2)",
    "Bowstring 100% (1-2)",
    "Hide 21% (1-1)",
    "Copper Bar 5.3% (1-2)",
    "Copper Blade 5.3% (1-1)",
  ]);
  expect(drops.slice(5, 9).map(({ chance }) => chance)).toEqual(["3.5", "3.5", "3.5", "3.5"]);
  // The last row stands for the rarest end of the table, where a chance is shown with three
  // decimals.
  expect(drops.at(-1)).toMatchObject({ item: "Copper Axe", chance: "0.263" });
});
