import { dropFight } from "../combat/fight-loop";
import { game } from "../core/game";

/** Ends a fight that could not go on while the player was away. It is not what they come back to. */
export function endFightAway(): void {
  dropFight();
  if (game.lastActivity?.kind === "combat") game.lastActivity = null;
}
