/**
 * Draws a skill's scene in every season and weather that can meet, as one picture:
 * `npm run seasons -- <out.png> [skill] [width in px] [season,season|all] [moment in ms]`.
 */
import { findBrowser, installPackages, main } from "./setup.mjs";

/** Lightning strikes then. */
const MOMENT_MS = 4000;
const [out = "seasons.png", skill = "woodcutting", width = 360, seasons = "all", moment = MOMENT_MS] =
  process.argv.slice(2);

await main(async () => {
  installPackages();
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
    const page = await browser.newPage({ viewport: { width: 1600, height: 900 }, deviceScaleFactor: 2 });
    const address = server.resolvedUrls.local[0];
    // The game's own styles without the game.
    await page.route(`${address}seasons`, (route) =>
      route.fulfill({ contentType: "text/html", body: "<!doctype html>" }),
    );
    await page.goto(`${address}seasons`);
    await page.evaluate(
      async ([file, ...wanted]) => (await import(file)).show(...wanted),
      ["/scripts/seasons-page.ts", skill, Number(width), seasons, Number(moment)],
    );
    await page.locator("body").screenshot({ path: out });
  } finally {
    await browser.close();
    await server.close();
  }
});
