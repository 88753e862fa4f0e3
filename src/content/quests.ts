import type { CombatStyle, SkillId, Tier, ZoneId } from "../core/types";

export type QuestRank = "E" | "D" | "C" | "B" | "A" | "S" | "SS";

/** The ranks, lowest first, in the look of their badges. */
export const QUEST_RANKS: Readonly<Record<QuestRank, { label: string; color: string; img: string }>> = {
  E: { label: "E", color: "#9ca3af", img: "rank_e" },
  D: { label: "D", color: "#22c55e", img: "rank_d" },
  C: { label: "C", color: "#3b82f6", img: "rank_c" },
  B: { label: "B", color: "#a855f7", img: "rank_b" },
  A: { label: "A", color: "#f59e0b", img: "rank_a" },
  S: { label: "S", color: "#e6cc80", img: "rank_s" },
  SS: { label: "SS", color: "#00cccc", img: "rank_ss" },
};

/** What must be done. A `kill` names its monster, a `boss_kill` its id, a `thieve` the person or the stall. */
export type Task<Item extends string = string> =
  | { type: "gather" | "craft" | "bury" | "thieve" | "turn_in"; item: Item }
  | { type: "kill" | "boss_kill"; target: string }
  | { type: "kill_any" | "kill_magic" }
  | { type: "kill_zone" | `kill_${CombatStyle}_zone`; zone: ZoneId }
  | { type: "reach_level"; skill: SkillId };

/** A task and how often, or the level to reach. */
export type Objective<Item extends string = string> = Task<Item> & { qty: number };

/** One item; only some have a tier. */
export interface RewardItem<Item extends string = string> {
  name: Item;
  rarity?: Tier;
}

/** The name under which a reward of plain gold stands among the items. */
export const GOLD_BONUS = "_gold_bonus";

/** What a daily or weekly quest gives beside its gold: gear, a heap of something, or XP. */
export type ExtraReward<Item extends string = string> =
  RewardItem<Item> | { name: Item | typeof GOLD_BONUS; qty: number } | { skill: SkillId; xp: number };

interface QuestReward<Item extends string = string> {
  gold?: number;
  items?: readonly RewardItem<Item>[];
  /** A spell for good, and what the player is told when it is bound. */
  rune?: Item;
  notify?: string;
}

export interface QuestDef<Item extends string = string> {
  id: string;
  rank: QuestRank;
  name: string;
  /** Lasting quests only. */
  desc?: string;
  /** The pool that a daily or weekly quest was drawn from. */
  skillType?: string;
  objectives: readonly Objective<Item>[];
  reward: QuestReward<Item>;
  /** The questline and the place in it, from 0. */
  chainId?: string;
  chainIdx?: number;
  /** The zone that a zone quest is listed under; it belongs to no questline. */
  zone?: ZoneId;
  chain?: null;
}
