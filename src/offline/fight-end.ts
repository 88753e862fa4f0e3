import { getZoneWalkMult } from "../bonuses/bestiary";
import { dropFight } from "../combat/fight-loop";
import { game } from "../core/game";

/** The mean time from one monster to the next, with the fall of the first. */
export const walkMsIn = (zone: string): number => 800 + 1500 * getZoneWalkMult(zone);

/** Ends a fight that could not go on while the player was away. It is not what they come back to. */
export function endFightAway(): void {
  dropFight();
  if (game.lastActivity?.kind === "combat") game.lastActivity = null;
}
