/** The part of `seasons.mjs` that runs in the browser. */
import { SEASONS, WEATHERS } from "../src/content/weather";
import { MINUTE_MS, WEEK_MS } from "../src/core/clock";
import { newPlayer, work } from "../src/core/fake-player";
import type { RunningAction } from "../src/core/run";
import type { SkillId } from "../src/core/types";
import { renderSkillScene } from "../src/scene/stage";
import { _ssAct } from "../src/skilling/subject";
import { getSeasonAt, getWeatherAt } from "../src/world/weather";

/** A week of every season and weather that can meet. */
function differentWeeks(): Map<string, number> {
  const weeks = new Map<string, number>();
  const first = Date.UTC(2026, 0, 1);
  for (let week = 0; week < 1000; week++) {
    const time = first + week * WEEK_MS + MINUTE_MS;
    const sky = `${getSeasonAt(time)} ${getWeatherAt(time)}`;
    if (!weeks.has(sky)) weeks.set(sky, time);
  }
  return weeks;
}

function sceneAt(time: number, skill: SkillId): string {
  newPlayer(time);
  const { rec } = _ssAct(skill);
  if (rec) work({ ...rec, skill } as RunningAction);
  return renderSkillScene(skill).text;
}

/** Shows the scenes side by side, a column to a season, as they are that many milliseconds after the page started. */
export function show(skill: SkillId, width: number, seasons: string, moment: number): void {
  const weeks = differentWeeks();
  const column = (season: string): string =>
    Object.keys(WEATHERS)
      .flatMap((weather) => weeks.get(`${season} ${weather}`) ?? [])
      .map((time) => sceneAt(time, skill))
      .join("");
  const shown = Object.keys(SEASONS).filter((season) => seasons.includes(season) || seasons === "all");
  document.body.innerHTML = `<style>
      body { display: flex; gap: 6px; width: max-content; margin: 0; background: #0c0b14 }
      .ss-stage { content-visibility: visible; --ss-now: ${moment}; width: ${width}px; margin-bottom: 6px }
    </style>${shown.map((season) => `<section>${column(season)}</section>`).join("")}`;
  for (const animation of document.getAnimations()) {
    animation.pause();
    animation.currentTime = 0;
  }
}
