/*
 * Checks getPlayerStats against whole outfits, so that the figures depend on the order in which
 * gear, prayer, pet and potions are applied. Each test sets levels, worn items, prayer and potions
 * on the shared game state and then reads the stats worked out from it. The expected numbers are
 * end results: a step moved in the calculation shows up as a different number, not as an error
 * that names the step.
 */
import { beforeEach, expect, test } from "vitest";
import { level, newPlayer, potion, wear } from "../core/fake-player";
import { game } from "../core/game";
import { getPlayerStats } from "./stats";

// The tests write to the one shared game object, so each must start from a new player.
beforeEach(() => {
  newPlayer();
  // Empties three slots of the new player, so that the first test sees bare levels and the bow
  // test has no helm that it didn't ask for. Without a weapon the style is melee.
  for (const slot of ["weapon", "helm", "shield"] as const) game.equip[slot] = null;
});

// Only attack is raised; the other four stats show the level 1 that a new player starts with. No
// key drPenalty is listed, since it is set only when melee gear brings a penalty.
test("a new player without gear has the stats of the levels", () => {
  level({ attack: 7 });
  expect(getPlayerStats()).toEqual({ atk: 7, str: 1, def: 1, rng: 1, mag: 1, lifesteal: 0, museumDR: 0 });
});

test("melee stats grow by gear, prayer, sigil, pet, potion and set in turn", () => {
  level({ attack: 100, strength: 100, defense: 100, divinity: 93 });
  wear({
    weapon: ["Ashlyn's Greatsword", 14],
    helm: "Ashlyn's Crown",
    body: "Ashlyn's Cuirass",
    legs: "Ashlyn's Greaves",
    gloves: "Ashlyn's Gauntlets",
    boots: "Ashlyn's Boots",
    ammo: "Berserker's Sigil",
    pet: "Lich King Pet",
  });
  // The prayer multiplies the points that gear has added, and the melee factors of gear then
  // multiply that result.
  game.activePrayer = "berserk_fury";
  game.activeEffects = [potion("Supreme Attack Potion")];
  const stats = getPlayerStats();
  // Compared to four decimals, as the products leave long fractions. A potion raises the one stat
  // that it names, while the melee factors of gear go to attack and strength alike.
  expect(stats.atk).toBeCloseTo(5536.4178, 4);
  expect(stats.str).toBeCloseTo(1821.8166, 4);
  // The penalty is collected only while the style is melee, which the greatsword makes it here.
  expect(stats).toMatchObject({ def: 1374, drPenalty: 0.1 });
  // Lifesteal is a sum of fractions, which binary numbers can't hold exactly, so it is compared by
  // closeness.
  expect(stats.lifesteal).toBeCloseTo(0.04, 12);
});

test("ranged stats take the quiver and leave the sigil", () => {
  level({ ranged: 90, divinity: 88 });
  wear({ weapon: ["Ebony Bow", 3], ammo: "Mythril Arrows", shield: "Runic Quiver" });
  game.activePrayer = "tenacity";
  game.activeEffects = [potion("Ranging Potion")];
  // The 25 is written apart because potions are added after prayer, gear, pet and museum have
  // multiplied, so none of those factors enlarges it.
  expect(getPlayerStats().rng).toBeCloseTo(632.5 + 25, 9);
  // The bow stays worn, so the style is still ranged and multiplyByGear returns before it reads
  // the sigil's melee factor or penalty. The property is then absent, not zero.
  wear({ ammo: "Berserker's Sigil" });
  expect(getPlayerStats()).not.toHaveProperty("drPenalty");
});
