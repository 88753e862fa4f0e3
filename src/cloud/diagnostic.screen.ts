import "./diagnostic.css";
import { closeModal, modal, showModal } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { _diagText } from "./diagnostic";

const box = (): HTMLTextAreaElement | null => document.querySelector("textarea#diag-log-text");

/** Shows the log as it is now, for the player to send to support. */
export function showDiagLog(): void {
  const text = _diagText();
  showModal(
    modal(
      tMisc("Diagnostic log"),
      html`
        <div class="text-dim">${tMisc("Send this by email or to support on Discord when progress goes missing")}</div>
        <textarea id="diag-log-text" readonly wrap="off"></textarea>
        <div class="dialog-buttons">
          <button class="btn" ${tap(copyDiagLog)}>${tMisc("Copy")}</button>
          <button class="btn" ${tap(closeModal)}>${tMisc("Close")}</button>
        </div>`,
    ),
  );
  const field = box();
  if (!field) return;
  field.value = text;
  field.scrollTop = field.scrollHeight;
}

async function copyDiagLog(): Promise<void> {
  try {
    await platform.clipboard.write(box()?.value ?? _diagText());
  } catch {
    if (!copySelected()) return;
  }
  notify(tMisc("Copied"), "success");
}

/** Where the clipboard is closed to the page, it may still copy what is selected. */
function copySelected(): boolean {
  const field = box();
  if (!field) return false;
  try {
    field.focus();
    field.select();
    return document.execCommand("copy");
  } catch {
    return false;
  }
}
