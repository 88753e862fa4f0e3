import "./previews.css";
import { itemIcon } from "../art/item-icon";
import { _isLockableAmmo } from "../combat/ammo";
import { equipItem, unequipSlot } from "../combat/equip";
import { getToolSkillForName } from "../combat/tools";
import { ALCHEMY } from "../content/alchemy";
import { ARCANE_ARTS, type Rune } from "../content/arcane";
import { CRAFTING } from "../content/crafting";
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { POTIONS } from "../content/potions";
import { TOME_UNLOCKED_PRAYERS } from "../content/prayers";
import type { Recipe } from "../content/recipe";
import { SMITHING } from "../content/smithing";
import { TOOLS } from "../content/tools";
import { closeLayer, closeModal, layerOpen, modal, showLayer, showModal } from "../core/dialogs";
import { fmt, STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { countOf, getBestRarityTier, totalOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { type Hole, html, type Markup } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { tap } from "../core/taps";
import {
  _fill,
  type GearRow,
  getItemDisplay,
  rich,
  tGearRow,
  tMisc,
  tPet,
  tPray,
  tQ,
  tSkill,
  tSlotLabel,
  tStatDesc,
} from "../core/text";
import { inTier } from "../core/tier-look";
import { SLOT_IDS, type SlotId, type Tier } from "../core/types";
import { getPetDef } from "../pets/pets";
import { _worldPetAccent } from "../pets/worn-pet";
import { colorizePetDesc, colorizePotionDesc } from "../skilling/descriptions.screen";
import { getAdjProductionTime } from "../skilling/multipliers";
import { startArcaneArts, startCrafting, startSmithing, unitsPossible } from "../skilling/production";
import { confirmSacrificeDragonfire } from "../skilling/sacrifice.screen";
import {
  _wraithSacrificeState,
  SACRIFICED_RUNE,
  summonRune,
  unlockRune,
  WRAITH_SACRIFICE_TIER,
} from "../skilling/summon";
import { TOMES } from "./drink";
import { gearRows } from "./gear-stats";

/* Windows that explain one thing and offer what can be done with it. They show what was true when they opened. */

const ICON_SIZE = 80;
const PURPLE = "var(--purple)";
const PINK = "#f472b6";

/** An accent colours the title and the line below it. */
function show(item: string, accent: string | null, body: Hole): void {
  const picture = html`<div class="preview-picture">${itemIcon(item, ICON_SIZE)}</div>`;
  showModal(
    html`<div class="preview" style="${accent && `--accent:${accent}`}">${modal(getItemDisplay(item), [picture, body])}</div>`,
  );
}

const box = (content: Hole): Markup => html`<div class="preview-box">${content}</div>`;
const label = (text: string): Markup => html`<div class="preview-label">${text}</div>`;
const row = (name: Hole, value: Hole, look = ""): Markup =>
  html`<div class="preview-row ${look}"><span>${name}</span><span>${value}</span></div>`;

const buttons = (...parts: Hole[]): Markup => html`<div class="dialog-buttons">${parts}</div>`;
const closeButton = (text: "Close" | "Cancel" = "Close"): Markup =>
  html`<button class="btn" ${tap(closeModal)}>${tMisc(text)}</button>`;

// ---- what gear gives in its lowest tier

export const statRows = (rows: readonly GearRow[]): Markup[] =>
  rows.map(([name, value, colour]) => row(colour ? html`<b style="color:${colour}">${name}</b>` : name, value));

const gearStats = (gear: Equipment): Markup =>
  html`${label(tMisc("Base stats"))}${box(
    statRows([...gearRows(gear, 1), tGearRow(["Slot", tSlotLabel(gear.slot), ""])]),
  )}`;

// ---- gear, tools, tomes and pets

function wear(name: string, tier: Tier | null): void {
  closeModal();
  equipItem(name, tier ?? undefined);
}

function takeOff(slot: SlotId): void {
  closeModal();
  unequipSlot(slot);
}

export const takeOffButton = (slot: SlotId): Markup =>
  html`<button class="btn bad" ${tap(takeOff, slot)}>${tMisc("Unequip")}</button>`;

export function showItemPreview(name: string): void {
  const gear = EQUIPMENT[name];
  if (!gear) return;
  const worn = SLOT_IDS.find((slot) => game.equip[slot] === name);
  // Which tier of ammo is worn depends on what the player keeps.
  const tier = _isLockableAmmo(name) ? null : getBestRarityTier(name);
  show(name, getRarityByTier(1).color, [
    gearStats(gear),
    !worn &&
      totalOf(name) > 0 &&
      html`<button class="btn wide good" ${tap(wear, name, tier)}>${tMisc("Equip")}</button>`,
    buttons(closeButton(), worn && takeOffButton(worn)),
  ]);
}

export function showToolPreview(name: string): void {
  const skill = getToolSkillForName(name);
  const tool = skill && TOOLS[skill].find((row) => row.name === name);
  if (!tool) return;
  const inColour = (text: string): Markup => html`<b style="color:${STAT_COLOR.gather}">${text}</b>`;
  show(name, STAT_COLOR.gather, [
    label(tMisc("Base stats")),
    box([
      row(inColour(tSkill(skill)), `${tMisc("Lvl")} ${tool.level}`),
      row(inColour(tMisc("Gathering Speed")), _fill(tMisc("{0}x speed"), tool.speed)),
    ]),
    buttons(closeButton()),
  ]);
}

export function showTomePreview(name: string): void {
  const prayer = TOME_UNLOCKED_PRAYERS.find(({ id }) => id === TOMES[name]);
  if (!prayer) return;
  const state = game.unlockedTomes.includes(prayer.id)
    ? html`<p class="text-green">✓ ${tMisc("Unlocked")}</p>`
    : countOf(name) > 0 && html`<p>${tMisc("Use the tome from your inventory to learn it")}</p>`;
  show(name, PINK, [
    html`<p class="preview-note">
      ${rich(tQ("Unlocks the {0} blessing"), html`<b style="color:${PINK}">${tPray(prayer.name)}</b>`)}
    </p>`,
    box(colorizePetDesc(prayer.desc)),
    state,
    buttons(closeButton()),
  ]);
}

export function showPetPreview(name: string): void {
  const pet = getPetDef(name);
  if (!pet) return;
  const lore =
    pet.lore && html`<p class="preview-lore" style="--lore:${_worldPetAccent(name) ?? PURPLE}">“${tPet(pet.lore)}”</p>`;
  show(name, null, [
    pet.desc && box(colorizePetDesc(pet.desc)),
    lore,
    buttons(closeButton(), game.equip.pet === name && takeOffButton("pet")),
  ]);
}

// ---- runes

function summonShown(rune: string): void {
  closeModal();
  summonRune(rune);
}

function unlockShown(rune: string): void {
  closeModal();
  unlockRune(rune);
}

/** What can be done with a rune now; without a call it can't be done. */
function runeAction({ name, questOnly }: Rune, locked: boolean, enough: boolean): [label: string, call?: Markup] {
  const last = game.lastAction;
  if (game.unlockedRunes.includes(name)) {
    if (game.equip.ammo === name) return [tMisc("Equipped")];
    if (last?.type === "summon_rune" && last.name === name) return [tMisc("Summoning...")];
    return countOf(name) > 0 ? [tMisc("In Inventory")] : [tMisc("Summon (30s)"), tap(summonShown, name)];
  }
  if (questOnly) return [tMisc("Quest Reward")];
  if (locked) return [tMisc("Locked")];
  return enough ? [tMisc("Unlock"), tap(unlockShown, name)] : [tMisc("Need spells")];
}

const enoughLook = (enough: boolean): string => (enough ? "text-green" : "missing");

export function showRunePreview(runeName: string): void {
  const rune = ARCANE_ARTS.runes.find(({ name }) => name === runeName);
  if (!rune) return;
  const { level, spell, require, magicMult, questOnly } = rune;
  const locked = getLevel(game.skills.arcane_arts) < level;
  const unlocked = game.unlockedRunes.includes(runeName);
  const held = countOf(spell);
  const [text, call] = runeAction(rune, locked, held >= require);
  const progress = Math.min(100, Math.floor((held / require) * 100));
  const cost = html`<span class="${enoughLook(held >= require)}">${fmt(held)} / ${fmt(require)} ${getItemDisplay(spell)}</span>`;
  show(runeName, PURPLE, [
    html`<p class="preview-note text-purple">${_fill(tMisc("Infinite · {0}× magic damage"), magicMult)}</p>`,
    box([
      row(tMisc("Spell"), getItemDisplay(spell)),
      row(tMisc("Magic Mult"), `${magicMult}×`),
      row(tMisc("Req. Level"), html`<span class="${enoughLook(!locked)}">${tSkill("arcane_arts")} ${level}</span>`),
      !questOnly && row(tMisc("Unlock cost"), cost),
      !questOnly &&
        !locked &&
        !unlocked &&
        html`<div class="preview-track"><div style="width:${progress}%"></div></div>`,
      questOnly && !unlocked && html`<div class="preview-foot">${tMisc("Complete The Mage's Path questline")}</div>`,
      unlocked && html`<div class="preview-foot text-green">✓ ${tMisc("Unlocked")}</div>`,
    ]),
    buttons(closeButton("Cancel"), html`<button class="btn magic" ${call ?? "disabled"}>${text}</button>`),
  ]);
}

// ---- recipes

const RECIPES: ReadonlyMap<string, Recipe> = new Map(
  [
    SMITHING.bars,
    SMITHING.equipment,
    ...Object.values(CRAFTING),
    ...Object.values(ALCHEMY),
    ARCANE_ARTS.glyphs,
    ARCANE_ARTS.spells,
    ARCANE_ARTS.equipment,
  ]
    .flat()
    .map((recipe) => [recipe.name, recipe]),
);

const STARTERS = { startSmithing, startCrafting, startArcaneArts };
type Starter = keyof typeof STARTERS;

function craft(starter: Starter, recipe: string): void {
  closeModal();
  STARTERS[starter](recipe);
}

const input = (name: string, need: number): Markup =>
  row(
    [itemIcon(name, 14), getItemDisplay(name)],
    html`<span class="${enoughLook(countOf(name) >= need)}">${countOf(name)}/${need}</span>`,
    "preview-input",
  );

/** A rune that can take the strength of another one. */
function sacrifice(): Markup {
  const { can, whyHtml } = _wraithSacrificeState();
  const text = _fill(tMisc("Sacrifice {0}"), getItemDisplay(SACRIFICED_RUNE));
  return html`
    <button class="btn wide" ${can ? tap(sacrificeShown) : "disabled"}>${inTier(WRAITH_SACRIFICE_TIER, text)}</button>
    ${!can && html`<p class="preview-reason">${whyHtml}</p>`}`;
}

function sacrificeShown(): void {
  closeModal();
  confirmSacrificeDragonfire();
}

export function showRecipePreview(
  recipeName: string,
  outputName: string,
  starter: Starter,
  locked: boolean,
  canMake: boolean,
): void {
  const recipe = RECIPES.get(recipeName);
  if (!recipe) return;
  const gear = EQUIPMENT[outputName];
  const potion = POTIONS[outputName];
  const units = canMake ? unitsPossible(recipe.input) : 0;
  const seconds = (getAdjProductionTime(recipe.time) / 1000).toFixed(2);
  const text = locked ? tMisc("Locked") : canMake ? tMisc("Craft") : tMisc("Need mats");
  const call = !locked && canMake ? tap(craft, starter, recipeName) : "disabled";
  show(outputName, gear?.rune ? PURPLE : null, [
    potion && html`<p class="preview-note">${colorizePotionDesc(potion.desc)}</p>`,
    units > 0 &&
      html`<p class="preview-note">${rich(tMisc("Can make: x{0}"), html`<b class="text-green">${units}</b>`)}</p>`,
    gear && gearStats(gear),
    label(tMisc("Recipe")),
    box([
      Object.entries(recipe.input).map(([name, need]) => input(name, need)),
      html`<div class="preview-foot">+${recipe.xp} XP · ${seconds}s</div>`,
    ]),
    gear?.rune && sacrifice(),
    buttons(closeButton("Cancel"), html`<button class="btn good" data-tut="recipe-craft" ${call}>${text}</button>`),
  ]);
}

// ---- the abbreviations of stats

const LEGEND = "stats-legend-modal";

/** Opens the legend of the seven stats, or closes it. */
export function showStatsLegend(): void {
  if (layerOpen(LEGEND)) {
    closeLayer(LEGEND);
    return;
  }
  // biome-ignore format: a table
  const stats = [
    ["ATK", STAT_COLOR.atk, tSkill("attack"), "Raises your melee damage, together with Strength."],
    ["STR", STAT_COLOR.str, tSkill("strength"), "Raises your melee damage."],
    ["DEF", STAT_COLOR.def, tSkill("defense"), "Reduces incoming damage, so enemies land fewer and weaker hits."],
    ["RNG", STAT_COLOR.rng, tSkill("ranged"), "Your bow and crossbow damage."],
    ["MAG", STAT_COLOR.mag, tSkill("magic"), "Your spell damage, scaled by the equipped spell."],
    ["LS", STAT_COLOR.lifesteal, tMisc("Lifesteal"), "Heals you for a percent of the damage you deal."],
    ["DR", STAT_COLOR.dr, tMisc("Damage Reduction"), "Cuts damage taken by a flat percent, on top of Defense."],
  ] as const;
  showLayer(
    LEGEND,
    tMisc("Stat Abbreviations"),
    html`
      <div class="stat-legend">
        ${stats.map(
          ([short, colour, name, about]) =>
            html`<b style="color:${colour}">${short}</b><div><b>${name}</b><small>${tStatDesc(about)}</small></div>`,
        )}
      </div>
      ${buttons(html`<button class="btn" ${tap(closeLayer, LEGEND)}>${tMisc("Got it")}</button>`)}`,
  );
}
