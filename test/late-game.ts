/*
 * Builds a full, rich game record out of the content tables, for tests that need crowded pages or
 * a strong player. Amounts follow from an entry's position in its table and not from chance. The
 * order matters: the best rarities, the resource log and the kill total are derived from what
 * earlier steps have filled in.
 */
import { FOOD_HEALS } from "../src/content/cooking";
import { EQUIPMENT } from "../src/content/equipment";
import { RECIPES } from "../src/content/making";
import { MONSTERS } from "../src/content/monsters";
import { BOSS_PETS, EVENT_PETS, SKILL_PETS } from "../src/content/pets";
import { POTIONS } from "../src/content/potions";
import { TOOLS } from "../src/content/tools";
import { ZONES } from "../src/content/zones";
import { _freshDefaults, type Game } from "../src/core/game";
import { itemHasRarity } from "../src/core/holdings";
import { getXPFor } from "../src/core/levels";
import { SKILL_IDS, type TierCounts } from "../src/core/types";

/** Tiers in which a collector holds the item that comes at this place of its table: a few low ones, now and then a rare one. */
function tiersAt(place: number): TierCounts {
  // Place 0 gets 40, 12 and 5 of the low tiers, two of tier 5 and one of tier 8. Place 34 gets 74,
  // 12 and 5, and one of tier 14, since 34 % 14 is 6. The rare tier lies between 8 and 21.
  const tiers: TierCounts = { "1": 40 + place, "2": 12, "3": 5 };
  if (place % 3 === 0) tiers["5"] = 2;
  if (place % 17 === 0) tiers[String(8 + (place % 14))] = 1;
  return tiers;
}

/** Everything that a recipe needs or a monster drops, and that isn't worn. */
function materials(): Set<string> {
  const recipes = Object.values(RECIPES).flat();
  const drops = Object.values(MONSTERS).flatMap((zone) => zone.flatMap((monster) => monster.drops));
  const names = [...recipes.flatMap((recipe) => Object.keys(recipe.input)), ...drops.map((drop) => drop.item)];
  // Items with a rarity are left out because they are held by tier in itemRarities, not as a plain
  // number in inv.
  return new Set(names.filter((name) => !itemHasRarity(name)));
}

/** The record of somebody who has played for a year: everything seen, much of it held, nearly every level reached. */
export function lateGame(): Game {
  const game = _freshDefaults();
  SKILL_IDS.forEach((skill, i) => {
    // Each skill stands one level above the one before it, and 1000 XP past the threshold.
    game.skills[skill] = getXPFor(112 + i) + 1000;
  });
  game.gold = 2_345_678_901;
  game.inv = {};
  game.itemRarities = {};
  // The amounts run 7, 318, 629 and so on, so that numbers of different lengths show up. A food
  // that is also a material comes twice, and its later amount stands.
  for (const [i, name] of [...materials(), ...Object.keys({ ...FOOD_HEALS, ...POTIONS })].entries())
    Object.assign(game.inv, { [name]: 7 + i * 311 });
  for (const pet of [...EVENT_PETS, ...BOSS_PETS, ...SKILL_PETS]) Object.assign(game.inv, { [pet.name]: 1 });
  const tools = Object.values(TOOLS).flat();
  for (const [i, [name, row]] of Object.entries(EQUIPMENT).entries()) {
    // Magic ammunition that isn't a rune is a plain stack in inv; the rest of the equipment is
    // held by tier.
    if (row.slot === "ammo" && row.magicMult && !row.rune) Object.assign(game.inv, { [name]: 5000 + i });
    else Object.assign(game.itemRarities, { [name]: tiersAt(i) });
  }
  for (const [i, tool] of tools.entries()) Object.assign(game.itemRarities, { [tool.name]: tiersAt(i) });
  // Tiers are text keys and are turned into numbers before the highest is taken. This has to
  // follow the tools, or they would have no best rarity.
  game.bestRarities = Object.fromEntries(
    Object.entries(game.itemRarities).map(([name, tiers]) => [name, Math.max(...Object.keys(tiers).map(Number))]),
  );
  // A copy, so that later changes to inv leave the log as it is.
  game.resourceLog = { ...game.inv };
  for (const zone of Object.values(MONSTERS)) {
    for (const [i, monster] of zone.entries()) {
      game.killLog[monster.name] = 90_000 - i * 1500;
      if (monster.boss) game.bossesKilled.push(monster.id);
    }
  }
  // Summed from the log, so that the total and the kills by monster agree.
  game.kills = Object.values(game.killLog).reduce((sum, kills) => sum + kills, 0);
  game.unlocked = Object.values(ZONES)
    .filter((zone) => !zone.event)
    .map((zone) => zone.id);
  game.zone = "ruins";
  Object.assign(game.equip, {
    weapon: "Aeonsteel Greatsword",
    shield: null,
    helm: "Aeonsteel Helm",
    body: "Aeonsteel Plate",
    legs: "Aeonsteel Legs",
    boots: "Aeonsteel Boots",
    gloves: "Aeonsteel Gloves",
    ring1: "Aeonsteel Ring",
    cape: "Aeonsteel Cape",
    amulet: "Aeonsteel Amulet",
  });
  // The shield is missing here because its slot is empty.
  for (const slot of ["weapon", "helm", "body", "legs", "boots", "gloves", "ring1", "cape", "amulet"] as const) {
    game.equippedRarity[slot] = 9;
  }
  game.tools = { woodcutting: "Ancient Treant Axe", mining: "Ancient Golem Pick", fishing: "Ancient Kraken Rod" };
  game.toolRarities = { woodcutting: 8, mining: 10, fishing: 5 };
  game.langPicked = true;
  game.hasSeenWelcome = true;
  game.tutorialDone = true;
  return game;
}
