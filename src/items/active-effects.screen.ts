/*
 * Draws the card of active effects, either grouped by type or as one list by time left.
 * `activeEffects` puts the card into a wrapper with a fixed id, and `updateActiveEffects` later
 * refills just that wrapper. Both go through `list`, which reads the effects, the chosen order and
 * the fold state anew on each call, so nothing is cached between redraws.
 */
import { itemIcon } from "../art/item-icon";
import { candyDesc } from "../bonuses/candy";
import { effectMsLeft, effectShown, potionKind } from "../bonuses/effects";
import { CANDY_DEFS, CANDY_KINDS } from "../content/candy";
import { POTIONS } from "../content/potions";
import { KIND_COLOR } from "../content/skill-colors";
import { game, type TimedEffect } from "../core/game";
import { boldIn, type Hole, html, type Markup, NOTHING } from "../core/markup";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tTag } from "../core/text";
import { colorizePotionDesc } from "../parts/descriptions";
import { COMBAT_WHISTLE } from "../pets/whistles";
import { aboutWhistle, CANDY_COLOURS } from "./effect-tip.screen";
import { _fxRowLook, _fxTimeHtml } from "./effects.screen";
import { foldHead, toggleInvSection } from "./folds.screen";
import { isOpen } from "./open-sections";

/* The list of all that works on the player. */

const FX_GROUPS = ["Combat", "Gathering", "Production", "Other"] as const;
type FxGroup = (typeof FX_GROUPS)[number];

/**
 * Kinds of candy that aren't named here end up under "Other" in `fxGroup`.
 */
const CANDY_GROUPS: Readonly<Partial<Record<string, FxGroup>>> = {
  dmg: "Combat",
  gather: "Gathering",
  process: "Production",
};
const POTION_GROUPS = { combat: "Combat", gathering: "Gathering", production: "Production" } as const;

/**
 * The first match wins: candy, then potions, then the combat whistle by name. What fits none of
 * these goes to "Other".
 */
function fxGroup({ name, candy, stat }: TimedEffect): FxGroup {
  if (candy) return CANDY_GROUPS[candy] ?? "Other";
  if (POTIONS[name]) return POTION_GROUPS[potionKind(stat)];
  return name === COMBAT_WHISTLE ? "Combat" : "Other";
}

function fxAbout(name: string): Hole {
  const potion = POTIONS[name];
  if (potion) return colorizePotionDesc(potion.desc);
  const candy = CANDY_DEFS[name];
  if (candy) {
    const what = tMisc(CANDY_KINDS[candy.kind].what);
    // The description is cut at the translated phrase so that the phrase can be set in bold
    // between the halves. This needs the phrase to occur exactly once: only two parts are kept, so
    // the text behind a second occurrence would be lost.
    const [before, after] = candyDesc(candy).split(what);
    return html`${before}${boldIn(CANDY_COLOURS[candy.kind], what)}${after}`;
  }
  return aboutWhistle(name);
}

function fxRow(effect: TimedEffect): Markup {
  const { pct, col } = _fxRowLook(effect);
  const { name } = effect;
  return html`
    <div class="fx-effect">
      ${itemIcon(name, 18)}
      <div class="fx-text"><b>${getItemDisplay(name)}</b><span>${fxAbout(name)}</span></div>
      <div class="fx-time">${_fxTimeHtml(effect)}</div>
      <i class="fx-bar" style="width:${pct}%;background:${col}"></i>
    </div>`;
}

/**
 * The order is part of the game record, so it is saved before the screen is drawn again.
 */
function setFxSort(order: "type" | "time"): void {
  game.fxSort = order;
  saveGame();
  render();
}

/**
 * One key ties together the fold state, the tap that toggles it and the id of the box.
 */
const KEY = "ActivePotions";
const PLACE = "active-effects";

function list(): Markup {
  // `filter` makes a new array, so sorting leaves `game.activeEffects` in its own order. The
  // effect that ends first comes first; equal times give 0 and fall through to the name.
  const effects = game.activeEffects
    .filter(effectShown)
    .sort((a, b) => effectMsLeft(a) - effectMsLeft(b) || a.name.localeCompare(b.name));
  if (!effects.length) return NOTHING;
  const byTime = game.fxSort === "time";
  const open = isOpen(KEY);
  // A button is lit when both sides agree: in order by type, "type" compares false with false and
  // is on, while "time" compares false with true and is off.
  const pill = (sort: "type" | "time", label: string): Markup =>
    html`<button class="pill ${byTime === (sort === "time") && "on"}" ${tap(setFxSort, sort)}>${label}</button>`;
  // Rows keep the order by time within their group, and a group without rows yields false in place
  // of a heading.
  const groups = FX_GROUPS.map((title) => {
    const rows = effects.filter((effect) => fxGroup(effect) === title);
    return (
      rows.length > 0 &&
      html`<h4 class="fx-group" style="color:${KIND_COLOR[title]}">${tTag(title)}</h4>${rows.map(fxRow)}`
    );
  });
  // The sort buttons appear only from two effects on. A folded card keeps its empty box.
  return html`
    <div class="card effects">
      <div class="effects-head">
        ${foldHead(
          KEY,
          open,
          (opened) => html`
          <button class="inv-head" aria-expanded="${String(opened)}" ${tap(toggleInvSection, KEY)}>
            <span>${_fill(tMisc("Active Effects ({0})"), effects.length)}</span>
            <i class="fold-arrow ${opened && "open"}"></i>
          </button>`,
        )}
        ${effects.length > 1 && [pill("type", tMisc("Type")), pill("time", tMisc("Time"))]}
      </div>
      <div class="inv-box" id="inv-${KEY}">${open && (byTime ? effects.map(fxRow) : groups)}</div>
    </div>`;
}

/**
 * The wrapper is drawn even when the list is empty, so that a later update still finds its place.
 */
export const activeEffects = (): Markup => html`<div id="${PLACE}">${list()}</div>`;

/** Moves the times in the list on. Answers `events.effectsTicked`. */
export function updateActiveEffects(): void {
  // Without the wrapper on the page there is nothing to refresh.
  const place = document.getElementById(PLACE);
  if (place) show(place, list());
}
