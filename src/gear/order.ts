import { EQUIPMENT, type Equipment } from "../content/equipment";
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

const words = { melee: MATERIALS.melee.flat(), ranged: MATERIALS.ranged.flat(), magic: MATERIALS.magic.flat() };
const places = {
  melee: new Map<string, number>(),
  ranged: new Map<string, number>(),
  magic: new Map<string, number>(),
};

function placeOf(style: CombatStyle, name: string): number {
  let place = places[style].get(name);
  if (place === undefined) {
    const found = words[style].findIndex((word) => name.startsWith(word));
    place = found < 0 ? words[style].length : found;
    places[style].set(name, place);
  }
  return place;
}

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
  placeOf(style, a) - placeOf(style, b) || _museumPieceCmp(a, b);
