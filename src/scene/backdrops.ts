/*
 * Composes the markup behind the cards of bosses and around the scenes of skills. `skyOver` first
 * reduces season and weather to what the zone shows; then the zone's entry in `PLACES` or `NODES`
 * adds layers to a `Layering` and names the pictures they need. The layers hold no pictures
 * themselves, so the named keys must go through `_czVar` for the styles to have them. `czCard`
 * finds the zone of a foe and the present weather for `czLayers`, while `czSkillLayers` returns
 * one wrapper for behind the scene and one for before it. A zone without an entry gives empty
 * strings.
 */
import { MONSTERS } from "../content/monsters";
import { SEASONS, WEATHERS } from "../content/weather";
import { monotonicNow, serverNow } from "../core/clock";
import { lookUp } from "../core/lookup";
import { isOn } from "../core/switches";
import type { ZoneId } from "../core/types";
import { getSeasonAt, getWeatherAt } from "../world/weather";
import { _czStyle, _czVar } from "./backdrop-art";
import { hasNodes, type NodeZone } from "./nodes";
import { Layering, type Layers } from "./weather";

/*
 * The zones and the places of the bosses, as wrappers of empty layers like those of the weather. `backdrops.css` says
 * where each lies and how it moves.
 */

type BackdropZone = ZoneId | "castle" | "grove" | "sea" | "mountain";

/** The weather that can be seen there; in any other there is none. */
const CZ_SHOWS: Readonly<Record<BackdropZone, string>> = {
  meadow: "*",
  forest: "*",
  dungeon: "",
  shadowlands: "foggy thunder",
  volcano: "heatwave",
  frostlands: "snow galewinds foggy",
  abyssal: "",
  ruins: "",
  haunted: "rain foggy thunder galewinds",
  castle: "thunder",
  grove: "*",
  sea: "sunny rain thunder foggy galewinds",
  mountain: "snow galewinds foggy rain thunder",
};

/**
 * Zones whose wrapper gets a season class. The volcano gets none, although its `heat` still asks
 * for summer.
 */
const CZ_SEASONAL: ReadonlySet<string> = new Set(["meadow", "forest", "grove", "mountain"]);

/**
 * By the foe's id. The entry of `world_boss_ashlyn` also serves any foe with the `_worldBoss`
 * flag.
 */
const CZ_BOSS: Readonly<Record<string, BackdropZone>> = {
  world_boss_ashlyn: "castle",
  skill_boss_treant: "grove",
  skill_boss_kraken: "sea",
  skill_boss_golem: "mountain",
};

/** Fights and demonstrations go without a backdrop. */
const CZ_COMBAT: boolean = false;

/** The sky of a place, and whether anything flies in its air. */
interface Sky {
  /**
   * A key of `SEASONS`; an unknown season has become summer.
   */
  season: string;
  /**
   * A key of `WEATHERS`, or "none" when the zone doesn't show it.
   */
  weather: string;
  /**
   * Heatwave in summer only, so in fall `weather` may be heatwave while this is false.
   */
  heat: boolean;
  /**
   * Snow in winter only; snow in spring leaves the grounds as they are in spring.
   */
  deep: boolean;
  wet: boolean;
  storm: boolean;
  gale: boolean;
  /**
   * False on a still card, where rain, snow, gales and drifting things are left out.
   */
  air: boolean;
  /** What plants and grounds look like. */
  look: string;
}

/**
 * Works out the sky from raw names. Rain over the castle, which shows only thunder, becomes "none"
 * and sets no weather flag; snow in winter over the meadow sets `deep` and makes `look` "snow", so
 * that a ground named by its look is the snowy one.
 */
function skyOver(zone: BackdropZone, season: string, weather: string, air: boolean): Sky {
  const time = lookUp(SEASONS, season) ? season : "summer";
  const seen = CZ_SHOWS[zone] === "*" || CZ_SHOWS[zone].split(" ").includes(weather);
  const now = seen && lookUp(WEATHERS, weather) ? weather : "none";
  const heat = now === "heatwave" && time === "summer";
  const deep = now === "snow" && time === "winter";
  const storm = now === "thunder";
  return {
    season: time,
    weather: now,
    ...{ heat, deep, storm, air },
    wet: storm || now === "rain",
    gale: now === "galewinds",
    look: heat ? "heat" : deep ? "snow" : time,
  };
}

// ---- what several places share

const RAIN_CLOUDS = ["wx:cln-rain", "wx:clf-rain"] as const;

/**
 * `sun` says whether the place has open sky. For forest and grove it is false: the sun's layers
 * are left out, and a storm is one plain layer instead of deck and bolt.
 */
function skyWeather(back: Layering, { season, weather, storm, air }: Sky, sun: boolean): void {
  if (weather === "sunny") {
    if (sun) back.add("cz-sun", 0, `sun_${season}`);
    if (air) back.add("cz-birds", 2, "wx:birds");
  }
  if (weather === "heatwave" && sun) back.add("cz-hot", 0, "wx:sunh");
  if (storm && sun) lightning(back);
  else if (storm) back.add("cz-storm", 1);
  if (weather === "cloudy") back.add("cz-cl", 2, "wx:cln-cloudy", "wx:clf-cloudy");
  if (weather === "rain" || weather === "snow") back.add("cz-cl", 2, ...RAIN_CLOUDS);
}

/**
 * The same class as the plain storm, but with three children; a place may bring its own bolt.
 */
const lightning = (back: Layering, bolt = "wx:bolt"): void => back.add("cz-storm", 3, "wx:deck", bolt);

function fog(back: Layering): void {
  back.add("cz-fogb", 1, "wx:fog-f");
  back.add("cz-fogn", 1, "wx:fog-n");
  back.add("cz-fog", 1, "wx:fog-x");
}

function rain(back: Layering, storm: boolean): void {
  back.add("cz-rf", 1, storm ? "wx:rain-sf" : "wx:rain-f");
  back.add("cz-rn", 1, storm ? "wx:rain-sn" : "wx:rain-n");
}

function snow(back: Layering): void {
  back.add("cz-sf", 1, "wx:snow-f");
  back.add("cz-sn", 1, "wx:snow-n");
}

function gale(back: Layering, debris: string): void {
  back.add("cz-gust", 1, "wx:gust");
  back.add("cz-deb", 1, debris);
}

function airWeather(back: Layering, sky: Sky, debris: string): void {
  // Fog comes before the check on `air` because it stays on still cards.
  if (sky.weather === "foggy") fog(back);
  if (!sky.air) return;
  if (sky.wet) rain(back, sky.storm);
  if (sky.weather === "snow") snow(back);
  if (sky.gale) gale(back, debris);
}

const fernOf = (season: string): string =>
  season === "fall" ? "fern_fall" : season === "winter" ? "fern_snow" : "fern_green";

function kelpForest(back: Layering): void {
  // The sky has no layer of its own here, so its key is put on the list by hand; without it the
  // picture wouldn't be asked for.
  back.keys.push("sky_abyss");
  back.add("cz-far", 0, "far_abyss");
  back.add("cz-kl", 1, "kelp_l");
  back.add("cz-kr", 1, "kelp_r");
  back.add("cz-gnd", 0, "gnd_abyss");
}

function sunkenCity(back: Layering): void {
  back.keys.push("sky_ruins");
  back.add("cz-far", 0, "far_ruins");
  back.add("cz-coll", 0, "col_l");
  back.add("cz-colr", 0, "col_r");
  back.add("cz-wkl", 1, "wx:kelp-l");
  back.add("cz-wkr", 1, "wx:kelp-r");
  back.add("cz-gnd", 0, "gnd_ruins");
}

// ---- the places

const PLACES: Readonly<Record<BackdropZone, (back: Layering, sky: Sky) => void>> = {
  meadow(back, sky) {
    const { season, look, heat, deep } = sky;
    const summer = season === "summer";
    back.keys.push(`wx:sky-${season}`);
    skyWeather(back, sky, true);
    back.add("cz-far cz-pc", heat ? 1 : 0, `hills_${heat ? "heat" : season}`);
    back.add("cz-fence cz-pc", 0, season === "winter" ? "fence_snow" : "fence");
    // In summer the `pr` picture takes this side and the `pl` one the other. Otherwise `pl` is
    // here, and the other side has `pr` in spring or else a grass: a snowy winter day gives
    // `wx:pl-snow` and `grass_deep`.
    back.add("cz-pl cz-pc", 0, `wx:${summer ? "pr" : "pl"}-${look}`);
    const grass = deep ? "grass_deep" : season === "winter" ? "grass_frost" : "grass_fall";
    back.add("cz-pr cz-pc", 0, summer ? `wx:pl-${look}` : season === "spring" ? "wx:pr-spring" : grass);
    // Sunny weather excludes heat and deep snow, so the season alone names the lit field.
    back.add("cz-gnd cz-pc", 0, sky.weather === "sunny" ? `fld_${season}_lit` : `fld_${look}`);
    airWeather(back, sky, `wx:deb-${season}`);
  },

  forest(back, sky) {
    const { season, look, heat } = sky;
    back.keys.push(`wx:sky-${season}`);
    skyWeather(back, sky, false);
    back.add("cz-far cz-pc", heat ? 1 : 0, `wx:far-${heat ? "heat" : season}`);
    back.add("cz-dist", 0, `dist_${season}`);
    back.add("cz-tl cz-pc", 0, "bark", "roots", "bark_t", "roots_t");
    // Names no pictures, as the layer before has named those of both trunks and a key needs
    // publishing only once. Torches, pillars and candles do the same.
    back.add("cz-tr cz-pc", 0);
    back.add("cz-fern cz-pc", 0, fernOf(season));
    back.add("cz-gnd cz-pc", 0, `ffl_${look}`);
    back.add("cz-can cz-pc", 0, `can_${season}`);
    airWeather(back, sky, `wx:deb-${season}`);
  },

  dungeon(back) {
    back.add("cz-wall", 0, "wall");
    back.add("cz-arch", 0, "arch");
    back.add("cz-chain", 0, "chain");
    back.add("cz-torch cz-t1", 1, "sconce", "flame");
    back.add("cz-torch cz-t2", 1);
    back.add("cz-gnd", 0, "flags");
  },

  shadowlands(back, { storm, weather, air }) {
    back.keys.push("sky_shadow");
    if (storm) lightning(back, "vbolt");
    back.add("cz-far", 0, "far_shadow");
    back.add("cz-rkl", 0, "rock_l");
    back.add("cz-rkr", 0, "rock_r");
    back.add("cz-gnd", 0, "gnd_shadow");
    // The fog here has two pictures of its own, so the shared `fog` isn't used.
    if (weather === "foggy") {
      back.add("cz-fogb", 1, "vfog_f");
      back.add("cz-fogn", 1, "vfog_n");
    }
    if (air) back.add("cz-mote", 1, "motes");
  },

  volcano(back, { heat, air }) {
    back.keys.push("sky_volcano");
    back.add("cz-far", 1, heat ? "far_volc_h" : "far_volc");
    back.add("cz-basl", 0, "bas_l");
    back.add("cz-basr", 0, "bas_r");
    back.add("cz-gnd", 0, "gnd_volc");
    back.add("cz-lava", 2, "lava_l", "lava_r");
    if (air) back.add("cz-ash", 1, "ash");
  },

  frostlands(back, sky) {
    const snows = sky.weather === "snow";
    back.keys.push("wx:sky-winter");
    if (snows) back.add("cz-cl", 2, ...RAIN_CLOUDS);
    back.add("cz-far", 0, "far_frost");
    back.add("cz-icel", 0, "ice_l");
    back.add("cz-icer", 0, "ice_r");
    back.add("cz-gnd", 0, snows ? "gnd_frost_s" : "gnd_frost");
    if (sky.weather === "foggy") fog(back);
    if (!sky.air) return;
    // Flakes drift here in any weather; snowfall adds the near ones to the far ones.
    if (snows) snow(back);
    else back.add("cz-sf", 1, "wx:snow-f");
    if (sky.gale) gale(back, "wx:deb-winter");
  },

  abyssal(back, { air }) {
    kelpForest(back);
    if (air) back.add("cz-bub", 2, "bub");
  },

  ruins(back, { air }) {
    sunkenCity(back);
    if (air) back.add("cz-silt", 1, "silt_d");
  },

  haunted(back, sky) {
    const { weather, storm } = sky;
    back.keys.push("sky_haunted");
    // Rain, storm and fog hide the moon.
    if (!sky.wet && weather !== "foggy") back.add("cz-moon", 0, "moon");
    if (storm) lightning(back);
    if (weather === "rain") back.add("cz-cl", 2, ...RAIN_CLOUDS);
    back.add("cz-far cz-pc", 0, "far_haunt");
    back.add("cz-tree cz-pc", 0, "tree_d");
    back.add("cz-grr cz-pc", 0, "grave_r");
    back.add("cz-gnd cz-pc", 0, "gnd_haunt");
    back.add("cz-mist", 1, "mist");
    back.add("cz-pump", 1, "pumpkin");
    airWeather(back, sky, "wx:deb-fall");
  },

  castle(back, { storm }) {
    back.add("cz-cwall", 0, "cwall");
    // The weather is seen through the window only: thunder swaps the view, and no rain is added
    // although `wet` is set.
    if (storm) back.add("cz-wv", 2, "win_storm", "win_flash", "win_bolt");
    else back.add("cz-wv", 0, "win_view");
    back.add("cz-wf", 0, "win_frame");
    back.add("cz-pil cz-pil1", 0, "pillar");
    back.add("cz-pil cz-pil2", 0);
    back.add("cz-ban", 0, "banner");
    back.add("cz-cdl cz-cdl1", 1, "candel", "cflame");
    back.add("cz-cdl cz-cdl2", 1);
    back.add("cz-gnd", 0, "cfloor");
  },

  grove(back, sky) {
    const { season, look, heat } = sky;
    back.keys.push(`wx:sky-${season}`);
    skyWeather(back, sky, false);
    back.add("cz-far cz-pc", heat ? 1 : 0, `far_grove_${heat ? "heat" : season}`);
    back.add("cz-gtl cz-pc", 0, "gtrunk");
    back.add("cz-gtr cz-pc", 0);
    back.add("cz-mossh cz-pc", 0, "moss_h");
    back.add("cz-gfern cz-pc", 0, fernOf(season));
    back.add("cz-gnd cz-pc", 0, `ffl_${look}`);
    back.add("cz-can cz-pc", 0, `can_${season}`);
    airWeather(back, sky, `wx:deb-${season}`);
  },

  sea(back, sky) {
    const { weather, storm, air } = sky;
    back.keys.push("sky_sea", "kmask");
    if (weather === "sunny") {
      back.add("cz-ssun", 0, "sun_sea");
      if (air) back.add("cz-birds", 2, "wx:birds");
    }
    if (storm) lightning(back);
    if (weather === "rain") back.add("cz-cl", 2, ...RAIN_CLOUDS);
    back.add("cz-far", 0, "far_sea");
    back.add("cz-swf", 1, "swell_f");
    back.add("cz-swn", 1, "swell_n");
    back.add("cz-gnd", 0, "gnd_sea");
    airWeather(back, sky, "spray");
  },

  mountain(back, sky) {
    const { season, weather, storm, deep } = sky;
    back.keys.push(`wx:sky-${season}`);
    if (storm) lightning(back);
    if (weather === "rain" || weather === "snow") back.add("cz-cl", 2, ...RAIN_CLOUDS);
    back.add("cz-far cz-pc", 0, season === "winter" ? "far_mtn_w" : "far_mtn");
    back.add("cz-cliff cz-pc", 0, `cliff_${season}`);
    back.add("cz-qry cz-pc", 0, `quarry_${season}`);
    back.add("cz-gnd cz-pc", 0, `gnd_mtn_${deep ? "snow" : season}`);
    airWeather(back, sky, season === "winter" ? "wx:deb-winter" : "grit");
  },
};

interface CardLook {
  card?: string;
  /** Nothing moves, and nothing is in the air but fog. */
  still?: boolean;
}

/** What lies behind a card on which somebody fights there. */
export function czLayers(
  zone: string,
  season: string,
  weather: string,
  { card, still = false }: CardLook = {},
): string {
  // An unknown zone ends here, so the cast below holds and the styles aren't added for nothing.
  const compose = lookUp(PLACES, zone);
  if (!compose) return "";
  _czStyle();
  const place = zone as BackdropZone;
  const sky = skyOver(place, season, weather, !still);
  const back = new Layering();
  // Any other name, or none, counts as a fight.
  const kind = card === "demo" || card === "boss" ? card : "fight";
  if (kind === "demo") back.add("cz-tint", 0);
  compose(back, sky);
  // The sea alone goes without the shared edge picture.
  if (zone !== "sea") _czVar("edge");
  // Only now is the list complete, since the composition above fills it.
  for (const key of back.keys) _czVar(key);
  const classes = [
    "cz-back",
    `cz-${kind}`,
    `cz-z-${zone}`,
    CZ_SEASONAL.has(zone) && `cz-s-${sky.season}`,
    `cz-w-${sky.weather}`,
    sky.heat && "cz-heat",
    sky.deep && "cz-deep",
    !still && "cz-run",
  ];
  return back.within(classes, `--cz-now:${Math.round(monotonicNow())}`);
}

interface Foe {
  id: string;
  _worldBoss?: boolean;
}

/**
 * Tries in turn the world boss flag, the table of bosses and the zone whose monster list has the
 * id, so a boss's own place wins over its home. Undefined means that no zone is known.
 */
export function czZoneOf(foe?: Foe | null): string | undefined {
  if (!foe) return undefined;
  if (foe._worldBoss) return CZ_BOSS.world_boss_ashlyn;
  const home = Object.entries(MONSTERS).find(([, monsters]) => monsters.some(({ id }) => id === foe.id));
  return lookUp(CZ_BOSS, foe.id) ?? home?.[0];
}

/** What lies behind the card of a fight, of a boss or of a demonstration; nothing when it can't be drawn. */
export function czCard(foe: Foe | null, card: "boss" | "fight" | "demo"): string {
  // With `CZ_COMBAT` off only bosses get past this.
  if (!CZ_COMBAT && card !== "boss") return "";
  // A backdrop is decoration: a failure is logged and the card goes without.
  try {
    const now = serverNow();
    const still = !isOn("combatEffects");
    return czLayers(czZoneOf(foe) ?? "", getSeasonAt(now), getWeatherAt(now), { card, still });
  } catch (error) {
    console.warn("Could not draw a backdrop", error);
    return "";
  }
}

// ---- around the scenes of skills

const NODES: Readonly<Record<NodeZone, (back: Layering, front: Layering, sky: Sky, fish: boolean) => void>> = {
  // Splits the weather in depth: far snow, two layers of fog and the gusts lie behind the scene,
  // while near snow, debris and the last layer of fog go before it. The far flakes are there in
  // any weather, as on the zone's card when it isn't still.
  frostlands(back, front, { weather, gale: blows }, fish) {
    const snows = weather === "snow";
    const fogs = weather === "foggy";
    back.keys.push("wx:sky-winter");
    if (snows) back.add("cz-cl", 2, ...RAIN_CLOUDS);
    back.add("cz-far", 0, "far_frost");
    if (fish) back.add("cz-shore", 0, "shore_snow");
    else {
      back.add("cz-skl", 0, "ice_sl");
      back.add("cz-skr", 0, "ice_sr");
      back.add("cz-gnd", 0, snows ? "gnd_frost_s" : "gnd_frost");
    }
    if (fogs) {
      back.add("cz-fogb", 1, "wx:fog-f");
      back.add("cz-fogn", 1, "wx:fog-n");
    }
    back.add("cz-sf", 1, "wx:snow-f");
    if (blows) back.add("cz-gust", 1, "wx:gust");

    if (fish) {
      front.add("cz-ice", 0, "wx:reed-snow", "wx:ice");
      front.add("cz-floes", 0, "floes");
    }
    if (snows) front.add("cz-sn", 1, "wx:snow-n");
    if (blows) front.add("cz-deb", 1, "wx:deb-winter");
    if (fogs) front.add("cz-fog", 1, "wx:fog-x");
  },

  // Skills other than fishing share the card's kelp forest and leave the front empty.
  abyssal(back, front, _, fish) {
    if (fish) {
      back.keys.push("sky_night");
      back.add("cz-far", 0, "far_arch");
      front.add("cz-wtint", 0);
    } else {
      kelpForest(back);
      back.add("cz-bub", 2, "bub");
    }
  },

  // Built like `abyssal`: fishing has pictures of its own, and the rest share `sunkenCity` with
  // the card.
  ruins(back, front, _, fish) {
    if (fish) {
      back.keys.push("sky_ruins_s");
      back.add("cz-far", 0, "far_ruins_s");
      back.add("cz-archw", 0, "arch_w");
      back.add("cz-colw", 0, "col_w");
      front.add("cz-wtint", 0);
    } else {
      sunkenCity(back);
      back.add("cz-silt", 1, "silt_d");
    }
  },
};

/** What lies around the scene of a resource that only one zone has. */
export function czSkillLayers(zone: string, season: string, weather: string, skill: string): Layers {
  const compose = lookUp(NODES, zone);
  if (!compose || !hasNodes(skill)) return { back: "", front: "" };
  _czStyle();
  // These scenes have no still form, so `air` is true throughout and the compositions don't ask
  // for it.
  const sky = skyOver(zone as NodeZone, season, weather, true);
  const [back, front] = [new Layering(), new Layering()];
  // Added before the composition, which makes it the first layer in the markup.
  back.add("cz-tint", 0);
  compose(back, front, sky, skill === "fishing");
  for (const key of [...back.keys, ...front.keys]) _czVar(key);
  // Both wrappers share these; `cz-z-` behind and `cz-fz-` in front let the styles tell the two
  // halves of a zone apart.
  const classes = ["cz-sk", `cz-k-${skill}`, `cz-w-${sky.weather}`, skill === "fishing" && "cz-fish"];
  return {
    back: back.within(["cz-back", ...classes, `cz-z-${zone}`]),
    front: front.within(["cz-front", ...classes, `cz-fz-${zone}`]),
  };
}
