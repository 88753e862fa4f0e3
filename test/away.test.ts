/*
 * Plays out an absence of two hours by moving the page's clock, once with the page hidden before
 * the jump and once after it. Both orders must end in the same report.
 */
import { expect, test } from "vitest";
import { enter, leave, openGame, show, useBrowser } from "./play";

useBrowser();

test.each(["before the device sleeps", "after that"])(
  "who cuts wood and looks away for two hours, which the page hears %s, comes back to a covered page and then to the report",
  async (heard) => {
    const player = await openGame();
    const { page } = player;
    await enter(page, "Skip Tutorial");
    await page.getByText("Woodcutting").first().tap();
    await page.getByText("Tree", { exact: true }).last().tap();
    await page.waitForTimeout(500);
    const isLate = heard === "after that";
    if (!isLate) await show(page, false);
    await page.waitForTimeout(500);
    // The device sleeps: its clock goes on, and nothing else does.
    await page.evaluate(() => {
      // The real function is kept first, as the replacement calls it. Only Date.now jumps, by
      // 7,200,000 ms or two hours; timers run on as before.
      const { now } = Date;
      Date.now = () => now() + 7_200_000;
    });
    if (isLate) await show(page, false);
    await show(page, true);
    await page.getByText("Calculating loot...").waitFor();
    const report = page.locator("#offline-modal-host");
    await report.getByText("2h 0m").waitFor();
    expect(await report.innerText()).toMatch(/[23],\d{3}x Logs/);
    await leave(player);
  },
);
