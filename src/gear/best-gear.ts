import { EQUIPMENT, type Equipment } from "../content/equipment";
import { events } from "../core/events";
import { type AutoEquipWeights, game } from "../core/game";
import { getBestRarityTier, getItemRarityBreakdown } from "../core/holdings";
import { getRarityByTier, grown } from "../core/rarity";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { toggleSwitch } from "../core/switches";
import { tCombatStyle, tN } from "../core/text";
import { mark, notify } from "../core/toasts";
import { type CombatStyle, SLOT_IDS, type Tier } from "../core/types";
import { _ammoPickTier, _isLockableAmmo, ammoIsFree } from "./ammo";
import { equipItemSilent, unequipSlotQuiet, wear } from "./worn";

/** What is open and what was tapped; never saved. */
export const gearChoice = {
  /** The player has let the game choose melee gear; the tutorial waits for it. */
  _tutMeleePressed: false,
  /** The sliders of the weights answer to touch. */
  weightsUnlocked: false,
};

// ---- scores

interface Candidate {
  name: string;
  gear: Equipment;
  tier: Tier;
  /** What its tier makes of its stats. */
  mult: number;
}

type Score = (gear: Equipment) => number;

/** 1 % of lifesteal counts as much as 10 points of a stat. */
const lifestealPoints = (gear: Equipment): number => (gear.lifesteal ?? 0) * 1000;

const OFFENSE: Readonly<Record<CombatStyle, Score>> = {
  melee: (gear) => (gear.atk ?? 0) + (gear.str ?? 0),
  ranged: (gear) => gear.rng ?? 0,
  magic: (gear) => gear.magic ?? 0,
};

const DEFAULT_WEIGHTS: AutoEquipWeights = { offense: 2, defense: 1, lifesteal: 0 };

export const _getAutoEquipWeights = (): AutoEquipWeights => game.autoEquipWeights ?? DEFAULT_WEIGHTS;

/** What an item is worth in a style to a player with these weights. */
function weighted(style: CombatStyle): Score {
  const { offense, defense, lifesteal } = _getAutoEquipWeights();
  return (gear) => OFFENSE[style](gear) * offense + (gear.def ?? 0) * defense + lifestealPoints(gear) * lifesteal;
}

// ---- choosing

const candidate = (name: string, gear: Equipment, tier: Tier): Candidate => ({
  name,
  gear,
  tier,
  mult: getRarityByTier(tier).mult,
});

/** All gear in the bag in its best tier, without ammunition that is kept. */
const gearHeld = (): Candidate[] =>
  [...Object.keys(game.itemRarities), ...Object.keys(game.inv)].flatMap((name) => {
    const gear = EQUIPMENT[name];
    return gear && (!_isLockableAmmo(name) || ammoIsFree(name)) ? [candidate(name, gear, getBestRarityTier(name))] : [];
  });

/** The candidate of the highest value; of equal ones the first. */
function best(all: readonly Candidate[], value: (item: Candidate) => number, above = Number.NEGATIVE_INFINITY) {
  let found: Candidate | undefined;
  let highest = above;
  for (const item of all) {
    const worth = value(item);
    if (worth <= highest) continue;
    found = item;
    highest = worth;
  }
  return found;
}

/** The best of a slot, even if it is worth nothing; of equal ones the better tier, then the first name. */
const bestOfSlot = (all: readonly Candidate[], score: Score): Candidate | undefined =>
  [...all].sort(
    (a, b) => score(b.gear) * b.mult - score(a.gear) * a.mult || b.mult - a.mult || (a.name < b.name ? -1 : 1),
  )[0];

const put = (item: Candidate | undefined): void => {
  if (item) equipItemSilent(item.name, item.tier);
};

const ARMOUR = ["helm", "body", "legs", "boots", "gloves", "cape", "amulet"] as const;

function wearArmour(held: readonly Candidate[], score: Score): void {
  for (const slot of ARMOUR)
    put(
      bestOfSlot(
        held.filter(({ gear }) => gear.slot === slot),
        score,
      ),
    );
}

/** What is asked of things for the hands; a weapon or an off-hand that is worth nothing by it stays in the bag. */
interface HandScores {
  weapon: Score;
  offHand: Score;
}
const HANDS: Readonly<Record<"melee" | "magic", HandScores>> = {
  melee: {
    weapon: (gear) => (gear.ranged ? 0 : OFFENSE.melee(gear) + lifestealPoints(gear)),
    offHand: (gear) => (gear.def ?? 0) + (gear.str ?? 0) + (gear.atk ?? 0),
  },
  magic: { weapon: OFFENSE.magic, offHand: (gear) => (gear.magic ?? 0) * 2 + (gear.def ?? 0) },
};

const total = (items: readonly Candidate[], score: Score): number =>
  items.reduce((sum, { gear, mult }) => sum + score(gear) * mult, 0);

/** Takes a two-handed weapon where it is worth more than a weapon and an off-hand together. */
function fillHands(held: readonly Candidate[], style: "melee" | "magic"): void {
  const bestFor = (fits: (gear: Equipment) => boolean, score: Score): Candidate | undefined =>
    best(
      held.filter(({ gear }) => fits(gear)),
      ({ gear, mult }) => score(gear) * mult,
      0,
    );
  const { weapon, offHand } = HANDS[style];
  const twoHand = bestFor(({ slot, twoHand }) => slot === "weapon" && !!twoHand, weapon);
  const oneHand = bestFor(({ slot, twoHand }) => slot === "weapon" && !twoHand, weapon);
  const shield = bestFor(({ slot }) => slot === "shield", offHand);
  // A shield alone is no melee gear; a tome alone still serves magic.
  const pair = oneHand || style === "magic" ? [oneHand, shield].filter((item) => item !== undefined) : [];
  const score = weighted(style);
  if (twoHand && (!pair.length || total([twoHand], score) > total(pair, score))) put(twoHand);
  else pair.forEach(put);
}

function wearMelee(held: readonly Candidate[]): void {
  fillHands(held, "melee");
  wearArmour(
    held.filter(({ gear }) => !gear.ranged),
    weighted("melee"),
  );
  put(
    best(
      held.filter(({ gear }) => gear.sigil),
      ({ gear, mult }) => grown(gear.meleeMult, gear.meleeScale, mult),
    ),
  );
}

/** The strongest arrows, or the weakest when the player saves the best. */
function wearArrows(held: readonly Candidate[]): void {
  const arrows = held.filter(({ gear }) => gear.slot === "ammo" && gear.rngBonus);
  const worst = game.ammoWorstFirst;
  const pick = ({ name }: Candidate): Tier => _ammoPickTier(name, worst) ?? 1;
  const chosen = worst
    ? arrows.sort((a, b) => (a.gear.rngBonus ?? 0) - (b.gear.rngBonus ?? 0) || pick(a) - pick(b))[0]
    : bestOfSlot(arrows, (gear) => gear.rngBonus ?? 0);
  if (chosen) equipItemSilent(chosen.name, pick(chosen));
}

function wearRanged(held: readonly Candidate[]): void {
  put(
    best(
      held.filter(({ gear }) => gear.slot === "weapon" && gear.ranged),
      ({ gear, mult }) => OFFENSE.ranged(gear) * mult,
    ),
  );
  wearArrows(held);
  wearArmour(held, weighted("ranged"));
  put(
    best(
      held.filter(({ gear }) => gear.quiver),
      ({ gear, mult }) => grown(gear.rangedMult, gear.rangedScale, mult),
    ),
  );
}

/** The best rune, unless a spell beats it. */
function wearSpell(held: readonly Candidate[]): void {
  const magic = held.filter(({ gear }) => gear.slot === "ammo" && gear.magicMult);
  const effect = ({ gear, mult }: Candidate): number => grown(gear.magicMult, gear.magicScale, mult);
  const rune = best(
    magic.filter(({ gear }) => gear.infinite),
    effect,
  );
  const spells = magic.filter(({ gear }) => !gear.infinite);
  const power = ({ gear }: Candidate): number => gear.magicMult ?? 0;
  if (game.alwaysBestRune) {
    put(rune ?? best(spells, (spell) => (game.ammoWorstFirst ? -power(spell) : power(spell))));
    return;
  }
  const stronger = game.ammoWorstFirst && rune ? undefined : best(spells, power, rune ? effect(rune) : 0);
  put(stronger ?? rune);
}

function wearMagic(held: readonly Candidate[]): void {
  fillHands(held, "magic");
  wearSpell(held);
  wearArmour(held, weighted("magic"));
}

/** Fills both ring slots with the best rings held, tier by tier. */
function equipBestRings(style: CombatStyle): void {
  const score = weighted(style);
  for (const slot of ["ring1", "ring2"] as const) {
    const rings = Object.keys(game.itemRarities).flatMap((name) => {
      const gear = EQUIPMENT[name];
      return gear?.slot === "ring1" ? getItemRarityBreakdown(name).map(({ tier }) => candidate(name, gear, tier)) : [];
    });
    const [ring] = rings.sort((a, b) => score(b.gear) * b.mult - score(a.gear) * a.mult || b.tier - a.tier);
    if (ring) wear(slot, ring.name, ring.tier);
  }
}

const CHOICES: Readonly<Record<CombatStyle, (held: readonly Candidate[]) => void>> = {
  melee: wearMelee,
  ranged: wearRanged,
  magic: wearMagic,
};

/** Dresses the player for a style in the best gear of the bag. */
export function equipBestGear(style: CombatStyle): void {
  game.combatStyle = style;
  if (style === "melee") gearChoice._tutMeleePressed = true;
  for (const slot of SLOT_IDS) if (slot !== "pet") unequipSlotQuiet(slot);
  CHOICES[style](gearHeld());
  equipBestRings(style);
  events.productionBonusChanged.emit();
  saveGame();
  render();
  notify(tN("Equipped best {0} gear!", mark(tCombatStyle(style))), "success");
}

// ---- the settings

/** Stores one weight. The screen that holds the slider changes its figures itself. */
export function updateAutoEquipWeight(key: keyof AutoEquipWeights, value: string): void {
  game.autoEquipWeights = { ..._getAutoEquipWeights(), [key]: Number.parseFloat(value) || 0 };
}

export function resetAutoEquipWeights(): void {
  game.autoEquipWeights = { ...DEFAULT_WEIGHTS };
  saveGame();
  render();
}

export const toggleAutoEquipAdvanced = (): void => toggleSwitch("autoEquipAdvancedOpen");

export function toggleWeightsLock(): void {
  gearChoice.weightsUnlocked = !gearChoice.weightsUnlocked;
  render();
}
