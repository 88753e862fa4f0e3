/**
 * What a player feels on a phone four times slower than this machine, with a late-game save: how long it takes from a tap
 * until everything is drawn and painted, and how long the game's thread works for a blow or a completion with all that they
 * cause. Prints the median and the slowest twentieth; it measures and never fails.
 *
 *   npm run bench                  this build
 *   npm run bench -- main          this build and that of another commit, in turns, so that a busy machine slows both
 */
import { execFileSync, spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { findBrowser, installPackages, main } from "./setup.mjs";

const SLOWDOWN = 4;
const TABS = ["combat", "items", "map", "tools", "shop", "skills"];
const ROUNDS = 20;
const WORK_MS = 40_000;
/** A build of its own, with the cloud that lives in the browser, whatever the installation's settings say. */
const BUILD = "test-results/bench";
/** What the browser notes of its threads: their tasks, and the mark by which the page's time is found again. */
const TRACED = ["disabled-by-default-devtools.timeline", "blink.user_timing"];
const ZERO = "bench-zero";

/**
 * Notes in the page when each turn began in which the record was saved, and when all that it caused was painted and
 * written. That takes two frames: effects and gains begin once the page has said what happened.
 */
function watchWork() {
  window.spans = [];
  let written = null;
  const idle = window.requestIdleCallback;
  window.requestIdleCallback = (run, options) => {
    written = new Promise((done) => {
      idle((deadline) => {
        run(deadline);
        done();
      }, options);
    });
  };
  const painted = () =>
    new Promise((done) => {
      // A message comes after the frame has been painted.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => {
        port1.close();
        done();
      };
      requestAnimationFrame(() => port2.postMessage(null));
    });
  const real = window.setInterval;
  window.setInterval = (run, ms, ...rest) =>
    real(async () => {
      written = null;
      const from = performance.now();
      run(...rest);
      if (!written) return;
      await Promise.all([written, painted().then(painted)]);
      window.spans.push([from, performance.now()]);
    }, ms);
}

/** Taps a tab and waits until nothing changes on the page any more. Gives the time until the last change was painted. */
function openTab(tab) {
  return new Promise((done) => {
    const begin = performance.now();
    let last = begin;
    let still = 0;
    let changed = true;
    const watcher = new MutationObserver(() => {
      changed = true;
    });
    watcher.observe(document.getElementById("main"), { childList: true, subtree: true });
    document.querySelector(`.nav-btn[data-tab="${tab}"]`).click();
    const look = () => {
      // A message comes after the frame has been painted.
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = () => {
        port1.close();
        if (changed) last = performance.now();
        still = changed ? 0 : still + 1;
        changed = false;
        if (still < 5) requestAnimationFrame(look);
        else {
          watcher.disconnect();
          done(last - begin);
        }
      };
      port2.postMessage(null);
    };
    requestAnimationFrame(look);
  });
}

const at = (times, share) => [...times].sort((a, b) => a - b)[Math.floor(times.length * share)] ?? Number.NaN;

function row(what, builds, goal) {
  const figures = builds.map(
    (times) => `${at(times, 0.5).toFixed(1).padStart(8)} ${at(times, 0.95).toFixed(1).padStart(8)}`,
  );
  console.log(`${what.padEnd(28)}${figures.join("   |")}   ${goal}`);
}

function build(folder) {
  for (const [command, ...args] of [
    ["tsx", "pictures/paint.ts"],
    ["vite", "build", "--mode", "test", "--outDir", BUILD, "--emptyOutDir", "--logLevel", "error"],
  ])
    if (spawnSync("npx", ["--no-install", command, ...args], { cwd: folder, stdio: "inherit" }).status !== 0)
      throw new Error("the game could not be built");
}

/** A checkout of another commit beside this one, which shares the packages if it wants the same. */
function checkOut(commit) {
  const folder = join(mkdtempSync(join(tmpdir(), "quillfen-")), "game");
  execFileSync("git", ["worktree", "add", "--detach", "--quiet", folder, commit], { stdio: "inherit" });
  const [ours, theirs] = [".", folder].map((root) => readFileSync(join(root, "package-lock.json"), "utf8"));
  if (ours === theirs) symlinkSync(resolve("node_modules"), join(folder, "node_modules"));
  else execFileSync("npm", ["ci"], { cwd: folder, stdio: "ignore" });
  return folder;
}

async function openGame(browser, address, save) {
  const context = await browser.newContext({ viewport: { width: 412, height: 915 }, hasTouch: true, isMobile: true });
  await context.addInitScript(watchWork);
  await context.addInitScript(
    (text) => localStorage.getItem("quillfen_v2") ?? localStorage.setItem("quillfen_v2", text),
    save,
  );
  const page = await context.newPage();
  await page.goto(address);
  await page.locator("#signin-banner button").first().tap();
  await page.getByPlaceholder("Name").fill("Bench");
  await page.getByRole("button", { name: "Create" }).tap();
  await page.waitForTimeout(3000);
  const slow = await context.newCDPSession(page);
  await slow.send("Emulation.setCPUThrottlingRate", { rate: SLOWDOWN });
  await page.reload();
  // The game can be played as soon as the loading screen lets taps through; it fades a little longer.
  const playing = await page.waitForFunction(() => {
    const cover = document.getElementById("loading-screen");
    return (!cover || cover.style.pointerEvents === "none") && performance.now();
  });
  const started = await playing.jsonValue();
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await page.getByRole("button", { name: /agree to the Terms/ }).tap();
  return { page, started, slow };
}

const press = async (page, ...selectors) => {
  for (const selector of selectors) {
    await page.evaluate((found) => document.querySelector(found).click(), selector);
    await page.waitForTimeout(1000);
  }
};

/**
 * For how many of the phone's milliseconds the page's thread has worked since the mark in all, and in each span of the
 * page's time. What counts is what the thread did itself: while a busy machine keeps it waiting, that stands still.
 */
function workIn(trace, spans) {
  const { traceEvents } = JSON.parse(trace);
  const zero = traceEvents.find(({ name }) => name === ZERO);
  const begin = zero.args.data.startTime;
  const tasks = traceEvents
    .filter(({ name, ph, pid, tid }) => name === "RunTask" && ph === "X" && pid === zero.pid && tid === zero.tid)
    .map(({ ts, dur, tdur }) => {
      const start = begin + (ts - zero.ts) / 1000;
      return { start, end: start + dur / 1000, ms: (SLOWDOWN * tdur) / 1000 };
    });
  const sum = (from, to) => tasks.reduce((all, { start, end, ms }) => (end > from && start < to ? all + ms : all), 0);
  return { all: sum(begin, Number.POSITIVE_INFINITY), each: spans.map(([from, to]) => sum(from, to)) };
}

/** Lets the game work on every page for a while, each in its turn with the others asleep. */
async function work(pages) {
  const times = pages.map(() => []);
  const busy = pages.map(() => []);
  for (let turn = 0; turn < 4; turn++)
    for (const [i, page] of pages.entries()) {
      const browser = page.context().browser();
      await page.bringToFront();
      await browser.startTracing(page, { categories: TRACED });
      await page.evaluate((zero) => {
        window.spans = [];
        performance.mark(zero);
      }, ZERO);
      await page.waitForTimeout(WORK_MS / 4);
      const [spans, passed] = await page.evaluate(
        (zero) => [window.spans, performance.now() - performance.getEntriesByName(zero).at(-1).startTime],
        ZERO,
      );
      const { all, each } = workIn(await browser.stopTracing(), spans);
      times[i].push(...each);
      busy[i].push((100 * all) / passed);
    }
  return [times, busy];
}

const folders = [];
await main(async () => {
  installPackages();
  const executablePath = findBrowser();
  const other = process.argv[2];
  execFileSync("npx", ["--no-install", "tsx", "scripts/bench-away.ts"], { stdio: "inherit" });
  const save = execFileSync("npx", ["--no-install", "tsx", "scripts/late-save.ts"], { encoding: "utf8" });
  const { preview } = await import("vite");
  const { chromium } = await import("playwright-core");
  const browser = await chromium.launch({ executablePath });
  const servers = [];
  try {
    if (other) folders.push(checkOut(other));
    const games = [];
    for (const root of [resolve("."), ...folders]) {
      build(root);
      const server = await preview({
        root,
        build: { outDir: BUILD },
        preview: { port: 0, host: "127.0.0.1" },
        logLevel: "error",
      });
      servers.push(server);
      games.push(await openGame(browser, server.resolvedUrls.local[0], save));
    }
    console.log(`\nmilliseconds: median and slowest twentieth${other ? `, here | ${other}` : ""}`);
    row(
      "start until it can be played",
      games.map(({ started }) => [started]),
      "1000",
    );

    const pages = games.map(({ page }) => page);
    const openings = pages.map(() => Object.fromEntries(TABS.map((tab) => [tab, []])));
    for (let round = 0; round < ROUNDS; round++)
      for (const [i, page] of pages.entries()) {
        await page.bringToFront();
        for (const tab of TABS) openings[i][tab].push(await page.evaluate(openTab, tab));
      }
    for (const tab of TABS)
      row(
        `open ${tab}`,
        openings.map((times) => times[tab]),
        "80",
      );

    // Work is measured at full speed and reckoned for the phone: a brake slows a busy machine by more than it says.
    for (const { slow } of games) await slow.send("Emulation.setCPUThrottlingRate", { rate: 1 });
    for (const page of pages)
      await press(page, '.skill-tile[data-skill="mining"]', `.recipe-item[data-tap*="'Copper Vein'"]`);
    const [completions, mining] = await work(pages);
    for (const page of pages)
      await press(
        page,
        '.nav-btn[data-tab="shop"]',
        '[data-tap*="skillEffects"]',
        '.nav-btn[data-tab="skills"]',
        '.skill-tile[data-skill="mining"]',
      );
    const [, withoutScene] = await work(pages);
    row("a completion", completions, "100");
    for (const page of pages)
      await press(page, '.nav-btn[data-tab="combat"]', ".monster-item", '[data-tut="fight-btn"]');
    const [blows, fighting] = await work(pages);
    row("a blow", blows, "100");
    console.log("\npercent of the time in which the game's thread is busy");
    row("mining, with its scene", mining, "10 more than without");
    row("mining, without", withoutScene, "");
    row("fighting, with effects", fighting, "33");
  } finally {
    await browser.close();
    for (const server of servers) await server.close();
    for (const folder of folders) {
      execFileSync("git", ["worktree", "remove", "--force", folder]);
      rmSync(resolve(folder, ".."), { recursive: true, force: true });
    }
  }
});
