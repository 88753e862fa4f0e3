/*
 * Draws the museum for one combat style: the buttons to choose a style, the total bonus of its
 * collection and foldable sections of its pieces. `renderVaelMuseum` reads the chosen style from
 * `game.museumStyle`, and `halls` sorts the pieces into a section for the world boss's gear and
 * one for each material tier. Taps change either the saved style or the set `open`, which lives
 * only in memory, and then redraw the tab. The style on show and the style of the equipped weapon
 * are separate: the latter only decides what is marked as in use.
 */
import "./museum.css";
import { skillIcon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { getMuseumBonus, getMuseumItemBonus, getMuseumRarity, type MuseumBonus, museumPieces } from "../bonuses/museum";
import { WORLD_BOSS } from "../content/weekly-bosses";
import { STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { type Hole, html, inColour, type Markup } from "../core/markup";
import { saveGame } from "../core/save";
import { refreshTab } from "../core/screen";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tCombatStyle, tLabel, tMisc, tMon, tPlace } from "../core/text";
import { inTier, rarityName } from "../core/tier-look";
import type { CombatStyle, Tier } from "../core/types";
import { getItemMaterialTier } from "../gear/material-tier";
import { _museumPieceCmp } from "../gear/order";
import { weaponStyle } from "../gear/worn";
import { dimLine } from "../parts/controls";
import { townHead } from "./shop.screen";

/** The sections that the player has opened, by style and name; all are closed at launch. */
const open = new Set<string>();

/**
 * The style belongs to the saved game, so it is set before saving, and the redraw comes last to
 * show it.
 */
function setMuseumStyle(style: CombatStyle): void {
  game.museumStyle = style;
  saveGame();
  refreshTab("vael");
}

/**
 * `delete` returns false when the key wasn't there, and only then is it added. The key contains
 * the style, so a section opened for melee stays closed for magic.
 */
function toggleMuseumTier(key: string): void {
  if (!open.delete(key)) open.add(key);
  refreshTab("vael");
}

// ---- what the collection gives

/** In the order in which they are shown. */
const STATS: readonly (readonly [stat: keyof MuseumBonus, label: string, colour: string])[] = [
  ["str", "STR", STAT_COLOR.str],
  ["atk", "ATK", STAT_COLOR.atk],
  ["rng", "RNG", STAT_COLOR.rng],
  ["rngBonus", "RNG", STAT_COLOR.rng],
  ["lifesteal", "LS", STAT_COLOR.lifesteal],
  ["mag", "MAG", STAT_COLOR.mag],
  ["def", "DEF", STAT_COLOR.def],
  ["dr", "DR", STAT_COLOR.dr],
];

/** Percent below this would read as 0. */
const LEAST_SHOWN = 0.005;

/** A value as text; nothing for what is too small to be read. */
function statText(stat: keyof MuseumBonus, value: number): string {
  // This bonus is a flat number and not a share: 2.7 reads "+2", and below 1 there is nothing to
  // show.
  if (stat === "rngBonus") return value >= 1 ? `+${Math.floor(value)}` : "";
  // A share of 0.00004 is 0.004 percent and would read "+0.00%", so it is dropped; 0.0001 reads
  // "+0.01%".
  return value * 100 >= LEAST_SHOWN ? `+${(value * 100).toFixed(2)}%` : "";
}

/**
 * Stats without a text vanish, so an empty list means that there is nothing to show, which
 * `totals` relies on. The space after each tag keeps neighbouring bonuses apart. RNG can appear
 * twice, once in percent and once as a flat number.
 */
const bonusTexts = (bonus: MuseumBonus): Markup[] =>
  STATS.flatMap(([stat, label, colour]) => {
    const text = statText(stat, bonus[stat]);
    return text ? html`<b class="museum-bonus" style="color:${colour}">${text} ${label}</b> ` : [];
  });

/**
 * `satisfies` makes a missing style a compile error, while `as const` keeps the texts as literal
 * types.
 */
const TEXTS = {
  melee: {
    skill: "attack",
    title: "Melee Collection Bonus",
    inactive: "Inactive: equip a melee weapon",
    none: "No bonus yet, collect melee gear",
  },
  ranged: {
    skill: "ranged",
    title: "Ranged Collection Bonus",
    inactive: "Inactive: equip a ranged weapon",
    none: "No bonus yet, collect ranged gear",
  },
  magic: {
    skill: "magic",
    title: "Magic Collection Bonus",
    inactive: "Inactive: equip a magic weapon",
    none: "No bonus yet, collect magic gear",
  },
} as const satisfies Record<CombatStyle, unknown>;

/**
 * The two marks are independent: "on" is the style being looked at, "in-use" that of the weapon.
 * One button can have both.
 */
const styleButton = (style: CombatStyle): Markup => html`
  <button class="${style === game.museumStyle && "on"} ${style === weaponStyle() && "in-use"}"
    style="--tab:${STAT_COLOR[style]}" ${tap(setMuseumStyle, style)}>
    ${skillIcon(TEXTS[style].skill, 20)}<span>${tCombatStyle(style)}</span>
  </button>`;

/**
 * The bonus is worked out and shown even when the weapon has another style; only the note beside
 * the title tells whether it is active.
 */
function totals(style: CombatStyle): Markup {
  const { title, inactive, none } = TEXTS[style];
  const bonus = bonusTexts(getMuseumBonus(style));
  return html`
    <div class="card museum-totals" style="--style:${STAT_COLOR[style]}">
      <div><h3>${tMisc(title)}</h3>
        ${style === weaponStyle() ? html`<b class="text-green">${tMisc("ACTIVE (your weapon)")}</b>` : html`<span>${tMisc(inactive)}</span>`}
      </div>
      <p>${bonus.length ? bonus : tMisc(none)}</p>
    </div>`;
}

// ---- the halls

type Collected = ReadonlyMap<string, Tier>;

/**
 * Tier 0 stands for a piece that isn't collected. Its bonus isn't looked up, and a dash takes the
 * place of the bonus texts.
 */
function pieceRow(name: string, tier: Tier, style: CombatStyle): Markup {
  const bonus = tier ? getMuseumItemBonus(name, tier, style) : null;
  const shown = getItemDisplay(name);
  return html`
    <div class="museum-piece ${!tier && "missing-piece"}">
      ${itemIcon(name, 32)}
      <div><b>${tier ? inTier(tier, shown) : shown}</b>
        <small>${tier ? `${tLabel(tMisc("Best:"))}${rarityName(tier)}` : tMisc("Not collected")}</small></div>
      <span>${bonus ? bonusTexts(bonus) : "—"}</span>
    </div>`;
}

/**
 * A section without pieces returns false and so gets no heading. Rows are built only while it is
 * open. They take the style from `game.museumStyle`, which has to be the one that the key and the
 * names were made for; `renderVaelMuseum` sees to that by passing the same value to `halls`.
 */
function hall(key: string, label: Hole, names: readonly string[], best: Collected): Markup | false {
  if (!names.length) return false;
  const isOpen = open.has(key);
  const collected = names.filter((name) => best.get(name)).length;
  return html`
    <button class="card museum-hall" aria-expanded="${String(isOpen)}" ${tap(toggleMuseumTier, key)}>
      <b>${label}</b>
      <span>${_fill(tMisc("{0}/{1} collected"), collected, names.length)}</span>
      <i class="fold-arrow ${isOpen && "open"}"></i>
    </button>
    ${isOpen && html`<div class="museum-pieces">${names.map((name) => pieceRow(name, best.get(name) ?? 0, game.museumStyle))}</div>`}`;
}

/**
 * Both filters in `halls` ask this set, so a boss piece stands under the boss and not under its
 * material as well.
 */
const bossGear: ReadonlySet<string> = new Set(WORLD_BOSS.gear);
const TIERS = [9, 8, 7, 6, 5, 4, 3, 2, 1];

/**
 * Sorting works on the fresh array from `map`, so the result of `museumPieces` keeps its order.
 * The best tiers are looked up once and shared by all sections. Headings count from 0: material
 * tier 9 comes first and reads "Tier 8", material tier 1 reads "Tier 0".
 */
function halls(style: CombatStyle): Hole {
  const names = museumPieces(style)
    .map(({ name }) => name)
    .sort(_museumPieceCmp);
  // Without this, a style with no pieces would show an empty space, as every section would return
  // false.
  if (!names.length) return dimLine(tMisc("No gear in this category yet."));
  const best: Collected = new Map(names.map((name) => [name, getMuseumRarity(name)]));
  return [
    hall(
      `${style}_ashlyn`,
      inColour(WORLD_BOSS.color, tMon(WORLD_BOSS.name)),
      names.filter((name) => bossGear.has(name)),
      best,
    ),
    TIERS.map((tier) =>
      hall(
        `${style}_${tier}`,
        _fill(tMisc("Tier {0}"), tier - 1),
        names.filter((name) => !bossGear.has(name) && getItemMaterialTier(name) === tier),
        best,
      ),
    ),
  ];
}

/**
 * Totals and halls get the same style that marks the button as chosen, so the three can't disagree
 * within one drawing.
 */
export const renderVaelMuseum = (): Markup => html`
  <div id="museum-${game.museumStyle}">
    ${townHead(
      "museum",
      "Museum",
      tPlace("Your gear collection buffs your active combat style. The bonus follows your equipped weapon."),
    )}
    <div class="museum-styles tabs">${(["melee", "ranged", "magic"] as const).map(styleButton)}</div>
    ${totals(game.museumStyle)}
    ${halls(game.museumStyle)}
  </div>`;
