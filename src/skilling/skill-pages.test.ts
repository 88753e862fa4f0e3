/*
 * Draws skill pages and the skills overview, turns their markup into readable text and checks what
 * a player would read there. The state is the shared game object, replaced by fresh defaults
 * before each test, so a test writes levels, items or settings into it before it draws. Parts of a
 * page are picked by index: 0 is its top, and the lists follow in a fixed order.
 */
import { beforeEach, expect, test } from "vitest";
import { readable } from "../core/fake-reader";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { getXPFor } from "../core/levels";
import type { Markup } from "../core/markup";
import { screen } from "../core/screen";
import { SKILL_IDS, type SkillId } from "../core/types";
import { noWeather } from "../world/fake-weather";
import { renderSkillSession } from "./sessions.screen";
import { renderSkillDetail } from "./skill-page.screen";
import { skillsScreen } from "./skills.screen";

beforeEach(noWeather);
beforeEach(() => replaceGame(_freshDefaults()));

const read = (part: Markup | undefined): string => readable(part ?? "");

/**
 * A skill is stored as XP, so the level is converted first; drawing has to come after, as the page
 * derives the level from game.skills.
 */
function pageAt(skill: SkillId, level: number): Markup[] {
  game.skills[skill] = getXPFor(level);
  return renderSkillDetail(skill);
}

test("the overview shows a new player all skills at level 1", () => {
  screen.currentSkill = null;
  const overview = read(skillsScreen.draw());
  // Splitting gives one piece more than there are matches, so this length means as many matches as
  // there are skills.
  expect(overview.split("99 XP to Lvl 2")).toHaveLength(SKILL_IDS.length + 1);
  expect(overview).toContain(`Combat Level 1 Total Level: ${SKILL_IDS.length} `);
});

test("recipes stand in their groups, in order", () => {
  const [, , ...groups] = renderSkillDetail("crafting");
  // Takes only the first word of each heading, so the expected string has one word per group.
  const titles = groups.map((group) => /<h2[^>]*>(\w+)/.exec(group.text)?.[1]);
  expect(titles.join(" ")).toBe(
    "Arrows Skilling Leather Reinforced Green Blue Red Black Frost Tidalscale Aeonscale Jewelry Capes",
  );
  expect(read(groups[0])).toMatch(/^Arrows Bowstring x1 /);
  expect(read(groups[9])).toMatch(/^Tidalscale Tidalscale Crossbow /);
  expect(read(groups[10])).toMatch(/^Aeonscale Aeonscale Bow .* Wraith Quiver Lvl 130/);

  const smithing = renderSkillDetail("smithing");
  expect(smithing.some((group) => read(group).startsWith("Shadowsteel Equipment"))).toBe(false);
  expect(read(smithing.at(-1))).toMatch(/^Tools .* Shadowsteel Axe .* Tidal Rod /);
});

test("targets, blessings and bones that have been outgrown are left out", () => {
  const pickpockets = read(pageAt("thieving", 20)[2]);
  expect(pickpockets).toContain("2 redundant pickpockets hidden");
  expect(pickpockets).not.toContain("Farmer");
  expect(pickpockets).toMatch(/Merchant Lvl 10 \+17 XP · ~12g · 2.80s · 95% success/);
  // Same level, other setting: Farmer returns, so it was the setting that hid the row.
  game.hidePickpocketMax = false;
  expect(read(pageAt("thieving", 20)[2])).toContain("Farmer");

  const blessings = read(pageAt("divinity", 130)[2]);
  expect(blessings).toMatch(/\d+ weaker blessings hidden \(upgraded\)/);
  expect(blessings).not.toContain("Iron Hide");

  Object.assign(game.inv, { Bones: 5, "Ruin Bone": 1 });
  expect(read(pageAt("divinity", 130)[1])).toMatch(/ON Ruin Bone .* Wraith Bone .* 14 weaker bones hidden$/);
});

test("a row can be tapped once everything for it is there", () => {
  Object.assign(game.inv, { "Raw Minnow": 2 });
  // Quotes are escaped inside the attribute, hence the entity in the pattern. A row without a tap
  // adds no match.
  const taps = [...(pageAt("cooking", 1)[1]?.text.matchAll(/data-tap="startCooking\(&#39;(\w+)/g) ?? [])];
  expect(taps.map((call) => call[1])).toEqual(["minnow"]);
});

test("what pets found is taken off the totals and listed under the pet", () => {
  // Of the 12 Logs the pet brought 2, which leaves 10x in the totals; all 3 swords are tier 5 and
  // share one Legendary line.
  game.skillSession = {
    skill: "woodcutting",
    xp: 10,
    count: 10,
    startTime: 1,
    items: { Logs: 12, "Copper Sword": 3 },
    itemRarities: { "Copper Sword::5": { name: "Copper Sword", tier: 5, qty: 3 } },
    petBonusItems: { Logs: 2 },
    petName: "Chuck",
    petVerb: "Gathered",
  };
  expect(read(renderSkillSession())).toMatch(
    /Items Gathered 3x Legendary Copper Sword 10x Logs Items Gathered by Chuck 2x Logs$/,
  );
});
