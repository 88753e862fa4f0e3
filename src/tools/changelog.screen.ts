import "./changelog.css";
import { CHANGELOGS } from "../content/changelog";
import { showLayer } from "../core/dialogs";
import { html } from "../core/markup";
import { tMisc } from "../core/text";

/** Every release with what it changed, newest first. */
export const showChangelogs = (): void =>
  showLayer(
    "changelogs",
    tMisc("Changelogs"),
    html`${CHANGELOGS.map(
      ({ version, date, changes }) => html`
      <section class="release">
        <div class="release-head"><b>v${version}</b><span>${date}</span></div>
        <ul>${changes.map((change) => html`<li>${change}</li>`)}</ul>
      </section>`,
    )}`,
  );
