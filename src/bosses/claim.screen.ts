/*
 * Shows what the claimed hunts brought, one section for each result, in a single window. The
 * results arrive through `events.huntsClaimed`, which `claim.ts` emits only with a list that isn't
 * empty.
 */
import { itemIcon } from "../art/item-icon";
import { showLayer } from "../core/dialogs";
import type { HuntResult } from "../core/events";
import { fmt } from "../core/format";
import { boldIn, html, inColour, type Markup } from "../core/markup";
import { getItemDisplay, rich, tLabel, tMisc } from "../core/text";
import { gotIt } from "../parts/help";
import { itemLine } from "../parts/item-line";

const WINDOW = "hunt-claim-modal";

const section = ({ color, boss, total, miles, max, chest, count }: HuntResult): Markup => html`
  <div class="hunt-result" style="--accent:${color}">
    <p>${rich(tMisc("The realm dealt {0} damage to {1}."), html`<b>${fmt(total)}</b>`, boldIn(color, boss))}</p>
    <div class="hunt-miles">${tLabel(tMisc("Milestones reached"))}${boldIn(color, `${miles}/${max}`)}</div>
    ${itemLine(itemIcon(chest, 32), getItemDisplay(chest), html`<span class="text-green">+${count}</span>`)}
  </div>`;

/** Answers `events.huntsClaimed`. */
export function showHuntClaimModal(results: readonly HuntResult[]): void {
  // With two results, the title and the button take the colour of the first, which is the claim
  // that ended first. Each section still sets its own accent.
  const colour = results[0]?.color;
  showLayer(
    WINDOW,
    inColour(colour, tMisc("The hunt has ended")),
    html`${results.map(section)}${gotIt(WINDOW, colour)}`,
  );
}
