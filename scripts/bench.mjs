/**
 * How fast the built game is on a phone four times slower than this machine, with a late-game save, and how fast this
 * machine works off time away. Prints the figures beside what they should stay under; it measures and never fails.
 * A machine that others share may take twice as long for the same work a minute later, so that is measured too.
 */
import { execFileSync, spawnSync } from "node:child_process";
import { findBrowser, installPackages, main } from "./setup.mjs";

const SLOWDOWN = 4;
const TABS = ["combat", "items", "map", "tools", "shop", "skills"];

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

/** Draws a plain list outside the game and returns how long that took. */
function drawPlainList() {
  const frame = document.createElement("iframe");
  frame.style.cssText = "position:fixed;inset:0;width:400px;height:900px;opacity:0;pointer-events:none";
  document.body.append(frame);
  const { head, body } = frame.contentDocument;
  head.innerHTML = "<style>p{display:flex;gap:4px;padding:5px;border:1px solid;border-radius:8px}b{flex:1}</style>";
  const rows = Array.from({ length: 60 }, (_, i) => `<p><i></i><b>Row ${i}</b><span>${i * 37}</span></p>`);
  const draw = () => {
    body.innerHTML = rows.join("");
    body.getBoundingClientRect();
  };
  draw();
  const begin = performance.now();
  draw();
  const time = performance.now() - begin;
  frame.remove();
  return time;
}

/** What the plain list mostly took on the slow phone when the goals were last met. Other figures are brought to this pace. */
const PLAIN_LIST_MS = 8.7;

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
  const slowness = await inRounds(page, () => page.waitForTimeout(1000));
  return { spent: await page.evaluate(() => window.spent), slowness };
}

/** How long each opening of each tab takes. */
async function openTabs(page) {
  const openings = Object.fromEntries(TABS.map((tab) => [tab, []]));
  const slowness = await inRounds(page, async () => {
    for (const tab of TABS) {
      openings[tab].push(
        await page.evaluate((id) => {
          const begin = performance.now();
          document.querySelector(`.nav-btn[data-tab="${id}"]`).click();
          document.body.getBoundingClientRect();
          return performance.now() - begin;
        }, tab),
      );
    }
  });
  return { openings, slowness };
}

/** Takes figures in twenty rounds and tells how many times slower than usual the machine was meanwhile. */
async function inRounds(page, round) {
  const plainLists = [];
  for (let i = 0; i < 20; i++) {
    await round();
    plainLists.push(await page.evaluate(drawPlainList));
  }
  const slowness = usual(plainLists) / PLAIN_LIST_MS;
  console.log(`the machine takes ${slowness.toFixed(2)} times as long as usual, which is taken off below`);
  return slowness;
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

    const { openings, slowness } = await openTabs(page);
    // The first time a browser also looks up fonts for signs that it has not drawn before.
    for (const tab of TABS) row(`open the ${tab} tab again`, usual(openings[tab].slice(1)) / slowness, 30);
    const first = Math.max(...TABS.map((tab) => openings[tab][0])) / slowness;
    console.log(`${"the slowest first opening of a tab".padEnd(44)} ${first.toFixed(1).padStart(8)} ms`);

    await page.evaluate(() => document.querySelector('.skill-tile[data-skill="mining"]').click());
    await page.evaluate(() => document.querySelector(`.recipe-item[data-tap*="'Copper Vein'"]`).click());
    const mining = await settledTimers(page, slow);
    row("a second of mining keeps the phone busy", await busy(slow), 250);
    row("a skill tick that completes nothing", usual(mining.spent[100]) / mining.slowness, 1);
    row("a completion with its save and redraw", usual(mining.spent["100 saving"]) / mining.slowness, 8);

    await page.evaluate(() => document.querySelector('.nav-btn[data-tab="combat"]').click());
    await page.evaluate(() => document.querySelector(".monster-item").click());
    // The list scrolls to what was opened, and the start of the fight must scroll back from there.
    await page.waitForTimeout(1000);
    await page.evaluate(() => document.querySelector('[data-tut="fight-btn"]').click());
    const fight = await settledTimers(page, slow);
    row("a fight tick with its save", usual(fight.spent["600 saving"]) / fight.slowness, 8);
    row("a second of fighting keeps the phone busy", await busy(slow), 300);
    await page.evaluate(() => document.querySelector('.nav-btn[data-tab="items"]').click());
    await page.waitForTimeout(1000);
    row("and with the bag open", await busy(slow), 400);
  } finally {
    await browser.close();
    await server.close();
  }
});
