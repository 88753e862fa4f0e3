import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { getXPFor } from "../src/core/levels";
import { leave, openKnownGame, useBrowser } from "./play";

useBrowser();

/** Listens to what the page gives to its loudspeaker. */
function listen(): void {
  const contexts: { context: AudioContext; ear: AnalyserNode }[] = [];
  const connect = AudioNode.prototype.connect as (this: AudioNode, to: AudioNode) => AudioNode;
  AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
    const { context } = this;
    if (to === context.destination && context instanceof AudioContext) {
      const ear = context.createAnalyser();
      connect.call(this, ear);
      contexts.push({ context, ear });
    }
    return connect.call(this, to);
  } as AudioNode["connect"];
  Object.assign(window, {
    loudness: () =>
      contexts.reduce((most, { ear }) => {
        const samples = new Float32Array(ear.fftSize);
        ear.getFloatTimeDomainData(samples);
        return Math.max(most, ...samples.map(Math.abs));
      }, 0),
    soundState: () => contexts.map(({ context }) => context.state).join(),
  });
}

const ask = <T>(page: Page, what: "loudness" | "soundState") =>
  page.evaluate((name) => (window as unknown as Record<string, () => T>)[name]?.(), what);

const hears = (page: Page) => expect.poll(() => ask<number>(page, "loudness"), { interval: 20 }).toBeGreaterThan(0.01);

const press = (page: Page, selector: string) => page.locator(selector).first().dispatchEvent("click");

test("work and fights can be heard after the first tap, until the player has had enough", async () => {
  const player = await openKnownGame((game) => {
    game.skills.attack = game.skills.strength = game.skills.defense = getXPFor(80);
    game.hp = game.maxHp = 500;
  });
  const { page } = player;
  await page.evaluate(listen);
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await press(page, ".skill-tile[data-skill=mining]");
  expect(await ask<string>(page, "soundState")).toBe("");
  await page.touchscreen.tap(5, 5);
  await press(page, ".recipe-item");
  await hears(page);

  await press(page, ".nav-btn[data-tab=combat]");
  await press(page, ".monster-item");
  await press(page, "[data-tut=fight-btn]");
  await page.waitForTimeout(500);
  await hears(page);

  await press(page, ".nav-btn[data-tab=shop]");
  await press(page, "[data-tap^=toggleSfx]");
  await expect.poll(() => ask<string>(page, "soundState")).toBe("suspended");
  await leave(player);
});
