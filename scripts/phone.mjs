/** Puts a fresh build of the game into the phone's project in `android/`, which Android Studio then opens. */
import { spawnSync } from "node:child_process";
import { main, makeReady, program, SetupError } from "./setup.mjs";

const CAPACITOR_NODE = 22;

function run(command, ...args) {
  const { status } = spawnSync(...program(command, ...args), { stdio: "inherit" });
  if (status !== 0) throw new SetupError("The phone's project was not brought up to date: see the lines above.");
}

await main(async () => {
  if (Number.parseInt(process.versions.node, 10) < CAPACITOR_NODE) {
    throw new SetupError(
      `The phone's project needs Node.js ${CAPACITOR_NODE} or newer; this is ${process.versions.node}.`,
    );
  }
  makeReady();
  run("tsx", "pictures/phone.ts");
  run("vite", "build");
  run("cap", "sync", "android");
});
