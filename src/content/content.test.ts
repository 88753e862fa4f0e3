/*
 * Checks the content tables against themselves and against each other, for rules the types cannot
 * hold, such as doubled names or two tables that disagree. Many expectations pair the value with
 * its name, so a failure shows which row is at fault.
 */
import { expect, test } from "vitest";
import { ARCANE_ARTS } from "./arcane";
import { COOKABLE, FOOD_HEALS } from "./cooking";
import { EQUIPMENT } from "./equipment";
import { RECIPES } from "./making";
import { FORGE_MATERIAL_TIER } from "./material-tiers";
import { MONSTERS } from "./monsters";
import { BOSS_PETS } from "./pets";
import { POTIONS } from "./potions";
import { THIEVING } from "./thieving";
import { TOOLS } from "./tools";
import { ZONES } from "./zones";

/**
 * Keeps each entry whose first index is not its own, so ["a", "b", "a"] leaves ["a"] and a failure
 * lists the repeats.
 */
const unique = (names: readonly string[]): void => expect(names.filter((n, i) => names.indexOf(n) !== i)).toEqual([]);

test("a recipe, a monster and a thieving target each have a name of their own", () => {
  unique([...Object.values(RECIPES).flat(), ...ARCANE_ARTS.runes].map(({ name }) => name));
  const monsters = Object.values(MONSTERS).flat();
  unique(monsters.map(({ name }) => name));
  unique(monsters.map(({ id }) => id));
  unique(
    Object.values(THIEVING)
      .flat()
      .map(({ name }) => name),
  );
});

test("each zone ends in its boss, and the regular zones form a chain", () => {
  const zones = Object.values(ZONES);
  zones.forEach((zone, i) => {
    const bosses = MONSTERS[zone.id].filter((monster) => monster.boss);
    // Fails for a zone without a boss, with two, or with one that is not last.
    expect(bosses).toEqual([MONSTERS[zone.id].at(-1)]);
    // The first zone has no predecessor, so its `requires` must be undefined.
    if (!zone.event) expect([zone.bossId, zone.requires]).toEqual([bosses[0]?.id, zones[i - 1]?.id]);
  });
});

test("no monster or stall lists an item twice", () => {
  for (const { drops = [] } of [...Object.values(MONSTERS), ...Object.values(THIEVING)].flat()) {
    unique(drops.map(({ item }) => item));
  }
});

test("what two tables say of one thing agrees", () => {
  for (const { name, heal } of COOKABLE) expect([name, FOOD_HEALS[`Cooked ${name}`]]).toEqual([name, heal]);
  for (const { name, mult } of ARCANE_ARTS.spells) expect([name, EQUIPMENT[name]?.magicMult]).toEqual([name, mult]);
  for (const { name, magicMult } of ARCANE_ARTS.runes) {
    expect([name, EQUIPMENT[name]?.magicMult]).toEqual([name, magicMult]);
  }
  // The array makes the whole name one key; a plain string would be split at dots.
  for (const { output } of RECIPES.alchemy) expect(POTIONS).toHaveProperty([output]);
  for (const { name } of Object.values(TOOLS).flat()) expect(FORGE_MATERIAL_TIER).toHaveProperty([name]);
  const bosses = Object.values(MONSTERS).flatMap((list) => list.filter(({ boss }) => boss).map(({ id }) => id));
  // Order counts too: pets with a `dropChance` must follow the order of the bosses in MONSTERS.
  expect(BOSS_PETS.filter(({ dropChance }) => dropChance).map(({ bossId }) => bossId)).toEqual(bosses);
});
