import "./report.css";
import { icon, skillIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { _wbAwayChestName } from "../bosses/chest-rolls";
import { skillBossRecord } from "../bosses/skill-boss";
import { worldBossRecord } from "../bosses/world-boss";
import { SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { closeLayer, layerOpen, showLayer } from "../core/dialogs";
import { fmt, fmtCount, fmtTime } from "../core/format";
import { html, type Markup, raw } from "../core/markup";
import { refreshTab } from "../core/screen";
import { tap } from "../core/taps";
import {
  _fill,
  getItemDisplay,
  type ReportVerb,
  tAmmoAfter,
  tAway,
  tDiedAfter,
  tHud,
  tMisc,
  tMon,
  tOff,
  tSkill,
  tXpLabel,
} from "../core/text";
import type { SkillId } from "../core/types";
import { groupLoot, LOOT_GROUPS } from "../items/loot";
import { rateLook } from "../parts/figures";
import { itemLine } from "../parts/item-line";
import { _petBonusSection } from "../parts/loot-groups";
import { groupTitle, prizes, SKILL_VERBS } from "../parts/loot-kinds";
import { successRate } from "../skilling/sessions";
import { SKILL_BOSS_CHESTS } from "../world/chests";
import { skillBossFor } from "../world/weekly-bosses";
import { _flushPendingOfflineModal } from "./deliver";
import type { OfflineResults } from "./results";

const HOST = "offline-modal-host";
const PICTURE = 22;
const WARNING = "\u26a0\ufe0f";
/** A chest of unknown size counts as the middle one. */
const MIDDLE_CHEST = 1;

// ---- what was gained

const line = (picture: Markup, label: string, look: string, value: string): Markup =>
  itemLine(picture, label, html`<span class="${look}">${value}</span>`);

const ofBoss = (picture: Markup, label: string, colour: string, amount = 0): Markup | false =>
  amount > 0 && itemLine(picture, label, html`<span style="color:${colour}">+${fmt(amount)}</span>`);

/** What attempts at weekly bosses did meanwhile. */
function bossLines(r: OfflineResults): (Markup | false)[] {
  const ashlynChest = _wbAwayChestName(worldBossRecord());
  const boss = SKILL_BOSSES.find(({ name }) => name === r._swbAwayBoss) ?? skillBossFor();
  const chests = SKILL_BOSS_CHESTS[boss.id];
  const chest = chests[Math.min(skillBossRecord().awayChest ?? MIDDLE_CHEST, chests.length - 1)] ?? "";
  const { pet, color } = WORLD_BOSS;
  return [
    ofBoss(itemIcon(pet, PICTURE), tMisc("Damage to Ashlyn"), color, r._wbAwayDmg),
    ofBoss(itemIcon(ashlynChest, PICTURE), getItemDisplay(ashlynChest), color, r._wbAwayCache),
    ofBoss(itemIcon(boss.pet, PICTURE), _fill(tMisc("Damage to {0}"), tMon(boss.name)), boss.color, r._swbAwayDmg),
    ofBoss(itemIcon(chest, PICTURE), getItemDisplay(chest), boss.color, r._swbAwayCache),
  ];
}

function thefts({ thievingSuccess: count, thievingCaught: caught }: OfflineResults): (Markup | false)[] {
  const rate = successRate({ count, caught });
  const picture = skillIcon("thieving", PICTURE);
  return [
    count > 0 && line(picture, tOff("Thieving Success"), "text-green", `✓ ${fmtCount(count)}`),
    caught > 0 && line(picture, tOff("Thieving Caught"), "missing", `✗ ${fmtCount(caught)}`),
    rate !== null && line(picture, tHud("Success Rate"), rateLook(rate), `${rate}%`),
  ];
}

const gains = (r: OfflineResults): Markup => html`
  <div class="report-gains">
    ${r.kills > 0 && line(icon("kills", PICTURE), tHud("Vanquished"), "text-green", `+${fmtCount(r.kills)}`)}
    ${r.gold > 0 && line(icon("gold", PICTURE), tHud("Gold"), "text-gold", `+${fmt(r.gold)}`)}
    ${bossLines(r)}
    ${!!r.foodEaten && line(itemIcon("Cooked Chicken", PICTURE), tOff("Food Consumed"), "missing", `-${fmtCount(r.foodEaten)}`)}
    ${thefts(r)}
    ${(Object.entries(r.xp) as [SkillId, number][]).map(([skill, xp]) =>
      line(skillIcon(skill, PICTURE), tXpLabel(tSkill(skill)), "text-blue", `+${fmt(xp)}`),
    )}
  </div>`;

// ---- what was won

function verbOf(r: OfflineResults): ReportVerb {
  if (r.kills > 0 || r.died || r.ranOutOfAmmo) return "Looted";
  if (r.thievingSuccess + r.thievingCaught > 0) return "Stolen";
  for (const skill in r.xp) {
    const verb = SKILL_VERBS[skill as SkillId];
    if (verb) return verb;
  }
  return "Gained";
}

function loot(r: OfflineResults): Markup[] {
  const verb = verbOf(r);
  // The currencies of events were counted in the bag, and stand before everything else.
  const groups = groupLoot({ ...r, items: { ...r._eventDrops, ...r.items, ...r._eventDrops } });
  return LOOT_GROUPS.filter((key) => groups[key].length > 0).map((key) => {
    const title = groupTitle(key, key === "pets" && verb !== "Looted" ? "Found" : verb);
    return html`<section class="report-loot">${title}${prizes(key, groups[key])}</section>`;
  });
}

// ---- the window

function titleOf({ died, ranOutOfAmmo }: OfflineResults): Markup {
  if (died) return html`${icon("kills", PICTURE)} ${tOff("You Died!")}`;
  return ranOutOfAmmo ? html`${WARNING} ${tOff("Out of Ammo!")}` : html`${tOff("Welcome Back!")}`;
}

/** A notice on a weekly boss is on the screen, or was the last. */
let onlyNotice = false;

/** Sums up time away, or a session that the player did not survive. */
export function showOfflineModal(report: OfflineResults): void {
  showLayer(
    HOST,
    titleOf(report),
    html`
      ${!report.activeDeath && report.time > 0 && html`<p class="report-time">${raw(tAway(fmtTime(report.time)))}</p>`}
      ${report.died && html`<p class="report-death">${tDiedAfter(fmtTime(report.diedAfter))}</p>`}
      ${report.ranOutOfAmmo && html`<p class="report-ammo">${WARNING} ${tAmmoAfter(fmtTime(report.ranOutAfter))}</p>`}
      ${gains(report)}
      ${loot(report)}
      ${_petBonusSection(report)}
      <div class="report-end"><button class="btn" ${tap(_closeOfflineModal)}>${tOff("Continue")}</button></div>`,
    tap(_closeOfflineModal),
  );
  onlyNotice = report._synthetic === true;
}

export const reportIsOpen = (): boolean => layerOpen(HOST);

/** Whether a report is open that a new one must not replace. */
export const reportIsRead = (): boolean => reportIsOpen() && !onlyNotice;

/** Closes the report; the next one may wait behind it. */
function _closeOfflineModal(): void {
  console.log("[offline] Welcome Back closed");
  closeLayer(HOST);
  refreshTab("combat");
  _flushPendingOfflineModal();
}
