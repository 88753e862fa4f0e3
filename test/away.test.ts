import { expect, test } from "vitest";
import { enter, leave, openGame, useBrowser } from "./play";

useBrowser();

test("who cuts wood and looks away for two hours comes back to a covered page and then to the report", async () => {
  const player = await openGame();
  const { page } = player;
  await enter(page, "Skip Tutorial");
  await page.evaluate(() => {
    const seen = { hidden: false };
    Object.defineProperty(document, "visibilityState", { get: () => (seen.hidden ? "hidden" : "visible") });
    Object.assign(window, {
      look: (shown: boolean) => {
        seen.hidden = !shown;
        document.dispatchEvent(new Event("visibilitychange"));
      },
    });
  });
  const look = (shown: boolean) =>
    page.evaluate((yes) => (window as unknown as { look(s: boolean): void }).look(yes), shown);
  await page.getByText("Woodcutting").first().tap();
  await page.getByText("Tree", { exact: true }).last().tap();
  await page.waitForTimeout(500);
  await look(false);
  await page.waitForTimeout(500);
  // The device sleeps: its clock goes on, and nothing else does.
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 7_200_000;
  });
  await look(true);
  await page.getByText("Calculating loot...").waitFor();
  const report = page.locator("#offline-modal-host");
  await report.getByText("2h 0m").waitFor();
  expect(await report.innerText()).toMatch(/[23],\d{3}x Logs/);
  await leave(player);
});
