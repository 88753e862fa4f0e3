/**
 * What a player feels on a phone four times slower than this machine: how long a first visit takes to begin, and then, with
 * a late-game save, a start, a tap until everything is drawn and painted, and a blow or a completion with all that they
 * cause. It measures and never fails.
 *
 * The clock says what a player feels, if nothing else runs here. For comparisons there is the time for which the game's
 * thread has worked: it stands still while a busy machine keeps the thread waiting. For a tab it holds some frames more,
 * in which the bench sees that nothing changes any longer.
 *
 *   npm run bench                  this build
 *   npm run bench -- main          this build and that of another commit, in turns, so that a busy machine slows both
 */
import { execFileSync, execSync, spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { findBrowser, installPackages, main, program } from "./setup.mjs";

const SLOWDOWN = 4;
const TABS = ["combat", "items", "map", "tools", "shop", "skills"];
const STARTS = 4;
/** How often each tab is opened after each start. */
const OPENINGS = 8;
const WORK_MS = 24_000;
/** A build of its own, with the cloud that lives in the browser, whatever the installation's settings say. */
const BUILD = "test-results/bench";
/** What the browser notes of its threads: their tasks, and the mark by which the page's time is found again. */
const TRACED = ["disabled-by-default-devtools.timeline", "blink.user_timing"];
const ZERO = "bench-zero";

const FIRST = "first visit until it can be played";
const AGAIN = "start until it can be played";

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

const at = (times, share) => [...times].sort((a, b) => a - b)[Math.floor(times.length * share)];

/** Keeps how long something took by the clock, and for how long the game's thread worked for it. */
function note({ times }, what, worked, clock) {
  times[what] ??= { clock: [], worked: [] };
  times[what].worked.push(worked);
  if (clock) times[what].clock.push(clock);
}

/** A line of the table: of each game the clock's median, and the median and the slowest twentieth of the thread's work. */
function row(games, what, goal) {
  const cell = (times, share) => (times.length ? at(times, share).toFixed(1) : "").padStart(8);
  const figures = games.map(({ times }) => {
    const { clock, worked } = times[what];
    return `${cell(clock, 0.5)} ${cell(worked, 0.5)} ${cell(worked, 0.95)}`;
  });
  console.log(`${what.padEnd(36)}${figures.join("   |")}   ${goal}`);
}

/** Every game once, and in every other round the other way about: none is always the one that follows. */
const inTurn = (games, round) => (round % 2 ? [...games].reverse() : games);

function build(folder) {
  for (const [command, ...args] of [
    ["tsx", "pictures/paint.ts"],
    ["vite", "build", "--mode", "test", "--outDir", BUILD, "--emptyOutDir", "--logLevel", "error"],
  ])
    if (spawnSync(...program(command, ...args), { cwd: folder, stdio: "inherit" }).status !== 0)
      throw new Error("the game could not be built");
}

/** A checkout of another commit beside this one, which shares the packages if it wants the same. */
function checkOut(commit) {
  const folder = join(mkdtempSync(join(tmpdir(), "quillfen-")), "game");
  execFileSync("git", ["worktree", "add", "--detach", "--quiet", folder, commit], { stdio: "inherit" });
  const [ours, theirs] = [".", folder].map((root) => readFileSync(join(root, "package-lock.json"), "utf8"));
  if (ours === theirs) symlinkSync(resolve("node_modules"), join(folder, "node_modules"), "junction");
  else execSync("npm ci", { cwd: folder, stdio: "ignore" });
  return folder;
}

const newPlayer = (browser) =>
  browser.newContext({ viewport: { width: 412, height: 915 }, hasTouch: true, isMobile: true });

const slowDown = (devtools, rate) => devtools.send("Emulation.setCPUThrottlingRate", { rate });

async function openPage(context) {
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send("Performance.enable", { timeDomain: "threadTicks" });
  return { page, devtools };
}

/** Milliseconds that the page's thread has worked since the page began to load. */
async function workedOn({ devtools }) {
  const { metrics } = await devtools.send("Performance.getMetrics");
  return 1000 * metrics.find(({ name }) => name === "TaskDuration").value;
}

/** Waits until the game can be played: when the loading screen lets taps through. It fades a little longer. */
async function noteStart(game, what) {
  const playing = await game.page.waitForFunction(() => {
    const cover = document.getElementById("loading-screen");
    return (!cover || cover.style.pointerEvents === "none") && performance.now();
  });
  note(game, what, await workedOn(game), await playing.jsonValue());
}

/** The start of somebody who has never been here: nothing is stored, and nothing saved. */
async function visitFirst(browser, { address, times }) {
  const context = await newPlayer(browser);
  const visit = { ...(await openPage(context)), times };
  await slowDown(visit.devtools, SLOWDOWN);
  await visit.page.goto(address, { waitUntil: "domcontentloaded" });
  await noteStart(visit, FIRST);
  await context.close();
}

/** Starts the game of somebody who plays it, and goes to a scene: its code and styles stay on the page. */
async function startAgain(game) {
  const { page, devtools } = game;
  await slowDown(devtools, SLOWDOWN);
  await page.reload({ waitUntil: "domcontentloaded" });
  await noteStart(game, AGAIN);
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await press(page, '.nav-btn[data-tab="skills"]', '.skill-tile[data-skill="mining"]');
}

async function openGame(browser, address, save) {
  const context = await newPlayer(browser);
  await context.addInitScript(watchWork);
  await context.addInitScript(
    (text) => localStorage.getItem("quillfen_v2") ?? localStorage.setItem("quillfen_v2", text),
    save,
  );
  const game = { ...(await openPage(context)), address, times: {} };
  const { page } = game;
  await page.goto(address);
  await page.locator("#signin-banner button").first().tap();
  await page.getByPlaceholder("Name").fill("Bench");
  await page.getByRole("button", { name: "Create" }).tap();
  await page.waitForTimeout(3000);
  await page.reload();
  await page.locator("#loading-screen").waitFor({ state: "detached" });
  await page.getByRole("button", { name: /agree to the Terms/ }).tap();
  return game;
}

const press = async (page, ...selectors) => {
  for (const selector of selectors) {
    await page.evaluate((found) => document.querySelector(found).click(), selector);
    await page.waitForTimeout(1000);
  }
};

/** For how many of the phone's milliseconds the page's thread has worked in each span of the page's time. */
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
  return spans.map(([from, to]) =>
    tasks.reduce((all, { start, end, ms }) => (end > from && start < to ? all + ms : all), 0),
  );
}

/** Lets every game work for a while, each in its turn with the others asleep, and notes each blow and how busy it was. */
async function work(games, each, busy) {
  for (let turn = 0; turn < 4; turn++)
    for (const game of inTurn(games, turn)) {
      const { page } = game;
      const browser = page.context().browser();
      await page.bringToFront();
      await browser.startTracing(page, { categories: TRACED });
      await page.evaluate((zero) => {
        window.spans = [];
        performance.mark(zero);
      }, ZERO);
      const before = await workedOn(game);
      await page.waitForTimeout(WORK_MS / 4);
      const worked = SLOWDOWN * ((await workedOn(game)) - before);
      const [spans, passed] = await page.evaluate(
        (zero) => [window.spans, performance.now() - performance.getEntriesByName(zero).at(-1).startTime],
        ZERO,
      );
      note(game, busy, (100 * worked) / passed);
      for (const ms of workIn(await browser.stopTracing(), spans)) note(game, each, ms);
    }
}

const folders = [];
await main(async () => {
  installPackages();
  const executablePath = findBrowser();
  const other = process.argv[2];
  execFileSync(...program("tsx", "scripts/bench-away.ts"), { stdio: "inherit" });
  const save = execFileSync(...program("tsx", "scripts/late-save.ts"), { encoding: "utf8" });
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

    for (let start = 0; start < STARTS; start++) {
      for (const game of inTurn(games, start)) await visitFirst(browser, game);
      for (const game of inTurn(games, start)) await startAgain(game);
      for (let opening = 0; opening < OPENINGS; opening++)
        for (const game of inTurn(games, opening)) {
          await game.page.bringToFront();
          for (const tab of TABS) {
            const before = await workedOn(game);
            const clock = await game.page.evaluate(openTab, tab);
            note(game, `open ${tab}`, (await workedOn(game)) - before, clock);
          }
        }
    }

    // Work is measured at full speed and reckoned for the phone: a brake slows a busy machine by more than it says.
    for (const { devtools } of games) await slowDown(devtools, 1);
    const go = async (...selectors) => {
      for (const { page } of games) await press(page, ...selectors);
    };
    await go('.skill-tile[data-skill="mining"]', `.recipe-item[data-tap*="'Copper Vein'"]`);
    await work(games, "a completion", "mining, with its scene");
    await go('.nav-btn[data-tab="shop"]', '[data-tap*="skillEffects"]');
    await go('.nav-btn[data-tab="skills"]', '.skill-tile[data-skill="mining"]');
    await work(games, "a completion without a scene", "mining, without");
    await go('.nav-btn[data-tab="combat"]', ".monster-item", '[data-tut="fight-btn"]');
    await work(games, "a blow", "fighting, with effects");

    console.log(`\nmilliseconds${other ? `: here | ${other}` : ""}`);
    console.log(`${"".padEnd(36)}${games.map(() => "   clock   worked  slowest").join("   |")}   goal`);
    row(games, FIRST, "");
    row(games, AGAIN, "1000");
    for (const tab of TABS) row(games, `open ${tab}`, "80");
    row(games, "a completion", "100");
    row(games, "a completion without a scene", "100");
    row(games, "a blow", "100");
    console.log("\npercent of the time in which the game's thread is busy");
    row(games, "mining, with its scene", "10 more than without");
    row(games, "mining, without", "");
    row(games, "fighting, with effects", "33");
  } finally {
    await browser.close();
    for (const server of servers) await server.close();
    for (const folder of folders) {
      // Git comes second: on Windows it would follow the link to the packages, and remove them.
      rmSync(resolve(folder, ".."), { recursive: true, force: true });
      execFileSync("git", ["worktree", "remove", "--force", folder]);
    }
  }
});
