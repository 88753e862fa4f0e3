import "./report.css";
import { icon } from "../art/icon";
import { closeLayer, showLayer } from "../core/dialogs";
import type { DeathReport } from "../core/events";
import { fmt, fmtTime } from "../core/format";
import { html, type Markup, raw } from "../core/markup";
import { tap } from "../core/taps";
import { tAway, tDiedAfter, tHud, tOff, tSkill, tXpLabel } from "../core/text";
import { groupLoot, LOOT_GROUPS } from "../items/loot";
import { foundChips, groupTitle } from "../parts/loot-kinds";
import type { OfflineResults } from "./results";

const HOST = "offline-modal-host";

const gain = (label: string, amount: number, look: string): Markup | false =>
  amount > 0 && html`<div><span>${label}</span><b class="${look}">+${fmt(amount)}</b></div>`;

const loot = (report: DeathReport | OfflineResults): Markup[] => {
  const groups = groupLoot(report);
  return LOOT_GROUPS.filter((key) => groups[key].length > 0).map(
    (key) => html`<div class="loot-group">${groupTitle(key, "Looted")}<div>${foundChips(key, groups[key])}</div></div>`,
  );
};

/** Sums up time away, or a session that the player did not survive. */
export function showOfflineModal(report: DeathReport | OfflineResults): void {
  showLayer(
    HOST,
    report.died ? html`${icon("kills", 20)} ${tOff("You Died!")}` : tOff("Welcome Back!"),
    html`
      ${!report.activeDeath && html`<p>${raw(tAway(fmtTime(report.time)))}</p>`}
      ${report.died && html`<p class="report-death">${tDiedAfter(fmtTime(report.diedAfter))}</p>`}
      <div class="report-gains">
        ${gain(tHud("Vanquished"), report.kills, "text-green")}
        ${gain(tHud("Gold"), report.gold, "text-gold")}
        ${Object.entries(report.xp).map(([skill, xp]) => gain(tXpLabel(tSkill(skill)), xp, "text-blue"))}
      </div>
      ${loot(report)}
      <button class="btn report-end" ${tap(_closeOfflineModal)}>${tOff("Continue")}</button>`,
  );
}

const _closeOfflineModal = (): void => closeLayer(HOST);
