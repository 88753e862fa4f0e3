import { _isKeptFood } from "../combat/food";
import { CANDY_DEFS } from "../content/candy";
import { COOKABLE, FOOD_HEALS, rawOf } from "../content/cooking";
import { EQUIPMENT } from "../content/equipment";
import { GATHERING } from "../content/gathering";
import { RECIPES } from "../content/making";
import { SELL_SET, type SellGroup } from "../content/market";
import { POTIONS } from "../content/potions";
import { TREASURE_ITEMS } from "../content/treasures";
import { itemHasRarity } from "../core/holdings";
import { remembered } from "../core/lookup";
import { isEventCurrency } from "../world/calendar";
import { isSkillBossChest } from "../world/chests";

/* Which supplies the town buys, and where they stand in its list. */

/** In the order in which they can be brewed. */
export const BREWED: readonly string[] = [...new Set(RECIPES.alchemy.map(({ output }) => output))];

const brewed = new Set(BREWED);
const cooked = new Set(RECIPES.cooking.map(({ output }) => output));
const raw = new Set([...GATHERING.fishing.map(({ item }) => item), ...COOKABLE.map(rawOf)]);

const TO_OPEN_OR_USE = /Gem Bag|Chest|Bird Nest|Key|Pet(?!\w)|Whistle|Scroll|Tome/;

/** Names are case-sensitive; the first row that fits decides. */
const BY_NAME: readonly (readonly [words: RegExp, group: SellGroup])[] = [
  [/Raw/, "Materials"],
  [/Ore|^Coal$|^Gold Nugget$|^Glyphstone$/, "Ores"],
  [/Bar$/, "Bars"],
  [/Log|Driftwood|Aeonwood/, "Logs"],
  [/Bone/, "Bones"],
  [
    /hide|Hide|Pelt|Leather|Essence|Crystal|Vial|Ectoplasm|Flesh|Ember|Core|Feather|Ash|Shard|Seed|Bowstring|Tail|Cloth|Venom|Arrow Shafts|^Abyssal Scale$|^Aeon Scale$/,
    "Materials",
  ],
];

function findGroup(name: string): SellGroup | null {
  if (!name || EQUIPMENT[name] || itemHasRarity(name) || CANDY_DEFS[name]) return null;
  if (POTIONS[name]) return brewed.has(name) ? "Potions" : null;
  if (FOOD_HEALS[name]) return cooked.has(name) ? "Cooked Food" : null;
  if (SELL_SET[name] === undefined && TO_OPEN_OR_USE.test(name)) return null;
  if (isEventCurrency(name) || isSkillBossChest(name)) return null;
  if (TREASURE_ITEMS.has(name)) return "Treasures";
  if (raw.has(name)) return "Raw Food";
  return BY_NAME.find(([words]) => words.test(name))?.[1] ?? null;
}

const groupOf = remembered(findGroup);

/** Where a supply stands in the list, or null for what the town doesn't buy. Food that is kept for eating is not for sale. */
export function _sellGroup(name: string): SellGroup | null {
  const group = groupOf(name);
  return group === "Cooked Food" && _isKeptFood(name) ? null : group;
}
