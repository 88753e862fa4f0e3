import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { LANGS } from "../src/core/text";
import { lateGame } from "./late-game";
import { agreeToTerms, leave, openGame, openTab, signIn, useBrowser } from "./play";

useBrowser();

/** The longest words; `npm run languages` looks at all of them. */
const shown = import.meta.env.MODE === "all" ? LANGS : LANGS.filter(({ code }) => code === "de");

/** Texts that are cut off, run out of their button or off the screen. What can be scrolled has all the room it wants. */
const tooWide = (page: Page, where: string): Promise<string[]> =>
  page.evaluate((place) => {
    const found = new Set<string>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const range = document.createRange();
    for (let node = texts.nextNode(); node; node = texts.nextNode()) {
      const text = node.nodeValue?.trim();
      if (!text || !node.parentElement?.closest("#main, #nav-bar")) continue;
      range.selectNodeContents(node);
      const { left, right, width } = range.getBoundingClientRect();
      if (!width) continue;
      for (let box: Element | null = node.parentElement; box; box = box.parentElement) {
        const { overflowX, display } = getComputedStyle(box);
        if (/auto|scroll/.test(overflowX) && box.id !== "main") break;
        const edge = box.getBoundingClientRect();
        const holds =
          display !== "inline" && (box.matches("button, th, #main, #nav-bar") || /hidden|clip/.test(overflowX));
        if (holds && (right > edge.right + 1 || left < edge.left - 1)) found.add(`${place}: ${text.slice(0, 60)}`);
      }
    }
    return [...found];
  }, where);

test.each(shown)("nothing runs over at 360 px in $label", async ({ label }) => {
  const player = await openGame({ width: 360, storage: { quillfen_v2: JSON.stringify(lateGame()) } });
  const { page } = player;
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await openTab(page, "Account");
  await page.getByRole("button", { name: label, exact: true }).tap();
  const found: string[] = [];
  for (const tab of ["skills", "combat", "items", "map", "tools", "shop"]) {
    await page.locator(`.nav-btn[data-tab="${tab}"]`).tap();
    await page.waitForTimeout(350);
    found.push(...(await tooWide(page, tab)));
  }
  for (const skill of ["attack", "ranged", "woodcutting", "smithing", "alchemy", "divinity", "thieving"]) {
    await page.locator('.nav-btn[data-tab="skills"]').tap();
    await page.waitForTimeout(350);
    await page.locator(`.skill-tile[data-skill="${skill}"]`).tap();
    await page.waitForTimeout(350);
    found.push(...(await tooWide(page, skill)));
  }
  expect(found).toEqual([]);
  await leave(player);
});
