/*
 * Builds the account card from the shared `session`. With a signed-in user it shows the address,
 * the state of the last sync and the buttons to save, load, sign out or open the log; otherwise it
 * only offers to sign in. `session` is read at the moment of drawing, so a later sync shows up
 * once the card is drawn again.
 */
import "./account.css";
import { INTERFACE_ICONS } from "../art/interface-icons";
import { getTimeSince } from "../core/format";
import { html, type Markup, raw } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tMisc } from "../core/text";
import { showDiagLog } from "./diagnostic.screen";
import { loadCloudSave } from "./manual-load";
import { manualCloudSave } from "./save";
import { session } from "./session";
import { signInWithGoogle } from "./sign-in";
import { signOutGoogle } from "./sign-in.screen";

/**
 * `lastCloudSync` decides both the colour and the wording, so before a first sync the line says so
 * and isn't green. The icons are markup already, hence `raw`.
 */
const signedIn = (email: string | null): Markup => html`
  <div class="card">
    <div class="account-row">
      <div>
        <b>${email}</b>
        <span class="sync ${session.lastCloudSync && "text-green"}">${raw(INTERFACE_ICONS.cloud ?? "")}
          ${session.lastCloudSync ? _fill(tMisc("Synced {0}"), getTimeSince(session.lastCloudSync)) : tMisc("Not synced")}
        </span>
      </div>
      <button class="btn btn-sm" ${tap(signOutGoogle)}>${tMisc("Sign Out")}</button>
    </div>
    <div class="dialog-buttons">
      <button class="btn" ${tap(manualCloudSave)}>${tMisc("Save to Cloud")}</button>
      <button class="btn" ${tap(loadCloudSave)}>${tMisc("Load from Cloud")}</button>
    </div>
    <button class="btn wide" ${tap(showDiagLog)}>${tMisc("Diagnostic log")}</button>
  </div>`;

const signedOut = (): Markup => html`
  <div class="card account-row">
    <div>${tMisc("Sign in to sync your progress across devices")}</div>
    <button class="btn btn-sm brand-btn" ${tap(signInWithGoogle)}>${raw(INTERFACE_ICONS.google ?? "")}Sign in with Google</button>
  </div>`;

/** Who plays, and whether the cloud has their progress. */
export const accountCard = (): Markup =>
  session.isSignedIn && session.currentUser ? signedIn(session.currentUser.email) : signedOut();
