import type { Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import { POTIONS } from "../src/content/potions";
import type { Game } from "../src/core/game";
import { lateGame } from "./late-game";
import {
  agreeToTerms,
  aimAnew,
  leave,
  openKnownGame,
  openTab,
  type Player,
  savedGame,
  show,
  signIn,
  tapText,
  useBrowser,
} from "./play";

useBrowser();

/** Somebody who knows the game, with what a test needs. */
async function play(change: (game: Game) => void): Promise<Player> {
  const player = await openKnownGame(change);
  await signIn(player.page, "Ada");
  return player;
}

/** Taps the place of a control a few times, as fast as a finger can, whatever comes to lie there. */
async function tapAgain(page: Page, control: Locator, times = 2): Promise<void> {
  // A window must stand still before it is measured.
  await control.tap({ trial: true });
  const { x, y, width, height } = (await control.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  for (let i = 0; i < times; i++) await page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.waitForTimeout(400);
}

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true }).first();

test("who taps Flee twice changes nothing in what moves up under the finger", async () => {
  const player = await play(() => {});
  const { page } = player;
  await agreeToTerms(page);
  await openTab(page, "Combat");
  await page.locator(".monster-item").first().tap();
  await tapText(page, "Fight Chicken");
  const before = await savedGame(page);
  await tapAgain(page, button(page, "Flee"));
  expect(await savedGame(page)).toMatchObject({
    fightTarget: null,
    autoEat: before.autoEat,
    autoFight: before.autoFight,
    combatCtlFold: before.combatCtlFold,
  });
  await leave(player);
});

test("who reaches for Flee as the deadly blow falls still reads what has happened", async () => {
  const player = await play((game) => Object.assign(game, { hp: 1, autoEat: false }));
  const { page } = player;
  await agreeToTerms(page);
  await openTab(page, "Combat");
  await page.locator(".monster-item").last().tap();
  await page.evaluate(() => {
    // The finger comes down in the moment in which the report does.
    new MutationObserver((_, watch) => {
      const beside = document.querySelector(".modal-overlay");
      if (!beside) return;
      watch.disconnect();
      for (const type of ["pointerdown", "click"])
        beside.dispatchEvent(new PointerEvent(type, { bubbles: true, cancelable: true, detail: 1 }));
    }).observe(document.body, { childList: true, subtree: true });
  });
  await tapText(page, "Fight Goblin Chieftain");
  const report = page.locator(".modal-overlay");
  await report.waitFor();
  await page.waitForTimeout(400);
  expect(await report.count()).toBe(1);
  await page.touchscreen.tap(5, 5);
  await expect.poll(() => report.count()).toBe(0);
  await leave(player);
});

test("who taps Change twice chooses nothing in the list that opens", async () => {
  const player = await play((game) => {
    game.skills.attack = game.skills.strength = 1e7;
    for (const metal of ["Copper", "Iron", "Steel", "Cobalt", "Titanium", "Mythril"])
      for (const blade of ["Sword", "Blade"])
        Object.assign(game.itemRarities, { [`${metal} ${blade}`]: { "1": 1, "2": 1, "3": 1 } });
  });
  const { page } = player;
  await agreeToTerms(page);
  await openTab(page, "Items");
  await page.locator("[data-tap^=\"showEquipDetails('weapon'\"]").tap();
  await tapAgain(page, button(page, "Change"));
  expect((await savedGame(page)).equip.weapon).toBe("Copper Sword");
  expect(await page.locator("#equip-picker").count()).toBe(1);
  await leave(player);
});

test("who agrees to the terms with two taps is still asked about the tutorial", async () => {
  const player = await play((game) => {
    game.hasSeenWelcome = game.langPicked = game.tutorialDone = false;
  });
  const { page } = player;
  await tapText(page, "Continue");
  await tapAgain(page, button(page, /agree to the Terms/));
  expect(await page.locator("#welcome-modal").count()).toBe(1);
  await leave(player);
});

test("quick taps on one button all count, one tap while the page hangs counts once, and holding it goes on", async () => {
  const player = await play((game) => {
    Object.assign(game.inv, { "Attack Potion": 100 });
    game.openInvSections = { Potions: true };
  });
  const { page } = player;
  await agreeToTerms(page);
  await openTab(page, "Combat");
  await tapAgain(page, button(page, /^Autoeat/), 3);
  expect((await savedGame(page)).autoEat).toBe(false);

  await openTab(page, "Items");
  const drink = page.locator('[data-item="Attack Potion"] [data-hold]').first();
  // It must stand still before it is measured.
  await drink.tap({ trial: true });
  const { x, y } = (await drink.boundingBox()) ?? { x: 0, y: 0 };
  await page.evaluate(() => {
    const hang = () => {
      const end = performance.now() + 1500;
      while (performance.now() < end);
    };
    document.addEventListener("touchend", hang, { once: true });
  });
  await page.touchscreen.tap(x + 10, y + 10);
  await page.waitForTimeout(1000);
  expect((await savedGame(page)).inv["Attack Potion"]).toBe(99);

  const finger = await player.context.newCDPSession(page);
  await finger.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints: [{ x: x + 10, y: y + 10 }] });
  await expect.poll(async () => (await savedGame(page)).inv["Attack Potion"]).toBeLessThan(98);
  await finger.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await leave(player);
});

test("a finger that stops a moving list uses nothing of what it rests on, and nobody holds what is out of sight", async () => {
  const player = await play((game) => {
    for (const potion of Object.keys(POTIONS)) Object.assign(game.inv, { [potion]: 100 });
    game.openInvSections = { Potions: true };
  });
  const { page, context } = player;
  await agreeToTerms(page);
  await openTab(page, "Items");
  const use = page.locator("[data-item] [data-hold]").nth(5);
  await use.scrollIntoViewIfNeeded();
  const { x = 0, y = 0 } = (await use.boundingBox()) ?? {};
  const finger = await context.newCDPSession(page);
  const touch = (type: "touchStart" | "touchEnd") =>
    finger.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: type === "touchStart" ? [{ x: x + 10, y: y + 10 }] : [],
    });
  const potions = async () =>
    Object.entries<number>((await savedGame(page)).inv).reduce(
      (sum, [name, count]) => sum + (name in POTIONS ? count : 0),
      0,
    );
  const held = await potions();
  await page.evaluate(() => {
    const glide = () => document.getElementById("main")?.dispatchEvent(new Event("scroll"));
    document.addEventListener("pointerdown", glide, { once: true });
  });
  await touch("touchStart");
  await page.waitForTimeout(700);
  expect(await potions()).toBe(held);
  await touch("touchEnd");

  await page.waitForTimeout(1000);
  await touch("touchStart");
  await expect.poll(potions).toBeLessThan(held);
  await show(page, false);
  const left = await potions();
  await page.waitForTimeout(700);
  expect(await potions()).toBe(left);
  await leave(player);
});

test("who begins work keeps the row under the finger", async () => {
  const player = await play((game) => {
    // A scene that begins would be shown instead.
    game.skillEffects = false;
  });
  const { page } = player;
  await agreeToTerms(page);
  await page.locator('[data-skill="mining"]').tap();
  const row = (name: string) => page.locator(".recipe-item", { hasText: name });
  const before = await row("Copper Vein").boundingBox();
  await row("Copper Vein").tap();
  await page.locator(".status-banner").waitFor();
  const after = await row("Copper Vein").boundingBox();
  expect(Math.abs((after?.y ?? 0) - (before?.y ?? 0))).toBeLessThan(2);
  await leave(player);
});

test("who comes back from a shop is where they were, on a skill's page and in a long bag", async () => {
  const candyEnds = Date.now() + 10_000;
  const player = await play((game) =>
    Object.assign(game, lateGame(), {
      openInvSections: { Materials: true, Tools: true },
      activeEffects: [{ name: "Small Gathering Candy", candy: "gather", value: 0.1, expiresAt: candyEnds }],
    }),
  );
  const { page } = player;
  await agreeToTerms(page);
  const main = page.locator("#main");
  const topOf = (part: Locator) => part.evaluate((element) => Math.round(element.getBoundingClientRect().top));
  const tapCalmly = async (call: string) => {
    await aimAnew(page);
    await page.locator(`[data-tap^=${call}]`).last().tap();
  };
  const comeBack = async (part: Locator, ...way: string[]) => {
    const before = await topOf(part);
    for (const step of way) await tapCalmly(step);
    // What the page showed of the candy is gone then.
    await page.waitForTimeout(candyEnds - Date.now());
    await tapCalmly("backFromShop");
    await aimAnew(page);
    await expect.poll(async () => Math.abs((await topOf(part)) - before)).toBeLessThan(2);
  };
  await page.locator('[data-skill="mining"]').tap();
  for (const scrolled of [130, 60, 170]) {
    await main.evaluate((element, top) => element.scrollTo(0, top), scrolled);
    await comeBack(main.locator("> *"), "openPetSlot", "goToPetShop");
  }
  await openTab(page, "Items");
  const way = page.locator("[data-tap^=goToItemsToolShop]").last();
  // Rows that the player has passed have their own heights.
  while ((await topOf(way)) > 600) await main.evaluate((element) => element.scrollBy(0, 400));
  await comeBack(way, "goToItemsToolShop");
  await leave(player);
});

test("a tap on a notice only takes it away", async () => {
  const player = await play(() => {});
  const { page } = player;
  await agreeToTerms(page);
  await openTab(page, "Items");
  // At the top of the screen, so that the notice comes to lie on the slots below.
  await page.locator('[data-tut="equip-melee"]').evaluate((button) => button.scrollIntoView());
  await page.locator('[data-tut="equip-melee"]').tap();
  const notice = page.locator(".notification");
  const { x, y, width, height } = (await notice.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const lies = await page.evaluate(
    ([left, top]) =>
      document.elementsFromPoint(left ?? 0, top ?? 0).some((element) => element.matches("main [data-tap]")),
    [x + width / 3, y + height / 2],
  );
  expect(lies).toBe(true);
  const before = await page.locator("#main").innerText();
  await page.touchscreen.tap(x + width / 3, y + height / 2);
  await expect.poll(() => notice.count()).toBe(0);
  expect(await page.locator("#modal-container").innerText()).toBe("");
  expect(await page.locator("#main").innerText()).toBe(before);
  await leave(player);
});
