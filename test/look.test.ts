/*
 * Compares the drawn markup of the character before and after a choice, on the account page and in
 * the window for customizing.
 */
import { expect, test } from "vitest";
import { agreeToTerms, leave, openKnownGame, openTab, signIn, tapText, useBrowser } from "./play";

useBrowser();

test("the player sees the character change while choosing how it looks", async () => {
  const player = await openKnownGame();
  const { page } = player;
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await openTab(page, "Account");
  const figure = page.locator(".look-preview .ss-body").first();
  await figure.waitFor();
  const before = await figure.innerHTML();
  await tapText(page, "Female");
  await expect.poll(() => figure.innerHTML()).not.toBe(before);
  await tapText(page, "Customize");
  await page.locator(".modal .swatch").nth(3).tap();
  // The window's figure is polled against the page's figure as it was when the poll began, so both
  // must show the colour just picked.
  await expect.poll(() => page.locator(".modal .ss-body").innerHTML()).toBe(await figure.innerHTML());
  expect(await page.locator(".modal .swatch").nth(3).getAttribute("class")).toContain("on");
  await leave(player);
});
