import { game, hasGame } from "../core/game";
import { saveGame } from "../core/save";
import { refreshTab } from "../core/screen";
import { _foldSearch, inventoryFilter, setInventoryFilter } from "./filter";
import type { MatGroup } from "./sections";

/* The search field and the chips of the materials: both hide rows where they stand. */

const byId = (id: string): HTMLElement | null => document.getElementById(id);

export function invFilterInput(text: string): void {
  const before = inventoryFilter._invFilter !== "";
  setInventoryFilter(text);
  // A search looks into every section, so turning it on or off draws them all, or only the open ones.
  if (before !== (inventoryFilter._invFilter !== "")) refreshTab("items");
  if (before) _applyInvFilter();
}

export function clearFilter(): void {
  invFilterInput("");
  byId("inv-filter")?.focus();
}

/** The chips that are chosen, or nothing when there are none. */
const chosenMaterials = (): string | undefined =>
  document.querySelector<HTMLElement>("[data-mat-chip].on")?.dataset.matChip;

const materialHidden = (row: HTMLElement, chosen = "all"): boolean =>
  chosen !== "all" && row.dataset.mat !== undefined && row.dataset.mat !== chosen;

/** Shows what the search and the chips leave. The list never jumps up when it gets shorter. */
export function _applyInvFilter(): void {
  const main = byId("main");
  if (!main) return;
  const scrolled = main.scrollTop;
  const wanted = inventoryFilter._invFilter;
  const chosen = chosenMaterials();
  let found = false;
  for (const section of main.querySelectorAll<HTMLElement>(".inv-section")) {
    let matches = false;
    for (const row of section.querySelectorAll<HTMLElement>(".inv-item-group, .inv-item:not(.tiered)")) {
      const name = wanted ? _foldSearch(row.querySelector(".item-name")?.textContent ?? "") : "";
      const shown = name.includes(wanted) && !materialHidden(row, chosen);
      row.hidden = !shown;
      matches ||= shown;
    }
    section.hidden = wanted !== "" && !matches;
    found ||= matches;
  }
  const empty = byId("inv-filter-empty");
  if (empty) empty.hidden = !wanted || found;
  keepRoom(main, wanted ? scrolled : null);
}

/** Fills up what the list has lost in height, so that it can stay where it is; `null` takes the room away again. */
function keepRoom(main: HTMLElement, scrolled: number | null): void {
  const room = byId("inv-filter-spacer");
  if (!room) return;
  room.style.height = "0";
  if (scrolled === null) return;
  const missing = scrolled + main.clientHeight - main.scrollHeight;
  if (missing > 0) room.style.height = `${missing}px`;
  main.scrollTop = scrolled;
}

/** Shows one group of the materials, or all. */
export function setMatFilter(group: MatGroup | "all"): void {
  if (!hasGame()) return;
  game.matFilter = group;
  saveGame();
  for (const chip of document.querySelectorAll<HTMLElement>("[data-mat-chip]"))
    chip.classList.toggle("on", chip.dataset.matChip === group);
  _applyInvFilter();
}
