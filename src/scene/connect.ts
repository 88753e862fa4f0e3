import { events } from "../core/events";
import { showDamage } from "./damage-numbers";

/** Lets the scenes follow the game. */
export function connect(): void {
  events.damageShown.on(showDamage);
}
