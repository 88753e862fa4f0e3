/*
 * Turns counts of loot into chips, each a picture with a text, and gathers them in titled groups
 * that vanish when they are empty. The sections for treasures, boss chests and pets' finds bring
 * their differently shaped records into lists of chips and pass these to the same group function.
 * A list may hold false in place of a chip, which is how an amount of gold too small to show drops
 * out.
 */
import "./loot-groups.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { EVENTS } from "../content/events";
import { TREASURE_COLOR } from "../content/treasures";
import { SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { isMap } from "../core/counts";
import { fmt, fmtCount } from "../core/format";
import { type Hole, html, type Markup, NOTHING } from "../core/markup";
import type { OpenedContainers, OpenedSkillBossChests, PetShare, PetShares, TieredLoot } from "../core/session-loot";
import { _fill, getItemDisplay, type ReportVerb, tMisc, tOff, tSection } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import type { Counts, TierCounts } from "../core/types";
import { _hasPetBonus, _petBonusBy } from "../pets/shares";
import { _worldPetAccent } from "../pets/worn-pet";
import { _swbChestOrder, _wbChestOrder, ASHLYN_CHESTS } from "../world/chests";

/* What a session or a report has yielded, as groups of small labels under a title. */

const ICON_SIZE = 12;

export const lootChip = (picture: Markup, text: Hole, colour?: string): Markup =>
  html`<span class="loot-chip" style="${colour && `color:${colour}`}">${picture}${text}</span>`;

export const itemChip = (name: string, qty: number, colour?: string): Markup =>
  lootChip(itemIcon(name, ICON_SIZE), `${fmtCount(qty)}x ${getItemDisplay(name)}`, colour);

/**
 * The amount is compared before it is rounded down: 0.9 gives false, and 12.7 is shown as 12.
 */
export const goldChip = (gold: number): Markup | false =>
  gold >= 1 && lootChip(icon("gold", ICON_SIZE), _fill(tMisc("{0} Gold"), fmt(Math.floor(gold))), "var(--gold)");

/** Units of one tier each, the best first. */
export const tierChips = (rows: readonly TieredLoot[]): Markup[] =>
  rows
    .filter(({ qty }) => qty > 0)
    .sort((a, b) => b.tier - a.tier)
    .map(({ name, tier, qty }) =>
      lootChip(itemIcon(name, ICON_SIZE), inTier(tier, `${fmtCount(qty)}x ${tierName(tier, name)}`)),
    );

/** A group without anything in it is left out. */
export function lootGroup(title: Hole, colour: string, chips: readonly (Markup | false)[]): Markup {
  // The title depends on what is left here, so a group whose only entry is a false gold chip
  // disappears as well.
  const shown = chips.filter((chip) => chip !== false);
  return shown.length
    ? html`<div class="loot-group"><h3 style="color:${colour}">${title}</h3><div>${shown}</div></div>`
    : NOTHING;
}

// ---- containers opened meanwhile

const counted = (counts: Readonly<Counts>): [name: string, qty: number][] =>
  Object.entries(counts).filter(([, qty]) => qty > 0);

export function _treasureSection({ treasures }: OpenedContainers): Markup {
  // The opened treasures alone decide: gold or items without any of them show nothing.
  if (!treasures || !Object.keys(treasures.opened).length) return NOTHING;
  return lootGroup(tOff("Treasures Opened"), TREASURE_COLOR, [
    ...counted(treasures.opened).map(([name, qty]) => itemChip(name, qty, TREASURE_COLOR)),
    goldChip(treasures.gold),
    ...counted(treasures.items).map(([name, qty]) => itemChip(name, qty)),
  ]);
}

/**
 * Flattens name, tier and count into one row for each pair: { Sword: { 3: 2, 5: 1 } } becomes two
 * rows. Object keys are strings, so the tier is turned back into a number for sorting and for its
 * look.
 */
const tiersOf = (tiers: Readonly<Record<string, TierCounts>>): TieredLoot[] =>
  Object.entries(tiers).flatMap(([name, counts]) =>
    Object.entries(counts).map(([tier, qty]) => ({ name, tier: Number(tier), qty })),
  );

/** The chests themselves and what was in them. */
const bossChests = (
  chests: Readonly<Counts>,
  order: (name: string) => number,
  colour: string,
  { tiers, items, gold }: Omit<OpenedSkillBossChests, "opened">,
  colourOf: (name: string) => string | undefined,
): (Markup | false)[] => [
  ...counted(chests)
    .sort(([a], [b]) => order(a) - order(b))
    .map(([name, qty]) => itemChip(name, qty, colour)),
  ...tierChips(tiersOf(tiers)),
  ...counted(items)
    .filter(([name]) => !(name in tiers))
    .map(([name, qty]) => itemChip(name, qty, colourOf(name))),
  goldChip(gold),
];

/**
 * The last chest in the list also takes the opened chests whose kind wasn't recorded.
 */
const LARGEST_CHEST = ASHLYN_CHESTS.at(-1) ?? "";
const TREASURED: readonly string[] = [WORLD_BOSS.pet, "Castle Key"];

export function _wbOpenedSection({ wbOpened }: OpenedContainers): Markup {
  // Written as "not above zero" so that undefined and NaN, which fail the comparison, end here
  // too.
  if (!wbOpened || !(wbOpened.opened > 0)) return NOTHING;
  const known = Object.values(wbOpened.chests).reduce((sum, qty) => sum + qty, 0);
  // The total can be higher than the sum of the named chests: with 10 opened and 7 named, 3 are
  // unnamed and join the last chest below. If the names add up to more than the total, 0 is added,
  // so that no count shrinks.
  const unnamed = Math.max(0, wbOpened.opened - known);
  // A new object is made, since drawing must not change the stored counts.
  const chests = { ...wbOpened.chests, [LARGEST_CHEST]: (wbOpened.chests[LARGEST_CHEST] ?? 0) + unnamed };
  const { color } = WORLD_BOSS;
  return lootGroup(
    tOff("World Boss Chests Opened"),
    color,
    bossChests(chests, _wbChestOrder, color, wbOpened, (name) => (TREASURED.includes(name) ? color : undefined)),
  );
}

export function _swbOpenedSection({ swbOpened }: OpenedContainers): Markup {
  if (!swbOpened || !Object.keys(swbOpened.opened).length) return NOTHING;
  // The chests of all these bosses share the colour of the first boss in the list.
  const [{ color }] = SKILL_BOSSES;
  return lootGroup(
    tOff("Gathering Boss Chests Opened"),
    color,
    bossChests(swbOpened.opened, _swbChestOrder, color, swbOpened, _worldPetAccent),
  );
}

// ---- what pets found

const PET_COLOUR = "#a78bfa";
/**
 * Looked up by the item that an event drops; if two events drop the same one, the later colour
 * stays.
 */
export const CURRENCY_COLOURS: ReadonlyMap<string, string> = new Map(
  Object.values(EVENTS).map((event) => [event.dropItem, event.color]),
);

function petGroup(pet: string, { icon: picture, verb, items, rarities, gold }: PetShare): Markup {
  // The verb was stored as it is written in the headings.
  const heading = tSection("Items", (verb || "Gathered") as ReportVerb);
  // Only the values of rarities are used, as each holds its own name, tier and quantity.
  return lootGroup(html`${picture && icon(picture, ICON_SIZE)} ${heading} ${tOff("by")} ${pet}`, PET_COLOUR, [
    ...tierChips(Object.values(rarities)),
    ...counted(items).map(([name, qty]) => itemChip(name, qty, CURRENCY_COLOURS.get(name))),
    goldChip(gold),
  ]);
}

/** One group for every pet that found something. */
export const _petBonusSection = (record: PetShares): Markup =>
  _hasPetBonus(record)
    ? html`${Object.entries(_petBonusBy(record)).map(([pet, share]) => isMap(share) && petGroup(pet, share))}`
    : NOTHING;
