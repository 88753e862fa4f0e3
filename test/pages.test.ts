/*
 * Opens the same game in two pages of one browser and checks that it runs on in the right one
 * without losing progress. Mining XP is the measure: each handover notes it in the page left
 * behind, and the next page must get beyond it. Both tests also cut the network, so the handover
 * has to work on the device itself.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import {
  enter,
  leave,
  mineCopper,
  openAccounts,
  openGame,
  openTab,
  savedGame,
  show,
  tapText,
  useBrowser,
} from "./play";

useBrowser();

const mined = async (page: Page): Promise<number> => (await savedGame(page)).skills.mining;

/** The game goes on in this page alone, from where the device has it. */
async function goesOn(page: Page, from: number): Promise<void> {
  // Going beyond the other page's XP takes both that page's progress and further mining here.
  await expect.poll(() => mined(page)).toBeGreaterThan(from);
  await page.locator("#status-banner-container").getByText("Copper Vein").waitFor();
  expect(await page.locator("#signin-banner").count()).toBe(0);
}

test("a game goes on in whichever page its player looks at", async () => {
  const player = await openGame();
  const { page: first, context } = player;
  await enter(first, "Skip Tutorial");
  await mineCopper(first);
  await show(first, false);
  // Read after the page is hidden, so that the number includes what it mined up to then.
  const left = await mined(first);

  const second = await context.newPage();
  await second.goto(first.url());
  await goesOn(second, left);
  await show(second, false);
  await show(first, true);
  await goesOn(first, await mined(second));

  await openTab(first, "Account");
  await tapText(first, "Sign Out");
  await first.locator("#modal-container").getByRole("button", { name: "Sign Out" }).tap();
  await openAccounts(first);
  await first.getByRole("button", { name: "Ada" }).tap();
  await goesOn(first, await mined(first));

  await context.setOffline(true);
  await show(first, false);
  const played = await mined(first);
  await show(second, true);
  // Lets the page run its handlers for leaving while the second page is already in view and there
  // is no network.
  await first.close({ runBeforeUnload: true });
  await goesOn(second, played);
  await context.setOffline(false);
  await goesOn(second, await mined(second));
  await leave(player);
});

test("of two windows side by side one plays, and the other can take the game over, with or without a network", async () => {
  const player = await openGame();
  const { page: first, context } = player;
  await enter(first, "Skip Tutorial");
  await mineCopper(first);
  const second = await context.newPage();
  await second.goto(first.url());
  await goesOn(second, await mined(first));
  await context.setOffline(true);
  // The game is taken over once in each direction, so a window that has lost it must be able to
  // get it back.
  for (const [here, there] of [
    [first, second],
    [second, first],
  ] as const) {
    await tapText(here, "Play here instead");
    await goesOn(here, await mined(there));
    await there.getByText("You are playing in another window").waitFor();
    // The notice must be gone from the window that plays, not just present in the other.
    expect(await here.getByText("You are playing in another window").count()).toBe(0);
  }
  await leave(player);
});
