import type { Monster } from "../content/monsters";

/** The monster as it stands in the fight: a copy of its row in the tables with its hit points left. */
export interface FightRecord extends Monster {
  currentHp: number;
  /** An attempt at the weekly world boss runs on the same loop. */
  _worldBoss?: boolean;
}

/** One exchange of blows. */
export const FIGHT_TICK_MS = 600;

/** The fight under way, if any; never saved. */
export const fight = {
  currentFight: null as FightRecord | null,
  fightInterval: null as number | null,
  /** From the last blow of a kill until the next monster stands or the fight is over. */
  isProcessingDeath: false,
  /** The player is on the way to the next monster; the one that fell still stands in the record. */
  isWalking: false,
};
