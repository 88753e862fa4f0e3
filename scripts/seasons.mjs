/**
 * Draws a skill's scene in every season and weather that can meet, as one picture:
 * `npm run seasons -- <out.png> [skill] [width in px] [season,season|all] [moment in ms]`.
 */
import { onEmptyPage } from "./page.mjs";
import { main } from "./setup.mjs";

/** Lightning strikes then. */
const MOMENT_MS = 4000;
const [out = "seasons.png", skill = "woodcutting", width = 318, seasons = "all", moment = MOMENT_MS] =
  process.argv.slice(2);

await main(() =>
  onEmptyPage(
    async (page) => {
      await page.evaluate(
        async ([file, ...wanted]) => (await import(file)).show(...wanted),
        ["/scripts/seasons-page.ts", skill, Number(width), seasons, Number(moment)],
      );
      await page.locator("body").screenshot({ path: out });
    },
    { viewport: { width: 1600, height: 900 }, deviceScaleFactor: 2 },
  ),
);
