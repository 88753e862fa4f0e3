import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { leave, openKnownGame, type Player, useBrowser } from "./play";

useBrowser();

/** Somebody at work, with a clock that stands still unless it is told to go. */
async function work(...steps: string[]): Promise<Player> {
  const player = await openKnownGame();
  const { page } = player;
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  for (const step of steps) await press(page, step);
  return player;
}

const press = (page: Page, selector: string) => page.locator(selector).first().dispatchEvent("click");

/** What the top of the open skill page says and how far its bar is, without the time, which moves on only once a second. */
async function read(page: Page): Promise<(string | null)[]> {
  const text = await page.locator(".skp").innerText();
  const bar = await page.locator(".skp .bar > *").first().getAttribute("style");
  return [text.replace(/^\d+s$/m, ""), bar];
}

test("a skill's page that moved on with the work shows what a new drawing shows", async () => {
  const tile = '.skill-tile[data-skill="woodcutting"]';
  const player = await work(tile, ".recipe-item");
  const { page } = player;
  for (let i = 0; i < 12; i++) {
    await page.clock.runFor(2500);
    const shown = await read(page);
    for (const way of ['[data-tab="combat"]', '[data-tab="skills"]', tile]) await press(page, way);
    expect(await read(page)).toEqual(shown);
  }
  expect((await read(page))[0]).toContain("Gathered");
  await leave(player);
});

test("a fight that was drawn blow by blow looks as if it was drawn anew", async () => {
  const player = await work('[data-tab="combat"]', ".monster-item", '[data-tut="fight-btn"]');
  const { page } = player;
  const look = () =>
    page.locator("#combat-tab").evaluate((tab) => {
      const shown = tab.cloneNode(true) as Element;
      // Bars and loot that a browser has touched write the same in another way.
      for (const moved of shown.querySelectorAll("[style]"))
        moved.setAttribute("style", (moved as HTMLElement).style.cssText);
      for (const opened of shown.querySelectorAll(".monster-details, .session-tracker-time, .fx")) opened.remove();
      return shown.innerHTML.replaceAll(/\s+|aria-expanded="\w+"|\bactive\b/g, " ").replaceAll(/ +/g, " ");
    });
  for (let i = 0; i < 10; i++) {
    await page.clock.runFor(1700);
    await press(page, '[data-tab="combat"]');
    const shown = await look();
    for (const tab of ["map", "combat"]) await press(page, `[data-tab="${tab}"]`);
    expect(await look()).toBe(shown);
  }
  expect(Number(await page.locator('[data-figure="kills"]').innerText())).toBeGreaterThan(1);
  await leave(player);
});

test("what somebody has put into a host outlives every drawing", async () => {
  const player = await work('[data-tab="combat"]', ".monster-item", '[data-tut="fight-btn"]');
  const { page } = player;
  const fill = (host: string) =>
    page.locator(host).evaluate((place: HTMLElement) => {
      place.append(document.createElement("i"), "mine", document.createElement("b"));
      place.style.opacity = "0.5";
      place.classList.add("busy");
    });
  const look = (host: string) =>
    page.locator(host).evaluate(({ innerHTML, style, className }: HTMLElement) => {
      // What blows look like comes and goes beside it.
      return [innerHTML.replaceAll(/<i class="fx".*?<\/i>/gs, ""), style.opacity, className];
    });
  await fill("#combat-fx-arena");
  for (let i = 0; i < 5; i++) {
    await page.clock.runFor(3000);
    expect(await look("#combat-fx-arena")).toEqual(["<i></i>mine<b></b>", "0.5", "busy"]);
  }
  expect(Number(await page.locator('[data-figure="kills"]').innerText())).toBeGreaterThan(0);
  await leave(player);
});

test("pictures that could not be loaded stay out of sight when the page is drawn anew", async () => {
  const { context, page } = await work();
  await page.route("**/Assets/**", (route) => route.abort());
  await press(page, '.skill-tile[data-skill="mining"]');
  const missing = page.locator(".recipe-item .icon[hidden]").first();
  await missing.waitFor({ state: "attached" });
  expect(await missing.isVisible()).toBe(false);
  await press(page, ".recipe-item");
  await page.clock.runFor(5000);
  expect(await missing.isVisible()).toBe(false);
  await context.close();
});
