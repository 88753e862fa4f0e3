import type { TimedEffect } from "./game";
import type { Rarity } from "./rarity";
import type { SessionLoot } from "./session-loot";
import { signal } from "./signal";
import type { CombatStyle, Counts, GatheringSkill, SkillId, TabId, Tier, TierCounts } from "./types";

export type ActivityKind = "action" | "fight" | "attempt";

/** Units of one item, of one tier or without any. */
export interface Gain {
  qty: number;
  rarity?: Rarity | null;
}

/** What one completion or one kill has yielded, as the player is shown it. */
export interface Gains {
  gold: number;
  items: Readonly<Record<string, number | readonly Gain[] | Readonly<Record<string, Gain>>>>;
  xp: number;
  /** Skill actions only. */
  skill?: SkillId;
}

/** What an action brings before the player's eyes: units, or units by their tier. */
export type Flying = Readonly<Record<string, number | Readonly<Record<string, Gain>>>>;

/** What some containers of one name held in all. */
export interface Opened {
  name: string;
  /** How many were opened. */
  count: number;
  gold: number;
  /** Everything but the gold, in the order in which it was found. */
  loot: Counts;
  /** The tiers of what has some; it counts as loot too. */
  tiers: Record<string, TierCounts>;
}

/** A combat session that ended with the player's death. */
export interface DeathReport extends Pick<SessionLoot, "kills" | "gold" | "items" | "itemRarities"> {
  died: true;
  activeDeath: true;
  /** Milliseconds from the start of the session, as is `diedAfter`. */
  time: number;
  diedAfter: number;
  /** Whole XP by skill. */
  xp: Partial<Record<SkillId, number>>;
}

/** What a weekly boss's past week has brought. */
export interface HuntResult {
  color: string;
  /** The boss's name as it is shown. */
  boss: string;
  /** Damage of all players. */
  total: number;
  /** Milestones reached, of how many. */
  miles: number;
  max: number;
  chest: string;
  count: number;
}

export type DamageKind = "dealt" | "taken" | "heal" | "lifesteal" | "shield";
export type CombatSound = CombatStyle | "kill" | "block" | "shield" | "hurt";

/** What quests count. */
export type QuestStep =
  | "gather"
  | "craft"
  | "bury"
  | "thieve"
  | "kill"
  | "kill_any"
  | "kill_magic"
  | "kill_zone"
  | `kill_${CombatStyle}_zone`
  | "boss_kill";

/** Work as quests count it: its kind and its subject. */
export type QuestWork = readonly [step: QuestStep, key: string];

/**
 * What happens in the basic rooms and matters in the ones above. A room's `connect.ts` says which rules of it answer, its
 * `connect.screen.ts` what it shows then.
 */
export const events = {
  // the record and the page
  /** The whole record was replaced: a load, a cloud copy, a fresh start. */
  recordReplaced: signal<[]>(),
  /** The server clock got its first answer, or a new one that was read back. */
  clockReady: signal<[]>(),
  /** Texts must be read again in another language. */
  languageChanged: signal<[]>(),
  /** The player went to a tab. */
  tabOpened: signal<[tab: TabId]>(),
  /** A tab was drawn: new hosts may stand on the page, still empty. It comes before the browser paints. */
  tabDrawn: signal<[tab: TabId]>(),

  // the world that all players share
  /** Another week has begun, and with it another weather. */
  weatherChanged: signal<[]>(),
  /** The community's pool was read or has grown. */
  communityChanged: signal<[]>(),

  // leaving and returning
  /** The player leaves; the record is saved right after this. */
  leaving: signal<[]>(),
  /** The player has left, and everything is saved. */
  left: signal<[]>(),
  /** The player is back, and the time away is about to be granted. */
  cameBack: signal<[]>(),

  // holdings
  /** The first unit of a tier that the player held none of is about to arrive. */
  newTierHeld: signal<[name: string, tier: Tier]>(),
  /** Counts of these items have changed while another screen may show them. */
  holdingsChanged: signal<[names: readonly string[]]>(),
  /** Gear or a tool was rolled; the best of the tiers may deserve a jingle. */
  gearRolled: signal<[name: string, rarities: readonly Rarity[]]>(),
  /** The player has opened containers and wants to see what was in them. */
  containersOpened: signal<[opened: Opened]>(),
  /** Copies of an item were fused. */
  forged: signal<[]>(),

  // effects and bonuses
  /** Something that speeds production up has come, gone or changed: a running action must be fitted to it. */
  productionBonusChanged: signal<[]>(),
  /** A potion or candy would end the running one: the player is asked before any is used. */
  replaceAsked: signal<[running: TimedEffect, name: string, qty: number]>(),
  /** A second has passed for potions, candies and whistles: their timers on the screen move on. */
  effectsTicked: signal<[]>(),

  // what the player does
  /** Something runs from now on, of whichever kind. */
  activityTaken: signal<[kind: ActivityKind]>(),
  /** A skill action or a fight has begun and should reach the cloud soon. */
  activityBegan: signal<[]>(),
  /** What runs, or how fast, has changed: notices planned on the phone are no longer right. */
  plansChanged: signal<[]>(),
  /** Something was done that quests may count, and to what. */
  questStep: signal<[step: QuestStep, key: string, qty: number]>(),
  /** The player wants to read what they have ever done. */
  logWanted: signal<[]>(),
  /** One completion or kill, for the popup above the navigation bar. */
  gained: signal<[gains: Gains]>(),
  /** Something was gained that must reach the cloud copy soon. */
  cloudSaveDue: signal<[]>(),

  // skills
  /** The player has no tool at hand for this skill and may choose where to get one. */
  toolWanted: signal<[skill: GatheringSkill]>(),
  /** A skill action completed, or a theft failed: the scene shows it and it can be heard. */
  actionHit: signal<[skill: SkillId, ok: boolean, loot: Flying, gold: number]>(),
  /** A skill action was stopped by the player, or ran out of what it needs: the session's summary may be due. */
  skillSessionEnded: signal<[]>(),

  // fights
  fightBegan: signal<[]>(),
  /** An exchange of blows is over: the arena and the session's figures move on. */
  fightTicked: signal<[]>(),
  /** A shot was fired: what the slot held before it and what it holds now. */
  ammoUsed: signal<[names: readonly string[]]>(),
  /** The player fled from a session that is worth summing up. */
  fightSummed: signal<[session: SessionLoot]>(),
  /** The player fell in a session; the report tells of it. */
  playerDied: signal<[report: DeathReport]>(),
  /** A number that floats up over the fight. */
  damageShown: signal<[amount: number, kind: DamageKind]>(),
  /** Not while the player has switched combat effects off; nor is `monsterStruck`. */
  playerStruck: signal<[style: CombatStyle, damage: number]>(),
  monsterStruck: signal<[]>(),
  /** The monster goes down before the player's eyes, whether effects are on or not. */
  monsterFell: signal<[]>(),
  /** A blow that can be heard; a fall has a sound of its own. The loudness goes from 0 to 1. */
  combatSound: signal<[sound: CombatSound, loudness?: number]>(),

  // attempts at weekly bosses
  /** An attempt at a weekly boss would end early: the player is asked first. `instead` is what else would begin. */
  endingAttempt: signal<[instead: (() => void) | null]>(),
  /** The attempt is over, also when the player was still being asked. */
  attemptEnded: signal<[]>(),
  /** The gatherer has struck a weekly boss. */
  gathererStruck: signal<[damage: number]>(),
  /** Attempts at weekly bosses have ended while the player was away, and no other report tells of it. */
  attemptsEndedAway: signal<[ms: number]>(),
  /** Past weeks have brought the player chests. */
  huntsClaimed: signal<[results: readonly HuntResult[]]>(),
};
