/*
 * Builds the card with a title, a button to the fights, an optional demo scene and lines of text.
 * styleCard finds the skill's own sentence and its combat style, then adds the text that all
 * skills of that style share; a skill without an entry gets the defense card. Both ways end in the
 * same card function. The texts are kept as plain English and go through the translation functions
 * at each drawing.
 */
import { STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { boldIn, type Hole, html, type Markup } from "../core/markup";
import { screen, switchTab } from "../core/screen";
import { isOn } from "../core/switches";
import { tap } from "../core/taps";
import { _comma, _wordSp, getItemDisplay, rich, tCombatStyle, tMisc, tMon, tPlace, tSkill, tStyle } from "../core/text";
import type { CombatStyle, SkillId } from "../core/types";

/* The card of a combat skill's page: what the skill does, and what its style of fighting is good at. */

const FIRST_ZONE = "meadow";

/**
 * The zone is put right before the tab changes: a current zone that is not unlocked is replaced by
 * the first one.
 */
function goToCombatFromSkill(): void {
  if (!game.unlocked.includes(game.zone)) game.zone = FIRST_ZONE;
  // While this is null, the skills screen draws its overview and not the page of one skill.
  screen.currentSkill = null;
  switchTab("combat");
}

/** What a style looks like in a fight. */
const demo = (kind: CombatStyle | "defense"): Markup | false =>
  isOn("skillEffects") && isOn("combatEffects") && html`<div id="style-demo" class="scene" data-host="${kind}"></div>`;

/**
 * A falsy line gets no div, which is how the missing tip of melee drops out.
 */
const card = (title: string, colour: string, kind: CombatStyle | "defense", ...lines: Hole[]): Markup => html`
  <div class="card style-card" style="border-color:${colour}">
    <div class="style-title">
      <h2 style="color:${colour}">${title}</h2>
      <button class="btn btn-sm" ${tap(goToCombatFromSkill)}>${tMisc("Go Fight")} ▶</button>
    </div>
    ${demo(kind)}
    ${lines.map((line) => line && html`<div>${line}</div>`)}
  </div>`;

/**
 * Defense is no CombatStyle and has no entry in STYLES, so its texts stand here and its kind is
 * passed as a separate literal.
 */
const defenseCard = (): Markup =>
  card(
    tSkill("defense"),
    STAT_COLOR.def,
    "defense",
    tStyle("Defense protects you in every combat style: melee, ranged, and magic alike."),
    html`<div class="style-box">
      <div>${boldIn(STAT_COLOR.hp, tStyle("+5 to +15 HP"))} ${tStyle("per Defense level, more at higher levels")}</div>
      <div>${boldIn(STAT_COLOR.def, tSkill("defense"))}
        ${tStyle("reduces incoming damage, so enemies land fewer and weaker hits")}</div>
      <div>${boldIn(STAT_COLOR.dr, "DR")}
        ${tStyle("(damage reduction) cuts damage taken by a flat %, stacking on top of Defense")}</div>
    </div>`,
  );

interface Style {
  about: string;
  /** Against melee. */
  gain?: string;
  loss?: string;
  /**
   * Follows gain and loss in the same sentence, as in "+15% damage, 30% lower armor defense than
   * Melee." Those two appear only when both are set; without them this text must stand alone, as
   * it does for melee.
   */
  comparison: string;
  /** Where its ammunition comes from. */
  tip?(): Markup;
}

const STYLES: Record<CombatStyle, Style> = {
  melee: {
    about: "Sword, blade, and greatsword damage.",
    comparison: "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.",
  },
  ranged: {
    about: "Bow and crossbow damage. Hide based armor trades defense for higher offense.",
    gain: "+15% damage",
    loss: "30% lower armor defense",
    comparison: "than Melee. A glass cannon.",
    // The arguments fill the placeholders by position: {0} is the skill, {1} the shafts, {2} the
    // feathers, {3} the monster, {4} the shop. {1} and {2} occur twice but are passed once.
    tip: () =>
      rich(
        tMisc(
          "Arrows: in {0}, make {1} from logs, then arrows from {1}, {2} and a bar. Get {2} from the {3} or the {4}.",
        ),
        tSkill("crafting"),
        getItemDisplay("Arrow Shafts"),
        getItemDisplay("Feathers"),
        tMon("Chicken"),
        tPlace("Supply Shop"),
      ),
  },
  magic: {
    about:
      "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.",
    gain: "+7.5% damage",
    loss: "15% lower armor defense",
    comparison: "than Melee, then multiplied by your equipped spell.",
    tip: () =>
      rich(
        tMisc(
          "Spells: mine {0} or buy it at the {1}, then make glyphs and spells from it in {2}. Dragons drop {0} too.",
        ),
        getItemDisplay("Glyphstone"),
        tPlace("Supply Shop"),
        tSkill("arcane_arts"),
      ),
  },
};

/**
 * Attack and strength share the melee style, so their cards differ only in the sentence given
 * here.
 */
const SKILLS: Partial<Record<SkillId, { style: CombatStyle; about: string }>> = {
  attack: { style: "melee", about: "Attack: accuracy and melee damage. Higher attack lands more hits." },
  strength: { style: "melee", about: "Strength: pure melee damage scaling." },
  ranged: { style: "ranged", about: "Ranged: both accuracy and damage for bows and crossbows." },
  magic: { style: "magic", about: "Magic: spell damage. Equipped spell adds its multiplier on top." },
};

export function styleCard(skill: SkillId): Markup {
  const known = SKILLS[skill];
  // A further combat skill needs an entry in SKILLS, or its page would show the texts of Defense.
  if (!known) return defenseCard();
  const { about, gain, loss, comparison, tip } = STYLES[known.style];
  const name = tCombatStyle(known.style);
  return card(
    `${name}${_wordSp()}${tMisc("Style")}`,
    STAT_COLOR[known.style],
    known.style,
    tStyle(known.about),
    tStyle(about),
    html`<div class="style-box">
      <div>${gain && loss && html`${boldIn("var(--green)", tStyle(gain))}${_comma()}${boldIn("var(--red)", tStyle(loss))} `}${tStyle(comparison)}</div>
    </div>`,
    tip && html`<span class="text-dim">${tip()}</span>`,
  );
}
