import type { BrowserContext, Page } from "playwright-core";
import { expect, test } from "vitest";
import { aimAnew, enter, leave, openGame, savedGame, tapText, useBrowser } from "./play";

useBrowser();

const STEPS = 18;
/** More looks at the light than any step needs: a tutorial that leads nowhere ends the test. */
const MANY_LOOKS = 200;

interface Light {
  step: number;
  /** The middle of what is lit up, once it stands still. */
  at: { x: number; y: number } | null;
  /** The light is on the running action: there is nothing to do but wait. */
  waits: boolean;
}

/** What the tutorial shows now, or nothing when it is over. */
const light = (page: Page): Promise<Light | null> =>
  page.evaluate(async () => {
    const middle = () => {
      const { x, y, width, height } = document.querySelector(".tut-ring")?.getBoundingClientRect() ?? new DOMRect();
      return width ? { x: x + width / 2, y: y + height / 2 } : null;
    };
    const before = middle();
    await new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));
    const bubble = document.querySelector<HTMLElement>(".tut-bubble");
    if (!bubble) return null;
    const at = middle();
    const banner = document.getElementById("status-banner-container")?.getBoundingClientRect();
    return {
      step: Number(/Step (\d+)/.exec(bubble.textContent)?.[1]),
      at: before?.x === at?.x && before?.y === at?.y ? at : null,
      waits: at !== null && banner !== undefined && at.y > banner.top && at.y < banner.bottom,
    };
  });

/** Browsers that begin a smooth way anew whenever they are asked get nowhere when that is at every frame. */
const withoutSmoothWays = (context: BrowserContext) =>
  context.addInitScript(() => {
    const { scrollIntoView } = Element.prototype;
    Element.prototype.scrollIntoView = function (how) {
      if (typeof how !== "object" || how.behavior !== "smooth") scrollIntoView.call(this, how);
    };
  });

test("who taps what the tutorial lights up gets from the first ore to the first fight", async () => {
  const player = await openGame({ prepare: withoutSmoothWays });
  const { page } = player;
  await page.clock.install();
  await enter(page, "Start Tutorial");
  await page.locator("#tut-overlay").waitFor();
  const looks = new Map<number, number>();
  let restarted = false;
  for (let shown = await light(page); shown; shown = await light(page)) {
    const look = (looks.get(shown.step) ?? 0) + 1;
    looks.set(shown.step, look);
    expect(look, `the light leads on from step ${shown.step}`).toBeLessThan(MANY_LOOKS);
    if (shown.step === 6 && !restarted) {
      // The phone has closed the game; the tutorial leads back to the smithy.
      restarted = true;
      await page.reload();
      await page.locator("#tut-overlay").waitFor();
    } else if (shown.step === 7 && look === 1) {
      // A slip has opened another recipe, which would use up the bars: nothing is lit up there.
      await page.locator(".recipe-item", { hasText: "Copper Sword" }).dispatchEvent("click");
      await page.locator("#tut-overlay").waitFor({ state: "hidden" });
      await tapText(page, "Cancel");
      await aimAnew(page);
    } else if (shown.waits) await page.clock.fastForward(500);
    else if (shown.at) {
      await page.touchscreen.tap(shown.at.x, shown.at.y);
      await aimAnew(page);
    }
  }
  // The overview is open from the start, which is all that the first step asks for.
  expect([...looks.keys()]).toEqual(Array.from({ length: STEPS - 1 }, (_, i) => i + 2));
  const game = await savedGame(page);
  expect(game).toMatchObject({ tutorialDone: true, equip: { weapon: "Copper Blade" }, fightTarget: "chicken" });
  expect(game.inv["Cooked Minnow"]).toBeGreaterThan(0);
  await leave(player);
});
