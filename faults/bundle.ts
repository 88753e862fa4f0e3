import { dirname, resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { Script } from "node:vm";
import { build, type Rolldown } from "vite";

export type PageCode = typeof import("./page");

const here = dirname(fileURLToPath(import.meta.url));

/** Starts a page; what it writes to its console goes to `say`. */
export type NewPage = (say: (line: string) => void) => PageCode;

/** What stands in the place of files that a page in a story can do without. */
const STAND_INS = {
  // Its device is handed over when it starts.
  "/platform/browser.ts":
    "export const browserDevice = () => ({ clock: { deviceNow: () => 0, monotonicNow: () => 0 } });",
  // Records are written all the time, and most of a new one is the text of its quests.
  "/quests/sets.ts": `
    import { game } from "../core/game";
    export const initDailyQuests = () => void (game.quests.daily = ["dyn_1"]);
    export const initWeeklyQuests = () => void (game.quests.weekly = ["wdyn_1"]);`,
};

/** Gives a function that runs the game's modules from scratch, each time with a state of their own. Tables are shared. */
export async function pageFactory(): Promise<NewPage> {
  const output = (await build({
    configFile: false,
    logLevel: "error",
    plugins: [
      {
        name: "stand-ins",
        load: (id) => Object.entries(STAND_INS).find(([file]) => id.endsWith(file))?.[1],
      },
    ],
    build: {
      write: false,
      minify: false,
      ssr: resolve(here, "page.ts"),
      rolldownOptions: {
        external: [/\/content\//, /platform\/cloud$/],
        output: { format: "cjs", codeSplitting: false },
      },
    },
  })) as Rolldown.RolldownOutput;
  const [{ code, imports }] = output.output;
  const tables = new Map<string, unknown>();
  for (const name of imports) tables.set(name, await import(resolve(here, name)));
  const wrapped = new Script(`(function (require, exports, module, console) {${code}\n})`, { filename: "page.js" });
  const run = wrapped.runInThisContext();
  return (say) => {
    const log = (...parts: unknown[]): void =>
      say(parts.map((part) => (part instanceof Error ? part.message : String(part))).join(" "));
    const module = { exports: {} as PageCode };
    run((name: string) => tables.get(name), module.exports, module, { log, warn: log, error: log, info: log });
    return module.exports;
  };
}
