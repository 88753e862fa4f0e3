import { FORGE_MATERIAL_TIER } from "../content/material-tiers";
import { remembered } from "../core/lookup";

const words = Object.keys(FORGE_MATERIAL_TIER);

function findTier(name: string): number | null {
  const exact = FORGE_MATERIAL_TIER[name];
  if (exact !== undefined) return exact;
  const word = words.find((start) => name.startsWith(`${start} `));
  return word === undefined ? null : (FORGE_MATERIAL_TIER[word] ?? null);
}

/** The material tier of gear and tools, 1 to 10, or null for what has none. */
export const getItemMaterialTier = remembered(findTier);
