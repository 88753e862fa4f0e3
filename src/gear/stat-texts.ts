import type { Equipment } from "../content/equipment";
import { TREASURE_FINDS } from "../content/treasures";
import { STAT_COLOR } from "../core/format";
import { getRarityByTier, grown } from "../core/rarity";
import { _fill, type GearRow, getItemDisplay, tAmount, tGearRow, tMisc, tSkill } from "../core/text";
import { isGathering, type SkillId, type Tier } from "../core/types";

/* What a piece of gear gives at a tier, in words: as lines of a window and, shorter, as parts of one line. */

const CHANCE_LABELS = {
  woodcutting: "Bird Nest Chance",
  fishing: "Underwater Chest Chance",
  mining: "Gem Bag Chance",
} as const;

const treasureChanceLabel = (skill: SkillId): string =>
  tMisc(isGathering(skill) ? CHANCE_LABELS[skill] : "Treasure Find");

export const treasureChipLabel = (skill: SkillId): string =>
  isGathering(skill) ? getItemDisplay(TREASURE_FINDS[skill].item) : tMisc("Treasure");

type Amount = { [K in keyof Equipment]-?: NonNullable<Equipment[K]> extends number ? K : never }[keyof Equipment];

/** Works a field out at a tier's multiplier; `scale` is the field that says what each step of it adds. */
type Form = (value: number, mult: number, scale: number) => string;

const points: Form = (value, mult) => `+${Math.floor(value * mult)}`;
const factor: Form = (value, mult, scale) => `${grown(value, scale, mult).toFixed(2)}×`;
const bonus: Form = (value, mult, scale) => `+${(grown(value, scale, mult) * 100).toFixed(1)}%`;

interface Stat {
  field: Amount;
  scale?: Amount;
  form: Form;
  label: string | ((gear: Equipment) => string);
  short: (value: string, gear: Equipment) => string;
  colour: string;
  /** The short form has the colour too. */
  tinted?: true;
}

const { atk, str, def, rng, mag, gather, prod, skillxp, lifesteal } = STAT_COLOR;
const skillOf = ({ skillOf: skill }: Equipment): string => (skill ? tSkill(skill) : "");

// biome-ignore format: a table
const STATS: readonly Stat[] = [
  { field: "atk", form: points, label: "Attack", short: (v) => `ATK ${v}`, colour: atk },
  { field: "str", form: points, label: "Strength", short: (v) => `STR ${v}`, colour: str },
  { field: "def", form: points, label: "Defense", short: (v) => `DEF ${v}`, colour: def },
  { field: "rng", form: points, label: "Ranged", short: (v) => `RNG ${v}`, colour: rng },
  { field: "rngBonus", form: points, label: "Rng Bonus", short: (v) => `${v} rng`, colour: rng },
  { field: "magic", form: points, label: "Magic", short: (v) => `MAG ${v}`, colour: mag },
  { field: "magicMult", scale: "magicScale", form: factor, label: "Magic Mult", short: (v) => tAmount(v, tMisc("dmg")), colour: mag },
  { field: "rangedMult", scale: "rangedScale", form: factor, label: "Ranged Mult", short: (v) => tAmount(v, tMisc("dmg")), colour: rng },
  { field: "meleeMult", scale: "meleeScale", form: factor, label: "Melee Mult", short: (v) => tAmount(v, tMisc("dmg")), colour: atk },
  { field: "minHit", form: (v) => `+${Math.round(v * 100)}%`, label: "Min Hit", short: (v) => `${v}min`, colour: atk },
  { field: "drPenalty", form: (v) => `-${Number((v * 100).toFixed(1))}%`, label: "Dmg Reduction", short: (v) => `${v} DR`, colour: "var(--red)" },
  { field: "gathSpeed", scale: "gathScale", form: bonus, label: "Gathering Speed", short: (v) => tAmount(v, tMisc("Gather")), colour: gather, tinted: true },
  { field: "skillSpeed", scale: "skillScale", form: bonus, label: (gear) => _fill(tMisc("{0} Speed"), skillOf(gear)), short: (v, gear) => tAmount(v, skillOf(gear)), colour: gather, tinted: true },
  { field: "treasureFind", scale: "treasureScale", form: bonus, label: ({ skillOf: skill }) => (skill ? treasureChanceLabel(skill) : "Treasure Find"), short: (v, { skillOf: skill }) => tAmount(v, skill ? treasureChipLabel(skill) : tMisc("Treasure")), colour: gather, tinted: true },
  { field: "prodSpeed", scale: "prodScale", form: bonus, label: "Production Speed", short: (v) => tAmount(v, tMisc("Prod")), colour: prod, tinted: true },
  { field: "skillXp", scale: "skillXpScale", form: bonus, label: "All Skilling XP", short: (v) => _fill(tMisc("+{0}% Skill XP"), v.slice(1, -1)), colour: skillxp, tinted: true },
  { field: "lifesteal", form: (v) => `${(v * 100).toFixed(1)}%`, label: "Lifesteal", short: (v) => `${v}LS`, colour: lifesteal },
];

interface Shown {
  stat: Stat;
  value: string;
}

function statsOf(gear: Equipment, tier: Tier): Shown[] {
  const { mult } = getRarityByTier(tier);
  return STATS.flatMap((stat) => {
    const value = gear[stat.field];
    return value ? [{ stat, value: stat.form(value, mult, (stat.scale && gear[stat.scale]) ?? 0) }] : [];
  });
}

/** The lines of a window about an item, in the player's language. A line without a colour is a plain fact. */
export function gearRows(gear: Equipment, tier: Tier): GearRow[] {
  const rows = statsOf(gear, tier).flatMap(({ stat, value }): GearRow[] => {
    const label = typeof stat.label === "string" ? stat.label : stat.label(gear);
    const row: GearRow = [label, value, stat.colour];
    return stat.field === "magicMult" && gear.infinite ? [row, ["Type", "Infinite", ""]] : [row];
  });
  if (gear.twoHand) rows.push(["Type", "Two-Handed", ""]);
  return rows.map(tGearRow);
}

const isMinHit = ({ stat }: Shown): number => Number(stat.field === "minHit");

/** The same in a few signs each; the least of a hit comes last. */
export const gearTags = (gear: Equipment, tier: Tier): { text: string; colour?: string }[] =>
  statsOf(gear, tier)
    .sort((a, b) => isMinHit(a) - isMinHit(b))
    .map(({ stat, value }) => ({ text: stat.short(value, gear), ...(stat.tinted && { colour: stat.colour }) }));
