import { ASHLYN_CHEST_SIZES, CHEST_BANDS, type ChestBand } from "../content/containers";
import { TREASURE_COLOR } from "../content/treasures";
import { SKILL_BOSSES, type SkillBoss, WORLD_BOSS } from "../content/weekly-bosses";

/* The chests of the weekly bosses, by name. What is in them belongs to the containers. */

/** From the smallest to the largest, as all lists here. */
export const ASHLYN_CHESTS: readonly string[] = ASHLYN_CHEST_SIZES.map(({ name }) => name);

export const SKILL_BOSS_CHESTS: Readonly<Record<SkillBoss["id"], readonly string[]>> = {
  skill_boss_treant: ["Treant's Minor Chest", "Treant's Chest", "Treant's Grand Chest"],
  skill_boss_kraken: ["Kraken's Minor Chest", "Kraken's Chest", "Kraken's Grand Chest"],
  skill_boss_golem: ["Golem's Minor Chest", "Golem's Chest", "Golem's Grand Chest"],
};

const NOT_A_CHEST = 99;

export const isAshlynChest = (name: string): boolean => ASHLYN_CHESTS.includes(name);

/** A key to sort by: the largest chest first. */
export const _wbChestOrder = (name: string): number =>
  isAshlynChest(name) ? ASHLYN_CHESTS.length - 1 - ASHLYN_CHESTS.indexOf(name) : NOT_A_CHEST;

export const skillBossForChest = (name: string): SkillBoss | null =>
  SKILL_BOSSES.find(({ id }) => SKILL_BOSS_CHESTS[id].includes(name)) ?? null;

/** Its size, which decides what is in it. */
export function skillBossChestBand(name: string): ChestBand | null {
  const boss = skillBossForChest(name);
  return (boss && CHEST_BANDS[SKILL_BOSS_CHESTS[boss.id].indexOf(name)]) ?? null;
}

export const isSkillBossChest = (name: string): boolean => skillBossForChest(name) !== null;

/** A key to sort by: the bosses in their order, the largest chest of each first. */
export function _swbChestOrder(name: string): number {
  const boss = SKILL_BOSSES.findIndex(({ id }) => SKILL_BOSS_CHESTS[id].includes(name));
  const chests = SKILL_BOSSES[boss] && SKILL_BOSS_CHESTS[SKILL_BOSSES[boss].id];
  return chests ? boss * 10 + chests.length - 1 - chests.indexOf(name) : NOT_A_CHEST;
}

/** The colour of a container's buttons. */
export const _containerAccent = (name: string): string =>
  isAshlynChest(name) ? WORLD_BOSS.color : (skillBossForChest(name)?.color ?? TREASURE_COLOR);
