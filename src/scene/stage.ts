/*
 * Builds the stage at the top of a skill's page as markup. renderSkillScene asks what the skill is
 * working on, lets the matching function in SUBJECTS draw it, and puts the result between the back
 * and front layers of the land. In mining, woodcutting and smithing the figure's place follows
 * from the point that its tool has to meet: the aim is reckoned in scene pixels and scaled to page
 * pixels when it enters a style. No state is kept here; clock, current action and switches are
 * read again at each call.
 */
import "./stage.css";
import "./loops.css";
import { itemIcon } from "../art/item-icon";
import { SS_TYPE_COLOR } from "../content/skill-colors";
import { serverNow } from "../core/clock";
import { lookUp } from "../core/lookup";
import { html, type Markup, NOTHING, raw } from "../core/markup";
import { run } from "../core/run";
import { isOn } from "../core/switches";
import type { SkillId } from "../core/types";
import { _ssAct } from "../skilling/subject";
import { getSeasonAt, getWeatherAt } from "../world/weather";
import { _sfGeo, _ssCharAim } from "./aim";
import { _ssCharHtml, SF_K } from "./doll";
import { SS_FISH_ART } from "./fishing";
import { _fxRgb } from "./fx";
import { czNodeZone } from "./nodes";
import { SCENE_SCALE, widthOf } from "./pix";
import { backdropsNow } from "./places";
import { SS_ART, SS_COOK_PAN, SS_RING_SVG } from "./props";
import { _ssNpcHtml, _ssStallHtml, _ssThiefTgt } from "./thieving-target";
import { _ssTreeFor, _ssTreeSvg, SS_TREES } from "./trees";
import { _ssVeinSvg, SS_VEINS } from "./veins";
import { type Layers, wxLayers } from "./weather";

/* The stage at the top of a skill's page. Places are page pixels; a pixel of the scene is three of them. */

type Subject = ReturnType<typeof _ssAct>;

/**
 * The bottom offset, in page pixels, of the miner, the cook and the smith. The pan's height is
 * reckoned from it too, so it moves with the cook.
 */
const FLOOR = 3;
/** From the middle of the stage. */
const middle = (x: number): string => `calc(50% + ${x}px)`;

const target = (item: string | undefined, size: number, style = ""): Markup =>
  item ? html`<div class="ss-target" style="${style}">${itemIcon(item, size)}</div>` : NOTHING;

/** The picture once more, in the light that a hit throws on it. It is there all the time, but can't be seen. */
const lit = (item: string, size: number): Markup => html`<i class="ss-lit">${itemIcon(item, size)}</i>`;

const litTarget = (item: string | undefined, size: number): Markup =>
  item ? html`<div class="ss-target">${itemIcon(item, size)}${lit(item, size)}</div>` : NOTHING;

const several = (name: string, n: number): Markup[] => Array.from({ length: n }, () => html`<i class="${name}"></i>`);

const SEA = html`<div class="ss-sea"><i></i><i></i></div>`;

// ---- gathering

/** The tree or vein that a place has, or else the plainest. */
const treeNamed = (name = ""): string => (lookUp(SS_TREES, name) ? name : "Tree");
const veinNamed = (name = ""): string => (lookUp(SS_VEINS, name) ? name : "Copper Vein");

const season = () => getSeasonAt(serverNow());

function mining({ rec }: Subject): Markup {
  const name = veinNamed(rec?.name);
  const vein = SS_VEINS[name];
  // The name has already been replaced by the fallback if it was unknown, so this only catches a
  // table that lacks even the fallback.
  if (!vein) return NOTHING;
  const half = widthOf(vein) / 2;
  const [x, y] = vein.hit;
  // The aim counts from the vein's middle and upwards from its foot, while the drawing counts from
  // its top left corner. The halves point at the centre of the struck pixel. In a vein 20 wide and
  // 12 high, a hit at [14, 5] becomes 4.5 to the right and 6.5 up.
  const aim = _ssCharAim("mining", x + 0.5 - half, vein.rows.length - y - 0.5, -half);
  return html`${vein.sea && SEA}
    <div class="ss-vein" data-vein="${name}" style="margin-left:${-half * SCENE_SCALE}px">${raw(_ssVeinSvg(vein))}</div>
    ${_ssCharHtml("mining", `left:calc(60% + ${aim.x * SCENE_SCALE}px);bottom:${FLOOR}px`, aim.deg)}`;
}

function woodcutting({ rec }: Subject): Markup {
  const name = treeNamed(rec?.name);
  const tree = _ssTreeFor(name, season());
  const [x, y] = tree.hit;
  // Here x counts from the tree's left edge, without the half width that mining subtracts, because
  // the figure is placed inside the tree's own box. The box needs its size written out for that: a
  // tree of 30 by 40 pixels gets 90 by 120, and a margin of -45 to centre it.
  const aim = _ssCharAim("woodcutting", x + 0.5, tree.rows.length - y - 0.5, 0);
  const [width, height] = [widthOf(tree) * SCENE_SCALE, tree.rows.length * SCENE_SCALE];
  const box = `width:${width}px;height:${height}px;margin-left:${-width / 2}px`;
  return html`${tree.fall === "bubble" && SEA}
    <div class="ss-tree" data-tree="${name}" data-season="${season()}" style="${box}">
      ${raw(_ssTreeSvg(tree))}${_ssCharHtml("woodcutting", `left:${aim.x * SCENE_SCALE}px;bottom:0`, aim.deg)}
    </div>`;
}

/** Where the angler stands on the jetty. */
const ANGLER = { x: -74, y: 4 };
/**
 * The cord's lower end is reckoned from this. Its top is y + 1 and its height 66 - y, so it ends
 * at 67 wherever the rod's tip is: with y = 30 it starts at 31 and is 36 high. A tip lower than 66
 * would make the height negative.
 */
const WATER_TOP = 70;

function fishing({ item }: Subject): Markup {
  const { sh, tip } = _sfGeo();
  // The cord, the bob and the ripple are all placed from this x, each with a small shift of its
  // own, so they follow the rod when the figure's geometry changes.
  const x = ANGLER.x + (sh.x + tip.x) * SCENE_SCALE;
  const y = ANGLER.y + (sh.y + tip.y) * SCENE_SCALE;
  return html`
    <div class="ss-dock"></div>
    <div class="ss-post">${raw(SS_FISH_ART.post)}</div>
    ${_ssCharHtml("fishing", `left:${middle(ANGLER.x)};top:${ANGLER.y}px`)}
    <div class="ss-swells"><i></i></div>
    <div class="ss-reeds">${raw(SS_FISH_ART.reeds)}</div>
    <div class="ss-cord" style="left:${middle(x + 1)};top:${y + 1}px;height:${WATER_TOP - 4 - y}px"></div>
    <div class="ss-line"></div>
    <div class="ss-bob" style="left:${middle(x - 4)}">${raw(SS_FISH_ART.bob)}</div>
    ${item && html`<div class="ss-catch">${itemIcon(item, 36)}</div>`}
    <div class="ss-water"><i></i><div><i></i></div></div>
    <div class="ss-shade"></div>
    <div class="ss-rip ss-strip" style="left:${middle(x + 2)}"><i></i></div>`;
}

// ---- production

const flame = (name: string, frames: readonly string[]): Markup =>
  html`<div class="ss-flames ${name}"><i>${frames.map(raw)}</i></div>`;

/**
 * The cook's left edge in page pixels from the middle of the stage; pan, fire, item and steam are
 * derived from it.
 */
const COOK = -42;

function cooking({ item }: Subject): Markup {
  const { sh, grip, h } = _sfGeo();
  const pan = SS_COOK_PAN;
  // Works back from the hand to the pan: the grip's place on the page, less the grip's place
  // within the pan. The pan's own pixels are scaled by SF_K, the figure's geometry by SCENE_SCALE;
  // mixing them up would tear the pan from the hand.
  const left = Math.round(COOK + (sh.x + 0.5 + grip.x) * SCENE_SCALE - pan.grip[0] * SF_K);
  // The geometry counts downwards from the figure's top but the style counts upwards from the
  // ground, so the grip's depth is subtracted from h.
  const handHeight = (h - (sh.y + 0.5 + grip.y)) * SCENE_SCALE;
  const bottom = Math.round(FLOOR + handHeight - (pan.rows.length - pan.grip[1]) * SF_K);
  const mid = middle(left + pan.mid * SF_K);
  // Taken from the rounded bottom, so that the food and the steam keep their distance to the pan
  // exactly.
  const seat = bottom + pan.seat * SF_K;
  return html`
    <div class="ss-fire" style="left:${mid}">
      ${flame("ss-fl-l", SS_ART.flame2)}${flame("ss-fl-r", SS_ART.flame2)}${flame("ss-fl-c", SS_ART.flame3)}
      <div class="ss-logs">${raw(SS_ART.logs)}</div>
    </div>
    ${target(item, 28, `left:${mid};bottom:${seat}px`)}
    <div class="ss-pan" style="left:${middle(left)};bottom:${bottom}px">${raw(SS_ART.cookPan)}</div>
    <div class="ss-steam" style="left:${mid};bottom:${seat + 18}px">${several("", 3)}</div>
    ${_ssCharHtml("cooking", `left:${middle(COOK)};bottom:${FLOOR}px`)}`;
}

/** Where the hammer lands: from the anvil's left edge, and from the floor. */
export const ANVIL_HIT = { x: 11.5, y: 25 };

function smithing({ item }: Subject): Markup {
  // ANVIL_HIT is in page pixels and the aim works in scene pixels, so the point is divided on the
  // way in, 11.5 to about 3.8, and the resulting x is multiplied on the way out.
  const aim = _ssCharAim("smithing", ANVIL_HIT.x / SCENE_SCALE, ANVIL_HIT.y / SCENE_SCALE, 0);
  return html`
    <div class="ss-anvil">${raw(SS_ART.anvilS)}</div>
    ${
      item &&
      html`<div class="ss-target">
        ${itemIcon(item, 28)}<i class="ss-hot">${itemIcon(item, 28)}</i>${lit(item, 28)}
      </div>`
    }
    ${_ssCharHtml("smithing", `left:${middle(aim.x * SCENE_SCALE)};bottom:${FLOOR}px`, aim.deg)}`;
}

/**
 * Further inputs are left out of the picture: of five, the first three in the recipe's own order
 * are drawn. A subject without a recipe shows none.
 */
const MOST_INPUTS = 3;

/** What is made lies there pale, and is filled in while it is being made. */
function crafting({ rec, item }: Subject): Markup {
  const inputs = Object.keys(rec?.input ?? {}).slice(0, MOST_INPUTS);
  return html`
    <div class="ss-ins">${inputs.map((name) => html`<div class="ss-in">${itemIcon(name, 28)}</div>`)}</div>
    ${
      item &&
      html`<div class="ss-target">
        <div class="ss-pale">${itemIcon(item, 56)}</div><div class="ss-make">${itemIcon(item, 56)}</div>${lit(item, 56)}
      </div>`
    }`;
}

const alchemy = ({ item }: Subject): Markup => html`${target(item, 56)}${several("ss-bub", 3)}`;

const arcane = ({ item }: Subject): Markup =>
  html`<div class="ss-ring"><i>${raw(SS_RING_SVG)}</i></div>${litTarget(item, 48)}`;

const divinity = ({ item }: Subject): Markup => html`
  <div class="ss-beam"></div>
  <div class="ss-altar">${raw(SS_ART.altar)}</div>
  <div class="ss-glow-spot"></div>
  ${litTarget(item, 44)}
  <div class="ss-motes">${several("", 4)}</div>`;

// ---- thieving

const ALERT = html`<div class="ss-alert">${raw(SS_ART.alert)}</div>`;

/**
 * Both pictures of the chest are present from the start, since a theft only changes their opacity.
 * The data-tk is what the theft's animation reads to know that there is a chest to open.
 */
const CHEST = html`
  <div class="ss-target ss-chest" data-tk="heist">
    <i class="ss-chest-c">${raw(SS_ART.chest)}</i><i class="ss-chest-o">${raw(SS_ART.chestOpen)}</i>
  </div>`;

/**
 * Stalls and chests come with the alert sign; for somebody whose pocket is picked none is added
 * here, and the alarm turns that person round instead.
 */
function thieving(): Markup {
  const thief = html`<div class="ss-thief">${_ssCharHtml("thieving", "left:0;top:0")}</div>`;
  const robbed = _ssThiefTgt();
  if (robbed.type === "pickpocket") return html`${thief}${_ssNpcHtml(robbed.name)}`;
  return robbed.type === "stall" ? html`${_ssStallHtml(robbed.name)}${thief}${ALERT}` : html`${thief}${CHEST}${ALERT}`;
}

// ---- the stage

const SUBJECTS: Readonly<Partial<Record<SkillId, (subject: Subject) => Markup>>> = {
  ...{ woodcutting, mining, fishing, cooking, smithing, crafting, alchemy, divinity, thieving },
  arcane_arts: arcane,
};

/** Whether the work is done on the ground of the sea. */
function isUnderWater(skill: SkillId, { rec }: Subject): boolean {
  // The name goes through the same fallback as in the drawing, so an unknown tree is judged by the
  // plain one that is shown in its place. Skills other than woodcutting and mining are on dry
  // land.
  if (skill === "woodcutting") return SS_TREES[treeNamed(rec?.name)]?.fall === "bubble";
  return skill === "mining" && Boolean(SS_VEINS[veinNamed(rec?.name)]?.sea);
}

const NO_LAND: Layers = { back: "", front: "" };

/** The land around, in the season and the weather of this week. Rare resources lie in a zone of their own. */
function landAround(skill: SkillId, subject: Subject): Layers {
  const weather = getWeatherAt(serverNow());
  const zone = czNodeZone(skill, subject.rec?.name);
  try {
    // Without a zone the land depends on the skill and on whether it is under water. With one it
    // comes from the backdrops, and while those aren't available the stage is drawn without land.
    if (!zone) return wxLayers(season(), weather, skill, { underwater: isUnderWater(skill, subject) });
    return backdropsNow()?.czSkillLayers(zone, season(), weather, skill) ?? NO_LAND;
  } catch (error) {
    // The land is only decoration: when drawing it fails, the work in front of it still appears.
    console.warn("Could not draw the land around a scene", error);
    return NO_LAND;
  }
}

/** The stage of a skill as it is now; nothing for a skill without one, or while scenes are switched off. */
export function renderSkillScene(skill: SkillId): Markup {
  const colour = SS_TYPE_COLOR[skill];
  const draw = SUBJECTS[skill];
  if (!colour || !draw || !isOn("skillEffects")) return NOTHING;
  // Read once and handed to both the land and the drawing, so that they agree on what is being
  // worked on.
  const subject = _ssAct(skill);
  const accent = _fxRgb(colour);
  // A stage is drawn for an idle skill too; only the skill whose action is under way gets the
  // class ss-run.
  const running = run.currentAction?.skill === skill;
  const { back, front } = landAround(skill, subject);
  const content = [raw(back), draw(subject), raw(front)];
  return html`<div id="ss-stage" class="ss-stage ss-${skill} ${running && "ss-run"}" data-skill="${skill}"
    data-item="${subject.item ?? ""}" ${skill === "thieving" && html`data-tk="${_ssThiefTgt().type}"`} style="--ss-rgb:${accent};--ss-tint:${accent}">${content}<div class="ss-fx"></div></div>`;
}
