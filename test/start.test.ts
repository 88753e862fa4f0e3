import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { MINUTE_MS } from "../src/core/clock";
import { SKILL_IDS } from "../src/core/types";
import { lateGame } from "./late-game";
import {
  agreeToTerms,
  enter,
  leave,
  mineCopper,
  openAccounts,
  openGame,
  openKnownGame,
  openTab,
  savedGame,
  signIn,
  tapText,
  useBrowser,
} from "./play";

useBrowser();

const TABS = ["Combat", "Items", "Map", "Tools", "Account", "Skills"];

/** Whether everything fits the width of the screen. */
const fits = (page: Page) =>
  page.evaluate(() =>
    [document.documentElement, ...document.querySelectorAll("#main")].every(
      (box) => box.scrollWidth <= box.clientWidth,
    ),
  );

test("a new player signs in, mines, and goes on after a reload", async () => {
  const player = await openGame();
  const { page } = player;
  await enter(page, "Skip Tutorial");
  await mineCopper(page);
  const row = await page.locator(".recipe-item").last().elementHandle();
  const { mining } = (await savedGame(page)).skills;
  await expect.poll(async () => (await savedGame(page)).skills.mining).toBeGreaterThan(mining);
  expect(await row?.evaluate((element) => element.isConnected)).toBe(true);
  const before = await savedGame(page);
  await page.reload();
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  const after = await savedGame(page);
  expect(after.skills.mining).toBeGreaterThanOrEqual(before.skills.mining);
  expect(after.lastAction).toEqual({ type: "gathering", skill: "mining", name: "Copper Vein" });
  expect(await page.locator("#status-banner-container").textContent()).toContain("Copper Vein");
  await leave(player);
});

test("two accounts on one device keep records of their own", async () => {
  const player = await openGame();
  const { page } = player;
  const signOut = async () => {
    await openTab(page, "Account");
    await tapText(page, "Sign Out");
    await page.locator("#modal-container").getByRole("button", { name: "Sign Out" }).tap();
  };
  await enter(page, "Skip Tutorial", "Ada");
  await mineCopper(page);
  const { mining } = (await savedGame(page)).skills;
  await signOut();
  await enter(page, "Skip Tutorial", "Bo");
  expect((await savedGame(page)).skills.mining).toBe(0);
  await signOut();
  await openAccounts(page);
  await page.getByRole("button", { name: "Ada" }).tap();
  await expect.poll(async () => (await savedGame(page)).skills.mining).toBeGreaterThanOrEqual(mining);
  await leave(player);
});

test("a slow connection shows the player's language from the first moment", async () => {
  const player = await openKnownGame((game) => {
    game.lang = "fr";
  });
  const { page } = player;
  await page.route("**/*.js", async (route) => {
    const file = await route.fetch();
    if ((await file.text()).includes("Les Ruines Noyées")) await page.waitForTimeout(3000);
    await route.fulfill({ response: file });
  });
  await page.reload();
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  expect(await page.locator("#nav-bar").textContent()).toContain("Talents");
  await page.unrouteAll({ behavior: "wait" });
  await leave(player);
});

test.each(["index", "main"])("a connection that fails for the script %s only delays the game", async (name) => {
  const { page, context } = await openKnownGame();
  const script = `**/${name}-*.js`;
  await page.route(script, (route) => route.abort());
  await page.reload();
  await context.setOffline(true);
  await page.waitForTimeout(6000);
  expect(await page.locator("#loading-text").textContent()).toBe("INITIALIZING...");
  await page.unroute(script);
  await context.setOffline(false);
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await context.close();
});

test("a page whose pictures are gone starts anew with the version that has taken its place, once in ten minutes", async () => {
  const { page, context } = await openKnownGame();
  await page.clock.install();
  await signIn(page, "Ada");
  await agreeToTerms(page);
  const isPage = (url: URL): boolean => url.pathname === "/";
  const goOn = async () => page.unrouteAll({ behavior: "ignoreErrors" });
  await page.route("**/*.png", (route) => route.fulfill({ status: 404 }));
  await page.route(isPage, async (route) => {
    if (route.request().isNavigationRequest()) return route.continue();
    const now = await route.fetch();
    await route.fulfill({ response: now, body: (await now.text()).replaceAll("/index-", "/index-newer-") });
  });
  await page.route("**/index-newer-*", (route) => route.fulfill({ contentType: "text/javascript", body: "" }));
  let starts = 0;
  page.on("load", () => starts++);
  const startsAnew = page.waitForEvent("load");
  await openTab(page, "Map");
  await startsAnew;
  for (const later of [0, MINUTE_MS]) {
    await page.clock.fastForward(later);
    await openTab(page, "Map");
    await page.waitForTimeout(2000);
  }
  expect(starts).toBe(1);
  const startsAgain = page.waitForEvent("load");
  await page.clock.fastForward(10 * MINUTE_MS);
  await openTab(page, "Map");
  await startsAgain;
  await goOn();
  await context.close();
});

test("a game that starts anew stays while its server is in trouble", async () => {
  const { page, context } = await openGame();
  const address = new URL(page.url());
  let isBusy = true;
  await page.route(
    ({ pathname }) => pathname === address.pathname,
    (route) => (isBusy ? route.fulfill({ status: 503, body: "Busy" }) : route.fallback()),
  );
  const startsAnew = signIn(page, "Ada");
  await page.waitForResponse((answer) => answer.status() === 503);
  await page.waitForTimeout(1000);
  expect(await page.locator("#nav-bar").count()).toBe(1);
  isBusy = false;
  await startsAnew;
  await tapText(page, "Continue");
  await context.close();
});

test("a browser that the game is too new for is told so", async () => {
  const { page, context } = await openGame({
    prepare: (around) => around.addInitScript(() => Reflect.deleteProperty(window, "structuredClone")),
  });
  let starts = 0;
  page.on("load", () => starts++);
  await page.getByText("PLEASE UPDATE YOUR BROWSER").waitFor();
  await page.waitForTimeout(7000);
  expect(starts).toBe(0);
  await context.close();
});

test("a language chosen without a network comes with the next one", async () => {
  const { page, context } = await openKnownGame();
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await openTab(page, "Account");
  await context.setOffline(true);
  await tapText(page, "Français");
  await expect.poll(async () => (await savedGame(page)).lang).toBe("fr");
  expect(await page.locator("#nav-bar").textContent()).toContain("Skills");
  await context.setOffline(false);
  await expect.poll(() => page.locator("#nav-bar").textContent()).toContain("Talents");
  await context.close();
});

test("a save that can't be read is kept beside the new one", async () => {
  const player = await openGame({ storage: { quillfen_v2: "{broken" } });
  const { page, errors } = player;
  await enter(page, "Skip Tutorial");
  expect((await savedGame(page)).gold).toBe(175);
  expect(await page.evaluate(() => localStorage.getItem("quillfen_v2_bad"))).toBe("{broken");
  expect(errors.splice(0).join()).toContain("The save can't be read");
  await leave(player);
});

test("a build that is too old is stopped, with nothing above the reason", async () => {
  const versions = { appVersion: "99<img src=x>", minVersion: "99" };
  const player = await openGame({ storage: { quillfen_cloud: JSON.stringify(versions) } });
  const { page } = player;
  await page.clock.install();
  await page.getByText("Update required").waitFor();
  await page.clock.runFor(10_000);
  const onTop = await page.evaluate(() => document.elementFromPoint(innerWidth / 2, 5)?.id);
  expect([onTop, await page.locator(".update-version").textContent()]).toEqual(["update-banner", "v99<img src=x>"]);
  expect(await savedGame(page)).toEqual({});
  await leave(player);
});

test("every tab and skill page of a late game fits a small phone", async () => {
  const player = await openGame({ storage: { quillfen_v2: JSON.stringify(lateGame()) } });
  const { page } = player;
  await signIn(page, "Ada");
  await agreeToTerms(page);
  for (const tab of TABS) {
    await openTab(page, tab);
    expect(await fits(page), tab).toBe(true);
  }
  for (const skill of SKILL_IDS) {
    await page.locator(`.skill-tile[data-skill="${skill}"]`).tap();
    expect(await fits(page), skill).toBe(true);
    await openTab(page, "Skills");
  }
  await leave(player);
});
