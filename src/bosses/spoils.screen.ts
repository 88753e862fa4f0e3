import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import type { WeeklyBossRecord } from "../core/boss-record";
import { fmt, fmtCount } from "../core/format";
import { boldIn, html, type Markup } from "../core/markup";
import { getItemDisplay, tMisc } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import type { Counts } from "../core/types";
import { wbSepLabel } from "../parts/controls";
import { itemLine } from "../parts/item-line";

interface Look {
  colour: string;
  /** Stands for chests of unknown size, in records that didn't tell them apart. */
  chest: string;
  order(chest: string): number;
  /** A pet that stands before the other finds. */
  pet?: string;
  /** A find in the colour of the boss. */
  prize?: string;
  nothing: string;
}

const sum = (counts: Readonly<Counts> = {}): number => Object.values(counts).reduce((all, qty) => all + qty, 0);

const green = (text: string): Markup => html`<span class="text-green">${text}</span>`;

/** What the week's chests have brought so far. */
export function spoilsCard(record: WeeklyBossRecord | null, look: Look): Markup {
  const { colour, chest, order, pet, prize, nothing } = look;
  const loot = record?.loot;
  const line = (name: string, qty: string): Markup => itemLine(itemIcon(name, 20), getItemDisplay(name), green(qty));
  const prizedLine = (name: string, qty: string): Markup =>
    itemLine(itemIcon(name, 20), boldIn(colour, getItemDisplay(name)), green(qty));
  /** The chests of a list; `all` may know of more. */
  const chests = (label: string, known: Readonly<Counts> = {}, all = 0): Markup[] => {
    const unnamed = Math.max(0, all - sum(known));
    const rows = Object.entries(unnamed ? { ...known, [chest]: (known[chest] ?? 0) + unnamed } : known)
      .filter(([, qty]) => qty > 0)
      .sort(([a], [b]) => order(a) - order(b))
      .map(([name, qty]) => prizedLine(name, `x${fmtCount(qty)}`));
    return rows.length ? [wbSepLabel(label), ...rows] : [];
  };
  const tiers = Object.entries(loot?.tiers ?? {})
    .flatMap(([name, counts]) => Object.entries(counts).map(([tier, qty]) => ({ name, tier: Number(tier), qty })))
    .sort((a, b) => b.tier - a.tier);
  const items = Object.entries(loot?.items ?? {}).filter(([name]) => name !== pet);
  const pets = pet && loot?.items[pet];
  const finds = [
    ...tiers.map(({ name, tier, qty }) =>
      itemLine(itemIcon(name, 20), inTier(tier, tierName(tier, name)), green(`x${fmtCount(qty)}`)),
    ),
    ...items.map(([name, qty]) => (name === prize ? prizedLine : line)(name, `x${fmt(qty)}`)),
  ];
  const rows = [
    ...chests(tMisc("Chests obtained"), loot?.got, (record?.chestGot ?? 0) - sum(loot?.reward)),
    ...chests(tMisc("Community reward"), loot?.reward),
    ...chests(tMisc("Chests opened"), loot?.opened, loot?.caches),
    ...(pets ? [wbSepLabel(tMisc("Pet")), prizedLine(pet, `x${pets}`)] : []),
    ...(finds.length ? [html`<div class="boss-finds">${finds}</div>`] : []),
    ...(loot?.gold ? [itemLine(icon("gold", 20), tMisc("Gold"), green(`+${fmt(loot.gold)}`))] : []),
  ];
  return html`
    <div class="card" style="--accent:${colour}">
      <b>${tMisc("Your spoils this week")}</b>
      ${rows.length ? rows : html`<p class="text-dim">${nothing}</p>`}
    </div>`;
}
