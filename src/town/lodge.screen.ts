/*
 * Draws the Hunter's Lodge: the total of kills, the table of milestones and a row for each monster
 * with its progress. The monsters are laid out once at load in `HUNTS`, while kills are read from
 * `game.killLog` whenever something is drawn, so the page holds no state of its own and changes
 * none. `renderVaelBestiary` puts the parts together and hands `huntRow` to the long list. The
 * table and the rows format their bonuses through the same `share`, so a value of zero becomes
 * empty text in both.
 */
import { bar } from "../parts/controls";
import "./lodge.css";
import { icon, monsterIcon } from "../art/icon";
import {
  _nextBestiaryTier,
  BESTIARY_TIERS,
  type BestiaryBonus,
  getBestiaryBonus,
  getZoneWalkReductionTotal,
} from "../bonuses/bestiary";
import { MONSTERS, type Monster } from "../content/monsters";
import { ZONES } from "../content/zones";
import { fmt, fmtCount } from "../core/format";
import { game } from "../core/game";
import { boldIn, html, type Markup } from "../core/markup";
import { _fill, tAmount, tMisc, tMon, tPlace } from "../core/text";
import type { ZoneId } from "../core/types";
import { longList } from "../parts/long-list";
import { townHead } from "./shop.screen";

/**
 * The keys have to match the labels in `BESTIARY_TIERS`. The type accepts any string as a key, so
 * the compiler doesn't report a label that has no colour here.
 */
const COLOURS: Readonly<Record<string, string>> = {
  I: "#4ade80",
  II: "#4ade80",
  III: "#2dd4bf",
  IV: "#2dd4bf",
  V: "#60a5fa",
  VI: "#60a5fa",
  VII: "#a78bfa",
  VIII: "#a78bfa",
  IX: "#fbbf24",
  X: "#fbbf24",
};

/** A share in percent, with its sign; nothing for none. */
const share = (sign: string, value: number, decimals: number): string =>
  value ? `${sign}${(value * 100).toFixed(decimals)}%` : "";

/**
 * Bonuses of zero give an empty text and are filtered out before the words are joined. With drop
 * 0.025, walk 0.015 and the others 0, only "+2.5%" for drops and "-1.5%" for walk remain. `as
 * const` keeps each pair a tuple, which the spread into `tAmount` needs.
 */
const perks = ({ drop, dmg, def, walk }: BestiaryBonus): string =>
  (
    [
      [share("+", drop, 1), tMisc("drops")],
      [share("+", dmg, 0), tMisc("dmg")],
      [share("+", def, 0), tMisc("def")],
      [share("-", walk, 1), tMisc("walk")],
    ] as const
  )
    .filter(([value]) => value)
    .map((perk) => tAmount(...perk))
    .join(" · ");

// ---- the milestones

const milestones = (): Markup => html`
  <div class="card">
    <h3>${tMisc("Milestone Bonuses")}</h3>
    <table class="milestones">
      <tr>${(["Tier", "Vanquished", "Drops", "Dmg", "Def", "Walk"] as const).map((head) => html`<th>${tMisc(head)}</th>`)}</tr>
      ${BESTIARY_TIERS.map(
        ({ label, kills, drop, dmg, def, walk }) => html`
          <tr><td>${boldIn(COLOURS[label], label)}</td><td>${fmt(kills)}</td>
            <td>${share("+", drop, 1)}</td><td>${share("+", dmg, 0) || "—"}</td>
            <td>${share("+", def, 0) || "—"}</td><td>${share("-", walk, 1) || "—"}</td></tr>`,
      )}
    </table>
    <ul class="lodge-rules">
      <li>${tMisc("Walk bonuses stack from every monster in a zone, capped at 50%")}</li>
      <li>${tMisc("Vanquishing a zone's boss cuts walk time for that zone and previous zones by 10%, capped at 50%")}</li>
      <li>${tMisc("Both stack together, up to no walking at all")}</li>
    </ul>
  </div>`;

// ---- the hunts

interface Hunt {
  monster: Monster;
  /** The first of a zone stands under its name. */
  zone?: ZoneId;
}

/**
 * Zones follow the key order of `MONSTERS`, and monsters the order within their zone. Only the
 * first monster carries the zone, so its heading is drawn as part of that row and the list needs
 * no second kind of entry. A zone without monsters would get no heading.
 */
const HUNTS: readonly Hunt[] = (Object.keys(MONSTERS) as ZoneId[]).flatMap((zone) =>
  MONSTERS[zone].map((monster, i) => (i === 0 ? { monster, zone } : { monster })),
);
/** About as many pixels as a monster takes. */
const HUNT_HEIGHT = 102;
const MILESTONES_HEIGHT = 500;

/**
 * Two lookups feed the row: `getBestiaryBonus` gives the tier already reached, `_nextBestiaryTier`
 * the one being worked towards. Without a next tier the bar is full and green, and the last label
 * of `BESTIARY_TIERS` stands as the maximum.
 */
function huntRow({ monster, zone }: Hunt): Markup {
  const { name, level, boss } = monster;
  // A monster without an entry in the log counts as 0 kills, which also marks the row as unmet.
  const kills = game.killLog[name] ?? 0;
  const reached = getBestiaryBonus(name);
  const next = _nextBestiaryTier(kills);
  // Rounded down so that the bar isn't full too early: 999 of 1000 kills give 99, not 100.
  const done = next ? Math.min(100, Math.floor((kills / next.kills) * 100)) : 100;
  return html`
    ${zone && zoneHead(zone)}
    <div class="hunt ${!kills && "unmet"}">
      ${monsterIcon(monster, 40)}
      <div>
        <div class="hunt-name">
          ${boss && icon("crown", 14)}<div><b>${tMon(name)}</b> <small>· ${tMisc("Lvl")} ${level}</small></div>
          <span>${tAmount(fmt(kills), tMisc("vanquished"))}</span>
        </div>
        <div class="hunt-tier">${
          reached.label
            ? html`<b style="--tier:${COLOURS[reached.label]}">${reached.label} · ${perks(reached)}</b>`
            : tMisc("No bonus yet")
        }</div>
        ${bar(done, next ? "var(--blue)" : "var(--green)")}
        <small>${
          next
            ? `${fmt(kills)} / ${fmt(next.kills)} · ${_fill(tMisc("next {0}: {1}"), next.label, perks(next))}`
            : _fill(tMisc("MAX ({0})"), BESTIARY_TIERS.at(-1)?.label ?? "")
        }</small>
      </div>
    </div>`;
}

/**
 * The reduction is a share, so 0.125 reads as "-12.5%". With no reduction the label is left out
 * and only the name of the zone stands.
 */
function zoneHead(zone: ZoneId): Markup {
  const less = getZoneWalkReductionTotal(zone);
  return html`
    <h3 class="hunt-zone">${tPlace(ZONES[zone].name)}${
      less > 0 &&
      html`<span title="${tMisc("Hunter's Lodge tiers in this zone plus boss clears")}">${tAmount(`-${(less * 100).toFixed(1)}%`, tMisc("walk time"))}</span>`
    }</h3>`;
}

/**
 * The total adds up all entries of the kill log, not just the monsters in `HUNTS`, and an empty
 * log gives 0. It is cut to a whole number before it is formatted.
 */
export function renderVaelBestiary(): Markup {
  const total = Object.values(game.killLog).reduce((sum, kills) => sum + kills, 0);
  return html`
    <div id="hunters-lodge">
      ${townHead("hunterslodge", "Hunter's Lodge", tPlace("Track your hunts and unlock drop bonuses"))}
      <div class="card lodge-total">${icon("kills", 32)}<span>${tMisc("Total Vanquished")}</span><b>${fmtCount(Math.floor(total))}</b></div>
      ${milestones()}
      ${longList("hunts", HUNT_HEIGHT, HUNTS, huntRow, MILESTONES_HEIGHT)}
    </div>`;
}
