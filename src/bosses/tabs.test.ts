import { beforeEach, expect, test } from "vitest";
import { readable } from "../core/fake-reader";
import { game } from "../core/game";
import type { Markup } from "../core/markup";
import { setLang } from "../core/text";
import { loadLanguage } from "../i18n/languages";
import { _commBarPct } from "./community.screen";
import { enterWeek, fillCloud, type Hunter, WEEK } from "./fake-week";
import { fetchCommunity } from "./shared-week";
import { skillBossScreen } from "./skill-boss.screen";
import { wbState, worldHunt } from "./world-boss";
import { worldBossScreen } from "./world-boss.screen";

let hunter: Hunter;
const shown = (draw: () => Markup): string => readable(draw());

beforeEach(async () => {
  hunter = await enterWeek();
});

test("each milestone fills an equal part of the bar", () => {
  const { hp, milestones } = worldHunt.family;
  const filled = [0, 5e8, 1e9, 20e9].map((total) => _commBarPct(total, hp, milestones));
  expect(filled.map(Math.round)).toEqual([0, 17, 25, 100]);
});

test("the tab tells of the week, and takes nothing but numbers from other players", async () => {
  fillCloud(hunter.device, { [`worldboss/${WEEK}`]: { total: 1e9, hunters: "<img src=x onerror=alert(1)>" } });
  await fetchCommunity(worldHunt);
  const record = Object.assign(wbState(), { dmg: 700_000, bestDmg: 700_000, att: 2, chestGot: 3 });
  Object.assign(record, { aTicks: 150, aWeek: WEEK, lootWeek: WEEK });
  record.loot = { caches: 0, gold: 0, items: {}, tiers: {}, opened: {}, got: { "Ashlyn's Minor Chest": 1 } };
  const text = shown(worldBossScreen.draw);
  for (const part of [
    "3/5 attempts left",
    "Resume attempt (1m 30s)",
    "1B dmg 0 adventurers this week",
    "Chests obtained Ashlyn's Chest x2 Ashlyn's Minor Chest x1",
    "Best attempt this week: 700K · Ashlyn's Lesser Chest",
  ])
    expect(text.replaceAll("&#39;", "'")).toContain(part);
  expect(worldBossScreen.draw().text).not.toContain("onerror");
});

test("the way to the gathering bosses is a fight or a scroll", () => {
  game.bossesKilled = [];
  game.gold = 999_999;
  expect(shown(skillBossScreen.draw)).toContain("Go to Supply Shop");
  game.gold++;
  expect(shown(skillBossScreen.draw)).toContain("Buy the Gathering Pass Scroll (1M gold)");
  game.skillBossPass = true;
  expect(shown(skillBossScreen.draw)).toContain("Kraken Level 3608");
});

test.each([
  ["en", "Deepsea set · Kraken's Chest"],
  ["de", "Set: Tiefsee · "],
  ["es", "Conjunto de Mar Profundo · "],
  ["zh", "深海套装 · "],
] as const)("a set is called by what its pieces share in %s", async (lang, label) => {
  game.skillBossPass = true;
  setLang(lang);
  await loadLanguage();
  expect(shown(skillBossScreen.draw).replaceAll("&#39;", "'")).toContain(label);
});
