import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { afterAll, beforeAll, expect, inject } from "vitest";
import { VERSION } from "../src/content/version";
import { _freshDefaults, type Game } from "../src/core/game";

export interface Player {
  page: Page;
  context: BrowserContext;
  /** What the console has said that a player's console must not say. */
  errors: string[];
}

let browser: Browser;

/** Opens one browser for the tests of a file. */
export function useBrowser(): void {
  beforeAll(async () => {
    browser = await chromium.launch({
      executablePath: inject("browser"),
      args: ["--disable-background-networking", "--disable-sync"],
    });
  });
  afterAll(() => browser?.close());
}

export interface Start {
  width?: number;
  height?: number;
  /** Texts that the device's storage holds before the game starts. */
  storage?: Readonly<Record<string, string>>;
  /** Where another build is served. */
  address?: string;
  /** Puts what is around the page into place. */
  prepare?(context: BrowserContext): Promise<unknown>;
}

/** A phone with the game on it. */
export async function openGame(start: Start = {}): Promise<Player> {
  const { width = 360, height = 780, storage = {}, address = inject("address"), prepare } = start;
  const context = await browser.newContext({
    viewport: { width, height },
    hasTouch: true,
    isMobile: true,
    deviceScaleFactor: 2,
    locale: "en-GB",
  });
  await context.addInitScript(
    (texts) => {
      if (sessionStorage.getItem("seeded")) return;
      sessionStorage.setItem("seeded", "1");
      for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
    },
    { quillfen_seen_version: VERSION, ...storage },
  );
  await prepare?.(context);
  const page = await context.newPage();
  const errors: string[] = [];
  page.on("console", (line) => {
    // The browser itself complains when a test takes its network away.
    if (line.type() === "error" && !line.text().includes("ERR_INTERNET_DISCONNECTED")) errors.push(line.text());
  });
  page.on("pageerror", (error) => errors.push(String(error)));
  await page.goto(address);
  return { page, context, errors };
}

/** The game of somebody who knows it, with what a test needs. */
export function openKnownGame(change: (game: Game) => void = () => {}): Promise<Player> {
  const record = { ..._freshDefaults(), langPicked: true, hasSeenWelcome: true, tutorialDone: true };
  change(record);
  return openGame({ storage: { quillfen_v2: JSON.stringify(record) } });
}

/** Closes the game and checks that it said nothing bad. */
export async function leave({ context, errors }: Player): Promise<void> {
  await context.close();
  expect(errors).toEqual([]);
}

/** Taps in quick succession on nearly the same place count as one series, meant for what the first one hit: a pause ends it. */
export const aimAnew = (page: Page) => page.waitForTimeout(310);

export async function tapText(page: Page, text: string): Promise<void> {
  await aimAnew(page);
  await page.getByRole("button", { name: text, exact: true }).tap();
}

export const openTab = (page: Page, label: string) => page.locator("#nav-bar").getByText(label, { exact: true }).tap();

/** Opens the window in which local accounts are made and chosen. */
export const openAccounts = (page: Page) =>
  page.locator("#signin-banner").getByRole("button", { name: "Sign in with Google" }).tap();

/** Signs in with a new local account, with which the page starts anew. */
export async function signIn(page: Page, name: string): Promise<void> {
  await openAccounts(page);
  await page.getByPlaceholder("Name").fill(name);
  const startsAnew = page.waitForEvent("load");
  await tapText(page, "Create");
  await startsAnew;
}

export const agreeToTerms = (page: Page) => page.getByRole("button", { name: /agree to the Terms/ }).tap();

/** Signs a new player in and goes through the first dialogs; the last one asks about the tutorial. */
export async function enter(page: Page, answer: "Start Tutorial" | "Skip Tutorial", name = "Ada"): Promise<void> {
  await signIn(page, name);
  await tapText(page, "Continue");
  await agreeToTerms(page);
  await tapText(page, answer);
  await aimAnew(page);
}

/** Puts the page out of sight or back into it: a browser without a window never does. */
export const show = (page: Page, shown: boolean) =>
  page.evaluate(
    (state) => {
      Object.defineProperty(document, "visibilityState", { get: () => state, configurable: true });
      document.dispatchEvent(new Event("visibilitychange"));
    },
    shown ? "visible" : "hidden",
  );

/** The record as the device holds it, with what still waits for the page to be painted. */
export const savedGame = (page: Page) =>
  page.evaluate(() => {
    dispatchEvent(new Event("pageshow"));
    return JSON.parse(localStorage.getItem("quillfen_v2") ?? "{}");
  });

export async function mineCopper(page: Page): Promise<void> {
  await page.locator('.skill-tile[data-skill="mining"]').tap();
  await page.locator(`.recipe-item[data-tap*="'Copper Vein'"]`).tap();
  await expect.poll(async () => (await savedGame(page)).skills.mining).toBeGreaterThan(0);
}
