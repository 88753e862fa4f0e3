import { lookUp } from "../core/lookup";
import art from "./art/weather.json";
import { type Packed, publish, rowsOf, styleSvg } from "./packed";
import { pixelPaths } from "./pix";

const WX_SPR = art as Record<string, Packed>;

/** How a layer's picture is made of a drawing: as it is, or as frames below each other through which a window moves. */
interface Template {
  /** The drawing. */
  s: string;
  /** Rows to a frame. */
  P?: number;
  /** The frames are strips of the drawing, each so many rows high. */
  fh?: number;
  /** Or each frame is the whole drawing, bent: how far its second and third band are moved, in screen pixels. */
  fr?: readonly (readonly number[])[];
  /** The drawing stands on the lower edge of its frame. */
  bottom?: boolean;
  /** Where the second and the third band begin: columns, or rows counted from the foot. */
  cuts?: readonly number[];
  row?: boolean;
  /** The bands move sideways; else up and down. */
  ax?: "x" | "y";
}

const still = { P: 24, bottom: true, fr: [[]] } as const;
const leaning = (from: number) =>
  ({ P: 24, bottom: true, fr: [[0], [-3], [-3]], cuts: [from], row: true, ax: "x" }) as const;
const drooping = { P: 40, fr: [[0, 0], [0, 3], [3, 3]], cuts: [17, 24], ax: "y" } as const; // biome-ignore format: a table
const swaying = (middle: number, top: number) =>
  ({ P: 24, bottom: true, fr: [[0, 0], [3, 0], [3, 3], [0, 3]], cuts: [middle, top], row: true, ax: "x" }) as const; // biome-ignore format: a table
const strips = (rows: number) => ({ P: 8, bottom: true, fh: rows }) as const;

/** The pictures of the layers. */
// biome-ignore format: a table
const WX_T: Record<string, Template> = {
  "sky-winter": { s: "sky_winter" }, "sky-spring": { s: "sky_spring" }, "sky-summer": { s: "sky_summer" }, "sky-fall": { s: "sky_fall" },
  "far-winter": { s: "far_winter" }, "far-spring": { s: "far_spring" }, "far-summer": { s: "far_summer" }, "far-fall": { s: "far_fall" },
  "far-heat": { s: "far_heat" },
  "deb-winter": { s: "deb_winter" }, "deb-spring": { s: "deb_spring" }, "deb-summer": { s: "deb_summer" }, "deb-fall": { s: "deb_fall" },
  "br-winter": { s: "branch_winter", ...drooping }, "br-winter-s": { s: "branch_winter_s", ...drooping },
  "br-spring": { s: "branch_spring", ...drooping }, "br-spring-s": { s: "branch_spring_s", ...drooping },
  "br-summer": { s: "branch_summer", ...drooping }, "br-summer-s": { s: "branch_summer_s", ...drooping },
  "br-fall": { s: "branch_fall", ...drooping }, "br-fall-s": { s: "branch_fall_s", ...drooping },
  "br-snow": { s: "branch_snow", ...drooping }, "br-snow-s": { s: "branch_snow_s", ...drooping },
  "pl-winter": { s: "bl_winter", ...still }, "pl-fall": { s: "bl_fall", ...still }, "pl-snow": { s: "bl_snow", ...still },
  "pl-spring": { s: "bl_spring", ...leaning(3) }, "pl-summer": { s: "bl_summer", ...leaning(4) }, "pl-heat": { s: "bl_heat", ...leaning(4) },
  "pr-winter": { s: "br_winter", ...still }, "pr-spring": { s: "br_spring", ...still }, "pr-snow": { s: "br_snow", ...still },
  "pr-summer": { s: "br_summer", ...leaning(9) }, "pr-heat": { s: "br_heat", ...leaning(9) }, "pr-fall": { s: "br_fall", ...leaning(7) },
  "gr-spring": { s: "ground_spring", ...strips(5) }, "gr-spring-lit": { s: "ground_spring_lit", ...strips(5) },
  "gr-summer": { s: "ground_summer", ...strips(7) }, "gr-summer-lit": { s: "ground_summer_lit", ...strips(7) },
  "gr-heat": { s: "ground_heat", ...strips(7) },
  "gr-fall": { s: "ground_fall", ...strips(4) }, "gr-fall-lit": { s: "ground_fall_lit", ...strips(4) },
  "gr-winter": { s: "ground_winter", ...strips(5) }, "gr-winter-lit": { s: "ground_winter_lit", ...strips(5) },
  "gr-snow": { s: "ground_snow", ...strips(6) },
  "cln-cloudy": { s: "cl_near_cloudy" }, "clf-cloudy": { s: "cl_far_cloudy" }, "cln-rain": { s: "cl_near_rain" }, "clf-rain": { s: "cl_far_rain" },
  deck: { s: "deck" }, bolt: { s: "bolt" }, birds: { s: "birds" }, sunh: { s: "sun_hot" },
  "sun-winter": { s: "sun_winter" }, "sun-spring": { s: "sun_spring" }, "sun-summer": { s: "sun_summer" }, "sun-fall": { s: "sun_fall" },
  "rain-f": { s: "rain_far" }, "rain-n": { s: "rain_near" }, "rain-sf": { s: "rain_storm_far" }, "rain-sn": { s: "rain_storm" },
  spl: { s: "splash" }, dim: { s: "dimple" }, drip: { s: "drip" },
  "snow-f": { s: "snow_far" }, "snow-n": { s: "snow_near" }, "snow-fm": { s: "snow_far_m" },
  gust: { s: "gust" }, "gust-m": { s: "gust_m" },
  "fog-f": { s: "fog_far" }, "fog-n": { s: "fog_near" }, "fog-x": { s: "fog_front" },
  "mote-spring": { s: "mote_spring" }, "mote-summer": { s: "mote_summer" },
  "leaf-a": { s: "leaf_a" }, "leaf-c": { s: "leaf_c" }, petal: { s: "petal" },
  "jet-snow": { s: "jetty_snow" }, "jet-cap": { s: "post_snow" }, "jet-leaves": { s: "jetty_leaves" },
  "reed-snow": { s: "reed_snow" }, ice: { s: "ice" }, lily: { s: "lily" },
  "flt-leaves": { s: "float_leaves" }, "flt-petals": { s: "float_petals" },
  "kelp-l": { s: "kelp_l", ...swaying(7, 13) }, "kelp-r": { s: "kelp_r", ...swaying(6, 11) }, silt: { s: "silt" },
  surf: { s: "surf" }, "surf-ice": { s: "surf_ice" }, "surf-rain": { s: "surf_rain" }, "surf-leaves": { s: "surf_leaves" },
};

const _wxVars = new Set<string>();

const _wxRows = (key: string): readonly string[] => rowsOf(WX_SPR, key);

const _wxSvg = ({ s, ...template }: Template): string => sheetSvg(WX_SPR[s]?.pal ?? {}, _wxRows(s), template);

/** The frames of a drawing, below each other. */
export function sheetSvg(
  pal: Packed["pal"],
  rows: readonly string[],
  { P, fh, fr = [[]], bottom, cuts = [], row, ax }: Omit<Template, "s">,
): string {
  const strip = fh ?? rows.length;
  const frames = fh ? Array.from({ length: rows.length / fh }, () => []) : fr;
  const pitch = P ?? strip;
  const drawn = frames.map((offsets, k) => {
    const shown = fh ? rows.slice(k * fh, (k + 1) * fh) : rows;
    const top = k * pitch + (bottom ? pitch - strip : 0);
    return [0, ...cuts].map((from, band) => {
      const to = cuts[band] ?? Number.POSITIVE_INFINITY;
      const within = shown.map((text, y) => {
        if (!row) return " ".repeat(from) + text.slice(from, to);
        const up = strip - 1 - y;
        return up >= from && up < to ? text : "";
      });
      const paths = pixelPaths(pal, within, top);
      const moved = Number((((band && offsets[band - 1]) || 0) / 3).toFixed(4));
      if (!moved || !paths) return paths;
      return `<g transform="translate(${ax === "x" ? `${moved} 0` : `0 ${moved}`})">${paths}</g>`;
    });
  });
  return styleSvg(rows[0]?.length ?? 0, pitch * frames.length, drawn.flat().join(""));
}

/** Gives the styles a layer's picture as `--wx-` and its key, once. */
export function _wxVar(key: string): void {
  const template = lookUp(WX_T, key);
  if (!template || _wxVars.has(key)) return;
  _wxVars.add(key);
  publish(`wx-${key}`, _wxSvg(template));
}
