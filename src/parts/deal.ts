import "./deal.css";
import { closeLayer, showLayer } from "../core/dialogs";
import { fmt } from "../core/format";
import { type Hole, html } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, tMisc } from "../core/text";

const DEAL = "deal-modal";

interface Deal {
  title: string;
  picture: Hole;
  name: Hole;
  text?: Hole;
  gold: number;
  /** "Cost" or "You get". */
  label: string;
  /** What the button says and what it does, once the window has closed. */
  answer: string;
  agree: () => void;
}

let asked: (() => void) | null = null;

function agree(): void {
  closeLayer(DEAL);
  asked?.();
}

/** Asks before gold changes hands, over the window that may be open. */
export function confirmDeal(deal: Deal): void {
  asked = deal.agree;
  showLayer(
    DEAL,
    deal.title,
    html`
      <div class="deal">
        ${deal.picture}<b>${deal.name}</b>${deal.text && html`<p>${deal.text}</p>`}
        <small>${deal.label}</small>
        <span class="text-gold">${_fill(tMisc("{0} Gold"), fmt(deal.gold))}</span>
      </div>
      <div class="dialog-buttons">
        <button class="btn" ${tap(closeLayer, DEAL)}>${tMisc("Cancel")}</button>
        <button class="btn good" ${tap(agree)}>${deal.answer}</button>
      </div>`,
  );
}
