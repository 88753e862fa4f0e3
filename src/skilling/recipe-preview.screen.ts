/*
 * Builds the windows shown before a rune or a recipe is begun, and wires their buttons. Both
 * windows work out what is possible first and give the main button either a tap or `disabled`,
 * with a text that names the reason. The tap handlers close the window and then pass the name on
 * to the code that summons, unlocks, crafts or sacrifices.
 */
import { itemIcon } from "../art/item-icon";
import { getAdjProductionTime } from "../bonuses/multipliers";
import { ARCANE_ARTS, type Rune } from "../content/arcane";
import { EQUIPMENT } from "../content/equipment";
import { findRecipe, MAKERS } from "../content/making";
import { POTIONS } from "../content/potions";
import { closeModal } from "../core/dialogs";
import { fmt, fmtCount } from "../core/format";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { html, type Markup } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, rich, tMisc, tSkill } from "../core/text";
import { inTier } from "../core/tier-look";
import { box, buttons, closeButton, gearStats, label, PURPLE, row, show } from "../items/previews.screen";
import { bar } from "../parts/controls";
import { colorizePotionDesc } from "../parts/descriptions";
import { startArcaneArts, startCrafting, startSmithing } from "./production";
import { confirmSacrificeDragonfire } from "./sacrifice.screen";
import { seconds, xp } from "./skill-rows.screen";
import { _wraithSacrificeState, SACRIFICED_RUNE, summonRune, unlockRune, WRAITH_SACRIFICE_TIER } from "./summon";
import { unitsPossible } from "./yields";

/* What the player is shown before a recipe or a rune is begun. */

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
  // Unlocked comes before the quest and level checks, since those matter only until the rune is
  // unlocked. Of the cases that remain, a missing level is named before missing spells.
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
  // A name that isn't among the runes opens no window.
  if (!rune) return;
  const { level, spell, require, magicMult, questOnly } = rune;
  const locked = getLevel(game.skills.arcane_arts) < level;
  const unlocked = game.unlockedRunes.includes(runeName);
  const held = countOf(spell);
  const [text, call] = runeAction(rune, locked, held >= require);
  // Rounded down and capped: 45 of 60 spells give 75, and 90 of 60 give 100. The bar is drawn only
  // while the rune can still be unlocked with spells and the level is reached.
  const progress = Math.min(100, Math.floor((held / require) * 100));
  const cost = html`<span class="${enoughLook(held >= require)}">${fmt(held)} / ${fmt(require)} ${getItemDisplay(spell)}</span>`;
  // Without a call from `runeAction` the button is disabled, and its text says why. Parts whose
  // condition is false drop out of the box, so a quest rune shows neither cost nor bar.
  show(runeName, PURPLE, [
    html`<p class="preview-note text-purple">${_fill(tMisc("Infinite · {0}× magic damage"), magicMult)}</p>`,
    box([
      row(tMisc("Spell"), getItemDisplay(spell)),
      row(tMisc("Magic Mult"), `${magicMult}×`),
      row(tMisc("Req. Level"), html`<span class="${enoughLook(!locked)}">${tSkill("arcane_arts")} ${level}</span>`),
      !questOnly && row(tMisc("Unlock cost"), cost),
      !questOnly && !locked && !unlocked && bar(progress),
      questOnly && !unlocked && html`<div class="preview-foot">${tMisc("Complete The Mage's Path questline")}</div>`,
      unlocked && html`<div class="preview-foot text-green">✓ ${tMisc("Unlocked")}</div>`,
    ]),
    buttons(closeButton("Cancel"), html`<button class="btn magic" ${call ?? "disabled"}>${text}</button>`),
  ]);
}

// ---- recipes

const STARTERS = { startSmithing, startCrafting, startArcaneArts };
/**
 * The recipe lists pass one of these names, not the function itself.
 */
type Starter = keyof typeof STARTERS;

function craft(starter: Starter, recipeName: string): void {
  closeModal();
  STARTERS[starter](recipeName);
}

/**
 * `need` is the amount for one unit, whatever number could be made. Holding exactly that much
 * already counts as enough: 3/3 is green, 2/3 is missing.
 */
const input = (name: string, need: number): Markup =>
  row(
    [itemIcon(name, 14), getItemDisplay(name)],
    html`<span class="${enoughLook(countOf(name) >= need)}">${fmtCount(countOf(name))}/${need}</span>`,
    "preview-input",
  );

/** A rune that can take the strength of another one. */
function sacrifice(): Markup {
  // The reason is shown only when the sacrifice can't be made, under a button that is then
  // disabled.
  const { can, whyHtml } = _wraithSacrificeState();
  const text = _fill(tMisc("Sacrifice {0}"), getItemDisplay(SACRIFICED_RUNE));
  return html`
    <button class="btn wide" ${can ? tap(sacrificeShown) : "disabled"}>${inTier(WRAITH_SACRIFICE_TIER, text)}</button>
    ${!can && html`<p class="preview-reason">${whyHtml}</p>`}`;
}

/**
 * Closing comes first here and in the other handlers, so that it can't take away a window that the
 * next call opens.
 */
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
  // The output tells which skill makes it, and the recipe is then found in that skill by its own
  // name. If either lookup fails, no window opens.
  const maker = MAKERS.get(outputName);
  const recipe = maker && findRecipe(maker, recipeName);
  if (!recipe) return;
  const gear = EQUIPMENT[outputName];
  const potion = POTIONS[outputName];
  // `locked` and `canMake` come from the row as it was drawn, while the units are counted now, and
  // only if the row had found any. The inputs are tested once more when the work begins, so a tap
  // after they have gone starts nothing.
  const units = canMake ? unitsPossible(recipe.input) : 0;
  const text = locked ? tMisc("Locked") : canMake ? tMisc("Craft") : tMisc("Need mats");
  // Has to follow the same conditions as the text: "Craft" stands exactly where the button has a
  // tap. A locked recipe with its materials at hand says "Locked" and stays disabled.
  const call = !locked && canMake ? tap(craft, starter, recipeName) : "disabled";
  show(outputName, gear?.rune ? PURPLE : null, [
    potion && html`<p class="preview-note">${colorizePotionDesc(potion.desc)}</p>`,
    units > 0 &&
      html`<p class="preview-note">${rich(tMisc("Can make: x{0}"), html`<b class="text-green">${fmtCount(units)}</b>`)}</p>`,
    gear && gearStats(gear),
    label(tMisc("Recipe")),
    box([
      Object.entries(recipe.input).map(([name, need]) => input(name, need)),
      html`<div class="preview-foot">${xp(recipe.xp)} · ${seconds(getAdjProductionTime(recipe.time))}</div>`,
    ]),
    gear?.rune && sacrifice(),
    buttons(closeButton("Cancel"), html`<button class="btn good" data-tut="recipe-craft" ${call}>${text}</button>`),
  ]);
}
