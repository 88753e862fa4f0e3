import { updateStatBoxes } from "../combat/stat-boxes.screen";
import { EQUIPMENT } from "../content/equipment";
import { monotonicNow } from "../core/clock";
import { game } from "../core/game";
import { getBestRarityTier, itemHasRarity } from "../core/holdings";
import { html } from "../core/markup";
import { refreshTab, screen } from "../core/screen";
import { show } from "../core/show";
import { tierName } from "../core/tier-look";
import { after } from "../core/timers";
import { updateSlots } from "../gear/worn.screen";
import { OPENABLES } from "./containers";
import { countText } from "./rows.screen";
import { heldCount } from "./sections";
import { sectionId } from "./sections.screen";

/*
 * Counts that change while the items tab is open: several times a second, so only the rows of the items concerned are
 * touched. What they can't show waits for the next drawing of the tab, which comes rarely.
 */

const REDRAW_MS = 2500;

let lastRedraw = Number.NEGATIVE_INFINITY;
let waiting = false;

function redraw(): void {
  lastRedraw = monotonicNow();
  refreshTab("items");
}

/** Draws the tab now, or together with all that comes until the pause is over. */
function redrawSoon(): void {
  const left = lastRedraw + REDRAW_MS - monotonicNow();
  if (left <= 0) redraw();
  else if (!waiting) {
    waiting = true;
    after(left, () => {
      waiting = false;
      redraw();
    });
  }
}

/** What was in the bag when the tab was drawn. */
let drawn: ReadonlySet<string> = new Set();

export function noteDrawn(): void {
  drawn = new Set([...Object.keys(game.inv), ...Object.keys(game.itemRarities)]);
}

/** Whether a row names the best tier held and has no tiers unfolded, whose counts change too. */
const showsTiers = (row: HTMLElement, name: string): boolean =>
  !itemHasRarity(name) ||
  (!game.expandedItems?.[name] &&
    row.querySelector(".item-name")?.textContent === tierName(getBestRarityTier(name), name));

/** Shows the count of an item in its rows. False when the tab must be drawn for it. */
function showCount(name: string): boolean {
  const held = heldCount(name);
  const ammo = EQUIPMENT[name]?.slot === "ammo";
  const rows = document.querySelectorAll<HTMLElement>(`#inventory [data-item="${CSS.escape(name)}"]`);
  // What was in the bag and has no row is in a closed section, whose title counts it already.
  let shown = drawn.has(name);
  let stale = name in OPENABLES;
  for (const row of rows) {
    const worn = row.closest(".inv-section")?.id === sectionId("Equipped");
    if (worn && !ammo) continue;
    show(row.querySelector(".inv-count"), html`${countText(held)}`);
    stale ||= !worn && !showsTiers(row, name);
    // Nothing is left to tap.
    if (!held && !worn) refreshTab("items");
    shown = true;
  }
  return shown && !stale;
}

/** Answers `events.holdingsChanged`. */
export function updateHoldings(names: readonly string[]): void {
  if (screen.currentTab !== "items") return;
  // Every name has its turn: one that needs the tab drawn must not keep the others from showing.
  if (names.map(showCount).includes(false)) redrawSoon();
}

/** Answers `events.ammoUsed`: what is shot next may be of another tier, and so worth more or less. */
export function updateWornAmmo(): void {
  if (screen.currentTab !== "items") return;
  updateSlots();
  updateStatBoxes();
}
