import { SEASONS, type SeasonId, WEATHERS, type WeatherBonus, type WeatherId } from "../content/weather";
import { serverNow, WEEK_MS, weekOf } from "../core/clock";
import { makeSeededRand } from "../core/random";
import { weaponStyle } from "../gear/worn";

/*
 * Every player has the same season and weather at the same server time: a season lasts four weeks, a weather one.
 */

const SEASON_WEEKS = 4;

const _SEASON_ORDER: readonly SeasonId[] = ["winter", "spring", "summer", "fall"];
const _SEASON_CYCLE_OFFSET = 1;

export function getSeasonAt(time: number): SeasonId {
  const turn = Math.floor(weekOf(time) / SEASON_WEEKS) + _SEASON_CYCLE_OFFSET;
  return _SEASON_ORDER[turn % _SEASON_ORDER.length] ?? "winter";
}

/** Milliseconds until the next season. */
export function _seasonNextChangeMs(): number {
  const now = serverNow();
  return (Math.floor(weekOf(now) / SEASON_WEEKS) + 1) * SEASON_WEEKS * WEEK_MS - now;
}

// ---- the weather of a week

const ANY_SEASON: readonly WeatherId[] = ["sunny", "rain", "cloudy", "foggy", "thunder", "galewinds"];
const IN_SEASON: Readonly<Partial<Record<SeasonId, WeatherId>>> = { winter: "snow", summer: "heatwave" };

/** What the weather of a week is drawn from. A season's own weather is in it twice. */
function _weatherPoolFor(week: number): WeatherId[] {
  const own = IN_SEASON[getSeasonAt(week * WEEK_MS)];
  return own ? [...ANY_SEASON, own, own] : [...ANY_SEASON];
}

/** The first week of 2026. From then on no weather comes back within four weeks. */
const _WEATHER_GENESIS_WEEK = weekOf(Date.UTC(2026, 0, 1));
const WEEKS_APART = 3;

/** The weathers of the weeks since then: each depends on the ones before it. */
const _weatherWeekCache = new Map<number, WeatherId>();

function draw(week: number, from: readonly WeatherId[]): WeatherId {
  const seed = (Math.imul(week, 2654435761) ^ 0x57454154) >>> 0;
  return from[Math.floor(makeSeededRand(seed)() * from.length)] ?? "sunny";
}

function drawApart(week: number): WeatherId {
  const recent = Array.from({ length: WEEKS_APART }, (_, i) => _weatherWeekCache.get(week - 1 - i));
  return draw(
    week,
    _weatherPoolFor(week).filter((id) => !recent.includes(id)),
  );
}

export function _weatherForWeek(week: number): WeatherId {
  if (week < _WEATHER_GENESIS_WEEK) return draw(week, _weatherPoolFor(week));
  for (let next = _WEATHER_GENESIS_WEEK + _weatherWeekCache.size; next <= week; next++)
    _weatherWeekCache.set(next, drawApart(next));
  return _weatherWeekCache.get(week) ?? "sunny";
}

export const getWeatherAt = (time: number): WeatherId => _weatherForWeek(weekOf(time));

/** Milliseconds until the next weather. */
export function _weatherNextChangeMs(): number {
  const now = serverNow();
  return (weekOf(now) + 1) * WEEK_MS - now;
}

// ---- what they add

type WeatherBonuses = Record<WeatherBonus, number>;

const none = (): WeatherBonuses => ({
  xp: 0,
  gold: 0,
  gather_speed: 0,
  process_speed: 0,
  melee_dmg: 0,
  ranged_dmg: 0,
  magic_dmg: 0,
  thieving: 0,
  double_drop: 0,
  divinity_xp: 0,
});

function add(sum: WeatherBonuses, bonus: Readonly<Partial<WeatherBonuses>>, weight = 1): void {
  for (const key in bonus) sum[key as WeatherBonus] += (bonus[key as WeatherBonus] ?? 0) * weight;
}

/** The bonuses of a week never change, and fights ask for them at every blow. */
let latest: { week: number; bonuses: WeatherBonuses } | null = null;

export function _weatherBonusesAt(time: number): Readonly<WeatherBonuses> {
  const week = weekOf(time);
  if (latest?.week !== week) {
    const bonuses = none();
    add(bonuses, SEASONS[getSeasonAt(time)].bonus);
    add(bonuses, WEATHERS[_weatherForWeek(week)].bonus);
    latest = { week, bonuses };
  }
  return latest.bonuses;
}

/** What they added on average over a span of server time. */
export function _weatherBonusesForSpan(startMs: number, endMs: number): Readonly<WeatherBonuses> {
  if (endMs <= startMs) return _weatherBonusesAt(serverNow());
  const mean = none();
  for (let from = startMs; from < endMs; ) {
    const to = Math.min(endMs, (weekOf(from) + 1) * WEEK_MS);
    add(mean, _weatherBonusesAt(from), (to - from) / (endMs - startMs));
    from = to;
  }
  return mean;
}

/** While time away is worked off, its averages stand here and count in place of the present. */
export const weatherSpan = { _weatherSpanBonuses: null as Readonly<WeatherBonuses> | null };

/** What season and weather add now. */
export const getWeatherBonuses = (): Readonly<WeatherBonuses> =>
  weatherSpan._weatherSpanBonuses ?? _weatherBonusesAt(serverNow());

/** The factor that the weather puts on the damage of the worn weapon's style. */
export const getWeatherDmgMult = (): number => 1 + getWeatherBonuses()[`${weaponStyle()}_dmg`];
