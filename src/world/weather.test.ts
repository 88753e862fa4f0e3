/*
 * Pins the season and weather schedule to known weeks, then checks the bonuses and the damage
 * factor built on it. The first three tests pass in week numbers or times and need no clock. The
 * last one reads the present, so it sets a fresh game and an anchored server clock before asking.
 */
import { expect, test } from "vitest";
import { _anchorServerClock, WEEK_MS } from "../core/clock";
import { _freshDefaults, game, replaceGame } from "../core/game";
import {
  _weatherBonusesAt,
  _weatherBonusesForSpan,
  _weatherForWeek,
  getSeasonAt,
  getWeatherAt,
  getWeatherDmgMult,
} from "./weather";

const weeks = (first: number, last: number): number[] => Array.from({ length: last - first + 1 }, (_, i) => first + i);
const skies = (first: number, last: number): string =>
  weeks(first, last)
    .map((week) => `${getSeasonAt(week * WEEK_MS)} ${getWeatherAt(week * WEEK_MS + 1)}`)
    .join(", ");

test("all devices work out the same seasons and weathers, in whatever order they ask", () => {
  // Asking for week 3000 first fills the cache from the first week of 2026 up to there, so the
  // earlier weeks below are read back from it. Weeks 2916 to 2921 lie before that start and are
  // drawn without a look at their neighbours, which is why heatwave may return after two weeks.
  expect(skies(3000, 3000)).toBe("fall rain");
  expect(skies(2942, 2946)).toBe("winter rain, winter sunny, spring foggy, spring galewinds, spring rain");
  expect(skies(2922, 2929)).toBe(
    "fall thunder, fall sunny, winter snow, winter cloudy, winter galewinds, winter rain, spring thunder, spring sunny",
  );
  expect(skies(2916, 2921)).toBe(
    "summer cloudy, summer heatwave, summer rain, summer heatwave, fall sunny, fall cloudy",
  );
});

test("no weather comes back within four weeks", () => {
  const drawn = weeks(2922, 3121).map(_weatherForWeek);
  for (const [i, id] of drawn.entries()) expect(drawn.slice(i + 1, i + 4)).not.toContain(id);
});

test("a season and its weather add up, and a span has the mean of its weeks", () => {
  const boundary = 2925 * WEEK_MS;
  const day = WEEK_MS / 7;
  expect(_weatherBonusesAt(boundary - 1)).toMatchObject({ magic_dmg: 0.08, process_speed: 0.11, xp: 0 });
  expect(_weatherBonusesAt(boundary)).toMatchObject({ magic_dmg: 0, ranged_dmg: 0.08, process_speed: 0.11 });
  const mean = _weatherBonusesForSpan(boundary - 3 * day, boundary + 4 * day);
  // Three of the seven days lie in the week with 0.08 and four in the week with 0, so the mean is
  // about 0.034.
  expect(mean.magic_dmg).toBeCloseTo((0.08 * 3) / 7);
  expect(mean.ranged_dmg).toBeCloseTo(0.08);
  expect(mean.process_speed).toBeCloseTo(0.11);
});

test("damage grows with the style that the weather serves", () => {
  replaceGame(_freshDefaults());
  _anchorServerClock(2925 * WEEK_MS);
  expect(getWeatherDmgMult()).toBe(1);
  game.equip.weapon = "Short Bow";
  expect(getWeatherDmgMult()).toBe(1.08);
});
