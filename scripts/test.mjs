/** Every check of the project, on a machine that may be new. The last line counts what passed and what failed. */
import { spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { findBrowser, installPackages, main, program } from "./setup.mjs";

let passed = 0;
let failed = 0;

const run = (command, ...args) => spawnSync(...program(command, ...args), { stdio: "inherit" }).status === 0;

/** A check that is one thing: it passes or it doesn't. */
function check(title, command, ...args) {
  console.log(`\n# ${title}`);
  const ok = run(command, ...args);
  if (ok) passed++;
  else failed++;
  return ok;
}

/** Tests that are counted one by one from the runner's own report. */
function tests(title, ...args) {
  console.log(`\n# ${title}`);
  const folder = mkdtempSync(join(tmpdir(), "quillfen-"));
  const report = join(folder, "report.json");
  const ok = run("vitest", "run", "--reporter=default", "--reporter=json", `--outputFile.json=${report}`, ...args);
  let counted = { numPassedTests: 0, numFailedTests: 0 };
  try {
    counted = JSON.parse(readFileSync(report, "utf8"));
  } catch {
    // The runner ended before it could report; that is counted below.
  }
  rmSync(folder, { recursive: true });
  passed += counted.numPassedTests;
  failed += counted.numFailedTests;
  if (!ok && !counted.numFailedTests) failed++;
  if (ok && !counted.numPassedTests) failed++;
}

await main(async () => {
  installPackages();
  // A missing browser is told at once, not after the long checks.
  findBrowser();
  check("Pictures", "tsx", "pictures/paint.ts");
  check("Format and lint", "biome", "check", ".");
  check("Imports between folders", "tsx", "scripts/rooms.ts");
  check("Types", "tsc", "--noEmit");
  check("Types of the music", "tsc", "-p", "music");
  tests("Unit tests");
  if (check("Production build", "vite", "build")) {
    tests("The built game in a browser", "--config", "test/vitest.config.ts");
  }
});
if (failed || !passed) process.exitCode = 1;
console.log(`\n${passed} passed, ${failed + (passed || failed ? 0 : 1)} failed`);
