import art from "./art/fishing.json";
import { flatSvg, publish } from "./packed";
import { _ssPix, type Sprite } from "./pix";

/** The water and what stands in it. */
const SS_FISH: Readonly<Record<keyof typeof art, Sprite>> = art;

/** Tiles that the style sheet repeats and moves, as `--ss-fish-water` and so on. */
const TILES = ["WATER", "SWELL", "LIGHT", "DEEP", "JETTY", "SHADE", "RIPPLE", "SPLASH"] as const;

for (const key of TILES) publish(`ss-fish-${key.toLowerCase()}`, flatSvg(SS_FISH[key]));

export const SS_FISH_ART = {
  post: _ssPix(SS_FISH.POST),
  reeds: _ssPix(SS_FISH.REEDS),
  bob: _ssPix(SS_FISH.BOB),
} as const;
