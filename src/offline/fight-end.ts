import { getZoneWalkMult } from "../bonuses/bestiary";
import { away } from "../cloud/away";
import { dropFight } from "../combat/fight-loop";
import { fight } from "../core/fight";
import { game } from "../core/game";

/** The mean time from one monster to the next, with the fall of the first. */
export const walkMsIn = (zone: string): number => 800 + 1500 * getZoneWalkMult(zone);

/** Ends a fight that could not go on while the player was away. It is not what they come back to. */
export function endFightAway(): void {
  if (away._bgSimSwapped) {
    // Another fight may run by now, and its timers are none of this one's business.
    fight.currentFight = null;
    game.fightTarget = null;
  } else dropFight();
  if (game.lastActivity?.kind === "combat") game.lastActivity = null;
}
