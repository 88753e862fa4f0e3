/*
 * Shows the end of an action as motions on the stage of its skill. `SS_HIT` holds the functions by
 * skill; those written here find their drawings by class, show nothing if a main one is missing,
 * measure, and then start films on drawings that stay and on short-lived pieces in the layer `fx`.
 * Where a tool strikes, the swing begins at once, while all that the blow sets off is begun inside
 * `playLater` and so shows 260 ms later.
 */
import type { SeasonId } from "../content/weather";
import { lookUp } from "../core/lookup";
import { sharedRandom } from "../core/random";
import type { SkillId } from "../core/types";
import { fishingHit } from "./angling";
import { play, playLater, playOnce, SUDDENLY } from "./film";
import { _fxChips, _fxEl, _fxKnock, _fxSparkCross, moved, within } from "./fx";
import { _ssTintCache } from "./icon-measure";
import { _ssCharSwing, _ssCharToss } from "./motions";
import { _ssLootFly, _ssMotes, _ssPt, _ssPuffs, _ssStars, type Hit, part, poses } from "./particles";
import { type Point, widthOf } from "./pix";
import { SS_TWINKLE } from "./props";
import type { Tree } from "./seasons";
import { ANVIL_HIT } from "./stage";
import { _ssDrop } from "./strips";
import { theftHit } from "./theft";
import { _ssTreeFor } from "./trees";
import { SS_VEINS, type Vein } from "./veins";

/*
 * What a completed action looks like. Times are milliseconds from its completion. What is read of the layout is read before
 * anything moves.
 */

const UP = -Math.PI / 2;
/** The tool is drawn back, strikes now, and is taken back slowly. */
const STRIKE_MS = 260;

/**
 * Called outside `playLater`, or the swing would be held back together with what it sets off.
 */
function strike({ stage }: Hit): void {
  const character = part(stage, ".ss-char");
  if (character) _ssCharSwing(character, Number(character.dataset.deg));
}

/** The pixels of a drawing on the stage. */
interface Pixels {
  /**
   * The width of one of them in pixels of the stage.
   */
  size: number;
  /** The middle of the lowest ones. */
  floor: number;
  /**
   * The middle of a pixel that is counted from the drawing's top left corner, as a place on the
   * stage.
   */
  at(pixel: readonly [x: number, y: number]): Point;
}

/**
 * Rows are taken to be as high as columns are wide. A box 64 wide with 32 columns has pixels of 2,
 * and the middle of column 3 is 7 from its left edge.
 */
function pixelsOn(stage: Element, drawing: Element, columns: number): Pixels {
  const box = _ssPt(stage, drawing);
  const size = box.w / columns;
  return {
    size,
    floor: box.y + box.h / 2 - size / 2,
    at: ([x, y]) => ({
      x: box.x - box.w / 2 + (x + 0.5) * size,
      y: box.y - box.h / 2 + (y + 0.5) * size,
    }),
  };
}

/** Chips in a drawing's two colours: n of the first one, and a few of the other. */
function chipsFrom(fx: Element, { x, y }: Point, [most, some]: readonly [string, string], n: number): void {
  // Both fly up and to the left: these at 144 degrees from "to the right", the others more
  // steeply, at 117, and more slowly.
  _fxChips(fx, x, y, most, n, -0.8 * Math.PI, 1.2, 0.09);
  _fxChips(fx, x, y, some, 3, -0.65 * Math.PI, 0.9, 0.07);
}

// ---- things that sink or rise, swaying

interface Drift {
  x: number;
  y: number;
  /** How far it gets, down if positive. */
  travel: number;
  /**
   * The furthest it swings to either side of its way.
   */
  sway: number;
  /**
   * Where in the swing it begins, in radians, so that pieces don't sway in step.
   */
  phase: number;
  /**
   * How far it has been carried sideways by the end, to the right if positive.
   */
  drift?: number;
  /** Turns over and over, like a leaf. */
  flutters?: boolean;
  duration: number;
  delay: number;
}

function letDrift(
  piece: HTMLElement,
  { x, y, travel, sway, phase, drift = 0, flutters, duration, delay }: Drift,
): void {
  // A piece that flutters is squeezed to a third of its height in every other pose. It is opaque
  // for the first 0.6 of the way and then fades: at 0.8 it is half gone.
  const way = poses(8, (u, i) => ({
    transform: `${moved(x + Math.sin(phase + 5.5 * u) * sway + drift * u, y + travel * u)}${flutters && i % 2 ? " scaleY(.34)" : ""}`,
    opacity: Math.min(1, (1 - u) / 0.4),
  }));
  playOnce(piece, way, { duration, delay });
}

const WATER_LIGHT = "#bae6fd";
/** Bubbles are rings and glowing specks by turns. */
const bubble = (fx: Element, size: number, colour: string, i: number): HTMLElement =>
  i % 2
    ? _fxEl(fx, 0, 0, size, size, colour, `box-shadow:0 0 4px ${colour};opacity:0`)
    : _fxEl(fx, 0, 0, 5, 5, "none", `border:1px solid ${colour};border-radius:50%;opacity:0`);

// ---- mining

const PEBBLE_PULL = 0.0012;

/** A pebble jumps off the rock and raises dust where it lands. `i` counts those of one blow. */
function dropPebble(fx: Element, from: Point, { floor, size }: Pixels, { chip, dust }: Vein, i: number): void {
  const [vx, vy] = [-0.012 - sharedRandom() * 0.02, -0.05 - sharedRandom() * 0.04];
  const x = from.x + 1 + 2 * i;
  // At least 4, so that a pebble still has a fall to make when the blow lands close to the floor
  // or below it.
  const fall = Math.max(4, floor - from.y);
  // Solves fall = vy * ms + PEBBLE_PULL / 2 * ms² for the time; vy is negative, as the pebble
  // first goes up. With -0.05 and a fall of 20 this gives 229 ms.
  const ms = Math.round((-vy + Math.sqrt(vy * vy + 2 * PEBBLE_PULL * fall)) / PEBBLE_PULL);
  _ssDrop(fx, x, from.y, vx, vy, PEBBLE_PULL, 50 * i, ms, chip[1]);
  const landing = x + vx * ms;
  for (const side of [-1, 1]) {
    const puff = [
      { transform: moved(landing, floor), opacity: 0.8 },
      { transform: moved(landing + side * (5 + sharedRandom() * 4), floor - 3 - sharedRandom() * 3), opacity: 0 },
    ];
    const piece = _fxEl(fx, 0, 0, size, size, dust, "opacity:0");
    // The delay is the pebble's own start plus its fall, so the dust rises just as it lands.
    playOnce(piece, puff, { duration: 240, delay: 50 * i + ms, easing: "ease-out" });
  }
}

/** What a blow at a vein under water stirs up. */
function raiseBubbles(fx: Element, { x, y }: Point): void {
  // The first is a ring and the second a speck, which starts 40 ms later and gets 6 pixels higher.
  for (const i of [0, 1]) {
    const way = { x: x + 2, y: y - 2, travel: -26 - 6 * i, sway: 1.5, phase: 2 * i };
    letDrift(bubble(fx, 3, WATER_LIGHT, i), { ...way, duration: 420 + 60 * i, delay: 40 * i });
  }
}

function twinkle(fx: Element, { x, y }: Point): void {
  const frame = document.createElement("i");
  frame.className = "ss-twinkle";
  frame.style.cssText = `left:${x}px;top:${y}px`;
  const picture = frame.appendChild(document.createElement("i"));
  picture.innerHTML = SS_TWINKLE;
  fx.append(frame);
  const strip = [{ transform: "none" }, { transform: "translateX(-45px)" }];
  // The strip stands at 0, -15 and -30 pixels for 80 ms each. Such an easing works only with two
  // poses: with more, `spread` would read its numbers as those of a curve. The frame is passed
  // too, since removing the picture alone would leave it behind.
  playOnce(picture, strip, { delay: 70, duration: 240, easing: "steps(3)" }, frame);
}

function mining(hit: Hit): void {
  const { stage, fx, loot } = hit;
  const box = part(stage, ".ss-vein");
  // Without a known vein there is no place to strike, so not even the swing is shown.
  const vein = box && lookUp(SS_VEINS, box.dataset.vein ?? "");
  if (!vein) return;
  const pixels = pixelsOn(stage, box, widthOf(vein));
  const struck = pixels.at(vein.hit);
  // The callback runs at once and only the films wait, so everything in it is begun in the same go
  // as the swing.
  playLater(STRIKE_MS, () => {
    _fxSparkCross(fx, struck.x, struck.y, "#ffffff", 5);
    _ssLootFly(stage, struck.x, struck.y, loot, "mining");
    chipsFrom(fx, struck, vein.chip, 4);
    const flash = [{ opacity: 0 }, { opacity: 0.75, offset: 0.3 }, { opacity: 0 }];
    play(part(stage, ".ss-glint"), flash, { duration: 300, delay: 30 });
    twinkle(fx, pixels.at(vein.gl));
    // Under water bubbles take the place of the pebbles and their dust.
    if (vein.sea) {
      raiseBubbles(fx, struck);
      return;
    }
    dropPebble(fx, struck, pixels, vein, 0);
    if (sharedRandom() < 0.6) dropPebble(fx, struck, pixels, vein, 1);
  });
  strike(hit);
}

// ---- woodcutting

/** How far the bands of a crown are off their place, in its pixels, every 90 ms after the blow; the lowest band first. */
const JOLT = [
  [0, 1, 0, 0, 0, 0, 0],
  [0, 1, 1, 0, 0, 0, 0],
  [0, 1, 1, 1, 0, 0, 0],
  [0, 1, 2, 1, 0, -1, 0],
];

/**
 * Seven poses without offsets lie 540 / 6 = 90 ms apart, and each holds until the next. The top
 * band is 2 pixels off after 180 ms and swings back past its place after 450. Every row ends with
 * 0, as `play` leaves the last pose standing. A band that isn't found is passed over by `play`.
 */
function joltCrown(stage: Element, size: number): void {
  for (const [i, steps] of JOLT.entries()) {
    const shifts = steps.map((x) => ({ transform: `translateX(${x * size}px)`, easing: SUDDENLY }));
    play(part(stage, `.ss-sb${i + 1}`), shifts, { duration: 540 });
  }
}

const SWAY = { bubble: 1.5, snow: 1.2, leaf: 3.5 };

/** Leaves, snow or bubbles come loose all over the crown; under water some rise from where the axe struck, too. */
function shakeLoose(fx: Element, { fall, fc, fz }: Tree, { at, size }: Pixels, struck: Point): void {
  const bubbles = fall === "bubble";
  for (let i = 0; i < 5; i++) {
    const colour = fc[i % 2] ?? fc[0];
    // `fz` holds places as x, y, x, y, so the index must be even. With 6 numbers and a draw of 0.5
    // it is 2, which picks the second place.
    const spot = 2 * Math.floor((sharedRandom() * fz.length) / 2);
    const inCrown = at([(fz[spot] ?? 0) + within(0.5), fz[spot + 1] ?? 0]);
    const from = bubbles && i < 2 ? { x: struck.x + 2, y: struck.y - 2 } : inCrown;
    const far = sharedRandom() * 10;
    // The last piece starts after 88 ms and takes less than 600. With the 260 ms before the blow
    // it is gone by 948 ms, just within the 950 of `SS_HIT_MS`; longer times here need a longer
    // one there.
    letDrift(bubbles ? bubble(fx, size, colour, i) : _fxEl(fx, 0, 0, size, size, colour, "opacity:0"), {
      ...from,
      travel: bubbles ? -26 - far : 22 + far,
      sway: SWAY[fall],
      phase: sharedRandom() * 6.3,
      drift: (sharedRandom() - 0.4) * 8,
      flutters: fall === "leaf",
      duration: 480 + sharedRandom() * 120,
      delay: 22 * i,
    });
  }
}

function woodcutting(hit: Hit): void {
  const { stage, fx, loot } = hit;
  const box = part(stage, ".ss-tree");
  if (!box) return;
  // It must be the same tree as the one on the stage, because its width and the place of the blow
  // are laid over the measured box.
  const tree = _ssTreeFor(box.dataset.tree ?? "", box.dataset.season as SeasonId);
  const pixels = pixelsOn(stage, box, widthOf(tree));
  const struck = pixels.at(tree.hit);
  playLater(STRIKE_MS, () => {
    _ssLootFly(stage, struck.x, struck.y, loot, "woodcutting");
    chipsFrom(fx, struck, tree.chip, 5);
    joltCrown(stage, pixels.size);
    shakeLoose(fx, tree, pixels, struck);
  });
  strike(hit);
}

// ---- production

function cooking({ stage, fx }: Hit): void {
  const food = part(stage, ".ss-target");
  if (!food) return;
  const p = _ssPt(stage, food);
  // The full turn at the end looks like no turn at all, so the food can rest in that pose. With
  // "none" there instead, it would not turn on in the same direction.
  const flip = [
    { transform: "none" },
    { transform: "translateY(-22px) rotate(180deg)", offset: 0.34, easing: "cubic-bezier(.25,0,.65,1)" },
    { transform: "rotate(360deg)" },
  ];
  play(food, flip, { duration: 460 });
  const flare = [{ transform: "none" }, { transform: "scale(1.25,1.4)", offset: 0.3 }, { transform: "none" }];
  play(part(stage, ".ss-fl-c"), flare, { duration: 420, easing: "ease-out" });
  _ssCharToss(stage);
  _fxChips(fx, p.x, p.y + 0.35 * p.h, "#fb923c", 5, UP, 1.6, 0.07);
  _ssPuffs(fx, p, 3, "rgb(229 231 235 / 40%)", p.y - 10, 30, true);
}

/** Shows a bright picture of the work over the usual one. */
const lightUp = (stage: Element, duration: number, steps: Keyframe[] = [{ opacity: 1 }, { opacity: 0 }], easing = "") =>
  play(part(stage, ".ss-lit"), steps, { duration, easing });

function smithing(hit: Hit): void {
  const { stage, fx } = hit;
  const [anvil, bar] = [part(stage, ".ss-anvil"), part(stage, ".ss-target")];
  if (!anvil || !bar) return;
  const a = _ssPt(stage, anvil);
  // `ANVIL_HIT.x` counts from the anvil's left edge, while `a` is its middle. Sparks start one
  // pixel above its top.
  const [x, y] = [a.x - a.w / 2 + ANVIL_HIT.x, a.y - a.h / 2 - 1];
  strike(hit);
  playLater(STRIKE_MS, () => {
    _fxSparkCross(fx, x, y, "#fde047", 7);
    _fxChips(fx, x, y, "#fbbf24", 6, UP, 2.2, 0.11);
    _fxChips(fx, x, y, "#f97316", 4, UP, 2.6, 0.08);
    _fxKnock(bar, 2);
    lightUp(stage, 260);
  });
}

function crafting(hit: Hit): void {
  const { stage, fx } = hit;
  const product = part(stage, ".ss-target");
  if (!product) return;
  const p = _ssPt(stage, product);
  for (const [i, input] of [...stage.querySelectorAll(".ss-in")].entries()) {
    const from = _ssPt(stage, input);
    // The input shrinks into the product until 0.42, 378 ms after its start. It jumps back within
    // the next hundredth while it can't be seen, then fades in at its old place.
    const way = [
      { transform: "none", opacity: 1 },
      { transform: `${moved(p.x - from.x, p.y - from.y)} scale(.35)`, opacity: 0, offset: 0.42 },
      { transform: "none", opacity: 0, offset: 0.43 },
      { transform: "none", opacity: 1 },
    ];
    play(input, way, { duration: 900, delay: 40 * i });
  }
  // The product waits for 300 ms while the inputs come, is largest after 642 and is back to its
  // size after 870.
  const pulse = [
    { transform: "none" },
    { transform: "none", offset: 0.283 },
    { transform: "scale(1.16)", offset: 0.606 },
    { transform: "none", offset: 0.821 },
    { transform: "none" },
  ];
  play(product, pulse, { duration: 1060 });
  // Takes its moments from the pulse, so the picture is brightest when the product is largest. The
  // two ends have no offset there and get 0 / 4 and 4 / 4.
  const shine = [0, 0, 1, 0, 0].map((opacity, i) => ({ opacity, offset: pulse[i]?.offset ?? i / 4 }));
  lightUp(stage, 1060, shine);
  playLater(520, () => _ssStars(fx, p, 6, "#fff7ed"));
}

function alchemy({ stage, fx }: Hit): void {
  const potion = part(stage, ".ss-target");
  if (!potion) return;
  const p = _ssPt(stage, potion);
  const hop = [{ transform: "none" }, { transform: "translateY(-6px)", offset: 0.4 }, { transform: "none" }];
  play(potion, hop, { duration: 360, easing: "ease-out" });
  // Without a known tint for the item the puffs are a pale grey.
  const tint = _ssTintCache.get(stage.dataset.item ?? "");
  _ssPuffs(fx, p, 4, tint ? `rgba(${tint},.45)` : "rgb(226 232 240 / 35%)", p.y - 0.3 * p.h, 36);
  _ssStars(fx, p, 3, "#ffffff");
}

function arcane({ stage, fx }: Hit): void {
  const glyph = part(stage, ".ss-target");
  if (!glyph) return;
  const p = _ssPt(stage, glyph);
  const violet = "border:2px solid rgb(167 139 250 / 90%);border-radius:50%;box-shadow:0 0 10px rgb(167 139 250 / 60%)";
  // The shift stands before the scale, so it isn't scaled itself and the ring widens around the
  // glyph's middle.
  const wave = [
    { transform: `${moved(p.x, p.y)} scale(.5)`, opacity: 1 },
    { transform: `${moved(p.x, p.y)} scale(2)`, opacity: 0 },
  ];
  playOnce(_fxEl(fx, 0, 0, 60, 60, "none", violet), wave, { duration: 560, easing: "ease-out" });
  lightUp(stage, 420);
  _ssMotes(fx, p, 6, ["#c4b5fd", "#a78bfa"], 26, 1.2);
}

function divinity({ stage, fx }: Hit): void {
  const offering = part(stage, ".ss-target");
  if (!offering) return;
  const p = _ssPt(stage, offering);
  // With an easing for the whole, offsets are parts of the way and not of the time: 0.55 is
  // reached after about 0.38 of the 950 ms. The offering then vanishes, drops back unseen and
  // fades in again.
  const rise = [
    { transform: "none", opacity: 1 },
    { transform: "translateY(-18px)", opacity: 0.1, offset: 0.55 },
    { transform: "translateY(-18px)", opacity: 0, offset: 0.56 },
    { transform: "none", opacity: 0, offset: 0.57 },
    { transform: "none", opacity: 1 },
  ];
  play(offering, rise, { duration: 950, easing: "ease-out" });
  // Has the same duration, easing and turning point as the offering's rise, so the light goes out
  // just as the offering vanishes. Change them together.
  const shine = [{ opacity: 0 }, { opacity: 1, offset: 0.55 }, { opacity: 0, offset: 0.56 }, { opacity: 0 }];
  lightUp(stage, 950, shine, "ease-out");
  const pulse = [
    { opacity: 0.5, transform: "none" },
    { opacity: 1, transform: "scale(1.35)", offset: 0.35 },
    { opacity: 0.5, transform: "none" },
  ];
  // The glow and the beam begin and end at the strength they are to rest in, not at 0.
  play(part(stage, ".ss-glow-spot"), pulse, { duration: 800 });
  play(part(stage, ".ss-beam"), [{ opacity: 0.75 }, { opacity: 1, offset: 0.3 }, { opacity: 0.75 }], { duration: 800 });
  _ssMotes(fx, p, 9, ["#fde68a", "#ffffff"], 40, 0.7);
}

/**
 * Not every skill has an entry, so a lookup may find nothing.
 */
export const SS_HIT: Readonly<Partial<Record<SkillId, (hit: Hit) => void>>> = {
  ...{ mining, woodcutting, cooking, smithing, crafting, alchemy, divinity },
  fishing: fishingHit,
  arcane_arts: arcane,
  thieving: theftHit,
};

/** How long each takes; the stage is left alone until then. */
export const SS_HIT_MS: Readonly<Partial<Record<SkillId, number>>> = {
  mining: 900,
  woodcutting: 950,
  fishing: 900,
  cooking: 780,
  smithing: 650,
  crafting: 1200,
  alchemy: 850,
  arcane_arts: 950,
  divinity: 950,
  thieving: 650,
};
