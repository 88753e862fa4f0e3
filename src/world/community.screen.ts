/*
 * Draws the shared pool for the player: a band with its percentage, a window with marks, upkeep
 * and waiting points, and the deal for giving gold. The numbers come from the record on the
 * device, so the window opens at once with the last known value. A cloud reading begins only
 * afterwards, and refreshCommunityWindow can then redraw the open window in place.
 */
import "./community.css";
import { icon } from "../art/icon";
import { closeModal, modal, showModal } from "../core/dialogs";
import { fmt, fmtTime } from "../core/format";
import { html, type Markup, NOTHING } from "../core/markup";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { _fill, tMisc, tPlace } from "../core/text";
import { after } from "../core/timers";
import { confirmDeal } from "../parts/deal";
import { goToTown } from "../town/view";
import { _ccNextDecayMs, CC_DECAY_PER_DAY, CC_MAX, CC_TIERS, ccEffectivePoints, ccPending } from "./community";
import { ccFetchCommunity } from "./community-cloud";
import { _ccContributeGoldConfirmed, CC_GOLD_PER_POINT, ccMayGiveGold } from "./community-gold";

/**
 * 100 % is 20,000 points, while the pool holds up to 50,000, so this can reach 250.
 */
const percentOf = (points: number): number => Math.round((points / CC_MAX) * 100);

/** The pool in percent: a bar ends at 100. */
export function ccPercent(): { pct: number; shown: number } {
  const pct = percentOf(ccEffectivePoints());
  return { pct, shown: Math.min(100, pct) };
}

export const renderCommunityBand = (): Markup => html`
  <button class="info-band" title="${tPlace("Community Center")}" ${tap(showCommunityModal)}>
    ${icon("communitycenter", 18)}<b class="text-gold">${ccPercent().shown}%</b>
  </button>`;

/** What the pool holds beyond 100 %. */
export const ccOverTag = (pct: number): Markup => (pct > 100 ? html` <span class="cc-over">(${pct}%)</span>` : NOTHING);

/** What the player has given and the pool has not yet got. */
export function ccPendingTag(): Markup {
  const pending = ccPending();
  if (!pending) return NOTHING;
  // Rounds to a tenth of a percent, but not below 0.1: 1500 points give 7.5, while a single point
  // would round to 0 and read as if nothing waited.
  const percent = Math.max(0.1, Math.round((pending / CC_MAX) * 1000) / 10);
  return html`<p class="text-gold">${_fill(tMisc("{0}% waiting to land"), percent)}</p>`;
}

export function ccTierRows(): Markup {
  // A mark counts from its exact value, as in ccTierCount: 17,000 points make the rows at 5000,
  // 10,000 and 15,000 active.
  const points = ccEffectivePoints();
  return html`
    <div class="cc-tiers">
      ${CC_TIERS.map(({ at, label }) => {
        const reached = points >= at;
        return html`
          <div class="${reached ? "reached" : ""}">
            <b>${percentOf(at)}%</b><span>${tMisc(label)}</span>${reached && html`<small>${tMisc("Active")}</small>`}
          </div>`;
      })}
    </div>`;
}

export const ccUpkeep = (): Markup => html`
  <div class="cc-upkeep">
    <span>${_fill(tMisc("Upkeep drains {0}% each day"), percentOf(CC_DECAY_PER_DAY))}</span>
    <span>${_fill(tMisc("Next drain in {0}"), fmtTime(_ccNextDecayMs()))}</span>
  </div>`;

// ---- the window

const WINDOW = "cc-modal";

function visitCenter(): void {
  closeModal();
  goToTown("community");
}

/**
 * Leaves out the wrapper that carries the id, so that opening and refreshing draw the same
 * content.
 */
function communityWindow(): Markup {
  const { pct, shown } = ccPercent();
  return modal(
    html`<span>${tPlace("Community Center")} · <span class="text-gold">${shown}%</span>${ccOverTag(pct)}</span>`,
    html`
      ${ccTierRows()}${ccUpkeep()}${ccPendingTag()}
      <button class="btn wide" ${tap(visitCenter)}>${tMisc("Visit Community Center")}</button>`,
  );
}

/** Reads the pool once the page that shows it is drawn. */
export const readSoon = (): void => void after(0, () => void ccFetchCommunity());

function showCommunityModal(): void {
  showModal(html`<div id="${WINDOW}">${communityWindow()}</div>`);
  // The fetch returns early when the last reading is under five minutes old, so opening the window
  // often costs no extra reads.
  readSoon();
}

/** Brings the open window up to date in its place. False when it is closed. */
export function refreshCommunityWindow(): boolean {
  const place = document.getElementById(WINDOW);
  if (place) show(place, communityWindow());
  return place !== null;
}

// ---- giving gold

const giveGold = (): void => void _ccContributeGoldConfirmed();

export function ccContributeGold(): void {
  // Asked here to spare the player a pointless deal, and again in _ccContributeGoldConfirmed,
  // since the pool or the gold can change while the dialog is open.
  if (!ccMayGiveGold()) return;
  const price = fmt(CC_GOLD_PER_POINT);
  confirmDeal({
    title: _fill(tMisc("Contribute {0} gold?"), price),
    picture: icon("gold", 48),
    name: tPlace("Community Center"),
    text: _fill(tMisc("Contribute {0} gold (+1)"), price),
    label: tMisc("Cost"),
    gold: CC_GOLD_PER_POINT,
    answer: tMisc("Contribute"),
    agree: giveGold,
  });
}
