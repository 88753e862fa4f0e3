/*
 * Words each chest size as a row: the damage that earns it, the chest, and the lowest rarity of
 * the gear inside. Both lists walk a table of sizes, and the index in that table ties range, chest
 * and gear together.
 */
import { ASHLYN_CHEST_SIZES, CHEST_BANDS } from "../content/containers";
import { type SkillBoss, WORLD_BOSS } from "../content/weekly-bosses";
import { fmt } from "../core/format";
import { boldIn, html, type Markup } from "../core/markup";
import { _fill, getItemDisplay, tLabel, tMisc } from "../core/text";
import { inTier, rarityName, tierWord } from "../core/tier-look";
import type { Tier } from "../core/types";
import { SKILL_BOSS_CHESTS } from "../world/chests";

/* Which chest a damage earns, and how good the gear in it is at least. */

export const _hlRarity = (tier: Tier): Markup => html`<b>${tierWord(tier)}</b>`;

/**
 * The bound is exclusive: in `chest-rolls.ts` a damage equal to `upTo` already reaches the next
 * size.
 */
interface Band {
  upTo: number;
}

/** The damage that earns a size: "650K to 1.2M damage". The last one has no upper end. */
export function damageBand(bands: readonly Band[], size: number, text: (key: string) => string): string {
  // A size begins where the one below it ends: with bounds of 650K and 1.2M, size 1 runs from the
  // first to the second. Size 0 has no lower neighbour, so its low falls back on 0, which its
  // wording leaves out.
  const low = fmt(bands[size - 1]?.upTo ?? 0);
  const high = fmt(bands[size]?.upTo ?? 0);
  if (size === 0) return _fill(text("under {0} damage"), high);
  return size < bands.length - 1 ? _fill(text("{0} to {1} damage"), low, high) : _fill(text("{0} damage and up"), low);
}

const line = (colour: string, chest: string, band: string, gear: Markup): Markup => html`
  <div class="chest-line">${boldIn(colour, tLabel(getItemDisplay(chest)))}${band}<div>${gear}</div></div>`;

const orBetter = (tier: Tier): Markup => html`<b>${inTier(tier, `${rarityName(tier)}+`)}</b>`;

export const wbSizeLines = (): Markup[] =>
  ASHLYN_CHEST_SIZES.map(({ name, minRarity }, size) =>
    line(
      WORLD_BOSS.color,
      name,
      damageBand(ASHLYN_CHEST_SIZES, size, tMisc),
      html`${tLabel(tMisc("Ashlyn's set:"))}${orBetter(minRarity)}`,
    ),
  );

/**
 * One index reads the bands, the chests and the tools, so all three must keep the same order.
 */
export const swbBandLines = ({ id, color, tools }: SkillBoss): Markup[] =>
  CHEST_BANDS.map(({ toolMin }, band) =>
    line(
      color,
      SKILL_BOSS_CHESTS[id][band] ?? "",
      damageBand(CHEST_BANDS, band, tMisc),
      html`${boldIn(color, getItemDisplay(tools[band] ?? ""))} ${orBetter(toolMin)}`,
    ),
  );
