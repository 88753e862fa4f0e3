/**
 * Renders every sound effect in a browser that nobody hears, at full volume, and prints the figures side by side: what is
 * made by numbers can be judged by numbers. Fails when a sound is too loud for the device to play it clean.
 */
import { onEmptyPage } from "./page.mjs";
import { main } from "./setup.mjs";

const shown = (name, { seconds, peak, loudness, spectrum }) =>
  [
    name.padEnd(18),
    `${seconds.toFixed(2)} s`.padStart(8),
    peak.toFixed(3).padStart(8),
    loudness.toFixed(1).padStart(8),
    ...spectrum.map((share) => `${Math.round(share * 100)} %`.padStart(8)),
  ].join("");

await main(() =>
  onEmptyPage(async (page) => {
    const { families, bands } = await page.evaluate(
      async (file) => (await import(file)).measure(),
      "/scripts/sounds-page.ts",
    );
    for (const [family, sounds] of Object.entries(families)) {
      const heads = ["length", "peak", "LUFS", ...bands].map((head) => head.padStart(8));
      console.log(`\n${family.padEnd(18)}${heads.join("")}`);
      for (const [name, figures] of Object.entries(sounds)) {
        console.log(shown(name, figures));
        if (figures.peak >= 1) process.exitCode = 1;
      }
    }
  }),
);
