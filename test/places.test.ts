import { test } from "vitest";
import { enter, leave, openGame, openTab, tapText, useBrowser } from "./play";

useBrowser();

test("the pictures of the map and of the town are there", async () => {
  const player = await openGame();
  const { page } = player;
  await enter(page, "Skip Tutorial");
  await openTab(page, "Map");
  await page.waitForLoadState("networkidle");
  await tapText(page, "Enter City");
  await page.getByText("Supply Shop", { exact: true }).tap();
  await page.getByText("Limited Stock").waitFor();
  await page.waitForLoadState("networkidle");
  await leave(player);
});
