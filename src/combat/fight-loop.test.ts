import { beforeEach, expect, test, vi } from "vitest";
import type { PrayerEffects } from "../bonuses/prayers";
import { MONSTERS } from "../content/monsters";
import { activity, endActivity } from "../core/activity";
import { type DeathReport, events, type Gains } from "../core/events";
import { work } from "../core/fake-player";
import { fight } from "../core/fight";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { getXPFor, resetAnnouncedLevels } from "../core/levels";
import { enterTab } from "../core/screen";
import { newSessionLoot } from "../core/session-loot";
import { _keepNewAmmoTier, toggleKeptAmmo, toggleKeptAmmoTier } from "../gear/ammo";
import { equipBestGear } from "../gear/best-gear";
import { equipItemRarity } from "../gear/equip";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { noWeather } from "../world/fake-weather";
import { fleeFight, startFight } from "./fight-loop";
import { _autoEatFoods, _noFoodText, autoEatWithDelay, eatOutOfCombat, getBestFood, toggleAutoEat } from "./food";
import {
  getHitRangeVs,
  largestBlow,
  monsterHits,
  netDamageReduction,
  playerHits,
  rollMonsterHit,
  rollPlayerHit,
} from "./hits";
import { onMonsterKill } from "./kill";

const notices = vi.hoisted((): string[] => []);
vi.mock("../core/toasts", async (load) => ({
  ...(await load<typeof import("../core/toasts")>()),
  mark: String,
  petMark: String,
  tierMark: String,
  notify: (text: string) => void notices.push(text),
}));

let device: FakeDevice;
let healed: number[] = [];
let shown: Gains[] = [];
let deaths: DeathReport[] = [];
let summed = 0;
const steps: string[] = [];
events.damageShown.on((amount, kind) => kind === "heal" && healed.push(amount));
events.gained.on((gains) => void shown.push(gains));
events.playerDied.on((report) => void deaths.push(report));
events.fightSummed.on(() => void summed++);
events.questStep.on((kind, key) => void steps.push(`${kind} ${key}`));

beforeEach(noWeather);
beforeEach(() => {
  device = fakeDevice();
  usePlatform(device);
  endActivity();
  replaceGame({ ..._freshDefaults(), hp: 105, maxHp: 105 });
  resetAnnouncedLevels(game.skills);
  enterTab("skills");
  healed = [];
  shown = [];
  deaths = [];
  summed = 0;
  steps.length = 0;
  notices.length = 0;
});

const monster = (id: string) => {
  const found = Object.values(MONSTERS)
    .flat()
    .find((row) => row.id === id);
  if (!found) throw new Error(`no monster ${id}`);
  return found;
};

/** Puts a monster up that no hit brings down. */
function fightForever(id = "chicken"): void {
  startFight(id);
  if (fight.currentFight) fight.currentFight.currentHp = 1e9;
  device.pass(50);
}

const ammo = (): string => `${game.equip.ammo} ${game.equippedRarity.ammo}`;

// ---- hits

test("a new player's hits on the first monsters", () => {
  const range = (id: string) => Object.values(getHitRangeVs(monster(id)));
  expect(["chicken", "goblin", "guard", "meadow_boss"].map(range)).toEqual([
    [1, 9],
    [1, 7],
    [1, 3],
    [1, 1],
  ]);
});

test("levels and the weapon raise the lowest hit, armour and blessings lower the blow", () => {
  const stats = { atk: 100, str: 100, def: 200, rng: 0, mag: 0, lifesteal: 0, museumDR: 0 };
  const foe = { name: "Nobody", atk: 50, str: 100, def: 50 };
  game.skills.attack = game.skills.strength = getXPFor(60);
  expect(playerHits(foe, stats, {})).toMatchObject({ min: 12, cap: 155 });
  const largest = (blessing: PrayerEffects) =>
    largestBlow(monsterHits(foe, stats, netDamageReduction(stats, blessing)));
  expect(largest({})).toBe(40);
  expect(largest({ dmg_reduction: 0.1 })).toBe(36);
  expect(largest({ dmg_increase: 0.5 })).toBe(60);
  expect(largest({ dmg_reduction: 1.2 })).toBe(0);
  expect(monsterHits(foe, stats, 0).chance).toBeCloseTo(50 / 136);
  device.draw = 0;
  expect(rollMonsterHit(monsterHits(foe, stats, 0.5))).toEqual({ damage: 14, absorbed: 15 });
  device.draw = 0.36;
  expect(rollMonsterHit(monsterHits(foe, stats, 0.5))).toEqual({ damage: 20, absorbed: 20 });
  device.draw = 0.37;
  expect(rollMonsterHit(monsterHits(foe, stats, 0.5))).toEqual({ damage: 0, absorbed: 0 });
});

test("each factor on a hit is rounded down on its own, and only the boss blessing looks for a boss", () => {
  const hits = { min: 7, cap: 7, boss: 1.25, bestiary: 1.1, season: 1.3, pet: 5 };
  expect(rollPlayerHit(hits)).toBe(Math.floor(8 * 1.3) + 5);
  const stats = { atk: 100, str: 100, def: 0, rng: 0, mag: 0, lifesteal: 0, museumDR: 0 };
  const boss = (id: string) => playerHits(monster(id), stats, { boss_dmg: 0.2 }).boss;
  expect([boss("meadow_boss"), boss("chicken")]).toEqual([1.2, 1]);
});

// ---- the loop

test.each([
  ["skills", 2450],
  ["combat", 3250],
] as const)("on the %s tab the first kill pays at %i ms, and the next blow falls at the same time", (tab, paidAt) => {
  enterTab(tab);
  startFight("chicken");
  device.pass(649);
  expect(fight.currentFight?.currentHp).toBe(17);
  device.pass(1);
  expect(fight.currentFight?.currentHp).toBe(12);
  device.pass(paidAt - 650 - 1);
  expect(game.kills).toBe(0);
  device.pass(1);
  expect(game.kills).toBe(1);
  device.pass(5349 - paidAt);
  expect(fight.now).toMatchObject({ isWalking: false, foe: { currentHp: 17 } });
  device.pass(1);
  expect(fight.currentFight?.currentHp).toBe(12);
});

test("the first chicken pays in gold, drops and XP", () => {
  startFight("chicken");
  device.pass(2450);
  expect(game.gold).toBe(176);
  expect(game.skills).toMatchObject({ attack: 12.25, strength: 12.25, defense: 8.575 });
  expect(game.inv).toMatchObject({ Feathers: 18, Bones: 6, "Raw Chicken": 1 });
  expect(game.sessionLoot).toMatchObject({ kills: 1, gold: 1, xp: 12.25, items: { "Raw Chicken": 1 } });
  expect(steps).toEqual(["kill Chicken", "kill_any any", "kill_zone meadow", "kill_melee_zone meadow"]);
});

test("without auto-fight the kill ends the fight, and the next one goes on with the session", () => {
  game.autoFight = false;
  startFight("chicken");
  device.pass(2450);
  expect([fight.currentFight, game.fightTarget, activity.current]).toEqual([null, null, null]);
  startFight("chicken");
  expect(game.sessionLoot.kills).toBe(1);
  startFight("rat");
  expect(game.sessionLoot).toEqual(newSessionLoot(device.clock.deviceNow()));
});

test("a skill ends the fight, and who flees from a falling monster gets nothing for it", () => {
  enterTab("combat");
  startFight("chicken");
  device.pass(2500);
  work({ skill: "mining", name: "Copper Vein", time: 2400 });
  expect(fight.currentFight).toBeNull();
  device.pass(60_000);
  startFight("chicken");
  device.pass(2500);
  fleeFight();
  device.pass(10_000);
  expect([game.kills, game.sessionLoot.startTime, summed]).toEqual([0, null, 0]);
});

test("a new fight cancels what the old one still waited for", () => {
  startFight("chicken");
  device.pass(2500);
  startFight("rat");
  device.pass(50 + 3 * 600);
  expect(fight.currentFight).toMatchObject({ id: "rat", currentHp: 30 - 3 * 5 });
});

test("a flight is summed up after five minutes", () => {
  game.autoEat = false;
  startFight("chicken");
  game.sessionLoot.startTime = device.clock.deviceNow() - 300_000;
  fleeFight();
  expect(summed).toBe(1);
});

test("death reports the session and leaves a tenth of the hit points", () => {
  game.inv = {};
  startFight("meadow_boss");
  Object.assign(game.sessionLoot, { xp: 100.9, startTime: device.clock.deviceNow() - 600_000 });
  device.draw = 0;
  device.pass(60_000);
  expect(deaths).toMatchObject([{ died: true, xp: { attack: 100, strength: 100, defense: 70 } }]);
  expect(deaths[0]?.time).toBeGreaterThan(600_000);
  expect([game.hp, game.fightTarget, game.sessionLoot.startTime]).toEqual([10, null, null]);
});

// ---- ammunition

test("arrows are spent tier by tier and kind by kind, and the last one gives no shot", () => {
  game.equip.weapon = "Short Bow";
  Object.assign(game.equip, { ammo: "Iron Arrows" });
  game.equippedRarity.ammo = 2;
  game.itemRarities = { "Iron Arrows": { "1": 1, "3": 1 }, "Steel Arrows": { "1": 2 } };
  fightForever();
  const slots: string[] = [];
  for (let shot = 0; shot < 4; shot++) {
    device.pass(600);
    slots.push(ammo());
  }
  expect(slots).toEqual(["Iron Arrows 3", "Iron Arrows 1", "Steel Arrows 1", "Steel Arrows 1"]);
  expect(notices).toEqual([]);
  const hp = fight.currentFight?.currentHp;
  expect(hp).toBeLessThan(1e9);
  device.pass(600);
  expect(notices).toEqual(["Out of arrows!"]);
  expect([game.equip.ammo, fight.currentFight]).toEqual([null, null]);
});

test("a bow without arrows ends the fight at once", () => {
  equipBestGear("ranged");
  fightForever();
  notices.length = 0;
  device.pass(600);
  expect(notices).toEqual(["No arrows equipped!"]);
});

test("spells run down to the ones that beat the best rune, then the rune casts for ever", () => {
  game.equip.weapon = "Apprentice Wand";
  game.equip.ammo = "Meteor";
  game.inv = { Meteor: 2, "Thunder Storm": 2, Spark: 50 };
  game.unlockedRunes = ["Spark Rune", "Inferno Rune"];
  fightForever();
  const slots: unknown[] = [];
  for (let cast = 0; cast < 6; cast++) {
    device.pass(600);
    slots.push(game.equip.ammo);
  }
  expect(slots).toEqual(["Meteor", "Thunder Storm", "Thunder Storm", "Inferno Rune", "Inferno Rune", "Inferno Rune"]);
  expect(game.inv.Spark).toBe(50);
});

test("a bow shoots no runes: they go back to the bag", () => {
  game.equip.weapon = "Short Bow";
  game.equip.ammo = "Wraith Rune";
  game.equippedRarity.ammo = 4;
  game.itemRarities = { "Iron Arrows": { "1": 3 } };
  fightForever();
  device.pass(600);
  expect(ammo()).toBe("Iron Arrows 1");
  expect(game.itemRarities["Wraith Rune"]).toEqual({ 4: 1 });
});

test("kept arrows leave the slot, and their better tiers are kept when they are new", () => {
  game.equip.weapon = "Short Bow";
  game.equip.ammo = "Iron Arrows";
  game.equippedRarity.ammo = 5;
  game.itemRarities = { "Iron Arrows": { "3": 1, "7": 1 } };
  toggleKeptAmmoTier("Iron Arrows", 7);
  toggleKeptAmmoTier("Iron Arrows", 5);
  expect(ammo()).toBe("Iron Arrows 3");
  for (const tier of [9, 4]) _keepNewAmmoTier("Iron Arrows", tier);
  expect(game.keptAmmoTiers).toEqual({ "Iron Arrows": [7, 5, 9] });
  toggleKeptAmmo("Iron Arrows");
  expect([game.equip.ammo, game.keptAmmoTiers]).toEqual([null, {}]);
  toggleKeptAmmoTier("Iron Arrows", 3);
  expect([game.keptAmmo, game.keptAmmoTiers]).toEqual([[], { "Iron Arrows": [5, 7] }]);
  game.combatStyle = "ranged";
  equipItemRarity("Iron Arrows", 7);
  expect(game.keptAmmoTiers).toEqual({ "Iron Arrows": [5] });
  expect(notices).toEqual(["Ancient Iron Arrows: no longer kept"]);
});

// ---- food

test("the best food comes first, equal ones in the order in which they were found", () => {
  game.inv = { "Candy Apple": 1, "Cooked Barracuda": 2, "Cooked Gravemaw": 3, Logs: 4, "Cooked Minnow": 5 };
  game.keptFoods = ["Cooked Gravemaw"];
  const names = () => _autoEatFoods().map(({ name }) => name);
  expect(names()).toEqual(["Candy Apple", "Cooked Barracuda", "Cooked Minnow"]);
  expect(getBestFood()).toEqual({ name: "Candy Apple", qty: 1, heal: 40 });
  game.foodWorstFirst = true;
  expect(names()).toEqual(["Cooked Minnow", "Candy Apple", "Cooked Barracuda"]);
  expect(getBestFood()?.name).toBe("Cooked Minnow");
  game.inv = { "Cooked Gravemaw": 3 };
  expect([getBestFood(), _noFoodText()]).toEqual([undefined, "Only kept food left. Auto-eat skips it"]);
});

test("a fighter eats before the blow that could be the last, but never when nothing is missing", () => {
  game.inv = { "Cooked Eel": 9 };
  device.draw = 0.999;
  fightForever("volcano_boss");
  device.pass(600);
  expect(game.inv["Cooked Eel"]).toBe(9);
  game.hp = game.maxHp - 5;
  device.pass(600);
  expect([game.inv["Cooked Eel"], game.hp, healed]).toEqual([8, game.maxHp, [5]]);
  expect(game.sessionLoot.foodEaten).toBe(1);
});

test("outside a fight the player eats one by one, or all at once when a second has passed", () => {
  const hungry = () => Object.assign(game, { hp: 30, maxHp: 100, inv: { "Cooked Chicken": 6 } });
  hungry();
  autoEatWithDelay();
  expect(game.hp).toBe(38);
  device.pass(5000);
  expect([game.hp, game.inv["Cooked Chicken"]]).toEqual([54, 3]);
  hungry();
  eatOutOfCombat();
  expect([game.hp, game.inv["Cooked Chicken"]]).toEqual([54, 3]);
  hungry();
  toggleAutoEat();
  eatOutOfCombat();
  expect(game.hp).toBe(30);
});

// ---- kills

test("arrows are shown in one part but counted by tier, and a mutant pet is rare luck", () => {
  const draws: number[] = [];
  device.draw = () => draws.shift() ?? 0;
  const drops = [{ item: "Iron Arrows", c: 1, q: [3, 3] }] as const;
  // Gold, the drop, three tiers, the pet and its mutation.
  draws.push(0, 0, 0, 0.6, 0.6, 0, 0.3);
  onMonsterKill({ ...monster("dungeon_boss"), drops });
  expect(shown[0]?.items).toEqual({ "Iron Arrows": 3 });
  expect(game.itemRarities["Iron Arrows"]).toEqual({ 1: 1, 2: 2 });
  expect(game.sessionLoot.itemRarities["Iron Arrows::2"]?.qty).toBe(2);
  expect(game.sessionLoot.items).toEqual({ "Iron Arrows": 3, "Lich King Pet": 1 });
  expect(game.bossesKilled).toEqual(["dungeon_boss"]);
  expect(notices.filter((text) => /RARE|Boss/.test(text))).toEqual([
    "RARE DROP: Lich King Pet! Check your pets!",
    `Boss vanquished: ${monster("dungeon_boss").name}! You absorb some of its power. New zone unlocked!`,
  ]);
  onMonsterKill({ ...monster("dungeon_boss"), drops: [] });
  expect(game.bossesKilled).toEqual(["dungeon_boss"]);
});
