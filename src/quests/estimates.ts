import { killTime } from "../combat/fight-loop";
import { hitsToKill } from "../combat/hits";
import { killedAs, zoneOfMonster } from "../combat/kill";
import type { QuestDef } from "../content/quests";
import { DAY_MS, HOUR_MS, serverNow, WEEK_MS } from "../core/clock";
import type { QuestWork } from "../core/events";
import { type FightRecord, fight } from "../core/fight";
import { game } from "../core/game";
import { type RunningAction, run } from "../core/run";
import { sessionMs } from "../core/tally";
import type { SkillId } from "../core/types";
import { shotsHeld } from "../gear/ammo";
import { weaponStyle } from "../gear/worn";
import { getSkillSessionRates, materialsOf } from "../skilling/sessions";
import { unitsPossible } from "../skilling/yields";
import { getQuestDef, getQuestProgress, isObjectiveMet } from "../world/quest-lookup";
import { asksFor, openQuest, questsFor } from "./progress";

/** How long the first objective of a quest that the running activity serves still takes. */
interface QuestEta {
  questId: string;
  quest: QuestDef;
  msRemaining: number;
  current: number;
  qty: number;
}

/** What runs, as quests see it. */
interface Activity {
  /** Not worked out before a quest is found that it serves: a fight asks at every blow. */
  perHour(): number;
  /** How much more it can bring before the materials, the arrows or the spells at hand are used up. */
  most(): number;
  work: readonly QuestWork[];
}

/** Kills an hour of the running fight, worked out from its numbers; every blow counts as a hit. */
export function estimateCombatKillRate(): number {
  const foe = fight.currentFight;
  if (!foe || foe._worldBoss) return 0;
  return HOUR_MS / killTime(hitsToKill(foe), zoneOfMonster(foe.id));
}

function fighting(foe: FightRecord): Activity {
  const { kills } = game.sessionLoot;
  const hours = sessionMs(game.sessionLoot) / HOUR_MS;
  const style = weaponStyle();
  return {
    perHour: () => (hours > 0 && kills > 0 ? kills / hours : estimateCombatKillRate()),
    most: () => (style === "melee" ? Number.POSITIVE_INFINITY : shotsHeld(style) / hitsToKill(foe)),
    work: killedAs(foe, style),
  };
}

/** What an action is reported as. */
function reportOf(skill: SkillId, { name, item, output }: RunningAction): QuestWork {
  if (skill === "cooking") return ["craft", `Cooked ${name}`];
  if (skill === "thieving") return ["thieve", name];
  if (skill === "divinity") return ["bury", name];
  return item ? ["gather", item] : ["craft", output ?? name];
}

const working = (skill: SkillId, action: RunningAction): Activity => ({
  perHour: () => getSkillSessionRates().actHr * (action.qty ?? 1),
  most: () => unitsPossible(materialsOf(action)) * (action.qty ?? 1),
  work: [reportOf(skill, action)],
});

function currentActivity(): Activity | null {
  if (fight.currentFight && game.sessionLoot.startTime) return fighting(fight.currentFight);
  const { skill, startTime } = game.skillSession;
  return run.currentAction && skill && startTime ? working(skill, run.currentAction) : null;
}

/** The objectives that an activity serves: of each open quest the first that is not met yet. */
function servedBy(work: readonly QuestWork[]): Omit<QuestEta, "msRemaining">[] {
  const served: Omit<QuestEta, "msRemaining">[] = [];
  for (const questId of questsFor(work)) {
    const quest = getQuestDef(questId);
    const done = getQuestProgress(questId);
    const at = quest?.objectives.findIndex((wanted, i) => (done[i] ?? 0) < wanted.qty && asksFor(wanted, work)) ?? -1;
    const objective = quest?.objectives[at];
    // Whether a quest is open takes longest to find out, and few want what runs.
    if (!quest || !objective || !openQuest(questId)) continue;
    served.push({ questId, quest, current: done[at] ?? 0, qty: objective.qty });
  }
  return served;
}

/** How long the open quests that the running activity serves still take, the soonest first. */
export function getActiveQuestETAs(): QuestEta[] {
  const activity = currentActivity();
  const served = activity ? servedBy(activity.work) : [];
  const perHour = served.length && activity ? activity.perHour() : 0;
  if (perHour <= 0) return [];
  return served
    .map((row) => ({ ...row, msRemaining: ((row.qty - row.current) / perHour) * HOUR_MS }))
    .sort((a, b) => a.msRemaining - b.msRemaining);
}

/** Milliseconds until what runs has used up what it needs; Infinity for what needs nothing. */
export function activityLastsMs(): number {
  const activity = currentActivity();
  return activity ? (activity.most() / activity.perHour()) * HOUR_MS : 0;
}

/** Milliseconds until another set takes the place of the one that a quest belongs to. */
function msLeftFor(id: string): number {
  const { daily, weekly, lastDailyDay, lastWeeklyWeek } = game.quests;
  if (daily.includes(id)) return (lastDailyDay + 1) * DAY_MS - serverNow();
  return weekly.includes(id) ? (lastWeeklyWeek + 1) * WEEK_MS - serverNow() : Number.POSITIVE_INFINITY;
}

/** Whether what runs is all that a quest still needs, and the quest lasts as long. */
function willBeDone({ questId, quest, msRemaining }: QuestEta): boolean {
  const done = getQuestProgress(questId);
  const open = quest.objectives.filter((objective, i) => !isObjectiveMet(objective, done[i]));
  return open.length === 1 && msRemaining < msLeftFor(questId);
}

/** The quest that what runs completes first if it goes on; null when it completes none. */
export const getActiveQuestETA = (): QuestEta | null => getActiveQuestETAs().find(willBeDone) ?? null;
