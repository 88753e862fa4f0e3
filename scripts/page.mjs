import { findBrowser, makeReady } from "./setup.mjs";

/** Works on an empty page of a browser that can import the game's modules, and closes both behind itself. */
export async function onEmptyPage(work, options = {}) {
  makeReady();
  const executablePath = findBrowser();
  const { createServer } = await import("vite");
  const { chromium } = await import("playwright-core");
  const server = await createServer({
    server: { port: 0, host: "127.0.0.1", hmr: false },
    optimizeDeps: { noDiscovery: true },
    logLevel: "error",
  });
  await server.listen();
  const browser = await chromium.launch({ executablePath });
  try {
    const page = await browser.newPage(options);
    const address = `${server.resolvedUrls.local[0]}empty`;
    await page.route(address, (route) => route.fulfill({ contentType: "text/html", body: "<!doctype html>" }));
    await page.goto(address);
    await work(page);
  } finally {
    await browser.close();
    await server.close();
  }
}
