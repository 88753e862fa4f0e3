/*
 * Picks the wall behind a thief and draws it. streetOf turns the name of whoever is robbed into a
 * wall, and wallBehind gives the markup for it, which refers to the pictures through style
 * variables instead of containing them. The pictures are published along with the reckoning of the
 * wall's height.
 */
import { remembered } from "../core/lookup";
import { html, type Markup } from "../core/markup";
import streets from "./art/streets.json";
import workplaces from "./art/workplaces.json";
import { flatSvg, publish } from "./packed";
import { SCENE_SCALE, type Sprite } from "./pix";

/* What stands behind thieves: a village where nobody is rich, and elsewhere the walls of those who are. */

type Court = keyof typeof streets.courts;
type Wall = "vault" | "village" | Court;

/** Whose walls have colours of their own. Everybody else is robbed in the village. */
export const ROBBED_AT: Readonly<Record<Court, readonly string[]>> = {
  city: [
    ...["Guard", "Nobleman", "Knight", "Merchant Lord", "Royal Guard", "Corrupt Official", "Eternal Emperor"],
    ...["Jeweller's Stall", "Emperor's Market", "Arcane Emporium"],
  ],
  shadows: [
    ...["Sorcerer", "Crime Lord", "Dark Merchant", "Shadow Broker", "Arcane Scholar", "Shadow Warlord", "Void Baron"],
    ...["Ancient Lich", "Void Phantom", "Grave Warden"],
    ...["Burial Grounds", "Mystic Bazaar", "Graveyard", "Dungeon Forge", "Dungeon Apothecary"],
    ...["Shadowlands Catacombs", "Shadow Market"],
  ],
  embers: ["Lava Lord", "Magma Foundry", "Infernal Ossuary", "Molten Apothecary"],
  ice: ["Frost Merchant", "Glacial Tyrant", "Frozen Quarry", "Frost Market Stall", "Frost Lumber Cache"],
  deep: [
    ...["Abyssal Sovereign", "Abyssal Warlord", "Drowned Overlord", "Relic Keeper"],
    ...["Abyssal Black Market", "Abyssal Relic Bazaar", "Drowned Market", "Sunken Reliquary"],
  ],
};
const COURTS = Object.keys(ROBBED_AT) as Court[];

/**
 * The first court that lists the name wins: Guard gives city, and Farmer, who is in no list, gives
 * village. A vault is never the answer, so whoever wants that wall has to name it.
 */
export const streetOf = (robbed: string): Wall =>
  COURTS.find((court) => ROBBED_AT[court].includes(robbed)) ?? "village";

function drawingsOf(wall: Wall): { thing: Sprite; snow: Sprite } {
  if (wall === "vault") return workplaces.wall;
  if (wall === "village") return streets.village;
  const { thing, snow } = streets.court;
  // The courts share one drawing and one snow; only the palette differs.
  return { thing: { ...thing, pal: streets.courts[wall] }, snow };
}

/** How high a wall is, once the page's styles have its pictures. */
const publishedHeight = remembered((wall: Wall): number => {
  const { thing, snow } = drawingsOf(wall);
  publish(`ss-${wall}`, flatSvg(thing));
  publish(`ss-${wall}-snow`, flatSvg(snow));
  return thing.rows.length * SCENE_SCALE;
});

/**
 * Asking for the height is also what publishes the pictures, so it can't be dropped. The variable
 * names must match those given to publish.
 */
export const wallBehind = (wall: Wall, winter: boolean): Markup =>
  html`<div class="ss-wall" style="height:${publishedHeight(wall)}px;--ss-wall:var(--ss-${wall});--ss-wall-snow:var(--ss-${wall}-snow)">${winter && html`<i></i>`}</div>`;
