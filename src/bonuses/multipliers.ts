import type { PetBonus, PetDef } from "../content/pets";
import { SKILL_BOSSES, type SkillBoss } from "../content/weekly-bosses";
import { events } from "../core/events";
import { game } from "../core/game";
import { grown } from "../core/rarity";
import { isSummon, run, setPace, unitTime } from "../core/run";
import { type GatheringSkill, isGathering, type SkillId } from "../core/types";
import { eachWorn, toolSpeed, wornGear, wornTool, wornToolTier } from "../gear/worn";
import { getPetDef } from "../pets/pets";
import { equippedSkillPetBonus } from "../pets/skill-pets";
import { getPetGatheringSpeed, getPetProductionSpeed, wornPet } from "../pets/worn-pet";
import { getCommunityBonuses } from "../world/community";
import { getWeatherBonuses } from "../world/weather";
import { getCandyBonuses } from "./candy";
import { PRODUCTION_POTION_SKILLS, potionValue } from "./effects";
import { getPrayerBonuses } from "./prayers";

/*
 * Each source of bonuses is a factor of its own; only what is worn adds up before it becomes one.
 */

/** On XP and on luck, for everybody. */
const BASE_FACTOR = 1.75;

/** The factor on every gain of XP. Potions and divinity's own bonuses need the skill's name. */
export function getXPMultiplier(skillType: "combat" | "gathering" = "gathering", skillName?: SkillId): number {
  const pet = wornPet()?.bonus;
  const weather = getWeatherBonuses();
  let factor = BASE_FACTOR * (1 + (getPrayerBonuses().xp_boost ?? 0)) * (1 + (pet?.xp_boost ?? 0));
  if (skillName === "divinity") factor *= (1 + (pet?.divinity_xp_boost ?? 0)) * (1 + weather.divinity_xp);
  if (skillType === "combat") factor *= 1 + potionValue("combat_xp_boost");
  else {
    if (skillName && isGathering(skillName)) factor *= 1 + potionValue("gathering_xp_boost");
    factor *= 1 + getGearSkillingBonus().xp;
  }
  return factor * (1 + weather.xp) * (1 + (getCommunityBonuses().xp ?? 0)) * (1 + getCandyBonuses().xp);
}

/** The factor on the drops, the gold and the pets of monsters. */
export const getLuckMultiplier = (): number =>
  BASE_FACTOR * (1 + (getPrayerBonuses().luck ?? 0)) * (1 + (wornPet()?.bonus.luck ?? 0));

/** The factor on the speed of all production skills; `potion` is what the production potion adds. */
export const getProductionSpeed = (potion = potionValue("production_speed")): number =>
  (1 + getPetProductionSpeed()) *
  (1 + (getPrayerBonuses().craft_speed ?? 0)) *
  (1 + getWeatherBonuses().process_speed) *
  (1 + potion) *
  (1 + getGearSkillingBonus().prod) *
  (1 + (getCommunityBonuses().prod ?? 0)) *
  (1 + getCandyBonuses().process);

/** Milliseconds that a recipe takes now. */
export const getAdjProductionTime = (baseTime: number): number => unitTime(baseTime, getProductionSpeed());

/** The factor on the speed of a gathering skill, its tool included; `potion` is what the gathering potion adds. */
export function getGatheringSpeed(skill: GatheringSkill, potion = potionValue("gathering_speed")): number {
  return (
    toolSpeed(wornTool(skill)?.speed ?? 1, wornToolTier(skill)) *
    (1 + (getPrayerBonuses().tool_speed ?? 0)) *
    (1 + potion) *
    (1 + getPetGatheringSpeed(skill)) *
    (1 + getGearSkillingBonus(skill).gath) *
    (1 + getWeatherBonuses().gather_speed) *
    (1 + getCandyBonuses().gather) *
    (1 + (getCommunityBonuses().gather ?? 0))
  );
}

// ---- what is worn

interface GearSkillingBonus {
  prod: number;
  gath: number;
  xp: number;
}

/** What worn gear adds to training, as fractions; with a skill, also what serves that one alone. */
export function getGearSkillingBonus(skill?: SkillId): GearSkillingBonus {
  const bonus: GearSkillingBonus = { prod: 0, gath: 0, xp: 0 };
  eachWorn((gear, mult) => {
    if (gear.prodSpeed) bonus.prod += grown(gear.prodSpeed, gear.prodScale, mult);
    if (gear.gathSpeed) bonus.gath += grown(gear.gathSpeed, gear.gathScale, mult);
    if (gear.skillXp) bonus.xp += grown(gear.skillXp, gear.skillXpScale, mult);
    if (gear.skillSpeed && skill && gear.skillOf === skill) bonus.gath += grown(gear.skillSpeed, gear.skillScale, mult);
  });
  if (skill) bonus.gath += swbSetBonus(skill).speed;
  return bonus;
}

/** What worn gear adds to finding a skill's treasures, as a fraction. */
export function gearTreasureFind(skill?: SkillId): number {
  let sum = 0;
  if (!skill) return sum;
  eachWorn((gear, mult) => {
    if (gear.treasureFind && gear.skillOf === skill) sum += grown(gear.treasureFind, gear.treasureScale, mult);
  });
  return sum;
}

// ---- the sets of the gathering bosses: five pieces of armour and the tool

const SET_SLOTS = ["helm", "body", "legs", "boots", "gloves"] as const;
const SET_PERKS = ["wc_triple", "fish_pearl", "mine_gem"] as const satisfies readonly PetBonus[];
const FULL_SET = 6;
const HALF_SET = 3;

type Perks = PetDef["bonus"];

interface SkillBossSetBonus {
  /** A fraction. */
  speed: number;
  pieces: number;
  /** Half of what the boss's pet finds, for the full set. */
  perk: Perks | null;
}

const halvedPerks = new Map<string, Perks | null>(
  SKILL_BOSSES.map(({ id, pet }) => {
    const bonus = getPetDef(pet)?.bonus ?? {};
    return [id, Object.fromEntries(SET_PERKS.filter((key) => bonus[key]).map((key) => [key, (bonus[key] ?? 0) / 2]))];
  }),
);

/** How many pieces of a gathering boss's set are worn. */
function swbSetCount(boss: SkillBoss | undefined): number {
  if (!boss) return 0;
  let pieces = 0;
  for (const slot of SET_SLOTS) {
    if (wornGear(slot)?.bossSet === boss.id) pieces++;
  }
  const tool = game.tools[boss.skill];
  return pieces + (tool && boss.tools.includes(tool) ? 1 : 0);
}

export function swbSetBonus(skill: SkillId): SkillBossSetBonus {
  const boss = SKILL_BOSSES.find((row) => row.skill === skill);
  const pieces = swbSetCount(boss);
  return {
    speed: pieces >= FULL_SET ? 0.15 : pieces >= HALF_SET ? 0.05 : 0,
    pieces,
    perk: boss && pieces >= FULL_SET ? (halvedPerks.get(boss.id) ?? null) : null,
  };
}

/** What comes with gathering beside its own yield: the perks of the skill's worn pet and those of the full set. */
export function _gatherPerks(skill: SkillId): Perks | undefined {
  const pet = equippedSkillPetBonus(skill);
  const { perk } = swbSetBonus(skill);
  if (!perk) return pet;
  const perks: Partial<Record<PetBonus, number>> = { ...pet };
  for (const key of SET_PERKS) if (perk[key]) perks[key] = (perks[key] ?? 0) + perk[key];
  return perks;
}

/** Fits the running production action to the present speed; what it has done so far stays done. */
export function recalcProductionSpeed(): void {
  const action = run.currentAction;
  if (!action || !PRODUCTION_POTION_SKILLS.includes(action.skill) || isSummon(action)) return;
  setPace(action, getProductionSpeed());
  events.plansChanged.emit();
}
