import { fight } from "../combat/fight";
import { stopActivity } from "../core/activity";
import { closeModal, modal, showModal } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { attempt } from "./weekly-bosses";

/** What the player wanted to do instead of going on with the attempt. */
let afterwards: (() => void) | null = null;

export const attemptRuns = (): boolean => attempt._swbActive !== null || fight.currentFight?._worldBoss === true;

function endAttempt(): void {
  const next = afterwards;
  afterwards = null;
  closeModal();
  stopActivity();
  next?.();
}

function askToEnd(text: string): void {
  showModal(
    modal(
      tMisc("End the attempt?"),
      html`<p>${text}</p>
        <div class="dialog-buttons">
          <button class="btn" ${tap(closeModal)}>${tMisc("Cancel")}</button>
          <button class="btn" ${tap(endAttempt)}>${tMisc("End")}</button>
        </div>`,
    ),
  );
}

/** Asks before an attempt at a weekly boss ends early; the damage dealt counts all the same. */
export function wbConfirmEndAttempt(): void {
  afterwards = null;
  if (attemptRuns()) askToEnd(tMisc("Ending it early keeps the damage you dealt."));
}

/** Called before anything else starts: true when an attempt runs, and the player is asked first. `retry` does it then. */
export function wbGuardAttempt(retry: () => void): boolean {
  if (!attemptRuns()) return false;
  wbConfirmEndAttempt();
  afterwards = retry;
  return true;
}
