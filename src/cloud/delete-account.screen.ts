import { closeModal, modal, showModal } from "../core/dialogs";
import { html, type Markup } from "../core/markup";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { _fill, tMisc, tOff } from "../core/text";
import { notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { settings, webPage } from "../platform/settings";
import { canDeleteAccount, deleteAccount } from "./delete-account";
import { session } from "./session";
import { fieldText, wordField } from "./typed-word";

const WORD = "DELETE";
const FIELD = "delete-account-input";
const LAST_FIELD = "delete-account-input-final";
const LAST_BUTTON = "delete-account-final-btn";
const STATUS = "delete-account-status";
/** What else goes with the account, for the sentences that leave room for it. */
const goesToo = (): string => tMisc("your cloud save");

function close(): void {
  if (!session.accountDeleting) closeModal();
}

const buttons = (action: Markup): Markup => html`
  <div class="dialog-buttons">
    <button class="btn" ${tap(close)}>${tMisc("Cancel")}</button>
    ${action}
  </div>`;

const ask = (title: string, body: Markup): void =>
  showModal(modal(html`<span class="missing">${title}</span>`, body, tap(close)));

/** The player taps "Delete Account". */
export function showDeleteAccountInfo(): void {
  if (!canDeleteAccount()) {
    _showDeleteAccountLink();
    return;
  }
  ask(
    tMisc("Delete Account"),
    html`
      <p>${_fill(tMisc("This deletes your account for good: your progress, {0} and your sign-in."), goesToo())}</p>
      <p class="final-line">${tMisc("This cannot be undone.")}</p>
      <p class="text-dim">${tMisc("If you sign in again later with the same Google account, you start a new game.")}</p>
      ${wordField(FIELD, "delete-account-btn", WORD)}
      ${buttons(html`<button class="btn bad" id="delete-account-btn" disabled ${tap(showDeleteAccountFinal)}>${tMisc("Delete my account")}</button>`)}
      <button class="btn btn-sm wide" ${tap(openDeleteAccountPage)}>${tMisc("Request by email instead")}</button>`,
  );
}

function showDeleteAccountFinal(): void {
  if (session.accountDeleting || fieldText(FIELD) !== WORD) return;
  ask(
    tMisc("Are you sure?"),
    html`
      <p>${_fill(tMisc("This is the last step. Your account, your progress and {0} will be deleted for good."), goesToo())}</p>
      <p class="final-line">${tMisc("This cannot be undone.")}</p>
      <p class="text-dim">${tMisc("Google will ask you to sign in once more to confirm it is you.")}</p>
      ${wordField(LAST_FIELD, LAST_BUTTON, WORD)}
      <div class="final-status" id="${STATUS}"></div>
      ${buttons(html`<button class="btn bad" id="${LAST_BUTTON}" disabled ${tap(confirmDeleteAccount)}>${tMisc("Delete forever")}</button>`)}`,
  );
}

function say(text: string, failed: boolean): void {
  show(document.getElementById(STATUS), html`<span class="${failed && "failed"}">${text}</span>`);
}

function lock(locked: boolean): void {
  for (const id of [LAST_FIELD, LAST_BUTTON]) document.getElementById(id)?.toggleAttribute("disabled", locked);
}

async function confirmDeleteAccount(): Promise<void> {
  if (session.accountDeleting || fieldText(LAST_FIELD) !== WORD) return;
  lock(true);
  say(tMisc("Sign in again to confirm it is you"), false);
  if (await deleteAccount(() => say(tMisc("Deleting your account..."), false))) closeModal();
  else {
    lock(false);
    say(_fill(tMisc("Could not delete the account. Try again, or email {0}"), settings.supportEmail), true);
  }
}

/** Without an account at hand the web site takes the request. */
function _showDeleteAccountLink(): void {
  showModal(
    modal(
      tMisc("Delete Account"),
      html`<p>${tMisc("This opens the account deletion page in your browser.")}</p>
        ${buttons(html`<button class="btn" ${tap(openDeleteAccountPage)}>${tOff("Continue")}</button>`)}`,
    ),
  );
}

function openDeleteAccountPage(): void {
  if (settings.webSite) platform.openInBrowser(webPage("?page=delete-account"));
  else notify("Account deletion is on the game's web site, which is not set up for this copy.");
  close();
}
