import "./changelog.css";
import { showLayer } from "../core/dialogs";
import { html } from "../core/markup";
import { tMisc, tN } from "../core/text";
import { notify } from "../core/toasts";

/** Every release with what it changed, newest first. */
export async function showChangelogs(): Promise<void> {
  try {
    const { CHANGELOGS } = await import("../content/changelog");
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
  } catch (error) {
    console.warn("Could not load the changelogs", error);
    notify(tN("Still offline - check your connection"), "info");
  }
}
