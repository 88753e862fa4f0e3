import { EQUIPMENT, type Equipment } from "../content/equipment";
import { game } from "../core/game";
import { countOf, countOfTier, itemHasRarity, takeItem, takeTiered } from "../core/holdings";
import { renderPreserveScroll } from "../core/keep-place";
import { RARITIES, TOP_TIER } from "../core/rarity";
import { saveGame } from "../core/save";
import { _fill, getItemDisplay, tMisc, tN } from "../core/text";
import { tierName } from "../core/tier-look";
import { mark, notify, tierMark } from "../core/toasts";
import type { CombatStyle, Tier } from "../core/types";
import {
  _ejectSigilForWeapon,
  emptySlot,
  equipItemSilent,
  isUsingMagic,
  isUsingRanged,
  unequipSlotQuiet,
  wornGear,
  wornTier,
} from "./worn";

/*
 * Arrows have tiers, and the slot holds a real one. Spells have none; the slot names the spell and every shot takes one
 * from the bag. Runes are never used up. What the player marks as kept is left alone by everything automatic.
 */

// ---- kept ammunition

/** Arrows and spells: what a fight uses up. */
export function _isLockableAmmo(name: string): boolean {
  const gear = EQUIPMENT[name];
  return gear?.slot === "ammo" && !gear.infinite && !gear.sigil && !!(gear.rngBonus || gear.magicMult);
}

export const _isKeptAmmo = (name: string): boolean => game.keptAmmo.includes(name);

export const _isKeptAmmoTier = (name: string, tier: Tier): boolean =>
  _isKeptAmmo(name) || !!game.keptAmmoTiers[name]?.includes(tier);

/** The tiers of an item that may be used: the worst of them, or else the best. */
export function _ammoPickTier(name: string, worst: boolean): Tier | null {
  if (!game.itemRarities[name] || _isKeptAmmo(name)) return null;
  const kept = game.keptAmmoTiers[name];
  for (let i = 1; i <= TOP_TIER; i++) {
    const tier = worst ? i : TOP_TIER + 1 - i;
    if (countOfTier(name, tier) > 0 && !kept?.includes(tier)) return tier;
  }
  return null;
}

function heldTiers(name: string): Tier[] {
  return RARITIES.map(({ tier }) => tier).filter((tier) => countOfTier(name, tier) > 0);
}

/** Whether anything of an item may be used automatically. */
export const ammoIsFree = (name: string): boolean =>
  itemHasRarity(name) ? _ammoPickTier(name, false) !== null : countOf(name) > 0 && !_isKeptAmmoTier(name, 1);

function keepTiers(name: string, tiers: Tier[]): void {
  if (tiers.length) game.keptAmmoTiers[name] = tiers;
  else delete game.keptAmmoTiers[name];
}

const dropWholeMark = (name: string): void => {
  game.keptAmmo = game.keptAmmo.filter((kept) => kept !== name);
};

export function toggleKeptAmmo(name: string): void {
  if (_isKeptAmmo(name)) dropWholeMark(name);
  else {
    game.keptAmmo.push(name);
    delete game.keptAmmoTiers[name];
    if (game.equip.ammo === name) _ammoOffKept();
  }
  saveGame();
  renderPreserveScroll();
}

export function toggleKeptAmmoTier(name: string, tier: Tier): void {
  const kept = game.keptAmmoTiers[name] ?? [];
  if (_isKeptAmmo(name)) {
    dropWholeMark(name);
    keepTiers(
      name,
      heldTiers(name).filter((held) => held !== tier),
    );
  } else keepTiers(name, kept.includes(tier) ? kept.filter((other) => other !== tier) : [...kept, tier]);
  if (game.equip.ammo === name && _isKeptAmmoTier(name, wornTier("ammo"))) _ammoOffKept();
  saveGame();
  renderPreserveScroll();
}

/** A tier that is new to the bag is kept too when the player keeps worse ones. */
export function _keepNewAmmoTier(name: string, tier: Tier): void {
  const kept = game.keptAmmoTiers[name];
  if (!kept?.length || kept.includes(tier) || _isKeptAmmo(name) || !_isLockableAmmo(name)) return;
  if (Math.min(...kept) <= tier) kept.push(tier);
}

/** Who puts kept ammunition on by hand wants to use it. */
export function _unkeepOnEquip(name: string, tier: Tier = 1): void {
  if (!_isKeptAmmoTier(name, tier)) return;
  const kept = _isKeptAmmo(name) ? heldTiers(name) : (game.keptAmmoTiers[name] ?? []);
  dropWholeMark(name);
  keepTiers(
    name,
    kept.filter((other) => other !== tier),
  );
  const label = itemHasRarity(name) ? tierMark(tierName(tier, name), tier) : mark(getItemDisplay(name));
  notify(tN("{0}: no longer kept", label), "info");
}

/** What the items tab says beside an item of which some is kept. */
export function _keptAmmoNote(name: string): string {
  if (!_isLockableAmmo(name)) return "";
  if (_isKeptAmmo(name)) return tMisc("Kept");
  const kept = (game.keptAmmoTiers[name] ?? []).filter((tier) => countOfTier(name, tier) > 0).length;
  return kept ? _fill(tMisc("{0} kept"), kept) : "";
}

// ---- what comes next

const isArrow = (gear: Equipment | undefined): boolean => !!gear?.rngBonus;

interface Pick {
  name: string;
  tier: Tier;
}

/** The strongest arrows of all that may be used, or the weakest when the player saves the best. */
function nextArrows(): Pick | null {
  const worst = game.ammoWorstFirst;
  const sign = worst ? -1 : 1;
  let best: Pick | null = null;
  let bestBonus = 0;
  for (const name in game.itemRarities) {
    const bonus = EQUIPMENT[name]?.rngBonus;
    const tier = bonus ? _ammoPickTier(name, worst) : null;
    if (!bonus || tier === null) continue;
    if (best && ((bonus - bestBonus) * sign || (tier - best.tier) * sign) <= 0) continue;
    best = { name, tier };
    bestBonus = bonus;
  }
  return best;
}

/** The strongest rune that the player has learned to use. */
function bestRune(): string | null {
  let best: string | null = null;
  let bestMult = 0;
  for (const name of game.unlockedRunes) {
    const mult = EQUIPMENT[name]?.magicMult ?? 0;
    if (mult <= bestMult) continue;
    best = name;
    bestMult = mult;
  }
  return best;
}

/** As `nextArrows`, of the spells that beat a rune. */
function nextSpell(rune: string | null): string | null {
  const bar = (rune && EQUIPMENT[rune]?.magicMult) || 0;
  const sign = game.ammoWorstFirst ? -1 : 1;
  let best: string | null = null;
  let bestMult = 0;
  for (const name in game.inv) {
    const gear = EQUIPMENT[name];
    const mult = gear?.magicMult ?? 0;
    if (gear?.infinite || mult <= bar || !ammoIsFree(name)) continue;
    if (best && (mult - bestMult) * sign <= 0) continue;
    best = name;
    bestMult = mult;
  }
  return best;
}

function point({ name, tier }: Pick): void {
  game.equip.ammo = name;
  game.equippedRarity.ammo = tier;
}

function _slotRune(name: string): void {
  point({ name, tier: 1 });
  takeItem(name);
}

/** Points the slot at the next spell, or else at the best rune. False when there is neither. */
function switchSpell(): boolean {
  const rune = bestRune();
  const spell = nextSpell(rune);
  if (spell) point({ name: spell, tier: 1 });
  else if (rune) _slotRune(rune);
  return !!(spell ?? rune);
}

/** Points the slot at the next ammunition of a style; nothing is taken from the bag. False leaves the slot empty. */
function _ammoSwitch(usingRanged: boolean, usingMagic: boolean): boolean {
  if (usingRanged) {
    const arrows = nextArrows();
    if (arrows) {
      point(arrows);
      return true;
    }
  } else if (usingMagic && (switchSpell() || wornGear("ammo")?.infinite)) return true;
  emptySlot("ammo");
  return false;
}

/** Takes ammunition off that must not be used, and puts on the next that may. */
function _ammoOffKept(): void {
  unequipSlotQuiet("ammo");
  const ranged = isUsingRanged();
  const magic = isUsingMagic();
  if ((!ranged && !magic) || !_ammoSwitch(ranged, magic)) return;
  const next = game.equip.ammo;
  if (!next || EQUIPMENT[next]?.infinite) return;
  const tier = wornTier("ammo");
  emptySlot("ammo");
  equipItemSilent(next, tier);
}

/** How many shots a style has before it must stop; Infinity with a rune. */
export function shotsHeld(style: "ranged" | "magic"): number {
  if (wornGear("ammo")?.infinite || (style === "magic" && bestRune())) return Number.POSITIVE_INFINITY;
  let shots = 0;
  for (const name of new Set([...Object.keys(game.inv), ...Object.keys(game.itemRarities)])) {
    const gear = EQUIPMENT[name];
    if (!_isLockableAmmo(name) || !(style === "magic" ? gear?.magicMult : gear?.rngBonus)) continue;
    if (!_isKeptAmmoTier(name, 1)) shots += countOf(name);
    for (const tier of heldTiers(name)) if (!_isKeptAmmoTier(name, tier)) shots += countOfTier(name, tier);
  }
  return shots;
}

// ---- shooting

type AmmoTrouble = "No arrows equipped!" | "Out of arrows!" | "No spell equipped!" | "Out of spells!";

/** Spends the arrow in the slot and puts in the next one. Without a next one there is no shot. */
function spendArrow(): AmmoTrouble | null {
  const arrow = game.equip.ammo;
  if (!arrow) return "No arrows equipped!";
  const tier = _ammoPickTier(arrow, game.ammoWorstFirst);
  const next = tier === null ? nextArrows() : { name: arrow, tier };
  if (!next) {
    emptySlot("ammo");
    return "Out of arrows!";
  }
  point(next);
  takeTiered(next.name, next.tier);
  return null;
}

function spendSpell(): AmmoTrouble | null {
  const spell = game.equip.ammo;
  if (!spell) return "No spell equipped!";
  if (EQUIPMENT[spell]?.infinite) return null;
  takeItem(spell);
  if (ammoIsFree(spell)) return null;
  emptySlot("ammo");
  return switchSpell() ? null : "Out of spells!";
}

/** Takes off what the weapon can't fire or the player keeps, and puts on the next that will do. */
function tidySlot(ranged: boolean): void {
  _ejectSigilForWeapon({ ranged: true });
  const slotted = game.equip.ammo;
  if (!slotted) return;
  const gear = EQUIPMENT[slotted];
  const fits = ranged ? isArrow(gear) : !!gear?.magicMult;
  if (!fits || _isKeptAmmoTier(slotted, wornTier("ammo"))) _ammoOffKept();
}

/** Why a fight in this style would be over before the first blow; null when it wouldn't. */
export function ammoTrouble(style: CombatStyle): AmmoTrouble | null {
  if (style === "melee") return null;
  const ranged = style === "ranged";
  tidySlot(ranged);
  if (!game.equip.ammo) return ranged ? "No arrows equipped!" : "No spell equipped!";
  return shotsHeld(style) ? null : ranged ? "Out of arrows!" : "Out of spells!";
}

/** Pays for one shot or spell. What it returns is why there can be none; a melee weapon needs nothing. */
export function spendAmmo(ranged: boolean, magic: boolean): AmmoTrouble | null {
  if (!ranged && !magic) return null;
  tidySlot(ranged);
  return ranged ? spendArrow() : spendSpell();
}

// ---- shooting while the player is away

/** Pays for a shot of a fight that goes on without the player. The shot that makes the slot switch costs nothing. */
export function _offlineConsumeAmmo(usingRanged: boolean, usingMagic: boolean): boolean {
  tidySlot(usingRanged);
  const slotted = game.equip.ammo;
  if (!slotted) return false;
  if (EQUIPMENT[slotted]?.infinite) return true;
  const tier = _ammoPickTier(slotted, game.ammoWorstFirst);
  if (tier !== null) {
    game.equippedRarity.ammo = tier;
    takeTiered(slotted, tier);
    return true;
  }
  if (countOf(slotted) > 0) {
    takeItem(slotted);
    return true;
  }
  return _ammoSwitch(usingRanged, usingMagic);
}
