import { html, type Markup } from "../core/markup";

/**
 * Pixel art as text: rows of one length, top row first; a letter that the palette lacks, such as ".", is transparent, and
 * a colour such as "#ffffff/.5" half so.
 */
export interface Sprite {
  pal: Readonly<Record<string, string>>;
  rows: readonly string[];
}

export interface Point {
  x: number;
  y: number;
}

/** Screen pixels to a sprite's pixel. What the character holds is drawn at the character's own scale, `SF_K`. */
export const SCENE_SCALE = 3;

export const widthOf = (sprite: Sprite): number => sprite.rows[0]?.length ?? 0;

const mirrorRows = (rows: readonly string[]): string[] => rows.map((row) => [...row].reverse().join(""));

/** Rows of pixels as one path a colour; each run of a letter along a row is a rectangle one pixel high. */
export function pixelPaths(pal: Sprite["pal"], rows: readonly string[], top = 0): string {
  const paths = new Map<string, string>();
  for (const [i, row] of rows.entries()) {
    for (let x = 0; x < row.length; ) {
      const letter = row.charAt(x);
      let end = x + 1;
      while (row.charAt(end) === letter) end++;
      if (pal[letter]) paths.set(letter, `${paths.get(letter) ?? ""}M${x} ${top + i}h${end - x}v1H${x}z`);
      x = end;
    }
  }
  return [...paths]
    .map(([letter, d]) => {
      const [colour, opacity] = pal[letter]?.split("/") ?? [];
      return `<path fill="${colour}"${opacity ? ` fill-opacity="${opacity}"` : ""} d="${d}"/>`;
    })
    .join("");
}

/** A drawing of so many pixels, with hard edges. */
export const svgOf = (width: number, height: number, scale: number, content: string, attributes = ""): string =>
  `<svg ${attributes}width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}" shape-rendering="crispEdges">${content}</svg>`;

/** The drawing around a sprite's paths. Callers put attributes of their own right behind the leading "<svg ". */
const pixelSvg = (sprite: Sprite, scale: number, content: string): string =>
  svgOf(widthOf(sprite), sprite.rows.length, scale, content);

/** A sprite as a vector drawing with hard edges. Nothing is kept: who draws a sprite often keeps the text. */
export const _ssPix = (sprite: Sprite, scale = SCENE_SCALE, mirror = false): string =>
  pixelSvg(sprite, scale, pixelPaths(sprite.pal, mirror ? mirrorRows(sprite.rows) : sprite.rows));

/** A picture fitted into a square, its pixels left sharp. */
export const _ssImg = (address: string, size: number): Markup =>
  html`<img src="${address}" alt="" width="${size}" height="${size}" style="object-fit:contain;image-rendering:pixelated">`;
