/*
 * Checks who the scene shows as robbed and how they are drawn: a theft under way decides, then the
 * last activity, and a chest stands for the rest. Drawings are compared as text, so two that look
 * the same would make a set smaller than its list.
 */
import { beforeEach, expect, test } from "vitest";
import { THIEVING } from "../content/thieving";
import { newPlayer, work } from "../core/fake-player";
import { game } from "../core/game";
import { _ssNpcHtml, _ssNpcSvg, _ssStallHtml, _ssThiefTgt } from "./thieving-target";

beforeEach(() => void newPlayer());

test("the scene shows who is robbed, and afterwards who was, but a chest for everything else", () => {
  expect(_ssThiefTgt()).toEqual({ type: "heist" });
  work({ skill: "thieving", type: "pickpocket", name: "Guard", time: 1 });
  expect(_ssThiefTgt()).toEqual({ type: "pickpocket", name: "Guard" });
  // With mining under way the stall below can only come from the last activity.
  work({ skill: "mining", name: "Guard", time: 1 });
  const action = { type: "thieving", thievingType: "stall", name: "Quarry" } as const;
  game.lastActivity = { kind: "skill", action };
  expect(_ssThiefTgt()).toEqual({ type: "stall", name: "Quarry" });
  // Guard is a person and not a stall, so type and name don't fit together and the chest is shown.
  game.lastActivity = { kind: "skill", action: { ...action, name: "Guard" } };
  expect(_ssThiefTgt()).toEqual({ type: "heist" });
  work({ skill: "thieving", type: "heist", name: "Town Treasury", time: 1 });
  expect(_ssThiefTgt()).toEqual({ type: "heist" });
});

test("everybody and every stall looks different, and who is unknown is a peasant at the village market", () => {
  const people = THIEVING.pickpocket.map(({ name }) => _ssNpcSvg(name));
  expect(new Set(people).size).toBe(people.length);
  // Plain objects inherit a property of this name, so a careless lookup would find something; it
  // has to count as unknown.
  expect(_ssNpcHtml("constructor")).toEqual(_ssNpcHtml("Peasant"));
  const cloths = THIEVING.stalls.map(({ name }) => _ssStallHtml(name).text);
  expect(new Set(cloths).size).toBe(cloths.length);
  expect(_ssStallHtml("constructor").text).not.toContain("ss-good");
});

test.each([
  ["Village Market", "raw_minnow cooked_chicken raw_perch"],
  ["Lumber Yard", "logs birch_logs logs"],
  ["Dungeon Forge", "cobalt_ore iron_ore coal"],
])("on the counter of %s lies what is stolen most", (name, goods) => {
  // Takes the item keys from the icons' alt texts in the order of the counter, repeats included.
  const icons = [..._ssStallHtml(name).text.matchAll(/alt="(\w+)"/g)].map(([, key]) => key);
  expect(icons.join(" ")).toBe(goods);
});
