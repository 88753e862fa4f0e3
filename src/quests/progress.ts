import type { Objective, QuestDef } from "../content/quests";
import { events, type QuestStep, type QuestWork } from "../core/events";
import { game } from "../core/game";
import { remembered } from "../core/lookup";
import { refreshTab } from "../core/screen";
import { after, cancel } from "../core/timers";
import { getQuestDef, isQuestClaimed, isQuestComplete, isQuestLocked, LASTING_QUESTS } from "../world/quest-lookup";
import { claimQuestReward } from "./claim";

/** A quest that work counts for now: neither claimed nor behind a step that is. */
export function openQuest(id: string): QuestDef | null {
  const quest = isQuestClaimed(id) ? null : getQuestDef(id);
  return quest && !isQuestLocked(quest) ? quest : null;
}

/** What must have been worked on; null when anything will do. */
const subjectOf = (objective: Objective): string | null =>
  "item" in objective
    ? objective.item
    : "target" in objective
      ? objective.target
      : "zone" in objective
        ? objective.zone
        : null;

/** Whether an objective asks for one of these. */
export const asksFor = (objective: Objective, work: readonly QuestWork[]): boolean =>
  work.some(([type, key]) => objective.type === type && [null, key].includes(subjectOf(objective)));

/** The lasting quests that ask for some work. Every completion and every blow wants to know. */
const lastingQuestsFor = remembered((work: readonly QuestWork[]) =>
  [...LASTING_QUESTS.values()]
    .filter(({ objectives }) => objectives.some((objective) => asksFor(objective, work)))
    .map(({ id }) => id),
);

/** Every quest that some work can count for, in the order in which it does. */
export const questsFor = (work: readonly QuestWork[]): string[] => [
  ...game.quests.daily,
  ...game.quests.weekly,
  ...lastingQuestsFor(work),
];

const CLOUD_SAVE_MS = 10_000;
const pending = { cloudSave: null as number | null, redraw: null as number | null };

/** The cloud gets the progress once there is a pause, and an open guild shows the reports of one moment together. */
function showAndKeep(): void {
  pending.redraw ??= after(0, () => {
    pending.redraw = null;
    refreshTab("vael");
  });
  cancel(pending.cloudSave);
  pending.cloudSave = after(CLOUD_SAVE_MS, () => {
    pending.cloudSave = null;
    events.cloudSaveDue.emit();
  });
}

/** Counts work for one quest. Tells whether it was wanted. */
function count(id: string, work: QuestWork, qty: number): boolean {
  const quest = openQuest(id);
  if (!quest) return false;
  game.quests.progress[id] ??= {};
  const done = game.quests.progress[id];
  let wanted = false;
  for (const [i, objective] of quest.objectives.entries()) {
    const before = done[i] ?? 0;
    if (before >= objective.qty || !asksFor(objective, [work])) continue;
    done[i] = Math.min(objective.qty, before + qty);
    wanted = true;
  }
  return wanted;
}

/**
 * Counts what was done for every open quest that wants it, and claims the ones that are complete, unless they take
 * items. `qty` may be hours of work. Whoever reports saves: a completion reports many times.
 */
export function addQuestProgress(type: QuestStep, key: string, qty: number): void {
  let wanted = false;
  for (const id of questsFor([[type, key]])) if (count(id, [type, key], qty)) wanted = true;
  if (!wanted) return;
  for (const id of [...game.quests.daily, ...game.quests.weekly, ...LASTING_QUESTS.keys()]) {
    const quest = openQuest(id);
    if (!quest || !isQuestComplete(id)) continue;
    if (!quest.objectives.some((objective) => objective.type === "turn_in")) claimQuestReward(id);
  }
  showAndKeep();
}
