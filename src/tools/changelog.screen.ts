import "./changelog.css";
import type { Release } from "../content/changelog";
import { closeModal, modal, showLayer, showModal } from "../core/dialogs";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc, tN } from "../core/text";
import { notify } from "../core/toasts";

/** The notes of all releases, newest first. They are fetched when somebody reads them. */
export const fetchReleases = async (): Promise<readonly Release[]> => (await import("../content/changelog")).CHANGELOGS;

/** Every release with what it changed. */
export async function showChangelogs(): Promise<void> {
  try {
    const releases = await fetchReleases();
    showLayer(
      "changelogs",
      tMisc("Changelogs"),
      releases.map(
        ({ version, date, changes }) => html`
        <section class="release">
          <div class="release-head"><b>v${version}</b><span>${date}</span></div>
          <ul>${changes.map((change) => html`<li>${change}</li>`)}</ul>
        </section>`,
      ),
    );
  } catch (error) {
    console.warn("Could not load the changelogs", error);
    notify(tN("Still offline - check your connection"), "info");
  }
}

/** What a release has changed, for a player who has just got it. */
export const showWhatsNew = ({ version, date, changes }: Release): void =>
  showModal(
    modal(
      html`${tMisc("What's new")} · ${version}`,
      html`<div class="whats-new">
        <small>${date}</small>
        ${changes.map((change) => html`<p>${change}</p>`)}
        <button class="btn wide" ${tap(closeModal)}>${tMisc("Got it")}</button>
      </div>`,
    ),
  );
