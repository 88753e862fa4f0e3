/**
 * A contact sheet to judge drawings by: `npm run sheet -- <family,family|all> <out.png> [name,name] [columns]`.
 * Every picture large, then at 20, 32 and 80 px, on the colour of the game's cards.
 */
import { writeFileSync } from "node:fs";
import { png } from "./encode";
import { familyNames, loadFamily } from "./family";
import type { Pic } from "./painter";

/**
 * The defaults stand in only for arguments that are left out. To set the columns without choosing
 * names, pass an empty third argument, which leaves the filter off.
 */
const [wanted = "all", out = "sheet.png", only, columnText] = process.argv.slice(2);
const names = wanted === "all" ? familyNames() : wanted.split(",");
const filter = only ? only.split(",") : null;
const drawn: Pic[] = [];
for (const name of names) {
  const { pictures = {}, icons = {} } = await loadFamily(name);
  for (const [key, draw] of Object.entries({ ...pictures, ...icons })) {
    // A part of the key is enough, so one word can pick several pictures.
    if (!filter || filter.some((part) => key.includes(part))) drawn.push(draw());
  }
}

const large = drawn.length > 60 ? 64 : 160;
const cell = { width: large + 8, height: large + (drawn.length > 60 ? 30 : 90) };
/**
 * Without a usable number the sheet stays within 1360 pixels: 8 columns of 168, or 18 of 72 when
 * there are more than 60 pictures.
 */
const columns = Number(columnText) || Math.min(drawn.length, Math.floor(1360 / cell.width));
const width = columns * cell.width;
const height = Math.ceil(drawn.length / columns) * cell.height;
const sheet = new Uint8Array(width * height * 4);
for (let i = 0; i < width * height; i++) sheet.set([0x1a, 0x1a, 0x28, 255], i * 4);

function place(pic: Pic, left: number, top: number, edge: number): void {
  const pixels = pic.rgba();
  const longest = Math.max(pic.width, pic.height);
  for (let y = 0; y < edge; y++) {
    for (let x = 0; x < edge; x++) {
      // Samples at the middle of each target pixel and scales by the longer side, which keeps the
      // proportions. From 32 to 20 pixels, x = 19 reads column 31.
      const [u, v] = [Math.floor(((x + 0.5) * longest) / edge), Math.floor(((y + 0.5) * longest) / edge)];
      const from = (v * pic.width + u) * 4;
      // Beyond the shorter side, u would run on into the next row. Clear pixels are skipped so
      // that the background stays.
      if (u < pic.width && v < pic.height && pixels[from + 3])
        sheet.set(pixels.subarray(from, from + 4), ((top + y) * width + left + x) * 4);
    }
  }
}

drawn.forEach((pic, i) => {
  const left = (i % columns) * cell.width + 4;
  const top = Math.floor(i / columns) * cell.height + 2;
  place(pic, left, top, large);
  place(pic, left + 2, top + large + 4, 20);
  if (drawn.length <= 60) {
    place(pic, left + 28, top + large + 4, 32);
    place(pic, left + 68, top + large + 4, 80);
  }
});
writeFileSync(out, png(width, height, sheet));
