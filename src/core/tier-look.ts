import { type Hole, html, type Markup } from "./markup";
import { getRarityByTier } from "./rarity";
import { getItemDisplay, tRarity } from "./text";
import type { Tier } from "./types";

/** From this tier on names shimmer instead of having one colour. */
export const FIRST_SHIMMERING_TIER = 8;

/** A text in the look of a tier. */
export const inTier = (tier: Tier, text: Hole): Markup =>
  tier >= FIRST_SHIMMERING_TIER ? html`<span class="rarity-text-${tier}">${text}</span>` : inTierColour(tier, text);

/** A text in the one colour of its tier, for lists of all of them. */
export const inTierColour = (tier: Tier, text: Hole): Markup =>
  html`<span class="tier-text" style="color:${getRarityByTier(tier).color}">${text}</span>`;

/** "Rare". */
export const rarityName = (tier: Tier): string => tRarity(getRarityByTier(tier).name);

/** The name of a tier in its look. */
export const tierWord = (tier: Tier): Markup => inTier(tier, rarityName(tier));

/** "Rare Iron Sword". */
export const tierName = (tier: Tier, name: string): string => `${rarityName(tier)} ${getItemDisplay(name)}`;
