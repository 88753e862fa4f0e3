import { expect, test } from "vitest";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { _freshDefaults, type Game } from "./game";
import { XP_CAP } from "./levels";
import { clampGameNumbers, sanitizeSaveNumbers } from "./repair";

const NOON = 1_767_268_800_000;
usePlatform(fakeDevice(NOON));

const after = (work: (record: Partial<Game>) => void, fields: object): Game => {
  const record: Game = { ..._freshDefaults(), ...fields };
  work(record);
  return record;
};

test.each<[object, object]>([
  [{ gold: -5 }, { gold: 0 }],
  [{ gold: 2e15 }, { gold: 1e15 }],
  [{ gold: "100" }, { gold: 0 }],
  [{ skills: { mining: 2e9, magic: Number.NaN } }, { skills: { mining: XP_CAP, magic: 0 } }],
  [{ inv: { a: 0, b: -1, c: "4", d: 1.5e12, e: 2 } }, { inv: { d: 1e12, e: 2 } }],
  [
    { itemRarities: { a: { 0: 1, 22: 1, abc: 1, 21: 2 }, b: { 3: 0 }, c: null, d: [1] } },
    { itemRarities: { a: { 21: 2 } } },
  ],
  [
    { equippedRarity: { helm: 0, body: 25, legs: "3", boots: 4 } },
    { equippedRarity: { helm: 1, body: 21, legs: 1, boots: 4 } },
  ],
  [
    { activeEffects: [{ name: "x", expiresAt: Number.POSITIVE_INFINITY, qty: 1 }] },
    { activeEffects: [{ name: "x", qty: 1 }] },
  ],
])("%o is brought into range", (fields, expected) => {
  const record = after(clampGameNumbers, fields);
  for (const [field, value] of Object.entries(expected)) expect(record[field as keyof Game]).toEqual(value);
});

test("the numbers of the weekly bosses exist and stay under their caps", () => {
  const { worldBoss, skillBoss } = after(clampGameNumbers, {
    worldBoss: { dmg: 150_000_000, leftAt: 2e14, paused: "kept" },
    skillBoss: { dmg: 90_000_000, aRate: 100_000, att: -1 },
  });
  expect(worldBoss).toMatchObject({ dmg: 100_000_000, leftAt: 1e14, fullDone: 0, paused: "kept" });
  expect(skillBoss).toMatchObject({ dmg: 80_000_000, aRate: 80_000, att: 0 });
  expect(skillBoss).not.toHaveProperty("fullDone");
  expect([Object.keys(worldBoss ?? {}).length, Object.keys(skillBoss ?? {}).length]).toEqual([29, 25]);
});

test("values of another kind give way, and texts are no counts", () => {
  const fresh = _freshDefaults();
  const record = after(sanitizeSaveNumbers, {
    worldBoss: "gone",
    shopStock: { Bones: "12", Coal: 3 },
    killLog: { Goblin: "many", Cow: 2 },
    gold: "100",
    kills: "9",
    equip: { ...fresh.equip, weapon: { name: "Copper Sword" }, pet: 7 },
    museumStyle: null,
    combatStyle: 3,
    unlocked: "meadow",
    communityCenter: "open",
    sessionLoot: { ...fresh.sessionLoot, gold: "much", kills: 4 },
  });
  expect(record).not.toHaveProperty("worldBoss");
  expect(record).toMatchObject({ gold: 0, kills: 0, equip: { weapon: null, helm: "Copper Helm", pet: null } });
  expect(record).toMatchObject({ museumStyle: "melee", combatStyle: "melee", unlocked: ["meadow"] });
  expect([record.shopStock, record.killLog, record.communityCenter]).toEqual([{ Coal: 3 }, { Cow: 2 }, null]);
  expect(record.sessionLoot).toMatchObject({ gold: 0, kills: 4 });
});

test("renamed items keep their counts, tiers and places", () => {
  const record = after(sanitizeSaveNumbers, {
    inv: { "Blood Vial": 4, "Vital Essence": 1, "Haunted Ghost": 2 },
    resourceLog: { "Blood Vial": 9 },
    itemRarities: { "Reinforced Leather Boots": [null, 3, 0], "Reinforced Boots": { 1: 1, 2: 5 } },
    bestRarities: { "Reinforced Leather Boots": 7, "Reinforced Boots": 2 },
    equip: { boots: "Reinforced Leather Boots", pet: "Haunted Ghost" },
  });
  expect(record).toMatchObject({
    inv: { "Vital Essence": 5, Pokoli: 2 },
    resourceLog: { "Vital Essence": 9 },
    itemRarities: { "Reinforced Boots": { 1: 4, 2: 5 } },
    bestRarities: { "Reinforced Boots": 7 },
    equip: { boots: "Reinforced Boots", pet: "Pokoli" },
  });
  expect(Object.keys(record.inv)).toHaveLength(2);
});

test("gear that was counted without tiers is Common", () => {
  const { inv, itemRarities } = after(sanitizeSaveNumbers, {
    inv: { "Iron Sword": 2, Bones: 1 },
    itemRarities: { "Iron Sword": { 1: 1, 4: Number.POSITIVE_INFINITY } },
  });
  expect([inv, itemRarities]).toEqual([{ Bones: 1 }, { "Iron Sword": { 1: 3, 4: 1e12 } }]);
});

test("potions of older saves keep the time they had left", () => {
  const potion = (fields: object) => ({ name: "Minor Attack Potion", ...fields });
  const candy = { name: "Minor Attack Potion", candy: "xp", expiresAt: NOON - 1 };
  const { activeEffects } = after(sanitizeSaveNumbers, {
    activeEffects: [
      potion({ attacksLeft: 125, startedAt: 5 }),
      potion({ attacksLeft: 1e9 }),
      potion({ expiresAt: NOON + 7000 }),
      potion({ expiresAt: NOON - 7000 }),
      potion({ msLeft: 3, ended: false }),
      null,
      candy,
    ],
  });
  expect(activeEffects).toEqual([...[120_000, 240_000_000, 7000, 3].map((msLeft) => potion({ msLeft })), candy]);
  expect(after(sanitizeSaveNumbers, { activeEffects: {} }).activeEffects).toEqual([]);
});
