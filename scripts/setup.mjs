/** What a fresh machine needs before the game can start or be tested. */
import { execFileSync, spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { delimiter, join } from "node:path";

const MINIMUM_NODE = [20, 19];
const INSTALLED = "node_modules/.installed";

export class SetupError extends Error {}

function checkNode() {
  const [major = 0, minor = 0] = process.versions.node.split(".").map(Number);
  if (major < MINIMUM_NODE[0] || (major === MINIMUM_NODE[0] && minor < MINIMUM_NODE[1])) {
    throw new SetupError(
      `Quillfen needs Node.js ${MINIMUM_NODE.join(".")} or newer; this is ${process.versions.node}.`,
    );
  }
}

/** Installs the packages of the lock file unless exactly these are there. */
export function installPackages() {
  checkNode();
  const wanted = createHash("sha256").update(readFileSync("package-lock.json")).digest("hex");
  if (existsSync(INSTALLED) && readFileSync(INSTALLED, "utf8") === wanted) return;
  console.log("Installing packages ...");
  const { status } = spawnSync("npm", ["ci", "--no-audit", "--no-fund"], {
    stdio: "inherit",
    shell: process.platform === "win32",
  });
  if (status !== 0)
    throw new SetupError("The packages could not be installed: see the lines above. Is the npm registry reachable?");
  writeFileSync(INSTALLED, wanted);
}

const BROWSERS = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];

function browserOnPath() {
  for (const folder of (process.env.PATH ?? "").split(delimiter)) {
    for (const name of BROWSERS) if (existsSync(join(folder, name))) return join(folder, name);
  }
  return null;
}

/** The Chromium that plays the browser tests: named in CHROMIUM, found on the PATH, or installed where that is possible. */
export function findBrowser() {
  const named = process.env.CHROMIUM;
  if (named) {
    if (existsSync(named)) return named;
    throw new SetupError(`CHROMIUM names ${named}, which is not there.`);
  }
  const found = browserOnPath();
  if (found) return found;
  if (process.platform === "linux" && process.getuid?.() === 0 && existsSync("/usr/bin/apt-get")) {
    console.log("Installing Chromium for the browser tests ...");
    try {
      execFileSync("apt-get", ["update", "-q"], { stdio: "ignore" });
      execFileSync("apt-get", ["install", "-y", "-q", "--no-install-recommends", "chromium"], { stdio: "ignore" });
    } catch {
      // What is missing is said below.
    }
    const installed = browserOnPath();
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
