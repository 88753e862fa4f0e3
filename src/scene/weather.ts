import "./weather.css";
import { SEASONS, WEATHERS } from "../content/weather";
import { lookUp } from "../core/lookup";
import { _wxVar } from "./weather-art";

/*
 * The season and the weather around a scene, as two wrappers of empty layers. Their classes say what a layer shows and
 * how it moves (`weather.css`); the empty children are what moves in it.
 */

/** Scenes whose middle must stay clear: whatever falls or flies passes behind it. */
const WX_CALM: ReadonlySet<string> = new Set(["crafting", "alchemy", "arcane_arts", "divinity"]);
/** Scenes whose branch hangs in from the right. */
const WX_RIGHT: ReadonlySet<string> = new Set(["crafting", "thieving"]);

/** Markup behind and in front of a scene's subject. */
export interface Layers {
  back: string;
  front: string;
}

/** Layers from the back to the front, with the keys of their pictures. */
export class Layering {
  readonly keys: string[] = [];
  private layers = "";

  add(classes: string, children: number, ...keys: string[]): void {
    this.layers += `<i class="${classes}">${"<i></i>".repeat(children)}</i>`;
    this.keys.push(...keys);
  }

  within(classes: readonly (string | false)[], style = ""): string {
    const attributes = `class="${classes.filter(Boolean).join(" ")}"${style && ` style="${style}"`}`;
    return this.layers && `<div ${attributes}>${this.layers}</div>`;
  }
}

function underwater(back: Layering, season: string, weather: string): void {
  const wet = weather === "rain" || weather === "thunder";
  if (weather === "thunder") back.add("wx-uflash", 0);
  back.add("wx-kl", 1, "kelp-l");
  back.add("wx-kr", 1, "kelp-r");
  back.add("wx-silt", 0, "silt");
  back.add("wx-surf", 1, season === "winter" ? "surf-ice" : "surf");
  if (season === "fall") back.add("wx-sleaf", 1, "surf-leaves");
  if (wet && season !== "winter") back.add("wx-sdim", 1, "surf-rain");
}

function openAir(back: Layering, front: Layering, season: string, weather: string, skill: string): void {
  const fish = skill === "fishing";
  const calm = WX_CALM.has(skill);
  const storm = weather === "thunder";
  const wet = storm || weather === "rain";
  const snow = weather === "snow";
  const gale = weather === "galewinds";
  const deep = snow && season === "winter";
  const heat = weather === "heatwave" && season === "summer";
  const look = heat ? "heat" : deep ? "snow" : season;

  back.keys.push(`sky-${season}`);
  if (weather === "sunny") {
    back.add("wx-sun wx-pc", 0, `sun-${season}`);
    back.add("wx-birds", 2, "birds");
  }
  if (weather === "heatwave") back.add("wx-hot", 0, "sunh");
  if (storm) back.add("wx-storm", 3, "deck", "bolt");
  if (weather === "cloudy" || weather === "rain" || snow) {
    const clouds = weather === "cloudy" ? "cloudy" : "rain";
    back.add("wx-cl", 2, `cln-${clouds}`, `clf-${clouds}`);
  }
  back.add("wx-far wx-pc", heat ? 1 : 0, heat ? "far-heat" : `far-${season}`);
  if (fish && season === "winter") back.add("wx-jet", 0, "jet-cap", "jet-snow");
  if (fish && season === "fall") back.add("wx-jet", 0, "jet-leaves");
  const branch = `br-${deep ? "snow" : season}${fish ? "-s" : ""}`;
  back.add("wx-br wx-pc", gale ? 1 : wet ? 2 : 0, branch, ...(wet ? ["drip"] : []));
  if (!fish) {
    back.add("wx-pl wx-pc", gale ? 1 : 0, `pl-${look}`);
    back.add("wx-pr wx-pc", gale ? 1 : 0, `pr-${look}`);
    const ground = weather === "sunny" ? `gr-${season}-lit` : `gr-${look}`;
    back.add("wx-gr wx-pc", gale || wet ? 1 : 0, ground, ...(wet ? ["spl"] : []));
  }
  if (weather === "foggy") {
    back.add("wx-fogb", 1, "fog-f");
    back.add("wx-fogn", 1, "fog-n");
  }
  const rain = storm ? ["rain-sf", "rain-sn"] : ["rain-f", "rain-n"];
  const far = calm ? 2 : 1;
  if (wet) back.add("wx-rf", far, ...rain.slice(0, far));
  if (snow) back.add("wx-sf", far, ...(calm ? ["snow-n", "snow-fm"] : ["snow-f"]));
  if (gale) back.add("wx-gust", far, ...(calm ? ["gust-m", `deb-${season}`] : ["gust"]));

  if (fish) {
    if (season === "winter") front.add("wx-ice", 0, "reed-snow", "ice");
    else if (season === "summer") front.add("wx-lily", 0, "lily");
    else front.add("wx-flt", 1, season === "fall" ? "flt-leaves" : "flt-petals");
    if (wet) front.add("wx-dim", 1, "dim");
  }
  if (!calm) {
    if (wet) front.add("wx-rn", 1, ...rain.slice(1));
    if (snow) front.add("wx-sn", 1, "snow-n");
    if (gale) front.add("wx-deb", 1, `deb-${season}`);
  }
  if (weather === "foggy") front.add("wx-fog", 1, "fog-x");
  if (weather === "sunny" && (season === "spring" || season === "summer")) front.add("wx-mote", 1, `mote-${season}`);
  if (!gale && (season === "fall" || season === "spring")) {
    front.add("wx-lf wx-lf1", 1, season === "fall" ? "leaf-a" : "petal");
    front.add("wx-lf wx-lf2", 1, season === "fall" ? "leaf-c" : "petal");
  }
}

/** What lies around a skill's scene. `underwater` is for work on the ground of the sea. */
export function wxLayers(
  season: string,
  weather: string,
  skill: string,
  options: { underwater?: boolean } = {},
): Layers {
  const [time, sky] = [lookUp(SEASONS, season) ? season : "summer", lookUp(WEATHERS, weather) ? weather : "none"];
  const [back, front] = [new Layering(), new Layering()];
  if (options.underwater) underwater(back, time, sky);
  else openAir(back, front, time, sky, skill);
  for (const key of [...back.keys, ...front.keys]) _wxVar(key);
  const classes = [
    `wx-${time}`,
    `wx-w-${sky}`,
    `wx-k-${skill}`,
    WX_RIGHT.has(skill) && "wx-r",
    skill === "fishing" && "wx-fish",
    WX_CALM.has(skill) && "wx-calm",
    options.underwater === true && "wx-uw",
  ];
  return { back: back.within(["wx-back", ...classes]), front: front.within(["wx-front", ...classes]) };
}
