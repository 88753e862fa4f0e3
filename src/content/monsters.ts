/*
 * Lists what can be fought in each zone, with its figures and its loot. While the module loads,
 * each row takes its list of drops from the drops table, so that table must be ready first; an
 * import from there back to here could break the order of loading. The inner table is checked
 * against the zone ids, so a zone left out, a misspelt zone or a badly shaped row is a compile
 * error. It stays private, and the export shows the same objects under the wider type, where the
 * optional fields can be read on every row. Order and uniqueness are kept by hand, since the types
 * check neither.
 */
import type { ZoneId } from "../core/types";
import { DROPS, type Drop } from "./drops";

/**
 * A row describes a kind of monster and not one that is being fought. Each exists once and is
 * shared by all who read the table, and its figures are not marked readonly in this type. What
 * changes during a fight, such as the hit points left, has to be kept elsewhere: a row lowered
 * from 17 to 5 would stay at 5 for every later reader until the module is loaded anew.
 */
export interface Monster {
  /**
   * Unique over all zones, not just within one; the haunted rows keep to this with a prefix, as
   * h_chicken beside chicken. It is also the key under which the row finds its drops, so a new id
   * needs an entry of the same name there. The export widens it to a plain string, so the compiler
   * does not catch a misspelt id in a comparison.
   */
  id: string;
  /** Kills are counted by it. */
  name: string;
  /**
   * Rows rise by this within a zone, and equal levels may stand side by side, as the Blue Dragon
   * and the Restless Ghost do at 72. Zones overlap: the dungeon starts at 65 while the forest ends
   * at 68, and the haunted rows start again at 5. The zones joined end to end are therefore not
   * sorted. No other figure is computed from the level: at 160 the Void Lurker has 89,500 hit
   * points and the Drowned Colossus 42,000.
   */
  level: number;
  /**
   * Does not rise steadily with the level, so it cannot stand in for the order of a zone: the
   * Young Dragon at level 42 has 576 and the Dire Wolf after it, at 46, has 528. Bosses stand well
   * above their neighbours. The Goblin Chieftain has 495 where the Guard before him has 182, and
   * even the first monster of the forest, with 384, has less than he does.
   */
  hp: number;
  /** Accuracy. */
  atk: number;
  /** Scale of its damage. */
  str: number;
  /**
   * Below both atk and str in each row, though by no fixed share: the Chicken has 1 against an atk
   * of 2, the Siltjaw 420 against 1000. It may fall from one row to the next while the level
   * rises, as from the Skeleton's 78 to the Zombie's 72, which is how the rows differ in kind and
   * not only in strength.
   */
  def: number;
  /**
   * Not in step with the hit points, so the reward for each point differs widely between zones.
   * The Chicken gives 7 for 17, about 0.41 a point, the Fire Elemental 145 for 4328, about 0.03,
   * and the Frost Wolf 650 for 7360, about 0.09. A higher level does not promise more either: the
   * Giant Spider at 38 gives 23, the Goblin Chieftain at 35 gives 45. Changing hp alone shifts
   * this balance.
   */
  xp: number;
  /**
   * The low end first, then the high end. The type fixes that there are two numbers but not which
   * is larger, so the order is a rule for whoever adds a row. The low end may be 0, as in the
   * Chicken's [0, 2], so code must not take some gold for granted. In the frostlands the low end
   * is three times the xp, as 650 gives 1950 for the Frost Wolf, but both are written out, and
   * changing one leaves the other as it was.
   */
  gold: readonly [number, number];
  /**
   * Not unique and no substitute for the id: the haunted rows borrow the icons of other monsters,
   * as h_lich uses ice_lich. The names for bosses follow two patterns, boss_meadow for meadow_boss
   * but ruins_boss for ruins_boss, so an icon cannot be worked out from an id and has to be given
   * in each row.
   */
  icon: string;
  /**
   * Set on the haunted rows only, where it tells a monster from the one whose icon it shares:
   * chicken and h_chicken have the same icon, and only the second has a tint. Green and purple
   * take turns down that zone until its last row. The value "boss" is a tint like the others and
   * does not make a boss; the bosses of the other zones carry the flag below and no tint.
   */
  tint?: "green" | "purple" | "boss";
  /**
   * Either true or absent, never false, so test whether it is set and do not compare it with
   * false. Each zone has exactly one such row, and it is the last, which the types do not check: a
   * monster added at the end of a zone would come after its boss. Go by this flag and not by the
   * icon, since the Haunted Chieftain shows boss_meadow and is an ordinary monster.
   */
  boss?: true;
  /**
   * The very list that the drops table holds under the row's id, not a copy, so a change made to
   * that list shows in both places. The haunted rows have lists of their own: h_chicken reads
   * DROPS.h_chicken, and an item added for the Chicken does not come to it by way of this table.
   */
  drops: readonly Drop[];
}

// biome-ignore format: one row a line
const rows = {
  meadow: [
    { id: "chicken", name: "Chicken", level: 1, hp: 17, atk: 2, str: 2, def: 1, xp: 7, gold: [0, 2], icon: "chicken", drops: DROPS.chicken },
    { id: "rat", name: "Giant Rat", level: 3, hp: 30, atk: 3, str: 4, def: 2, xp: 9, gold: [2, 6], icon: "rat", drops: DROPS.rat },
    { id: "cow", name: "Cow", level: 6, hp: 53, atk: 7, str: 8, def: 4, xp: 12, gold: [6, 15], icon: "cow", drops: DROPS.cow },
    { id: "goblin", name: "Goblin", level: 12, hp: 86, atk: 13, str: 18, def: 7, xp: 14, gold: [14, 32], icon: "goblin", drops: DROPS.goblin },
    { id: "bandit", name: "Bandit", level: 20, hp: 119, atk: 22, str: 26, def: 12, xp: 17, gold: [22, 48], icon: "bandit", drops: DROPS.bandit },
    { id: "scorpion", name: "Scorpion", level: 22, hp: 141, atk: 26, str: 32, def: 16, xp: 21, gold: [28, 58], icon: "scorpion", drops: DROPS.scorpion },
    { id: "guard", name: "Guard", level: 28, hp: 182, atk: 35, str: 41, def: 22, xp: 27, gold: [38, 78], icon: "guard", drops: DROPS.guard },
    { id: "meadow_boss", name: "Goblin Chieftain", level: 35, hp: 495, atk: 55, str: 50, def: 42, xp: 45, gold: [110, 245], icon: "boss_meadow", boss: true, drops: DROPS.meadow_boss },
  ],
  forest: [
    { id: "spider", name: "Giant Spider", level: 38, hp: 384, atk: 66, str: 82, def: 38, xp: 23, gold: [75, 145], icon: "spider", drops: DROPS.spider },
    { id: "young_dragon", name: "Young Dragon", level: 42, hp: 576, atk: 82, str: 98, def: 48, xp: 30, gold: [120, 220], icon: "young_dragon", drops: DROPS.young_dragon },
    { id: "wolf", name: "Dire Wolf", level: 46, hp: 528, atk: 90, str: 110, def: 52, xp: 31, gold: [110, 195], icon: "wolf", drops: DROPS.wolf },
    { id: "orc", name: "Orc Warrior", level: 52, hp: 648, atk: 106, str: 130, def: 62, xp: 39, gold: [135, 245], icon: "orc", drops: DROPS.orc },
    { id: "green_dragon", name: "Green Dragon", level: 57, hp: 900, atk: 114, str: 142, def: 72, xp: 46, gold: [175, 315], icon: "green_dragon", drops: DROPS.green_dragon },
    { id: "troll", name: "Forest Troll", level: 60, hp: 822, atk: 122, str: 150, def: 75, xp: 49, gold: [165, 285], icon: "troll", drops: DROPS.troll },
    { id: "forest_boss", name: "Moss Giant Elder", level: 68, hp: 1500, atk: 144, str: 150, def: 92, xp: 110, gold: [315, 490], icon: "boss_forest", boss: true, drops: DROPS.forest_boss },
  ],
  dungeon: [
    { id: "skeleton", name: "Skeleton", level: 65, hp: 1196, atk: 146, str: 166, def: 78, xp: 62, gold: [205, 375], icon: "skeleton", drops: DROPS.skeleton },
    { id: "zombie", name: "Zombie", level: 68, hp: 1463, atk: 159, str: 179, def: 72, xp: 68, gold: [235, 415], icon: "zombie", drops: DROPS.zombie },
    { id: "blue_dragon", name: "Blue Dragon", level: 72, hp: 1671, atk: 179, str: 211, def: 92, xp: 78, gold: [265, 475], icon: "blue_dragon", drops: DROPS.blue_dragon },
    { id: "ghost", name: "Restless Ghost", level: 72, hp: 1736, atk: 172, str: 159, def: 68, xp: 65, gold: [225, 395], icon: "ghost", drops: DROPS.ghost },
    { id: "vampire", name: "Vampire", level: 78, hp: 1846, atk: 198, str: 192, def: 95, xp: 87, gold: [305, 545], icon: "vampire", drops: DROPS.vampire },
    { id: "demon", name: "Lesser Demon", level: 81, hp: 2002, atk: 211, str: 211, def: 102, xp: 97, gold: [335, 605], icon: "demon", drops: DROPS.demon },
    { id: "dungeon_boss", name: "Lich King", level: 85, hp: 2925, atk: 241, str: 231, def: 122, xp: 190, gold: [465, 785], icon: "boss_dungeon", boss: true, drops: DROPS.dungeon_boss },
  ],
  shadowlands: [
    { id: "wraith", name: "Shadow Wraith", level: 78, hp: 2324, atk: 207, str: 203, def: 85, xp: 97, gold: [255, 475], icon: "wraith", drops: DROPS.wraith },
    { id: "shade", name: "Void Shade", level: 82, hp: 2450, atk: 221, str: 203, def: 95, xp: 109, gold: [295, 545], icon: "shade", drops: DROPS.shade },
    { id: "red_dragon", name: "Red Dragon", level: 84, hp: 2548, atk: 245, str: 269, def: 115, xp: 141, gold: [415, 705], icon: "red_dragon", drops: DROPS.red_dragon },
    { id: "shadow_knight", name: "Dark Knight", level: 85, hp: 2681, atk: 235, str: 235, def: 108, xp: 129, gold: [375, 675], icon: "shadow_knight", drops: DROPS.shadow_knight },
    { id: "nightmare", name: "Nightmare", level: 86, hp: 2870, atk: 249, str: 241, def: 98, xp: 121, gold: [345, 635], icon: "nightmare", drops: DROPS.nightmare },
    { id: "soul_devourer", name: "Soul Devourer", level: 87, hp: 3031, atk: 258, str: 249, def: 105, xp: 137, gold: [405, 715], icon: "soul_devourer", drops: DROPS.soul_devourer },
    { id: "abyss_walker", name: "Abyss Walker", level: 88, hp: 3192, atk: 269, str: 263, def: 115, xp: 155, gold: [465, 835], icon: "abyss_walker", drops: DROPS.abyss_walker },
    { id: "shadow_boss", name: "Voidspawn", level: 94, hp: 4690, atk: 417, str: 406, def: 145, xp: 317, gold: [945, 1625], icon: "boss_shadow", boss: true, drops: DROPS.shadow_boss },
  ],
  volcano: [
    { id: "fire_elem", name: "Fire Elemental", level: 91, hp: 4328, atk: 293, str: 293, def: 105, xp: 145, gold: [425, 775], icon: "fire_elem", drops: DROPS.fire_elem },
    { id: "lava_golem", name: "Lava Golem", level: 92, hp: 4425, atk: 303, str: 297, def: 135, xp: 169, gold: [495, 905], icon: "lava_golem", drops: DROPS.lava_golem },
    { id: "black_dragon", name: "Black Dragon", level: 93, hp: 4568, atk: 357, str: 378, def: 152, xp: 237, gold: [695, 1185], icon: "black_dragon", drops: DROPS.black_dragon },
    { id: "magma_serpent", name: "Magma Serpent", level: 96, hp: 4620, atk: 333, str: 318, def: 122, xp: 197, gold: [595, 1085], icon: "magma_serpent", drops: DROPS.magma_serpent },
    { id: "phoenix", name: "Phoenix", level: 97, hp: 4538, atk: 342, str: 333, def: 128, xp: 209, gold: [635, 1145], icon: "phoenix", drops: DROPS.phoenix },
    { id: "inferno_titan", name: "Inferno Titan", level: 98, hp: 4770, atk: 378, str: 368, def: 148, xp: 261, gold: [795, 1445], icon: "inferno_titan", drops: DROPS.inferno_titan },
    { id: "ash_demon", name: "Ash Demon", level: 99, hp: 4853, atk: 398, str: 357, def: 138, xp: 241, gold: [715, 1285], icon: "ash_demon", drops: DROPS.ash_demon },
    { id: "volcano_boss", name: "Infernal Lord", level: 103, hp: 7575, atk: 591, str: 570, def: 165, xp: 625, gold: [1885, 3075], icon: "boss_volcano", boss: true, drops: DROPS.volcano_boss },
  ],
  frostlands: [
    { id: "ice_wolf", name: "Frost Wolf", level: 101, hp: 7360, atk: 472, str: 456, def: 175, xp: 650, gold: [1950, 3175], icon: "ice_wolf", drops: DROPS.ice_wolf },
    { id: "ice_elemental", name: "Ice Elemental", level: 102, hp: 7760, atk: 504, str: 488, def: 185, xp: 725, gold: [2175, 3525], icon: "ice_elemental", drops: DROPS.ice_elemental },
    { id: "yeti", name: "Frozen Yeti", level: 104, hp: 8400, atk: 536, str: 520, def: 198, xp: 800, gold: [2400, 3900], icon: "yeti", drops: DROPS.yeti },
    { id: "frost_giant", name: "Frost Giant", level: 106, hp: 9096, atk: 573, str: 557, def: 212, xp: 885, gold: [2655, 4305], icon: "frost_giant", drops: DROPS.frost_giant },
    { id: "ice_dragon", name: "Frost Dragon", level: 108, hp: 9896, atk: 616, str: 600, def: 228, xp: 975, gold: [2925, 4725], icon: "ice_dragon", drops: DROPS.ice_dragon },
    { id: "blizzard_wraith", name: "Blizzard Wraith", level: 109, hp: 9416, atk: 648, str: 616, def: 215, xp: 1050, gold: [3150, 5100], icon: "blizzard_wraith", drops: DROPS.blizzard_wraith },
    { id: "ice_golem", name: "Glacial Golem", level: 111, hp: 10_696, atk: 696, str: 680, def: 245, xp: 1175, gold: [3525, 5625], icon: "ice_golem", drops: DROPS.ice_golem },
    { id: "ice_lich", name: "Frozen Lich", level: 113, hp: 10_056, atk: 744, str: 696, def: 235, xp: 1265, gold: [3795, 6075], icon: "ice_lich", drops: DROPS.ice_lich },
    { id: "frost_boss", name: "Frozen Overlord", level: 115, hp: 14_000, atk: 856, str: 792, def: 275, xp: 1850, gold: [5550, 8850], icon: "boss_frost", boss: true, drops: DROPS.frost_boss },
  ],
  abyssal: [
    { id: "siltjaw", name: "Siltjaw", level: 131, hp: 16_000, atk: 1000, str: 680, def: 420, xp: 2800, gold: [8400, 13_600], icon: "siltjaw", drops: DROPS.siltjaw },
    { id: "abyssal_ray", name: "Abyssal Ray", level: 132, hp: 17_200, atk: 1060, str: 710, def: 445, xp: 3050, gold: [9150, 14_850], icon: "abyssal_ray", drops: DROPS.abyssal_ray },
    { id: "depth_stalker", name: "Depth Stalker", level: 133, hp: 18_400, atk: 1120, str: 740, def: 465, xp: 3300, gold: [9900, 16_100], icon: "depth_stalker", drops: DROPS.depth_stalker },
    { id: "deepfin_shark", name: "Deepfin Shark", level: 134, hp: 19_800, atk: 1185, str: 775, def: 490, xp: 3600, gold: [10_800, 17_400], icon: "deepfin_shark", drops: DROPS.deepfin_shark },
    { id: "lurking_horror", name: "Lurking Horror", level: 135, hp: 21_000, atk: 1255, str: 810, def: 510, xp: 3900, gold: [11_700, 18_900], icon: "lurking_horror", drops: DROPS.lurking_horror },
    { id: "razorjaw_eel", name: "Razorjaw Eel", level: 136, hp: 22_400, atk: 1320, str: 845, def: 530, xp: 4200, gold: [12_600, 20_400], icon: "razorjaw_eel", drops: DROPS.razorjaw_eel },
    { id: "void_banshee", name: "Void Banshee", level: 137, hp: 23_200, atk: 1425, str: 860, def: 545, xp: 4370, gold: [13_100, 21_200], icon: "void_banshee", drops: DROPS.void_banshee },
    { id: "crushclaw_crab", name: "Crushclaw Crab", level: 138, hp: 24_000, atk: 1390, str: 880, def: 560, xp: 4550, gold: [13_650, 22_050], icon: "crushclaw_crab", drops: DROPS.crushclaw_crab },
    { id: "tidewitch", name: "Tidewitch", level: 139, hp: 24_800, atk: 1490, str: 930, def: 570, xp: 4720, gold: [14_150, 22_850], icon: "tidewitch", drops: DROPS.tidewitch },
    { id: "coral_fiend", name: "Coral Fiend", level: 140, hp: 25_600, atk: 1460, str: 915, def: 580, xp: 4900, gold: [14_700, 23_700], icon: "coral_fiend", drops: DROPS.coral_fiend },
    { id: "abyssal_siren", name: "Abyssal Siren", level: 141, hp: 26_400, atk: 1510, str: 940, def: 590, xp: 5100, gold: [15_300, 24_600], icon: "abyssal_siren", drops: DROPS.abyssal_siren },
    { id: "abyssal_angler", name: "Abyssal Angler", level: 142, hp: 27_200, atk: 1530, str: 950, def: 600, xp: 5300, gold: [15_900, 25_500], icon: "abyssal_angler", drops: DROPS.abyssal_angler },
    { id: "abyssal_boss", name: "Drowned Colossus", level: 160, hp: 42_000, atk: 1950, str: 1200, def: 720, xp: 9500, gold: [28_500, 45_500], icon: "abyssal_boss", boss: true, drops: DROPS.abyssal_boss },
  ],
  ruins: [
    { id: "stone_warden", name: "Stone Warden", level: 146, hp: 54_000, atk: 2070, str: 1415, def: 760, xp: 9790, gold: [29_200, 47_300], icon: "stone_warden", drops: DROPS.stone_warden },
    { id: "tomb_eel", name: "Tomb Eel", level: 148, hp: 58_000, atk: 2210, str: 1485, def: 805, xp: 10_680, gold: [31_900, 51_600], icon: "tomb_eel", drops: DROPS.tomb_eel },
    { id: "ruin_guardian", name: "Ruin Guardian", level: 150, hp: 63_000, atk: 2345, str: 1545, def: 850, xp: 11_590, gold: [34_800, 56_000], icon: "ruin_guardian", drops: DROPS.ruin_guardian },
    { id: "golem_drifter", name: "Golem Drifter", level: 152, hp: 68_000, atk: 2485, str: 1615, def: 895, xp: 12_580, gold: [37_700, 60_800], icon: "golem_drifter", drops: DROPS.golem_drifter },
    { id: "hollow_sentinel", name: "Hollow Sentinel", level: 154, hp: 72_500, atk: 2620, str: 1690, def: 945, xp: 13_660, gold: [41_000, 66_200], icon: "hollow_sentinel", drops: DROPS.hollow_sentinel },
    { id: "cursed_archivist", name: "Cursed Archivist", level: 156, hp: 78_000, atk: 2770, str: 1770, def: 995, xp: 14_810, gold: [44_400, 71_800], icon: "cursed_archivist", drops: DROPS.cursed_archivist },
    { id: "relic_dragon", name: "Relic Dragon", level: 157, hp: 80_500, atk: 2850, str: 1810, def: 1022, xp: 15_480, gold: [46_200, 74_400], icon: "relic_dragon", drops: DROPS.relic_dragon },
    { id: "ruin_specter", name: "Ruin Specter", level: 158, hp: 83_500, atk: 2930, str: 1845, def: 1050, xp: 16_080, gold: [48_200, 78_000], icon: "ruin_specter", drops: DROPS.ruin_specter },
    { id: "void_lurker", name: "Void Lurker", level: 160, hp: 89_500, atk: 3095, str: 1930, def: 1105, xp: 17_450, gold: [52_400, 84_700], icon: "void_lurker", drops: DROPS.void_lurker },
    { id: "ruins_boss", name: "Relic Wraith", level: 185, hp: 141_500, atk: 4070, str: 2500, def: 1305, xp: 33_100, gold: [99_100, 158_400], icon: "ruins_boss", boss: true, drops: DROPS.ruins_boss },
  ],
  haunted: [
    { id: "h_chicken", name: "Haunted Chicken", level: 5, hp: 45, atk: 6, str: 7, def: 3, xp: 11, gold: [4, 12], icon: "chicken", tint: "green", drops: DROPS.h_chicken },
    { id: "h_spider", name: "Haunted Spider", level: 20, hp: 130, atk: 24, str: 28, def: 13, xp: 18, gold: [24, 50], icon: "spider", tint: "purple", drops: DROPS.h_spider },
    { id: "h_chieftain", name: "Haunted Chieftain", level: 40, hp: 430, atk: 72, str: 88, def: 42, xp: 26, gold: [85, 160], icon: "boss_meadow", tint: "green", drops: DROPS.h_chieftain },
    { id: "h_zombie", name: "Haunted Zombie", level: 60, hp: 850, atk: 125, str: 155, def: 78, xp: 50, gold: [170, 290], icon: "zombie", tint: "purple", drops: DROPS.h_zombie },
    { id: "h_demon", name: "Haunted Demon", level: 80, hp: 1950, atk: 205, str: 205, def: 100, xp: 95, gold: [330, 600], icon: "demon", tint: "green", drops: DROPS.h_demon },
    { id: "h_vampire", name: "Haunted Vampire", level: 100, hp: 6800, atk: 450, str: 430, def: 165, xp: 400, gold: [1500, 2500], icon: "vampire", tint: "purple", drops: DROPS.h_vampire },
    { id: "h_tidewitch", name: "Haunted Tidewitch", level: 120, hp: 16_500, atk: 980, str: 830, def: 340, xp: 2400, gold: [6500, 10_500], icon: "tidewitch", tint: "green", drops: DROPS.h_tidewitch },
    { id: "h_lich", name: "Haunted Lich", level: 140, hp: 25_600, atk: 1460, str: 915, def: 580, xp: 4900, gold: [14_700, 23_700], icon: "ice_lich", tint: "purple", drops: DROPS.h_lich },
    { id: "h_guardian", name: "Haunted Guardian", level: 165, hp: 98_500, atk: 3400, str: 2120, def: 1215, xp: 19_500, gold: [58_000, 93_000], icon: "ruin_guardian", tint: "green", drops: DROPS.h_guardian },
    { id: "haunted_boss", name: "Haunted Relic Wraith", level: 210, hp: 300_000, atk: 7000, str: 4300, def: 2300, xp: 62_000, gold: [180_000, 290_000], icon: "ruins_boss", tint: "boss", boss: true, drops: DROPS.haunted_boss },
  ],
} as const satisfies Record<ZoneId, readonly Monster[]>;

/** The monsters of each zone in rising level, its boss last. */
export const MONSTERS: Readonly<Record<ZoneId, readonly Monster[]>> = rows;
