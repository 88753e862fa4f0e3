import { getBestiaryDropMult } from "../bonuses/bestiary";
import { potionValue } from "../bonuses/effects";
import { getLuckMultiplier, getXPMultiplier } from "../bonuses/multipliers";
import { BONE_NAME_SET } from "../content/divinity";
import type { Drop } from "../content/drops";
import { MONSTERS, type Monster } from "../content/monsters";
import { BOSS_PETS, EXTRA_PET_DROPS, MONSTER_PETS } from "../content/pets";
import { ZONES } from "../content/zones";
import { addCount } from "../core/counts";
import { events, type QuestStep } from "../core/events";
import { game } from "../core/game";
import { addItem } from "../core/holdings";
import { hits, rand } from "../core/random";
import { saveGame } from "../core/save";
import { renderUnlessTyping } from "../core/screen";
import { gainDrop, type Loot, tallyItem } from "../core/tally";
import { getItemDisplay, tMon, tN } from "../core/text";
import { _nhPet, notify } from "../core/toasts";
import type { CombatStyle, SkillId } from "../core/types";
import { weaponStyle } from "../gear/worn";
import { getPetWhistleMult } from "../pets/whistles";
import { getPetBoneDouble, getPetGoldBoost } from "../pets/worn-pet";
import { checkLevelUp } from "../skilling/level-ups";
import { getCommunityBonuses } from "../world/community";
import { getWeatherBonuses } from "../world/weather";

/** What a kill gives the defence skill, as a part of what it gives the style's own. */
export const DEFENSE_SHARE = 0.7;
const MUTANT_CHANCE = 0.25;

// ---- shared with what tells the player the odds

/** The factor on a monster's gold. */
export const goldFactor = (): number =>
  getLuckMultiplier() * (1 + potionValue("gold_boost") + getPetGoldBoost() + getWeatherBonuses().gold);

/** The skills that kills in a style train, the style's own first. */
export const STYLE_SKILLS: Readonly<Record<CombatStyle, readonly SkillId[]>> = {
  magic: ["magic", "defense"],
  ranged: ["ranged", "defense"],
  melee: ["attack", "strength", "defense"],
};

export const zoneOfMonster = (id: string): string =>
  Object.entries(MONSTERS).find(([, monsters]) => monsters.some((monster) => monster.id === id))?.[0] ?? game.zone;

interface PetChance {
  pet: string;
  chance: number;
  /** A variant that may come in its place. */
  mutant?: string | undefined;
}

/** The pets that a monster may leave, with their chances before luck. */
export function petsOf({ id, boss }: Pick<Monster, "id" | "boss">): PetChance[] {
  const chances: PetChance[] = [];
  const ofBoss = boss && BOSS_PETS.find((pet) => pet.bossId === id);
  if (ofBoss) chances.push({ pet: ofBoss.name, chance: ofBoss.dropChance, mutant: ofBoss.recolor?.name });
  const ofMonster = MONSTER_PETS.find((pet) => pet.monsterId === id);
  if (ofMonster) chances.push({ pet: ofMonster.name, chance: ofMonster.dropChance });
  const extra = EXTRA_PET_DROPS[id];
  if (extra) chances.push(extra);
  return chances;
}

const bossKillMsg = ({ id, name }: Pick<Monster, "id" | "name">): string =>
  Object.values(ZONES).some((zone) => zone.event && zone.id === zoneOfMonster(id))
    ? tN("Boss vanquished: {0}!", tMon(name))
    : tN("Boss vanquished: {0}! You absorb some of its power. New zone unlocked!", tMon(name));

// ---- the rewards

function countForQuests(m: Monster, style: CombatStyle): void {
  const zone = zoneOfMonster(m.id);
  const step = (kind: QuestStep, key: string): void => events.questStep.emit(kind, key, 1);
  step("kill", m.name);
  step("kill_any", "any");
  step("kill_zone", zone);
  if (m.boss) step("boss_kill", m.id);
  if (style === "magic") step("kill_magic", "any");
  step(`kill_${style}_zone`, zone);
}

function grantXp(xp: number, style: CombatStyle): void {
  game.sessionLoot.xp += xp;
  const skills = STYLE_SKILLS[style];
  const before = skills.map((skill) => game.skills[skill]);
  for (const skill of skills) game.skills[skill] += skill === "defense" ? xp * DEFENSE_SHARE : xp;
  for (const [i, skill] of skills.entries()) checkLevelUp(skill, before[i] ?? 0, game.skills[skill]);
}

/** How much of a drop falls. */
function rollQuantity({ item, q }: Drop): number {
  let qty = rand(q[0], q[1]);
  const bones = BONE_NAME_SET.has(item) ? getPetBoneDouble() : 0;
  if (bones && hits(bones)) qty *= 2;
  const double = getWeatherBonuses().double_drop;
  if (double && hits(double)) qty *= 2;
  return qty;
}

function rollPets(m: Monster, luck: number): void {
  for (const { pet, chance, mutant } of petsOf(m)) {
    if (!hits(chance * luck)) continue;
    const found = mutant && hits(MUTANT_CHANCE) ? mutant : pet;
    addItem(found);
    tallyItem(game.sessionLoot, found, 1);
    notify(tN("RARE DROP: {0}! Check your pets!", _nhPet(getItemDisplay(found))), "legendary");
  }
}

/** Pays for a monster that fell in a live fight. */
export function onMonsterKill(m: Monster): void {
  const luck = getLuckMultiplier();
  const style = weaponStyle();
  const gold = Math.floor(rand(m.gold[0], m.gold[1]) * goldFactor());
  game.gold += gold;
  game.kills++;
  addCount(game.killLog, m.name, 1);
  countForQuests(m, style);
  game.sessionLoot.gold += gold;
  game.sessionLoot.kills++;
  const xp = m.xp * getXPMultiplier("combat");
  grantXp(xp, style);

  const hunted = luck * getBestiaryDropMult(m.name);
  const community = 1 + (getCommunityBonuses().drops ?? 0);
  const loot: Loot = {};
  for (const drop of m.drops)
    if (hits(drop.c * hunted * community)) gainDrop(game.sessionLoot, loot, drop.item, rollQuantity(drop));
  rollPets(m, hunted * getPetWhistleMult());
  events.gained.emit({ gold, items: loot, xp });

  if (m.boss && !game.bossesKilled.includes(m.id)) {
    game.bossesKilled.push(m.id);
    notify(bossKillMsg(m), "legendary");
  }
  saveGame();
  renderUnlessTyping();
}
