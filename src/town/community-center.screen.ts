import { bar } from "../parts/controls";
import "./community-center.css";
import { icon } from "../art/icon";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { refreshTab, screen } from "../core/screen";
import { tap } from "../core/taps";
import { _fill, tMisc } from "../core/text";
import { showCommunityBands } from "../parts/info-line";
import { ccGoldLeftToday, ccIsFull } from "../world/community";
import {
  ccContributeGold,
  ccOverTag,
  ccPendingTag,
  ccPercent,
  ccTierRows,
  ccUpkeep,
  refreshCommunityWindow,
} from "../world/community.screen";
import { CC_GOLD_PER_POINT } from "../world/community-gold";
import { townHead } from "./shop.screen";
import { town } from "./view";

const isOpen = (): boolean => screen.currentTab === "vael" && town.vaelSubView === "community";

function goldButton(): Markup {
  const left = ccGoldLeftToday();
  const open = !ccIsFull() && left > 0 && game.gold >= CC_GOLD_PER_POINT;
  const label = _fill(tMisc("Contribute {0} gold (+1)"), fmt(CC_GOLD_PER_POINT));
  return html`
    <button class="btn cc-give" ${!open && html`disabled`} ${tap(ccContributeGold)}>
      ${icon("gold", 20)}<span>${label} · ${_fill(tMisc("{0} left today"), left)}</span>
    </button>`;
}

export function renderVaelCommunityCenter(): Markup {
  const { pct, shown } = ccPercent();
  return html`
    ${townHead("communitycenter", "Community Center", null)}
    <div class="card">
      <div class="cc-progress">
        ${bar(shown, "var(--gold)")}
        <b class="text-gold">${shown}%</b>${ccOverTag(pct)}
      </div>
      ${ccUpkeep()}
    </div>
    <div class="card">${ccTierRows()}</div>
    <h3 class="section-title">${tMisc("Contribute")}</h3>
    ${goldButton()}
    ${ccIsFull() && html`<p class="text-gold">${tMisc("The Center is full")}</p>`}
    ${ccPendingTag()}
    <p class="text-dim">${tMisc("Contributions are anonymous and buff every player in the realm.")}</p>`;
}

/** Shows the pool as it is now, wherever it stands on the page. */
export function showCommunity(): void {
  showCommunityBands();
  if (!refreshCommunityWindow() && isOpen()) refreshTab("vael");
}
