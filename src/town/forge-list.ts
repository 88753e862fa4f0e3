import { EQUIPMENT } from "../content/equipment";
import { TOOL_NAMES } from "../content/tools";
import { game } from "../core/game";
import { countOfTier } from "../core/holdings";
import { remembered } from "../core/lookup";
import { TOP_TIER } from "../core/rarity";
import { isOn } from "../core/switches";
import type { Tier } from "../core/types";
import { ALL_STYLES, servesSkills } from "../gear/gear-style";
import { _museumPieceCmp } from "../gear/order";
import { toolNamed } from "../gear/tools";
import { canForge, forgeMaterial, fusionsOf } from "./forge";
import { FORGE_STYLES, type ForgeStyle, showsForgeStyle } from "./forge-styles";

/** Parts of the list, in the order of their buttons. What fits none shows only among all. */
export const SLOT_GROUPS = [
  "weapons",
  "shields",
  "helmets",
  "body",
  "legs",
  "boots",
  "gloves",
  "capes",
  "rings",
  "amulets",
  "relics",
  "skilling",
  "tools",
] as const;
export type SlotGroup = (typeof SLOT_GROUPS)[number] | "other";

export interface ForgeEntry {
  name: string;
  materialTier: number;
}

// ---- what an item is

/** Belongs to ranged gear, although no stat tells. */
const RANGED_CAPE = "Leather Cape";

/** Every style that an item is listed under. */
export function getCombatStyles(name: string): ForgeStyle[] {
  const gear = EQUIPMENT[name];
  if (!gear) return ["melee"];
  if (name === ALL_STYLES) return ["melee", "ranged", "magic"];
  const { magic, magicMult, ranged, rng, rangedMult, quiver, rngBonus, atk, str, meleeMult, sigil } = gear;
  const serves: Record<ForgeStyle, boolean> = {
    melee: !!(atk || str || meleeMult || sigil),
    ranged: !!(ranged || rng || rangedMult || quiver || rngBonus) || name === RANGED_CAPE,
    magic: !!(magic || magicMult),
    skilling: servesSkills(gear),
  };
  const styles = FORGE_STYLES.filter((style) => serves[style]);
  return styles.length ? styles : ["melee"];
}

/** The style by which an item is sorted and compared. */
const mainStyle = remembered((name): ForgeStyle => {
  const styles = name === ALL_STYLES ? [] : getCombatStyles(name);
  return (["magic", "ranged", "melee", "skilling"] as const).find((style) => styles.includes(style)) ?? "melee";
});

const BY_SLOT: Readonly<Record<string, SlotGroup>> = {
  weapon: "weapons",
  shield: "shields",
  helm: "helmets",
  body: "body",
  legs: "legs",
  boots: "boots",
  gloves: "gloves",
  cape: "capes",
  ring1: "rings",
  amulet: "amulets",
  ammo: "weapons",
};

export function getSlotGroup(name: string): SlotGroup {
  const gear = EQUIPMENT[name];
  if (gear?.quiver || gear?.sigil) return "relics";
  if (gear && servesSkills(gear)) return "skilling";
  return (gear && BY_SLOT[gear.slot]) || (TOOL_NAMES.has(name) ? "tools" : "other");
}

// ---- what better things in the bag make needless

/** Material tiers by which held gear must be ahead. A tool is beaten by any that asks for a higher level. */
const GAP = 2;

/** What an item competes in, and how far up it is there. */
function rankOf(name: string, materialTier: number): { kind: string; rank: number } | null {
  if (TOOL_NAMES.has(name)) {
    const found = toolNamed(name);
    return found && { kind: found.skill, rank: found.tool.level };
  }
  const gear = EQUIPMENT[name];
  return gear ? { kind: `${gear.slot} ${mainStyle(name)}`, rank: materialTier } : null;
}

/** The highest rank held, by what items compete in. */
function bestRanks(): Map<string, number> {
  const best = new Map<string, number>();
  for (const name in game.itemRarities) {
    const materialTier = forgeMaterial(name);
    if (materialTier === null || !Object.values(game.itemRarities[name] ?? {}).some((qty) => qty > 0)) continue;
    const place = rankOf(name, materialTier);
    if (place && place.rank > (best.get(place.kind) ?? 0)) best.set(place.kind, place.rank);
  }
  return best;
}

function isEntryDominated({ name, materialTier }: ForgeEntry, best: ReadonlyMap<string, number>): boolean {
  const place = rankOf(name, materialTier);
  return !!place && (best.get(place.kind) ?? 0) >= place.rank + (TOOL_NAMES.has(name) ? 1 : GAP);
}

// ---- the list

function canFuse(name: string): boolean {
  for (let tier: Tier = 1; tier < TOP_TIER; tier++) if (fusionsOf(countOfTier(name, tier), tier)) return true;
  return false;
}

export interface ForgeList {
  /** The best material first. */
  entries: readonly ForgeEntry[];
  /** Left out because the player holds better things. */
  hidden: number;
  /** Whether anything can be fused at all, shown or not. */
  any: boolean;
}

export function readForgeList(): ForgeList {
  const ready = Object.keys(game.itemRarities).flatMap((name): ForgeEntry[] => {
    const materialTier = forgeMaterial(name);
    return materialTier !== null && canForge(name) && canFuse(name) ? [{ name, materialTier }] : [];
  });
  const wanted = ready.filter(({ name }) => TOOL_NAMES.has(name) || getCombatStyles(name).some(showsForgeStyle));
  const best = isOn("hideWeakerForge") ? bestRanks() : new Map<string, number>();
  const entries = wanted
    .filter((entry) => !isEntryDominated(entry, best))
    .map((entry) => ({ ...entry, style: FORGE_STYLES.indexOf(mainStyle(entry.name)) }))
    .sort((a, b) => b.materialTier - a.materialTier || a.style - b.style || _museumPieceCmp(a.name, b.name));
  return { entries, hidden: wanted.length - entries.length, any: ready.length > 0 };
}
