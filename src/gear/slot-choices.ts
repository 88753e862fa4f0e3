/*
 * Builds the rows from which a piece is picked for one slot. The bag is counted, filtered by slot
 * and combat style, and each name left becomes one row with the tier to wear and a score. Rows are
 * sorted by group and score, the worn piece is put in front, and the result goes into the `picker`
 * state shared with `./equip`.
 */
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { game } from "../core/game";
import { getBestRarityTier, totalOf } from "../core/holdings";
import { getRarityByTier, grown } from "../core/rarity";
import type { CombatStyle, Counts, SlotId, Tier } from "../core/types";
import { _ammoPickTier, _isLockableAmmo } from "./ammo";
import { type PickerRow, picker } from "./equip";
import { wornTier } from "./worn";

const WEAPONS: Readonly<Record<CombatStyle, (gear: Equipment) => boolean>> = {
  melee: ({ ranged, magic }) => !ranged && !magic,
  ranged: ({ ranged }) => !!ranged,
  magic: ({ magic }) => !!magic,
};
const AMMO: Readonly<Record<CombatStyle, (gear: Equipment) => boolean>> = {
  melee: ({ sigil }) => !!sigil,
  ranged: ({ rngBonus }) => !!rngBonus,
  magic: ({ magicMult }) => !!magicMult,
};

function fits(gear: Equipment, slot: SlotId, style: CombatStyle): boolean {
  // Rings are filed under "ring1" in the gear table, so the second ring slot has to ask for that
  // name too.
  if (gear.slot !== (slot === "ring2" ? "ring1" : slot)) return false;
  if (gear.quiver && style !== "ranged") return false;
  if (slot === "weapon") return WEAPONS[style](gear);
  return slot !== "ammo" || AMMO[style](gear);
}

const BASE: Readonly<Record<CombatStyle, (gear: Equipment) => number>> = {
  melee: ({ atk = 0, str = 0, def = 0 }) => atk + str + def,
  ranged: ({ rng = 0, rngBonus = 0, rangedMult = 0, def = 0, atk = 0, str = 0 }) =>
    rng * 2 + rngBonus * 2 + rangedMult * 100 + def + atk + str,
  magic: ({ magic = 0, magicMult = 0, def = 0 }) => magic * 2 + magicMult * 100 + def,
};

function scoreOf(gear: Equipment, tier: Tier, style: CombatStyle): number {
  const { mult } = getRarityByTier(tier);
  // The tier's multiplier already goes into `grown`, so the sigil's part is added after the
  // product; inside it, the tier would count twice.
  const sigil = gear.sigil ? grown(gear.meleeMult, gear.meleeScale, mult) * 100 : 0;
  return (BASE[style](gear) + (gear.lifesteal ?? 0) * 1000) * mult + sigil;
}

/** In the off hand, what the style is made for comes first. */
function group({ magic, quiver }: Equipment, style: CombatStyle): number {
  if (style === "magic") return magic ? 0 : 1;
  // For ranged a quiver gets 0, a plain shield 1 and a magic piece 2; for melee a shield gets 0
  // and a magic piece 1.
  return (style === "ranged" && !quiver ? 1 : 0) + (magic ? 1 : 0);
}

/** Everything held that is gear, with its count. */
function held(): Counts {
  const counts: Counts = {};
  // A name may turn up in both records. Its total is assigned, not added, so the second visit
  // doesn't double it.
  for (const name of [...Object.keys(game.inv), ...Object.keys(game.itemRarities)]) {
    const total = name in EQUIPMENT ? totalOf(name) : 0;
    if (total > 0) counts[name] = total;
  }
  return counts;
}

/**
 * Ammo that can be locked follows the player's ammo settings: with tier 5 kept and 2 free, 2 is
 * offered. Where that gives null, and for all other gear, the best tier held is used.
 */
const tierToWear = (name: string): Tier =>
  (_isLockableAmmo(name) ? _ammoPickTier(name, game.ammoWorstFirst) : null) ?? getBestRarityTier(name);

/**
 * Lists what the player could put in a slot, the best first; `doEquipFromPicker` reads the same list. What is worn
 * leads it, even if it doesn't fit the style, and then a better copy of it. False when nothing in the bag fits.
 */
export function listForSlot(slot: SlotId): boolean {
  const style = game.combatStyle;
  const allItems = held();
  const rows = Object.keys(allItems).flatMap((name): (PickerRow & { group: number })[] => {
    const gear = EQUIPMENT[name];
    if (!gear || !fits(gear, slot, style)) return [];
    const tier = tierToWear(name);
    return [{ name, tier, score: scoreOf(gear, tier, style), group: slot === "shield" ? group(gear, style) : 0 }];
  });
  // Leaves before the picker is written, so an earlier list stays in place; callers must heed the
  // false.
  if (!rows.length) return false;
  // A lower group wins whatever the scores; the score only decides within a group.
  const items: PickerRow[] = rows
    .sort((a, b) => a.group - b.group || b.score - a.score)
    .map(({ name, tier, score }) => ({ name, tier, score }));
  const worn = game.equip[slot];
  const gear = worn && EQUIPMENT[worn];
  if (gear) {
    const tier = wornTier(slot);
    const place = items.findIndex(({ name }) => name === worn);
    // The bag's row for the worn name is taken out of its sorted place and returns only if its
    // tier is higher. With 4 worn and 6 in the bag, the 6 goes to the front first and the worn 4
    // then goes before it.
    const [spare] = place < 0 ? [] : items.splice(place, 1);
    if (spare && spare.tier > tier) items.unshift({ ...spare, better: true });
    items.unshift({ name: worn, tier, score: scoreOf(gear, tier, style) });
  }
  picker._equipPicker = { slot, items, allItems };
  return true;
}
