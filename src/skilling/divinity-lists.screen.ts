/*
 * Builds the two lists of the divinity page, bones to offer and blessings to activate, as fresh
 * markup on each call of `divinityList`. What is shown depends on the player's holdings, level and
 * prayers, on two "Hide weaker" switches, and on the tab kept in `divinityPage`. A row gets a tap
 * action only while its action is possible, so the start conditions are decided here as the row is
 * drawn.
 */
import { shownPrayers, toggleFavoritePrayer, togglePrayer } from "../bonuses/prayers";
import { BONE_TYPES, type BoneType } from "../content/divinity";
import type { Prayer } from "../content/prayers";
import { fmtCount } from "../core/format";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { html, type Markup } from "../core/markup";
import { run } from "../core/run";
import { render } from "../core/screen";
import { isOn, type Switch, toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tPray } from "../core/text";
import { dimLine, hiddenLine, type ListTab, listTabs, onOff, star } from "../parts/controls";
import { colorizePetDesc } from "../parts/descriptions";
import { trainDivinity } from "./divinity";
import { _qStar, isWanted, level, row, seconds, xp } from "./skill-rows.screen";

/**
 * Lives outside the markup, so the chosen tab outlasts each redraw.
 */
export const divinityPage = { blessingsTab: "all" as ListTab };

/**
 * The tab is stored before `render`, because `blessings` reads it while the page is rebuilt.
 */
function setBlessingsTab(tab: ListTab): void {
  divinityPage.blessingsTab = tab;
  render();
}

const title = (text: string, id: string, setting: Switch): Markup => html`
  <h2 class="section-title with-switch" id="${id}">
    ${text}<span>${tMisc("Hide weaker")}</span>${onOff(isOn(setting), tap(toggleSwitch, setting))}
  </h2>`;

/**
 * A bone that is not held keeps its row, but `call` is then false and nothing can be tapped.
 */
function boneRow(bone: BoneType): Markup {
  const { id, name } = bone;
  const held = countOf(name);
  return row({
    item: name,
    name: html`${getItemDisplay(name)}${_qStar(name)}`,
    side: xp(bone.xp),
    lines: [
      html`<span class="${held ? "text-green" : "missing"}">${_fill(tMisc("Have: {0}"), fmtCount(held))}</span> · ${seconds(bone.time)}`,
    ],
    running: run.currentAction?.boneType === id,
    call: held > 0 && tap(trainDivinity, id),
  });
}

function bones(): Markup {
  // Index of the last bone in table order that is held, or -1 when there is none. The table's
  // order thus decides what counts as weaker.
  const best = BONE_TYPES.map(({ name }) => countOf(name) > 0).lastIndexOf(true);
  // With bones 0 and 3 held, `best` is 3 and rows 0 to 2 are hidden, even though bone 0 is in
  // stock; a wanted bone stays. With none held, every index passes `i >= -1` and the full list is
  // shown.
  const shown = BONE_TYPES.filter(({ name }, i) => !isOn("hideWeakerBones") || i >= best || isWanted(name));
  const hidden = BONE_TYPES.length - shown.length;
  return html`
      ${title(tMisc("Offer Bones"), "bones-section", "hideWeakerBones")}
      ${shown.map(boneRow)}
      ${hiddenLine(hidden, tMisc("{0} weaker bone hidden"), tMisc("{0} weaker bones hidden"))}
`;
}

/**
 * Only a blessing that is unlocked and not yet active can be tapped; the star works regardless of
 * both.
 */
function blessingRow(prayer: Prayer): Markup {
  const { id, effect, desc } = prayer;
  const locked = getLevel(game.skills.divinity) < prayer.level;
  const active = game.activePrayer === id;
  const raises =
    effect.thieving_success && html` <small class="text-purple">${tMisc("(raises max success to 100%)")}</small>`;
  return row({
    name: html`${tPray(prayer.name)}${active && ` ${tMisc("(active)")}`}`,
    side: html`${star(game.favoritePrayers.includes(id), toggleFavoritePrayer, id)}${level(prayer.level)}`,
    lines: [html`${colorizePetDesc(desc)}${raises}`],
    locked,
    call: !locked && !active && tap(togglePrayer, id),
    ...(active && { look: "blessed" }),
  });
}

function blessings(): Markup {
  const tab = divinityPage.blessingsTab;
  // One call yields both the rows and the number left out, so the line below the list agrees with
  // it.
  const { shown, hidden } = shownPrayers(tab === "favorites");
  return html`
      ${title(tMisc("Blessings"), "blessings-section", "hideWeakerBlessings")}
      ${listTabs(tab, setBlessingsTab)}
      ${shown.map(blessingRow)}
      ${!shown.length && dimLine(tMisc("No favorites yet, tap the star on any blessing to save it here."))}
      ${hiddenLine(
        hidden,
        tMisc("{0} weaker blessing hidden (upgraded)"),
        tMisc("{0} weaker blessings hidden (upgraded)"),
      )}
`;
}

export const divinityList = (): Markup[] => [bones(), blessings()];
