/*
 * Lists pets as plain data: what each adds while worn, and how a player comes by it. One base
 * shape holds what the tables share, and three narrower shapes add the source: a boss, a monster
 * or a trained skill. The first table needs no narrower shape, since its rows say for themselves
 * whether they are earned in an event, bought with gold or owned from the start. The last table
 * gives further monsters a chance at a pet that is already listed, and points to it by its display
 * name. Nothing here rolls a drop or applies a bonus.
 */
import type { GatheringSkill, SkillId } from "../core/types";
import type { MonsterId } from "./drops";

/**
 * What a worn pet adds to. Fractions, but for the five stats without `_pct` in points, `hp_per_tick` and `flat_dmg` in
 * hit points, and `fish_pearl` and `mine_gem` in finds an hour.
 */
export type PetBonus =
  | "atk"
  | "str"
  | "def"
  | "rng"
  | "mag"
  | "atk_pct"
  | "str_pct"
  | "def_pct"
  | "rng_pct"
  | "mag_pct"
  | "lifesteal"
  | "hp_per_tick"
  | "flat_dmg"
  | "luck"
  | "xp_boost"
  | "divinity_xp_boost"
  | "gold_boost"
  | "halloween_candy"
  | "bone_double"
  | "tool_speed"
  | "production_speed"
  | "walk_speed"
  | "skill_speed"
  | "treasure_find"
  | "wc_double"
  | "wc_triple"
  | "fish_bonus"
  | "fish_pearl"
  | "mining_coal"
  | "mine_gem"
  | "smith_extra"
  | "craft_extra"
  | "cook_extra"
  | "alch_extra"
  | "arcane_extra"
  | "blessing_power"
  | "thieving_success"
  | "thieving_double";

/**
 * The optional fields tell how a pet is come by. In `EVENT_PETS` each row sets exactly one of
 * `eventOnly`, `cost` and `starter`, and a new row should keep to that. The type does not enforce
 * it: all three are optional, so a row with none or with two compiles as well. The boss, monster
 * and skill tables set none of them, as their source lies in fields of their own.
 */
export interface PetDef {
  /** The pet as an item. */
  name: string;
  /**
   * Not to be derived from the name: "American Eagle" has `aeagle`, "Tracker" has `bonedog`, and
   * "Moose" has `goldmoose` while `moose` belongs to "Canadian Moose". Each new pet needs its icon
   * spelled out.
   */
  icon: string;
  /**
   * A stat that is left out is undefined, not 0, so code that sums bonuses has to supply the zero.
   * A value may be negative: the three moose carry `gold_boost: -0.2`, a loss of 20%. Fractions
   * come on top of the normal amount, so `treasure_find: 1` reads as 2x in the text, and
   * `walk_speed: 0.25` is shown as 25% less walk time. `desc` repeats these numbers by hand, so
   * change both together.
   */
  bonus: Readonly<Partial<Record<PetBonus, number>>>;
  /** The bonus in words. */
  desc: string;
  /**
   * Optional here because the event and skill tables carry none; `BossPet` and `MonsterPet` make
   * it required.
   */
  lore?: string;
  /** The skill that the pet's perks belong to. */
  skill?: SkillId;
  /** Earned in the shop of a seasonal event. */
  eventOnly?: true;
  /** Sold by the pet shop. */
  cost?: { readonly gold: number };
  /** Owned by every player. */
  starter?: true;
  /** Set on the mutated variant of a boss pet. */
  isRecolor?: true;
}

/**
 * Two kinds of pet share this shape and are told apart by `dropChance`: above 0 the pet comes from
 * kills of `bossId`, at 0 from chests. Code that lists sources has to treat 0 as "not from kills"
 * and not as a missing value. `recolor` holds a name, an icon and at times a line of text, but no
 * bonus, so a mutated variant has no numbers of its own in this table.
 */
export interface BossPet extends PetDef {
  /**
   * Spelled out, as neither name nor icon yields it: "Voidspawn Pet" has `void_spawn_pet`, and
   * "Pokoli" has `haunted_ghost` with the icon `ghost_pet`. The event and skill tables have no
   * ids, so code that handles pets of all tables has to go by name.
   */
  id: string;
  /**
   * Narrows the optional field of `PetDef` to a required one, so a boss pet without lore does not
   * compile.
   */
  lore: string;
  /** The boss that leaves it, or the weekly boss whose chests hold it. */
  bossId: string;
  /** Chance of a kill; 0 for the pets of chests. */
  dropChance: number;
  /** Its mutated variant; `desc` is that one's own second line. */
  recolor?: { readonly name: string; readonly icon: string; readonly desc?: string };
  /**
   * Narrower than in `PetDef`: a boss pet can belong to a gathering skill only. The pets of the
   * three skill bosses set it, and there it settles what `skill_speed` and `treasure_find` act on,
   * as those two names leave the skill open. With `woodcutting`, `skill_speed: 0.25` means +25%
   * Woodcutting Speed; with `fishing`, the same number speeds up fishing.
   */
  skill?: GatheringSkill;
}

/**
 * Has neither a recolor nor the chest case of `BossPet`. A row names a single monster; where
 * several are to leave the same pet, the others go into `EXTRA_PET_DROPS`, as is done for the boss
 * pet "Pokoli".
 */
export interface MonsterPet extends PetDef {
  /**
   * Here it happens to be the name in lower case, but the icon may differ, as for "Tracker", so
   * neither stands in for the other.
   */
  id: string;
  lore: string;
  /**
   * Drawn from the `MonsterId` union, so a misspelled monster does not compile. The `bossId` of a
   * boss pet is a plain string and gets no such check.
   */
  monsterId: MonsterId;
  /**
   * A fraction for one kill, not a percentage: 0.00001 is 1 in 100,000 and 0.00002 is 1 in 50,000.
   * `EXTRA_PET_DROPS` uses the same unit but writes it as a quotient, such as `1 / 100_000`. With
   * independent rolls, 50,000 kills at 0.00002 give at least one pet about 63% of the time, not
   * for certain.
   */
  dropChance: number;
}

/**
 * Carries no chance and no id: a row states the skill and the bonus, and how likely the find is
 * has to come from elsewhere.
 */
export interface SkillPet extends PetDef {
  /**
   * Required, since it is the row's only link to where the pet is found. Any `SkillId` fits, not
   * just a gathering skill: the table also covers production skills, `divinity` and `thieving`.
   */
  skill: SkillId;
}

// biome-ignore format: one row a line
export const EVENT_PETS: readonly PetDef[] = [
  { name: "Chocolate Bear", icon: "chocolate_bear", bonus: { str: 100, rng: 100, mag: 100 }, desc: "+100 STR, RNG, MAG", eventOnly: true },
  { name: "Chocolate Turtle", icon: "chocolate_turtle", bonus: { def: 200 }, desc: "+200 DEF", eventOnly: true },
  { name: "Chocolate Rabbit", icon: "chocolate_rabbit", bonus: { luck: 0.1 }, desc: "+10% Drop Rate", eventOnly: true },
  { name: "Chocolate Horse", icon: "chocolate_horse", bonus: { xp_boost: 0.1 }, desc: "+10% All XP", eventOnly: true },
  { name: "Bear", icon: "bear", bonus: { str: 100, rng: 100, mag: 100 }, desc: "+100 STR, RNG, MAG", cost: { gold: 100_000_000 } },
  { name: "Turtle", icon: "turtle", bonus: { def: 200 }, desc: "+200 DEF", cost: { gold: 100_000_000 } },
  { name: "Easter Bunny", icon: "easter_bunny", bonus: { tool_speed: 0.1 }, desc: "+10% Gathering Speed", eventOnly: true },
  { name: "Easter Chick", icon: "easter_chick", bonus: { hp_per_tick: 25 }, desc: "+25 HP per combat tick", eventOnly: true },
  { name: "Easter Lamb", icon: "easter_lamb", bonus: { divinity_xp_boost: 0.2 }, desc: "+20% Divinity XP", eventOnly: true },
  { name: "Easter Duckling", icon: "easter_duckling", bonus: { production_speed: 0.1 }, desc: "+10% Production Speed", eventOnly: true },
  { name: "American Eagle", icon: "aeagle", bonus: { walk_speed: 0.25 }, desc: "-25% Walk Time in all zones", eventOnly: true },
  { name: "Canadian Moose", icon: "moose", bonus: { def_pct: 0.1, hp_per_tick: 10, lifesteal: 0.01, gold_boost: -0.2 }, desc: "+10% DEF, +10 HP per tick, +1% LS, -20% Gold", eventOnly: true },
  { name: "Black Cat", icon: "black_cat", bonus: { tool_speed: 0.1, production_speed: 0.1 }, desc: "+10% Gathering Speed, +10% Production Speed", eventOnly: true },
  { name: "Pumpkin Slime", icon: "pumpkin_slime", bonus: { str: 120, rng: 120, mag: 120, hp_per_tick: 15 }, desc: "+120 STR, RNG, MAG, +15 HP per tick", eventOnly: true },
  { name: "White Bear", icon: "bearpremium", bonus: { str: 100, rng: 100, mag: 100 }, desc: "+100 STR, RNG, MAG", starter: true },
  { name: "Orange Turtle", icon: "turtlepremium", bonus: { def: 200 }, desc: "+200 DEF", starter: true },
  { name: "Rabbit", icon: "rabbit", bonus: { luck: 0.1 }, desc: "+10% Drop Rate", cost: { gold: 100_000_000 } },
  { name: "Horse", icon: "horse", bonus: { xp_boost: 0.1 }, desc: "+10% All XP", cost: { gold: 100_000_000 } },
  { name: "Bunny", icon: "bunny", bonus: { tool_speed: 0.1 }, desc: "+10% Gathering Speed", cost: { gold: 100_000_000 } },
  { name: "Chick", icon: "chick", bonus: { hp_per_tick: 25 }, desc: "+25 HP per combat tick", cost: { gold: 100_000_000 } },
  { name: "Duckling", icon: "duckling", bonus: { production_speed: 0.1 }, desc: "+10% Production Speed", cost: { gold: 100_000_000 } },
  { name: "Lamb", icon: "lamb", bonus: { divinity_xp_boost: 0.2 }, desc: "+20% Divinity XP", cost: { gold: 100_000_000 } },
  { name: "Eagle", icon: "eagle", bonus: { walk_speed: 0.25 }, desc: "-25% Walk Time in all zones", cost: { gold: 100_000_000 } },
  { name: "Moose", icon: "goldmoose", bonus: { def_pct: 0.1, hp_per_tick: 10, lifesteal: 0.01, gold_boost: -0.2 }, desc: "+10% DEF, +10 HP per tick, +1% LS, -20% Gold", cost: { gold: 100_000_000 } },
  { name: "Black & White Horse", icon: "black_white_horse", bonus: { xp_boost: 0.1 }, desc: "+10% All XP", starter: true },
  { name: "Orange Rabbit", icon: "orange_rabbit", bonus: { luck: 0.1 }, desc: "+10% Drop Rate", starter: true },
  { name: "Brown Bunny", icon: "brown_bunny", bonus: { tool_speed: 0.1 }, desc: "+10% Gathering Speed", starter: true },
  { name: "Green Chick", icon: "green_chick", bonus: { hp_per_tick: 25 }, desc: "+25 HP per combat tick", starter: true },
  { name: "Blue Duckling", icon: "blue_duckling", bonus: { production_speed: 0.1 }, desc: "+10% Production Speed", starter: true },
  { name: "Brown Lamb", icon: "brown_lamb", bonus: { divinity_xp_boost: 0.2 }, desc: "+20% Divinity XP", starter: true },
  { name: "Red Eagle", icon: "redeagle", bonus: { walk_speed: 0.25 }, desc: "-25% Walk Time in all zones", starter: true },
  { name: "Purple Moose", icon: "purplemoose", bonus: { def_pct: 0.1, hp_per_tick: 10, lifesteal: 0.01, gold_boost: -0.2 }, desc: "+10% DEF, +10 HP per tick, +1% LS, -20% Gold", starter: true },
];

/**
 * The rows fall into three groups. The eight with `dropChance: 0.00001` each have a `recolor`.
 * "Pokoli" has none and drops at 0.01, or 1 in 100, from `haunted_boss`; nine monsters in
 * `EXTRA_PET_DROPS` point to it as well, at chances from 1 in 100,000 up to 1 in 1000. That link
 * is the bare name, so renaming the pet here but not there breaks it without a compile error. The
 * last four have 0 and come out of chests.
 */
export const BOSS_PETS: readonly BossPet[] = [
  {
    name: "Goblin Chieftain Pet",
    id: "goblin_chieftain_pet",
    icon: "goblin_chieftain_pet",
    bonus: { gold_boost: 0.35 },
    desc: "+35% Gold from combat",
    lore: "A greedy little runt that hoards every coin it finds.",
    bossId: "meadow_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Goblin Chieftain Pet", icon: "goblin_chieftain_pet_1" },
  },
  {
    name: "Moss Giant Pet",
    id: "moss_giant_pet",
    icon: "moss_giant_pet",
    bonus: { tool_speed: 0.15 },
    desc: "+15% Gathering Speed",
    lore: "Born from the roots of the Darkwood, it hums with ancient energy.",
    bossId: "forest_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Moss Giant Pet", icon: "moss_giant_pet_1" },
  },
  {
    name: "Lich King Pet",
    id: "lich_king_pet",
    icon: "lich_king_pet",
    bonus: { atk_pct: 0.1, str_pct: 0.1 },
    desc: "+10% ATK & STR",
    lore: "A fragment of undying will, bound to serve beyond death.",
    bossId: "dungeon_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Lich King Pet", icon: "lich_king_pet_1", desc: "Affected by Renaru's curse" },
  },
  {
    name: "Voidspawn Pet",
    id: "void_spawn_pet",
    icon: "void_spawn_pet",
    bonus: { mag_pct: 0.1, rng_pct: 0.1 },
    desc: "+10% MAG & RNG",
    lore: "Torn from the rift between worlds. Its red eyes never blink.",
    bossId: "shadow_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Voidspawn Pet", icon: "void_spawn_pet_1" },
  },
  {
    name: "Infernal Lord Pet",
    id: "infernal_lord_pet",
    icon: "infernal_lord_pet",
    bonus: { lifesteal: 0.02 },
    desc: "+2% LS",
    lore: "Forged in the heart of Molten Peak. Its core burns eternal.",
    bossId: "volcano_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Infernal Lord Pet", icon: "infernal_lord_pet_1" },
  },
  {
    name: "Frozen Overlord Pet",
    id: "frozen_overlord_pet",
    icon: "frozen_overlord_pet",
    bonus: { def_pct: 0.2 },
    desc: "+20% DEF",
    lore: "Encased in permafrost, it endures what would shatter mountains.",
    bossId: "frost_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Frozen Overlord Pet", icon: "frozen_overlord_pet_1" },
  },
  {
    name: "Drowned Colossus Pet",
    id: "drowned_colossus_pet",
    icon: "drowned_colossus_pet",
    bonus: { atk_pct: 0.15, str_pct: 0.15, rng_pct: 0.15, mag_pct: 0.15, lifesteal: 0.01 },
    desc: "+15% ATK, STR, RNG, MAG + 1% LS",
    lore: "A shard of the Colossus itself. The abyss trembles in its presence.",
    bossId: "abyssal_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Drowned Colossus Pet", icon: "drowned_colossus_pet_1" },
  },
  {
    name: "Relic Wraith Pet",
    id: "relic_wraith_pet",
    icon: "relic_wraith_pet",
    bonus: { def_pct: 0.2, lifesteal: 0.03, hp_per_tick: 30 },
    desc: "+20% DEF, +3% LS, +30 HP/tick",
    lore: "A guardian spirit that held its post long after everyone it protected was gone. At your side, it finally remembers what it was for.",
    bossId: "ruins_boss",
    dropChance: 0.00001,
    recolor: { name: "Mutated Relic Wraith Pet", icon: "relic_wraith_pet_1" },
  },
  {
    name: "Pokoli",
    id: "haunted_ghost",
    icon: "ghost_pet",
    bonus: { halloween_candy: 0.25, lifesteal: 0.02, hp_per_tick: 15 },
    desc: "+25% passive Halloween Candy, +2% LS, +15 HP/tick",
    lore: "It used to do something with trains... probably.",
    bossId: "haunted_boss",
    dropChance: 0.01,
  },
  {
    name: "Vampire Lord Pet",
    id: "vampire_lord_pet",
    icon: "vampire_lord_pet",
    bonus: { atk_pct: 0.25, str_pct: 0.25, lifesteal: 0.05 },
    desc: "+25% ATK & STR, +5% LS",
    lore: "A sliver of Ashlyn's power.",
    bossId: "world_boss_ashlyn",
    dropChance: 0,
  },
  {
    name: "Elder Treant Pet",
    id: "treant_pet",
    icon: "treant_pet",
    bonus: { skill_speed: 0.25, treasure_find: 1, wc_triple: 0.1 },
    desc: "+25% Woodcutting Speed, 2x Bird Nests, 10% chance for 3x Logs",
    lore: "A seed that remembers the oldest tree.",
    bossId: "skill_boss_treant",
    dropChance: 0,
    skill: "woodcutting",
  },
  {
    name: "Kraken Pet",
    id: "kraken_pet",
    icon: "kraken_pet",
    bonus: { skill_speed: 0.25, treasure_find: 1, fish_pearl: 12 },
    desc: "+25% Fishing Speed, 2x Underwater Chests, bonus Pearls",
    lore: "An ink cloud that follows the nets.",
    bossId: "skill_boss_kraken",
    dropChance: 0,
    skill: "fishing",
  },
  {
    name: "Stone Golem Pet",
    id: "golem_pet",
    icon: "golem_pet",
    bonus: { skill_speed: 0.25, treasure_find: 1, mine_gem: 20 },
    desc: "+25% Mining Speed, 2x Gem Bags, bonus Gems",
    lore: "A chip off the mountain that walks.",
    bossId: "skill_boss_golem",
    dropChance: 0,
    skill: "mining",
  },
];

/** Left by ordinary monsters. */
export const MONSTER_PETS: readonly MonsterPet[] = [
  {
    name: "Tracker",
    id: "tracker",
    icon: "bonedog",
    bonus: { bone_double: 0.25 },
    desc: "25% chance to double Bone drops",
    lore: "A loyal hound that digs an extra set of bones out of every hunt.",
    monsterId: "wolf",
    dropChance: 0.00001,
  },
  {
    name: "Nibbles",
    id: "nibbles",
    icon: "nibbles",
    bonus: { flat_dmg: 10 },
    desc: "+10 damage every hit",
    lore: "A scrappy rat that gnaws on anything that moves.",
    monsterId: "rat",
    dropChance: 0.00002,
  },
];

/** Found by training their skill. */
// biome-ignore format: one row a line
export const SKILL_PETS: readonly SkillPet[] = [
  { name: "Cole", icon: "miningpet", skill: "mining", bonus: { mining_coal: 1 }, desc: "Chance for bonus Coal while Mining" },
  { name: "Chuck", icon: "woodcuttingpet", skill: "woodcutting", bonus: { wc_double: 0.25 }, desc: "25% chance for an extra Log" },
  { name: "Otto", icon: "fishingpet", skill: "fishing", bonus: { fish_bonus: 0.2 }, desc: "20% chance for a Fish one tier higher" },
  { name: "Sparky", icon: "smithingpet", skill: "smithing", bonus: { smith_extra: 0.12 }, desc: "12% chance to Smith an extra item for free" },
  { name: "Webber", icon: "craftingpet", skill: "crafting", bonus: { craft_extra: 0.12 }, desc: "12% chance to Craft an extra item for free" },
  { name: "Sushi", icon: "cookingpet", skill: "cooking", bonus: { cook_extra: 0.12 }, desc: "12% chance to Cook an extra portion for free" },
  { name: "Newt", icon: "alchemypet", skill: "alchemy", bonus: { alch_extra: 0.12 }, desc: "12% chance to Brew an extra potion for free" },
  { name: "Sage", icon: "arcaneartspet", skill: "arcane_arts", bonus: { arcane_extra: 0.12 }, desc: "12% chance to Imbue an extra item for free" },
  { name: "Halo", icon: "divinitypet", skill: "divinity", bonus: { blessing_power: 0.3 }, desc: "+30% Blessing Power" },
  { name: "Robin", icon: "thievingpet", skill: "thieving", bonus: { thieving_success: 0.15, thieving_double: 0.1 }, desc: "+15% Thieving Success, +10% double loot" },
];

/** Pets that kills of further monsters may leave, with the chance of a kill. */
export const EXTRA_PET_DROPS: Readonly<Record<string, { readonly pet: string; readonly chance: number }>> = {
  h_chicken: { pet: "Pokoli", chance: 1 / 100_000 },
  h_spider: { pet: "Pokoli", chance: 1 / 75_000 },
  h_chieftain: { pet: "Pokoli", chance: 1 / 50_000 },
  h_zombie: { pet: "Pokoli", chance: 1 / 35_000 },
  h_demon: { pet: "Pokoli", chance: 1 / 20_000 },
  h_vampire: { pet: "Pokoli", chance: 1 / 10_000 },
  h_tidewitch: { pet: "Pokoli", chance: 1 / 5000 },
  h_lich: { pet: "Pokoli", chance: 1 / 2500 },
  h_guardian: { pet: "Pokoli", chance: 1 / 1000 },
} satisfies Partial<Record<MonsterId, { pet: string; chance: number }>>;
