import "./report.css";
import { icon } from "../art/icon";
import { _wbAwayChestName } from "../bosses/chest-rolls";
import { swbState } from "../bosses/skill-boss";
import { wbState } from "../bosses/world-boss";
import { SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { closeLayer, layerOpen, showLayer } from "../core/dialogs";
import type { DeathReport } from "../core/events";
import { fmt, fmtTime } from "../core/format";
import { html, type Markup, raw } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tAway, tDiedAfter, tHud, tMisc, tMon, tOff, tSkill, tXpLabel } from "../core/text";
import { groupLoot, LOOT_GROUPS } from "../items/loot";
import { foundChips, groupTitle } from "../parts/loot-kinds";
import { SKILL_BOSS_CHESTS } from "../world/chests";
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

/** What attempts at weekly bosses did meanwhile. */
function bossLines(r: OfflineResults): (Markup | false)[] {
  const line = (colour: string, label: string, amount = 0): Markup | false =>
    amount > 0 && html`<div><span>${label}</span><b style="color:${colour}">+${fmt(amount)}</b></div>`;
  const boss = SKILL_BOSSES.find(({ name }) => name === r._swbAwayBoss) ?? SKILL_BOSSES[0];
  const chest = SKILL_BOSS_CHESTS[boss.id][swbState().awayChest] ?? "";
  return [
    line(WORLD_BOSS.color, tMisc("Damage to Ashlyn"), r._wbAwayDmg),
    line(WORLD_BOSS.color, getItemDisplay(_wbAwayChestName(wbState())), r._wbAwayCache),
    line(boss.color, _fill(tMisc("Damage to {0}"), tMon(boss.name)), r._swbAwayDmg),
    line(boss.color, getItemDisplay(chest), r._swbAwayCache),
  ];
}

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
        ${!report.activeDeath && bossLines(report)}
      </div>
      ${loot(report)}
      <button class="btn report-end" ${tap(_closeOfflineModal)}>${tOff("Continue")}</button>`,
  );
}

export const reportIsOpen = (): boolean => layerOpen(HOST);

const _closeOfflineModal = (): void => closeLayer(HOST);
