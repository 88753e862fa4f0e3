import { beforeEach, expect, test } from "vitest";
import { getPlayerStats } from "../combat/stats";
import { GATHERING } from "../content/gathering";
import { POTIONS } from "../content/potions";
import { PRAYERS } from "../content/prayers";
import { _anchorServerClock, serverClock, serverNow } from "../core/clock";
import { _freshDefaults, type Game, game, newSessionLoot, replaceGame, type TimedEffect } from "../core/game";
import { countOf } from "../core/holdings";
import { getXPFor } from "../core/levels";
import type { Tier } from "../core/types";
import { _addPetBonus, _reduceRaritiesByPetBonus } from "../pets/shares";
import { rollSkillPet, SKILL_PET_TARGET_MS, skillPetExtraChance } from "../pets/skill-pets";
import {
  _petWhistleMultAt,
  getPetWhistleMult,
  PET_WHISTLE_DAY_MS,
  PET_WHISTLE_WEEK_MS,
  usePetWhistle,
} from "../pets/whistles";
import { getPetGatheringSpeed, getPetGoldBoost, getPetProductionSpeed, grantStarterPets } from "../pets/worn-pet";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import {
  _foldPetActionBonus,
  _gemBagPick,
  _petPerkChance,
  _treasureChance,
  grantGatheringExtra,
  grantProcessingExtra,
  rollTreasureFind,
} from "./extras";
import { _offlineTreasureFinds, type SpanResults } from "./extras-away";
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
import { run } from "./run";
import type { Loot } from "./tally";

const HOUR = 3_600_000;
let device: FakeDevice;

const potion = (name: string): TimedEffect => {
  const { stat = "", value = 0, flat = 0 } = POTIONS[name] ?? {};
  return { name, stat, value, flat, msLeft: 1000 };
};
const level = (skills: Partial<Record<keyof Game["skills"], number>>): void => {
  for (const [skill, to] of Object.entries(skills)) game.skills[skill as keyof Game["skills"]] = getXPFor(to);
};
/** Puts a set of gear on, Common unless a tier is given. */
function wear(gear: Partial<Record<keyof Game["equip"], string | [string, Tier]>>): void {
  for (const [slot, piece] of Object.entries(gear) as [keyof Game["equip"], string | [string, Tier]][]) {
    const [name, tier] = typeof piece === "string" ? [piece, 1] : piece;
    game.equip[slot] = name;
    game.equippedRarity[slot] = tier;
  }
}

beforeEach(() => {
  device = fakeDevice();
  usePlatform(device);
  replaceGame(_freshDefaults());
  for (const slot of ["weapon", "helm", "shield"] as const) game.equip[slot] = null;
  Object.assign(serverClock, { offset: 0, ready: false, confirmed: false });
  run.currentAction = null;
  _foldPetActionBonus({});
});

// ---- stats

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
  game.activePrayer = "berserk_fury";
  game.activeEffects = [potion("Supreme Attack Potion")];
  const stats = getPlayerStats();
  expect(stats.atk).toBeCloseTo(5536.4178, 4);
  expect(stats.str).toBeCloseTo(1821.8166, 4);
  expect(stats).toMatchObject({ def: 1374, drPenalty: 0.1 });
  expect(stats.lifesteal).toBeCloseTo(0.04, 12);
});

test("ranged stats take the quiver and leave the sigil", () => {
  level({ ranged: 90, divinity: 88 });
  wear({ weapon: ["Ebony Bow", 3], ammo: "Mythril Arrows", shield: "Runic Quiver" });
  game.activePrayer = "tenacity";
  game.activeEffects = [potion("Ranging Potion")];
  expect(getPlayerStats().rng).toBeCloseTo(632.5 + 25, 9);
  wear({ ammo: "Berserker's Sigil" });
  expect(getPlayerStats()).not.toHaveProperty("drPenalty");
});

// ---- multipliers

test("XP grows by the factors of its skill", () => {
  expect([getXPMultiplier(), getLuckMultiplier(), getProductionSpeed()]).toEqual([1.75, 1.75, 1]);
  level({ divinity: 65 });
  _anchorServerClock(Date.parse("2026-10-10"));
  game.activePrayer = "attunement";
  wear({ pet: "Horse", ring1: "Pearl Ring" });
  game.activeEffects = [
    potion("Supreme Gathering XP Potion"),
    { name: "Large XP Candy", candy: "xp", value: 0.15, expiresAt: serverNow() + 1000 },
  ];
  // Without the 5 % that all players together can earn.
  expect(getXPMultiplier("gathering", "woodcutting") * 1.05).toBeCloseTo(3.35590664, 8);
  expect(getXPMultiplier() * 1.05).toBeCloseTo(2.68472531, 8);
  expect(getXPMultiplier("combat") * 1.05).toBeCloseTo(2.55688125, 8);
});

test("a gathering boss's set speeds its skill up and shares half of the pet's perk", () => {
  const armor = { helm: "Sapling Helm", body: "Heartwood Chestplate", legs: "Elderwood Leggings" };
  wear(armor);
  expect(swbSetBonus("woodcutting")).toEqual({ speed: 0.05, pieces: 3, perk: null });
  wear({ boots: "Sapling Boots", gloves: "Sapling Gloves" });
  game.tools.woodcutting = "Treant Axe";
  expect(swbSetBonus("woodcutting")).toEqual({ speed: 0.15, pieces: 6, perk: { wc_triple: 0.05 } });
  expect(swbSetBonus("mining").pieces).toBe(0);
  wear({ pet: "Elder Treant Pet" });
  expect(_gatherPerks("woodcutting")?.wc_triple).toBeCloseTo(0.15, 12);
});

test("a tool's tier counts a quarter", () => {
  game.tools.mining = "Iron Pick";
  game.toolRarities.mining = 14;
  expect(getGatheringSpeed("mining")).toBeCloseTo(1.5 * (1 + 2.86 * 0.25), 9);
});

test("a faster recipe is batched from its next tick on, and keeps its progress", () => {
  run.currentAction = { skill: "cooking", name: "x", time: 1100 };
  run.actionProgress = 40;
  wear({ pet: "Duckling" });
  level({ divinity: 60 });
  game.activePrayer = "steady_hands";
  recalcProductionSpeed();
  expect(run.currentAction).toMatchObject({ adjTime: 1904, _batchMult: 2 });
  expect(run.actionProgress).toBe(40);
});

// ---- prayers

test("a prayer rests below its level, and Halo strengthens all but its price", () => {
  level({ divinity: 92 });
  togglePrayer("berserk_fury");
  expect(game.activePrayer).toBeNull();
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
  expect(PRAYERS).toHaveLength(69);
  const shown = (to: number): string[] => {
    level({ divinity: to });
    return PRAYERS.filter((prayer) => !isPrayerDominated(prayer)).map((prayer) => prayer.name);
  };
  expect(shown(130)).toEqual([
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
  expect(shown(99)).toHaveLength(47);
  game.favoritePrayers = ["iron_hide"];
  expect(shown(130)).toHaveLength(16);
  game.unlockedTomes = ["knights_vow"];
  expect(listedPrayers()).toHaveLength(70);
});

// ---- whistles and pets

test("whistle time adds up on server time and outlives its effect", () => {
  game.inv["Pet Whistle (1 day)"] = 2;
  game.inv["Pet Whistle (7 days)"] = 1;
  usePetWhistle();
  expect(countOf("Pet Whistle (1 day)")).toBe(2);
  _anchorServerClock(1_800_000_000_000);
  usePetWhistle();
  usePetWhistle(PET_WHISTLE_WEEK_MS);
  const end = serverNow() + PET_WHISTLE_DAY_MS + PET_WHISTLE_WEEK_MS;
  expect(game.activeEffects).toEqual([{ name: "Pet Whistle", stat: "boss_pet_luck", value: 0.15, expiresAt: end }]);
  expect(getPetWhistleMult()).toBe(1.15);
  game.activeEffects = [];
  expect([_petWhistleMultAt(end - 1), _petWhistleMultAt(end)]).toEqual([1.15, 1]);

  _anchorServerClock(end + 1000);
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
  grantStarterPets();
  expect(Object.keys(game.inv)).toHaveLength(9);
  expect(countOf("Purple Moose")).toBe(0);
  expect(countOf("White Bear")).toBe(1);
});

test("training finds a pet in 300 hours, sooner while a whistle covers it", () => {
  device.draw = 0.5;
  expect(rollSkillPet("mining", SKILL_PET_TARGET_MS * 1.49)).toBe(1);
  expect(rollSkillPet("mining", SKILL_PET_TARGET_MS * 1.51)).toBe(2);
  expect(rollSkillPet("attack", SKILL_PET_TARGET_MS * 9)).toBe(0);
  // The first half of a span of 0.49 was covered: 0.49 + 0.245 * 0.15 is above the draw.
  const span = SKILL_PET_TARGET_MS * 0.49;
  expect(rollSkillPet("mining", span)).toBe(0);
  game.skillWhistleExpiresAt = serverNow() - span / 2;
  expect(rollSkillPet("mining", span)).toBe(1);
});

// ---- extras

const node = (skill: keyof typeof GATHERING, name: string) => {
  const found = GATHERING[skill].find((row) => row.name === name);
  if (!found) throw new Error(name);
  return found;
};

test("finds by the hour grow with the node's level", () => {
  expect(_petPerkChance("fishing", node("fishing", "Minnow"), 12, HOUR)).toBeCloseTo(4.2609375, 9);
  expect(_petPerkChance("fishing", node("fishing", "Gravemaw"), 12, HOUR)).toBeCloseTo(12, 9);
  expect(_treasureChance("woodcutting", node("woodcutting", "Tree"), 2400)).toBeCloseTo(0.00946, 5);
  wear({ pet: "Elder Treant Pet" });
  const grove = node("woodcutting", "Sunken Grove");
  expect(_treasureChance("woodcutting", grove, 34_000)).toBeCloseTo(1.3222, 4);
  device.draw = 0.999;
  expect(rollTreasureFind("woodcutting", grove, 34_000)).toBe(true);
  const results: SpanResults = { items: {}, xp: {} };
  _offlineTreasureFinds(results, "woodcutting", grove, 3_400_000);
  expect(results.items).toEqual({ "Bird Nest": 132 });
});

test("an extra log is held, tallied, booked under its pet and shown once", () => {
  wear({ pet: "Chuck" });
  game.skillSession = { skill: "woodcutting", xp: 0, items: {}, count: 0, startTime: 1 };
  const tree = node("woodcutting", "Tree");
  device.draw = 0.26;
  grantGatheringExtra("woodcutting", tree, 2, 2400);
  expect(game.skillSession.items).toEqual({});
  device.draw = 0.24;
  grantGatheringExtra("woodcutting", tree, 2, 2400);
  expect(countOf("Logs")).toBe(1);
  expect(game.skills.woodcutting).toBeCloseTo(15.2, 9);
  expect(game.skillSession).toMatchObject({
    items: { Logs: 1 },
    petBonusItems: { Logs: 1 },
    petBonusBy: { Chuck: { verb: "Gathered", items: { Logs: 1 } } },
  });
  const loot: Loot = { Logs: 2 };
  expect(_foldPetActionBonus(loot)).toBeCloseTo(15.2, 9);
  expect(loot).toEqual({ Logs: 3 });
  expect(_foldPetActionBonus(loot)).toBe(0);
});

test.each([
  ["fishing", "Otto", "Salmon", "Raw Carp"],
  ["fishing", "Otto", "Gravemaw", "Raw Gravemaw"],
  ["mining", "Cole", "Coal Vein", "Coal"],
  ["mining", "Stone Golem Pet", "Aeonite Vein", "Ruby"],
] as const)("%s with %s at %s finds %s", (skill, pet, at, item) => {
  wear({ pet });
  device.draw = 0;
  grantGatheringExtra(skill, node(skill, at), 1, 30_000);
  expect(countOf(item)).toBe(1);
});

test("gems fall by their weights", () => {
  const picks = [0, 0.339, 0.341, 0.7, 0.9, 0.96, 0.99].map((draw) => {
    device.draw = draw;
    return _gemBagPick();
  });
  expect(picks).toEqual(["Ruby", "Ruby", "Sapphire", "Emerald", "Diamond", "Topaz", "Amethyst"]);
});

test("a free sword has a tier of its own and counts in the session", () => {
  wear({ pet: "Sparky" });
  game.skillSession = { skill: "smithing", xp: 0, items: {}, count: 0, startTime: 1 };
  device.draw = 0.1;
  grantProcessingExtra("smithing", "Iron Sword", undefined, 1, 50);
  expect(game.itemRarities["Iron Sword"]).toEqual({ 1: 1 });
  const row = { name: "Iron Sword", tier: 1, qty: 1 };
  expect(game.skillSession).toMatchObject({
    xp: 50,
    items: { "Iron Sword": 1 },
    itemRarities: { "Iron Sword::1": row },
    petBonusRarities: { "Iron Sword::1": row },
    petBonusBy: { Sparky: { verb: "Produced", rarities: { "Iron Sword::1": row } } },
  });
  expect(_foldPetActionBonus({})).toBe(50);
});

test("an older record's finds go to the pet that it names, once", () => {
  wear({ pet: "Chuck" });
  const old = { ...newSessionLoot(), petName: "Robin", petVerb: "Stolen", petBonusItems: { Logs: 2 }, petBonusGold: 9 };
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
  const found = { "Iron Sword::5": { name: "Iron Sword", tier: 5, qty: 2 } };
  expect(_reduceRaritiesByPetBonus(rows, found)).toEqual([rows[0]]);
});
