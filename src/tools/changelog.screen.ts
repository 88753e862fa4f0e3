import "./changelog.css";
import type { Release } from "../content/changelog";
import { closeModal, modal, showLayer, showModal } from "../core/dialogs";
import { late } from "../core/late";
import { html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc, tN } from "../core/text";
import { notify } from "../core/toasts";

const notes = late(() => import("../content/changelog"));

/** The notes of all releases, newest first, or null when they can't be had now. */
export const fetchReleases = async (): Promise<readonly Release[] | null> => (await notes.fetch())?.CHANGELOGS ?? null;

/** Every release with what it changed. */
export async function showChangelogs(): Promise<void> {
  const releases = await fetchReleases();
  if (!releases) {
    notify(tN("Still offline - check your connection"), "info");
    return;
  }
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
