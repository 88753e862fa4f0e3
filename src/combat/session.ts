import { deviceNow, HOUR_MS } from "../core/clock";
import { game } from "../core/game";
import { render } from "../core/screen";
import { newSessionLoot, type SessionLoot } from "../core/session-loot";
import { sessionMs } from "../core/tally";
import type { SkillId } from "../core/types";
import { weaponStyle } from "../gear/worn";
import { STYLE_SKILLS } from "./spoils";

/** The skill that kills train first with the worn weapon. */
export const fightingSkill = (): SkillId => STYLE_SKILLS[weaponStyle()][0] ?? "attack";

export interface FightRates {
  kills: number;
  gold: number;
  xp: number;
  food: number;
}

/** What the session brings in an hour; the figures of a kill follow from its whole kills. */
export function fightRates(session: SessionLoot): FightRates {
  const hours = sessionMs(session) / HOUR_MS;
  const perHour = (count: number): number => (hours > 0 ? Math.floor(count / hours) : 0);
  const kills = perHour(session.kills);
  const ofKills = (sum: number): number => (kills > 0 ? Math.floor((sum / session.kills) * kills) : 0);
  return { kills, gold: ofKills(session.gold), xp: ofKills(Math.floor(session.xp)), food: perHour(session.foodEaten) };
}

// ---- its time

/** Stops the clock until the next fight. */
export function restSession(): void {
  if (game.sessionLoot.startTime !== null) game.sessionLoot.restingSince ??= deviceNow();
}

export function wakeSession(): void {
  const session = game.sessionLoot;
  if (session.startTime !== null) session.startTime = deviceNow() - sessionMs(session);
  delete session.restingSince;
}

/** Counts time away in which fights went on. A clock that runs has counted it already. */
export function countAway(ms: number): void {
  const session = game.sessionLoot;
  if (session.startTime === null) session.startTime = deviceNow() - ms;
  else if (session.restingSince !== undefined) session.startTime -= ms;
}

/** Counts from zero again; the running fight goes on. */
export function resetSession(): void {
  game.sessionLoot = newSessionLoot(deviceNow());
  render();
}
