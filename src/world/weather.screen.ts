/*
 * Shows the season and the weather of the moment in one window, and a legend of all of them in a
 * second one reached through its help button. Both take the server's time, look up the current ids
 * and draw their entries through the same row helper. The legend adds notes on which entries are
 * active and which belong to one season only.
 */
import { toggleHelp } from "../parts/help";
import "./weather.css";
import { SEASONS, type Season, type SeasonId, type Sky, WEATHERS, type WeatherId } from "../content/weather";
import { serverNow } from "../core/clock";
import { modal, showModal } from "../core/dialogs";
import { fmtTime } from "../core/format";
import { boldIn, type Hole, html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tAside, tMisc, tWeather } from "../core/text";
import { _seasonNextChangeMs, _weatherNextChangeMs, getSeasonAt, getWeatherAt } from "./weather";

export const skyIcon = ({ icon }: Sky, size: number): Markup =>
  html`<img class="icon" src="${icon}" alt="" width="${size}" height="${size}">`;

interface Row {
  text: string;
  notes?: Hole;
  /**
   * The explicit undefined lets legendRow hand on a missing tint, even under
   * exactOptionalPropertyTypes.
   */
  tint?: string | undefined;
}

const row = (sky: Sky, { text, notes, tint }: Row): Markup => html`
  <div class="sky-row" style="${tint && `background:${tint}`}">
    ${skyIcon(sky, 32)}
    <div>${boldIn(sky.color, tWeather(sky.name))}${notes}<p>${text}</p></div>
  </div>`;

/** The season and the weather of now. */
export function showWeatherModal(): void {
  // One reading serves both lookups, so season and weather belong to the same moment even when a
  // change falls between the two calls.
  const now = serverNow();
  const season = SEASONS[getSeasonAt(now)];
  const weather = WEATHERS[getWeatherAt(now)];
  const help = html`<button class="round-btn" title="${tMisc("All seasons and weathers")}" ${tap(showWeatherLegend)}>?</button>`;
  const changes = _fill(
    tMisc("Weather changes in {0}, season in {1}. Buffs apply online and offline."),
    fmtTime(_weatherNextChangeMs()),
    fmtTime(_seasonNextChangeMs()),
  );
  showModal(
    modal(
      html`${tMisc("Season and Weather")}${help}`,
      html`
        ${row(season, { text: _fill(tMisc("For 28 days: {0}"), tWeather(season.desc)), tint: season.tint })}
        ${row(weather, { text: _fill(tMisc("For 7 days: {0}"), tWeather(weather.desc)) })}
        <p class="sky-note">${changes}</p>`,
    ),
  );
}

/**
 * Keyed by the ids of the weathers; an id without an entry gives undefined, and legendRow then
 * adds no such note. The value type ties each text to what tMisc accepts.
 */
const ONLY_IN: Readonly<Partial<Record<string, Parameters<typeof tMisc>[0]>>> = {
  snow: "Winter only",
  heatwave: "Summer only",
};

function legendRow(id: SeasonId | WeatherId, sky: Sky | Season, current: string): Markup {
  const only = ONLY_IN[id];
  const notes = html`
    ${only && html`<span class="text-dim">${tAside(tMisc(only))}</span>`}
    ${id === current && html`<span class="text-green"> ${tMisc("(active)")}</span>`}`;
  // Only a season is sure to have a tint, so the check with "in" narrows the union before the
  // field is read.
  return row(sky, { text: tWeather(sky.desc), notes, tint: "tint" in sky ? sky.tint : undefined });
}

/** All seasons and weathers, over the window that may be open; asked for again, it closes. */
function showWeatherLegend(): void {
  const now = serverNow();
  // Id is inferred from the map, so the current id must be one of its own keys. Object.keys gives
  // plain strings, hence the cast; the rows keep the order of the map.
  const rows = <Id extends SeasonId | WeatherId>(skies: Readonly<Record<Id, Sky>>, current: Id): Markup[] =>
    (Object.keys(skies) as Id[]).map((id) => legendRow(id, skies[id], current));
  toggleHelp("weather-legend-modal", {
    title: tMisc("Seasons and Weathers"),
    body: html`
      <h3 class="sky-heading">${tMisc("Seasons (28 days each)")}</h3>
      ${rows(SEASONS, getSeasonAt(now))}
      <h3 class="sky-heading">${tMisc("Weathers (7 days each)")}</h3>
      ${rows(WEATHERS, getWeatherAt(now))}`,
  });
}
