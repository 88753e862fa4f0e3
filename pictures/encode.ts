import { crc32, deflateSync } from "node:zlib";
import type { Pic } from "./painter";

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type, "latin1"), data]);
  const length = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  const sum = Buffer.alloc(4);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}

export function png(width: number, height: number, rgba: Uint8Array): Buffer {
  const raw = Buffer.alloc(height * (width * 4 + 1));
  for (let y = 0; y < height; y++) raw.set(rgba.subarray(y * width * 4, (y + 1) * width * 4), y * (width * 4 + 1) + 1);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  header.set([8, 6, 0, 0, 0], 8);
  const signature = Buffer.from("89504e470d0a1a0a", "hex");
  const pixels = chunk("IDAT", deflateSync(raw, { level: 9 }));
  return Buffer.concat([signature, chunk("IHDR", header), pixels, chunk("IEND", Buffer.alloc(0))]);
}

/** The picture as vector markup: one path a colour, made of runs one unit high; the outline colour comes first. */
export function svg(pic: Pic): string {
  const { width, height } = pic;
  const pixels = pic.rgba();
  const runs = new Map<string, string>();
  const hex = (i: number): string =>
    pixels[i * 4 + 3] ? `#${Buffer.from(pixels.subarray(i * 4, i * 4 + 3)).toString("hex")}` : "";
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; ) {
      const colour = hex(y * width + x);
      let end = x + 1;
      while (end < width && hex(y * width + end) === colour) end++;
      if (colour) runs.set(colour, `${runs.get(colour) ?? ""}M${x} ${y}h${end - x}v1H${x}z`);
      x = end;
    }
  }
  const brightness = (colour: string) =>
    [1, 3, 5].reduce((sum, i) => sum + Number.parseInt(colour.slice(i, i + 2), 16), 0);
  const paths = [...runs]
    .sort(([a], [b]) => brightness(a) - brightness(b))
    .map(([colour, path]) => `<path fill="${colour}" d="${path}"/>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" shape-rendering="crispEdges">${paths.join("")}</svg>`;
}
