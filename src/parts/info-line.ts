/*
 * Draws one line of two bands: season and weather with the time until they next change, and the
 * community band. Each band sits in a holder marked by a data attribute, so that it can be drawn
 * again in place while the page around it stays. The first drawing and the later refills go
 * through the same render functions.
 */
import "./info-line.css";
import { SEASONS, type Sky, WEATHERS } from "../content/weather";
import { serverNow } from "../core/clock";
import { fmtTime } from "../core/format";
import { html, type Markup } from "../core/markup";
import { refreshTab } from "../core/screen";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { tWeather } from "../core/text";
import { renderCommunityBand } from "../world/community.screen";
import { _weatherNextChangeMs, getSeasonAt, getWeatherAt } from "../world/weather";
import { showWeatherModal, skyIcon } from "../world/weather.screen";

/* The world that all players share, in one line at the top of skills and fights. */

const skyName = (sky: Sky): Markup =>
  html`<span class="sky-name" style="color:${sky.color}">${skyIcon(sky, 16)}<b>${tWeather(sky.name)}</b></span>`;

function renderWeatherBand(): Markup {
  // One reading of the clock serves both season and weather, so the two can't fall on either side
  // of a change.
  const now = serverNow();
  const season = SEASONS[getSeasonAt(now)];
  return html`
    <button class="info-band" style="background-image:linear-gradient(90deg,${season.tint},transparent)" ${tap(showWeatherModal)}>
      <span class="sky-names">${skyName(season)}${skyName(WEATHERS[getWeatherAt(now)])}</span><span class="info-band-time">${fmtTime(_weatherNextChangeMs())}</span>
    </button>`;
}

export const renderInfoLine = (): Markup => html`
  <div class="info-line">
    <div data-weather-band>${renderWeatherBand()}</div>
    <div data-cc-band>${renderCommunityBand()}</div>
  </div>`;

function refill(holders: string, draw: () => Markup): void {
  // Without such a holder on the page nothing happens; with several, draw runs anew for each.
  for (const holder of document.querySelectorAll(`[${holders}]`)) show(holder, draw());
}

/** Another week: what the open page says of speeds and buffs is no longer right either. */
export function showNewWeather(): void {
  refill("data-weather-band", renderWeatherBand);
  refreshTab("skills");
  refreshTab("combat");
}

export const showCommunityBands = (): void => refill("data-cc-band", renderCommunityBand);
