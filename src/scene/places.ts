import { late } from "../core/late";
import { render } from "../core/screen";

/*
 * The way to the backdrops. Their code and drawings come with the first card or scene that shows one; until then its place
 * stays empty.
 */

const backdrops = late(() => import("./backdrops"), render);

/** The backdrops if they are here. Otherwise they are sent for, and the page is drawn again when they have come. */
export function backdropsNow(): typeof backdrops.now {
  if (!backdrops.now) void backdrops.fetch();
  return backdrops.now;
}

/** Everything about a backdrop but the moment at which its loops begin. */
const lookOf = (markup: string): string => markup.replace(/--cz-now:\d+/, "");

/** Shows on the page that was just drawn where its boss lives. What is there already and still right goes on. */
export function showBossPlace(): void {
  const place = document.querySelector<HTMLElement>(".boss-place");
  const shown = place && backdropsNow();
  if (!shown) return;
  const markup = shown.czCard({ id: place.dataset.host ?? "" }, "boss");
  const look = lookOf(markup);
  if (place.dataset.shown === look) return;
  place.dataset.shown = look;
  place.innerHTML = markup;
}
