import { closeModal, modal, showModal } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { after } from "../core/timers";
import { resetEverywhere } from "./reset";
import { fieldText, wordField } from "./typed-word";

const WORD = "WIPE EVERYTHING";
const FIELD = "final-nuke-input";
const BUTTON = "final-nuke-btn";
const DONE_AFTER_MS = 5000;

/** The player taps "Reset Progress". */
export const resetGame = (): void =>
  showModal(
    modal(
      html`<span class="missing">${tMisc("Reset Progress")}</span>`,
      html`
        <p>${tMisc("This deletes your local save and your cloud save. All progress, levels, items and gold are gone for good.")}</p>
        <p class="final-line">${tMisc("This cannot be undone.")}</p>
        <p class="text-dim">${tMisc('Your account stays. "Delete Account" in the Account tab deletes the account too.')}</p>
        ${wordField(FIELD, BUTTON, WORD)}
        <div class="dialog-buttons">
          <button class="btn" ${tap(closeModal)}>${tMisc("Cancel")}</button>
          <button class="btn bad" id="${BUTTON}" disabled ${tap(confirmFullReset)}>${tMisc("Reset Progress")}</button>
        </div>`,
    ),
  );

async function confirmFullReset(): Promise<void> {
  if (fieldText(FIELD) !== WORD) return;
  // Without a connection the answer can take long, and one tap is enough.
  for (const id of [FIELD, BUTTON]) document.getElementById(id)?.toggleAttribute("disabled", true);
  const field = document.getElementById(FIELD);
  // Whoever closes the window doesn't want it any more.
  const isOpen = (): boolean => field?.isConnected === true;
  const done = await resetEverywhere(isOpen);
  if (isOpen()) closeModal();
  if (done) after(DONE_AFTER_MS, showResetComplete);
}

const showResetComplete = (): void =>
  showModal(
    modal(
      tMisc("Reset Complete"),
      html`<p>${tMisc("Your game has been reset.")}</p>
        <button class="btn wide" ${tap(closeModal)}>${tMisc("OK")}</button>`,
    ),
  );
