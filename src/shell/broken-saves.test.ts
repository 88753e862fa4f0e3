import { beforeAll, expect, test, vi } from "vitest";
import { lateGame } from "../../test/late-game";
import { newSkillBossRecord, newWorldBossRecord } from "../core/boss-record";
import { newPlayer } from "../core/fake-player";
import { type Game, game, replaceGame } from "../core/game";
import { loadGame, SAVE_KEY, saveGame } from "../core/save";
import { screen } from "../core/screen";
import { newSessionLoot, newSkillSession } from "../core/session-loot";
import { SKILL_IDS } from "../core/types";
import { checkQuestRefresh } from "../quests/refresh";
import { type TownView, town } from "../town/view";
import { worldBossWeek } from "../world/weekly-bosses";
import { goOn } from "./resume";
import { tabScreens } from "./tabs";

const VIEWS: readonly TownView[] = ["guild", "pets", "community", "tools", "museum", "bestiary"];

/** Every kind of value, also inside of lists and maps. */
const VALUES = [null, "text", 7, true, [], {}, [null], ["text"], { key: null }, { key: "text" }, { key: {} }];

const failures: unknown[] = [];
let good: Game;

beforeAll(() => {
  for (const way of ["log", "warn", "error"] as const) {
    vi.spyOn(console, way).mockImplementation((...said) => {
      failures.push(...said.filter((part) => part instanceof Error));
    });
  }
  vi.stubGlobal("document", { getElementById: () => null, querySelector: () => null, querySelectorAll: () => [] });
  newPlayer();
  const found = { gold: 1, items: { Bones: 1 } };
  const loot = {
    itemRarities: { "Iron Sword::2": { name: "Iron Sword", tier: 2, qty: 1 } },
    petBonusBy: { Bear: { icon: "bear", verb: "found", rarities: {}, ...found } },
    treasures: { opened: { "Gem Bag": 1 }, ...found },
    startTime: 1,
  };
  const week = worldBossWeek();
  const spoils = { caches: 1, got: {}, opened: {}, tiers: { "Iron Sword": { 2: 1 } }, ...found };
  const fought = { week, lootWeek: week, loot: spoils };
  replaceGame({
    ...lateGame(),
    hideHeistMax: true,
    activeEffects: [{ name: "Small XP Candy", candy: "xp", expiresAt: Number.MAX_SAFE_INTEGER }],
    keptAmmoTiers: { "Iron Arrows": [1] },
    worldBoss: { ...newWorldBossRecord(), ...fought },
    skillBoss: { ...newSkillBossRecord(), ...fought },
    sessionLoot: { ...newSessionLoot(), ...loot, kills: 1 },
    skillSession: { ...newSkillSession("mining"), ...loot, count: 1 },
  });
  checkQuestRefresh();
  good = structuredClone(game);
});

/** The record with this value in place of everything at a depth. */
const broken = (part: unknown, value: unknown, depth: number): unknown => {
  if (depth === 0) return value;
  if (typeof part !== "object" || part === null) return part;
  const entries = Object.entries(part).map(([key, inner]) => [key, broken(inner, value, depth - 1)]);
  return Array.isArray(part) ? entries.map(([, inner]) => inner) : Object.fromEntries(entries);
};

test("a sound save is read as it was written", () => {
  newPlayer().storage.set(SAVE_KEY, JSON.stringify(good));
  expect(loadGame()).toBe(true);
  expect(game).toEqual(good);
});

test.each([1, 2, 3, 4, 5])("with any value at depth %i of a save, every tab can be drawn", (depth) => {
  for (const value of VALUES) {
    const device = newPlayer();
    device.storage.set(SAVE_KEY, JSON.stringify(broken(good, value, depth)));
    expect(loadGame()).toBe(true);
    for (const { settle, draw } of Object.values(tabScreens)) {
      settle?.();
      draw();
    }
    for (town.vaelSubView of VIEWS) tabScreens.vael.draw();
    for (screen.currentSkill of SKILL_IDS) tabScreens.skills.draw();
    saveGame();
    expect(failures.splice(0), JSON.stringify(value)).toEqual([]);
  }
});

test.each([
  { type: "gathering" },
  { type: "gathering", skill: "knitting", name: "Tree" },
  { type: "knitting", name: "Sock" },
  { type: "cooking" },
  { type: "thieving" },
])("a save that was last at %o starts", (lastAction) => {
  const device = newPlayer();
  device.storage.set(SAVE_KEY, JSON.stringify({ ...good, fightTarget: null, lastAction }));
  loadGame();
  goOn();
  tabScreens.skills.draw();
  expect(failures.splice(0)).toEqual([]);
});
