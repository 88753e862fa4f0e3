import "./version-gate.css";
import { _netTimeout } from "../cloud/net";
import { session } from "../cloud/session";
import { VERSION } from "../content/version";
import { closeLayer, cover, layerOpen } from "../core/dialogs";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { platform } from "../platform/platform";
import { settings } from "../platform/settings";
import { hideLoadingScreen } from "./loading-screen";

const CHECK_MS = 6000;

/** A version as a text that sorts by its numbers: "1.10" is "00010010", after "1.9". */
const versionKey = (version: string): string =>
  version
    .split(".")
    .map((part) => String(Number.parseInt(part, 10)).padStart(4, "0"))
    .join("");

/** Which update the player needs: one to go on at all, one that is merely newer, or none. */
export function updateFor(own: string, newest: string, lowest: string): "required" | "offered" | null {
  if (!newest) return null;
  if (lowest && versionKey(own) < versionKey(lowest)) return "required";
  return versionKey(newest) > versionKey(own) ? "offered" : null;
}

const ID = "update-banner";
const closeUpdateOffer = (): void => closeLayer(ID);

/** In a browser, starting anew fetches the new version. */
const getNewVersion = (): void =>
  platform.phone.native && settings.storePage ? platform.openInBrowser(settings.storePage) : platform.reload();

function showUpdate(kind: "required" | "offered", version: string, card: Markup): void {
  const content = html`
    <div class="update-card" role="dialog">
      ${kind === "offered" && html`<button class="update-close" aria-label="${tMisc("Close")}" ${tap(closeUpdateOffer)}>×</button>`}
      <img src="Assets/quillfen.png" width="80" height="80" alt="" />
      <div class="update-label">${tMisc(kind === "required" ? "Update required" : "Update available")}</div>
      <div class="update-version">v${version}</div>
      ${card}
    </div>`;
  cover(ID, `cover ${kind}`, content);
}

const updateButton = (): Markup =>
  html`<button class="btn update-now" ${tap(getNewVersion)}>${tMisc("Update Now")}</button>`;

/**
 * Compares this build with the versions that the cloud names. True when it is too old to play and the screen that says
 * so is up; the start ends there. A cloud that doesn't answer lets the player in.
 */
export async function checkStoreVersion(): Promise<boolean> {
  try {
    const reads = Promise.all([platform.cloud.read("appVersion"), platform.cloud.read("minVersion")]);
    const [newest = "", lowest = ""] = (await _netTimeout(reads, CHECK_MS, "version check")).map((v) =>
      String(v ?? ""),
    );
    const update = updateFor(VERSION, newest, lowest);
    if (update === "required") {
      console.warn("[init] Version", VERSION, "is below the lowest allowed,", lowest);
      session.isOutdated = true;
      closeUpdateOffer();
      hideLoadingScreen();
      showUpdate(
        update,
        newest,
        html`<p>${tMisc("This version is no longer supported. Update to keep playing.")}</p>${updateButton()}`,
      );
      return true;
    }
    if (update === "offered" && !layerOpen(ID)) {
      showUpdate(
        update,
        newest,
        html`
          <p>${tMisc("A new version is available on Google Play.")}</p>
          ${updateButton()}
          <button class="btn" ${tap(closeUpdateOffer)}>${tMisc("Later")}</button>`,
      );
    }
  } catch (error) {
    console.warn("Version check failed:", error);
  }
  return false;
}
