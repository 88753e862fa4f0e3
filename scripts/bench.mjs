/**
 * What a player feels on a phone four times slower than this machine, with a late-game save: how long it takes from a tap
 * until everything is drawn and painted, and how long the game works for a blow or a completion. Prints the median and
 * the slowest twentieth; it measures and never fails.
 *
 *   npm run bench                  this build
 *   npm run bench -- main          this build and that of another commit, in turns, so that a busy machine slows both
 */
import { execFileSync, spawnSync } from "node:child_process";
import { existsSync, mkdtempSync, rmSync, symlinkSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { findBrowser, installPackages, main } from "./setup.mjs";

const SLOWDOWN = 4;
const TABS = ["combat", "items", "map", "tools", "shop", "skills"];
const ROUNDS = 20;
const WORK_MS = 40_000;
/** A build of its own, with the cloud that lives in the browser, whatever the installation's settings say. */
const BUILD = "test-results/bench";

/**
 * Notes in the page how long each turn takes in which the record is saved: its timer, and what is drawn at its end. The
 * store writes it once the page has been painted, which is noted by itself.
 */
function watchWork() {
  window.work = [];
  window.writing = [];
  let saved = false;
  const write = Storage.prototype.setItem;
  Storage.prototype.setItem = function (key, text) {
    saved ||= key === "quillfen_v2";
    write.call(this, key, text);
  };
  const idle = window.requestIdleCallback;
  window.requestIdleCallback = (run, options) => {
    saved = true;
    return idle((deadline) => {
      saved = false;
      const start = performance.now();
      run(deadline);
      if (saved) window.writing.push(performance.now() - start);
    }, options);
  };
  const real = window.setInterval;
  window.setInterval = (run, ms, ...rest) =>
    real(() => {
      saved = false;
      const start = performance.now();
      run(...rest);
      // The page is drawn when the task ends, before any other turn.
      Promise.resolve().then(() => queueMicrotask(() => saved && window.work.push(performance.now() - start)));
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

/** A checkout of another commit beside this one, with the same packages. */
function checkOut(commit) {
  const folder = join(mkdtempSync(join(tmpdir(), "quillfen-")), "game");
  execFileSync("git", ["worktree", "add", "--detach", "--quiet", folder, commit], { stdio: "inherit" });
  if (!existsSync(join(folder, "node_modules"))) symlinkSync(resolve("node_modules"), join(folder, "node_modules"));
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
  await slow.send("Performance.enable");
  /** Milliseconds for which the game's thread has worked so far. */
  const worked = async () => {
    const { metrics } = await slow.send("Performance.getMetrics");
    return 1000 * (metrics.find(({ name }) => name === "TaskDuration")?.value ?? Number.NaN);
  };
  return { page, started, worked };
}

const press = async (page, ...selectors) => {
  for (const selector of selectors) {
    await page.evaluate((found) => document.querySelector(found).click(), selector);
    await page.waitForTimeout(1000);
  }
};

/** Lets every game work for a while, each in its turn with the others asleep. */
async function work(games) {
  const times = games.map(() => []);
  const writing = games.map(() => []);
  const busy = games.map(() => []);
  for (let turn = 0; turn < 4; turn++)
    for (const [i, { page, worked }] of games.entries()) {
      await page.bringToFront();
      const [since, before] = [performance.now(), await worked()];
      await page.evaluate(() => {
        window.work = [];
        window.writing = [];
      });
      await page.waitForTimeout(WORK_MS / 4);
      busy[i].push((100 * ((await worked()) - before)) / (performance.now() - since));
      times[i].push(...(await page.evaluate(() => window.work)));
      writing[i].push(...(await page.evaluate(() => window.writing)));
    }
  return [times, writing, busy];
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

    const openings = games.map(() => Object.fromEntries(TABS.map((tab) => [tab, []])));
    for (let round = 0; round < ROUNDS; round++)
      for (const [i, { page }] of games.entries()) {
        await page.bringToFront();
        for (const tab of TABS) openings[i][tab].push(await page.evaluate(openTab, tab));
      }
    for (const tab of TABS)
      row(
        `open ${tab}`,
        openings.map((times) => times[tab]),
        "80",
      );

    for (const { page } of games)
      await press(page, '.skill-tile[data-skill="mining"]', `.recipe-item[data-tap*="'Copper Vein'"]`);
    const [completions, writing, mining] = await work(games);
    for (const { page } of games)
      await press(
        page,
        '.nav-btn[data-tab="shop"]',
        '[data-tap*="skillEffects"]',
        '.nav-btn[data-tab="skills"]',
        '.skill-tile[data-skill="mining"]',
      );
    const [, , withoutScene] = await work(games);
    row("a completion", completions, "8, 16");
    for (const { page } of games)
      await press(page, '.nav-btn[data-tab="combat"]', ".monster-item", '[data-tut="fight-btn"]');
    const [blows, , fighting] = await work(games);
    row("a blow", blows, "8, 16");
    row("writing the record, after it", writing, "");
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
