/*
 * Pins down the numbers that come out when prayers, pets, gear, potions and candies are multiplied
 * together, then checks which prayers may be used and which are listed. Each test starts from a
 * fresh player without weather effects, writes straight into the shared `game` and `run` state and
 * reads the result. Levels are raised before prayer bonuses are read, since a prayer above the
 * player's divinity level gives nothing.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock, serverNow } from "../core/clock";
import { level, newPlayer, potion, wear, work } from "../core/fake-player";
import { game } from "../core/game";
import { run } from "../core/run";
import { noWeather } from "../world/fake-weather";
import {
  _gatherPerks,
  getGatheringSpeed,
  getLuckMultiplier,
  getProductionSpeed,
  getXPMultiplier,
  recalcProductionSpeed,
  swbSetBonus,
} from "./multipliers";
import { getPrayerBonuses, isPrayerDominated, listedPrayers, togglePrayer } from "./prayers";

beforeEach(noWeather);
beforeEach(() => {
  newPlayer();
  for (const slot of ["weapon", "helm", "shield"] as const) game.equip[slot] = null;
});

test("XP grows by the factors of its skill", () => {
  expect([getXPMultiplier(), getLuckMultiplier(), getProductionSpeed()]).toEqual([1.75, 1.75, 1]);
  level({ divinity: 65 });
  // The date lies in the candy's event weeks, so its 0.15 counts in full. It has to be set before
  // `serverNow()` is read for the expiry below.
  _anchorServerClock(Date.parse("2026-10-10"));
  game.activePrayer = "attunement";
  wear({ pet: "Horse", ring1: "Pearl Ring" });
  game.activeEffects = [
    potion("Supreme Gathering XP Potion"),
    { name: "Large XP Candy", candy: "xp", value: 0.15, expiresAt: serverNow() + 1000 },
  ];
  // Without the 5 % that all players together can earn.
  expect(getXPMultiplier("gathering", "woodcutting") * 1.05).toBeCloseTo(3.35590664, 8);
  // Without a skill name the gathering potion is left out, which makes this 1.25 times smaller
  // than the line above.
  expect(getXPMultiplier() * 1.05).toBeCloseTo(2.68472531, 8);
  // Combat skips the gear's XP bonus too, a further factor of 1.05.
  expect(getXPMultiplier("combat") * 1.05).toBeCloseTo(2.55688125, 8);
});

test("a gathering boss's set speeds its skill up and shares half of the pet's perk", () => {
  const armor = { helm: "Sapling Helm", body: "Heartwood Chestplate", legs: "Elderwood Leggings" };
  wear(armor);
  expect(swbSetBonus("woodcutting")).toEqual({ speed: 0.05, pieces: 3, perk: null });
  wear({ boots: "Sapling Boots", gloves: "Sapling Gloves" });
  game.tools.woodcutting = "Treant Axe";
  // Five pieces of armour and the tool make six, so the perk joins in.
  expect(swbSetBonus("woodcutting")).toEqual({ speed: 0.15, pieces: 6, perk: { wc_triple: 0.05 } });
  expect(swbSetBonus("mining").pieces).toBe(0);
  wear({ pet: "Elder Treant Pet" });
  // The pet's own 0.1 and the set's half of it, 0.05, add up.
  expect(_gatherPerks("woodcutting")?.wc_triple).toBeCloseTo(0.15, 12);
});

test("a tool's tier counts a quarter", () => {
  game.tools.mining = "Iron Pick";
  game.toolRarities.mining = 14;
  // All other speed factors have to be 1 here: 1.5 × 1.715 = 2.5725.
  expect(getGatheringSpeed("mining")).toBeCloseTo(1.5 * (1 + 2.86 * 0.25), 9);
});

test("a faster recipe is batched from its next tick on, and keeps its progress", () => {
  work({ skill: "cooking", name: "x", time: 1100 });
  run.actionProgress = 40;
  wear({ pet: "Duckling" });
  level({ divinity: 60 });
  game.activePrayer = "steady_hands";
  recalcProductionSpeed();
  // At a speed of about 1.155, one unit of 1100 ms takes 952 ms, and a batch of two takes 1904.
  expect(run.currentAction).toMatchObject({ adjTime: 1904, _batchMult: 2 });
  expect(run.actionProgress).toBe(40);
});

test("a prayer rests below its level, and Halo strengthens all but its price", () => {
  level({ divinity: 92 });
  togglePrayer("berserk_fury");
  expect(game.activePrayer).toBeNull();
  // Writing the field directly gets round the refusal of `togglePrayer`, to show that the bonuses
  // check the level themselves.
  game.activePrayer = "berserk_fury";
  expect(getPrayerBonuses()).toEqual({});
  level({ divinity: 93 });
  wear({ pet: "Halo" });
  expect(getPrayerBonuses().atk).toBeCloseTo(0.455, 12);
  expect(getPrayerBonuses().dmg_increase).toBe(0.05);
  game.activePrayer = "tenacity";
  expect(getPrayerBonuses().rngBonus).toBe(195);
  togglePrayer("tenacity");
  expect(game.activePrayer).toBeNull();
});

test("weaker prayers can be left out of the list", () => {
  const shown = (to: number): string[] => {
    level({ divinity: to });
    return listedPrayers()
      .filter((prayer) => !isPrayerDominated(prayer))
      .map((prayer) => prayer.name);
  };
  const best = shown(130);
  expect(best).toEqual([
    "Tenacity",
    "Divination",
    "Glacial Fortitude",
    "Eternal Harvest",
    "Drowned Fortune",
    "Aeon Harvest",
    "Phantom Hands",
    "Drowned Ward",
    "Warden's Bulwark",
    "Wraith Precision",
    "Wraith Sight",
    "Ruin Channeling",
    "Wraith Feast",
    "Aeon Artificer",
    "Primordial Dominion",
  ]);
  // What can't be prayed yet outdoes nothing.
  expect(shown(99)).toEqual(expect.arrayContaining(["Holy Vengeance", ...best]));
  game.favoritePrayers = ["iron_hide"];
  game.unlockedTomes = ["knights_vow"];
  // A favourite stays listed although stronger prayers outdo it, and comes first; the prayer from
  // the tome comes last.
  expect(shown(130)).toEqual(["Iron Hide", ...best, "Knight's Vow"]);
});
