import "../parts/figures.css";
import { fmtCount, fmtTime } from "../core/format";
import { html, type Markup } from "../core/markup";
import { _fill, tQ } from "../core/text";
import { getActiveQuestETAs } from "./estimates";

/** For the panel of a running session: how long the quests that it serves still take. */
export const _questEtaRows = (): Markup =>
  html`${getActiveQuestETAs().map(({ quest, current, qty, msRemaining }) => {
    const label = _fill(tQ("{0} {1}/{2} done in"), tQ(quest.name), fmtCount(current), fmtCount(qty));
    return html`<div class="session-fact"><span class="text-blue">${label}</span><b class="text-blue">${fmtTime(msRemaining)}</b></div>`;
  })}`;
