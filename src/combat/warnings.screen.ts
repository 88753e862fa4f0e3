/*
 * Builds the warnings that stand beside a fight, each with a button that leads to the remedy. What
 * the player lacks is decided by lackAgainst; the code here only picks the words and the button
 * for it.
 */
import type { Monster } from "../content/monsters";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { type Lack, remedyButton } from "../core/remedy";
import { _fill, tLabel, tMisc, tMon } from "../core/text";
import { _noFoodText } from "./food";
import { type Fighter, lackAgainst } from "./outlook";

/**
 * The lack chooses the button and the text is given separately, so a caller must pass two that
 * belong together.
 */
const warning = (text: string, lack: Lack): Markup =>
  html`<div class="fight-warning" data-keep-clear><span>⚠ ${text}</span>${remedyButton(lack)}</div>`;

export const noFood = (): Markup => warning(_noFoodText(), "food");

const autoEatIsOff = (): string => tLabel(tMisc("Autoeat")) + tMisc("OFF");

/**
 * The name is filled in after the sentence is translated, so a translation may put it anywhere.
 */
const tooStrong = (foe: Monster): string => _fill(tMisc("{0} is too strong for you."), tMon(foe.name));

/** Warns of a monster before the player falls to it, and leads to what would help. */
export function danger(foe: Monster, player?: Fighter): Markup | false {
  const lack = lackAgainst(foe, player);
  // Lack of food has two causes. With eating switched on the player needs food; with it switched
  // off food wouldn't be eaten, so the button leads to the setting instead.
  if (lack === "food") return game.autoEat ? noFood() : warning(autoEatIsOff(), "autoeat");
  // Any other answer, including none, gives false, which the caller can put into a template as
  // nothing.
  return lack === "gear" && warning(tooStrong(foe), lack);
}
