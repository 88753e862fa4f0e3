/*
 * Plays the way from sign-in to a later start, first in the phone's app with a scripted native
 * side, then in a plain browser whose requests are aborted, left hanging or answered with an
 * error. The two hooks set up a browser and a built game with local account and database servers,
 * which the tests share, while each test opens and closes a context of its own. Playwright tries
 * the newest matching route first, so what a test routes comes before the account route that
 * opening the game has put in place.
 */
import type { Page, Route } from "playwright-core";
import { expect, test } from "vitest";
import { openApp, openHosted, ROBIN, usePhone } from "./phone";
import { agreeToTerms, aimAnew, leave, tapText, useBrowser } from "./play";

useBrowser();
usePhone();

/**
 * `count` does not wait, so the loading screen has to be gone first: until then a missing banner
 * would prove nothing.
 */
async function startsSignedIn(page: Page): Promise<void> {
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  expect(await page.locator("#signin-banner").count()).toBe(0);
}

test("a new player signs in, works, looks away and starts again, and nothing asked of the phone leaves the game", async () => {
  // Used up from the front: the first login throws, which the bridge passes on as a refusal, and
  // the second gives ROBIN.
  const choices = [new Error("The player has closed the window"), ROBIN];
  const player = await openApp({
    // The question about it would come in between.
    "BatteryOptimization.isBatteryOptimizationEnabled": () => ({ enabled: false }),
    "SocialLogin.login": async () => {
      const choice = choices.shift();
      if (choice instanceof Error) throw choice;
      return choice;
    },
  });
  const { page, calls, look } = player;
  const asked = (name: string) => calls.filter((call) => call.name === name);
  await page.getByRole("button", { name: "Sign in with Google" }).tap();
  await page.getByText("Sign-in failed").waitFor();
  await tapText(page, "Sign in with Google");
  await tapText(page, "Continue");
  await agreeToTerms(page);
  await tapText(page, "Skip Tutorial");
  await aimAnew(page);
  await page.locator('.skill-tile[data-skill="woodcutting"]').tap();
  await page.locator(`.recipe-item[data-tap*="'Tree'"]`).tap();
  await aimAnew(page);
  await page.getByText("+ Set Goal").tap();
  await page.locator("#goalLvlInput").fill("20");
  await tapText(page, "Set");
  // Looks at the latest call only. The list must hold exactly one notice, and it is inexact
  // because the phone answers "denied" for exact alarms.
  await expect
    .poll(() => asked("LocalNotifications.schedule").at(-1)?.request)
    .toMatchObject({ notifications: [{ id: 1002, isExactNotification: false }] });
  for (const here of [false, true]) {
    const before = asked("LocalNotifications.cancel").length;
    await look(here);
    await expect.poll(() => asked("LocalNotifications.cancel").length).toBeGreaterThan(before);
  }
  expect(asked("SocialLogin.initialize")).toHaveLength(1);

  // The next start is in a lift.
  await page.context().route(/identitytoolkit|securetoken/, () => {});
  // The handler above neither answers nor aborts, so account requests hang and the start must
  // manage without them.
  await page.reload();
  await startsSignedIn(page);
  // `calls` lives in the test's process and so covers both starts. Listeners are not in it, since
  // `ask` returns before noting them.
  expect([...new Set(calls.map(({ name }) => name))].sort()).toEqual([
    "BatteryOptimization.isBatteryOptimizationEnabled",
    "LocalNotifications.cancel",
    "LocalNotifications.checkExactNotificationSetting",
    "LocalNotifications.checkPermissions",
    "LocalNotifications.schedule",
    "SocialLogin.initialize",
    "SocialLogin.login",
    "SocialLogin.refresh",
  ]);
  await leave(player);
});

// An aborted request fails at once, while an empty handler leaves it pending for good.
test.each([
  ["is blocked", (route: Route) => route.abort()],
  ["never comes", () => {}],
])("in a browser the game starts, once, when what the sign-in window needs %s", async (_, answer) => {
  const { page, context } = await openHosted(async (around) => {
    // Only on a phone does the client ask for it by itself.
    await around.addInitScript(() => Object.defineProperty(navigator, "userAgent", { value: "Android" }));
    await around.route(/apis\.google\.com/, answer);
  });
  // `goto` has already waited for the first load, so this counts further ones only, and 0 means
  // that the game started once.
  let starts = 0;
  page.on("load", () => starts++);
  await page.getByRole("button", { name: "Sign in with Google" }).waitFor({ timeout: 7000 });
  await page.waitForTimeout(7000);
  expect(starts).toBe(0);
  // `leave` would also check the console, where an aborted request shows up as an error.
  await context.close();
});

/** Google's script, as far as the sign-in window needs it. What the player chooses there arrives at `chosen`. */
const WINDOW = `
  const frame = {
    restyle: async () => {},
    ping: async (answer) => answer(),
    register: (_, hear) => { window.chosen = hear; },
    send: () => {},
  };
  window.gapi = {
    load: (_, { callback }) => callback(),
    iframes: { getContext: () => ({ open: (_, ready) => ready(frame) }) },
  };
  window[new URL(document.currentScript.src).searchParams.get("onload")]();`;

test("in a browser no request that fails once, and no busy service, keeps a player out", async () => {
  // Each call keeps its own countdown: with 2, the first and second requests are aborted and the
  // third falls through to older routes or the network.
  const failing = (times: number) => (route: Route) => (times-- > 0 ? route.abort() : route.fallback());
  const { page, context } = await openHosted(async (around) => {
    // The page asks for it early, and again when it is needed.
    await around.route(/online-cloud/, failing(2));
    await around.route(/apis\.google\.com/, (route) => route.fulfill({ contentType: "text/javascript", body: WINDOW }));
    await around.route(/^https:\/\/any\//, (route) => route.fulfill({ contentType: "text/html", body: "" }));
    await around.route(/v1\/projects/, failing(1));
  });
  // `chosen` exists once the page has registered with the stubbed frame; before that nobody would
  // hear the choice.
  await page.waitForFunction("window.chosen");
  await tapText(page, "Sign in with Google");
  await page.getByText("Sign-in failed").waitFor();
  const opens = page.waitForEvent("popup");
  await tapText(page, "Sign in with Google");
  // The answer has to carry the id of the attempt that opened this window, or it would not be
  // matched to it.
  const eventId = new URL((await opens).url()).searchParams.get("eventId");
  const authEvent = {
    type: "signInViaPopup",
    eventId,
    urlResponse: "any",
    sessionId: "any",
    postBody: "id_token=robin",
  };
  const startsAnew = page.waitForEvent("load");
  await page.evaluate(`chosen(${JSON.stringify({ authEvent })})`);
  await startsAnew;
  await startsSignedIn(page);

  // Without the header the page could not read the 503 and would see a mere network failure.
  const busy = { status: 503, json: { error: { message: "Busy" } }, headers: { "access-control-allow-origin": "*" } };
  await context.route(/identitytoolkit|securetoken/, (route) => route.fulfill(busy));
  await page.reload();
  await startsSignedIn(page);
  await context.close();
});
