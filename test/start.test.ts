import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { leave, openGame, useBrowser } from "./play";

useBrowser();

const tapText = (page: Page, text: string) => page.getByRole("button", { name: text, exact: true }).tap();

/** Signs in with a new local account and goes through the first dialogs. */
async function enter(page: Page, name: string): Promise<void> {
  await page.locator("#signin-banner").getByRole("button").first().tap();
  await page.getByPlaceholder("Name").fill(name);
  await tapText(page, "Create");
  await tapText(page, "Continue");
  await page.getByRole("button", { name: /agree to the Terms/ }).tap();
  await tapText(page, "Skip Tutorial");
}

const savedGame = (page: Page) => page.evaluate(() => JSON.parse(localStorage.getItem("quillfen_v2") ?? "{}"));

test("a new player signs in, looks around, and finds the same record after a reload", async () => {
  const player = await openGame();
  const { page } = player;
  await enter(page, "Ada");
  await expect.poll(() => page.locator(".skill-tile").count()).toBe(15);
  for (const tab of ["Combat", "Items", "Map", "Tools", "Account", "Skills"]) {
    await page.locator("#nav-bar").getByText(tab, { exact: true }).tap();
    expect(await page.evaluate(() => document.documentElement.scrollWidth <= innerWidth)).toBe(true);
  }
  await page.locator('.skill-tile[data-skill="mining"]').tap();
  await page.locator(`.recipe-item[data-tap*="'Copper Vein'"]`).tap();
  await expect.poll(async () => (await savedGame(page)).inv["Copper Ore"], { timeout: 20_000 }).toBeGreaterThan(8);
  const before = await savedGame(page);
  await page.reload();
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  const after = await savedGame(page);
  expect(after.skills.mining).toBeGreaterThanOrEqual(before.skills.mining);
  expect(after.lastAction).toEqual({ type: "gathering", skill: "mining", name: "Copper Vein" });
  expect(await page.locator("#status-banner-container").textContent()).toContain("Copper Vein");
  await leave(player);
});
