import { mkdtempSync, readdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, type InlineConfig, preview } from "vite";
import type { TestProject } from "vitest/node";
import { findBrowser } from "../scripts/setup.mjs";

declare module "vitest" {
  interface ProvidedContext {
    address: string;
    browser: string;
  }
}

/** Builds the game and serves it until `close` is called. */
export async function serveBuilt(config: InlineConfig): Promise<{ address: string; close(): Promise<void> }> {
  const outDir = mkdtempSync(join(tmpdir(), "quillfen-built-"));
  await build({ ...config, logLevel: "error", build: { outDir, emptyOutDir: true } });
  const names = readdirSync(outDir, { encoding: "utf8", recursive: true }).map((name) => name.toLowerCase());
  if (new Set(names).size < names.length) throw new Error("a Mac or Windows takes two names in the build for one");
  const server = await preview({
    // What is missing is answered as such, and not with the page.
    appType: "mpa",
    build: { outDir },
    preview: { port: 0, host: "127.0.0.1" },
    logLevel: "error",
  });
  const address = server.resolvedUrls?.local[0];
  if (!address) throw new Error("the built game is not served");
  const close = async () => {
    await server.close();
    rmSync(outDir, { recursive: true });
  };
  return { address, close };
}

/** Serves the game as it is for players, but with its cloud in the browser, while the browser tests run. */
export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  project.provide("browser", findBrowser());
  const { address, close } = await serveBuilt({ mode: "test" });
  project.provide("address", address);
  return close;
}
