/** The monster as it stands in the fight: a copy of its row in the tables with its hit points left. */
export interface FightRecord {
  id: string;
  name: string;
  level: number;
  hp: number;
  currentHp: number;
  atk: number;
  str: number;
  def: number;
  xp: number;
  gold: readonly [number, number];
  drops: readonly { item: string; c: number; q: readonly [number, number] }[];
  boss?: boolean;
  icon?: string;
  tint?: string;
  /** An attempt at the weekly world boss runs on the same loop. */
  _worldBoss?: boolean;
}

/** The fight under way, if any; never saved. */
export const fight = {
  currentFight: null as FightRecord | null,
  fightInterval: null as number | null,
  /** From the last blow of a kill, or the player's death, until the next monster stands or the fight is over. */
  isProcessingDeath: false,
};
