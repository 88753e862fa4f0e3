import { closeModal, modal, showModal } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc, tN } from "../core/text";
import { overwriteCloudCopy } from "./save";

function overwrite(): void {
  closeModal();
  void overwriteCloudCopy();
}

/** The cloud copy may hold other progress than the record here: it goes only when the player says so. */
export const askToOverwrite = (): void =>
  showModal(
    modal(
      tMisc("Save to Cloud"),
      html`
        <p>${tN("WARNING: Auto-sync was disabled because your local save had more XP than cloud. Saving now will OVERWRITE your cloud save. Are you sure you want to continue?")}</p>
        <div class="dialog-buttons">
          <button class="btn" ${tap(closeModal)}>${tMisc("Cancel")}</button>
          <button class="btn bad" ${tap(overwrite)}>${tMisc("Save to Cloud")}</button>
        </div>`,
    ),
  );
