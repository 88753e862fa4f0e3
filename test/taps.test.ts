import { expect, test } from "vitest";
import { _freshDefaults } from "../src/core/game";
import { agreeToTerms, leave, openGame, signIn, useBrowser } from "./play";

useBrowser();

test("the second half of a double tap reaches nothing behind the window that the first half closed", async () => {
  const record = { ..._freshDefaults(), langPicked: true, hasSeenWelcome: true, tutorialDone: true };
  record.inv.Hide = 50;
  const player = await openGame({ storage: { quillfen_v2: JSON.stringify(record) } });
  const { page } = player;
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await page.locator(".skill-tile[data-skill=crafting]").tap();
  await page.locator(".recipe-item", { hasText: "Bowstring" }).first().tap();
  const craft = page.getByRole("button", { name: "Craft", exact: true });
  // The window must stand still before it is measured.
  await craft.tap({ trial: true });
  const { x, y } = (await craft.boundingBox()) ?? { x: 0, y: 0 };
  await page.touchscreen.tap(x + 20, y + 20);
  await page.touchscreen.tap(x + 20, y + 20);
  await page.locator("#status-banner-container").getByText("Bowstring").waitFor();
  await page.waitForTimeout(500);
  expect(await page.locator("#modal-container").innerHTML()).toBe("");
  expect(await page.locator("#main").evaluate((main) => main.scrollTop)).toBe(0);
  await leave(player);
});
