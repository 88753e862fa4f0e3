import { expect, test } from "vitest";
import { agreeToTerms, leave, openKnownGame, openTab, signIn, tapText, useBrowser } from "./play";

useBrowser();

test("the index answers while the player types, and the log opens at a tap and closes", async () => {
  const player = await openKnownGame((game) => {
    game.killLog = { Goblin: 5 };
  });
  const { page } = player;
  await signIn(page, "Ada");
  await agreeToTerms(page);

  await openTab(page, "Tools");
  await tapText(page, "Item Index");
  const field = page.locator("#tools-items input");
  await field.tap();
  await page.keyboard.type("trent");
  await page.keyboard.press("ArrowLeft");
  await page.keyboard.press("ArrowLeft");
  await page.keyboard.type("a");
  await expect.poll(() => page.locator("#tools-items-count").textContent()).toBe("22 items");
  expect(await field.evaluate((input: HTMLInputElement) => [input.matches(":focus"), input.selectionStart])).toEqual([
    true,
    4,
  ]);

  await openTab(page, "Items");
  await page.getByText("Adventure Log").tap();
  const rows = page.locator("#adv-body");
  await expect.poll(() => rows.textContent()).toContain("Goblin");
  await page.locator("#adv-tab-time").tap();
  await expect.poll(() => rows.textContent()).toContain("Account age");
  await page.locator("#adventure-log-modal .modal-close").tap();
  expect(await rows.count()).toBe(0);
  await leave(player);
});
