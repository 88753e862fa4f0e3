/*
 * Fights through the real pages from prepared records: a boss win that opens the next zone, and a
 * defeat by the world boss while an ordinary fight waits. Progress is judged by the saved record,
 * which is polled while the page's clock is pushed on.
 */
import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import type { Game } from "../src/core/game";
import { getXPFor } from "../src/core/levels";
import { lateGame } from "./late-game";
import { agreeToTerms, aimAnew, leave, openKnownGame, openTab, savedGame, signIn, tapText, useBrowser } from "./play";

useBrowser();

/** Somebody who is ready for the first boss. */
function readyForBoss(game: Game): void {
  game.skills.attack = game.skills.strength = game.skills.defense = getXPFor(80);
  game.hp = game.maxHp = 500;
  game.gold = 5000;
}

async function fight(page: Page, monster: string): Promise<void> {
  await openTab(page, "Combat");
  await page.locator(".monster-item", { hasText: monster }).tap();
  await tapText(page, `Fight ${monster}`);
}

/** Lets the game run until its record is as it should be. */
const until = (page: Page, reached: (game: Game) => boolean) =>
  expect
    .poll(
      async () => {
        // Each look at the record first moves the page's time on by 600 ms, and with no pause
        // between looks, long fights pass quickly.
        await page.clock.runFor(600);
        return reached(await savedGame(page));
      },
      { interval: 0 },
    )
    .toBe(true);

test("who brings the first boss down can go on to the next zone, and fights on there after a reload", async () => {
  const player = await openKnownGame(readyForBoss);
  const { page } = player;
  // The clock is put in before signing in, so that the game's timers start on the one that the
  // test drives.
  await page.clock.install();
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await fight(page, "Goblin Chieftain");
  await until(page, (game) => game.bossesKilled.includes("meadow_boss"));
  await tapText(page, "Flee");
  expect(await savedGame(page)).toMatchObject({ fightTarget: null, sessionLoot: { kills: 0, startTime: null } });

  await openTab(page, "Map");
  await tapText(page, "Unlock Zone");
  await aimAnew(page);
  await page.locator("button[data-tap^=travelTo]").tap();
  await fight(page, "Giant Spider");
  await until(page, (game) => "Giant Spider" in game.killLog);
  // Taken after at least one spider kill, so there is a running session with a start time to
  // compare with after the reload.
  const before = (await savedGame(page)).sessionLoot;
  await page.reload();
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  // Between two monsters the name reads Walking, so either text is right.
  expect(await page.locator(".monster-display-name").textContent()).toMatch(/Giant Spider|Walking/);
  await until(page, ({ sessionLoot }) => sessionLoot.kills > before.kills);
  // More kills with the same start time mean that the old session went on; a new one would have
  // its own start.
  expect(await savedGame(page)).toMatchObject({ zone: "forest", sessionLoot: { startTime: before.startTime } });
  await leave(player);
});

test("who falls at Ashlyn's hand sees the blows and learns of the end, though the fight before goes on", async () => {
  // With 1070 health and no automatic eating, the player can be beaten before the attempt runs
  // out.
  const player = await openKnownGame((game) =>
    Object.assign(game, lateGame(), { hp: 1070, autoEat: false, zone: "meadow" }),
  );
  const { page } = player;
  await signIn(page, "Ada");
  await agreeToTerms(page);
  await fight(page, "Chicken");
  await openTab(page, "Map");
  await page.locator(".place", { hasText: "World Boss" }).first().getByRole("button", { name: "Enter" }).tap();
  await tapText(page, "Fight Ashlyn (2m)");
  await page.locator(".boss-card .fx").first().waitFor();
  await page.getByText("Ashlyn overwhelmed you. Your damage still counts.").waitFor();
  // The chicken fight from before the boss must be the target again without another tap.
  await until(page, ({ fightTarget }) => fightTarget === "chicken");
  await leave(player);
});
