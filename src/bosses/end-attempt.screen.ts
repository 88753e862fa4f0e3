/*
 * Asks before a running attempt is ended, either for its own sake or because the player wants to
 * start something else. The question keeps that other action in `next`, and agreeing ends the
 * attempt first and then runs it.
 */
import { WORLD_BOSS } from "../content/weekly-bosses";
import { closeLayer, showLayer } from "../core/dialogs";
import { html, inColour } from "../core/markup";
import { tap } from "../core/taps";
import { rich, tMisc, tMon } from "../core/text";
import { attempt, skillBossFor } from "../world/weekly-bosses";
import { endRunningAttempt } from "./return";

const WINDOW = "wb-leave-modal";

/** What begins once the player has agreed. */
let next: (() => void) | null = null;

/**
 * `next` is emptied before the action runs, so an action that asks again can set its own.
 * Cancelling leaves the old value, which the next question overwrites.
 */
function endAndGoOn(): void {
  closeLayer(WINDOW);
  const start = next;
  next = null;
  endRunningAttempt(start ? "switched" : "fled");
  start?.();
}

/** There is nothing left to ask. Answers `events.attemptEnded`. */
export const stopAsking = (): void => closeLayer(WINDOW);

/** Answers `events.endingAttempt`. */
export function askToEndAttempt(instead: (() => void) | null): void {
  next = instead;
  // The week of the attempt picks the boss, so the name stays right if the week turns during the
  // fight.
  const boss = attempt._swbActive ? skillBossFor(attempt._swbAttemptWeek) : null;
  const { color } = boss ?? WORLD_BOSS;
  const about = !instead
    ? tMisc("Ending it early keeps the damage you dealt.")
    : boss
      ? rich(tMisc("Starting something else ends your attempt on {0}. Damage dealt still counts."), tMon(boss.name))
      : tMisc("Starting something else ends your attempt on Ashlyn. Damage dealt still counts.");
  // The longer labels appear only for the world boss when nothing else is about to start.
  const [stay, end] =
    instead || boss ? [tMisc("Cancel"), tMisc("End")] : [tMisc("Keep fighting"), tMisc("End Attempt")];
  showLayer(
    WINDOW,
    inColour(color, tMisc("End the attempt?")),
    html`<p>${about}</p>
      <div class="dialog-buttons">
        <button class="btn" ${tap(closeLayer, WINDOW)}>${stay}</button>
        <button class="btn" style="border-color:${color};color:${color}" ${tap(endAndGoOn)}>${end}</button>
      </div>`,
  );
}
