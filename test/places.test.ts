/*
 * Opens places on the map and in the town in the built game and watches what is loaded for them.
 * Waiting for a quiet network lets the pictures arrive or fail before `leave` checks the console
 * for errors.
 */
import { expect, test } from "vitest";
import { agreeToTerms, enter, leave, openGame, openKnownGame, openTab, signIn, tapText, useBrowser } from "./play";

useBrowser();

test("the pictures of the map and of the town are there", async () => {
  const player = await openGame();
  const { page } = player;
  await enter(page, "Skip Tutorial");
  await openTab(page, "Map");
  await page.waitForLoadState("networkidle");
  await tapText(page, "Enter City");
  await page.getByText("Supply Shop", { exact: true }).tap();
  await page.getByText("Limited Stock").waitFor();
  await page.waitForLoadState("networkidle");
  await leave(player);
});

test("a boss stands where it lives, and the drawings of that place come only then", async () => {
  const player = await openKnownGame((game) => {
    game.bossesKilled = ["forest_boss"];
  });
  const { page } = player;
  const fetched: string[] = [];
  // Attached after the first load, but it outlives the reload that `signIn` brings, so the list
  // covers a whole start.
  page.on("request", (request) => fetched.push(request.url()));
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await openTab(page, "Map");
  await page.waitForLoadState("networkidle");
  expect(fetched.filter((address) => address.includes("backdrops"))).toEqual([]);
  await page.locator(".place", { hasText: "World Boss ·" }).getByRole("button", { name: "Enter" }).tap();
  const place = page.locator(".boss-place > .cz-back.cz-run");
  await place.waitFor();
  await leave(player);
});
