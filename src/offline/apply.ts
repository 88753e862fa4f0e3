import { saveToCloudSilent } from "../cloud/save";
import { session } from "../cloud/session";
import { _hauntedGuard } from "../combat/hollow";
import { countForQuests, findMonster } from "../combat/kill";
import { countAway } from "../combat/session";
import { _stampServerMs, deviceNow } from "../core/clock";
import { addCount, addTiered } from "../core/counts";
import { events, type QuestStep } from "../core/events";
import { game, type LastAction } from "../core/game";
import { addItem, logResource } from "../core/holdings";
import { saveGame } from "../core/save";
import { refreshTab } from "../core/screen";
import type { SessionLoot, SkillSession } from "../core/session-loot";
import { addActivityTime } from "../core/time-spent";
import { after } from "../core/timers";
import { weaponStyle } from "../gear/worn";
import { SKILL_PET_BY_SKILL } from "../pets/pets";
import { _hasPetBonus, _mergePetBonusBy } from "../pets/shares";
import { rollSkillPet } from "../pets/skill-pets";
import { addEventEggs } from "../quests/event-currency";
import { sessionSkill } from "../skilling/resume";
import { taskOf } from "../skilling/tasks";
import { endFightAway } from "./fight-end";
import type { OfflineResults } from "./results";
import { progressOf } from "./work";

const CLOUD_SAVE_MS = 100;

/** Writes the yield that only the results hold into the record. Called once for each of them, before anything is added. */
export function applyOfflineProgress(results: OfflineResults | null): void {
  if (!results) return;
  const target = game.fightTarget;
  game.gold += results.gold;
  game.kills += results.kills;
  for (const name in results.killLog) addCount(game.killLog, name, results.killLog[name] ?? 0);
  if (target) addToFights(results);
  for (const skill in results.xp) gainXp(skill as keyof typeof results.xp, results);
  if (!results.kills) {
    keepProgress(results);
    addToWork(results);
  }
  takeItems(results);
  if (results.died || results.ranOutOfAmmo || results.autoFightOff) stopFight(results);
  tellQuests(results, target);
  if (results.time > 0) {
    addEventEggs(results.time, results);
    countTime(results);
  }
  if (results._hollowClosed) _hauntedGuard();
  game.lastSave = deviceNow();
  _stampServerMs();
  refreshTab("skills");
  saveGame();
  if (session.isSignedIn) after(CLOUD_SAVE_MS, () => void saveToCloudSilent());
}

const gainXp = (skill: keyof OfflineResults["xp"], { xp }: OfflineResults): void => {
  game.skills[skill] += xp[skill] ?? 0;
};

// ---- sessions

function tally(into: SessionLoot | SkillSession, { items, itemRarities }: OfflineResults): void {
  for (const name in items) addCount(into.items, name, items[name] ?? 0);
  into.itemRarities ??= {};
  for (const { name, tier, qty } of Object.values(itemRarities)) addTiered(into.itemRarities, name, tier, qty);
}

function addToFights(results: OfflineResults): void {
  const { kills, foodEaten = 0, itemRarities, time, gold, xp } = results;
  if (!kills && !foodEaten && !Object.keys(itemRarities).length) return;
  const fights = game.sessionLoot;
  countAway(time);
  fights.gold += gold;
  fights.kills += kills;
  fights.xp += (xp.attack ?? 0) + (xp.ranged ?? 0) + (xp.magic ?? 0);
  fights.foodEaten += foodEaten;
  tally(fights, results);
}

function addToWork(results: OfflineResults): void {
  const work = game.skillSession;
  if (!work.skill) return;
  for (const xp of Object.values(results.xp)) work.xp += xp;
  work.count += results.skillActions;
  if (results.thievingCaught) work.caught = (work.caught ?? 0) + results.thievingCaught;
  if (results.thievingGold) work.gold = (work.gold ?? 0) + results.thievingGold;
  tally(work, results);
  if (_hasPetBonus(results)) addPetFinds(work, results);
}

function addPetFinds(work: SkillSession, results: OfflineResults): void {
  _mergePetBonusBy(work, results);
  work.petBonusItems ??= {};
  for (const name in results.petBonusItems) addCount(work.petBonusItems, name, results.petBonusItems[name] ?? 0);
  work.petBonusRarities ??= {};
  for (const { name, tier, qty } of Object.values(results.petBonusRarities ?? {}))
    addTiered(work.petBonusRarities, name, tier, qty);
  work.petBonusGold = (work.petBonusGold ?? 0) + (results.petBonusGold ?? 0);
  const { petName, petIcon, petVerb } = results;
  if (petName) Object.assign(work, { petName, petIcon, petVerb });
}

/** The theft that was under way at the end goes on where it was. */
function keepProgress({ leftoverTime }: OfflineResults): void {
  const task = game.lastAction && !game.fightTarget ? taskOf(game.lastAction) : null;
  // An earlier one may never have been taken up.
  delete game._offlineLeftoverProgress;
  if (task?.kind === "steal" && leftoverTime > 0)
    game._offlineLeftoverProgress = progressOf(leftoverTime, task.row.time);
}

// ---- holdings

/** What has tiers, and all that fell in a fight, is in the bag already. */
function takeItems({ items, itemRarities, kills }: OfflineResults): void {
  const tiered = new Set(Object.values(itemRarities).map(({ name }) => name));
  const held = kills > 0 && game.fightTarget !== null;
  for (const [name, qty] of Object.entries(items)) {
    if (tiered.has(name)) continue;
    if (!held) addItem(name, qty);
    logResource(name, qty);
  }
  for (const { name, qty } of Object.values(itemRarities)) logResource(name, qty);
}

// ---- what follows

function stopFight({ died, ranOutOfAmmo }: OfflineResults): void {
  console.log("Stopping fight due to:", died ? "death" : ranOutOfAmmo ? "out of ammo" : "autofight off");
  endFightAway();
}

function tellQuests(results: OfflineResults, target: string | null): void {
  if (results.kills) {
    const monster = target ? findMonster(target) : undefined;
    if (monster) countForQuests(monster, weaponStyle(), results.kills);
  } else if (game.lastAction) tellWork(results, game.lastAction);
}

function tellWork({ items, thievingSuccess, skillActions }: OfflineResults, action: LastAction): void {
  const step = (kind: QuestStep, key: string, qty: number): void => {
    if (qty > 0) events.questStep.emit(kind, key, qty);
  };
  const task = taskOf(action);
  if (task?.kind === "steal") step("thieve", task.row.name, thievingSuccess);
  else if (task?.kind === "bury") step("bury", task.row.name, skillActions);
  else if (task) for (const name in items) step(task.kind === "gather" ? "gather" : "craft", name, items[name] ?? 0);
}

/** Counts the time for the player's statistics, and lets it find the skill's pet. */
function countTime(results: OfflineResults): void {
  const skill = game.lastAction && sessionSkill(game.lastAction);
  if (results.kills || game.fightTarget) addActivityTime(results.combatMs, "combat");
  else if (skill) addActivityTime(results.activeMs, skill);
  const pet = skill && !results.kills ? SKILL_PET_BY_SKILL[skill] : undefined;
  const found = skill && pet ? rollSkillPet(skill, results.activeMs) : 0;
  if (!pet || !found) return;
  addItem(pet, found);
  addCount(results.items, pet, found);
  addCount(game.skillSession.items, pet, found);
}
