import { EQUIPMENT, type Equipment } from "../content/equipment";
import { remembered } from "../core/lookup";
import type { CombatStyle } from "../core/types";

/** Gear by material, the strongest first; names begin with the words. Within one line the earlier word goes first. */
// biome-ignore format: a table
const MATERIALS: Readonly<Record<CombatStyle, readonly (readonly string[])[]>> = {
  melee: [
    ["Ashlyn's", "Tidegrave", "Aeonsteel", "Relic Crown", "Berserker's Sigil", "Wraith Sigil"],
    ["Abyssal"],
    ["Frozen", "Glacial", "Frost"],
    ["Void", "Infernal", "Shadow"],
    ["Shadowsteel", "Volcanic"],
    ["Mythril", "Lich"],
    ["Rose", "Titanium", "Chieftain"],
    ["Chocolate", "Cobalt", "Diamond", "Emerald"],
    ["Steel", "Ancient"],
    ["Iron", "Sapphire", "Ruby", "Gold"],
    ["Copper", "Wool", "Silk", "Leather"],
  ],
  ranged: [
    ["Ashlyn's", "Wraithpiercer", "Aeonscale", "Aeon Arrows", "Relic Crown", "Wraith Quiver", "Runic Quiver"],
    ["Tidalscale"],
    ["Frozen", "Glacial", "Frost", "Frost Dragon"],
    ["Void", "Infernal", "Shadow"],
    ["Elder", "Volcanic"],
    ["Black Dragon", "Lich"],
    ["Ebony", "Chieftain"],
    ["Red Dragon", "Diamond"],
    ["Redwood", "Emerald"],
    ["Blue Dragon", "Ancient"],
    ["Aspen", "Sapphire"],
    ["Green Dragon", "Ruby", "Gold"],
    ["Birch", "Reinforced"],
    ["Short", "Silk", "Wool", "Leather"],
  ],
  magic: [
    ["Ashlyn's", "Relicbrand", "Aeonweave", "Relic Crown"],
    ["Abyssweave"],
    ["Frozen", "Glacial", "Frost", "Frostweave"],
    ["Void", "Infernal", "Shadow"],
    ["Volcanic", "Archmage"],
    ["Warlock", "Lich"],
    ["Sorcerer", "Chieftain"],
    ["Mage", "Sapphire", "Gold"],
    ["Adept", "Silk"],
    ["Apprentice", "Wool", "Leather"],
  ],
};

/** The place of a piece among all words of a style. */
function placesIn(materials: readonly (readonly string[])[]): (name: string) => number {
  const words = materials.flat();
  return remembered((name) => {
    const place = words.findIndex((word) => name.startsWith(word));
    return place < 0 ? words.length : place;
  });
}

const placeOf = {
  melee: placesIn(MATERIALS.melee),
  ranged: placesIn(MATERIALS.ranged),
  magic: placesIn(MATERIALS.magic),
};

const PIECE_SLOTS = ["weapon", "shield", "helm", "body", "legs", "gloves", "boots", "ring1", "cape", "amulet"];

const slotPlace = (gear: Equipment | undefined): number => {
  const place = PIECE_SLOTS.indexOf(gear?.slot ?? "");
  return place < 0 ? PIECE_SLOTS.length : place;
};
const power = (gear: Equipment | undefined): number =>
  (gear?.atk ?? 0) + (gear?.str ?? 0) + (gear?.rng ?? 0) + (gear?.magic ?? 0);

/** The order in which gear is shown beside its like: legendary pieces first, then by slot, hands, strength and name. */
export function _museumPieceCmp(a: string, b: string): number {
  const [x, y] = [EQUIPMENT[a], EQUIPMENT[b]];
  return (
    Number(y?.legendary ?? false) - Number(x?.legendary ?? false) ||
    slotPlace(x) - slotPlace(y) ||
    Number(x?.twoHand ?? false) - Number(y?.twoHand ?? false) ||
    power(x) - power(y) ||
    a.localeCompare(b)
  );
}

/** The strongest material first, for a style; pieces of one material as the museum shows them. */
export const compareGear = (style: CombatStyle, a: string, b: string): number =>
  placeOf[style](a) - placeOf[style](b) || _museumPieceCmp(a, b);
