/*
 * Draws the recipe lists of smithing, crafting, alchemy and arcane arts as sections of rows.
 * Smithing and crafting recipes are sorted into groups once, when the module loads, while the rows
 * are built at each draw from the player's levels, items and running work. Recipes go through
 * `recipeRow`, and runes that are unlocked with spells go through `runeRow`. A tap on either kind
 * of row opens a preview window, and work is begun from there.
 */
import { getAdjProductionTime } from "../bonuses/multipliers";
import { ALCHEMY } from "../content/alchemy";
import { ARCANE_ARTS, type Rune } from "../content/arcane";
import { EQUIPMENT } from "../content/equipment";
import { RECIPES } from "../content/making";
import { POTIONS } from "../content/potions";
import type { Recipe } from "../content/recipe";
import { SMITHING } from "../content/smithing";
import { TOOL_NAMES } from "../content/tools";
import { fmt, fmtCount } from "../core/format";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { type Hole, html, type Markup } from "../core/markup";
import { worksAt } from "../core/run";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, rich, tMisc } from "../core/text";
import { bar } from "../parts/controls";
import { colorizePotionDesc } from "../parts/descriptions";
import { renderIngredient } from "./ingredients.screen";
import { showRecipePreview, showRunePreview } from "./recipe-preview.screen";
import { _qStar, drawSections, level, type Row, row, seconds, slug, xp } from "./skill-rows.screen";
import { unitsPossible } from "./yields";

/**
 * These names travel with the tap to the preview window, which looks them up in its own table of
 * the same name, so the two must agree. Alchemy shares `startCrafting`, which tells the two skills
 * apart by the recipe's name.
 */
const STARTERS = {
  smithing: "startSmithing",
  crafting: "startCrafting",
  alchemy: "startCrafting",
  arcane_arts: "startArcaneArts",
} as const;
type RecipeSkill = keyof typeof STARTERS;

/**
 * What a list can add to the common row. Each part may be left out.
 */
interface Extras {
  /** Behind the name: how many one craft makes, or how strong a spell is. */
  suffix?: string | false;
  /**
   * The first line under the name, above the ingredients.
   */
  about?: Hole;
  /** Behind the level. */
  side?: string;
  /**
   * The last line, under the XP and the time.
   */
  below?: Markup;
  look?: string;
}

/** A recipe opens its window from every state; the window says what is missing. */
function recipeRow(skill: RecipeSkill, recipe: Recipe, { suffix, about, side, below, look }: Extras = {}): Markup {
  const { name, output, input } = recipe;
  const locked = getLevel(game.skills[skill]) < recipe.level;
  // Counted as the row is drawn. The tap passes on only whether it is above 0; the window counts
  // the units again when it opens.
  const possible = unitsPossible(input);
  const ingredients = Object.entries(input).map(
    ([item, need], i) => html`${i > 0 && " + "}${renderIngredient(item, need)}`,
  );
  // `item` and the star go by the output, while the name, the check for running work and the
  // window's lookup go by the recipe's own name; the two can differ. An empty or absent `look` is
  // left out altogether instead of being passed as undefined.
  return row({
    item: output,
    name: html`${getItemDisplay(name)}${suffix}${_qStar(output)}`,
    side: html`<span class="text-green">${possible > 0 && `x${fmtCount(possible)} | `}</span>${level(recipe.level)}${side}`,
    lines: [about, html`${ingredients}`, `${xp(recipe.xp)} · ${seconds(getAdjProductionTime(recipe.time))}`, below],
    locked,
    running: worksAt(skill, name),
    call: tap(showRecipePreview, name, output, STARTERS[skill], locked, possible > 0),
    ...(look && { look }),
  });
}

// ---- smithing

const MATERIALS = [
  "Copper",
  "Iron",
  "Steel",
  "Cobalt",
  "Titanium",
  "Mythril",
  "Shadowsteel",
  "Frost",
  "Abyssal",
  "Aeonsteel",
] as const;

/**
 * Goes by what is made, not by the name of the recipe.
 */
const isTool = ({ output }: Recipe): boolean => TOOL_NAMES.has(output);
/**
 * The material has to begin the name; further in it doesn't count. The exception is "Wraith",
 * which puts a recipe under Aeonsteel wherever it stands.
 */
const isOf = (material: string, { name }: Recipe): boolean =>
  name.startsWith(material) || (material === "Aeonsteel" && name.includes("Wraith"));

/**
 * Materials without recipes drop out here, so they get no empty section. A recipe that is no tool
 * and fits none of `MATERIALS` lands in no section, so a new material needs an entry there.
 */
const SMITHED = MATERIALS.map((material) => ({
  material,
  recipes: SMITHING.equipment.filter((recipe) => !isTool(recipe) && isOf(material, recipe)),
})).filter(({ recipes }) => recipes.length);
/**
 * Tools of any material are gathered here; `SMITHED` leaves them out, so they aren't listed twice.
 */
const SMITHED_TOOLS = SMITHING.equipment.filter(isTool);

const smith = (recipe: Recipe): Markup => recipeRow("smithing", recipe);

export function smithingList(): Markup[] {
  return drawSections([
    { id: "smithing-bars", label: tMisc("Bars"), rows: SMITHING.bars.map(smith) },
    ...SMITHED.map(({ material, recipes }) => ({
      id: `smithing-${slug(material)}`,
      label: tMisc(material),
      title: _fill(tMisc("{0} Equipment"), tMisc(material)),
      rows: recipes.map(smith),
    })),
    {
      id: "smithing-tools",
      label: tMisc("Tools"),
      title: html`${tMisc("Tools")} <small>${tMisc("· Gathering levels are required to equip")}</small>`,
      rows: SMITHED_TOOLS.map(smith),
    },
  ]);
}

// ---- crafting

const CRAFT_GROUPS = [
  "Arrows",
  "Skilling",
  "Leather",
  "Reinforced",
  "Green",
  "Blue",
  "Red",
  "Black",
  "Frost",
  "Tidalscale",
  "Aeonscale",
  "Jewelry",
  "Capes",
] as const;
type CraftGroup = (typeof CRAFT_GROUPS)[number];

/** Which group a recipe belongs to: the first of these words in its name tells. */
const GROUP_WORDS: readonly (readonly [RegExp, CraftGroup])[] = [
  [/Arrow|Bowstring/, "Arrows"],
  [/Topaz Amulet|Amethyst Amulet|Pearl Ring/, "Skilling"],
  [/Ring|Amulet|Pendant/, "Jewelry"],
  [/Cape/, "Capes"],
  [/^Short Bow$/, "Leather"],
  [/^Birch Bow$/, "Reinforced"],
  [/^Aspen Bow$/, "Green"],
  [/^Redwood Bow$/, "Blue"],
  [/^Ebony Bow$/, "Red"],
  [/^Elder Bow$/, "Black"],
  [/Aeon|Wraith/, "Aeonscale"],
  [/Abyssal|Tidalscale/, "Tidalscale"],
  [/Frost|Frozen|Glacial/, "Frost"],
  [/Black Dragon|Mythril|Infernal|Elder|Void|Ancient/, "Black"],
  [/Red Dragon|Titanium|Diamond/, "Red"],
  [/Blue Dragon|Ebony|Emerald|Shadow/, "Blue"],
  [/Green Dragon|Redwood|Sapphire|Cobalt/, "Green"],
];
const REINFORCED_FROM = 15;

/**
 * The order of `GROUP_WORDS` decides when several entries fit: a "Topaz Amulet" is caught as
 * Skilling before the general "Amulet" can make it Jewelry, and a name with both "Arrow" and
 * "Frost" goes to Arrows. Without a match the level decides: 15 is Reinforced, 14 is Leather. The
 * patterns must stay without the `g` flag, with which `test` would remember its position from one
 * recipe to the next.
 */
const groupOf = (recipe: Recipe): CraftGroup =>
  GROUP_WORDS.find(([words]) => words.test(recipe.name))?.[1] ??
  (recipe.level >= REINFORCED_FROM ? "Reinforced" : "Leather");

/** Bows first, jewels and capes last. */
const kindOf = ({ name }: Recipe): number =>
  /Bow|Crossbow/.test(name) ? 0 : /Ring|Amulet|Pendant|Cape/.test(name) ? 2 : 1;
/**
 * Breaks a tie: this recipe goes behind others of the same kind and level.
 */
const isLate = ({ name }: Recipe): number => (name === "Arrow Shafts (Frozen)" ? 1 : 0);

/**
 * `filter` returns a new array, so the sort leaves `RECIPES.crafting` in its own order. Kind is
 * compared before level: within a group, a bow of level 20 stands before boots of level 16, and a
 * cape of level 10 comes after both.
 */
const CRAFTED = CRAFT_GROUPS.map((group) => ({
  group,
  recipes: RECIPES.crafting
    .filter((recipe) => groupOf(recipe) === group)
    .sort((a, b) => kindOf(a) - kindOf(b) || a.level - b.level || isLate(a) - isLate(b)),
})).filter(({ recipes }) => recipes.length);

/**
 * A `qty` of 15 gives " x15". Without one the result is false and there is no suffix; a `qty` that
 * is written out as 1 still shows " x1".
 */
const amount = ({ qty }: Recipe): string | false => qty !== undefined && ` x${qty}`;

export const craftingList = (): Markup[] =>
  drawSections(
    CRAFTED.map(({ group, recipes }) => ({
      id: `crafting-${slug(group)}`,
      label: tMisc(group),
      rows: recipes.map((recipe) => recipeRow("crafting", recipe, { suffix: amount(recipe) })),
    })),
  );

// ---- alchemy

/** Where the first potion materials are found. */
const MATERIALS_FROM_ZONE = 3;

/**
 * The description is looked up by the output first and by the recipe's name second; when neither
 * is known, the row goes without that line.
 */
function brew(recipe: Recipe): Markup {
  const about = (POTIONS[recipe.output] ?? POTIONS[recipe.name])?.desc;
  return recipeRow("alchemy", recipe, { suffix: amount(recipe), about: about && colorizePotionDesc(about) });
}

/**
 * The sections follow the keys of `ALCHEMY` in their order, so a new key there brings its own
 * section.
 */
export function alchemyList(): Markup[] {
  const note = rich(
    tMisc("Alchemy materials come from {0} onward, {1} and {2}."),
    html`<b>${_fill(tMisc("Zone {0}"), MATERIALS_FROM_ZONE)}</b>`,
    html`<b>${tMisc("Thieving stalls")}</b>`,
    html`<b>${tMisc("Fishing treasures")}</b>`,
  );
  return drawSections(
    Object.entries(ALCHEMY).map(([key, recipes]) => {
      // The label is looked up for translation with spaces, so a key like `a_b_c` has to become "a
      // b c" first.
      const group = key.replaceAll("_", " ");
      return { id: `alchemy-${slug(group)}`, label: tMisc(group), rows: recipes.map(brew) };
    }),
    html`<div class="list-note">${note}</div>`,
  );
}

// ---- arcane arts

const WEAVES = [
  "Apprentice",
  "Adept",
  "Mage",
  "Sorcerer",
  "Warlock",
  "Archmage",
  "Frostweave",
  "Abyssweave",
  "Aeonweave",
] as const;

const { glyphs, spells, equipment, runes } = ARCANE_ARTS;
/**
 * Found by the mark in the gear table, not by name. The weave sections filter by name alone, so a
 * rune whose name began with one of `WEAVES` would be drawn in both places.
 */
const CRAFTED_RUNES = equipment.filter(({ output }) => EQUIPMENT[output]?.rune);

const imbue = (recipe: Recipe): Markup => recipeRow("arcane_arts", recipe);

export const arcaneList = (): Markup[] =>
  drawSections([
    { id: "arcane-glyphs", label: tMisc("Glyphs"), title: tMisc("Imbued Glyphs"), rows: glyphs.map(imbue) },
    {
      id: "arcane-spells",
      label: tMisc("Spells"),
      title: tMisc("Spell Attacks"),
      rows: spells.map((spell) => recipeRow("arcane_arts", spell, { suffix: ` (${spell.mult}x)` })),
    },
    ...WEAVES.map((weave) => ({
      id: `arcane-${slug(weave)}`,
      label: tMisc(weave),
      title: _fill(tMisc("{0} Equipment"), tMisc(weave)),
      rows: equipment.filter(({ name }) => name.startsWith(weave)).map(imbue),
    })),
    {
      id: "arcane-runes",
      look: "purple",
      label: tMisc("Runes"),
      title: html`${tMisc("Runes")} <small>${tMisc("· Permanent infinite spells")}</small>`,
      rows: [...runes.map(runeRow), ...CRAFTED_RUNES.map(craftedRuneRow)],
    },
  ]);

/**
 * The cases are tested in order: unlocked, quest reward, then the progress towards unlocking.
 * Unlocked has to come first, because a quest rune that the player has earned would otherwise go
 * on showing as a reward to be won.
 */
function runeRow(rune: Rune): Markup {
  // The parts that the three cases share. Each case spreads this first and then overrides `side`
  // and `lines`, so the spread must stay in front.
  const look: Row = {
    item: rune.name,
    name: getItemDisplay(rune.name),
    call: tap(showRunePreview, rune.name),
    side: "",
    lines: [],
  };
  if (game.unlockedRunes.includes(rune.name)) {
    const power = _fill(tMisc("Infinite {0} · {1}x magic damage"), getItemDisplay(rune.spell), rune.magicMult);
    return row({
      ...look,
      look: "rune",
      side: html`<b class="text-purple">✓ ${tMisc("Unlocked").toUpperCase()}</b>`,
      lines: [power, runeState(rune.name)],
    });
  }
  if (rune.questOnly) {
    return row({
      ...look,
      look: "quest-rune",
      side: tMisc("Quest Reward"),
      lines: [tMisc("Complete The Mage's Path questline in the Adventurer's Guild")],
    });
  }
  const locked = getLevel(game.skills.arcane_arts) < rune.level;
  const held = countOf(rune.spell);
  const ready = !locked && held >= rune.require;
  // A missing level hides the count of spells: with enough spells but too low a level the row says
  // "Locked".
  const state = locked
    ? tMisc("Locked")
    : ready
      ? html`<span class="text-green">${tMisc("Ready!")}</span>`
      : `${fmt(held)} / ${fmt(rune.require)}`;
  // The bar is rounded down and capped: 250 of 1,000 spells give 25, 999 give 99 and 1,500 give
  // 100. Rounding down keeps it from looking full while a spell is still missing.
  return row({
    ...look,
    locked,
    look: ready ? "rune-ready" : "",
    side: `${level(rune.level)} · ${rune.magicMult}x`,
    lines: [
      html`${_fill(tMisc("Requires {0}x {1}"), fmt(rune.require), getItemDisplay(rune.spell))} · ${state}`,
      !locked && bar(Math.min(100, Math.floor((held / rune.require) * 100))),
    ],
  });
}

/** Where an unlocked rune is. */
function runeState(name: string): Hole {
  // The first case that holds wins, so a rune that is both held and in the ammo slot reads as in
  // the inventory, whereas the preview window tests the slot first. The name is compared as well,
  // since the last action may have summoned another rune.
  const last = game.lastAction;
  if (countOf(name)) return html`<span class="text-green">${tMisc("In inventory")}</span>`;
  if (game.equip.ammo === name) return tMisc("Equipped");
  if (last?.type === "summon_rune" && last.name === name) return tMisc("Summoning...");
  return html`<span class="text-gold">${tMisc("Tap to summon (30s)")}</span>`;
}

/** A rune that is made like any other gear. */
const craftedRuneRow = (recipe: Recipe): Markup =>
  recipeRow("arcane_arts", recipe, {
    look: "rune",
    side: ` · ${EQUIPMENT[recipe.output]?.magicMult}x`,
    about: tMisc("Infinite · crafted with a rarity"),
    below: bar(100),
  });
