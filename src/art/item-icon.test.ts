/*
 * Checks how English item names become icon keys, first with single names and then with the whole
 * content tables. The steps behind `itemIconKey` are tried in order and the first answer wins, so
 * a new rule can take names away from a later one; the single names show such shifts, while the
 * sweep over the tables finds keys that lead to no image.
 */
import { expect, test } from "vitest";
import { EQUIPMENT } from "../content/equipment";
import { GATHERING } from "../content/gathering";
import { RECIPES } from "../content/making";
import { MONSTERS } from "../content/monsters";
import { BOSS_PETS, EVENT_PETS, MONSTER_PETS, SKILL_PETS } from "../content/pets";
import { POTIONS } from "../content/potions";
import { THIEVING } from "../content/thieving";
import { TOOLS } from "../content/tools";
import { getPngPath, icon, isDrawn } from "./icon";
import { itemIcon, itemIconKey } from "./item-icon";

// "Iron Plate" has no "legs" in it, so the gear pattern for "plate" makes it a platebody. The last
// name matches no step and gets the fallback.
test.each([
  ["Frost Helm", "helmet_frost"],
  ["Copper Legs", "platelegs_copper"],
  ["Iron Plate", "platebody_iron"],
  ["Minor Production Potion", "minor_production_potion"],
  ["Infernal Cape (Demon Ash)", "demon_ash"],
  ["Frost Covenant Rune", "rune_frost_covenant"],
  ["Raw Octopus", "raw_kraken"],
  ["Berserker's Sigil", "berserker_sigil"],
  ["Aeon Axe", "aeon_axe"],
  ["Worn Axe", "axe"],
  ["Ashlyn's Lesser Chest", "ashlyn_cache"],
  ["Ashlyn's Silk Boots", "ashlyn_silk_boots"],
  ["Pet Whistle (7 days)", "pet_whistle"],
  ["Leather (Rat Tails)", "rat_tail"],
  ["Torn Pelt", "wolf_pelt"],
  ["Willow Logs", "log"],
  ["Raw Minnow", "raw_minnow"],
  ["Raw Food", "raw_chicken"],
  ["Stale Attack Potion", "attack_potion"],
  ["Stale Potion", "venom"],
  ["Haunted Fortune Potion", "haunted_fortune_potion"],
  ["American Eagle", "aeagle"],
  ["Mutated Lich King Pet", "lich_king_pet_1"],
  ["Something Unheard Of", "potion"],
])("%s shows %s", (name, key) => expect(itemIconKey(name)).toBe(key));

test("a candy glows, and no name at all shows the potion", () => {
  expect(itemIcon("Grand XP Candy").text).toMatch(/drop-shadow.*candy_xp\.png/);
  for (const name of ["", null, undefined]) expect(itemIcon(name)).toEqual(icon("potion"));
});

// A name that no rule knows still passes, since it becomes "potion"; what fails is a rule or a
// monster naming a key with neither picture nor drawing.
test("no item and no monster of the tables shows a skull", () => {
  const monsters = Object.values(MONSTERS).flat();
  const names = new Set([
    ...[EQUIPMENT, POTIONS].flatMap(Object.keys),
    ...Object.values(TOOLS).flatMap((tools) => tools.map(({ name }) => name)),
    ...Object.values(GATHERING).flatMap((nodes) => nodes.map(({ item }) => item)),
    ...Object.values(RECIPES)
      .flat()
      .flatMap(({ name, output, input }) => [name, output, ...Object.keys(input)]),
    ...[...monsters, ...THIEVING.stalls].flatMap(({ drops = [] }) => drops.map(({ item }) => item)),
    ...[...EVENT_PETS, ...BOSS_PETS, ...SKILL_PETS, ...MONSTER_PETS].map(({ name }) => name),
  ]);
  // Monsters give their icon key directly, without the name rules. Comparing the leftovers with an
  // empty list makes a failure print the keys at fault.
  const keys = new Set([...[...names].map(itemIconKey), ...monsters.map((monster) => monster.icon)]);
  expect([...keys].filter((key) => !getPngPath(key) && !isDrawn(key))).toEqual([]);
});
