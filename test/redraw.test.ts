/*
 * Checks that a page updated piece by piece equals one drawn from scratch, and that drawing spares
 * what others have put into it. The tests drive Playwright's clock by hand, so nothing moves
 * between two readings that are compared. Most steps follow one pattern: let time run, read, force
 * a new drawing, read again.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { getXPFor } from "../src/core/levels";
import { leave, openKnownGame, type Player, savedGame, useBrowser } from "./play";

useBrowser();

/** Somebody at work, with a clock that stands still unless it is told to go. */
async function work(...steps: string[]): Promise<Player> {
  const player = await openKnownGame();
  const { page } = player;
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await page.clock.install();
  // The clock can only be paused at a time still ahead of it, hence the extra second.
  await page.clock.pauseAt(Date.now() + 1000);
  for (const step of steps) await press(page, step);
  return player;
}

/**
 * Sends a bare click without a touch, so it needs neither a visible target nor the pause that ends
 * a series of taps.
 */
const press = (page: Page, selector: string) => page.locator(selector).first().dispatchEvent("click");

/** What the top of the open skill page says and how far its bar is, without the time, which moves on only once a second. */
async function read(page: Page): Promise<(string | null)[]> {
  const text = await page.locator(".skp").innerText();
  const bar = await page.locator(".skp .bar > *").first().getAttribute("style");
  // Drops the first line that is nothing but seconds: "Oak", "3s", "Gathered" keeps an empty line
  // in the middle.
  return [text.replace(/^\d+s$/m, ""), bar];
}

test("a skill's page that moved on with the work shows what a new drawing shows", async () => {
  const tile = '.skill-tile[data-skill="woodcutting"]';
  const player = await work(tile, ".recipe-item");
  const { page } = player;
  for (let i = 0; i < 12; i++) {
    await page.clock.runFor(2500);
    const shown = await read(page);
    // Going to another tab and back makes the page draw the skill anew, while the clock stands
    // still.
    for (const way of ['[data-tab="combat"]', '[data-tab="skills"]', tile]) await press(page, way);
    expect(await read(page)).toEqual(shown);
  }
  // Makes sure that work was done in those 30 seconds; an idle page would pass the comparisons
  // too.
  expect((await read(page))[0]).toContain("Gathered");
  await leave(player);
});

/** The same chances at every run. */
function foreseeable(): void {
  // The function is sent to the page as text, so it may use nothing from outside itself. It begins
  // at 7 with every load: 7 * 48271 = 337897, which gives about 0.000157. The seed never becomes
  // 0, so results stay between 0 and 1.
  let seed = 7;
  const next = (): number => {
    seed = (seed * 48271) % 2147483647;
    return seed / 2147483647;
  };
  Math.random = next;
  crypto.getRandomValues = (numbers) => {
    if (numbers instanceof Uint32Array) for (let i = 0; i < numbers.length; i++) numbers[i] = next() * 2 ** 32;
    return numbers;
  };
}

/** What the page says, and what it says after every part of it has been emptied and drawn again at the same moment. */
const drawTwice = (page: Page) =>
  page.evaluate(async () => {
    const PLACES = "#main section, #status-banner-container, #hp-section, #gold-stat, #kills-stat";
    const places = () => [...document.querySelectorAll(PLACES)];
    const read = () =>
      places().flatMap((place) => {
        // Works on a copy, so that taking out the timed parts leaves the page itself alone.
        const shown = place.cloneNode(true) as Element;
        // These follow the time, and are written when there is something else to write.
        for (const timed of shown.querySelectorAll(
          "[data-figure$=hr], .session-tracker-time, .session-fact, .info-line, .fx, .damage-num, .loot-popup",
        ))
          timed.remove();
        // Makes the browser write the style out again, so that two spellings of the same style
        // compare as equal.
        for (const moved of shown.querySelectorAll<HTMLElement>("[style]")) moved.style.cssText += "";
        // Cut before every tag, so that a failed comparison points to the piece that differs.
        return shown.innerHTML.replaceAll(/\s+/g, " ").split(/(?=<)/);
      });
    const before = read();
    for (const place of places()) place.replaceChildren();
    const button = document.createElement("button");
    button.dataset.tap = "toggleSwitch('fxText')";
    document.body.append(button);
    // Two presses, so that the switch ends where it began.
    button.click();
    button.click();
    button.remove();
    // Lets drawing that was put off to a microtask happen, while no timer can run in between.
    await Promise.resolve();
    return [before, read()];
  });

test("whatever the player does, the page shows what a new drawing of it shows", async () => {
  const player = await openKnownGame((game) => {
    game.skills.attack = game.skills.strength = game.skills.ranged = getXPFor(30);
    Object.assign(game.inv, { Shrimp: 30 });
    // The better arrows last for a few shots.
    Object.assign(game.equip, { weapon: "Short Bow", shield: null, ammo: "Iron Arrows" });
    Object.assign(game.itemRarities, { "Iron Arrows": { 1: 12 }, "Copper Arrows": { 1: 200 } });
    game.autoEat = true;
  });
  const { page, context } = player;
  await context.addInitScript(foreseeable);
  await page.clock.install({ time: Date.parse("2026-05-05T12:00Z") });
  // Scripts added to a context run only in documents loaded afterwards, so the foreseeable chances
  // need this reload.
  await page.reload();
  await page.clock.runFor(5000);
  const random = (below: number): number => {
    // Gives a whole number from 0 to `below` - 1. The first draw is 11 * 48271 = 530981, and
    // 530981 % 16 = 5 picks the combat tab.
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  let seed = 11;
  const kinds = [
    ".monster-item",
    '[data-tut="fight-btn"]',
    ".combat-switch",
    ".fold-btn",
    "[data-loot-toggle]",
    '[data-tab="combat"]',
    '[data-tab="map"]',
    ".flee-btn",
  ];
  for (let step = 0; step < 40; step++) {
    if (step % 10 === 0)
      for (const way of ['[data-tab="combat"]', ".monster-item", '[data-tut="fight-btn"]']) await press(page, way);
    // Drawn from twice the length, so that about half the steps find no kind and only let time
    // pass.
    const kind = kinds[random(kinds.length * 2)];
    const found = kind ? page.locator(kind) : null;
    const count = (await found?.count()) ?? 0;
    // Skipped when nothing is found, as a remainder by 0 would be no number.
    if (count) await found?.nth(random(count)).dispatchEvent("click");
    await page.clock.runFor(random(3000));
    const [shown, anew] = await drawTwice(page);
    expect(shown, `step ${step}, ${kind}`).toEqual(anew);
  }
  expect((await savedGame(page)).kills).toBeGreaterThan(3);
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
  await page.route("**/Assets*/**", (route) => route.abort());
  await press(page, '.skill-tile[data-skill="mining"]');
  const missing = page.locator(".recipe-item .icon[hidden]").first();
  // A hidden element never becomes visible, which is what `waitFor` expects by default.
  await missing.waitFor({ state: "attached" });
  expect(await missing.isVisible()).toBe(false);
  await press(page, ".recipe-item");
  await page.clock.runFor(5000);
  expect(await missing.isVisible()).toBe(false);
  await context.close();
});
