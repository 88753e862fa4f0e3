/*
 * Draws the thieving page as three sections that fold: pickpockets, stalls and heists. Each draw
 * computes the chances anew from the player's level and bonuses, so what counts as maxed can
 * change between draws. The handlers change the state first and then call render, which is how a
 * change gets on the page. Folds belong to the game and are saved; the chosen stall tab lives only
 * in thievingPage.
 */
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { THIEVING, type ThievingTarget } from "../content/thieving";
import { fmtG } from "../core/format";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { html, type Markup } from "../core/markup";
import { worksAt } from "../core/run";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { isOn } from "../core/switches";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tAmount, tMisc } from "../core/text";
import type { ThievingType } from "../core/types";
import { dimLine, hiddenLine, type ListTab, listTabs, star, switchRow } from "../parts/controls";
import { _qStar, isWanted, jumpButtons, level, row, seconds, xp } from "./skill-rows.screen";
import {
  chancePercent,
  startThieving,
  thievingChance,
  toggleFavoriteStall,
  toggleHideHeistMax,
  toggleHidePickpocketMax,
} from "./thieving";

export const thievingPage = { stallsTab: "all" as ListTab };

function _setStallsTab(tab: ListTab): void {
  thievingPage.stallsTab = tab;
  render();
}

type SectionKey = keyof typeof game.thievingCollapsed;

function toggleThievingSection(key: SectionKey): void {
  game.thievingCollapsed[key] = !game.thievingCollapsed[key];
  saveGame();
  render();
}

/** The best chance that anybody has, before and with a bonus: no target is that far below a player. */
const bestChance = (): number => chancePercent(thievingChance(Number.NEGATIVE_INFINITY));

/**
 * In whole percent, so that it can be compared with bestChance. Without a bonus a target 10 levels
 * below the player gives 0.5 + 10 * 0.045 = 0.95, hence 95, and lower ones give no more.
 */
const chanceOf = (target: ThievingTarget): number => chancePercent(thievingChance(target.level));
const reaches = (target: ThievingTarget): boolean => getLevel(game.skills.thieving) >= target.level;

function chanceText(percent: number): Markup {
  // At a target's own level and without a bonus the chance is 50, which is gold; 7 levels above
  // it, 0.815 gives 81 and turns green.
  const colour = percent >= 80 ? "text-green" : percent >= 50 ? "text-gold" : "missing";
  return html`<span class="${colour}">${tAmount(`${percent}%`, tMisc("success"))}</span>`;
}

const minutes = (ms: number): string => _fill(tMisc("{0} min"), (ms / 60_000).toFixed(1));

function targetRow(type: ThievingType, target: ThievingTarget): Markup {
  const { name, gold, time } = target;
  const locked = !reaches(target);
  const average = fmtG(Math.floor((gold[0] + gold[1]) / 2));
  const duration = type === "heist" ? minutes(time) : seconds(time);
  return row({
    name: html`${getItemDisplay(name)}${_qStar(name)}`,
    side: html`${level(target.level)}${type === "stall" && star(game.favoriteStalls.includes(name), toggleFavoriteStall, name)}`,
    lines: [html`${xp(target.xp)} · ~${average} · ${duration} · ${chanceText(chanceOf(target))}`, stallLoot(target)],
    locked,
    running: worksAt("thieving", name),
    call: !locked && tap(startThieving, type, name),
  });
}

function percent(chance: number): string {
  // Small chances keep more digits: 0.005 gives 0.50%, 0.05 gives 5.0% and 0.25 gives 25%.
  const p = chance * 100;
  return `${p < 1 ? p.toFixed(2) : p < 10 ? p.toFixed(1) : Math.round(p)}%`;
}

function stallLoot({ gold, drops = [] }: ThievingTarget): Markup | false {
  // filter makes a new array, so the sort leaves the table's own order alone. An attempt rolls
  // each drop by itself, so these chances need not add up to 100%.
  const possible = drops.filter(({ c }) => c > 0).sort((a, b) => b.c - a.c);
  return (
    possible.length > 0 &&
    html`<div class="stall-loot">
      <div class="text-dim">${tMisc("Possible Loot:")}</div>
      <div>${icon("gold", 16)}<span>${tMisc("Gold")}</span><span>${gold[0]}-${gold[1]}</span></div>
      ${possible.map(
        ({ item, c, q }) => html`
          <div>${itemIcon(item, 16)}<span>${getItemDisplay(item)}</span><span>${percent(c)} (${q[0]}-${q[1]})</span></div>`,
      )}
    </div>`
  );
}

// ---- targets that have nothing more to teach than the best of their kind

interface Redundant {
  on: boolean;
  toggle(): void;
  label: string;
  /** How many are hidden. */
  many: string;
  one: string;
}

/**
 * A function, so that the switch and the texts are read at each draw and not once when the module
 * loads.
 */
const PICKPOCKETS = (): Redundant => ({
  on: isOn("hidePickpocketMax"),
  toggle: toggleHidePickpocketMax,
  label: tMisc("Hide maxed-chance pickpockets"),
  many: tMisc("{0} redundant pickpockets hidden"),
  one: tMisc("{0} redundant pickpocket hidden"),
});
const HEISTS = (): Redundant => ({
  on: isOn("hideHeistMax"),
  toggle: toggleHideHeistMax,
  label: tMisc("Hide maxed-chance heists"),
  many: tMisc("{0} redundant heists hidden"),
  one: tMisc("{0} redundant heist hidden"),
});

/** Hides all targets of the highest chance but the last one and those that a quest wants. */
function withoutRedundant(type: ThievingType, targets: readonly ThievingTarget[], hide: Redundant): Markup {
  const best = bestChance();
  // The level has to be checked too: with a bonus of 0.6 a target one level too high has 0.5 -
  // 0.045 + 0.6, capped to 100 percent, though it is still locked.
  const maxed = targets.filter((target) => reaches(target) && chanceOf(target) === best);
  // The last in table order stays. With four maxed and the second wanted by a quest, the first and
  // the third are hidden.
  const hidden = hide.on ? maxed.slice(0, -1).filter(({ name }) => !isWanted(name)) : [];
  // The switch depends on the maxed ones before hiding, so it stays on the page to be turned off
  // again.
  return html`
    ${maxed.length > 1 && switchRow(hide.label, hide.on, tap(hide.toggle))}
    ${targets.filter((target) => !hidden.includes(target)).map((target) => targetRow(type, target))}
    ${hiddenLine(hidden.length, hide.one, hide.many)}`;
}

function stalls(): Markup {
  const tab = thievingPage.stallsTab;
  const shown = THIEVING.stalls.filter(({ name }) => tab === "all" || game.favoriteStalls.includes(name));
  return html`
    ${listTabs(tab, _setStallsTab)}
    ${shown.map((stall) => targetRow("stall", stall))}
    ${!shown.length && dimLine(tMisc("No favorites yet. Tap the star on any stall to save it here."))}`;
}

function section(key: SectionKey, title: string, draw: () => Markup): Markup {
  const open = !game.thievingCollapsed[key];
  return html`
      <h2 class="section-title fold" id="thieving-${key}" ${tap(toggleThievingSection, key)}>
        ${title}<i class="fold-arrow ${open && "open"}"></i>
      </h2>
      ${open && draw()}`;
}

/**
 * Each id must equal "thieving-" plus the key of its section, as section builds it, or the button
 * has no heading to jump to.
 */
export const thievingList = (): Markup[] => [
  jumpButtons([
    { id: "thieving-pickpocket", label: tMisc("Pickpocket") },
    { id: "thieving-stalls", label: tMisc("Stalls") },
    { id: "thieving-heists", label: tMisc("Heists") },
  ]),
  section("pickpocket", tMisc("Pickpocket"), () => withoutRedundant("pickpocket", THIEVING.pickpocket, PICKPOCKETS())),
  section("stalls", tMisc("Market Stalls"), stalls),
  section("heists", tMisc("Heists"), () => withoutRedundant("heist", THIEVING.heists, HEISTS())),
];
