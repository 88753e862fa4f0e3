import type { ItemName } from "./items";
import type { QuestDef } from "./quests";

/** The quests that stay for good: four stories whose steps open one after another. */
// biome-ignore format: one step a line
export const QUEST_CHAINS = {
  knights_vow: {
    name: "The Knight's Vow",
    desc: "A six-part journey to forge an unbreakable warrior spirit.",
    quests: [
      { id: "kv_1", rank: "B", name: "Steel and Will", desc: "Prove your dedication at the forge.", objectives: [{ type: "craft", item: "Steel Sword", qty: 500 }], reward: { gold: 25_000 } },
      { id: "kv_2", rank: "A", name: "Warrior's Path", desc: "A warrior is forged through battle.", objectives: [{ type: "kill_any", qty: 5000 }], reward: { items: [{ name: "Titanium Plate", rarity: 5 }] } },
      { id: "kv_3", rank: "A", name: "Into the Shadows", desc: "Survive the Shadowlands.", objectives: [{ type: "kill_zone", zone: "shadowlands", qty: 8000 }], reward: { items: [{ name: "Titanium Shield", rarity: 6 }] } },
      { id: "kv_4", rank: "S", name: "Trial by Fire", desc: "Endure the frozen wastes.", objectives: [{ type: "kill_zone", zone: "frostlands", qty: 12_000 }], reward: { items: [{ name: "Titanium Plate", rarity: 7 }] } },
      { id: "kv_5", rank: "S", name: "The Overlord's Test", desc: "Vanquish the Frozen Overlord again and again.", objectives: [{ type: "boss_kill", target: "frost_boss", qty: 15_000 }], reward: { items: [{ name: "Abyssal Greatsword", rarity: 6 }] } },
      { id: "kv_6", rank: "SS", name: "Knight's Vow", desc: "Prove your mastery of the Abyssal Depths.", objectives: [{ type: "boss_kill", target: "abyssal_boss", qty: 20_000 }], reward: { items: [{ name: "Knight's Tome" }] } },
    ],
  },
  mages_path: {
    name: "The Mage's Path",
    desc: "Master the arcane arts and unlock the ancient Frost Covenant.",
    quests: [
      { id: "mp_1", rank: "C", name: "Apprentice's Focus", desc: "Begin your arcane studies.", objectives: [{ type: "craft", item: "Minor Imbued Glyph", qty: 2000 }, { type: "reach_level", skill: "arcane_arts", qty: 40 }], reward: { gold: 25_000 } },
      { id: "mp_2", rank: "B", name: "Elemental Mastery", desc: "Command fire and frost at scale.", objectives: [{ type: "craft", item: "Frost Nova", qty: 5000 }, { type: "craft", item: "Fire Bolt", qty: 5000 }], reward: { items: [{ name: "Mage Robe", rarity: 6 }] } },
      { id: "mp_3", rank: "A", name: "Battle Mage", desc: "Prove your power in combat.", objectives: [{ type: "kill_magic_zone", zone: "shadowlands", qty: 10_000 }, { type: "reach_level", skill: "arcane_arts", qty: 60 }], reward: { items: [{ name: "Warlock Staff", rarity: 6 }] } },
      { id: "mp_4", rank: "A", name: "Molten Arcana", desc: "Unleash arcane destruction across the volcanic wastes.", objectives: [{ type: "kill_magic_zone", zone: "volcano", qty: 25_000 }, { type: "reach_level", skill: "arcane_arts", qty: 75 }], reward: { items: [{ name: "Archmage Staff", rarity: 7 }] } },
      { id: "mp_5", rank: "S", name: "Arctic Dominion", desc: "Dominate the frozen wastes with magic.", objectives: [{ type: "kill_magic_zone", zone: "frostlands", qty: 50_000 }, { type: "reach_level", skill: "arcane_arts", qty: 90 }], reward: { items: [{ name: "Abyssweave Staff", rarity: 6 }] } },
      { id: "mp_6", rank: "SS", name: "The Frost Covenant", desc: "Transcend mortal limits through endless arcane mastery.", objectives: [{ type: "kill_magic_zone", zone: "abyssal", qty: 100_000 }, { type: "reach_level", skill: "arcane_arts", qty: 110 }], reward: { gold: 0, rune: "Frost Covenant Rune", notify: "The Frost Covenant Rune has been bound to your soul. Find it in Arcane Arts." } },
    ],
  },
  ranger_path: {
    name: "The Ranger's Path",
    desc: "Master the bow and earn the Runic Quiver.",
    quests: [
      { id: "rp_1", rank: "C", name: "Fletcher's Discipline", desc: "Every arrow you loose, you made first.", objectives: [{ type: "craft", item: "Steel Arrows", qty: 340_000 }, { type: "reach_level", skill: "ranged", qty: 40 }], reward: { gold: 25_000 } },
      { id: "rp_2", rank: "B", name: "Marksman's Kit", desc: "Stock arrows worthy of a marksman.", objectives: [{ type: "craft", item: "Titanium Arrows", qty: 240_000 }, { type: "craft", item: "Mythril Arrows", qty: 250_000 }], reward: { items: [{ name: "Red Dragon Tunic", rarity: 6 }] } },
      { id: "rp_3", rank: "A", name: "Battle Archer", desc: "Prove your aim in combat.", objectives: [{ type: "kill_ranged_zone", zone: "shadowlands", qty: 10_000 }, { type: "reach_level", skill: "ranged", qty: 60 }], reward: { items: [{ name: "Elder Bow", rarity: 6 }] } },
      { id: "rp_4", rank: "A", name: "Volcanic Volley", desc: "Rain arrows across the volcanic wastes.", objectives: [{ type: "kill_ranged_zone", zone: "volcano", qty: 25_000 }, { type: "reach_level", skill: "ranged", qty: 75 }], reward: { items: [{ name: "Frozen Bow", rarity: 7 }] } },
      { id: "rp_5", rank: "S", name: "Arctic Marksman", desc: "Dominate the frozen wastes with your bow.", objectives: [{ type: "kill_ranged_zone", zone: "frostlands", qty: 50_000 }, { type: "reach_level", skill: "ranged", qty: 90 }], reward: { items: [{ name: "Tidalscale Crossbow", rarity: 6 }] } },
      { id: "rp_6", rank: "SS", name: "The Ranger's Creed", desc: "Prove absolute mastery of the bow in the Abyssal Depths.", objectives: [{ type: "kill_ranged_zone", zone: "abyssal", qty: 100_000 }, { type: "reach_level", skill: "ranged", qty: 110 }], reward: { items: [{ name: "Runic Quiver", rarity: 12 }] } },
    ],
  },
  berserker_path: {
    name: "The Berserker's Path",
    desc: "Trade caution for fury and earn the Berserker's Sigil.",
    quests: [
      { id: "bp_1", rank: "C", name: "Forged Fury", desc: "A berserker knows the weight of every blade.", objectives: [{ type: "craft", item: "Steel Greatsword", qty: 500 }, { type: "reach_level", skill: "strength", qty: 40 }], reward: { gold: 25_000 } },
      { id: "bp_2", rank: "B", name: "Twin Edges", desc: "Forge the greatblades that will carry your fury.", objectives: [{ type: "craft", item: "Cobalt Greatsword", qty: 400 }, { type: "craft", item: "Titanium Greatsword", qty: 400 }], reward: { items: [{ name: "Mythril Greatsword", rarity: 6 }] } },
      { id: "bp_3", rank: "A", name: "Tempered Steel", desc: "Prove your fury in combat.", objectives: [{ type: "kill_melee_zone", zone: "shadowlands", qty: 10_000 }, { type: "reach_level", skill: "attack", qty: 60 }], reward: { items: [{ name: "Frost Greatsword", rarity: 6 }] } },
      { id: "bp_4", rank: "A", name: "Molten Wrath", desc: "Carve through the volcanic wastes.", objectives: [{ type: "kill_melee_zone", zone: "volcano", qty: 25_000 }, { type: "reach_level", skill: "strength", qty: 75 }], reward: { items: [{ name: "Frost Plate", rarity: 7 }] } },
      { id: "bp_5", rank: "S", name: "Frozen Fury", desc: "Let nothing in the frozen wastes stand.", objectives: [{ type: "kill_melee_zone", zone: "frostlands", qty: 50_000 }, { type: "reach_level", skill: "attack", qty: 90 }], reward: { items: [{ name: "Abyssal Greatsword", rarity: 6 }] } },
      { id: "bp_6", rank: "SS", name: "The Berserker's Oath", desc: "Swear the oath in the Abyssal Depths and claim your sigil.", objectives: [{ type: "kill_melee_zone", zone: "abyssal", qty: 100_000 }, { type: "reach_level", skill: "strength", qty: 110 }], reward: { items: [{ name: "Berserker's Sigil", rarity: 14 }] } },
    ],
  },
} as const satisfies Readonly<Record<string, { name: string; desc: string; quests: readonly QuestDef<ItemName>[] }>>;

/** And what can be done in the zones, open from the start. */
// biome-ignore format: one quest a line
export const STANDALONE_QUESTS: readonly QuestDef<ItemName>[] = [
  { id: "sq_meadow", rank: "E", chain: null, zone: "meadow", name: "First Strike", desc: "Prove yourself in the Verdant Meadows.", objectives: [{ type: "kill", target: "Goblin", qty: 100 }], reward: { gold: 5000, items: [{ name: "Copper Sword", rarity: 3 }] } },
  { id: "sq_chieftain", rank: "D", chain: null, zone: "meadow", name: "Chieftain's Fall", desc: "Bring down the Goblin Chieftain.", objectives: [{ type: "boss_kill", target: "meadow_boss", qty: 1 }], reward: { gold: 10_000, items: [{ name: "Wool Cape", rarity: 3 }] } },
  { id: "sq_woodsman", rank: "D", chain: null, zone: "forest", name: "The Woodsman", desc: "Supply the town with timber.", objectives: [{ type: "gather", item: "Logs", qty: 500 }, { type: "gather", item: "Birch Logs", qty: 250 }], reward: { gold: 15_000, items: [{ name: "Iron Helm", rarity: 3 }] } },
  { id: "sq_dark", rank: "C", chain: null, zone: "forest", name: "Into the Dark", desc: "Face the Forest Guardian.", objectives: [{ type: "boss_kill", target: "forest_boss", qty: 1 }], reward: { gold: 25_000, items: [{ name: "Iron Helm", rarity: 4 }] } },
  { id: "sq_halls", rank: "C", chain: null, zone: "dungeon", name: "Restless Halls", desc: "Clear the halls of the Ancient Dungeon.", objectives: [{ type: "kill_zone", zone: "dungeon", qty: 300 }], reward: { gold: 40_000, items: [{ name: "Shadow Cape", rarity: 4 }] } },
  { id: "sq_dungeon", rank: "B", chain: null, zone: "dungeon", name: "Dungeon Delver", desc: "Delve deep into the Ancient Dungeon.", objectives: [{ type: "boss_kill", target: "dungeon_boss", qty: 3 }], reward: { gold: 80_000, items: [{ name: "Cobalt Sword", rarity: 5 }] } },
  { id: "sq_shadow", rank: "B", chain: null, zone: "shadowlands", name: "Shadow Walker", desc: "Survive the Shadowlands.", objectives: [{ type: "kill_zone", zone: "shadowlands", qty: 500 }], reward: { gold: 150_000, items: [{ name: "Cobalt Shield", rarity: 6 }] } },
  { id: "sq_voidspawn", rank: "B", chain: null, zone: "shadowlands", name: "Void Breaker", desc: "Face the Voidspawn in the Shadowlands.", objectives: [{ type: "boss_kill", target: "shadow_boss", qty: 3 }], reward: { gold: 150_000, items: [{ name: "Void Ring", rarity: 5 }] } },
  { id: "sq_ember", rank: "A", chain: null, zone: "volcano", name: "Ashwalker", desc: "Hold your ground on the Molten Peak.", objectives: [{ type: "kill_zone", zone: "volcano", qty: 500 }], reward: { gold: 300_000, items: [{ name: "Void Heart", rarity: 6 }] } },
  { id: "sq_volcano", rank: "A", chain: null, zone: "volcano", name: "Peak Survivor", desc: "Conquer the Molten Peak.", objectives: [{ type: "boss_kill", target: "volcano_boss", qty: 5 }], reward: { gold: 400_000, items: [{ name: "Titanium Plate", rarity: 6 }] } },
  { id: "sq_frost", rank: "A", chain: null, zone: "frostlands", name: "Frostbound", desc: "Brave the cold of the Frozen Wastes.", objectives: [{ type: "kill_zone", zone: "frostlands", qty: 500 }], reward: { gold: 600_000, items: [{ name: "Frost Ring", rarity: 6 }] } },
  { id: "sq_overlord", rank: "S", chain: null, zone: "frostlands", name: "Overlord's Fall", desc: "Topple the Frozen Overlord.", objectives: [{ type: "boss_kill", target: "frost_boss", qty: 5 }], reward: { gold: 1_000_000, items: [{ name: "Frost Cape", rarity: 7 }] } },
  { id: "sq_abyss", rank: "S", chain: null, zone: "abyssal", name: "Abyss Watcher", desc: "Stand against the Abyssal Depths.", objectives: [{ type: "kill_zone", zone: "abyssal", qty: 500 }], reward: { gold: 1_000_000, items: [{ name: "Abyssal Greatsword", rarity: 7 }] } },
  { id: "sq_colossus", rank: "S", chain: null, zone: "abyssal", name: "Tidebreaker", desc: "Defeat the Drowned Colossus.", objectives: [{ type: "boss_kill", target: "abyssal_boss", qty: 5 }], reward: { gold: 2_000_000, items: [{ name: "Glacial Amulet", rarity: 7 }] } },
  { id: "sq_ruins", rank: "S", chain: null, zone: "ruins", name: "Echoes of the Ruins", desc: "Explore the sunken city of the Drowned Ruins.", objectives: [{ type: "kill_zone", zone: "ruins", qty: 500 }], reward: { gold: 4_000_000, items: [{ name: "Frost Ring", rarity: 8 }] } },
  { id: "sq_wraith", rank: "SS", chain: null, zone: "ruins", name: "Wraithfall", desc: "Lay the Relic Wraith to rest.", objectives: [{ type: "boss_kill", target: "ruins_boss", qty: 3 }], reward: { gold: 8_000_000, items: [{ name: "Glacial Amulet", rarity: 9 }] } },
];
