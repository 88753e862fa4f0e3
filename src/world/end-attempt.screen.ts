/*
 * Asks whether a running attempt should end early; Cancel only closes the dialog, End also ends
 * the attempt.
 */
import { closeModal, modal, showModal } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { endAttempt } from "./end-attempt";

/**
 * Closing comes first, so that closeModal can't shut a window that endAttempt might open.
 */
function endAndClose(): void {
  closeModal();
  endAttempt();
}

/** Answers `events.endingAttempt`. */
export const askToEndAttempt = (): void =>
  showModal(
    modal(
      tMisc("End the attempt?"),
      html`<p>${tMisc("Ending it early keeps the damage you dealt.")}</p>
        <div class="dialog-buttons">
          <button class="btn" ${tap(closeModal)}>${tMisc("Cancel")}</button>
          <button class="btn" ${tap(endAndClose)}>${tMisc("End")}</button>
        </div>`,
    ),
  );
