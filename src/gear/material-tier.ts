import { FORGE_MATERIAL_TIER } from "../content/material-tiers";

const words = Object.keys(FORGE_MATERIAL_TIER);
const known = new Map<string, number | null>();

function lookUp(name: string): number | null {
  const exact = FORGE_MATERIAL_TIER[name];
  if (exact !== undefined) return exact;
  const word = words.find((start) => name.startsWith(`${start} `));
  return word === undefined ? null : (FORGE_MATERIAL_TIER[word] ?? null);
}

/** The material tier of gear and tools, 1 to 10, or null for what has none. */
export function getItemMaterialTier(name: string): number | null {
  let tier = known.get(name);
  if (tier === undefined) {
    tier = lookUp(name);
    known.set(name, tier);
  }
  return tier;
}
