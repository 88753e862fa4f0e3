/*
 * Draws the head of a skill's page, with its level, XP and way back, and the loadout tiles that go
 * below. Combat skills get a plain card; `_skpHead` also tells what is being done and for how
 * long. Every tile goes through `tile`, and its builder chooses between a filled look, taken from
 * what is worn or active, and an empty one that invites the player to fill it. The state is read
 * from the game at each drawing and none is kept here, so a change shows only after the next one.
 */
import { bar } from "../parts/controls";
import "./skill-head.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { findPrayer } from "../bonuses/prayers";
import { SS_TYPE_COLOR } from "../content/skill-colors";
import { TOOLS } from "../content/tools";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { totalOf } from "../core/holdings";
import { getLevel, getLvlProg, getXPFor, MAX_LEVEL } from "../core/levels";
import { type Hole, html, type Markup } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { closeSkill } from "../core/screen";
import { cellText } from "../core/syllables";
import { tap } from "../core/taps";
import { getItemDisplay, tMisc, tPetName, tPray, tSkill, tUI, tXpTo } from "../core/text";
import { type GatheringSkill, isGathering, type SkillId } from "../core/types";
import { wornKillEffect } from "../gear/kill-effect";
import { openCosmeticSlot } from "../gear/kill-effect.screen";
import { openToolSlot } from "../gear/tools";
import { showToolPickModal } from "../gear/tools.screen";
import { wornTool, wornToolTier } from "../gear/worn";
import { renderSkillingPotionTracker } from "../items/effects.screen";
import { speedText } from "../items/rows.screen";
import { colorizePetDesc, stripDescTags } from "../parts/descriptions";
import { openPetSlot } from "../pets/pets.screen";
import { wornPet } from "../pets/worn-pet";
import { goToToolShop } from "../town/view";
import { openPrayerPicker } from "./prayers.screen";
import { _ssTitle } from "./subject";

export const xpBar = (skill: SkillId): Markup => bar(getLvlProg(game.skills[skill]));

/** "XP of now / XP of the next level". */
const xpText = (skill: SkillId): string => {
  // XP can have fractions, which are cut off for display.
  const xp = Math.floor(game.skills[skill]);
  // The cap keeps the second figure at the XP of `MAX_LEVEL` for a player already there, instead
  // of asking for a level beyond it.
  return `${fmt(xp)} / ${fmt(getXPFor(Math.min(MAX_LEVEL, getLevel(xp) + 1)))}`;
};

export function toNextLevel(skill: SkillId): string {
  const xp = game.skills[skill];
  const next = getLevel(xp) + 1;
  // The XP is rounded down before it is taken off, so that this figure agrees with `xpText`: with
  // 150.6 XP and the next level at 200, it says 50 to go.
  return next > MAX_LEVEL ? tUI("Max Level") : tXpTo(fmt(getXPFor(next) - Math.floor(xp)), next);
}

/** The head of a combat skill's page. */
export const _skillHeaderCard = (skill: SkillId): Markup => html`
  <div class="card">
    <div class="skill-header-row">
      <div>
        <b>${tSkill(skill)}</b>
        <div class="text-dim">${tMisc("Level")} ${getLevel(game.skills[skill])} | ${xpText(skill)} XP</div>
      </div>
      <button class="btn btn-sm" ${tap(closeSkill)}>${tMisc("Back")}</button>
    </div>
    ${xpBar(skill)}
  </div>`;

/** The head of any other skill's page; `time` is how long its session has lasted. */
export function _skpHead(skill: SkillId, time?: string): Markup {
  // `runs` lights up the subject line. The title is left out when it merely repeats the skill's
  // name, which already stands beside it.
  const { run: runs, title } = _ssTitle(skill);
  return html`
    <div class="skp-head">
      <button class="skp-back" aria-label="${tMisc("Back")}" ${tap(closeSkill)}>‹</button>
      <div class="skp-name">${tSkill(skill)} <small>${tMisc("Lvl")} ${getLevel(game.skills[skill])}</small></div>
      <div class="skp-act ${runs && "on"}">${title !== tSkill(skill) && cellText(title)}</div>
      ${time && html`<div class="session-tracker-time">${time}</div>`}
    </div>
    <div class="skp-xp">${xpBar(skill)}${xpText(skill)}</div>`;
}

// ---- what speeds the skill up

interface Tile {
  picture: Markup;
  name: string;
  /**
   * A `Hole` rather than a string, as descriptions may arrive as coloured markup.
   */
  about: Hole;
  /** Nothing for a tile that waits to be filled. */
  colour?: string;
  /**
   * The tap, which is placed inside the button's opening tag and not in its content.
   */
  open: Markup;
}

/**
 * `colour` does two jobs: it tints the tile and, by being there at all, marks it as filled with
 * the class `on`.
 */
const tile = ({ picture, name, about, colour, open }: Tile): Markup => html`
  <button class="loadout-tile ${colour && "on"}" style="${colour && `--tile:${colour}`}" ${open}>
    ${picture}<b>${name}</b><span>${about}</span>
  </button>`;

const ICON_SIZE = 18;
/**
 * Stands in for the picture of an empty tile.
 */
const DOT = html`<i>·</i>`;

export function blessingTile(): Markup {
  // An active prayer that `findPrayer` does not know leaves this undefined, and the tile then
  // looks the same as with none active.
  const prayer = game.activePrayer ? findPrayer(game.activePrayer) : undefined;
  return tile({
    picture: icon("prayer", ICON_SIZE),
    open: tap(openPrayerPicker),
    ...(prayer
      ? { name: tPray(prayer.name), about: colorizePetDesc(stripDescTags(prayer.desc)), colour: "var(--purple)" }
      : { name: tMisc("Blessings"), about: tMisc("Activate") }),
  });
}

export function petTile(): Markup {
  const pet = wornPet();
  // Only the description's first line, up to the first `<br>`, is shown.
  return tile({
    open: tap(openPetSlot),
    ...(pet
      ? {
          picture: icon(pet.icon, ICON_SIZE),
          name: tPetName(pet.name),
          about: colorizePetDesc(pet.desc.split("<br>")[0]),
          colour: "#f472b6",
        }
      : { picture: DOT, name: tMisc("Pets"), about: tMisc("pet_equip") }),
  });
}

/** What bursts out of monsters that fall. */
export function effectTile(): Markup {
  const effect = wornKillEffect();
  // `grad` is a list separated by commas, and its first entry becomes the tile's colour.
  return tile({
    open: tap(openCosmeticSlot),
    ...(effect
      ? {
          picture: icon(effect.icon, ICON_SIZE),
          name: getItemDisplay(effect.name),
          about: tMisc("Attack Effect"),
          colour: effect.grad.split(",")[0] ?? "",
        }
      : { picture: DOT, name: tMisc("Attack Effect"), about: tMisc("Equip") }),
  });
}

const TOOL_COLOUR = "#f59e0b";

/** What the tile of a tool shows while none is worn; `none` says that there is none to wear, and `find` leads to one. */
interface NoTool {
  /**
   * Without one the tile shows `DOT`.
   */
  picture?: Markup;
  name: string;
  none: string;
  find: Markup;
}

/**
 * Covers three cases: a worn tool opens with `openWorn`, a usable one in possession leads to the
 * slot, and with neither the tile shows `none` and follows `find`.
 */
export function toolTile(skill: GatheringSkill, openWorn: Markup, { picture, name, none, find }: NoTool): Markup {
  const tool = wornTool(skill);
  if (!tool) {
    const level = getLevel(game.skills[skill]);
    // Only tools within the player's level count. Someone at level 35 whose sole tool needs 40 is
    // treated as having none and is sent to `find`.
    const owned = TOOLS[skill].some((row) => row.level <= level && totalOf(row.name) > 0);
    return tile({
      picture: picture ?? DOT,
      name,
      about: owned ? tMisc("Equip") : none,
      open: owned ? tap(openToolSlot, skill) : find,
    });
  }
  // The lowest tier keeps the common tool colour; from tier 2 on the colour is that of the rarity.
  const tier = wornToolTier(skill);
  return tile({
    picture: itemIcon(tool.name, ICON_SIZE),
    name: getItemDisplay(tool.name),
    about: speedText(tool, tier),
    colour: tier > 1 ? getRarityByTier(tier).color : TOOL_COLOUR,
    open: openWorn,
  });
}

/**
 * The tool tile is for gathering skills alone; for others the condition is false and two tiles
 * remain.
 */
const _skillLoadoutTiles = (skill: SkillId): Markup =>
  html`<div class="loadout-tiles">${blessingTile()}${petTile()}${
    isGathering(skill) &&
    toolTile(skill, tap(showToolPickModal, skill), {
      name: tMisc("Tools"),
      none: tMisc("Shop"),
      find: tap(goToToolShop, skill),
    })
  }</div>`;

/** Effects under way and the loadout. The effects are drawn again every second. */
export const _skillMods = (skill: SkillId): Markup => html`
  <div class="skp-mods">
    <div id="skilling-potion-tracker">${renderSkillingPotionTracker(skill)}</div>
    ${_skillLoadoutTiles(skill)}
  </div>`;

/**
 * Falls back to blue both for no skill and for a skill without a colour of its own, such as a
 * combat skill.
 */
export const skillColour = (skill: SkillId | null): string => (skill && SS_TYPE_COLOR[skill]) ?? "var(--blue)";
