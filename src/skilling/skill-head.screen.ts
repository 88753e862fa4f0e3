import { bar } from "../parts/controls";
import "./skill-head.css";
import { icon } from "../art/icon";
import { itemIcon } from "../art/item-icon";
import { findPrayer } from "../bonuses/prayers";
import { SS_TYPE_COLOR } from "../content/skill-colors";
import { TOOLS } from "../content/tools";
import { MINUTE_MS } from "../core/clock";
import { fmt, fmtCount, fmtTime } from "../core/format";
import { game } from "../core/game";
import { totalOf } from "../core/holdings";
import { getLevel, getLvlProg, getXPFor, MAX_LEVEL } from "../core/levels";
import { type Hole, html, type Markup } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { run } from "../core/run";
import { closeSkill, screen } from "../core/screen";
import { cellText } from "../core/syllables";
import { tap } from "../core/taps";
import { getItemDisplay, tAside, tLabel, tMisc, tPetName, tPray, tSkill, tUI, tXpTo } from "../core/text";
import { inTierColour } from "../core/tier-look";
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
import { _getOwnedPets } from "../pets/wear-pet";
import { wornPet } from "../pets/worn-pet";
import { goToToolShop } from "../town/view";
import { openPrayerPicker } from "./prayers.screen";
import { _ssTitle } from "./subject";

export const xpBar = (skill: SkillId): Markup => bar(getLvlProg(game.skills[skill]));

/** "XP of now / XP of the next level". */
const xpText = (skill: SkillId): string => {
  const xp = Math.floor(game.skills[skill]);
  const next = getXPFor(getLevel(xp) + 1);
  // Rounded, the last part of a level would look like its end.
  const write = next < 100_000 && fmt(xp) === fmt(next) ? fmtCount : fmt;
  return `${write(xp)} / ${write(next)}`;
};

/** The way from this level to the next: a bar with its figure, and how much is left. */
const levelBar = (skill: SkillId): Markup => html`
  <div class="skp-xp">${xpBar(skill)}<b>${Math.floor(getLvlProg(game.skills[skill]))}%</b></div>`;

export function toNextLevel(skill: SkillId): string {
  const xp = game.skills[skill];
  const next = getLevel(xp) + 1;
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
    ${levelBar(skill)}
    <div class="skp-left">${toNextLevel(skill)}</div>
  </div>`;

/** What is left of a completion that takes minutes, as players of music and films write it. */
function timeLeft(): string | false {
  const { adjTime = 0 } = run.currentAction ?? {};
  return adjTime >= MINUTE_MS && ` · −${fmtTime(adjTime * (1 - run.actionProgress / 100))}`;
}

/** The head of any other skill's page; `time` is how long its session has lasted. */
export function _skpHead(skill: SkillId, time?: string): Markup {
  const { run: runs, title } = _ssTitle(skill);
  const subject = runs ? html`${title}${timeLeft()}` : html`${tLabel(tMisc("Best:"))}${title}`;
  return html`
    <div class="skp-head">
      <button class="skp-back" aria-label="${tMisc("Back")}" ${tap(closeSkill)}>‹</button>
      <div class="skp-name">${tSkill(skill)} <small>${tMisc("Lvl")} ${getLevel(game.skills[skill])}</small></div>
      <div class="skp-act ${runs ? "on" : ""}">${title !== tSkill(skill) && subject}</div>
      ${time && html`<div class="session-tracker-time">${time}</div>`}
    </div>
    ${levelBar(skill)}
    <div class="skp-left"><span>${toNextLevel(skill)}</span><span>${xpText(skill)} XP</span></div>`;
}

// ---- what speeds the skill up

interface Tile {
  picture: Markup;
  name: string;
  about: Hole;
  /** Nothing for a tile that waits to be filled. */
  colour?: string;
  /** There is something to fill it with that the player would miss. */
  invites?: boolean;
  open: Markup;
}

const tile = ({ picture, name, about, colour, invites, open }: Tile): Markup => html`
  <button class="loadout-tile ${colour ? "on" : invites && "invites"}" style="${colour ? `--tile:${colour}` : ""}" ${open}>
    ${picture}<b>${cellText(name)}</b><span>${about}</span>
  </button>`;

const ICON_SIZE = 20;
/** Stands for the pet that the player could have. */
const ANY_PET = "brown_bunny";

export function blessingTile(): Markup {
  const prayer = game.activePrayer ? findPrayer(game.activePrayer) : undefined;
  return tile({
    picture: icon("prayer", ICON_SIZE),
    open: tap(openPrayerPicker),
    ...(prayer
      ? { name: tPray(prayer.name), about: colorizePetDesc(firstLine(prayer.desc)), colour: "var(--purple)" }
      : { name: tMisc("Blessings"), about: tMisc("Activate") }),
  });
}

const firstLine = (desc: string): string => stripDescTags(desc.split("<br>")[0]);

/** Without a worn pet it tells how many wait in the bag: every player begins with some. */
export function petTile(): Markup {
  const pet = wornPet();
  const open = tap(openPetSlot);
  if (pet)
    return tile({
      picture: icon(pet.icon, ICON_SIZE),
      name: tPetName(pet.name),
      about: colorizePetDesc(firstLine(pet.desc)),
      colour: "#f472b6",
      open,
    });
  const owned = _getOwnedPets().length;
  return tile({
    picture: icon(ANY_PET, ICON_SIZE),
    name: tMisc("Pets") + (owned ? tAside(`${owned}`) : ""),
    about: tMisc("pet_equip"),
    invites: owned > 0,
    open,
  });
}

/** What bursts out of monsters that fall. */
export function effectTile(): Markup {
  const effect = wornKillEffect();
  return tile({
    open: tap(openCosmeticSlot),
    ...(effect
      ? {
          picture: icon(effect.icon, ICON_SIZE),
          name: getItemDisplay(effect.name),
          about: tMisc("Attack Effect"),
          colour: effect.grad.split(",")[0] ?? "",
        }
      : { picture: icon("rainbow_firework", ICON_SIZE), name: tMisc("Attack Effect"), about: tMisc("Equip") }),
  });
}

const TOOL_COLOUR = "#f59e0b";

/** The worn tool of a skill. Without one the tile has a `title` and says whether there is one to wear, or `none`. */
export function toolTile(skill: GatheringSkill, openWorn: Markup, title: string, none: string): Markup {
  const tool = wornTool(skill);
  if (!tool) {
    const level = getLevel(game.skills[skill]);
    const owned = TOOLS[skill].some((row) => row.level <= level && totalOf(row.name) > 0);
    return tile({
      picture: itemIcon(TOOLS[skill][0]?.name, ICON_SIZE),
      name: title,
      about: owned ? tMisc("Equip") : none,
      open: owned || screen.currentTab === "items" ? tap(openToolSlot, skill) : tap(goToToolShop, skill),
    });
  }
  const tier = wornToolTier(skill);
  return tile({
    picture: itemIcon(tool.name, ICON_SIZE),
    name: getItemDisplay(tool.name),
    about: tier > 1 ? inTierColour(tier, speedText(tool, tier)) : speedText(tool, tier),
    colour: tier > 1 ? getRarityByTier(tier).color : TOOL_COLOUR,
    open: openWorn,
  });
}

const _skillLoadoutTiles = (skill: SkillId): Markup =>
  html`<div class="loadout-tiles">${blessingTile()}${petTile()}${
    isGathering(skill) && toolTile(skill, tap(showToolPickModal, skill), tMisc("Tools"), tMisc("Shop"))
  }</div>`;

/** Effects under way and the loadout. The effects are drawn again every second. */
export const _skillMods = (skill: SkillId): Markup => html`
  <div class="skp-mods">
    <div id="skilling-potion-tracker">${renderSkillingPotionTracker(skill)}</div>
    ${_skillLoadoutTiles(skill)}
  </div>`;

export const skillColour = (skill: SkillId | null): string => (skill && SS_TYPE_COLOR[skill]) ?? "var(--blue)";
