import "./sign-in.css";
import { closeLayer, closeModal, cover, layerOpen, modal, showModal } from "../core/dialogs";
import { html, type Markup } from "../core/markup";
import { saveState } from "../core/save";
import { tap } from "../core/taps";
import { tMisc, tN } from "../core/text";
import { _loadBg, _loadingTheme } from "../core/theme";
import { notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { session } from "./session";
import { signInWithGoogle } from "./sign-in";
import { confirmSignOut } from "./sign-out";
import { attemptSilentReauth } from "./silent-sign-in";

/** Covers the game until somebody is signed in. */
export function showSignInBanner(): void {
  if (session.isSignedIn || session.isOutdated) return;
  cover("signin-banner", "", signIn()).style.background = _loadBg(_loadingTheme());
}

const online = (): Markup => html`
  <p>Your progress is saved to the cloud, so you can pick up where you left off on any device.</p>
  <button class="signin-google" ${tap(signInWithGoogle)}>
    <img src="Assets/Icons/google_signin.svg" height="46" alt="Sign in with Google" />
  </button>`;

const offline = (): Markup => html`
  <h2>${tMisc("No Internet Connection")}</h2>
  <p>You are offline. Connect to Wi-Fi or mobile data to sign in and continue.</p>
  <div class="signin-waiting"><span class="spinner"></span>${tMisc("Waiting for connection...")}</div>
  <button class="btn" ${tap(_retrySignInConnection)}>${tMisc("Retry")}</button>`;

const signIn = (): Markup => html`
  <div class="signin-title">QUILL<span style="color:${_loadingTheme().title}">FEN</span></div>
  ${session.accountJustDeleted && html`<div class="signin-deleted">${tMisc("Your account was deleted successfully.")}</div>`}
  ${platform.network.online() ? online() : offline()}`;

/** Shows the network and the language as they are now. */
export function _renderSignInBanner(): void {
  if (layerOpen("signin-banner")) cover("signin-banner", "", signIn());
}

function _retrySignInConnection(): void {
  if (platform.network.online()) {
    _renderSignInBanner();
    void attemptSilentReauth();
  } else notify(tN("Still offline - check your connection"), "info");
}

export function showOfflineIndicator(): void {
  cover("offline-indicator", "", html`No internet - progress won't sync until you reconnect`);
}

const hideOfflineIndicator = (): void => closeLayer("offline-indicator");

/** An account has arrived: nothing stands between the player and the game. */
export function welcomeAccount(): void {
  closeLayer("signin-banner");
  hideOfflineIndicator();
}

/** Shows at once when the network goes and comes. */
export function showNetworkChange(isOnline: boolean): void {
  // While the game starts, nobody knows yet whether it needs a sign-in.
  if (!saveState.startupDone && !layerOpen("signin-banner")) return;
  showSignInBanner();
  if (!isOnline) {
    if (session.isSignedIn) showOfflineIndicator();
    return;
  }
  hideOfflineIndicator();
  if (!session.isSignedIn) void attemptSilentReauth();
}

/** The last save can take seconds on a bad line: the dialog shows that the tap has been heard. */
async function signOutAndClose(): Promise<void> {
  const buttons = [...document.querySelectorAll<HTMLButtonElement>("#modal-container .btn")];
  const enable = (enabled: boolean): void => {
    for (const button of buttons) button.disabled = !enabled;
  };
  enable(false);
  if (await confirmSignOut()) closeModal();
  else enable(true);
}

/** Asks first: what runs goes on, but without the account. */
export const signOutGoogle = (): void =>
  showModal(
    modal(
      tMisc("Sign Out"),
      html`
        <p>${tMisc("Sign out of your Google account?")}</p>
        <div class="dialog-buttons">
          <button class="btn" ${tap(closeModal)}>${tMisc("Cancel")}</button>
          <button class="btn bad" ${tap(signOutAndClose)}>${tMisc("Sign Out")}</button>
        </div>`,
    ),
  );
