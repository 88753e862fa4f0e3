import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import type { WeeklyBossRecord } from "../core/boss-record";
import { fmt, fmtCount } from "../core/format";
import { countOf } from "../core/holdings";
import { boldIn, html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { getItemDisplay, tMisc } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import type { Counts } from "../core/types";
import { openContainer } from "../items/containers";
import { wbSepLabel } from "../parts/controls";
import { itemLine } from "../parts/item-line";

interface Look {
  colour: string;
  /** Stands for chests of unknown size, in records that didn't tell them apart. */
  chest: string;
  order(chest: string): number;
  pet: string;
  /** Other finds in the colour of the boss. */
  prizes: readonly string[];
  nothing: string;
}

const sum = (counts: Readonly<Counts> = {}): number => Object.values(counts).reduce((all, qty) => all + qty, 0);

const green = (text: string): Markup => html`<span class="text-green">${text}</span>`;

/** A chest that still waits in the bag is opened here, where it was won. */
const opens = (chest: string): Markup | false =>
  countOf(chest) > 0 &&
  html`<button class="btn btn-sm boss-open" ${tap(openContainer, chest)}>${tMisc("Open")}</button>`;

/** What the week's chests have brought so far. */
export function spoilsCard(record: WeeklyBossRecord | null, look: Look): Markup {
  const { colour, chest, order, pet, prizes, nothing } = look;
  const loot = record?.loot;
  const line = (name: string, qty: string): Markup => itemLine(itemIcon(name, 20), getItemDisplay(name), green(qty));
  const prizedLine = (name: string, qty: string, button: Markup | false = false): Markup =>
    itemLine(itemIcon(name, 20), boldIn(colour, getItemDisplay(name)), html`${green(qty)}${button}`);
  /** The chests of a list; `all` may know of more. */
  const chests = (label: string, known: Readonly<Counts> = {}, all = 0, button = opens): Markup[] => {
    const unnamed = Math.max(0, all - sum(known));
    const rows = Object.entries(unnamed ? { ...known, [chest]: (known[chest] ?? 0) + unnamed } : known)
      .filter(([, qty]) => qty > 0)
      .sort(([a], [b]) => order(a) - order(b))
      .map(([name, qty]) => prizedLine(name, `x${fmtCount(qty)}`, button(name)));
    return rows.length ? [wbSepLabel(label), ...rows] : [];
  };
  const tiers = Object.entries(loot?.tiers ?? {})
    .flatMap(([name, counts]) => Object.entries(counts).map(([tier, qty]) => ({ name, tier: Number(tier), qty })))
    .sort((a, b) => b.tier - a.tier);
  const items = Object.entries(loot?.items ?? {}).filter(([name]) => name !== pet);
  const pets = loot?.items[pet];
  const rows = [
    ...chests(tMisc("Chests obtained"), loot?.got, (record?.chestGot ?? 0) - sum(loot?.reward)),
    ...chests(tMisc("Community reward"), loot?.reward),
    ...chests(tMisc("Chests opened"), loot?.opened, loot?.caches, () => false),
    ...(pets ? [wbSepLabel(tMisc("Pet")), prizedLine(pet, `x${pets}`)] : []),
    ...tiers.map(({ name, tier, qty }) =>
      itemLine(itemIcon(name, 20), inTier(tier, tierName(tier, name)), green(`x${fmtCount(qty)}`)),
    ),
    ...items.map(([name, qty]) => (prizes.includes(name) ? prizedLine : line)(name, `x${fmt(qty)}`)),
    ...(loot?.gold ? [itemLine(icon("gold", 20), tMisc("Gold"), green(`+${fmt(loot.gold)}`))] : []),
  ];
  return html`
    <div class="card" style="--accent:${colour}">
      <b>${tMisc("Your spoils this week")}</b>
      ${rows.length ? rows : html`<p class="text-dim">${nothing}</p>`}
    </div>`;
}
