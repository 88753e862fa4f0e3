/*
 * Renders the player's fighting stats as a line of seven small boxes and explains them in a legend
 * that can be toggled. The figures come from getPlayerStats at each drawing, and damage reduction
 * is worked out from those stats together with the prayer bonuses. The same inner markup serves
 * the first drawing and the later updates, so the two can't drift apart. The legend reads no
 * stats: it pairs the abbreviations and colours of the boxes with translated names and
 * descriptions.
 */
import { toggleHelp } from "../parts/help";
import "./stat-boxes.css";
import { getPrayerBonuses } from "../bonuses/prayers";
import { fmtStatHtml, fmtStatInt, STAT_COLOR } from "../core/format";
import { boldIn, type Hole, html, inColour, type Markup } from "../core/markup";
import { show } from "../core/show";
import { tMisc, tSkill, tStatDesc } from "../core/text";
import { netDamageReduction } from "./hits";
import { getPlayerStats } from "./stats";

/**
 * The value is a hole of the template, so it may be a formatted number or, as for LS and DR,
 * markup of its own.
 */
const box = (label: string, colour: string, value: Hole): Markup =>
  html`<div class="stat-box">${inColour(colour, label)}<b>${value}</b></div>`;

/**
 * The five point stats keep their fractions in PlayerStats; they are formatted as whole numbers
 * only here, for display.
 */
const points = (label: string, colour: string, value: number): Markup => box(label, colour, fmtStatInt(value));

/**
 * Takes a fraction, not a percentage: 0.04 is shown as 4%. Only a share below zero gets the class
 * "missing"; zero is drawn as usual.
 */
const percent = (share: number): Markup =>
  html`<span class="${share < 0 && "missing"}">${fmtStatHtml(share * 100)}%</span>`;

/**
 * Returns the boxes without their wrapper. statBoxes puts the wrapper around them, while
 * updateStatBoxes hands them to the wrapper that is already on the page; with the wrapper in here,
 * each update would nest another one.
 */
function boxes(): Markup {
  // Read once, so that all seven boxes show the same moment. The whole object is needed for DR
  // too, since it carries the museum's reduction and the penalty of melee gear beside the five
  // stats.
  const stats = getPlayerStats();
  // The order and the abbreviations are repeated by hand in showStatsLegend, so a stat that is
  // added or renamed here has to be changed there as well.
  return html`
      ${points("ATK", STAT_COLOR.atk, stats.atk)}
      ${points("STR", STAT_COLOR.str, stats.str)}
      ${points("DEF", STAT_COLOR.def, stats.def)}
      ${points("RNG", STAT_COLOR.rng, stats.rng)}
      ${points("MAG", STAT_COLOR.mag, stats.mag)}
      ${box("LS", STAT_COLOR.lifesteal, percent(stats.lifesteal))}
      ${box("DR", STAT_COLOR.dr, percent(netDamageReduction(stats, getPrayerBonuses())))}`;
}

/** What the player is worth in a fight, in one line. */
export const statBoxes = (): Markup => html`<div class="stat-boxes">${boxes()}</div>`;

/** Brings the line on the screen up to date. */
export const updateStatBoxes = (): void => void show(document.querySelector(".stat-boxes"), boxes());

/** Opens the legend of the seven stats, or closes it. */
export function showStatsLegend(): void {
  // biome-ignore format: a table
  const stats = [
    ["ATK", STAT_COLOR.atk, tSkill("attack"), "Raises your melee damage, together with Strength."],
    ["STR", STAT_COLOR.str, tSkill("strength"), "Raises your melee damage."],
    ["DEF", STAT_COLOR.def, tSkill("defense"), "Reduces incoming damage, so enemies land fewer and weaker hits."],
    ["RNG", STAT_COLOR.rng, tSkill("ranged"), "Your bow and crossbow damage."],
    ["MAG", STAT_COLOR.mag, tSkill("magic"), "Your spell damage, scaled by the equipped spell."],
    ["LS", STAT_COLOR.lifesteal, tMisc("Lifesteal"), "Heals you for a percent of the damage you deal."],
    ["DR", STAT_COLOR.dr, tMisc("Damage Reduction"), "Cuts damage taken by a flat percent, on top of Defense."],
  ] as const;
  // The id lets a second call find the open legend and close it. The body is built on either call,
  // because arguments are evaluated before toggleHelp runs. Names in the table are translated
  // already; the descriptions are still English keys and go through tStatDesc here.
  toggleHelp("stats-legend-modal", {
    title: tMisc("Stat Abbreviations"),
    body: html`
      <div class="stat-legend">
        ${stats.map(
          ([short, colour, name, about]) =>
            html`${boldIn(colour, short)}<div><b>${name}</b><small>${tStatDesc(about)}</small></div>`,
        )}
      </div>`,
  });
}
