import {
  ASHLYN_CACHE_TABLE,
  ASHLYN_CHEST,
  BIRD_NEST_TABLE,
  CHEST_TABLE,
  type ChestBand,
  type Extra,
  SKILL_BOSS_CHEST,
  SKILL_BOSS_SPOILS,
} from "../content/containers";
import type { Drop } from "../content/drops";
import { EQUIPMENT } from "../content/equipment";
import { GATHERING } from "../content/gathering";
import { type SkillBoss, WORLD_BOSS } from "../content/weekly-bosses";
import { addCount } from "../core/counts";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { hits, rand, sharedRandom } from "../core/random";
import type { Counts, Tier } from "../core/types";
import { _gemBagPick } from "../skilling/extras";

/*
 * What comes out of one container. What the player gets is decided by the order of the draws: every chance takes one,
 * also when it is certain or when its item can't be given.
 */

type Range = readonly [min: number, max: number];

export interface Contents {
  gold: number;
  items: Counts;
  /** Pieces that get a tier each. */
  gear: readonly string[];
  minTier: Tier;
  /** Rolled after the tiers. */
  pet?: { item: string; chance: number };
}

const within = ([min, max]: Range): number => rand(min, max);

function pick<T>(list: readonly T[]): T {
  const picked = list[Math.floor(sharedRandom() * list.length)];
  if (picked === undefined) throw new Error("Nothing to pick from");
  return picked;
}

function rollTable(items: Counts, table: readonly Drop[]): void {
  for (const { item, c, q } of table) if (hits(c)) addCount(items, item, within(q));
}

const plain = (items: Counts, gold = 0): Contents => ({ gold, items, gear: [], minTier: 1 });

/** There is one of each pet for a player. */
const lacksPet = (pet: string): boolean => !countOf(pet) && game.equip.pet !== pet;

// ---- finds of gatherers

export function rollGemBag(): Contents {
  const items: Counts = {};
  for (let gems = rand(2, 4); gems > 0; gems--) addCount(items, _gemBagPick(), 1);
  return plain(items);
}

export function rollUnderwaterChest(): Contents {
  const items: Counts = {};
  const gold = Math.floor(rand(1500, 5000) * (1 + getLevel(game.skills.fishing) / 40));
  rollTable(items, CHEST_TABLE);
  return plain(items, gold);
}

export function rollBirdNest(): Contents {
  const found: Counts = {};
  rollTable(found, BIRD_NEST_TABLE);
  if (!Object.keys(found).length) addCount(found, "Bones", rand(2, 6));
  return plain({ "Empty Bird Nest": 1, ...found });
}

// ---- the world boss

export function rollAshlynChest(minTier: Tier): Contents {
  const { gold, gearDropChance, petDropChance, keyDropChance } = ASHLYN_CHEST;
  const { gear, pet } = WORLD_BOSS;
  const contents = plain({}, within(gold));
  const { items } = contents;
  rollTable(items, ASHLYN_CACHE_TABLE);
  const pieces = hits(gearDropChance * gear.length) ? [pick(gear)] : [];
  if (hits(petDropChance) && lacksPet(pet)) addCount(items, pet, 1);
  if (hits(keyDropChance) && !countOf("Castle Key")) addCount(items, "Castle Key", 1);
  return { ...contents, gear: pieces, minTier };
}

// ---- the skill bosses

/** A range in chests of another size. */
export const scaled = ([min, max]: Range, factor: number): Range => [
  Math.max(1, Math.round(min * factor)),
  Math.max(1, Math.round(max * factor)),
];

/** The range of gold in a chest. */
export const swbGold = ({ mult }: ChestBand): Range => scaled(SKILL_BOSS_CHEST.gold, mult);

/** What is in every chest of a boss. */
function swbAlways({ id }: SkillBoss): ReadonlySet<string> {
  const { table, staple } = SKILL_BOSS_SPOILS[id];
  return new Set([...table.filter(({ c }) => c >= 1).map(({ item }) => item), staple]);
}

/** The resources of some levels that are not in every chest anyway. */
function resources(boss: SkillBoss, [min, max]: Range): string[] {
  const always = swbAlways(boss);
  return GATHERING[boss.skill]
    .filter(({ level, item }) => level >= min && level <= max && !always.has(item))
    .map(({ item }) => item);
}

export const swbResourcePool = (boss: SkillBoss, band: ChestBand): string[] => resources(boss, band.lvl);
export const swbLowPool = (boss: SkillBoss): string[] => resources(boss, SKILL_BOSS_CHEST.lowLvl);

/** How much of a resource comes at once: what is gathered quickly comes in larger stacks. */
export function swbStackQty(skill: SkillBoss["skill"], item: string, { qty }: ChestBand): Range {
  const { stackRefMs, stackMaxScale } = SKILL_BOSS_CHEST;
  const node = GATHERING[skill].find((row) => row.item === item);
  return scaled(qty, node ? Math.min(stackMaxScale, stackRefMs / node.time) : 1);
}

/** What comes as a single piece is the same in every size. */
export const extraFactor = ({ q: [, most] }: Extra, { mult }: ChestBand): number => (most === 1 ? 1 : mult);

export const swbExtras = ({ id }: SkillBoss, { extraDepth }: ChestBand): readonly Extra[] =>
  SKILL_BOSS_SPOILS[id].extras.slice(0, extraDepth);

/** The five pieces of a boss's armour in the chests of one size, counted from 0. */
export const swbArmor = ({ id }: SkillBoss, size: number): string[] =>
  Object.keys(EQUIPMENT).filter((name) => EQUIPMENT[name]?.bossSet === id && EQUIPMENT[name]?.setTier === size + 1);

/** Makes the roll of a boss's chests of one size. */
export function skillBossChestRoll(boss: SkillBoss, band: ChestBand, size: number): () => Contents {
  const { table, staple } = SKILL_BOSS_SPOILS[boss.id];
  const pool = swbResourcePool(boss, band);
  const lowPool = swbLowPool(boss);
  const extras = swbExtras(boss, band);
  const armor = swbArmor(boss, size);
  const tool = boss.tools[size] ?? "";
  const grand = band.suffix === "Grand";

  return () => {
    const items: Counts = {};
    const addStack = (item: string): void => addCount(items, item, within(swbStackQty(boss.skill, item, band)));
    const addScaled = (item: string, q: Range, factor: number): void =>
      addCount(items, item, Math.max(1, Math.round(within(q) * factor)));
    const addExtra = (): void => {
      const extra = pick(extras);
      addScaled(extra.item, extra.q, extraFactor(extra, band));
    };

    const gold = within(swbGold(band));
    for (const row of table) {
      if (!hits(row.c)) continue;
      if ("stack" in row) addStack(row.item);
      else addScaled(row.item, row.q, band.mult);
    }
    for (let line = 0; line < band.lines; line++) addStack(pick(pool));
    for (let line = 0; line < SKILL_BOSS_CHEST.lowLines; line++) addStack(pick(lowPool));
    addStack(staple);
    if (hits(band.extraChance)) addExtra();
    if (band.extraChance2 && hits(band.extraChance2)) addExtra();

    const gear: string[] = [];
    if (hits(band.toolChance)) gear.push(tool);
    if (hits(band.armorChance)) gear.push(pick(armor));
    const pet = { item: boss.pet, chance: band.petChance };
    if (!grand) return { gold, items, gear, minTier: band.toolMin, pet };
    if (hits(pet.chance) && lacksPet(pet.item)) addCount(items, pet.item, 1);
    return { gold, items, gear, minTier: band.toolMin };
  };
}
