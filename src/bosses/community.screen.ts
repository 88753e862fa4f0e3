import "./community.css";
import { itemIcon } from "../art/item-icon";
import { MINUTE_MS } from "../core/clock";
import { fmt, fmtCount, fmtDown } from "../core/format";
import { html, type Markup } from "../core/markup";
import { refreshTab } from "../core/screen";
import { tap } from "../core/taps";
import { _fill, tMisc } from "../core/text";
import { after } from "../core/timers";
import { _swbCheckClaim, _wbCheckClaim } from "./claim";
import type { Hunt } from "./hunt";
import { fetchCommunity, knownCommunity, syncAttempts } from "./shared-week";
import { skillHunt } from "./skill-boss";
import { worldHunt } from "./world-boss";

/* What all players have done to a boss this week. */

/**
 * How far the bar is filled, in percent. Each milestone has an equal part of it, although the last ones are much further
 * away than the first.
 */
export function _commBarPct(total: number, hp: number, milestones: readonly number[]): number {
  let before = 0;
  for (const [i, part] of milestones.entries()) {
    const goal = hp * part;
    if (total < goal) return ((i + Math.max(0, total - before) / (goal - before)) / milestones.length) * 100;
    before = goal;
  }
  return 100;
}

const wbCommDmg = (total: number): string => _fill(tMisc("{0} dmg"), fmtDown(total));

const wbCommHunters = (hunters: number): string =>
  _fill(tMisc(hunters === 1 ? "{0} adventurer this week" : "{0} adventurers this week"), fmtCount(hunters));

const REFRESH_MS = 2 * MINUTE_MS;

/** Reads the numbers again and shows them if they are new. */
async function refreshCommunity(hunt: Hunt, maxAge?: number): Promise<void> {
  const before = knownCommunity(hunt);
  const read = await fetchCommunity(hunt, maxAge);
  if (read && read !== before) refreshTab(hunt.tab);
}

const wbRefreshCommunity = (): void => void refreshCommunity(worldHunt, REFRESH_MS);
const swbRefreshCommunity = (): void => void refreshCommunity(skillHunt, REFRESH_MS);

/** What looking at a boss's tab sets off, once it is drawn. */
export function lookUpWeek(hunt: Hunt): void {
  after(0, () => {
    if (hunt === worldHunt) _wbCheckClaim();
    else _swbCheckClaim();
    void refreshCommunity(hunt);
    void syncAttempts(hunt);
  });
}

export function communityCard(hunt: Hunt, colour: string, chest: string): Markup {
  const { hp, milestones } = hunt.family;
  const community = knownCommunity(hunt);
  const total = community?.total ?? 0;
  const refresh = hunt === worldHunt ? wbRefreshCommunity : swbRefreshCommunity;
  return html`
    <div class="card" style="--accent:${colour}">
      <div class="boss-head"><b>${tMisc("Community damage")}</b><button class="btn btn-sm" ${tap(refresh)}>${tMisc("Refresh")}</button></div>
      <div class="community-bar"><div style="width:${_commBarPct(total, hp, milestones).toFixed(2)}%"></div></div>
      <div class="community-miles">
        ${milestones.map((part) => html`<div class="${total >= hp * part && "reached"}">${itemIcon(chest, 24)}<span>${fmt(hp * part)}</span></div>`)}
      </div>
      <div class="community-sum"><b>${wbCommDmg(total)}</b><span>${community && wbCommHunters(community.hunters)}</span></div>
    </div>`;
}
