import type { GatheringSkill } from "../core/types";

/* The two weekly bosses: one for fighters, and one for gatherers that is another every week. */

const ATTEMPTS = {
  attemptsPerWeek: 5,
  attemptTicks: 200,
  /** The parts of the boss's hit points that earn everybody a chest. */
  milestones: [0.025, 0.075, 0.15, 0.25, 0.5, 1],
  /** The chance of a chest at the bottom of the damage for its size, and at the top. */
  cacheMinChance: 0.05,
  cacheMaxChance: 0.9,
} as const;

const GEAR_MELEE = ["Ashlyn's Cuirass", "Ashlyn's Greaves", "Ashlyn's Gauntlets", "Ashlyn's Boots"] as const;
const GEAR_RANGED = ["Ashlyn's Jerkin", "Ashlyn's Chaps", "Ashlyn's Bracers", "Ashlyn's Hunting Boots"] as const;
const GEAR_MAGIC = ["Ashlyn's Robe", "Ashlyn's Silk Pants", "Ashlyn's Silk Gloves", "Ashlyn's Silk Boots"] as const;
const GEAR_WEAPONS = ["Ashlyn's Greatsword", "Ashlyn's Longbow", "Ashlyn's Staff"] as const;
const GEAR_ARMOR = ["Ashlyn's Crown", ...GEAR_MELEE, ...GEAR_RANGED, ...GEAR_MAGIC] as const;

export const WORLD_BOSS = {
  id: "world_boss_ashlyn",
  name: "Vampire Lord Ashlyn",
  img: "Assets/WB/vampirelord.png",
  color: "#dc2626",
  level: 4444,
  ...ATTEMPTS,
  /** What all players bring down together in a week. */
  hp: 20_000_000_000,
  /** What one of them can do to it in a week. */
  weekDmgCap: 100_000_000,
  pet: "Vampire Lord Pet",
  gearWeapons: GEAR_WEAPONS,
  gearMelee: GEAR_MELEE,
  gearRanged: GEAR_RANGED,
  gearMagic: GEAR_MAGIC,
  gearArmor: GEAR_ARMOR,
  gear: [...GEAR_WEAPONS, ...GEAR_ARMOR],
} as const;

export const SKILL_BOSS = {
  ...ATTEMPTS,
  hp: 80_000_000_000,
  weekDmgCap: 80_000_000,
  /** Damage of a tick at the speed of an untrained hand. */
  dmgPerSpeed: 125,
  /** The monster whose fall opens the gathering bosses. */
  unlockBoss: "forest_boss",
} as const;

/** The price in gold of a way to them without that fight. */
export const SKILL_BOSS_PASS_GOLD = 1_000_000;

export interface SkillBoss {
  id: "skill_boss_treant" | "skill_boss_kraken" | "skill_boss_golem";
  name: string;
  level: number;
  /** The skill whose speed does the damage. */
  skill: GatheringSkill;
  img: string;
  color: string;
  /** Its tools, from the weakest to the strongest. */
  tools: readonly string[];
  pet: string;
}

/** The skill bosses take turns, one a week. */
export const SKILL_BOSSES = [
  {
    id: "skill_boss_treant",
    name: "Elder Treant",
    level: 3271,
    skill: "woodcutting",
    img: "Assets/SWB/treantboss.png",
    color: "#6ee7b7",
    tools: ["Treant Axe", "Greater Treant Axe", "Ancient Treant Axe"],
    pet: "Elder Treant Pet",
  },
  {
    id: "skill_boss_kraken",
    name: "Kraken",
    level: 3608,
    skill: "fishing",
    img: "Assets/SWB/krakenboss.png",
    color: "#6ee7b7",
    tools: ["Kraken Rod", "Greater Kraken Rod", "Ancient Kraken Rod"],
    pet: "Kraken Pet",
  },
  {
    id: "skill_boss_golem",
    name: "Stone Golem",
    level: 3947,
    skill: "mining",
    img: "Assets/SWB/golemboss.png",
    color: "#6ee7b7",
    tools: ["Golem Pick", "Greater Golem Pick", "Ancient Golem Pick"],
    pet: "Stone Golem Pet",
  },
] as const satisfies readonly SkillBoss[];
