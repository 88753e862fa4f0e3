import { events } from "../core/events";
import { _keepNewAmmoTier } from "./ammo";

export function connect(): void {
  events.newTierHeld.on(_keepNewAmmoTier);
}
