import { TOP_TIER } from "../core/rarity";
import { refreshTab } from "../core/screen";
import type { Tier } from "../core/types";
import { TOP_RANK } from "./gear-market";

/** How the player looks at the Supply Shop; never saved. */
export const market = {
  vaelSupplyMode: "buy" as "buy" | "sell",
  vaelSellTab: "supplies" as "supplies" | "gear",
  /** Gear is listed below this rarity, and up to this rank of material. */
  vaelGearCap: 5 as Tier,
  vaelGearTierCap: 1,
  /** 1 for rising, -1 for falling. */
  vaelGearTierDir: 1,
  vaelGearRarDir: 1,
};

export const LOWEST_CAP = 2;

/** Whoever comes in anew wants to buy, and has the cheapest gear before them. */
export function openMarket(): void {
  market.vaelSupplyMode = "buy";
  market.vaelGearTierCap = 1;
}

const within = (value: number, least: number, most: number): number => Math.min(most, Math.max(least, value));

export function setGearSellCap(step: number): void {
  market.vaelGearCap = within(market.vaelGearCap + step, LOWEST_CAP, TOP_TIER);
  refreshTab("vael");
}

export function setGearTierCap(step: number): void {
  market.vaelGearTierCap = within(market.vaelGearTierCap + step, 1, TOP_RANK);
  refreshTab("vael");
}

/** Turns one of the orders around; rank always goes before rarity. */
export function setGearSort(by: "tier" | "rarity"): void {
  if (by === "tier") market.vaelGearTierDir *= -1;
  else market.vaelGearRarDir *= -1;
  refreshTab("vael");
}
