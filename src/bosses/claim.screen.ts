import { itemIcon } from "../art/item-icon";
import { closeLayer, showLayer } from "../core/dialogs";
import type { HuntResult } from "../core/events";
import { fmt } from "../core/format";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { getItemDisplay, rich, tMisc } from "../core/text";
import { itemLine } from "../parts/item-line";
import { inColour } from "./look.screen";

const WINDOW = "hunt-claim-modal";

const section = ({ color, boss, total, miles, max, chest, count }: HuntResult): Markup => html`
  <div class="hunt-result" style="--accent:${color}">
    <p>${rich(tMisc("The realm dealt {0} damage to {1}."), html`<b>${fmt(total)}</b>`, inColour(color, boss))}</p>
    <div class="hunt-miles">${tMisc("Milestones reached")}: ${inColour(color, `${miles}/${max}`)}</div>
    ${itemLine(itemIcon(chest, 32), getItemDisplay(chest), html`<span class="text-green">+${count}</span>`)}
  </div>`;

/** Answers `events.huntsClaimed`. */
export function showHuntClaimModal(results: readonly HuntResult[]): void {
  const colour = results[0]?.color;
  showLayer(
    WINDOW,
    html`<span style="color:${colour}">${tMisc("The hunt has ended")}</span>`,
    html`${results.map(section)}
      <div class="dialog-buttons"><button class="btn" style="border-color:${colour};color:${colour}" ${tap(closeLayer, WINDOW)}>${tMisc("Got it")}</button></div>`,
  );
}
