/*
 * Tests how pets are found and what they give, from whistles and worn pets to the records of their
 * finds. Each test begins with a new player without weapon, helm or shield, whose fake device lets
 * a test fix the random draw. Some tests anchor the server's clock, so that moments can be
 * compared exactly.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock, serverNow } from "../core/clock";
import { newPlayer, wear } from "../core/fake-player";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { newSessionLoot } from "../core/session-loot";
import type { FakeDevice } from "../platform/fake";
import { _addPetBonus, _reduceRaritiesByPetBonus } from "./shares";
import { rollSkillPet, SKILL_PET_TARGET_MS, skillPetExtraChance } from "./skill-pets";
import {
  _petWhistleMultAt,
  getPetWhistleMult,
  PET_WHISTLE_DAY_MS,
  PET_WHISTLE_WEEK_MS,
  usePetWhistle,
} from "./whistles";
import { getPetGatheringSpeed, getPetGoldBoost, getPetProductionSpeed, grantStarterPets } from "./worn-pet";

let device: FakeDevice;

beforeEach(() => {
  device = newPlayer();
  for (const slot of ["weapon", "helm", "shield"] as const) game.equip[slot] = null;
});

test("whistle time adds up on server time and outlives its effect", () => {
  Object.assign(game.inv, { "Pet Whistle (1 day)": 2 });
  Object.assign(game.inv, { "Pet Whistle (7 days)": 1 });
  // Before the clock is anchored a use takes no whistle: the count is still 2.
  usePetWhistle();
  expect(countOf("Pet Whistle (1 day)")).toBe(2);
  _anchorServerClock(1_800_000_000_000);
  usePetWhistle();
  usePetWhistle(PET_WHISTLE_WEEK_MS);
  const end = serverNow() + PET_WHISTLE_DAY_MS + PET_WHISTLE_WEEK_MS;
  expect(game.activeEffects).toEqual([{ name: "Pet Whistle", stat: "boss_pet_luck", value: 0.15, expiresAt: end }]);
  expect(getPetWhistleMult()).toBe(1.15);
  // The multiplier holds although the effect is gone, so it doesn't depend on this list. The end
  // itself is no longer covered: 1.15 one millisecond before it, 1 at it.
  game.activeEffects = [];
  expect([_petWhistleMultAt(end - 1), _petWhistleMultAt(end)]).toEqual([1.15, 1]);

  _anchorServerClock(end + 1000);
  // The old effect has run out but is still listed. The new day counts from now, not from the old
  // end, and the list still holds a single entry.
  game.activeEffects = [{ name: "Pet Whistle", stat: "boss_pet_luck", value: 0.15, expiresAt: end }];
  usePetWhistle();
  expect(game.activeEffects.map((effect) => effect.expiresAt)).toEqual([end + 1000 + PET_WHISTLE_DAY_MS]);
});

test("a pet gives its own skill more", () => {
  wear({ pet: "Kraken Pet" });
  expect([getPetGatheringSpeed("fishing"), getPetGatheringSpeed("woodcutting")]).toEqual([0.25, 0]);
  wear({ pet: "Black Cat" });
  expect([getPetGatheringSpeed(), getPetProductionSpeed()]).toEqual([0.1, 0.1]);
  wear({ pet: "Canadian Moose" });
  expect(getPetGoldBoost()).toBe(-0.2);
  wear({ pet: "Sparky" });
  expect([skillPetExtraChance("smithing"), skillPetExtraChance("crafting")]).toEqual([0.12, 0]);
});

test("everybody has one of each starter pet", () => {
  game.inv = {};
  wear({ pet: "Purple Moose" });
  grantStarterPets();
  // The second call must add nothing. The worn Purple Moose counts as owned, so it isn't among the
  // nine names in the bag.
  grantStarterPets();
  expect(Object.keys(game.inv)).toHaveLength(9);
  expect(countOf("Purple Moose")).toBe(0);
  expect(countOf("White Bear")).toBe(1);
});

test("training finds a pet in 300 hours, sooner while a whistle covers it", () => {
  device.draw = 0.5;
  // Each full target is one sure pet, and the rest is held against the draw of 0.5: 0.49 falls
  // short and 0.51 adds another.
  expect(rollSkillPet("mining", SKILL_PET_TARGET_MS * 1.49)).toBe(1);
  expect(rollSkillPet("mining", SKILL_PET_TARGET_MS * 1.51)).toBe(2);
  expect(rollSkillPet("attack", SKILL_PET_TARGET_MS * 9)).toBe(0);
  // The first half of a span of 0.49 was covered: 0.49 + 0.245 * 0.15 is above the draw.
  const span = SKILL_PET_TARGET_MS * 0.49;
  expect(rollSkillPet("mining", span)).toBe(0);
  // The whistle ran out half a span ago, so it covers the first half of the span that ends now.
  // That lifts 0.49 to 0.52675.
  game.skillWhistleExpiresAt = serverNow() - span / 2;
  expect(rollSkillPet("mining", span)).toBe(1);
});

test("an older record's finds go to the pet that it names, once", () => {
  wear({ pet: "Chuck" });
  const old = { ...newSessionLoot(), petName: "Robin", petVerb: "Stolen", petBonusItems: { Logs: 2 }, petBonusGold: 9 };
  // The old totals, 2 Logs and 9 gold, are filed under Robin with the verb. The new log counts in
  // the shared total, 2 + 1 = 3, and under Chuck.
  _addPetBonus(old, "woodcutting", "Logs", 1);
  expect(old).toMatchObject({
    petBonusItems: { Logs: 3 },
    petName: "Chuck",
    petBonusBy: { Robin: { items: { Logs: 2 }, gold: 9, verb: "Stolen" }, Chuck: { items: { Logs: 1 }, gold: 0 } },
  });
});

test("rows of tiers lose what pets found", () => {
  const rows = [
    { name: "Iron Sword", tier: 3, qty: 5 },
    { name: "Iron Sword", tier: 5, qty: 2 },
  ];
  // Finds are matched by name and tier together. Tier 5 comes to 2 - 2 = 0 and its row goes, while
  // tier 3 of the same sword keeps its 5.
  const found = { "Iron Sword::5": { name: "Iron Sword", tier: 5, qty: 2 } };
  expect(_reduceRaritiesByPetBonus(rows, found)).toEqual([rows[0]]);
});
