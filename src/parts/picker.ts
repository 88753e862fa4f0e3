import "./picker.css";
import { closeLayer, cover } from "../core/dialogs";
import { type Hole, html } from "../core/markup";
import { tap } from "../core/taps";
import { tMisc } from "../core/text";
import { type ListTab, listTabs } from "./controls";

/* The window in which the player chooses one of many. It closes by a choice or by its buttons, not by a slip beside it. */

const ID = "picker";

interface Picker {
  title: string;
  tab: ListTab;
  setTab: (tab: ListTab) => void;
  /** Between the tabs and the list. */
  controls?: Hole;
  list: Hole;
}

export const closePicker = (): void => closeLayer(ID);

/** Opens the window, or draws an open one again; the list stays where it was scrolled to unless the tab has changed. */
export function showPicker({ title, tab, setTab, controls, list }: Picker): void {
  const content = html`
    <div class="modal picker" role="dialog" aria-label="${title}">
      <div class="modal-header">
        <div class="modal-title">${title}</div>
        <button class="modal-close" aria-label="${tMisc("Close")}" ${tap(closePicker)}>×</button>
      </div>
      <div class="pick-controls">${listTabs(tab, setTab)}${controls}</div>
      <div class="pick-list" id="pick-${tab}">${list}</div>
      <div class="pick-foot"><button class="btn" ${tap(closePicker)}>${tMisc("Cancel")}</button></div>
    </div>`;
  cover(ID, "modal-overlay cover pet-pick-overlay", content);
}

/** The row that takes off what is worn or active. */
export const takeOffRow = (picture: Hole, name: string, about: string, call: Hole): Hole => html`
  <button class="pick-row list-row take-off" ${call}>
    ${picture}<span class="pick-text"><b>${name}</b><span class="pick-line">${about}</span></span><i>✕</i>
  </button>`;
