import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { build, preview } from "vite";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    address: string;
  }
}

/** Builds the game as for players, but with its cloud in the browser, and serves it while the browser tests run. */
export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  const outDir = mkdtempSync(join(tmpdir(), "quillfen-built-"));
  await build({ mode: "test", logLevel: "error", build: { outDir, emptyOutDir: true } });
  const server = await preview({
    // What is missing is answered as such, and not with the page.
    appType: "mpa",
    build: { outDir },
    preview: { port: 0, host: "127.0.0.1" },
    logLevel: "error",
  });
  const address = server.resolvedUrls?.local[0];
  if (!address) throw new Error("the built game is not served");
  project.provide("address", address);
  return async () => {
    await server.close();
    rmSync(outDir, { recursive: true });
  };
}
