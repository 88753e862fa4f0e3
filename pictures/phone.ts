/** Paints what the phone shows of the app from outside: its icon, which also greets at the start, and its notifications. */
import { mkdirSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { fileURLToPath } from "node:url";
import { png } from "./encode";
import { pictures } from "./families/weather";
import { blob, cut, or, type Shape, tube } from "./shapes";

const resources = join(dirname(fileURLToPath(import.meta.url)), "../android/app/src/main/res");

/** Lays a picture in the middle of a larger one, every pixel grown to a square. */
function enlarged(pixels: Uint8Array, size: number, by: number, full: number): Uint8Array {
  const out = new Uint8Array(full * full * 4);
  const margin = (full - size * by) / 2;
  for (let y = 0; y < size * by; y++) {
    for (let x = 0; x < size * by; x++) {
      const from = (Math.floor(y / by) * size + Math.floor(x / by)) * 4;
      out.set(pixels.subarray(from, from + 4), ((y + margin) * full + x + margin) * 4);
    }
  }
  return out;
}

/** A white figure with smooth edges; the phone gives it the colour. Shapes are drawn on a field of 64. */
function silhouette(shape: Shape, full: number): Uint8Array {
  const samples = 4;
  const out = new Uint8Array(full * full * 4).fill(255);
  for (let i = 0; i < full * full; i++) {
    let covered = 0;
    for (let s = 0; s < samples * samples; s++) {
      const x = (i % full) + ((s % samples) + 0.5) / samples;
      const y = Math.floor(i / full) + (Math.floor(s / samples) + 0.5) / samples;
      if (shape((x * 64) / full, (y * 64) / full)) covered++;
    }
    out[i * 4 + 3] = Math.round((covered * 255) / samples ** 2);
  }
  return out;
}

function save(path: string, size: number, pixels: Uint8Array): void {
  const file = join(resources, path);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, png(size, size, pixels));
}

const emblem = pictures["quillfen.png"]?.();
if (!emblem) throw new Error("The game's emblem is missing");
// Drawn for the sharpest screens; the phone makes them smaller for the others. Of the larger one it cuts the edges off.
save("mipmap-xxxhdpi/ic_launcher.png", 192, enlarged(emblem.rgba(), emblem.width, 3, 192));
save("mipmap-xxxhdpi/ic_launcher_foreground.png", 432, enlarged(emblem.rgba(), emblem.width, 4, 432));

const vane = blob("21,46 18,36 21,25 28,15 38,7 56,2 58,12 54,22 48,29 50,31 42,37 44,39 35,45 27,48");
const shaft = tube("23,46,2.4 30,35,2.4 40,22,2 50,10,1.4");
const nib = tube("8,62,2 15,55,4 22,47,5");
save("drawable-xxxhdpi/ic_stat_name.png", 96, silhouette(or(cut(vane, shaft), nib), 96));
