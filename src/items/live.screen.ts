import { EQUIPMENT } from "../content/equipment";
import { monotonicNow } from "../core/clock";
import { game } from "../core/game";
import { getBestRarityTier, itemHasRarity } from "../core/holdings";
import { refreshTab, screen } from "../core/screen";
import { tierName } from "../core/tier-look";
import { after } from "../core/timers";
import { updateSlot } from "../gear/worn.screen";
import { OPENABLES } from "./containers";
import { countText } from "./rows.screen";
import { heldCount } from "./sections";
import { sectionId } from "./sections.screen";
import { page, partChanged } from "./signature";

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
  let shown = page.held.has(name);
  let stale = name in OPENABLES;
  for (const row of rows) {
    const section = row.closest(".inv-section")?.id ?? "";
    const worn = section === sectionId("Equipped");
    if (worn && !ammo) continue;
    const count = row.querySelector(".inv-count");
    partChanged(section);
    if (count) count.textContent = countText(held);
    stale ||= !worn && !showsTiers(row, name);
    if (!held && !worn) (row.closest(".inv-item-group") ?? row).remove();
    shown = true;
  }
  return shown && held > 0 && !stale;
}

/** Answers `events.holdingsChanged`. */
export function updateHoldings(names: readonly string[]): void {
  if (screen.currentTab !== "items") return;
  page.signature = "";
  // Every name has its turn: one that needs the tab drawn must not keep the others from showing.
  if (names.map(showCount).includes(false)) redrawSoon();
}

/** Answers `events.ammoUsed`. */
export function updateEquippedAmmoSlot(): void {
  if (screen.currentTab !== "items") return;
  partChanged("items-top");
  updateSlot("ammo");
}
