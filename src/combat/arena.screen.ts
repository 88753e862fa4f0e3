import { fillTo } from "../parts/controls";
import "./arena.css";
import { icon, monsterIcon } from "../art/icon";
import { type FightRecord, fight } from "../core/fight";
import { fmtCount } from "../core/format";
import { html, type Markup } from "../core/markup";
import { isOn } from "../core/switches";
import { tap } from "../core/taps";
import { tHud, tMisc, tMon, tPlace } from "../core/text";
import { fleeFight } from "./fight-loop";
import { getHitRangeVs } from "./hits";

const PICTURE = 80;

const hpShare = ({ currentHp, hp }: FightRecord): string => fillTo((currentHp / hp) * 100);
const hpText = ({ currentHp, hp }: FightRecord): string =>
  `${fmtCount(Math.max(0, Math.floor(currentHp)))} / ${fmtCount(hp)}`;

/** What the picture does: it stands, falls, or waits pale until the player has walked to the next one. */
function stateOf(foe: FightRecord): string {
  if (fight.now?.isWalking) return "walking";
  if (foe.currentHp > 0) return "standing";
  return isOn("combatEffects") ? "struck" : "falling";
}

/** The monster that the player fights, whatever zone the player looks at. */
export function renderArena(foe: FightRecord): Markup {
  const range = getHitRangeVs(foe);
  return html`
    <div class="arena" data-state="${stateOf(foe)}">
      <div id="combat-fx-arena" data-host></div>
      <button class="btn flee-btn" ${tap(fleeFight)}>${tPlace("Flee")}</button>
      <div class="monster-display-icon" data-host="${foe.id}">${monsterIcon(foe, PICTURE)}</div>
      <div class="arena-foe">
        <b class="monster-display-name">
          ${fight.now?.isWalking ? html`<small>${tHud("Walking to next monster...")}</small>` : html`${foe.boss && icon("crown", 16)} ${tMon(foe.name)}`}
        </b>
        <span>${tMisc("Lvl")} ${foe.level}</span>
      </div>
      <div class="monster-hp">
        <div class="monster-hp-fill" style="translate:${hpShare(foe)}"></div>
        <span class="monster-hp-text">${hpText(foe)}</span>
      </div>
      <div class="arena-range">${tMisc("Your hit range")} <b>${fmtCount(range.min)}-${fmtCount(range.max)}</b></div>
    </div>`;
}
