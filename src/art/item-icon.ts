import { CANDY_DEFS } from "../content/candy";
import { BOSS_PETS, EVENT_PETS, MONSTER_PETS, SKILL_PETS } from "../content/pets";
import { lookUp, remembered } from "../core/lookup";
import type { Markup } from "../core/markup";
import { candyIcon, icon, isDrawn } from "./icon";
import { FAMILY_ICONS, LEATHER_ICONS, NAMED_ICONS, OWN, type Rule, WORD_ICONS } from "./item-icon-rules";
import { PNG_ICONS } from "./picture-table";

const METALS = ["frost", "mythril", "titanium", "cobalt", "steel", "iron", "copper"];
const GEAR: readonly [piece: string, words: RegExp][] = [
  ["helmet", /helm/],
  ["platebody", /platebody|^(?!.*legs).*plate/],
  ["platelegs", /legs/],
  ["shield", /shield/],
  ["boots", /boots/],
  ["gloves", /gloves/],
  ["sword", /sword/],
  ["blade", /blade/],
];

const petIcons = new Map([...EVENT_PETS, ...BOSS_PETS, ...SKILL_PETS, ...MONSTER_PETS].map((p) => [p.name, p.icon]));
for (const { recolor } of BOSS_PETS) if (recolor) petIcons.set(recolor.name, recolor.icon);

/** The key of a name: "Knight's Tome" has `knights_tome`. */
const ownKey = (name: string): string => name.toLowerCase().replaceAll(" ", "_").replaceAll("'", "");

function byRule(rules: readonly Rule[], name: string): string | undefined {
  const rule = rules.find(([test]) => (typeof test === "string" ? name.includes(test) : test.test(name)));
  return rule?.[1] === OWN ? ownKey(name) : rule?.[1];
}

/** Gear of any metal name shares the pictures of the seven metals. */
function metalGear(name: string): string | undefined {
  const lower = name.toLowerCase();
  const metal = METALS.find((word) => lower.includes(word));
  const gear = metal && GEAR.find(([, words]) => words.test(lower));
  return gear && `${gear[0]}_${metal}`;
}

const ifIn = (table: Readonly<Record<string, string>>, key: string): string | undefined =>
  lookUp(table, key) ? key : undefined;

/** How a name finds its icon: the first step that answers decides. */
const STEPS: readonly ((name: string) => string | undefined)[] = [
  (name) => lookUp(NAMED_ICONS, name),
  (name) => ifIn(PNG_ICONS, ownKey(name)),
  (name) => byRule(WORD_ICONS, name),
  metalGear,
  (name) => byRule(LEATHER_ICONS, name),
  (name) => (isDrawn(ownKey(name)) ? ownKey(name) : undefined),
  (name) => byRule(FAMILY_ICONS, name),
  (name) => petIcons.get(name),
];

function findKey(name: string): string {
  for (const step of STEPS) {
    const key = step(name);
    if (key) return key;
  }
  return "potion";
}

/** The icon key of an item, by its English name. */
export const itemIconKey = remembered(findKey);

/** The icon of an item, by its English name. */
export const itemIcon = (name: string | null | undefined, size = 20): Markup =>
  name && lookUp(CANDY_DEFS, name) ? candyIcon(name, size) : icon(name ? itemIconKey(name) : "potion", size);
