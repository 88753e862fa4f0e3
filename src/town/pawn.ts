import { EQUIPMENT } from "../content/equipment";
import { PAWN_SPECIAL, PAWN_TIERS, type PawnInfo } from "../content/pawn";
import { remembered } from "../core/lookup";

const materials = Object.entries(PAWN_TIERS).sort(([a], [b]) => b.length - a.length);

/** The longest word wins: a Frost Dragon Hat is not of frost. */
function ofMaterial(name: string): PawnInfo | null {
  const lower = name.toLowerCase();
  return materials.find(([word]) => lower.startsWith(word))?.[1] ?? null;
}

function appraise(name: string): PawnInfo | null {
  const gear = EQUIPMENT[name];
  if (!gear || gear.rngBonus || (gear.slot === "ammo" && gear.magicMult && !gear.rune)) return null;
  return PAWN_SPECIAL[name] ?? ofMaterial(name);
}

/** What a piece of gear is to the town, or null for what it doesn't buy as gear. */
export const getPawnInfo = remembered(appraise);
