import { SS_SMITH_ANVIL } from "./props";

/** The characteristic colours of items, as "red,green,blue", once they have been measured. */
export const _ssTintCache = new Map<string, string>();
/** How high items stand on the anvil, in pixels from the stage's floor. */
const _ssSeatCache = new Map<string, number>();

type Pixels = Uint8ClampedArray;

const isLoaded = (picture: HTMLImageElement): boolean => picture.complete && picture.naturalWidth > 0;

/** The picture's pixels at a size, four bytes each; null where the page may not read them. */
function pixelsOf(picture: HTMLImageElement, width: number, height: number): Pixels | null {
  try {
    const surface = document.createElement("canvas");
    surface.width = width;
    surface.height = height;
    const pen = surface.getContext("2d", { willReadFrequently: true });
    pen?.drawImage(picture, 0, 0, width, height);
    return pen?.getImageData(0, 0, width, height).data ?? null;
  } catch {
    return null;
  }
}

// ---- the colour

/** The mean colour, in which bright and strong pixels count most and the dark outline hardly. */
export function meanTint(pixels: Pixels): string | null {
  const sums = [0, 0, 0];
  let total = 0;
  for (let i = 0; i < pixels.length; i += 4) {
    const [r = 0, g = 0, b = 0, alpha = 0] = pixels.subarray(i, i + 4);
    if (alpha < 160) continue;
    const [max, min] = [Math.max(r, g, b), Math.min(r, g, b)];
    const weight = 0.15 + (max - min) / 255 + max / 510;
    for (const [c, value] of [r, g, b].entries()) sums[c] = (sums[c] ?? 0) + weight * value;
    total += weight;
  }
  return total > 0 ? sums.map((sum) => Math.round(sum / total)).join(",") : null;
}

/** The colour that fills most shapes of a drawing, the first of equals; greys don't count. */
export function commonTint(fills: readonly string[]): string | null {
  const counts = new Map<string, number>();
  for (const fill of fills) {
    const hex = fill.trim().replace(/^#(.)(.)(.)$/, "#$1$1$2$2$3$3");
    if (!/^#[0-9a-f]{6}$/i.test(hex)) continue;
    const rgb = [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16));
    if (Math.max(...rgb) - Math.min(...rgb) <= 60) continue;
    counts.set(rgb.join(","), (counts.get(rgb.join(",")) ?? 0) + 1);
  }
  let best: string | null = null;
  for (const [tint, count] of counts) if (count > (counts.get(best ?? "") ?? 0)) best = tint;
  return best;
}

function measureTint(stage: Element): string | null {
  const picture = stage.querySelector<HTMLImageElement>(".ss-target img");
  if (!picture)
    return commonTint(
      [...stage.querySelectorAll(".ss-target svg [fill]")].map((shape) => shape.getAttribute("fill") ?? ""),
    );
  const pixels = isLoaded(picture) ? pixelsOf(picture, 16, 16) : null;
  return pixels && meanTint(pixels);
}

/** The characteristic colour of the item that a stage shows; null while its picture is still on its way. */
export function _ssTint(stage: Element, item: string): string | null {
  const tint = _ssTintCache.get(item) ?? measureTint(stage);
  if (tint) _ssTintCache.set(item, tint);
  return tint;
}

// ---- the seat

/** The anvil's distance from the floor. The item's lowest pixels cover the anvil's outline, which is as thick. */
const FLOOR = 3;
const ANVIL_TOP = FLOOR + SS_SMITH_ANVIL.rows.length * 3 - 3;

/** The lowest row that holds a visible pixel; -1 when there is none. */
export function lowestRow(pixels: Pixels, width: number): number {
  for (let i = pixels.length - 1; i > 0; i -= 4) if ((pixels[i] ?? 0) >= 128) return Math.floor(i / 4 / width);
  return -1;
}

/** Where the picture's lowest visible pixels end on the screen. It is fitted into its box, in the middle. */
function lowerEdgeOf(picture: HTMLImageElement): number | null {
  const { naturalWidth: width, naturalHeight: height } = picture;
  const pixels = pixelsOf(picture, width, height);
  const row = pixels ? lowestRow(pixels, width) : -1;
  if (row < 0) return null;
  const box = picture.getBoundingClientRect();
  const scale = Math.min(box.width / width, box.height / height);
  return box.top + (box.height - height * scale) / 2 + (row + 1) * scale;
}

function lowerEdgeOfShapes(target: Element): number | null {
  const boxes = [...target.querySelectorAll("svg :is(path, rect, circle, ellipse, polygon)")]
    .map((shape) => shape.getBoundingClientRect())
    .filter(({ height }) => height > 0);
  return boxes.length > 0 ? Math.max(...boxes.map(({ bottom }) => bottom)) : null;
}

function measureSeat(target: HTMLElement, item: string): void {
  const picture = target.querySelector("img");
  if (picture && !isLoaded(picture)) {
    picture.addEventListener("load", () => _ssSeat(item), { once: true });
    return;
  }
  const edge = picture ? lowerEdgeOf(picture) : lowerEdgeOfShapes(target);
  const box = target.getBoundingClientRect();
  if (edge === null || box.height === 0) return;
  // the page may be shown larger or smaller than it is laid out
  const gap = (box.bottom - edge) * (target.offsetHeight / box.height);
  _ssSeatCache.set(item, Number((ANVIL_TOP - gap).toFixed(3)));
}

/** Sets the item down on the anvil, however much empty room its picture has below it. */
export function _ssSeat(item: string): void {
  const stage = document.getElementById("ss-stage");
  if (stage?.dataset.skill !== "smithing" || stage.dataset.item !== item) return;
  const target = stage.querySelector<HTMLElement>(".ss-target");
  if (!target) return;
  if (!_ssSeatCache.has(item)) measureSeat(target, item);
  const seat = _ssSeatCache.get(item);
  if (seat !== undefined) target.style.bottom = `${seat}px`;
}
