/*
 * Checks the markup that the icon functions return as text: the order in which a key falls back
 * from picture to drawing to skull, and the filters laid around monsters and candies.
 */
import { expect, test } from "vitest";
import { SKILL_IDS } from "../core/types";
import { candyIcon, getPngPath, icon, monsterIcon, skillIcon } from "./icon";

test("a key shows its picture, else its drawing, else a skull", () => {
  expect(icon("goblin").text).toContain('src="Assets/Monsters/verdantmeadows/goblin.png"');
  expect(icon("potion", 32).text).toMatch(/alchemy_skill\.png.*width="32" height="32"/);
  for (const skill of SKILL_IDS) expect(skillIcon(skill).text).toContain(`${skill}_skill.png`);
  expect(getPngPath("bar")).toBeNull();
  expect(icon("bar").text).toContain('src="Assets/Drawn/bar.svg"');
  const skull = icon("skull", 24).text;
  expect(skull).toMatch(/width:24px.*<svg/);
  expect(icon("bar", 24).text).not.toBe(skull);
  // "constructor" is here because plain objects inherit it: a lookup that saw more than own keys
  // would find a function instead of the skull.
  for (const key of ["no_such_thing", "constructor", "", null, undefined]) expect(icon(key, 24).text).toBe(skull);
});

test("a monster without an icon shows its id, and only a known tint colours it", () => {
  const plain = icon("wolf", 40).text;
  expect(monsterIcon({ id: "wolf" }, 40).text).toBe(plain);
  expect(monsterIcon({ id: "h_wolf", icon: "wolf", tint: "pink" }, 40).text).toBe(plain);
  const tinted = monsterIcon({ id: "h_wolf", icon: "wolf", tint: "green" }, 40).text;
  expect(tinted).toMatch(/filter:hue-rotate\(95deg\).*drop-shadow/);
  expect(tinted).toContain(plain);
});

// The glow is an eighth of the size, halves rounded up: 12 / 8 = 1.5 gives 2, which is also the
// least, and 20 / 8 = 2.5 gives 3.
test.each([
  [12, 2],
  [20, 3],
  [28, 4],
  [40, 5],
])("a candy of %i px glows %i px wide", (size, blur) => {
  expect(candyIcon("Grand XP Candy", size).text).toContain(`drop-shadow(0 0 ${blur}px rgba(168,85,247,0.95))`);
});
