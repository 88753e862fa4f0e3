import { html, type Markup, raw } from "../core/markup";
import art from "./art/workplaces.json";
import { flatSvg, publish } from "./packed";
import { _ssPix, type Sprite } from "./pix";

/* What stands under and behind the item that a scene shows. */

interface Place {
  thing: Sprite;
  /** Lies on it in winter. */
  snow: Sprite;
}

const drawn = ({ thing, snow }: Place): Record<"true" | "false", Markup> => {
  const bare = raw(_ssPix(thing));
  return { false: bare, true: html`${bare}${raw(_ssPix(snow))}` };
};

const PLACES = {
  bench: drawn(art.bench),
  laboratory: drawn(art.laboratory),
  forge: drawn(art.forge),
  kitchen: drawn(art.kitchen),
  chapel: drawn(art.chapel),
  gate: drawn(art.gate),
  hoard: drawn(art.hoard),
  pillar: drawn(art.pillar),
  padlock: drawn(art.padlock),
};
publish("ss-links", flatSvg(art.chain.thing));
const racks = art.racks.map(drawn);

const place = (name: string, pictures: ReturnType<typeof drawn> | undefined, winter: boolean): Markup =>
  html`<div class="ss-place ss-${name}">${pictures?.[`${winter}`]}</div>`;

export const workplace = (name: keyof typeof PLACES, winter: boolean): Markup => place(name, PLACES[name], winter);

/** Shelves for so many materials. */
export const rackFor = (materials: number, winter: boolean): Markup =>
  place("rack", racks[Math.max(1, materials) - 1], winter);
