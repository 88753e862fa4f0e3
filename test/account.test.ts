/*
 * Walks one player through the account page: settings that outlive a reload, a reset of progress,
 * and the deletion of the account. The steps build on each other, since the reset has to remove
 * the look that was saved before it.
 */
import { expect, it } from "vitest";
import { enter, leave, openGame, openTab, savedGame, tapText, useBrowser } from "./play";

useBrowser();

it("keeps a player's settings, and lets them start over and leave for good", async () => {
  const player = await openGame();
  const { page } = player;
  await enter(page, "Skip Tutorial");
  await openTab(page, "Account");
  await page.getByText("Synced just now").waitFor();
  await tapText(page, "Protan");
  await tapText(page, "Female");
  // Without this wait the reload could come before the choice has taken effect.
  await page.locator(".pill.on", { hasText: "Female" }).waitFor();
  await page.reload();
  await openTab(page, "Account");
  expect(await savedGame(page)).toMatchObject({ colorblindMode: "protan", charLook: { sex: "f" } });
  expect(await page.locator("body").getAttribute("class")).toContain("cb-protan");

  await tapText(page, "Reset Progress");
  const wipe = page.locator("#final-nuke-btn");
  // The phrase counts only in capitals, so the button must still be disabled here.
  await page.locator("#final-nuke-input").fill("wipe everything");
  expect(await wipe.isDisabled()).toBe(true);
  await page.locator("#final-nuke-input").fill("WIPE EVERYTHING");
  await wipe.tap();
  await page.getByText("Game reset").waitFor();
  expect(await savedGame(page)).not.toHaveProperty("charLook");

  await openTab(page, "Account");
  await tapText(page, "Delete Account");
  await page.locator("#delete-account-input").fill("DELETE");
  await tapText(page, "Delete my account");
  // The first pass cancels at the choice of account and must leave the account in place; the
  // second goes through the same steps and picks Ada.
  for (const answer of ["Cancel", /Ada/]) {
    await page.locator("#delete-account-input-final").fill("DELETE");
    await tapText(page, "Delete forever");
    await page.locator(".account-window").getByRole("button", { name: answer }).tap();
    if (answer === "Cancel") await page.getByText("Could not delete the account").waitFor();
  }
  await page.getByText("Your account was deleted successfully.").waitFor();
  await leave(player);
});
