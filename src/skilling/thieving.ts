import { getXPMultiplier } from "../bonuses/multipliers";
import { getPrayerBonuses } from "../bonuses/prayers";
import type { Drop } from "../content/drops";
import { THIEVING, type ThievingTarget } from "../content/thieving";
import { events } from "../core/events";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { rand, sharedRandom } from "../core/random";
import type { RunningAction } from "../core/run";
import { saveGame } from "../core/save";
import { render, updateHeader } from "../core/screen";
import { isOn, toggled, toggleSwitch } from "../core/switches";
import { gainDrop, type Loot } from "../core/tally";
import { tN } from "../core/text";
import { notify } from "../core/toasts";
import type { ThievingType } from "../core/types";
import { _addPetBonus, _addPetBonusRarity } from "../pets/shares";
import { equippedSkillPetBonus } from "../pets/skill-pets";
import { getWeatherBonuses } from "../world/weather";
import { beginWork, finishCompletion, refreshSkillPage } from "./action";

export const targetsOf = (type: ThievingType): readonly ThievingTarget[] =>
  type === "pickpocket" ? THIEVING.pickpocket : type === "stall" ? THIEVING.stalls : THIEVING.heists;

/** Robs a target until something else begins. */
export function startThieving(type: ThievingType, name: string): void {
  const target = targetsOf(type).find((row) => row.name === name);
  if (!target) return;
  const action: RunningAction = { ...target, skill: "thieving", type, adjTime: target.time };
  beginWork(
    { action, goesOn: () => true, complete: () => attempt(type, target) },
    { type: "thieving", thievingType: type, name },
  );
}

// ---- the chance

const EVEN = 0.5;
const PER_LEVEL = 0.045;
const LEAST = 0.05;
/** The most without any bonus; any at all lifts it to certainty. */
export const MOST = 0.95;

/** The chance that a theft succeeds; `most` is how far a bonus may lift it. */
export const chanceWith = (levelsAbove: number, bonus: number, most = bonus > 0 ? 1 : MOST): number =>
  Math.min(most, Math.max(LEAST, EVEN + levelsAbove * PER_LEVEL + bonus));

/** What blessings and the weather add to the chance. */
export const bonusWithoutPet = (): number => (getPrayerBonuses().thieving_success ?? 0) + getWeatherBonuses().thieving;
export const petSuccess = (): number => equippedSkillPetBonus("thieving")?.thieving_success ?? 0;

const levelsAbove = (targetLevel: number): number => getLevel(game.skills.thieving) - targetLevel;

/** The chance that a theft succeeds now, from 0 to 1. */
export const thievingChance = (targetLevel: number): number =>
  chanceWith(levelsAbove(targetLevel), bonusWithoutPet() + petSuccess());

/** A chance in whole percent as the player reads it; sums of fractions may end just below one. */
export const chancePercent = (chance: number): number => Math.floor(chance * 100 + 1e-9);

// ---- an attempt

function attempt(type: ThievingType, target: ThievingTarget): void {
  const chance = thievingChance(target.level);
  const roll = sharedRandom();
  if (roll >= chance) {
    caught(chance);
    return;
  }
  const pet = equippedSkillPetBonus("thieving");
  const double = sharedRandom() < (pet?.thieving_double ?? 0) ? 2 : 1;
  const onlyByPet = petSuccess() > 0 && roll >= chanceWith(levelsAbove(target.level), bonusWithoutPet());
  /** The part of an amount that the pet brought: what it doubled, or all of it. */
  const petShare = (amount: number): number => (onlyByPet ? amount : amount - amount / double);

  const xpBefore = game.skills.thieving;
  const xp = target.xp * getXPMultiplier();
  const session = game.skillSession;
  game.skills.thieving += xp;
  session.xp += xp;
  session.count++;

  const gold = rand(...target.gold) * double;
  game.gold += gold;
  game.sessionLoot.gold += gold;
  session.gold = (session.gold ?? 0) + gold;

  const loot: Loot = {};
  for (const drop of (type === "stall" && target.drops) || []) {
    if (drop.c <= 0 || sharedRandom() >= drop.c) continue;
    const qty = amountOf(drop) * double;
    steal(drop.item, qty, petShare(qty), loot);
  }
  if (petShare(gold) > 0) _addPetBonus(session, "thieving", null, 0, petShare(gold));

  events.questStep.emit("thieve", target.name, 1);
  updateHeader();
  finishCompletion({ skill: "thieving", xpBefore, xp, loot, gold, flying: loot });
}

/** A fixed amount takes no draw. */
const amountOf = ({ q: [least, most] }: Drop): number => (least === most ? least : rand(least, most));

/** Takes an item along; `fromPet` of its units are the pet's doing. */
function steal(item: string, qty: number, fromPet: number, loot: Loot): void {
  const session = game.skillSession;
  const rolled = gainDrop(session, loot, item, qty);
  const petUnits = Math.round(fromPet);
  if (rolled.length) {
    for (const { tier } of petUnits ? rolled.slice(-petUnits) : [])
      _addPetBonusRarity(session, "thieving", item, tier, 1);
  } else if (fromPet > 0) _addPetBonus(session, "thieving", item, fromPet, 0);
  events.holdingsChanged.emit([item]);
}

function caught(chance: number): void {
  const session = game.skillSession;
  session.caught = (session.caught ?? 0) + 1;
  notify(tN("Caught! ({0}% chance)", chancePercent(chance)), "error");
  updateHeader();
  refreshSkillPage("thieving");
  events.actionHit.emit("thieving", false, {}, 0);
}

// ---- the settings of the lists

export const toggleHidePickpocketMax = (): void => toggleSwitch("hidePickpocketMax");
export const toggleHideHeistMax = (): void => toggleSwitch("hideHeistMax");

/** The one switch for both lists in the settings. */
export function toggleHideThievingMax(): void {
  const bothHidden = isOn("hidePickpocketMax") && isOn("hideHeistMax");
  game.hidePickpocketMax = !bothHidden;
  game.hideHeistMax = !bothHidden;
  saveGame();
  render();
}

export function toggleFavoriteStall(name: string): void {
  game.favoriteStalls = toggled(game.favoriteStalls, name);
  saveGame();
  render();
}
