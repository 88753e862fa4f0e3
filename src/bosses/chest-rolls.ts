import { ASHLYN_CHEST_SIZES, CHEST_BANDS } from "../content/containers";
import { SKILL_BOSS, type SkillBoss, WORLD_BOSS } from "../content/weekly-bosses";
import type { WorldBossRecord } from "../core/boss-record";
import { hits } from "../core/random";
import { SKILL_BOSS_CHESTS } from "../world/chests";

/*
 * The damage of an attempt decides how large a chest the player may win, and how likely it is: the chance grows from the
 * bottom of a size's band to its top, and begins anew in the next. A missed roll falls back on the smaller sizes.
 */

interface Band {
  upTo: number;
}
type Chances = Record<"cacheMinChance" | "cacheMaxChance", number>;

/** The size that a damage reaches, from 0, and the chance of that chest. */
function reached(bands: readonly Band[], dmg: number, chances: Chances): { size: number; chance: number } {
  const passed = bands.findIndex(({ upTo }) => dmg < upTo);
  const size = passed < 0 ? bands.length - 1 : passed;
  const low = bands[size - 1]?.upTo ?? 0;
  const high = bands[size]?.upTo ?? low;
  const share = high > low ? Math.min(1, (dmg - low) / (high - low)) : 1;
  const { cacheMinChance: min, cacheMaxChance: max } = chances;
  return { size, chance: dmg > 0 ? min + (max - min) * share : 0 };
}

/** The size of the chest that an attempt wins; -1 for none. */
function roll(bands: readonly Band[], dmg: number, chances: Chances): number {
  const { size, chance } = reached(bands, dmg, chances);
  if (chance > 0 && hits(chance)) return size;
  for (let smaller = size - 1; smaller >= 0; smaller--) if (hits(chances.cacheMaxChance)) return smaller;
  return -1;
}

// ---- the world boss

interface AshlynChest {
  size: number;
  name: string;
  minRarity: number;
}

const LARGEST = ASHLYN_CHEST_SIZES.length - 1;

const ashlynChest = (size: number): AshlynChest => {
  const { name, minRarity } = ASHLYN_CHEST_SIZES[size] ?? ASHLYN_CHEST_SIZES[0];
  return { size, name, minRarity };
};

export const wbChestFor = (dmg: number): AshlynChest => ashlynChest(reached(ASHLYN_CHEST_SIZES, dmg, WORLD_BOSS).size);
export const wbCacheChance = (dmg: number): number => reached(ASHLYN_CHEST_SIZES, dmg, WORLD_BOSS).chance;
export function wbRollChest(dmg: number): AshlynChest | null {
  const size = roll(ASHLYN_CHEST_SIZES, dmg, WORLD_BOSS);
  return size < 0 ? null : ashlynChest(size);
}

/** The chest that an attempt won while the player was away. */
export const _wbAwayChestName = ({ awayChest }: Pick<WorldBossRecord, "awayChest">): string =>
  ashlynChest(awayChest > 0 ? awayChest - 1 : LARGEST).name;

// ---- the skill bosses

interface SkillBossChest {
  band: number;
  name: string;
  chance: number;
}

const chestOf = (boss: SkillBoss, band: number): string => SKILL_BOSS_CHESTS[boss.id][band] ?? "";

export function swbChestFor(boss: SkillBoss, dmg: number): SkillBossChest {
  const { size: band, chance } = reached(CHEST_BANDS, dmg, SKILL_BOSS);
  return { band, name: chestOf(boss, band), chance };
}

export function swbRollChest(boss: SkillBoss, dmg: number): Omit<SkillBossChest, "chance"> | null {
  const band = roll(CHEST_BANDS, dmg, SKILL_BOSS);
  return band < 0 ? null : { band, name: chestOf(boss, band) };
}
