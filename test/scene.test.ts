/*
 * Follows the animated stage on the skill pages: when it appears, how long the same element is
 * kept, when its animation ends and whether its code is fetched at all. The mining test moves a
 * paused clock by hand to count on exact moments; the others run in real time and therefore wait
 * or poll.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { getXPFor } from "../src/core/levels";
import { leave, openKnownGame, useBrowser } from "./play";

useBrowser();

const press = (page: Page, selector: string) => page.locator(selector).first().dispatchEvent("click");

test("a vein is mined on one stage, blow after blow, and another vein has another stage at once", async () => {
  const player = await openKnownGame((game) => {
    game.skills.mining = getXPFor(20);
  });
  const { page } = player;
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  await press(page, '.skill-tile[data-skill="mining"]');
  await page.locator("#ss-stage").waitFor();
  expect(await page.locator(".ss-run").count()).toBe(0);

  const vein = (name: string) => press(page, `.recipe-item:has-text("${name}")`);
  await vein("Copper Vein");
  const stage = page.locator("#ss-stage.ss-run");
  // A mark on the element itself: it lasts as long as this very element is kept, and a newly made
  // stage comes without it.
  await stage.evaluate((first: HTMLElement) => first.classList.add("first"));
  expect(await stage.getAttribute("data-item")).toBe("Copper Ore");
  // Runs on in half seconds until a blow has landed, for 10 seconds at most, since the moment is
  // not known beforehand.
  for (let i = 0; i < 20 && !(await page.locator("#ss-stage[data-hit-end]").count()); i++) await page.clock.runFor(500);
  await page.clock.runFor(300);
  expect(await page.locator(".ss-fx > *").count()).toBeGreaterThan(3);
  expect(await page.locator(".skp").innerText()).toContain("Copper Ore");
  await page.clock.runFor(9000);
  expect(await stage.getAttribute("class")).toContain("first");

  await vein("Iron Vein");
  // No time has been let run since the press, so the new stage must come from the press alone.
  expect(await stage.getAttribute("data-item")).toBe("Iron Ore");
  expect(await stage.getAttribute("class")).not.toContain("first");
  await leave(player);
});

test("what is being crafted stops to grow once the player looks at something else", async () => {
  const player = await openKnownGame((game) => Object.assign(game.inv, { Leather: 100 }));
  const { page } = player;
  await press(page, '.skill-tile[data-skill="crafting"]');
  await press(page, ".recipe-item[data-tap*=\"'Leather Hat'\"]");
  await press(page, '[data-tap^="craft("]');
  // The handle holds the animation itself, so its state can still be asked for once the element
  // has left the page.
  const product = await page.waitForFunction(() => document.querySelector(".ss-make")?.getAnimations()[0]);
  expect(await product.evaluate((growing) => growing?.playState)).toBe("running");
  await press(page, '#nav-bar [data-tap*="items"]');
  await page.locator("#items-tab").waitFor();
  await expect.poll(() => product.evaluate((growing) => growing?.playState)).toBe("idle");
  await leave(player);
});

test("who has switched scenes off gets neither their room nor their code", async () => {
  const player = await openKnownGame((game) => {
    game.skillEffects = false;
  });
  const { page } = player;
  const fetched: string[] = [];
  page.on("request", (request) => fetched.push(request.url()));
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await press(page, '.skill-tile[data-skill="mining"]');
  await press(page, ".recipe-item");
  // The tracker shows that work is under way, so a missing stage is not merely one that has yet to
  // come.
  await page.locator(".session-tracker").waitFor();
  expect(await page.locator("#skill-scene, #ss-stage").count()).toBe(0);
  expect(fetched.filter((url) => url.includes("player-"))).toEqual([]);
  await leave(player);
});

test("the page of a combat skill shows again and again what the skill does", async () => {
  const player = await openKnownGame();
  const { page } = player;
  await press(page, '.skill-tile[data-skill="ranged"]');
  const pieces = page.locator("#ss-demo .ss-fx > *");
  // One round could be a single showing; the second proves that the pieces come back after all of
  // them have gone.
  for (let i = 0; i < 2; i++) {
    await pieces.first().waitFor({ state: "attached" });
    await expect.poll(() => pieces.count()).toBe(0);
  }
  await leave(player);
});
