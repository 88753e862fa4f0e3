/**
 * Draws the places of all bosses as one picture: `npm run places -- <out.png> [season] [weather] [width in px] [moment in ms]`.
 */
import { onEmptyPage } from "./page.mjs";
import { main } from "./setup.mjs";

const [out = "places.png", season = "summer", weather = "none", width = 344, moment = 4000] = process.argv.slice(2);

await main(() =>
  onEmptyPage(
    async (page) => {
      await page.evaluate(
        async ([file, ...wanted]) => (await import(file)).show(...wanted),
        ["/scripts/places-page.ts", Number(width), season, weather, Number(moment)],
      );
      await page.locator("body").screenshot({ path: out });
    },
    { viewport: { width: 1300, height: 800 }, deviceScaleFactor: 2 },
  ),
);
