import { getPrayerBonuses } from "../bonuses/prayers";
import { walkTime } from "../combat/fight-loop";
import { _autoEatFoods } from "../combat/food";
import { zoneOfMonster } from "../combat/kill";
import { fightingSkill } from "../combat/session";
import { deviceNow, HOUR_MS, MINUTE_MS } from "../core/clock";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { run } from "../core/run";
import { sessionMs } from "../core/tally";
import { _fill, getItemDisplay, tMon, tN, tQ, tSkill } from "../core/text";
import type { SkillId } from "../core/types";
import { activityLastsMs, getActiveQuestETA } from "../quests/estimates";
import { timeToGoal } from "../skilling/goals";
import { getSkillSessionRates, materialsLastMs, materialsOf } from "../skilling/sessions";
import { perKill } from "./expected-duel";
import { _foodOutMs } from "./food-plan";

/* What the phone should tell while the game is closed, as things stand now. */

interface Notice {
  title: string;
  body: string;
  /** Device time. */
  at: number;
}

/** Null calls off what is planned. "as planned" leaves it: it comes so soon that it is true already. */
export type Plan = Notice | null | "as planned";

const SOON_MS = MINUTE_MS;

/** How early the player is warned of a supply that lasts at least so long. */
const LEADS = [
  { lasts: 10 * MINUTE_MS, lead: 5 * MINUTE_MS, label: "5 minutes" },
  { lasts: 5 * MINUTE_MS, lead: 2 * MINUTE_MS, label: "2 minutes" },
  { lasts: 2 * MINUTE_MS, lead: MINUTE_MS, label: "1 minute" },
] as const;

/** Warns before a supply is used up; there is no time for it when that is soon. */
function warning(lastsMs: number, title: string, body: (label: string) => string): Notice | null {
  const row = LEADS.find(({ lasts }) => lastsMs >= lasts);
  return row ? { title, body: body(tN(row.label)), at: deviceNow() + lastsMs - row.lead } : null;
}

export function materialsPlan(): Plan {
  const action = run.currentAction;
  if (!action) return null;
  const needs = Object.entries(materialsOf(action)).map(([name, qty]) => ({
    name,
    units: Math.floor(countOf(name) / qty),
  }));
  const least = Math.min(...needs.map(({ units }) => units));
  const scarce = needs.find(({ units }) => units === least)?.name ?? "";
  return warning(materialsLastMs(), tN("{0} mats running low", tSkill(action.skill)), (label) =>
    tN("{0} runs out in ~{1}. Restock or switch tasks.", getItemDisplay(scarce), label),
  );
}

/** The skill that is being trained, and its XP in an hour. */
function training(): [SkillId, xpHr: number] | null {
  const { skillSession, sessionLoot } = game;
  const action = run.currentAction;
  if (action) return [action.skill, skillSession.skill === action.skill ? getSkillSessionRates().xpHr : 0];
  if (!fight.currentFight || !sessionLoot.startTime) return null;
  const hours = sessionMs(sessionLoot) / HOUR_MS;
  return [fightingSkill(), hours > 0 ? sessionLoot.xp / hours : 0];
}

/** Milliseconds for which what runs can go on at best: somebody who fights needs hit points and food. */
function lastsMs(): number {
  const foe = fight.currentFight;
  const kill = foe && perKill(foe, getPrayerBonuses(), walkTime(zoneOfMonster(foe.id)));
  if (!kill || kill.lossPerKill <= 0) return activityLastsMs();
  const meals = game.autoEat ? _autoEatFoods().reduce((sum, { qty, heal }) => sum + qty * heal, 0) : 0;
  return Math.min(activityLastsMs(), ((game.hp + meals) / kill.lossPerKill) * kill.killMs);
}

export function goalPlan(): Plan {
  const [skill, xpHr] = training() ?? [];
  const ms = skill ? timeToGoal(skill, xpHr ?? 0) : null;
  if (!skill || ms === null || ms <= 0 || ms > lastsMs()) return null;
  if (ms < SOON_MS) return "as planned";
  const name = tSkill(skill);
  const body = tN("You hit Lvl {0} {1}.", game.skillGoals[skill] ?? "", name);
  return { title: tN("{0} goal reached!", name), body, at: deviceNow() + ms };
}

export function questPlan(): Plan {
  const eta = getActiveQuestETA();
  if (!eta || eta.msRemaining < SOON_MS || eta.msRemaining > lastsMs()) return null;
  const { name } = eta.quest;
  const body = name ? _fill(tQ("{0} finished."), tQ(name)) : tQ("A daily/weekly quest just finished.");
  return { title: tN("Quest complete!"), body, at: deviceNow() + eta.msRemaining };
}

export function foodPlan(): Plan {
  const ms = _foodOutMs();
  const foe = tMon(fight.currentFight?.name ?? "");
  return ms === null
    ? null
    : warning(ms, tN("Food running low"), (label) =>
        tN("{0}: your food runs out in ~{1}. Restock or switch fights.", foe, label),
      );
}
