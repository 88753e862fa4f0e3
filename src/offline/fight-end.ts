import { away } from "../cloud/away";
import { dropFight } from "../combat/fight-loop";
import { fight } from "../core/fight";
import { game } from "../core/game";

/** Ends a fight that could not go on while the player was away. It is not what they come back to. */
export function endFightAway(): void {
  if (away._bgSimSwapped) {
    // Another fight may run by now, and its timers are none of this one's business.
    fight.currentFight = null;
    game.fightTarget = null;
  } else dropFight();
  if (game.lastActivity?.kind === "combat") game.lastActivity = null;
}
