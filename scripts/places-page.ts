/** The part of `places.mjs` that runs in the browser. */
import "../src/bosses/look.css";
import { monsterIcon } from "../src/art/icon";
import { MONSTERS } from "../src/content/monsters";
import { SKILL_BOSSES, WORLD_BOSS } from "../src/content/weekly-bosses";
import { html, type Markup, raw } from "../src/core/markup";
import { czLayers, czZoneOf } from "../src/scene/backdrops";

const PICTURE = 80;

/** Everybody who is at home somewhere: the weekly bosses, and the boss of each zone. */
const HOSTS: readonly (readonly [id: string, picture: Markup])[] = [
  ...[WORLD_BOSS, ...SKILL_BOSSES].map(
    ({ id, img }) => [id, html`<img src="/${img}" alt="" width="${PICTURE}" height="${PICTURE}">`] as const,
  ),
  ...Object.values(MONSTERS).flatMap((zone) =>
    zone.slice(-1).map((boss) => [boss.id, monsterIcon(boss, PICTURE)] as const),
  ),
];

/** Shows their cards in a season and a weather, as they are that many milliseconds after the page started. */
export async function show(width: number, season: string, weather: string, moment: number): Promise<void> {
  const cards = HOSTS.map(([id, picture]) => {
    const back = czLayers(czZoneOf({ id }) ?? "", season, weather, { card: "boss" });
    return html`<div class="boss-card">
      <div class="boss-place" data-host="${id}">${raw(back)}</div>
      <div class="boss-scene"><div class="boss-picture">${picture}</div></div>
    </div>`;
  });
  document.body.innerHTML = html`<style>
      body { display: grid; grid-template-columns: repeat(3, ${width}px); gap: 6px; width: max-content; margin: 0 }
      .boss-card { height: 150px }
      .boss-card .cz-back { --cz-now: ${moment} !important; content-visibility: visible }
    </style>${cards}`.text;
  await Promise.all([...document.images].map((image) => image.decode()));
  for (const animation of document.getAnimations()) {
    animation.pause();
    animation.currentTime = 0;
  }
}
