/*
 * Ties the events of a fight, of its end and of the weekly claims to the windows and the arena
 * that show them.
 */
import { events } from "../core/events";
import { showHuntClaimModal } from "./claim.screen";
import { askToEndAttempt, stopAsking } from "./end-attempt.screen";
import { showGatheringBlow } from "./skill-boss.screen";
import { _wbUpdateArenaDom } from "./world-boss.screen";

export function connect(): void {
  events.fightTicked.on(_wbUpdateArenaDom);
  events.gathererStruck.on(showGatheringBlow);
  events.endingAttempt.on(askToEndAttempt);
  events.attemptEnded.on(stopAsking);
  events.huntsClaimed.on(showHuntClaimModal);
}
