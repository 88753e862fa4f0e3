import art from "./art/fishing.json";
import { _ssPix, type Sprite } from "./pix";

/** The water and what stands in it. */
export const SS_FISH: Readonly<Record<keyof typeof art, Sprite>> = art;

/** A sprite as a picture for style sheets. */
export const _ssTile = (sprite: Sprite): string =>
  `url("data:image/svg+xml,${encodeURIComponent(_ssPix(sprite).replace("<svg ", '<svg xmlns="http://www.w3.org/2000/svg" '))}")`;

/** Tiles that the style sheet repeats and moves, as `--ss-fish-water` and so on. */
const TILES = ["WATER", "SWELL", "LIGHT", "DEEP", "JETTY", "SHADE", "RIPPLE", "SPLASH"] as const;

if (typeof document !== "undefined")
  for (const key of TILES)
    document.documentElement.style.setProperty(`--ss-fish-${key.toLowerCase()}`, _ssTile(SS_FISH[key]));

export const SS_FISH_ART = {
  post: _ssPix(SS_FISH.POST),
  reeds: _ssPix(SS_FISH.REEDS),
  bob: _ssPix(SS_FISH.BOB),
} as const;
