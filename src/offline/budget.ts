import { wbAttemptOverlapMs } from "../bosses/return";
import { swbState } from "../bosses/skill-boss";
import { wbState } from "../bosses/world-boss";
import { _hauntedGuard, isInHollow } from "../combat/hollow";
import { serverNow } from "../core/clock";
import { game } from "../core/game";
import { eventNow } from "../world/calendar";
import { _hollowOpenAfter, hauntedOpen } from "../world/hollow";

/** The part of a span that is left for the player's activity: an attempt at a weekly boss went on first. */
export function activitySpan(span: number): number {
  // Both records settle the attempts that went on meanwhile.
  for (const settle of [wbState, swbState]) {
    try {
      settle();
    } catch (error) {
      console.warn("[offline] boss record:", error);
    }
  }
  return span - wbAttemptOverlapMs(span);
}

/** Whether the player was in the haunted zone, which is closed by now. */
export const wasInClosedHollow = (): boolean =>
  !hauntedOpen() && (isInHollow(game) || (game.lastActivity?.kind === "combat" && isInHollow(game.lastActivity)));

/** The part of a span in which one could fight in the haunted zone; all of it for who wasn't there. */
export interface HollowTime {
  /** Milliseconds until the zone closed; null when that doesn't matter. */
  openFor: number | null;
}

/** Called before the activity is resumed: a player whose zone had closed before the span is led out at once. */
export function hollowTime(wasThere: boolean, span: number): HollowTime {
  const openFor = wasThere ? _hollowOpenAfter(eventNow() - span) : null;
  if (openFor === 0) _hauntedGuard();
  return { openFor };
}

/** Called once the activity is known, which may lead back into the closed zone. */
export function checkHollow({ openFor }: HollowTime): void {
  if (!openFor) _hauntedGuard();
}

/** The part of a span in which the player could fight. */
export interface FightTime {
  ms: number;
  /** Server time at which it begins. */
  from: number;
}

export const fightTime = ({ openFor }: HollowTime, span: number): FightTime => ({
  ms: openFor ? Math.min(openFor, span) : span,
  from: serverNow() - span,
});
