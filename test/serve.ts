import { preview } from "vite";
import type { TestProject } from "vitest/node";

declare module "vitest" {
  interface ProvidedContext {
    address: string;
  }
}

/** Serves the production build while the browser tests run. */
export default async function serve(project: TestProject): Promise<() => Promise<void>> {
  // What is missing is answered as such, and not with the page.
  const server = await preview({ appType: "mpa", preview: { port: 0, host: "127.0.0.1" }, logLevel: "error" });
  const address = server.resolvedUrls?.local[0];
  if (!address) throw new Error("the built game is not served");
  project.provide("address", address);
  return () => server.close();
}
