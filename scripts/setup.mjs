/** What a fresh machine needs before the game can start or be tested. */
import { execFileSync, spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { delimiter, join } from "node:path";

const INSTALLED = "node_modules/.installed";

export class SetupError extends Error {}

function checkNode() {
  const [major = 0, minor = 0] = process.versions.node.split(".").map(Number);
  if (major > 22 || (major === 22 && minor >= 12) || (major === 20 && minor >= 19)) return;
  throw new SetupError(`Quillfen needs Node.js 20.19, or 22.12 and newer; this is ${process.versions.node}.`);
}

const PROGRAMS = {
  biome: ["node_modules/@biomejs/biome/bin/biome"],
  cap: ["node_modules/@capacitor/cli/bin/capacitor"],
  tsc: ["node_modules/typescript/bin/tsc"],
  tsx: ["--import", "tsx"],
  vite: ["node_modules/vite/bin/vite.js"],
  vitest: ["node_modules/vitest/vitest.mjs"],
};

/**
 * What `spawn` and its like take to run a package's program. Node runs its file: `npx` needs a shell on Windows, which
 * breaks arguments at their spaces.
 */
export const program = (name, ...args) => [process.execPath, [...PROGRAMS[name], ...args]];

/**
 * Installs the packages of the lock file unless exactly these are there. Who only wants to play needs few of them: what
 * stands under `dependencies`.
 */
export function installPackages({ toPlay = false } = {}) {
  checkNode();
  // Some packages are made for one system, and a folder may be used by two.
  const system = `${process.platform} ${process.arch}`;
  const all = createHash("sha256").update(readFileSync("package-lock.json")).update(system).digest("hex");
  const some = `${all} to play`;
  const installed = existsSync(INSTALLED) ? readFileSync(INSTALLED, "utf8") : "";
  if (installed === all || (toPlay && installed === some)) return;
  console.log("Installing packages ...");
  // The game may be running, so those that it needs stay in place while the others join them.
  const how = installed === some ? "install --no-save" : toPlay ? "ci --omit=dev" : "ci";
  // Its warnings are for whoever chooses the packages: one is of the phone's tools, which want a newer Node.js.
  const { status } = spawnSync(`npm ${how} --no-audit --no-fund --loglevel=error`, { stdio: "inherit", shell: true });
  if (status !== 0)
    throw new SetupError("The packages could not be installed: see the lines above. Is the npm registry reachable?");
  writeFileSync(INSTALLED, toPlay ? some : all);
}

/** Paints the pictures in which something has changed. */
export function paint(...which) {
  const { status } = spawnSync(...program("tsx", "pictures/paint.ts", ...which), { stdio: "inherit" });
  if (status !== 0) throw new SetupError("The pictures could not be painted: see the lines above.");
}

/** Everything that any work on the game needs. */
export function makeReady() {
  installPackages();
  paint();
}

const BROWSERS = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];

/** On the PATH, or where a Mac has its Chrome and Windows its Chrome and Edge. */
function installedBrowser() {
  const { env } = process;
  const programs = [env.PROGRAMFILES, env["PROGRAMFILES(X86)"], env.LOCALAPPDATA].filter(Boolean);
  return [
    ...(env.PATH ?? "").split(delimiter).flatMap((folder) => BROWSERS.map((name) => join(folder, name))),
    "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
    ...programs.map((folder) => join(folder, "Google/Chrome/Application/chrome.exe")),
    ...programs.map((folder) => join(folder, "Microsoft/Edge/Application/msedge.exe")),
  ].find(existsSync);
}

/** The Chromium that plays the browser tests: named in CHROMIUM, found, or installed where that is possible. */
export function findBrowser() {
  const named = process.env.CHROMIUM;
  if (named) {
    if (existsSync(named)) return named;
    throw new SetupError(`CHROMIUM names ${named}, which is not there.`);
  }
  const found = installedBrowser();
  if (found) return found;
  if (process.platform === "linux" && process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    console.log("Installing Chromium for the browser tests ...");
    try {
      execFileSync("apt-get", ["update", "-q"], { stdio: "ignore" });
      execFileSync("apt-get", ["install", "-y", "-q", "--no-install-recommends", "chromium"], { stdio: "ignore" });
    } catch {
      // What is missing is said below.
    }
    const installed = installedBrowser();
    if (installed) return installed;
  }
  throw new SetupError("The browser tests need Chromium or Chrome: install one, or name its file in CHROMIUM.");
}

/** Runs a script's work and says plainly what stands in its way. */
export async function main(work) {
  try {
    await work();
  } catch (error) {
    if (!(error instanceof SetupError)) throw error;
    console.error(`\n${error.message}`);
    process.exitCode = 1;
  }
}
