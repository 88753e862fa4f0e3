/*
 * Shows a window that sets gear from a quest against the worn piece or the best one of the same
 * style, and below that against the player's best tier of the same item. `compareQuestGear` opens
 * it and `_buildQuestCmpBody` draws the content for the current mode. The mode is shared state: a
 * tap on a tab changes it and then fills the same element again, without opening a new window.
 */
import "./compare.css";
import { getMuseumRarity, museumFamilies } from "../bonuses/museum";
import { EQUIPMENT } from "../content/equipment";
import { showLayer } from "../core/dialogs";
import { STAT_COLOR } from "../core/format";
import { type Hole, html, inColour, type Markup } from "../core/markup";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tCombatStyle, tMisc, tN } from "../core/text";
import { inTier, tierWord } from "../core/tier-look";
import { notify } from "../core/toasts";
import type { Tier } from "../core/types";
import { _gearStyle } from "../gear/gear-style";
import { _bestGearOfStyle, compareStats, type Piece, POINTS, type StatRow, wornPiece } from "./compare";

type Mode = "equipped" | "style";

/** What a reward is set against; never saved. */
const comparison = { _questCmpMode: "equipped" as Mode };

/**
 * The wrapper gets this id when the window opens, and the tabs find it by the same id to refill
 * it.
 */
const BODY = "quest-cmp-body";

// ---- the rows

function statRow({ stat, old, offered }: StatRow): Markup {
  // Lifesteal has no entry in `POINTS` and is a fraction, so 0.05 reads as 5.0%.
  const label = stat === "lifesteal" ? tMisc("Lifesteal") : POINTS[stat];
  const text = (value: number): string => (stat === "lifesteal" ? `${(value * 100).toFixed(1)}%` : String(value));
  // A loss brings its own minus sign with the number; only a gain needs a sign put in front.
  const gain = offered - old;
  const change =
    gain > 0
      ? html`<b class="text-green">+${text(gain)}</b>`
      : gain < 0
        ? html`<b class="missing">${text(gain)}</b>`
        : html`<b class="text-dim">—</b>`;
  return html`<div class="cmp-row">${inColour(STAT_COLOR[stat], label)}<span>${text(old)}</span><span>${text(offered)}</span>${change}</div>`;
}

const BLANK = html`<div class="cmp-row"></div>`;

const pieceName = (piece: Piece | null, none: string): Markup =>
  piece
    ? html`<b>${tierWord(piece.tier)}<br>${inTier(piece.tier, getItemDisplay(piece.name))}</b>`
    : html`<b class="text-dim">${none}</b>`;

const head = (title: string, old: Markup, offered: Piece): Markup => html`
  <div class="cmp-head">
    <div><span>${title}</span>${old}</div>
    <div><span>${tMisc("Quest reward")}</span>${pieceName(offered, "")}</div>
  </div>`;

// ---- the same item, against the best one so far

function verdict({ name, tier }: Piece, owned: Tier): Markup {
  // With tier 4 offered and tier 2 owned this is 2, which picks the plural wording. It has no
  // meaning when nothing is owned, so that case is settled first; otherwise a new item would read
  // as so many tiers up.
  const steps = Math.abs(tier - owned);
  if (!owned) {
    const forMuseum = museumFamilies(name).length > 0 && ` · ${tMisc("adds to your Museum")}`;
    return html`<b class="text-green">${tMisc("NEW")}${forMuseum}</b>`;
  }
  if (tier > owned)
    return html`<b class="text-green">▲ ${_fill(steps > 1 ? tMisc("{0} tiers up") : tMisc("{0} tier up"), steps)}</b>`;
  if (tier < owned)
    return html`<b class="missing">▼ ${_fill(steps > 1 ? tMisc("{0} tiers down") : tMisc("{0} tier down"), steps)}</b>`;
  return html`<b class="text-dim">${tMisc("no upgrade")}</b>`;
}

function sameItem(offered: Piece): Markup {
  // Without an owned tier there is no piece to compare, and the old side of each row is 0.
  const owned = getMuseumRarity(offered.name);
  const best = owned ? { name: offered.name, tier: owned } : null;
  return html`
    <h3 class="cmp-divider">${tMisc("Same item comparison")}</h3>
    ${head(tMisc("Your best"), pieceName(best, tMisc("None owned")), offered)}
    <div class="cmp-verdict">${verdict(offered, owned)}</div>
    ${compareStats(best, offered).map(statRow)}`;
}

// ---- the window

function _buildQuestCmpBody(itemName: string, rarityTier: Tier): Markup {
  const offered: Piece = { name: itemName, tier: rarityTier };
  const slot = EQUIPMENT[itemName]?.slot ?? "weapon";
  const style = _gearStyle(itemName);
  const mode = comparison._questCmpMode;
  // Both pieces are looked up whatever the mode is, because the height below depends on the longer
  // of the two lists.
  const against = { equipped: wornPiece(slot), style: _bestGearOfStyle(slot, style) };
  const best = _fill(tMisc("Best {0}"), tCombatStyle(style));
  const labels: Record<Mode, string> = { equipped: tMisc("Equipped"), style: best };
  // Each tab carries the item and its tier along, since the mode is all that is remembered between
  // taps.
  const button = (to: Mode): Hole => html`
    <button class="${mode === to && "on"}" ${tap(_setQuestCmpMode, to, itemName, rarityTier)}>${labels[to]}</button>`;

  const rows = compareStats(against[mode], offered);
  // As high as the other mode needs, so that the buttons stay under the finger.
  const height = Math.max(1, ...Object.values(against).map((piece) => compareStats(piece, offered).length));
  // Blank rows make up the difference: with 2 rows for the worn piece and 4 for the style, the
  // first mode gets 2 blanks. The shown list is one of those measured, so the difference is never
  // negative.
  return html`
    <div class="tabs" style="--tab:var(--green)">${button("equipped")}${button("style")}</div>
    ${head(labels[mode], pieceName(against[mode], tMisc("None")), offered)}
    ${rows.map(statRow)}${Array.from({ length: height - rows.length }, () => BLANK)}
    ${sameItem(offered)}`;
}

function _setQuestCmpMode(mode: Mode, itemName: string, rarityTier: Tier): void {
  // The body reads the mode while it is built, so it has to be set first.
  comparison._questCmpMode = mode;
  show(document.getElementById(BODY), _buildQuestCmpBody(itemName, rarityTier));
}

/** Sets a piece of gear that a quest offers against what the player has. */
export function compareQuestGear(itemName: string, rarityTier: Tier): void {
  // Without a slot there is nothing worn to compare with, so no window opens.
  if (!EQUIPMENT[itemName]?.slot) {
    notify(tN("Cannot compare this item"), "error");
    return;
  }
  // Each opening starts from the worn piece, whatever tab was chosen last time.
  comparison._questCmpMode = "equipped";
  showLayer(
    "quest-compare",
    tMisc("Gear Compare"),
    html`<div id="${BODY}">${_buildQuestCmpBody(itemName, rarityTier)}</div>`,
  );
}
