/*
 * Holds the table of everything wearable, one row per item name, with the base stats of each
 * piece. A row lists just what the piece has, so its fields tell its kind: `rng` with `ranged` for
 * a bow, `magicMult` for spells and runes, `skillOf` for gathering gear. Nothing is computed here;
 * the numbers stand for m = 1, where the `Scale` fields add nothing. The rows are checked against
 * `Equipment` yet keep their exact keys, from which the name type is drawn, and then go out as a
 * map that takes any string.
 */
import type { GatheringSkill, SlotId } from "../core/types";

/**
 * Something to wear. A stat that a row lacks counts as 0. A tier multiplies the flat stats by m, its multiplier; a
 * field that ends in `Scale` is what each whole step of m above 1 adds to the field before it.
 */
export interface Equipment {
  /** Every ring says `ring1` and fits both ring slots. Quivers and tomes go with the shields. */
  slot: Exclude<SlotId, "ring2" | "pet">;

  /**
   * Flat melee stat, so a tier multiplies it: "Copper Sword" with 9 has 18 at m = 2. It is not for
   * weapons alone: gloves, rings, amulets, capes and crowns can carry it, as "Frost Gloves" do
   * with 9. A bow or a staff has none and holds `rng` or `magic` in its place, while a piece such
   * as "Void Ring" serves all three styles by listing all three stats.
   */
  atk?: number;
  /**
   * Second melee stat, flat like `atk`. Within a metal it sets the three weapons apart: "Iron
   * Sword" has none and gets a `minHit` of 0.03 instead, "Iron Blade" has 6, and the two-handed
   * "Iron Greatsword" has 9. Metal armour carries it from the Frost set upward, apart from the
   * gloves, which have `atk` there: "Frost Plate" has 17, "Mythril Plate" none.
   */
  str?: number;
  /**
   * Flat, and on no weapon, so what a two-handed weapon costs is the `def` of the shield it leaves
   * no room for. Among the body pieces metal stands highest, cloth next and leather lowest, from
   * "Copper Plate" 15, "Apprentice Robe" 13 and "Leather Tunic" 11 up to "Aeonsteel Plate" 416,
   * "Aeonweave Robe" 354 and "Aeonscale Tunic" 291. A new set has to be weighed against all three
   * lines.
   */
  def?: number;
  /**
   * Flat ranged stat of weapons, clothing and jewellery. Arrows do not use it: theirs is
   * `rngBonus`, so a sum over `rng` alone misses what the ammo slot gives. "Short Bow" has 30
   * here, and "Copper Arrows" bring 5 in the other field. Leather pieces have it next to `def`, as
   * "Leather Hat" does with 2 beside 4; the metal armour sets have none.
   */
  rng?: number;
  /**
   * Flat magic stat. In each cloth set the staff beats the wand and tome together, and the pair
   * makes up for it in `def`: "Mage Staff" has 88, while "Mage Wand" and "Mage Tome" come to 50 +
   * 20 = 70 with 21 `def`. Raising a wand or a tome alone can upset that balance. No magic weapon
   * has a `minHit`; that field stays with swords and ranged weapons.
   */
  magic?: number;
  /** Arrows only. */
  rngBonus?: number;
  /** Share of the damage dealt that heals; the same in every tier. */
  lifesteal?: number;
  /** Share of the maximum hit below which no hit falls. */
  minHit?: number;

  /**
   * The type is `true` and not boolean, so a one-handed weapon leaves the field out and a row with
   * `false` does not compile. Test it for truth, not against `false`. What it buys shows in one
   * metal: "Steel Blade" with "Steel Shield" gives 46 `atk`, 9 `str` and 31 `def`, "Steel
   * Greatsword" 68 `atk` and 15 `str` with no `def`. For a ranged weapon, `quiver` below marks
   * what may still fill the shield slot.
   */
  twoHand?: true;
  /**
   * Stands on the weapon and on no other piece: arrows and leather have `rngBonus` or `rng`
   * without it. Every row that has it also has `rng`, `minHit` and `twoHand`, so a new bow needs
   * all four. Names are no guide, as "Wraithpiercer" shows; the flag is. Magic has no flag of its
   * own, so a staff or wand is known by being a weapon with `magic`.
   */
  ranged?: true;
  /** Stays on beside a two-handed ranged weapon. */
  quiver?: true;
  /** Ammunition for melee. */
  sigil?: true;
  /** Magic ammunition that has tiers. */
  rune?: true;
  /** Ammunition that is never used up. */
  infinite?: true;
  /**
   * A factor and not a flat stat: 1.02 on "Spark" is 2% on top, and a tier does not multiply it.
   * The content test compares it with the number that ARCANE_ARTS holds for the same spell or
   * rune, so a change has to be made in both tables. A rune can have the factor of a spell, as
   * "Dragonfire Rune" and "Dragon Fire" both have 1.33; the difference is that the rune is
   * `infinite`.
   */
  magicMult?: number;
  /**
   * Stands on "Wraith Rune" alone, the one row marked `rune`. Its factor grows by addition: at m =
   * 3 there are two steps above 1, so 1.4 + 2 × 0.05 = 1.5. Multiplying the factor by m, as is
   * done with a flat stat, would give 4.2 instead. The other runes and the spells have no such
   * field, so their factor does not move.
   */
  magicScale?: number;
  /**
   * The factor that a quiver brings. Because a quiver sits in the shield slot, it leaves the ammo
   * slot to the arrows, and a bow can have both: "Runic Quiver" with 1.15 and "Frost Arrows" with
   * a `rngBonus` of 82. Melee and magic differ here, since their factors come from pieces that
   * take the ammo slot itself.
   */
  rangedMult?: number;
  /**
   * "Wraith Quiver" alone has it. The quiver starts below "Runic Quiver", which has no tiers to
   * gain from: 1.12 against 1.15. One step closes the gap, as 1.12 + 0.03 = 1.15 at m = 2, and at
   * m = 3 it leads with 1.18. A change to either quiver's factor moves the point where one
   * overtakes the other.
   */
  rangedScale?: number;
  /**
   * The factor that a sigil brings, from the ammo slot, which melee has no arrows or spells to
   * fill with. Both rows that have it pair it with a `drPenalty` of 0.1, so the gain in damage is
   * paid for in defence: "Berserker's Sigil" trades that tenth for 1.35. A sigil added without the
   * penalty would be better than these two at the same factor.
   */
  meleeMult?: number;
  /**
   * "Wraith Sigil" alone has it: 1.32 at m = 1 lies under the fixed 1.35 of "Berserker's Sigil",
   * 1.32 + 0.033 = 1.353 at m = 2 lies just over it, and m = 3 gives 1.386. The `drPenalty` has no
   * scale of its own and is no flat stat, so it stays at 0.1 while the factor climbs, and each
   * tier is a plain gain.
   */
  meleeScale?: number;
  /** Taken from the damage reduction while fighting melee. */
  drPenalty?: number;
  /** Shown before all other gear. */
  legendary?: true;

  /** The gathering skill that `skillSpeed` and `treasureFind` serve. */
  skillOf?: GatheringSkill;
  /**
   * Names the set family a piece belongs to. It goes hand in hand with `skillOf`: treant with
   * woodcutting, kraken with fishing, golem with mining, and the two must be kept in step by hand,
   * as the type lets any pair through. Each family has 15 rows, five slots (helm, body, legs,
   * boots, gloves) in three set tiers. Go by this field and not the item's name: the Leviathan
   * pieces belong to the kraken.
   */
  bossSet?: "skill_boss_treant" | "skill_boss_kraken" | "skill_boss_golem";
  /**
   * Rank of the set inside its family, and not the tier that gives m. Each rank is a row of its
   * own with its own numbers: in woodcutting 1 is Sapling, 2 Heartwood and 3 Elderwood. The two
   * mix, so a lower rank can overtake: "Sapling Helm" at m = 3 has a speed of 0.01 + 2 × 0.006 =
   * 0.022, more than the 0.02 of "Heartwood Helm" at m = 1.
   */
  setTier?: 1 | 2 | 3;
  /**
   * A share, 0.01 being 1%, and it counts for the skill in `skillOf` alone, unlike `gathSpeed`,
   * which serves every gathering skill. The base is 0.01 for each rank of `setTier`, so the five
   * pieces of a set hold 0.05, 0.1 or 0.15 between them. Without a `skillOf` in the same row the
   * number would have no skill to serve, so the two belong together.
   */
  skillSpeed?: number;
  /**
   * Grows with the rank as well: 0.006, 0.008 and 0.01 for `setTier` 1, 2 and 3. The gap between
   * the ranks therefore widens as m rises: at m = 4 "Slate Helm" has 0.01 + 3 × 0.006 = 0.028 and
   * "Obsidian Helm" 0.03 + 3 × 0.01 = 0.06, a lead of 0.032 where it was 0.02 at m = 1.
   */
  skillScale?: number;
  /**
   * Also a share, tied to the skill in `skillOf`. In every row it has the same number as
   * `skillSpeed`, but nothing links the two: a change to one leaves the other where it was. The
   * pieces that carry it have no combat stats at all, so wearing "Reef Helm" means giving up the
   * `def` of a helm such as "Copper Helm" with 6.
   */
  treasureFind?: number;
  /**
   * Matches `skillScale` in every row and works the same way on `treasureFind`: "Jade Gloves" at m
   * = 3 have 0.02 + 2 × 0.008 = 0.036. A piece given `treasureFind` without this field would keep
   * its base in every tier, since a field that is left out counts as 0 and adds nothing.
   */
  treasureScale?: number;
  /** Speed of all production skills, of all gathering skills, and XP of everything but combat. */
  prodSpeed?: number;
  /**
   * "Topaz Amulet" alone has it, along with `prodSpeed`. At m = 3 the speed is 0.06 + 2 × 0.015 =
   * 0.09. The step is a quarter of the base, so m = 5 doubles it to 0.12. The amulet has no flat
   * stat for m to multiply, so this field is all that its tiers improve.
   */
  prodScale?: number;
  /**
   * A share for all gathering skills at once, where `skillSpeed` serves one. "Amethyst Amulet" is
   * the one row with it, at 0.06, which is twice what a single "Elderwood Helm" gives its own
   * skill. It lies in the amulet slot like "Topaz Amulet", so a player wears the gathering speed
   * or the production speed, not both; the gathering sets leave that slot free.
   */
  gathSpeed?: number;
  /**
   * Same step as `prodScale`, 0.015, on the same base, so "Amethyst Amulet" and "Topaz Amulet"
   * stay level in every tier: both have 0.075 at m = 2 and 0.09 at m = 3. Nothing but the equal
   * numbers in the two rows keeps them level, so tuning one amulet calls for a look at the other.
   */
  gathScale?: number;
  /**
   * A share of extra XP, not of speed: 0.05 on "Pearl Ring" turns 100 XP into 105 when it is the
   * only bonus. As a ring it takes neither the amulet slot nor one of the five slots of a
   * gathering set, so it can be worn along with both. The row says `ring1` but fits either ring
   * slot.
   */
  skillXp?: number;
  /**
   * Again a quarter of its base: "Pearl Ring" has 0.05 + 2 × 0.0125 = 0.075 at m = 3 and twice the
   * base, 0.1, at m = 5. The ring has no other stat, so without this field a higher tier of it
   * would be no better than the first.
   */
  skillXpScale?: number;
}

// biome-ignore format: one row a line
const rows = {
  "Chocolate Greataxe": { slot: "weapon", atk: 111, str: 25, twoHand: true },
  "Rose Crown": { slot: "helm", str: 3, def: 56 },
  "Frozen Heart Pendant": { slot: "amulet", def: 100 },

  "Copper Sword": { slot: "weapon", atk: 9, minHit: 0.02 },
  "Copper Blade": { slot: "weapon", atk: 13, str: 2 },
  "Copper Greatsword": { slot: "weapon", atk: 20, str: 4, twoHand: true },
  "Copper Helm": { slot: "helm", def: 6 },
  "Copper Plate": { slot: "body", def: 15 },
  "Copper Legs": { slot: "legs", def: 11 },
  "Copper Shield": { slot: "shield", def: 9 },
  "Copper Boots": { slot: "boots", def: 3 },

  "Iron Sword": { slot: "weapon", atk: 20, minHit: 0.03 },
  "Iron Blade": { slot: "weapon", atk: 28, str: 6 },
  "Iron Greatsword": { slot: "weapon", atk: 42, str: 9, twoHand: true },
  "Iron Helm": { slot: "helm", def: 13 },
  "Iron Plate": { slot: "body", def: 31 },
  "Iron Legs": { slot: "legs", def: 24 },
  "Iron Shield": { slot: "shield", def: 18 },
  "Iron Boots": { slot: "boots", def: 9 },

  "Steel Sword": { slot: "weapon", atk: 35, minHit: 0.04 },
  "Steel Blade": { slot: "weapon", atk: 46, str: 9 },
  "Steel Greatsword": { slot: "weapon", atk: 68, str: 15, twoHand: true },
  "Steel Helm": { slot: "helm", def: 24 },
  "Steel Plate": { slot: "body", def: 53 },
  "Steel Legs": { slot: "legs", def: 42 },
  "Steel Shield": { slot: "shield", def: 31 },
  "Steel Boots": { slot: "boots", def: 17 },

  "Cobalt Sword": { slot: "weapon", atk: 50, minHit: 0.05 },
  "Cobalt Blade": { slot: "weapon", atk: 64, str: 13 },
  "Cobalt Greatsword": { slot: "weapon", atk: 94, str: 22, twoHand: true },
  "Cobalt Helm": { slot: "helm", def: 35 },
  "Cobalt Plate": { slot: "body", def: 72 },
  "Cobalt Legs": { slot: "legs", def: 57 },
  "Cobalt Shield": { slot: "shield", def: 42 },
  "Cobalt Boots": { slot: "boots", def: 24 },

  "Titanium Sword": { slot: "weapon", atk: 68, minHit: 0.06 },
  "Titanium Blade": { slot: "weapon", atk: 86, str: 18 },
  "Titanium Greatsword": { slot: "weapon", atk: 127, str: 31, twoHand: true },
  "Titanium Helm": { slot: "helm", def: 50 },
  "Titanium Plate": { slot: "body", def: 97 },
  "Titanium Legs": { slot: "legs", def: 75 },
  "Titanium Shield": { slot: "shield", def: 57 },
  "Titanium Boots": { slot: "boots", def: 35 },

  "Mythril Sword": { slot: "weapon", atk: 105, minHit: 0.07 },
  "Mythril Blade": { slot: "weapon", atk: 130, str: 24 },
  "Mythril Greatsword": { slot: "weapon", atk: 182, str: 44, twoHand: true },
  "Mythril Helm": { slot: "helm", def: 79 },
  "Mythril Plate": { slot: "body", def: 149 },
  "Mythril Legs": { slot: "legs", def: 119 },
  "Mythril Shield": { slot: "shield", def: 90 },
  "Mythril Boots": { slot: "boots", def: 53 },

  "Frost Sword": { slot: "weapon", atk: 138, minHit: 0.08 },
  "Frost Blade": { slot: "weapon", atk: 167, str: 33 },
  "Frost Greatsword": { slot: "weapon", atk: 237, str: 57, twoHand: true },
  "Frost Helm": { slot: "helm", str: 9, def: 108 },
  "Frost Plate": { slot: "body", str: 17, def: 204 },
  "Frost Legs": { slot: "legs", str: 13, def: 163 },
  "Frost Shield": { slot: "shield", str: 11, def: 123 },
  "Frost Boots": { slot: "boots", str: 6, def: 72 },
  "Frost Gloves": { slot: "gloves", atk: 9, def: 64 },

  "Abyssal Sword": { slot: "weapon", atk: 195, minHit: 0.1 },
  "Abyssal Blade": { slot: "weapon", atk: 238, str: 48 },
  "Abyssal Greatsword": { slot: "weapon", atk: 338, str: 82, twoHand: true },
  "Abyssal Helm": { slot: "helm", str: 13, def: 149 },
  "Abyssal Plate": { slot: "body", str: 24, def: 282 },
  "Abyssal Legs": { slot: "legs", str: 19, def: 225 },
  "Abyssal Shield": { slot: "shield", str: 16, def: 170 },
  "Abyssal Boots": { slot: "boots", str: 9, def: 99 },
  "Abyssal Gloves": { slot: "gloves", atk: 13, def: 88 },

  "Aeonsteel Sword": { slot: "weapon", atk: 292, minHit: 0.12 },
  "Aeonsteel Blade": { slot: "weapon", atk: 356, str: 72 },
  "Aeonsteel Greatsword": { slot: "weapon", atk: 506, str: 123, twoHand: true },
  "Aeonsteel Helm": { slot: "helm", str: 19, def: 220 },
  "Aeonsteel Plate": { slot: "body", str: 35, def: 416 },
  "Aeonsteel Legs": { slot: "legs", str: 28, def: 333 },
  "Aeonsteel Shield": { slot: "shield", str: 24, def: 251 },
  "Aeonsteel Boots": { slot: "boots", str: 13, def: 147 },
  "Aeonsteel Gloves": { slot: "gloves", atk: 19, def: 129 },

  "Short Bow": { slot: "weapon", rng: 30, minHit: 0.02, twoHand: true, ranged: true },
  "Birch Bow": { slot: "weapon", rng: 55, minHit: 0.03, twoHand: true, ranged: true },
  "Aspen Bow": { slot: "weapon", rng: 75, minHit: 0.04, twoHand: true, ranged: true },
  "Redwood Bow": { slot: "weapon", rng: 100, minHit: 0.05, twoHand: true, ranged: true },
  "Ebony Bow": { slot: "weapon", rng: 140, minHit: 0.06, twoHand: true, ranged: true },
  "Elder Bow": { slot: "weapon", rng: 185, minHit: 0.07, twoHand: true, ranged: true },
  "Frozen Bow": { slot: "weapon", rng: 270, minHit: 0.08, twoHand: true, ranged: true },

  "Copper Arrows": { slot: "ammo", rngBonus: 5 },
  "Iron Arrows": { slot: "ammo", rngBonus: 10 },
  "Steel Arrows": { slot: "ammo", rngBonus: 18 },
  "Cobalt Arrows": { slot: "ammo", rngBonus: 28 },
  "Titanium Arrows": { slot: "ammo", rngBonus: 42 },
  "Mythril Arrows": { slot: "ammo", rngBonus: 60 },
  "Frost Arrows": { slot: "ammo", rngBonus: 82 },

  "Leather Hat": { slot: "helm", def: 4, rng: 2 },
  "Leather Tunic": { slot: "body", def: 11, rng: 4 },
  "Leather Pants": { slot: "legs", def: 8, rng: 3 },
  "Leather Boots": { slot: "boots", def: 2, rng: 1 },
  "Leather Gloves": { slot: "gloves", def: 3, rng: 1 },

  "Reinforced Hat": { slot: "helm", def: 9, rng: 5 },
  "Reinforced Tunic": { slot: "body", def: 22, rng: 8 },
  "Reinforced Pants": { slot: "legs", def: 17, rng: 6 },
  "Reinforced Boots": { slot: "boots", def: 6, rng: 3 },
  "Reinforced Gloves": { slot: "gloves", def: 6, rng: 2 },

  "Green Dragon Hat": { slot: "helm", def: 17, rng: 10 },
  "Green Dragon Tunic": { slot: "body", def: 37, rng: 15 },
  "Green Dragon Pants": { slot: "legs", def: 29, rng: 12 },
  "Green Dragon Boots": { slot: "boots", def: 12, rng: 6 },
  "Green Dragon Gloves": { slot: "gloves", def: 10, rng: 5 },

  "Blue Dragon Hat": { slot: "helm", def: 25, rng: 16 },
  "Blue Dragon Tunic": { slot: "body", def: 50, rng: 24 },
  "Blue Dragon Pants": { slot: "legs", def: 40, rng: 18 },
  "Blue Dragon Boots": { slot: "boots", def: 17, rng: 10 },
  "Blue Dragon Gloves": { slot: "gloves", def: 14, rng: 8 },

  "Red Dragon Hat": { slot: "helm", def: 35, rng: 24 },
  "Red Dragon Tunic": { slot: "body", def: 68, rng: 35 },
  "Red Dragon Pants": { slot: "legs", def: 53, rng: 28 },
  "Red Dragon Boots": { slot: "boots", def: 25, rng: 15 },
  "Red Dragon Gloves": { slot: "gloves", def: 20, rng: 12 },

  "Black Dragon Hat": { slot: "helm", def: 55, rng: 35 },
  "Black Dragon Tunic": { slot: "body", def: 104, rng: 50 },
  "Black Dragon Pants": { slot: "legs", def: 83, rng: 40 },
  "Black Dragon Boots": { slot: "boots", def: 37, rng: 22 },
  "Black Dragon Gloves": { slot: "gloves", def: 29, rng: 18 },

  "Frost Dragon Hat": { slot: "helm", def: 76, rng: 48 },
  "Frost Dragon Tunic": { slot: "body", def: 143, rng: 68 },
  "Frost Dragon Pants": { slot: "legs", def: 114, rng: 55 },
  "Frost Dragon Boots": { slot: "boots", def: 50, rng: 30 },
  "Frost Dragon Gloves": { slot: "gloves", def: 45, rng: 25 },

  "Tidalscale Crossbow": { slot: "weapon", rng: 380, minHit: 0.1, twoHand: true, ranged: true },
  "Abyssal Arrows": { slot: "ammo", rngBonus: 115 },
  "Tidalscale Hat": { slot: "helm", def: 104, rng: 68 },
  "Tidalscale Tunic": { slot: "body", def: 197, rng: 96 },
  "Tidalscale Pants": { slot: "legs", def: 158, rng: 77 },
  "Tidalscale Boots": { slot: "boots", def: 69, rng: 42 },
  "Tidalscale Gloves": { slot: "gloves", def: 62, rng: 35 },
  "Aeonscale Bow": { slot: "weapon", rng: 569, minHit: 0.12, twoHand: true, ranged: true },
  "Aeon Arrows": { slot: "ammo", rngBonus: 172 },

  "Runic Quiver": { slot: "shield", quiver: true, rangedMult: 1.15 },
  "Wraith Quiver": { slot: "shield", quiver: true, rangedMult: 1.12, rangedScale: 0.03 },
  "Berserker's Sigil": { slot: "ammo", sigil: true, meleeMult: 1.35, drPenalty: 0.1 },
  "Wraith Sigil": { slot: "ammo", sigil: true, meleeMult: 1.32, meleeScale: 0.033, drPenalty: 0.1 },
  "Wraith Rune": { slot: "ammo", rune: true, infinite: true, magicMult: 1.4, magicScale: 0.05 },

  "Sapling Helm": { slot: "helm", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Sapling Chestplate": { slot: "body", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Sapling Leggings": { slot: "legs", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Sapling Boots": { slot: "boots", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Sapling Gloves": { slot: "gloves", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },

  "Heartwood Helm": { slot: "helm", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Heartwood Chestplate": { slot: "body", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Heartwood Leggings": { slot: "legs", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Heartwood Boots": { slot: "boots", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Heartwood Gloves": { slot: "gloves", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },

  "Elderwood Helm": { slot: "helm", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Elderwood Chestplate": { slot: "body", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Elderwood Leggings": { slot: "legs", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Elderwood Boots": { slot: "boots", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Elderwood Gloves": { slot: "gloves", skillOf: "woodcutting", bossSet: "skill_boss_treant", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },

  "Reef Helm": { slot: "helm", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Reef Chestplate": { slot: "body", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Reef Leggings": { slot: "legs", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Reef Boots": { slot: "boots", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Reef Gloves": { slot: "gloves", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },

  "Deepsea Helm": { slot: "helm", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Deepsea Chestplate": { slot: "body", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Deepsea Leggings": { slot: "legs", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Deepsea Boots": { slot: "boots", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Deepsea Gloves": { slot: "gloves", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },

  "Leviathan Helm": { slot: "helm", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Leviathan Chestplate": { slot: "body", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Leviathan Leggings": { slot: "legs", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Leviathan Boots": { slot: "boots", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Leviathan Gloves": { slot: "gloves", skillOf: "fishing", bossSet: "skill_boss_kraken", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },

  "Slate Helm": { slot: "helm", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Slate Chestplate": { slot: "body", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Slate Leggings": { slot: "legs", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Slate Boots": { slot: "boots", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },
  "Slate Gloves": { slot: "gloves", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 1, skillSpeed: 0.01, skillScale: 0.006, treasureFind: 0.01, treasureScale: 0.006 },

  "Jade Helm": { slot: "helm", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Jade Chestplate": { slot: "body", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Jade Leggings": { slot: "legs", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Jade Boots": { slot: "boots", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },
  "Jade Gloves": { slot: "gloves", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 2, skillSpeed: 0.02, skillScale: 0.008, treasureFind: 0.02, treasureScale: 0.008 },

  "Obsidian Helm": { slot: "helm", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Obsidian Chestplate": { slot: "body", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Obsidian Leggings": { slot: "legs", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Obsidian Boots": { slot: "boots", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },
  "Obsidian Gloves": { slot: "gloves", skillOf: "mining", bossSet: "skill_boss_golem", setTier: 3, skillSpeed: 0.03, skillScale: 0.01, treasureFind: 0.03, treasureScale: 0.01 },

  "Aeonscale Hat": { slot: "helm", def: 154, rng: 102 },
  "Aeonscale Tunic": { slot: "body", def: 291, rng: 143 },
  "Aeonscale Pants": { slot: "legs", def: 233, rng: 116 },
  "Aeonscale Boots": { slot: "boots", def: 103, rng: 63 },
  "Aeonscale Gloves": { slot: "gloves", def: 90, rng: 52 },

  "Copper Gloves": { slot: "gloves", def: 4 },
  "Iron Gloves": { slot: "gloves", def: 8 },
  "Steel Gloves": { slot: "gloves", def: 14 },
  "Cobalt Gloves": { slot: "gloves", def: 20 },
  "Titanium Gloves": { slot: "gloves", def: 28 },
  "Mythril Gloves": { slot: "gloves", def: 42 },

  "Copper Ring": { slot: "ring1", atk: 2, def: 2, rng: 3 },
  "Iron Ring": { slot: "ring1", atk: 4, def: 4 },
  "Gold Ring": { slot: "ring1", def: 4, magic: 6 },
  "Ruby Ring": { slot: "ring1", atk: 15, str: 6 },
  "Sapphire Ring": { slot: "ring1", def: 10, magic: 10 },
  "Emerald Ring": { slot: "ring1", def: 10, rng: 15 },
  "Diamond Ring": { slot: "ring1", atk: 5, str: 5, def: 25 },
  "Void Ring": { slot: "ring1", atk: 25, str: 15, def: 10, rng: 35, magic: 35 },
  "Infernal Ring": { slot: "ring1", atk: 30, str: 20, def: 15 },

  "Copper Amulet": { slot: "amulet", atk: 3, def: 2 },
  "Iron Amulet": { slot: "amulet", atk: 5, def: 4 },
  "Gold Amulet": { slot: "amulet", def: 5, magic: 8 },
  "Ruby Amulet": { slot: "amulet", atk: 18, str: 8 },
  "Sapphire Amulet": { slot: "amulet", def: 12, magic: 12 },
  "Emerald Amulet": { slot: "amulet", def: 12, rng: 18 },
  "Diamond Amulet": { slot: "amulet", atk: 8, str: 8, def: 30 },
  "Topaz Amulet": { slot: "amulet", prodSpeed: 0.06, prodScale: 0.015 },
  "Amethyst Amulet": { slot: "amulet", gathSpeed: 0.06, gathScale: 0.015 },
  "Pearl Ring": { slot: "ring1", skillXp: 0.05, skillXpScale: 0.0125 },
  "Ancient Amulet": { slot: "amulet", atk: 10, def: 15, rng: 25 },
  "Void Heart": { slot: "amulet", atk: 20, str: 20, def: 20, rng: 20, magic: 20 },
  "Infernal Pendant": { slot: "amulet", atk: 35, str: 25, def: 18 },
  "Glacial Amulet": { slot: "amulet", atk: 15, str: 15, def: 30, rng: 40, magic: 40, lifesteal: 0.01 },

  "Leather Cape": { slot: "cape", def: 3 },
  "Wool Cape": { slot: "cape", str: 2, def: 6 },
  "Silk Cape": { slot: "cape", def: 12, rng: 5 },
  "Shadow Cape": { slot: "cape", atk: 10, str: 8, def: 25, rng: 45, magic: 45 },
  "Infernal Cape": { slot: "cape", atk: 20, str: 15, def: 45, lifesteal: 0.005 },
  "Frost Cape": { slot: "cape", atk: 15, str: 12, def: 62, rng: 58, magic: 58 },

  "Volcanic Whip": { slot: "weapon", atk: 115, str: 25, lifesteal: 0.01, legendary: true },
  "Volcanic Wand": { slot: "weapon", magic: 165, lifesteal: 0.01, legendary: true },
  "Volcanic Crossbow": { slot: "weapon", rng: 240, lifesteal: 0.01, minHit: 0.08, twoHand: true, ranged: true, legendary: true },

  "Chieftain Crown": { slot: "helm", atk: 8, str: 7, def: 18, rng: 15, magic: 19 },
  "Lich Crown": { slot: "helm", atk: 12, str: 10, def: 55, rng: 24, magic: 30 },
  "Frost Ring": { slot: "ring1", atk: 35, str: 25, def: 15, rng: 48, magic: 48 },
  "Frozen Crown": { slot: "helm", atk: 25, str: 20, def: 125, rng: 35, magic: 35 },

  "Abyssal Ring": { slot: "ring1", atk: 72, str: 62, def: 28 },
  "Abyssal Amulet": { slot: "amulet", atk: 52, str: 52, def: 42, lifesteal: 0.02 },
  "Abyssal Cape": { slot: "cape", atk: 48, str: 42, def: 95 },
  "Tidalscale Ring": { slot: "ring1", def: 22, rng: 92 },
  "Tidalscale Amulet": { slot: "amulet", def: 35, rng: 78, lifesteal: 0.02 },
  "Tidalscale Cape": { slot: "cape", def: 72, rng: 105 },
  "Abyssal Crown": { slot: "helm", atk: 47, str: 41, def: 175, rng: 88, magic: 110 },

  "Aeonsteel Ring": { slot: "ring1", atk: 108, str: 93, def: 42 },
  "Aeonsteel Amulet": { slot: "amulet", atk: 78, str: 78, def: 63, lifesteal: 0.02 },
  "Aeonsteel Cape": { slot: "cape", atk: 72, str: 63, def: 142 },
  "Aeonscale Ring": { slot: "ring1", def: 33, rng: 138 },
  "Aeonscale Amulet": { slot: "amulet", def: 52, rng: 117, lifesteal: 0.02 },
  "Aeonscale Cape": { slot: "cape", def: 108, rng: 157 },
  "Relic Crown": { slot: "helm", atk: 70, str: 62, def: 262, rng: 132, magic: 165 },

  Tidegrave: { slot: "weapon", atk: 577, str: 140, lifesteal: 0.01, twoHand: true, legendary: true },
  Wraithpiercer: { slot: "weapon", rng: 649, lifesteal: 0.01, minHit: 0.12, twoHand: true, ranged: true, legendary: true },
  "Relicbrand Staff": { slot: "weapon", magic: 768, lifesteal: 0.01, twoHand: true, legendary: true },

  "Ashlyn's Greatsword": { slot: "weapon", atk: 512, str: 126, lifesteal: 0.01, twoHand: true },
  "Ashlyn's Longbow": { slot: "weapon", rng: 576, lifesteal: 0.01, minHit: 0.12, twoHand: true, ranged: true },
  "Ashlyn's Staff": { slot: "weapon", magic: 682, lifesteal: 0.01, twoHand: true },
  "Ashlyn's Crown": { slot: "helm", atk: 70, str: 60, def: 226, rng: 108, magic: 134 },
  "Ashlyn's Cuirass": { slot: "body", str: 37, def: 424 },
  "Ashlyn's Greaves": { slot: "legs", str: 30, def: 340 },
  "Ashlyn's Gauntlets": { slot: "gloves", atk: 20, def: 133 },
  "Ashlyn's Boots": { slot: "boots", str: 14, def: 151 },
  "Ashlyn's Jerkin": { slot: "body", def: 298, rng: 151 },
  "Ashlyn's Chaps": { slot: "legs", def: 239, rng: 123 },
  "Ashlyn's Bracers": { slot: "gloves", def: 93, rng: 55 },
  "Ashlyn's Hunting Boots": { slot: "boots", def: 106, rng: 67 },
  "Ashlyn's Robe": { slot: "body", def: 362, magic: 174 },
  "Ashlyn's Silk Pants": { slot: "legs", def: 290, magic: 130 },
  "Ashlyn's Silk Gloves": { slot: "gloves", def: 113, magic: 71 },
  "Ashlyn's Silk Boots": { slot: "boots", def: 128, magic: 71 },

  "Apprentice Staff": { slot: "weapon", magic: 33, twoHand: true },
  "Apprentice Tome": { slot: "shield", def: 5, magic: 6 },
  "Apprentice Hood": { slot: "helm", def: 5, magic: 3 },
  "Apprentice Robe": { slot: "body", def: 13, magic: 6 },
  "Apprentice Pants": { slot: "legs", def: 9, magic: 4 },
  "Apprentice Boots": { slot: "boots", def: 3, magic: 2 },
  "Apprentice Gloves": { slot: "gloves", def: 3, magic: 2 },
  "Apprentice Cape": { slot: "cape", def: 4, magic: 3 },

  "Adept Staff": { slot: "weapon", magic: 55, twoHand: true },
  "Adept Tome": { slot: "shield", def: 10, magic: 12 },
  "Adept Hood": { slot: "helm", def: 11, magic: 7 },
  "Adept Robe": { slot: "body", def: 26, magic: 11 },
  "Adept Pants": { slot: "legs", def: 20, magic: 8 },
  "Adept Boots": { slot: "boots", def: 8, magic: 4 },
  "Adept Gloves": { slot: "gloves", def: 7, magic: 4 },
  "Adept Cape": { slot: "cape", def: 8, magic: 6 },

  "Mage Staff": { slot: "weapon", magic: 88, twoHand: true },
  "Mage Tome": { slot: "shield", def: 21, magic: 20 },
  "Mage Hood": { slot: "helm", def: 20, magic: 14 },
  "Mage Robe": { slot: "body", def: 45, magic: 19 },
  "Mage Pants": { slot: "legs", def: 36, magic: 14 },
  "Mage Boots": { slot: "boots", def: 14, magic: 7 },
  "Mage Gloves": { slot: "gloves", def: 12, magic: 7 },
  "Mage Cape": { slot: "cape", def: 16, magic: 10 },

  "Sorcerer Staff": { slot: "weapon", magic: 128, twoHand: true },
  "Sorcerer Tome": { slot: "shield", def: 28, magic: 30 },
  "Sorcerer Hood": { slot: "helm", def: 30, magic: 21 },
  "Sorcerer Robe": { slot: "body", def: 61, magic: 28 },
  "Sorcerer Pants": { slot: "legs", def: 48, magic: 21 },
  "Sorcerer Boots": { slot: "boots", def: 20, magic: 11 },
  "Sorcerer Gloves": { slot: "gloves", def: 17, magic: 11 },
  "Sorcerer Cape": { slot: "cape", def: 26, magic: 16 },

  "Warlock Staff": { slot: "weapon", magic: 175, twoHand: true },
  "Warlock Tome": { slot: "shield", def: 48, magic: 42 },
  "Warlock Hood": { slot: "helm", def: 43, magic: 31 },
  "Warlock Robe": { slot: "body", def: 82, magic: 40 },
  "Warlock Pants": { slot: "legs", def: 64, magic: 30 },
  "Warlock Boots": { slot: "boots", def: 30, magic: 16 },
  "Warlock Gloves": { slot: "gloves", def: 24, magic: 16 },
  "Warlock Cape": { slot: "cape", def: 38, magic: 23 },

  "Archmage Staff": { slot: "weapon", magic: 240, twoHand: true },
  "Archmage Tome": { slot: "shield", def: 60, magic: 58 },
  "Archmage Hood": { slot: "helm", def: 67, magic: 44 },
  "Archmage Robe": { slot: "body", def: 127, magic: 56 },
  "Archmage Pants": { slot: "legs", def: 101, magic: 42 },
  "Archmage Boots": { slot: "boots", def: 45, magic: 23 },
  "Archmage Gloves": { slot: "gloves", def: 36, magic: 23 },
  "Archmage Cape": { slot: "cape", def: 52, magic: 32 },

  "Frostweave Staff": { slot: "weapon", magic: 320, twoHand: true },
  "Frostweave Tome": { slot: "shield", def: 78, magic: 80 },
  "Frostweave Hood": { slot: "helm", def: 92, magic: 60 },
  "Frostweave Robe": { slot: "body", def: 173, magic: 78 },
  "Frostweave Pants": { slot: "legs", def: 139, magic: 58 },
  "Frostweave Boots": { slot: "boots", def: 61, magic: 32 },
  "Frostweave Gloves": { slot: "gloves", def: 54, magic: 32 },
  "Frostweave Cape": { slot: "cape", def: 72, magic: 44 },

  "Abyssweave Staff": { slot: "weapon", magic: 450, twoHand: true },
  "Abyssweave Wand": { slot: "weapon", magic: 255 },
  "Abyssweave Tome": { slot: "shield", def: 110, magic: 112 },
  "Abyssweave Hood": { slot: "helm", def: 127, magic: 85 },
  "Abyssweave Robe": { slot: "body", def: 240, magic: 110 },
  "Abyssweave Pants": { slot: "legs", def: 191, magic: 82 },
  "Abyssweave Boots": { slot: "boots", def: 84, magic: 45 },
  "Abyssweave Gloves": { slot: "gloves", def: 75, magic: 45 },
  "Abyssweave Ring": { slot: "ring1", def: 22, magic: 92 },
  "Abyssweave Amulet": { slot: "amulet", def: 35, magic: 78, lifesteal: 0.02 },
  "Abyssweave Cape": { slot: "cape", def: 72, magic: 105 },

  "Aeonweave Staff": { slot: "weapon", magic: 674, twoHand: true },
  "Aeonweave Wand": { slot: "weapon", magic: 382 },
  "Aeonweave Tome": { slot: "shield", def: 163, magic: 168 },
  "Aeonweave Hood": { slot: "helm", def: 187, magic: 127 },
  "Aeonweave Robe": { slot: "body", def: 354, magic: 165 },
  "Aeonweave Pants": { slot: "legs", def: 283, magic: 123 },
  "Aeonweave Boots": { slot: "boots", def: 125, magic: 67 },
  "Aeonweave Gloves": { slot: "gloves", def: 110, magic: 67 },
  "Aeonweave Ring": { slot: "ring1", def: 33, magic: 138 },
  "Aeonweave Amulet": { slot: "amulet", def: 52, magic: 117, lifesteal: 0.02 },
  "Aeonweave Cape": { slot: "cape", def: 108, magic: 157 },

  "Apprentice Wand": { slot: "weapon", magic: 14 },
  "Adept Wand": { slot: "weapon", magic: 30 },
  "Mage Wand": { slot: "weapon", magic: 50 },
  "Sorcerer Wand": { slot: "weapon", magic: 70 },
  "Warlock Wand": { slot: "weapon", magic: 94 },
  "Archmage Wand": { slot: "weapon", magic: 140 },
  "Frostweave Wand": { slot: "weapon", magic: 180 },

  Spark: { slot: "ammo", magicMult: 1.02 },
  "Fire Bolt": { slot: "ammo", magicMult: 1.03 },
  "Ice Shard": { slot: "ammo", magicMult: 1.04 },
  "Lightning Strike": { slot: "ammo", magicMult: 1.05 },
  "Flame Wave": { slot: "ammo", magicMult: 1.06 },
  "Frost Nova": { slot: "ammo", magicMult: 1.07 },
  "Chain Lightning": { slot: "ammo", magicMult: 1.08 },
  Inferno: { slot: "ammo", magicMult: 1.09 },
  Blizzard: { slot: "ammo", magicMult: 1.1 },
  "Thunder Storm": { slot: "ammo", magicMult: 1.14 },
  Meteor: { slot: "ammo", magicMult: 1.15 },
  "Glacial Spike": { slot: "ammo", magicMult: 1.16 },
  "Arc Surge": { slot: "ammo", magicMult: 1.18 },
  Pyroclasm: { slot: "ammo", magicMult: 1.2 },
  "Frozen Orb": { slot: "ammo", magicMult: 1.22 },
  "Plasma Bolt": { slot: "ammo", magicMult: 1.24 },
  "Flame Tempest": { slot: "ammo", magicMult: 1.26 },
  "Absolute Zero": { slot: "ammo", magicMult: 1.28 },
  "Voltaic Barrage": { slot: "ammo", magicMult: 1.3 },
  "Dragon Fire": { slot: "ammo", magicMult: 1.33 },
  "Glacial Fury": { slot: "ammo", magicMult: 1.37 },
  "Void Bolt": { slot: "ammo", magicMult: 1.4 },
  Cataclysm: { slot: "ammo", magicMult: 1.43 },
  "Celestial Storm": { slot: "ammo", magicMult: 1.46 },
  Armageddon: { slot: "ammo", magicMult: 1.48 },
  Oblivion: { slot: "ammo", magicMult: 1.5 },
  "Tidal Surge": { slot: "ammo", magicMult: 1.52 },
  "Abyssal Wave": { slot: "ammo", magicMult: 1.54 },
  "Soul Rend": { slot: "ammo", magicMult: 1.56 },
  "Depth Collapse": { slot: "ammo", magicMult: 1.59 },
  "Abyssal Annihilation": { slot: "ammo", magicMult: 1.61 },
  "Wraith Torrent": { slot: "ammo", magicMult: 1.66 },
  "Drowned Cataclysm": { slot: "ammo", magicMult: 1.72 },

  "Spark Rune": { slot: "ammo", infinite: true, magicMult: 1.02 },
  "Fire Rune": { slot: "ammo", infinite: true, magicMult: 1.03 },
  "Ice Rune": { slot: "ammo", infinite: true, magicMult: 1.04 },
  "Storm Rune": { slot: "ammo", infinite: true, magicMult: 1.05 },
  "Flame Rune": { slot: "ammo", infinite: true, magicMult: 1.06 },
  "Frost Rune": { slot: "ammo", infinite: true, magicMult: 1.07 },
  "Chain Rune": { slot: "ammo", infinite: true, magicMult: 1.08 },
  "Inferno Rune": { slot: "ammo", infinite: true, magicMult: 1.09 },
  "Blizzard Rune": { slot: "ammo", infinite: true, magicMult: 1.1 },
  "Thunder Rune": { slot: "ammo", infinite: true, magicMult: 1.14 },
  "Dragonfire Rune": { slot: "ammo", infinite: true, magicMult: 1.33 },
  "Frost Covenant Rune": { slot: "ammo", infinite: true, magicMult: 1.2 },
} satisfies Record<string, Equipment>;

/**
 * A union of the exact item names, which works because `rows` is checked with `satisfies` and not
 * annotated: with a declared type of Record<string, Equipment> the keys would widen to plain
 * string. Renaming or removing a row thus breaks the build wherever the old name is used as this
 * type. Lookups by plain string in the map below get no such check, and a name without a row gives
 * undefined, which is why the content test reads it with `?.`.
 */
export type EquipmentName = keyof typeof rows;

/** Everything that can be worn, by item name. Whoever looks for the best piece keeps the first of equals. */
export const EQUIPMENT: Readonly<Record<string, Equipment>> = rows;
