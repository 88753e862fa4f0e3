/*
 * Draws two windows about containers: one lists what an opening gave, the other what a container
 * may hold and how likely each thing is. The first is drawn wholly from the `Opened` record it
 * receives. The second makes no draws; it turns the content tables and the helpers of
 * container-rolls into chances and ranges. Its buttons close it and call `openContainer`, which
 * emits `containersOpened`, the event that brings up the first window. Apart from the two layer
 * ids the module keeps no state, so each window is built afresh when it is shown.
 */
import "./containers.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { wbStyleGroups } from "../bonuses/boss-set";
import {
  ASHLYN_CACHE_TABLE,
  ASHLYN_CHEST,
  ASHLYN_CHEST_SIZES,
  BIRD_NEST_TABLE,
  CHEST_BANDS,
  CHEST_TABLE,
  type ChestBand,
  SKILL_BOSS_CHEST,
  SKILL_BOSS_SPOILS,
} from "../content/containers";
import type { Drop } from "../content/drops";
import { GEM_BAG_WEIGHTS } from "../content/gems";
import { type SkillBoss, WORLD_BOSS } from "../content/weekly-bosses";
import { closeIfOpen, closeLayer, showLayer } from "../core/dialogs";
import type { Opened } from "../core/events";
import { fmt, fmtCount } from "../core/format";
import { countOf } from "../core/holdings";
import { type Hole, html, inColour, type Markup } from "../core/markup";
import { getRarityByTier, TOP_TIER } from "../core/rarity";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, rich, tCombatStyle, tMisc, tOff, tRarity } from "../core/text";
import { inTier, tierName, tierWord } from "../core/tier-look";
import type { Tier } from "../core/types";
import { wbSepLabel } from "../parts/controls";
import { itemLine } from "../parts/item-line";
import { _containerAccent, skillBossChestBand, skillBossForChest } from "../world/chests";
import {
  extraFactor,
  scaled,
  swbArmor,
  swbExtras,
  swbGold,
  swbLowPool,
  swbResourcePool,
  swbStackQty,
} from "./container-rolls";
import { OPENABLES, openContainer } from "./containers";

const RESULTS = "container-results-modal";
const PREVIEW = "container-preview-modal";

// ---- what both windows are made of

const title = (name: string, count: number | false): Markup => html`
  ${itemIcon(name, 22)}${inColour(_containerAccent(name), getItemDisplay(name))}
  ${count !== false && html`<span class="contents-count">x${fmtCount(count)}</span>`}`;

const buttons = (name: string, ...parts: Hole[]): Markup =>
  html`<div class="dialog-buttons contents-buttons" style="--accent:${_containerAccent(name)}">${parts}</div>`;

// ---- what an opening gave

/** Answers `events.containersOpened`. */
export function showContainerResults({ name, count, gold, loot, tiers }: Opened): void {
  // `loot` holds totals over the whole batch, so these quantities are sums and not the result of a
  // single container.
  const gained = (qty: number): Markup => html`<span class="text-green">+${fmt(qty)}</span>`;
  const { pet, color } = WORLD_BOSS;
  // The pet leads the list in its boss's colour. `others` skips it by name, or it would be listed
  // twice.
  const petRow = loot[pet] && itemLine(itemIcon(pet, 18), inColour(color, getItemDisplay(pet)), gained(loot[pet]));
  // One row per item and tier, so a piece found in two tiers takes two rows, the higher tier
  // first. `Object.entries` gives the tiers back as strings, hence `Number`: `{ "Treant Axe": { 8:
  // 1 } }` becomes a row with tier 8 and quantity 1.
  const tiered = Object.keys(loot)
    .flatMap((item) => Object.entries(tiers[item] ?? {}).map(([tier, qty]) => ({ item, tier: Number(tier), qty })))
    .sort((a, b) => b.tier - a.tier);
  // Gear is counted both in `loot` and in `tiers`. Whatever has tiers already has its rows above
  // and is dropped here.
  const others = Object.entries(loot).filter(([item]) => item !== pet && !tiers[item]);
  showLayer(
    RESULTS,
    title(name, count > 1 && count),
    html`
      ${petRow}
      ${tiered.map(({ item, tier, qty }) => itemLine(itemIcon(item, 18), inTier(tier, tierName(tier, item)), gained(qty)))}
      ${others.map(([item, qty]) => itemLine(itemIcon(item, 18), getItemDisplay(item), gained(qty)))}
      ${gold > 0 && itemLine(icon("gold", 18), tMisc("Gold"), html`<span class="text-gold">+${fmt(gold)}</span>`)}
      ${buttons(name, html`<button class="btn" ${tap(closeLayer, RESULTS)}>${tOff("Continue")}</button>`)}`,
  );
}

// ---- what may be in a container

type Range = readonly [min: number, max: number];

/**
 * Whole percents suit resources: 0.5904 reads 59%. A chance of 0.004 would read 0%, which is why
 * rare things go through `finePercent`.
 */
const percent = (chance: number): string => `${Math.round(chance * 100)}%`;
/**
 * Rounds to a tenth and keeps the zero: 0.08 gives 8.0% and 0.004 gives 0.4%.
 */
const finePercent = (chance: number): string => `${(Math.round(chance * 1000) / 10).toFixed(1)}%`;
/**
 * A range whose ends are equal shrinks to one number, so [1, 1] reads 1 and not 1-1.
 */
const range = ([min, max]: Range): string => (max > min ? `${min}-${max}` : String(min));

/** An item that comes in some quantity. */
const resource = (item: string, chance: number, q?: Range): Markup =>
  itemLine(
    itemIcon(item, 18),
    html`${getItemDisplay(item)} ${q && html`<small>(${range(q)})</small>`}`,
    percent(chance),
  );

/** Something rare, in the colour of the boss. */
const prize = (item: string, chance: number, colour: string): Markup =>
  itemLine(itemIcon(item, 18), inColour(colour, getItemDisplay(item)), finePercent(chance));

const dropRows = (table: readonly Drop[]): Markup[] => table.map(({ item, c, q }) => resource(item, c, q));

/** A line of text; the highest tier has its colours wherever it is named. */
function caption(text: string, ...parts: Hole[]): Markup {
  // The translated tier name is tried first, then the plain one for a text that is still
  // untranslated. If neither occurs, `replaceAll` changes nothing. The colouring is done before
  // `rich` puts the parts in, so a tier name inside a part is left as that part made it.
  const { name } = getRarityByTier(TOP_TIER);
  const word = text.includes(tRarity(name)) ? tRarity(name) : name;
  return html`<p class="contents-caption">${rich(text.replaceAll(word, inTier(TOP_TIER, word).text), ...parts)}</p>`;
}

/**
 * Filled in two steps: the range goes into the gold text, then the coloured result into the
 * sentence. [50000, 150000] gives "50K-150K Gold".
 */
const goldCaption = ([min, max]: Range): Markup =>
  caption(
    tMisc("{0}, plus:"),
    html`<span class="text-gold">${_fill(tMisc("{0} Gold"), `${fmt(min)}-${fmt(max)}`)}</span>`,
  );

/**
 * The weights are printed as chances, so they have to be fractions of one: 0.25 reads 25%, while a
 * weight of 25 would read 2500%. The number of gems is part of the sentence and doesn't follow
 * from the table.
 */
const gemBag = (): Markup => html`
  ${caption(tMisc("Holds 2-4 gems, each rolled from:"))}
  ${GEM_BAG_WEIGHTS.map(([gem, weight]) => resource(gem, weight))}`;

const birdNest = (): Markup => html`
  ${caption("Always keeps an Empty Bird Nest (for Production Potions), plus:")}
  ${dropRows(BIRD_NEST_TABLE)}`;

const underwaterChest = (): Markup => html`
  ${caption("Gold that grows with your Fishing level, plus:")}
  ${dropRows(CHEST_TABLE)}`;

/**
 * The size of the chest changes just the caption about rarity here; gold and chances come from the
 * shared `ASHLYN_CHEST`. Each piece of gear is shown with the full `gearDropChance`, unlike the
 * armor in `skillBossChest`, where one chance is split among the pieces.
 */
function ashlynChest(minRarity: Tier): Markup {
  const { gold, gearDropChance, petDropChance, keyDropChance } = ASHLYN_CHEST;
  const { color, pet } = WORLD_BOSS;
  return html`
    ${goldCaption(gold)}
    ${dropRows(ASHLYN_CACHE_TABLE)}
    ${prize("Castle Key", keyDropChance, color)}
    ${caption(tMisc("Ashlyn's set, {0}:"), rich(tMisc("{0} or better"), tierWord(minRarity)))}
    ${wbStyleGroups().map(({ style, gear }) => [wbSepLabel(tCombatStyle(style)), gear.map((piece) => prize(piece, gearDropChance, color))])}
    ${prize(pet, petDropChance, color)}`;
}

interface Resource {
  item: string;
  chance: number;
  q: Range;
}

/** What a skill boss's chest may hold beside its prizes, the likeliest first. */
function resourcesOf(boss: SkillBoss, band: ChestBand): Resource[] {
  const { table, staple } = SKILL_BOSS_SPOILS[boss.id];
  const stack = (item: string): Range => swbStackQty(boss.skill, item, band);
  /** The chance to be among some picks from a pool. */
  const picked = (pool: readonly string[], lines: number): number => 1 - (1 - 1 / pool.length) ** lines;
  // The pool's picks are taken as independent, with repeats possible: five items and four picks
  // give 1 - 0.8 ** 4 = 0.59 for each item. An empty pool makes no rows, so the division by its
  // length isn't reached.
  const pool = swbResourcePool(boss, band);
  const low = swbLowPool(boss);
  const extras = swbExtras(boss, band);
  // A table row marked with `stack` gets its quantity from `swbStackQty`; the others scale their
  // own range by the band. Low items that are also in the pool get no second row. The extras share
  // the sum of both extra chances equally: 0.2 and 0.1 over three extras show 10% each.
  const rows: Resource[] = [
    ...table.map((row) => ({
      item: row.item,
      chance: row.c,
      q: "stack" in row ? stack(row.item) : scaled(row.q, band.mult),
    })),
    { item: staple, chance: 1, q: stack(staple) },
    ...pool.map((item) => ({ item, chance: picked(pool, band.lines), q: stack(item) })),
    ...low
      .filter((item) => !pool.includes(item))
      .map((item) => ({ item, chance: picked(low, SKILL_BOSS_CHEST.lowLines), q: stack(item) })),
    ...extras.map((extra) => ({
      item: extra.item,
      chance: (band.extraChance + band.extraChance2) / extras.length,
      q: scaled(extra.q, extraFactor(extra, band)),
    })),
  ];
  // The sort is stable, so rows of equal chance keep the order in which they were put together:
  // table, staple, pool, low pool, extras.
  return rows.sort((a, b) => b.chance - a.chance);
}

function skillBossChest(boss: SkillBoss, band: ChestBand): Markup {
  // The position of the band also picks the tool and the armor, so `CHEST_BANDS` and `boss.tools`
  // must keep the same order. `indexOf` compares by identity: a copy of a band would give -1.
  const size = CHEST_BANDS.indexOf(band);
  const armor = swbArmor(boss, size);
  const orBetter = html`${tierWord(band.toolMin)}+`;
  const aboutArmor = tMisc(
    "One piece per chest, {0}. Every piece adds speed and treasure finds. Five pieces and the tool make the set: +5% speed at three, +15% and half the pet perk at six.",
  );
  return html`
    ${goldCaption(swbGold(band))}
    ${wbSepLabel(tMisc("Resources"))}
    ${resourcesOf(boss, band).map(({ item, chance, q }) => resource(item, chance, q))}
    ${wbSepLabel(tMisc("Tools"))}
    ${caption(tMisc("Tools drop {0}, up to Primordial."), orBetter)}
    ${prize(boss.tools[size] ?? "", band.toolChance, boss.color)}
    ${wbSepLabel(tMisc("Armor"))}
    ${caption(aboutArmor, orBetter)}
    ${armor.map((piece) => prize(piece, band.armorChance / armor.length, boss.color))}
    ${wbSepLabel(tMisc("Pet"))}
    ${prize(boss.pet, band.petChance, boss.color)}`;
}

/**
 * The last branch takes whatever name is left, so a new kind of container in `OPENABLES` needs its
 * own branch here or it is described as an Underwater Chest. Unknown names are stopped earlier, in
 * `showContainerPreview`.
 */
function contentsOf(name: string): Markup {
  const size = ASHLYN_CHEST_SIZES.find((row) => row.name === name);
  if (size) return ashlynChest(size.minRarity);
  const boss = skillBossForChest(name);
  const band = skillBossChestBand(name);
  if (boss && band) return skillBossChest(boss, band);
  return name === "Gem Bag" ? gemBag() : name === "Bird Nest" ? birdNest() : underwaterChest();
}

/**
 * The preview closes first because `openContainer` emits its event before it returns, and the
 * results window answers that event.
 */
function openShown(name: string, all: boolean): void {
  closeLayer(PREVIEW);
  openContainer(name, all);
}

/** Opens the window on a container, or closes it. The index of all items only explains. */
export function showContainerPreview(name: string, fromIndex = false): void {
  // A call while the window is open just closes it, whatever the name. Names that have no entry in
  // `OPENABLES` show nothing.
  if (closeIfOpen(PREVIEW) || !OPENABLES[name]) return;
  const held = countOf(name);
  const open = html`<button class="btn" ${tap(openShown, name, false)}>${tMisc("Open")}</button>`;
  // Holding none leaves out the count and the buttons, holding one offers Open alone, and two or
  // more add Open All with the number held.
  const openAll =
    held > 1 && html`<button class="btn" ${tap(openShown, name, true)}>Open All (${fmtCount(held)})</button>`;
  showLayer(
    PREVIEW,
    title(name, held > 0 && held),
    html`${contentsOf(name)}${held > 0 && !fromIndex && buttons(name, open, openAll)}`,
  );
}
