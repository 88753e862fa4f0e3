/*
 * Compares two cow kills in one session: one with an effect the player doesn't own, one with an
 * effect chosen from the list. A counter inside the page adds up the pieces over both, so it has
 * to be running before the first kill.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { getXPFor } from "../src/core/levels";
import { agreeToTerms, aimAnew, leave, openKnownGame, openTab, savedGame, signIn, tapText, useBrowser } from "./play";

useBrowser();

/** Counts the pieces that burst out of monsters. */
const countPieces = (page: Page): Promise<void> =>
  page.evaluate(() => {
    // Watching the whole body works even if the layer is put in later. Pieces count when they are
    // added directly to the layer, and the sum is kept on the body, where the test can read it.
    new MutationObserver((changes) => {
      const added = changes
        .filter(({ target }) => target instanceof HTMLElement && target.id === "kill-fx-layer")
        .reduce((sum, { addedNodes }) => sum + addedNodes.length, 0);
      document.body.dataset.pieces = `${Number(document.body.dataset.pieces ?? 0) + added}`;
    }).observe(document.body, { childList: true, subtree: true });
  });

async function killCow(page: Page): Promise<void> {
  // The count from before the fight is what the poll compares with, so the function returns once a
  // further kill is on record.
  const { kills } = await savedGame(page);
  await openTab(page, "Combat");
  await page.locator(".monster-item", { hasText: "Cow" }).tap();
  await tapText(page, "Fight Cow");
  await expect.poll(async () => (await savedGame(page)).kills).toBeGreaterThan(kills);
}

test("the player chooses an effect, sees it at a kill, and blows leave nothing behind", async () => {
  const player = await openKnownGame((game) => {
    game.skills.attack = game.skills.strength = getXPFor(80);
    game.killEffect = "maple";
    game.autoFight = false;
  });
  const { page } = player;
  await signIn(page, "Ada");
  await agreeToTerms(page);
  const pieces = () => page.evaluate(() => document.body.dataset.pieces ?? "0");
  await countPieces(page);
  await killCow(page);
  expect(await pieces(), "an effect that isn't the player's").toBe("0");

  await openTab(page, "Items");
  await page.locator("#items-tab .loadout-tile", { hasText: "Attack Effect" }).tap();
  const rows = page.locator(".effect-row");
  expect([await rows.count(), await page.locator(".effect-row:not(.unowned)").count()]).toEqual([9, 2]);
  await aimAnew(page);
  await rows.filter({ hasText: "Rainbow Leaves" }).tap();
  expect(await savedGame(page)).toMatchObject({ killEffect: "rainbow_leaves" });
  await killCow(page);
  // The total runs on from the first kill, which added 0, so all 18 pieces belong to this one.
  expect(await pieces()).toBe("18");
  await expect.poll(() => page.locator(".fx").count()).toBe(0);
  await leave(player);
});
