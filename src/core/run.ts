import { activity, type Doing } from "./activity";
import type { SkillId, ThievingType } from "./types";

/** A skill action under way: a copy of its row in the tables, with how it runs now. */
export interface RunningAction {
  /** The skill that earns the XP. */
  skill: SkillId;
  /** The node, recipe, target, bone or rune. */
  name: string;
  /** Shown in place of the skill's name. */
  displayName?: string;
  /** XP of one unit, before multipliers. */
  xp?: number;
  /** Milliseconds of one unit at normal speed. */
  time: number;
  /** Milliseconds of one completion, batching included. */
  adjTime?: number;
  /** Units of one completion; 1 when absent. */
  _batchMult?: number;
  /** Cooking. */
  id?: string;
  rawName?: string;
  /** Production. */
  input?: Readonly<Record<string, number>>;
  output?: string;
  qty?: number;
  /** Gathering. */
  item?: string;
  /** Thieving. */
  type?: ThievingType;
  level?: number;
  gold?: readonly [number, number];
  /** Divinity. */
  boneType?: string;
}

/** How often a skill action moves on. */
export const TICK_MS = 100;
/** The shortest completion. Units that take less are done several at a time. */
const MIN_ACTION_TIME = 1000;

/** Milliseconds of one unit at a speed; never none, however fast. */
export const unitTime = (baseTime: number, speed: number): number => Math.max(1, Math.floor(baseTime / speed));

/** Fits an action to a speed, from its next tick on. */
export function setPace(action: RunningAction, speed: number): void {
  const unitMs = unitTime(action.time, speed);
  const batch = unitMs < MIN_ACTION_TIME ? Math.ceil(MIN_ACTION_TIME / unitMs) : 1;
  action.adjTime = unitMs * batch;
  action._batchMult = batch;
}

/** Bringing back a lost rune or relic is an action of the arcane arts that trains nothing. */
export const SUMMONING = "Summoning";
export const isSummon = (action: RunningAction): boolean => action.displayName === SUMMONING;

export interface Work extends Doing {
  kind: "action";
  action: RunningAction;
  /** Percent of the current completion. */
  progress: number;
}

const work = (): Work | null => (activity.current?.kind === "action" ? activity.current : null);

/** The skill action under way, if any. */
export const run = {
  get currentAction(): RunningAction | null {
    return work()?.action ?? null;
  },
  /** Percent of the current completion. */
  get actionProgress(): number {
    return work()?.progress ?? 0;
  },
  set actionProgress(percent: number) {
    const now = work();
    if (now) now.progress = percent;
  },
};

/** Whether this is what the player works at. Skills share names: a minnow is caught and cooked. */
export const worksAt = (skill: SkillId, name: string): boolean =>
  run.currentAction?.skill === skill && run.currentAction.name === name;
