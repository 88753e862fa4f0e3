import { toggleAutoEat } from "../combat/food";
import { ARCANE_ARTS } from "../content/arcane";
import { COOKABLE, rawOf } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import { GATHERING } from "../content/gathering";
import { MAKERS, RECIPES } from "../content/making";
import { MONSTERS } from "../content/monsters";
import type { Recipe } from "../content/recipe";
import { LIMITED_STOCK, SUPPLIES } from "../content/supplies";
import { ZONES } from "../content/zones";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { lookUp } from "../core/lookup";
import type { Lack } from "../core/remedy";
import { screen, switchTab } from "../core/screen";
import { _fill, getItemDisplay, tEquipSlot, tGoTo, tMisc, tNav, tPlace, tSkill, tSlot } from "../core/text";
import { GATHERING_SKILLS, type SkillId } from "../core/types";
import { shotsHeld } from "../gear/ammo";
import { betterHeld } from "../gear/best-gear";
import { openEquipSlot } from "../gear/gear.screen";
import { OPENABLES, openContainer } from "../items/containers";
import { openPetSlot } from "../pets/pets.screen";
import { lacksFightingPet } from "../pets/wear-pet";
import { showZoneQuest } from "../quests/guild.screen";
import { showNextZone } from "../quests/map.screen";
import { goToCombatForQuest } from "../quests/navigate";
import { bestForged } from "../skilling/best";
import { dishName } from "../skilling/names";
import { openSkill } from "../skilling/skills.screen";
import { goToTown } from "../town/view";

/* Every stop has a way on: to where the player gets, makes or puts on what is missing. */

type Way = readonly [label: string, go: () => void];

/** On the skill's own page, the way is only to the row. */
const toSkill = (skill: SkillId, wanted: string | null = null): Way => [
  wanted && screen.currentTab === "skills" && screen.currentSkill === skill
    ? getItemDisplay(wanted)
    : tGoTo(tSkill(skill)),
  () => openSkill(skill, wanted),
];

/** Raw food in the bag only wants cooking; food that is kept only wants to be let go. */
function toFood(): Way {
  if (game.keptFoods.some((name) => countOf(name) > 0)) return [tGoTo(tNav("Items")), () => switchTab("items")];
  const level = getLevel(game.skills.cooking);
  const dish = COOKABLE.findLast((row) => row.level <= level && countOf(rawOf(row)) > 0);
  return dish
    ? [_fill(tMisc("Cook {0}"), dishName(dish)), () => openSkill("cooking", `Cooked ${dish.name}`)]
    : toSkill("fishing");
}

const ARROWS = RECIPES.crafting.filter(({ output }) => EQUIPMENT[output]?.rngBonus);

function chooseShots(style: "ranged" | "magic"): void {
  // The weapon may have been put on alone, and the choice follows the style.
  game.combatStyle = style;
  openEquipSlot("ammo");
}

/** What can be shot may lie in the bag; else it must be made, as good as the player can. */
function toShots(style: "ranged" | "magic", skill: SkillId, shots: readonly Recipe[]): Way {
  if (shotsHeld(style) > 0) return [tEquipSlot(tSlot("ammo")), () => chooseShots(style)];
  const level = getLevel(game.skills[skill]);
  const shot = shots.findLast((row) => row.level <= level) ?? shots[0];
  // What it is made of may have to be made first.
  const part = Object.entries(shot?.input ?? {}).find(
    ([name, need]) => countOf(name) < need && MAKERS.get(name) === skill,
  );
  return toSkill(skill, part?.[0] ?? shot?.output);
}

/** Monsters that the player can't reach yet are no way. */
function toMonster(item: string): Way | undefined {
  for (const zone of Object.values(ZONES)) {
    const monster =
      game.unlocked.includes(zone.id) &&
      MONSTERS[zone.id].find(({ drops }) => drops.some((drop) => drop.item === item));
    if (monster) return [tMisc("Go to Combat"), () => goToCombatForQuest(zone.id, monster.id)];
  }
  return undefined;
}

function toItem(item: string): Way | undefined {
  if (lookUp(OPENABLES, item)) return [tMisc("Open"), () => openContainer(item)];
  const gatherer = GATHERING_SKILLS.find((skill) => GATHERING[skill].some((node) => node.item === item));
  if (gatherer) return toSkill(gatherer, item);
  const maker = MAKERS.get(item);
  if (maker) return toSkill(maker, item);
  const sold = [...SUPPLIES, ...LIMITED_STOCK].some(({ name }) => name === item);
  return toMonster(item) ?? (sold ? [tGoTo(tPlace("Supply Shop")), () => goToTown("supplies")] : undefined);
}

const toPet = (): Way => [tMisc("Choose Pet"), openPetSlot];

/** Every player begins with pets that are worth more than armour. Better gear may lie in the bag; else it must be made. */
function toGear(): Way {
  if (lacksFightingPet()) return toPet();
  return Object.keys(betterHeld()).length > 0
    ? [tGoTo(tNav("Items")), () => switchTab("items")]
    : toSkill("smithing", bestForged());
}

const KINDS: Readonly<Record<string, () => Way>> = {
  food: toFood,
  gear: toGear,
  arrows: () => toShots("ranged", "crafting", ARROWS),
  spells: () => toShots("magic", "arcane_arts", ARCANE_ARTS.spells),
  pet: toPet,
  autoeat: () => [tMisc("Activate"), toggleAutoEat],
  quests: () => [tGoTo(tPlace("Adventurer's Guild")), showZoneQuest],
  zone: () => [tGoTo(tNav("Map")), showNextZone],
  bones: () => [tMisc("Go to Combat"), () => switchTab("combat")],
};

export function wayTo(lack: Lack): { label: string; go(): void } | undefined {
  const way = lookUp(KINDS, lack)?.() ?? toItem(lack);
  return way && { label: way[0], go: way[1] };
}
