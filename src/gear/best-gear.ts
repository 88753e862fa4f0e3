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
import { type CombatStyle, SLOT_IDS, type SlotId, type Tier } from "../core/types";
import { _ammoPickTier, _isLockableAmmo, ammoIsFree } from "./ammo";
import { equipItemSilent, unequipSlotQuiet, weaponStyle, wear, wornGear, wornTier } from "./worn";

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

/** As `best`, for what must be worth something. */
const bestUseful = (all: readonly Candidate[], score: Score): Candidate | undefined =>
  best(all, (item) => score(item.gear) * item.mult, 0);

/** The best of a slot, even if it is worth nothing; of equal ones the better tier, then the first name. */
const bestOfSlot = (all: readonly Candidate[], score: Score): Candidate | undefined =>
  all.toSorted(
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

const power = (style: CombatStyle): Score =>
  style === "melee" ? (gear) => OFFENSE.melee(gear) + lifestealPoints(gear) : OFFENSE[style];
const cover = (style: CombatStyle): Score =>
  style === "magic"
    ? (gear) => (gear.magic ?? 0) * 2 + (gear.def ?? 0)
    : (gear) => (gear.def ?? 0) + (gear.str ?? 0) + (gear.atk ?? 0);

const FITS_HANDS: Readonly<Record<CombatStyle, (gear: Equipment) => boolean>> = {
  melee: (gear) => !gear.ranged,
  ranged: (gear) => gear.ranged === true,
  magic: (gear) => gear.slot === "shield" || Boolean(gear.magic),
};

const total = (items: readonly Candidate[], score: Score): number =>
  items.reduce((sum, { gear, mult }) => sum + score(gear) * mult, 0);

/** What the hands should hold: a two-handed weapon where it is worth more than a weapon and an off-hand together. */
function bestHands(all: readonly Candidate[], style: CombatStyle): Candidate[] {
  const usable = all.filter(({ gear }) => FITS_HANDS[style](gear));
  const weapons = usable.filter(({ gear }) => gear.slot === "weapon");
  const [twoHand, oneHand] = [true, false].map((both) =>
    bestUseful(
      weapons.filter(({ gear }) => Boolean(gear.twoHand) === both),
      power(style),
    ),
  );
  const offHand = bestUseful(
    usable.filter(({ gear }) => gear.slot === "shield"),
    cover(style),
  );
  // A shield alone is no melee gear; a tome alone still serves magic.
  const pair = oneHand || style === "magic" ? [oneHand, offHand].filter((item) => item !== undefined) : [];
  const score = weighted(style);
  return twoHand && (!pair.length || total([twoHand], score) > total(pair, score)) ? [twoHand] : pair;
}

function wearMelee(held: readonly Candidate[]): void {
  bestHands(held, "melee").forEach(put);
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
    ? arrows.toSorted((a, b) => (a.gear.rngBonus ?? 0) - (b.gear.rngBonus ?? 0) || pick(a) - pick(b))[0]
    : bestOfSlot(arrows, (gear) => gear.rngBonus ?? 0);
  if (chosen) equipItemSilent(chosen.name, pick(chosen));
}

function wearRanged(held: readonly Candidate[]): void {
  bestHands(held, "ranged").forEach(put);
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
  bestHands(held, "magic").forEach(put);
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
    const [ring] = rings.toSorted((a, b) => score(b.gear) * b.mult - score(a.gear) * a.mult || b.tier - a.tier);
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

// ---- better gear that lies in the bag

/** What the player could wear instead, by the measure that also chooses the best. */
interface Better {
  name: string;
  tier: Tier;
  /** By how much it beats what is worn. */
  gain: number;
}

export type BetterGear = Partial<Record<SlotId, Better>>;

/** For each slot, the best of the bag where it beats what is worn. */
export const betterHeld = (): BetterGear => betterOf(gearHeld());

/** Which of these items would help most if the player made one. */
export function bestToMake(names: readonly string[]): string | null {
  const made = names.flatMap((name) =>
    EQUIPMENT[name] ? Object.values(betterOf([candidate(name, EQUIPMENT[name], 1)])) : [],
  );
  return made.toSorted((a, b) => b.gain - a.gain)[0]?.name ?? null;
}

const wornInHands = (): Candidate[] =>
  (["weapon", "shield"] as const).flatMap((slot) => {
    const [name, gear] = [game.equip[slot], wornGear(slot)];
    return name && gear ? [candidate(name, gear, wornTier(slot))] : [];
  });

/** What the player feels of a piece in a tier: stats count whole points. */
function felt({ atk, str, def, rng, magic, lifesteal = 0 }: Equipment, tier: Tier): string {
  const { mult } = getRarityByTier(tier);
  return [...[atk, str, def, rng, magic].map((stat = 0) => Math.floor(stat * mult)), lifesteal * mult].join();
}

function betterOf(all: readonly Candidate[]): BetterGear {
  const style = weaponStyle();
  const score = weighted(style);
  const held = all.filter(({ gear }) => style !== "melee" || !gear.ranged);
  const found: BetterGear = {};
  const worth = (slot: SlotId): number => {
    const worn = wornGear(slot);
    return worn ? score(worn) * getRarityByTier(wornTier(slot)).mult : 0;
  };
  const compare = (slot: SlotId, kind = slot): void => {
    const rivals = held.filter(({ gear }) => gear.slot === kind);
    const better = best(rivals, ({ gear, mult }) => score(gear) * mult, worth(slot));
    if (!better) return;
    const { name, tier, gear, mult } = better;
    found[slot] = { name, tier, gain: score(gear) * mult - worth(slot) };
  };
  for (const slot of ARMOUR) compare(slot);
  compare(worth("ring1") <= worth("ring2") ? "ring1" : "ring2", "ring1");
  const worn = wornInHands();
  const hands = bestHands([...worn, ...held], style);
  const gain = total(hands, score) - total(worn, score);
  for (const item of hands)
    if (!worn.includes(item)) found[item.gear.slot] = { name: item.name, tier: item.tier, gain };
  for (const slot of SLOT_IDS) {
    const [gear, better] = [wornGear(slot), found[slot]];
    if (gear && better?.name === game.equip[slot] && felt(gear, better.tier) === felt(gear, wornTier(slot)))
      delete found[slot];
  }
  return found;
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
