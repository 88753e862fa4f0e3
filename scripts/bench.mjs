/**
 * How fast the built game is on a phone four times slower than this machine, with a late-game save, and how fast this
 * machine works off time away. Prints the figures beside what they should stay under; it measures and never fails.
 */
import { execFileSync, spawnSync } from "node:child_process";
import { findBrowser, installPackages, main } from "./setup.mjs";

const SLOWDOWN = 4;

/** Notes in the page how long every timer's work takes, by its interval, and apart from the rest the work that saves. */
function watchTimers() {
  const spent = {};
  let saved = false;
  const write = Storage.prototype.setItem;
  Storage.prototype.setItem = function (key, text) {
    saved ||= key === "quillfen_v2";
    write.call(this, key, text);
  };
  const real = window.setInterval;
  window.setInterval = (work, ms, ...rest) =>
    real(() => {
      saved = false;
      const start = performance.now();
      work(...rest);
      const time = performance.now() - start;
      const kind = saved ? `${ms} saving` : ms;
      spent[kind] ??= [];
      spent[kind].push(time);
    }, ms);
  window.spent = spent;
}

/** What a run takes when the machine is not busy with other things as well, which only ever adds. */
const usual = (times) => [...times].sort((a, b) => a - b)[Math.floor(times.length / 5)] ?? Number.NaN;

/**
 * How long each timer's work takes on the slow phone once it has gone on for a while. Players work for hours, and a
 * browser compiles well only what it has run often: the first seconds take half as long again.
 */
async function settledTimers(page, session) {
  await session.send("Emulation.setCPUThrottlingRate", { rate: 1 });
  await page.waitForTimeout(60_000);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  await page.evaluate(() => {
    for (const kind in window.spent) delete window.spent[kind];
  });
  await page.waitForTimeout(20_000);
  return page.evaluate(() => window.spent);
}

const row = (what, ms, limit) =>
  console.log(`${what.padEnd(44)} ${ms.toFixed(1).padStart(8)} ms   should stay under ${limit} ms`);

/** Milliseconds of every second that the page's thread works, also for the browser itself: what moves on the screen counts. */
async function busy(session) {
  const seconds = 5;
  const worked = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "TaskDuration").value * 1000;
  };
  const before = await worked();
  await new Promise((resolve) => setTimeout(resolve, seconds * 1000));
  return ((await worked()) - before) / seconds;
}

await main(async () => {
  installPackages();
  const executablePath = findBrowser();
  for (const [command, ...args] of [
    ["tsx", "pictures/paint.ts"],
    ["vite", "build", "--logLevel", "error"],
  ]) {
    if (spawnSync("npx", ["--no-install", command, ...args], { stdio: "inherit" }).status !== 0) return;
  }
  execFileSync("npx", ["--no-install", "tsx", "scripts/bench-away.ts"], { stdio: "inherit" });
  const save = execFileSync("npx", ["--no-install", "tsx", "scripts/late-save.ts"], { encoding: "utf8" });
  const { preview } = await import("vite");
  const { chromium } = await import("playwright-core");
  const server = await preview({ preview: { port: 0, host: "127.0.0.1" }, logLevel: "error" });
  const browser = await chromium.launch({ executablePath });
  try {
    const context = await browser.newContext({ viewport: { width: 412, height: 915 }, hasTouch: true, isMobile: true });
    await context.addInitScript(watchTimers);
    await context.addInitScript(
      (text) => localStorage.getItem("quillfen_v2") ?? localStorage.setItem("quillfen_v2", text),
      save,
    );
    const page = await context.newPage();
    const address = server.resolvedUrls.local[0];
    await page.goto(address);
    await page.locator("#signin-banner button").first().tap();
    await page.getByPlaceholder("Name").fill("Bench");
    await page.getByRole("button", { name: "Create" }).tap();
    await page.waitForTimeout(3000);

    const slow = await context.newCDPSession(page);
    await slow.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
    await slow.send("Performance.enable");
    await page.reload();
    // The game can be played as soon as the loading screen lets taps through; it fades a little longer.
    const playing = await page.waitForFunction(() => {
      const cover = document.getElementById("loading-screen");
      return (!cover || cover.style.pointerEvents === "none") && performance.now();
    });
    const paint = () => performance.getEntriesByName("first-contentful-paint")[0]?.startTime ?? Number.NaN;
    row("first paint", await page.evaluate(paint), 500);
    row("playing", await playing.jsonValue(), 1000);
    await page.locator("#loading-screen").waitFor({ state: "detached" });

    const tabs = ["combat", "items", "map", "tools", "shop", "skills"];
    const openings = Object.fromEntries(tabs.map((tab) => [tab, []]));
    for (let round = 0; round < 20; round++) {
      for (const tab of tabs) {
        openings[tab].push(
          await page.evaluate((id) => {
            const begin = performance.now();
            document.querySelector(`.nav-btn[data-tab="${id}"]`).click();
            document.body.getBoundingClientRect();
            return performance.now() - begin;
          }, tab),
        );
      }
    }
    // The first time a browser also looks up fonts for signs that it has not drawn before.
    for (const tab of tabs) row(`open the ${tab} tab again`, usual(openings[tab].slice(1)), 30);
    const first = Math.max(...tabs.map((tab) => openings[tab][0]));
    console.log(`${"the slowest first opening of a tab".padEnd(44)} ${first.toFixed(1).padStart(8)} ms`);

    await page.evaluate(() => document.querySelector('.skill-tile[data-skill="mining"]').click());
    await page.evaluate(() => document.querySelector(`.recipe-item[data-tap*="'Copper Vein'"]`).click());
    const mining = await settledTimers(page, slow);
    row("a second of mining keeps the phone busy", await busy(slow), 250);
    row("a skill tick that completes nothing", usual(mining[100]), 1);
    row("a completion with its save and redraw", usual(mining["100 saving"]), 8);

    await page.evaluate(() => document.querySelector('.nav-btn[data-tab="combat"]').click());
    await page.evaluate(() => document.querySelector(".monster-item").click());
    // The list scrolls to what was opened, and the start of the fight must scroll back from there.
    await page.waitForTimeout(1000);
    await page.evaluate(() => document.querySelector('[data-tut="fight-btn"]').click());
    row("a fight tick with its save", usual((await settledTimers(page, slow))["600 saving"]), 8);
    row("a second of fighting keeps the phone busy", await busy(slow), 300);
    await page.evaluate(() => document.querySelector('.nav-btn[data-tab="items"]').click());
    await page.waitForTimeout(1000);
    row("and with the bag open", await busy(slow), 400);
  } finally {
    await browser.close();
    await server.close();
  }
});
