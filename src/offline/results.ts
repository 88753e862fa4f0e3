import type { PetShares, TieredLoot } from "../core/session-loot";
import type { Counts, SkillId } from "../core/types";

/**
 * How a fight that went on without the player came to an end, if it did. Times are milliseconds from the start of the
 * span, and 0 when nothing happened.
 */
export interface AwayOutcome {
  died: boolean;
  diedAfter: number;
  ranOutOfAmmo: boolean;
  ranOutAfter: number;
}

/**
 * What a span of time away has yielded and how it ended. It survives JSON and back, so that a report which nobody has
 * read yet can wait on the device. Part of the yield is in the player's record as soon as it is worked out, and
 * `applyOfflineProgress` adds the rest: it must be called exactly once for each of these.
 */
export interface OfflineResults extends AwayOutcome, PetShares {
  /** Milliseconds that the player was away, up to the longest span that counts. */
  time: number;
  /** All of it, stolen gold too. */
  gold: number;
  xp: Partial<Record<SkillId, number>>;
  /** Everything gained: units with a tier too, and what pets found. */
  items: Counts;
  itemRarities: Record<string, TieredLoot>;
  kills: number;
  thievingSuccess: number;
  thievingCaught: number;
  /** Completed units of work; of thieving, the successes. */
  skillActions: number;
  /** Milliseconds after the last whole unit of work. */
  leftoverTime: number;
  /** Milliseconds for which the skill action ran; it may have run out of materials. */
  activeMs: number;
  /** Milliseconds of fighting. */
  combatMs: number;

  /** Kills by monster name; missing without any. */
  killLog?: Counts;
  /** Missing when there was no fight. */
  foodEaten?: number;
  /** The fight ended after one kill because the player wants it so. */
  autoFightOff?: true;
  /** The part of `gold` that was stolen. */
  thievingGold?: number;
  /** The haunted zone closed during the span. */
  _hollowClosed?: true;

  // what is added for the report, once the yield has been applied
  /** Event currency gained, by item, and the sum of it. */
  _eventDrops?: Counts;
  _eventEggs?: number;
  /** What attempts at the world boss did meanwhile. */
  _wbAwayDmg?: number;
  _wbAwayCache?: number;
  /** The same for the skill boss, with its name. */
  _swbAwayDmg?: number;
  _swbAwayCache?: number;
  _swbAwayBoss?: string;
  /** The account that the report belongs to. */
  uid?: string;

  // reports that no span of time away has made
  /** The player fell in live play. */
  activeDeath?: true;
  /** A mere notice about a weekly boss, which a real report may replace. */
  _synthetic?: true;
}

/** How a span begins: nothing has happened yet. */
export const newAwayOutcome = (): AwayOutcome => ({ died: false, diedAfter: 0, ranOutOfAmmo: false, ranOutAfter: 0 });

/** The results of a span in which nothing was done. */
export const newOfflineResults = (time: number): OfflineResults => ({
  ...newAwayOutcome(),
  time,
  gold: 0,
  xp: {},
  items: {},
  itemRarities: {},
  kills: 0,
  thievingSuccess: 0,
  thievingCaught: 0,
  skillActions: 0,
  leftoverTime: 0,
  activeMs: 0,
  combatMs: 0,
});
