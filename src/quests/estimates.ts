import { killTime } from "../combat/fight-loop";
import { hitsToKill } from "../combat/hits";
import { killedAs, zoneOfMonster } from "../combat/kill";
import type { QuestDef } from "../content/quests";
import { HOUR_MS } from "../core/clock";
import type { QuestWork } from "../core/events";
import { type FightRecord, fight } from "../core/fight";
import { game } from "../core/game";
import { type RunningAction, run } from "../core/run";
import { sessionMs } from "../core/tally";
import type { SkillId } from "../core/types";
import { weaponStyle } from "../gear/worn";
import { getSkillSessionRates } from "../skilling/sessions";
import { getQuestDef, getQuestProgress } from "../world/quest-lookup";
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
  return {
    perHour: () => (hours > 0 && kills > 0 ? kills / hours : estimateCombatKillRate()),
    work: killedAs(foe, weaponStyle()),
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

/** The quest that will be done first; null when nothing that runs serves one. */
export const getActiveQuestETA = (): QuestEta | null => getActiveQuestETAs()[0] ?? null;
