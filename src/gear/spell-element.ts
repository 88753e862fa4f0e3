import { game } from "../core/game";

export type SpellElement = "soul" | "fire" | "ice" | "lightning" | "void";

/** Words in the names of spells, and what they stand for. The first that fits counts. */
const WORDS: readonly (readonly [element: SpellElement, words: RegExp])[] = [
  ["soul", /soul rend/],
  ["fire", /fire|flame|inferno|pyroclasm|spark|meteor|armageddon|dragon/],
  ["ice", /ice|frost|blizzard|glacial|frozen|absolute zero|tidal/],
  ["lightning", /lightning|thunder|chain|arc|plasma|voltaic/],
];

/** What the spell in the ammo slot looks and sounds like. */
export function spellElement(): SpellElement {
  const spell = game.equip.ammo?.toLowerCase() ?? "";
  return WORDS.find(([, words]) => words.test(spell))?.[0] ?? "void";
}
