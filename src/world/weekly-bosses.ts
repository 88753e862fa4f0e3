import { DAY_MS, serverNow } from "../core/clock";
import type { GatheringSkill } from "../core/types";

export const BOSS_WEEK_MS = 7 * DAY_MS;

/** Weeks begin on Thursday, 00:00 UTC. */
export const worldBossWeek = (): number => Math.floor(serverNow() / BOSS_WEEK_MS);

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
  attemptsPerWeek: 5,
  attemptTicks: 200,
  pet: "Vampire Lord Pet",
  gearWeapons: GEAR_WEAPONS,
  gearMelee: GEAR_MELEE,
  gearRanged: GEAR_RANGED,
  gearMagic: GEAR_MAGIC,
  gearArmor: GEAR_ARMOR,
  gear: [...GEAR_WEAPONS, ...GEAR_ARMOR],
} as const;

export const SKILL_BOSS = { attemptsPerWeek: 5, attemptTicks: 200 } as const;

export interface SkillBoss {
  id: "skill_boss_treant" | "skill_boss_kraken" | "skill_boss_golem";
  name: string;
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
    skill: "woodcutting",
    img: "Assets/SWB/treantboss.png",
    color: "#6ee7b7",
    tools: ["Treant Axe", "Greater Treant Axe", "Ancient Treant Axe"],
    pet: "Elder Treant Pet",
  },
  {
    id: "skill_boss_kraken",
    name: "Kraken",
    skill: "fishing",
    img: "Assets/SWB/krakenboss.png",
    color: "#6ee7b7",
    tools: ["Kraken Rod", "Greater Kraken Rod", "Ancient Kraken Rod"],
    pet: "Kraken Pet",
  },
  {
    id: "skill_boss_golem",
    name: "Stone Golem",
    skill: "mining",
    img: "Assets/SWB/golemboss.png",
    color: "#6ee7b7",
    tools: ["Golem Pick", "Greater Golem Pick", "Ancient Golem Pick"],
    pet: "Stone Golem Pet",
  },
] as const satisfies readonly SkillBoss[];

/** The skill boss of a week; of the current one when none is given. */
export const skillBossFor = (week = worldBossWeek()): SkillBoss =>
  SKILL_BOSSES[((week % SKILL_BOSSES.length) + SKILL_BOSSES.length) % SKILL_BOSSES.length] ?? SKILL_BOSSES[0];

/** The running attempt at a weekly boss, if any; never saved here. */
export const attempt = {
  /** Id of the skill boss that is being fought. */
  _swbActive: null as string | null,
  _swbTicksLeft: 0,
  _swbAttemptWeek: 0,
  _wbTicksLeft: 0,
};
