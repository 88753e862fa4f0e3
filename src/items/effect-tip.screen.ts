import { candyPercent } from "../bonuses/candy";
import { potionOn, potionPaused } from "../bonuses/effects";
import { CANDY_DEFS, CANDY_KINDS, type CandyKind } from "../content/candy";
import { POTIONS } from "../content/potions";
import { STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { html, inColour, type Markup } from "../core/markup";
import { show } from "../core/show";
import { getItemDisplay, tMisc, tSkill } from "../core/text";
import { after, cancel } from "../core/timers";
import { _potConcept, colorizePotionDesc } from "../parts/descriptions";
import { COMBAT_WHISTLE, SKILLING_WHISTLE } from "../pets/whistles";

/* What an effect does, in a line; a tap on its chip shows it. */

export const pausedLine = (paused: boolean): Markup | false =>
  paused && html`<span class="fx-pause">${tMisc("Paused")}</span>`;

/** Candies have other colours here than in the bag. */
export const CANDY_COLOURS: Readonly<Record<CandyKind, string>> = {
  gather: STAT_COLOR.gather,
  process: STAT_COLOR.prod,
  dmg: STAT_COLOR.str,
  xp: STAT_COLOR.skillxp,
};

/** The word and the colour of what a potion raises, by its abbreviation in the description. */
function concept(text: string): readonly [word: string, colour: string] {
  switch (text) {
    case "ATK":
      return [tSkill("attack"), STAT_COLOR.atk];
    case "STR":
      return [tSkill("strength"), STAT_COLOR.str];
    case "DEF":
      return [tSkill("defense"), STAT_COLOR.def];
    case "RNG":
      return [tSkill("ranged"), STAT_COLOR.rng];
    case "MAG":
      return [tSkill("magic"), STAT_COLOR.mag];
    case "LS":
      return [tMisc("Lifesteal"), STAT_COLOR.lifesteal];
    case "DR":
      return [tMisc("Damage Reduction"), STAT_COLOR.dr];
    case "Gathering Speed":
      return [_potConcept(text), STAT_COLOR.gather];
    case "Production Speed":
      return [_potConcept(text), STAT_COLOR.prod];
    case "Gathering XP":
    case "Combat XP":
      return [_potConcept(text), STAT_COLOR.skillxp];
    case "Gold Drops":
      return [_potConcept(text), "var(--gold)"];
    default:
      return [_potConcept(text), "var(--text)"];
  }
}

export function aboutWhistle(name: string): string | false {
  if (name === COMBAT_WHISTLE) return tMisc("+15% boss & monster pet catch rate");
  return name === SKILLING_WHISTLE && tMisc("+15% skilling pet catch rate");
}

/** What an effect does, in one line. */
function fxShort(name: string): Markup {
  const potion = POTIONS[name];
  if (potion) {
    const [, amount, raised] = /^([+-]?[\d.]+%)\s+(.+?)(?: \(| for |$)/.exec(potion.desc) ?? [];
    if (!amount || !raised) return html`${colorizePotionDesc(potion.desc)}`;
    const [word, colour] = concept(raised);
    return inColour(colour, `${amount} ${word}`);
  }
  const candy = CANDY_DEFS[name];
  if (candy) {
    const { what } = CANDY_KINDS[candy.kind];
    return inColour(CANDY_COLOURS[candy.kind], `+${candyPercent(candy)}% ${tMisc(what)}`);
  }
  const about = aboutWhistle(name);
  return about ? inColour("#f472b6", about) : html`${getItemDisplay(name)}`;
}

// ---- the tip over a tapped chip

const TIP_MS = 2500;
/** Pixels from the edge of the screen, above the chip, and of the pointer from the ends of the tip. */
const EDGE = 4;
const ABOVE = 10;
const POINTER_EDGE = 9;

const tip = { element: null as HTMLElement | null, timer: null as number | null };

function hideTip(): void {
  if (tip.element) tip.element.hidden = true;
}

function makeTip(): HTMLElement {
  const element = document.createElement("div");
  element.id = "fx-tip";
  element.hidden = true;
  document.body.append(element);
  const hideUnlessChip = ({ target }: Event): void => {
    if (!(target instanceof Element && target.closest("[data-fx]"))) hideTip();
  };
  document.addEventListener("pointerdown", hideUnlessChip, true);
  document.addEventListener("scroll", hideTip, { capture: true, passive: true });
  return element;
}

const between = (low: number, value: number, high: number): number => Math.min(high, Math.max(low, value));

/** Shows over an effect's chip what the effect does. */
export function fxTip(name: string): void {
  const tapped = [...document.querySelectorAll<HTMLElement>("[data-fx]")].find(({ dataset }) => dataset.fx === name);
  if (!tapped) return;
  tip.element ??= makeTip();
  const { element } = tip;
  const effect = game.activeEffects.find((running) => running.name === name && potionOn(running));
  show(element, html`${fxShort(name)}${pausedLine(effect !== undefined && potionPaused(effect))}`);
  element.hidden = false;

  const { left, top, width } = tapped.getBoundingClientRect();
  const centre = left + width / 2;
  const half = element.offsetWidth / 2;
  const place = between(EDGE + half, centre, innerWidth - EDGE - half);
  element.style.left = `${place}px`;
  // At the top of a page there may be no room for two lines; the tip then covers a little of its chip.
  element.style.top = `${Math.max(EDGE + element.offsetHeight, top - ABOVE)}px`;
  const pointer = between(POINTER_EDGE, half + centre - place, 2 * half - POINTER_EDGE);
  element.style.setProperty("--pointer", `${pointer}px`);

  cancel(tip.timer);
  tip.timer = after(TIP_MS, hideTip);
}
