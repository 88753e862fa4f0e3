import { expect, test } from "vitest";
import { enter, leave, openGame, savedGame, useBrowser } from "./play";

useBrowser();

test("a new player signs in, looks around, and finds the same record after a reload", async () => {
  const player = await openGame();
  const { page } = player;
  await enter(page, "Skip Tutorial");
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
