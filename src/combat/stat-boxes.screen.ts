import "./stat-boxes.css";
import { fmtStatHtml, fmtStatInt, STAT_COLOR } from "../core/format";
import { type Hole, html, type Markup } from "../core/markup";
import { getPrayerBonuses } from "../skilling/prayers";
import { netDamageReduction } from "./hits";
import { getPlayerStats } from "./stats";

const box = (label: string, colour: string, value: Hole): Markup =>
  html`<div class="stat-box"><span style="color:${colour}">${label}</span><b>${value}</b></div>`;

const points = (label: string, colour: string, value: number): Markup => box(label, colour, fmtStatInt(value));

const percent = (share: number): Markup =>
  html`<span class="${share < 0 && "missing"}">${fmtStatHtml(share * 100)}%</span>`;

/** What the player is worth in a fight, in one line. */
export function statBoxes(): Markup {
  const stats = getPlayerStats();
  return html`
    <div class="stat-boxes">
      ${points("ATK", STAT_COLOR.atk, stats.atk)}
      ${points("STR", STAT_COLOR.str, stats.str)}
      ${points("DEF", STAT_COLOR.def, stats.def)}
      ${points("RNG", STAT_COLOR.rng, stats.rng)}
      ${points("MAG", STAT_COLOR.mag, stats.mag)}
      ${box("LS", STAT_COLOR.lifesteal, percent(stats.lifesteal))}
      ${box("DR", STAT_COLOR.dr, percent(netDamageReduction(stats, getPrayerBonuses())))}
    </div>`;
}
