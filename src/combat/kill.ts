import { MONSTERS, type Monster } from "../content/monsters";
import { ZONES } from "../content/zones";
import { addCount } from "../core/counts";
import { events, type QuestWork } from "../core/events";
import { game } from "../core/game";
import { addItem } from "../core/holdings";
import { remembered } from "../core/lookup";
import { rand } from "../core/random";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { gainDrop, type Loot, tallyItem } from "../core/tally";
import { getItemDisplay, tMon, tN } from "../core/text";
import { notify, petMark } from "../core/toasts";
import type { CombatStyle } from "../core/types";
import { weaponStyle } from "../gear/worn";
import { getPetWhistleMult } from "../pets/whistles";
import { checkLevelUp } from "../skilling/level-ups";
import { rollDrops, rollPets, STYLE_SKILLS, spoilsOf, xpShare } from "./spoils";

/** A monster by its id; the current zone's own comes first. */
export function findMonster(id: string): Monster | undefined {
  const zones = Object.entries(MONSTERS);
  const here = zones.filter(([zone]) => zone === game.zone);
  for (const [, monsters] of [...here, ...zones]) {
    const monster = monsters.find((row) => row.id === id);
    if (monster) return monster;
  }
  return undefined;
}

const homeOf = remembered(
  (id) => Object.entries(MONSTERS).find(([, monsters]) => monsters.some((monster) => monster.id === id))?.[0] ?? null,
);

export const zoneOfMonster = (id: string): string => homeOf(id) ?? game.zone;

// ---- the rewards

/** What the kill of a monster in a style is to quests. */
export function killedAs({ id, name, boss }: Pick<Monster, "id" | "name" | "boss">, style: CombatStyle): QuestWork[] {
  const zone = zoneOfMonster(id);
  return [
    ["kill", name],
    ["kill_any", "any"],
    ["kill_zone", zone],
    ...(boss ? [["boss_kill", id] as const] : []),
    ...(style === "magic" ? [["kill_magic", "any"] as const] : []),
    [`kill_${style}_zone`, zone],
  ];
}

/** Tells the quests of kills in a style. */
export function countForQuests(m: Monster, style: CombatStyle, kills: number): void {
  for (const [step, key] of killedAs(m, style)) events.questStep.emit(step, key, kills);
}

function grantXp(xp: number, style: CombatStyle): void {
  game.sessionLoot.xp += xp;
  const skills = STYLE_SKILLS[style];
  const before = skills.map((skill) => game.skills[skill]);
  for (const skill of skills) game.skills[skill] += xp * xpShare(skill);
  for (const [i, skill] of skills.entries()) checkLevelUp(skill, before[i] ?? 0, game.skills[skill]);
}

function gainPet(pet: string): void {
  addItem(pet);
  tallyItem(game.sessionLoot, pet, 1);
  notify(tN("RARE DROP: {0}! Check your pets!", petMark(getItemDisplay(pet))), "legendary");
}

function bossKillMsg(m: Monster): string {
  const opensZone = Object.values(ZONES).some(({ requires }) => requires === zoneOfMonster(m.id));
  return opensZone
    ? tN("Boss vanquished: {0}! You absorb some of its power. New zone unlocked!", tMon(m.name))
    : tN("Boss vanquished: {0}!", tMon(m.name));
}

/** Remembers a boss that falls for the first time: the next zone can then be bought. */
export function noteBoss(m: Monster): void {
  if (!m.boss || game.bossesKilled.includes(m.id)) return;
  game.bossesKilled.push(m.id);
  notify(bossKillMsg(m), "legendary");
}

/** Pays for a monster that fell in a live fight. */
export function onMonsterKill(m: Monster): void {
  const spoils = spoilsOf(m, 1);
  const style = weaponStyle();
  const gold = Math.floor(rand(m.gold[0], m.gold[1]) * spoils.gold);
  game.gold += gold;
  game.kills++;
  addCount(game.killLog, m.name, 1);
  countForQuests(m, style, 1);
  game.sessionLoot.gold += gold;
  game.sessionLoot.kills++;
  grantXp(spoils.xp, style);

  const loot: Loot = {};
  rollDrops(spoils, (item, qty) => void gainDrop(game.sessionLoot, loot, item, qty));
  rollPets(spoils, getPetWhistleMult(), gainPet);
  events.gained.emit({ gold, items: loot, xp: spoils.xp });

  noteBoss(m);
  saveGame();
  render();
}
