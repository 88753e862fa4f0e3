import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { DAY_MS, MINUTE_MS } from "../src/core/clock";
import type { Game } from "../src/core/game";
import { newSkillSession } from "../src/core/session-loot";
import { LANGS } from "../src/core/text";
import { lateGame } from "./late-game";
import { misfits } from "./misfits";
import { agreeToTerms, aimAnew, leave, openGame, openTab, signIn, useBrowser } from "./play";

useBrowser();

/** The longest words; `npm run languages` looks at all of them. */
const shown = import.meta.env.MODE === "all" ? LANGS : LANGS.filter(({ code }) => code === "de");

const button = (tab: string): string => `.nav-btn[data-tab="${tab}"]`;
const tile = (skill: string): string => `.skill-tile[data-skill="${skill}"]`;
/** What leads to a place, opens a section or chooses a page. */
const way = (to: string): string => `#main [data-tap*="'${to}'"]`;

/** What is tapped, one after the other, to get to each page. */
const PAGES: readonly (readonly string[])[] = [
  ...["skills", "combat", "items", "map", "shop"].map((tab) => [button(tab)]),
  ...["calc", "items", "rarities", "lore"].map((page) => [button("tools"), way(page)]),
  ...["attack", "magic", "woodcutting", "fishing", "smithing", "crafting", "arcane_arts", "divinity", "thieving"].map(
    (skill) => [button("skills"), tile(skill)],
  ),
  ...["Equipped", "Materials", "Potions"].map((section) => [button("items"), way(section)]),
  ...["vael", "forge", "worldboss", "skillboss"].map((place) => [button("map"), way(place)]),
  [button("map"), way("vael"), way("guild")],
  // Who comes back to the town is still in the same house.
  ...["supplies", "pets", "museum"].map((house) => [way("city"), way(house)]),
  [way("city"), way("supplies"), way("sell"), way("gear")],
  // The heads of pages on which somebody works hold more.
  [button("skills"), tile("woodcutting"), way("Tree")],
  [button("skills"), tile("smithing"), way("Copper Bar"), '[data-tut="recipe-craft"]'],
];

/** Somebody who has felled trees for nearly a day. */
const record = (): Game => ({
  ...lateGame(),
  skillSession: newSkillSession("woodcutting", Date.now() - DAY_MS + MINUTE_MS),
});

/** Letters for which a machine has no font all look the same. */
const hasFontFor = (page: Page, letters: string): Promise<boolean> =>
  page.evaluate((text) => {
    const canvas = document.createElement("canvas");
    const pen = canvas.getContext("2d");
    const drawings = [...text].map((letter) => {
      pen?.clearRect(0, 0, canvas.width, canvas.height);
      pen?.fillText(letter, 10, 20);
      return canvas.toDataURL();
    });
    return new Set(drawings).size > 1;
  }, letters);

test.for(shown)("everything fits at 360 px in $label", async ({ label }, context) => {
  const player = await openGame({ width: 360, storage: { quillfen_v2: JSON.stringify(record()) } });
  const { page } = player;
  if (!(await hasFontFor(page, label))) context.skip("can't be judged: this machine has no font for its letters");
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await openTab(page, "Account");
  await page.getByRole("button", { name: label, exact: true }).tap();
  await aimAnew(page);
  const found: string[] = [];
  for (const taps of PAGES) {
    for (const control of taps) {
      await page.locator(control).first().tap();
      await aimAnew(page);
    }
    found.push(...(await misfits(page)).map((misfit) => `${taps.at(-1)} ${misfit}`));
  }
  expect(found).toEqual([]);
  await leave(player);
});
