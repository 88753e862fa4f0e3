/*
 * Pins down the forge's rules from single costs up to the rendered list. The cases start from a
 * fresh player with an empty bag and no weapon, put copies in the bag or on the player, call the
 * code and then compare gold, counts and best tiers. Hand fusions read their number from the
 * shared `byHand.forgeModalQty`, so a test sets it before it calls `executeForgeModal`. Plans are
 * first checked as pure calculations and then by what carrying them out leaves behind.
 */
import { beforeEach, expect, test } from "vitest";
import { TOOLS } from "../content/tools";
import { newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import { shopGuard } from "../core/shop-guard";
import type { TierCounts } from "../core/types";
import { canForge, getForgeCost } from "./forge";
import { renderForgeTab } from "./forge.screen";
import { byHand, executeForgeModal, setForgeQty } from "./forge-by-hand";
import { getSlotGroup, readForgeList } from "./forge-list";
import {
  calculateAutoForgePlan,
  calculateForgeOnePlan,
  executeAutoForgePlan,
  executeForgeOnePlan,
  upgradeHint,
} from "./forge-plan";
import { toggleForgeStyle } from "./forge-styles";

const SWORD = "Copper Sword";

// Negative infinity lies before any clock reading, so a tap in an earlier test can't make the
// first one here count as a repeat.
beforeEach(() => {
  newPlayer();
  game.itemRarities = {};
  game.equip.weapon = null;
  shopGuard.lastShopPurchase = Number.NEGATIVE_INFINITY;
});

/**
 * Replaces all the tier counts of each item named and leaves other items as they were.
 */
const hold = (items: Record<string, TierCounts>): void => void Object.assign(game.itemRarities, items);

// Every cost is a whole hundred because `getForgeCost` rounds to that. The first and the last are
// above 2^32, so arithmetic cut to 32 bits would fail here.
test.each([
  [9, 14, 4_716_081_500],
  [5, 10, 43_657_600],
  [3, 6, 195_800],
  [2, 2, 1300],
  [1, 5, 9000],
  [10, 20, 316_717_658_200],
])("one fusion of material %i from tier %i costs %i", (material, tier, gold) => {
  expect(getForgeCost(material, tier)).toBe(gold);
});

test("gear of known material and all tools are forged, but no ammunition that is shot", () => {
  // The name is compared along with the result so that a failure tells which tool was refused.
  for (const { name } of Object.values(TOOLS).flat()) expect([name, canForge(name)]).toEqual([name, true]);
  expect(["Wraith Rune", "Wraith Sigil", "Tidegrave", "Aeon Arrows", "Runic Quiver"].map(canForge)).toEqual([
    true,
    true,
    true,
    false,
    false,
  ]);
});

// ---- by hand

test("a fusion takes gold and copies, and an emptied tier leaves no key", () => {
  // One fusion costs 316,717,658,200, which leaves 283,282,341,800. The three copies of tier 20
  // are used up and the one of tier 21 becomes two.
  game.gold = 600_000_000_000;
  hold({ "Aeon Axe": { 20: 3, 21: 1 } });
  byHand.forgeModalQty = 1;
  executeForgeModal("Aeon Axe", 10, 20);
  expect([game.gold, game.itemRarities["Aeon Axe"], game.bestRarities["Aeon Axe"]]).toEqual([
    283_282_341_800,
    { 21: 2 },
    21,
  ]);
});

test("without the gold or the copies nothing changes, and a worn copy is none", () => {
  wear({ weapon: SWORD });
  game.gold = 1e6;
  hold({ [SWORD]: { 1: 2 } });
  byHand.forgeModalQty = 1;
  executeForgeModal(SWORD, 1, 1);
  hold({ [SWORD]: { 1: 9 } });
  // Three fusions at 100 each cost 300, so one gold is missing although nine copies are enough.
  game.gold = 299;
  byHand.forgeModalQty = 3;
  executeForgeModal(SWORD, 1, 1);
  expect([game.gold, game.itemRarities[SWORD]]).toEqual([299, { 1: 9 }]);
});

test("the number of fusions stays within what the copies allow", () => {
  hold({ [SWORD]: { 1: 7 } });
  // Seven copies at three for a fusion allow floor(7 / 3) = 2. So 11 and the huge number come down
  // to 2, and -8 comes up to 1.
  const reached = [1 + 10, 2 - 10, Number.MAX_SAFE_INTEGER].map((qty) => {
    setForgeQty(qty, SWORD, 1);
    return byHand.forgeModalQty;
  });
  expect(reached).toEqual([2, 1, 2]);
});

// ---- plans

test("everything is fused up the tiers, or only what one copy takes", () => {
  // Fusing all: ten of tier 1 make three of tier 2 with one left, and the five of tier 2 make one
  // of tier 3 with two left, for 3 × 100 + 400 = 700. For a single tier 3 only one copy of tier 2
  // is missing, so three of tier 1 go and the cost is 100 + 400 = 500.
  hold({ [SWORD]: { 1: 10, 2: 2 } });
  const all = calculateAutoForgePlan(SWORD, 1);
  const one = calculateForgeOnePlan(SWORD, 1);
  expect([all.totalGold, all.bestTier, all.qtys.slice(1, 4)]).toEqual([700, 3, [1, 2, 1]]);
  expect([one?.totalGold, one?.bestTier, one?.qtys.slice(1, 4)]).toEqual([500, 3, [7, 0, 1]]);
  // Nine of tier 1 come to one more of tier 3. That makes two, too few for tier 4, so nothing
  // better than the held copy is within reach.
  hold({ [SWORD]: { 1: 9, 3: 1 } });
  expect(calculateForgeOnePlan(SWORD, 1)).toBeNull();
});

test("a plan does what it has shown, once for two fast taps", () => {
  hold({ [SWORD]: { 1: 20, 2: 2 } });
  // The plan costs 500. The refused try doesn't count as a tap, since the next call succeeds
  // without any time passing; the call after that one is ignored.
  game.gold = 499;
  executeForgeOnePlan(SWORD, 1);
  expect(game.itemRarities[SWORD]).toEqual({ 1: 20, 2: 2 });
  game.gold = 10_000;
  executeForgeOnePlan(SWORD, 1);
  executeAutoForgePlan(SWORD, 1);
  expect([game.gold, game.itemRarities[SWORD], game.bestRarities[SWORD]]).toEqual([9500, { 1: 17, 3: 1 }, 3]);
});

// Nine of tier 1 amount to one of tier 3. With the worn copy that makes two, so one more is
// needed; with another in the bag it makes three, so taking off the worn one is enough.
test.each([
  ["a third copy is missing", 3, { 1: 9 }, { kind: "one more", tier: 3 }],
  ["the third copy is worn", 3, { 1: 9, 3: 1 }, { kind: "unequip", tier: 3 }],
  ["the third copy is worn and nothing can be fused", 1, { 1: 2 }, { kind: "unequip", tier: 1 }],
  ["better is worn", 4, { 1: 3 }, null],
  ["the last tier is reached", 21, { 20: 3, 21: 1 }, null],
])("advice when %s", (_, worn, held, hint) => {
  wear({ weapon: [SWORD, worn] });
  hold({ [SWORD]: held });
  expect(upgradeHint(SWORD, calculateAutoForgePlan(SWORD, 1))).toEqual(hint);
});

// ---- the list

const listed = (): string[] => readForgeList().entries.map(({ name }) => name);

test("what held things outclass is left out, by two materials for gear and by any level for tools", () => {
  wear({ weapon: "Steel Sword" });
  // The single Iron Sword is too few for a fusion. It is therefore neither listed nor counted
  // among the hidden, and it stays away when hiding is turned off.
  hold({ [SWORD]: { 1: 3 }, "Iron Sword": { 1: 1 }, "Treant Axe": { 1: 3 } });
  expect(listed()).toEqual(["Treant Axe", SWORD]);
  hold({ "Steel Sword": { 21: 1 }, "Cobalt Axe": { 1: 1 } });
  expect(readForgeList()).toEqual({ entries: [], hidden: 2, any: true });
  expect(renderForgeTab().text).toContain("2 weaker items hidden (upgraded)");
  game.hideWeakerForge = false;
  expect(listed()).toEqual(["Treant Axe", SWORD]);
});

test("gear shows under every style that it serves, and tools always", () => {
  // The sword has four copies but only two of each tier. Copies of different tiers don't add up to
  // a fusion, so it isn't listed.
  hold({ "Frozen Heart Pendant": { 1: 3 }, "Leather Cape": { 1: 3 }, "Copper Axe": { 2: 3 }, [SWORD]: { 1: 2, 2: 2 } });
  expect(listed()).toEqual(["Frozen Heart Pendant", "Copper Axe", "Leather Cape"]);
  toggleForgeStyle("ranged");
  toggleForgeStyle("melee");
  expect(listed()).toEqual(["Frozen Heart Pendant", "Copper Axe"]);
  toggleForgeStyle("magic");
  expect(listed()).toEqual(["Copper Axe"]);
});

// Neither material nor kind of item settles the group: the Wraith pieces are split between weapons
// and relics, and the two rings between skilling and rings.
test("groups", () => {
  const names = [
    "Wraith Rune",
    "Wraith Quiver",
    "Wraith Sigil",
    "Topaz Amulet",
    "Pearl Ring",
    "Copper Ring",
    "Iron Rod",
  ];
  expect(names.map(getSlotGroup)).toEqual(["weapons", "relics", "relics", "skilling", "skilling", "rings", "tools"]);
});
