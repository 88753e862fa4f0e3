/*
 * Grants the starter pets each time the recordReplaced event fires.
 */
import { events } from "../core/events";
import { grantStarterPets } from "./worn-pet";

export function connect(): void {
  events.recordReplaced.on(grantStarterPets);
}
