/*
 * Moves the server clock around one change of weather to check averages over time away and the
 * notice of a shift. Each test starts an hour after the boundary.
 */
import { beforeEach, expect, test } from "vitest";
import { _anchorServerClock, WEEK_MS } from "../core/clock";
import { events } from "../core/events";
import { newPlayer } from "../core/fake-player";
import { game } from "../core/game";
import { getWeatherBonuses } from "../world/weather";
import { getCandyBonuses } from "./candy";
import { _withSpanWeather } from "./span";
import { _checkWeatherRollover, lastSeen } from "./weather-change";

const HOUR = 3_600_000;
/** Snow ends and clouds come: magic damage goes down. */
const BOUNDARY = 2925 * WEEK_MS;

beforeEach(() => {
  newPlayer();
  _anchorServerClock(BOUNDARY + HOUR);
});

test("time away counts with the means of its span, and the present comes back after a failure", () => {
  game.activeEffects = [{ name: "Small XP Candy", candy: "xp", value: 0.1, expiresAt: BOUNDARY }];
  const bonuses = (): number[] => [getWeatherBonuses().magic_dmg, getCandyBonuses().xp];
  // Three of these four hours lie before the boundary, when snow and candy still last; that is the
  // 0.75 below.
  const [weather, candy] = _withSpanWeather(4 * HOUR, bonuses);
  expect(weather).toBeCloseTo(0.06);
  expect(candy).toBeCloseTo(0.1 * 0.75 * 0.5);
  expect(() =>
    _withSpanWeather(HOUR, () => {
      throw new Error("lost");
    }),
  ).toThrow("lost");
  // Snow and candy both ended an hour ago, so the present gives 0.
  expect(bonuses()).toEqual([0, 0]);
});

test("a change of weather is told once, and not at the first look", () => {
  // This state outlives a test; null makes the next look the first, which only stores its keys.
  Object.assign(lastSeen, { _weatherKey: null, _candyK: null });
  let told = 0;
  events.weatherChanged.on(() => told++);
  _checkWeatherRollover();
  expect(told).toBe(0);
  _anchorServerClock(BOUNDARY + WEEK_MS);
  _checkWeatherRollover();
  _checkWeatherRollover();
  expect(told).toBe(1);
});
