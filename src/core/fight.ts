import type { Monster } from "../content/monsters";
import { activity, type Doing } from "./activity";

/** The monster as it stands in the fight: a copy of its row in the tables with its hit points left. */
export interface FightRecord extends Monster {
  currentHp: number;
  /** An attempt at the weekly world boss runs on the same loop. */
  _worldBoss?: boolean;
}

/** One exchange of blows. */
export const FIGHT_TICK_MS = 600;

/** A fight that can't be won, only timed: an attempt at the world boss. */
interface Bout {
  /** A hit has landed; false when it was the last one. */
  struck(hit: number): boolean;
  playerFell(): void;
  /** The player flees, or has nothing left to shoot with. */
  left(): void;
}

export interface Fight extends Doing {
  kind: "fight" | "attempt";
  foe: FightRecord;
  /** The player is on the way to the next monster; the one that fell is still the foe. */
  isWalking: boolean;
  bout?: Bout;
}

/** The fight under way, if any, an attempt at the world boss included. */
export const fight = {
  get now(): Fight | null {
    const { current } = activity;
    return current && "foe" in current ? current : null;
  },
  get currentFight(): FightRecord | null {
    return fight.now?.foe ?? null;
  },
};
