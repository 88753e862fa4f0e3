import { dirname, resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { Script } from "node:vm";
import { build, type Rolldown } from "vite";

export type PageCode = typeof import("./page");

const here = dirname(fileURLToPath(import.meta.url));

/** Starts a page; what it writes to its console goes to `say`. */
export type NewPage = (say: (line: string) => void) => PageCode;

/** Gives a function that runs the game's modules from scratch, each time with a state of their own. Tables are shared. */
export async function pageFactory(): Promise<NewPage> {
  const output = (await build({
    configFile: false,
    logLevel: "error",
    // A page without a browser around it: its device is handed over when it starts.
    plugins: [
      {
        name: "no-browser",
        load: (id) =>
          id.endsWith("/platform/browser.ts")
            ? "export const browserDevice = () => ({ clock: { deviceNow: () => 0, monotonicNow: () => 0 } });"
            : null,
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
