/*
 * Puts small elements at a point of a layer and hands each a list of keyframes, which makes up
 * five kinds of burst. Positions in the keyframes are offsets from the point where the element was
 * placed, with y growing downwards, so `bottom - cy` is the farthest that something may sink.
 * Numbers are drawn at random per element, so no two bursts look alike, while sizes, counts and
 * colours come from the constants beside each burst. Later stages are either delays in the timing
 * or timers, and nothing is kept here between calls.
 */
import { html } from "../core/markup";
import { rand, sharedRandom } from "../core/random";
import { after } from "../core/timers";
import { playLater, playOnce } from "./film";
import { _fxBit, _fxEl, _fxRgb, DEGREE, LIGHT, moved, within } from "./fx";

/*
 * What bursts out of a monster that falls, each once, at (cx, cy) of a layer. `bottom` is the floor that things land on.
 */

const between = (a: number, b: number): number => a + sharedRandom() * (b - a);
/**
 * The move comes first, so that it follows the layer's axes and is neither turned nor stretched by
 * what comes after it. A string such as "0.4,1" scales width and height separately.
 */
const pose = (x: number, y: number, degrees: number, scale: number | string = 1): string =>
  `${moved(x, y)} rotate(${degrees.toFixed()}deg) scale(${scale})`;
const square = (size: number): string => `width:${size}px;height:${size}px;`;
/**
 * Wraps round, so a palette may be shorter than the number of things it colours. It must hold at
 * least one entry: with none the index is NaN and the result undefined, whatever the type says.
 */
const at = <T>(list: readonly T[], i: number): T => list[i % list.length] as T;

/** Quick at first, as if thrown by a burst. */
const BURST = "cubic-bezier(.15,.75,.4,1)";
/** Heavier things as they come down. */
const FALL = "cubic-bezier(.3,0,.7,1)";

// ---- flashes

function flash(arena: Element, x: number, y: number, size: number, light: string, grown: number, ms: number): void {
  const poses = [
    { transform: "scale(.3)", opacity: 1 },
    { transform: `scale(${grown})`, opacity: 0 },
  ];
  playOnce(_fxEl(arena, x, y, size, size, light, LIGHT), poses, { duration: ms, easing: "cubic-bezier(.1,.8,.3,1)" });
}

/** A round flash in a colour such as "250,204,21". */
function _fxFlash(arena: Element, x: number, y: number, rgb: string, size = 34, opacity = 0.7): void {
  // `rgb` has to be bare numbers, because it is put into rgb() twice: once with the opacity and
  // once with 0 for the rim.
  flash(arena, x, y, size, `radial-gradient(#fff,rgb(${rgb},${opacity}) 40%,rgb(${rgb},0) 75%)`, 1.9, 300);
}

// ---- fireworks

const SHELLS = [
  { stars: 10, reach: 34, ms: 620, turn: 0 },
  { stars: 14, reach: 52, ms: 800, turn: 0.22 },
] as const;

/** Every so manieth outer star crackles before it goes out. */
const CRACKLING = 3;
const CRACKLES = 3;
/**
 * Counted from the burst. It has to stay below the outer shell's 800 ms, or the sparks would come
 * after their star has gone.
 */
const CRACKLE_AFTER_MS = 480;

const FIREWORK_COLORS = ["#f87171", "#f8fafc", "#60a5fa"];

/** Turns and stretches from the end that the light comes from. */
const FROM_REAR = "translate:none;transform-origin:0 50%";

/**
 * Throws its sparks in random directions from where a star has ended, 6 to 14 pixels far.
 */
function crackle(arena: Element, x: number, y: number, color: string): void {
  for (let k = 0; k < CRACKLES; k++) {
    const angle = sharedRandom() * 2 * Math.PI;
    const distance = between(6, 14);
    const spark = _fxEl(arena, x, y, 2, 2, "#fff", `border-radius:50%;box-shadow:0 0 3px ${color}`);
    const poses = [
      { transform: moved(0, 0), opacity: 1 },
      { transform: moved(Math.cos(angle) * distance, Math.sin(angle) * distance), opacity: 0 },
    ];
    playOnce(spark, poses, { duration: 260, easing: "ease-out" });
  }
}

/** One firework; `m` is its size. */
function pop(arena: Element, px: number, py: number, m: number, bottom: number, palette: readonly string[]): void {
  const light = "radial-gradient(#fff,rgb(255,255,255,.6) 35%,rgb(255,255,255,0) 75%)";
  // Rounded because `m` may be a fraction: 30 * 0.75 = 22.5 gives 23.
  flash(arena, px, py, Math.round(30 * m), light, 2, 280);
  const ring = _fxEl(arena, px, py, 12, 12, "none", "border-radius:50%;border:1.5px solid rgb(248,250,252,.9)");
  const wave = [
    { transform: "scale(1)", opacity: 0.8 },
    { transform: `scale(${(5.5 * m).toFixed(1)})`, opacity: 0 },
  ];
  playOnce(ring, wave, { duration: 450, easing: "cubic-bezier(.1,.8,.4,1)" });

  // Both shells start at once; the outer one flies farther and lasts longer.
  for (const [s, { stars, reach, ms, turn }] of SHELLS.entries()) {
    for (let i = 0; i < stars; i++) {
      // Adding the shell's index shifts the palette by one, so that the inner and outer star of
      // the same number differ in colour.
      const color = at(palette, i + s);
      // Even steps round the circle, then the shell's turn and a little disorder. The outer stars
      // are 2π / 14 = 0.45 radians apart, so their turn of 0.22 is about half a gap.
      const angle = (i / stars) * 2 * Math.PI + turn + within(0.125);
      const distance = reach * m * between(0.85, 1.15);
      const x = Math.cos(angle) * distance;
      // Stars sag by 16% of their way, 8 pixels at a distance of 50, and stop at the floor. One
      // flying 52 straight down would reach 60, but with the floor 30 below it ends at 30.
      const y = Math.min(bottom - py, Math.sin(angle) * distance + (8 * distance) / 50);
      // Taken from the end point after sag and floor, so that the streak lies along the path it
      // really flies.
      const heading = Math.atan2(y, x) / DEGREE;
      const streak = `linear-gradient(90deg,rgb(255,255,255,0),${color} 55%,#fff)`;
      const look = `border-radius:1px;box-shadow:0 0 4px ${color};${FROM_REAR}`;
      const star = _fxEl(arena, px, py, 11 * m, 1.8, streak, look);
      // The streak starts short, is at full length three quarters of the way out and shrinks to a
      // quarter as it fades.
      const poses = [
        { transform: pose(0, 0, heading, "0.4,1"), opacity: 1 },
        { transform: pose(0.75 * x, 0.75 * y, heading), opacity: 1, offset: 0.55 },
        { transform: pose(x, y, heading, "0.25,1"), opacity: 0 },
      ];
      playOnce(star, poses, { duration: ms, easing: BURST });
      // Outer stars 0, 3, 6, 9 and 12 crackle. BURST is so quick at first that by then a star is
      // close to its end point, which is why the sparks are placed there.
      if (s === 1 && i % CRACKLING === 0) playLater(CRACKLE_AFTER_MS, () => crackle(arena, px + x, py + y, color));
    }
  }
}

/** Three fireworks, the first the largest. */
export function _spawnFireworkBurst(
  arena: Element,
  cx: number,
  cy: number,
  bottom: number,
  palette: readonly string[] = FIREWORK_COLORS,
): void {
  pop(arena, cx, cy, 1, bottom, palette);
  const later = (ms: number, x: number, y: number): void =>
    void after(ms, () => {
      // The layer may have left the page while the timer ran. `bottom` is passed on unchanged,
      // since pop works out the room below from its own height.
      if (arena.isConnected) pop(arena, cx + x, cy + y, 0.75, bottom, palette);
    });
  later(230, -24, -16);
  later(460, 22, -8);
}

// ---- leaves

const LEAF = html`
  <svg viewBox="0 0 16 16">
    <path d="M8 0 9.5 3 11.5 2 11 6 13 4.5 13.5 6 16 5.5 14.5 8.5 15.5 9.5 11 12 11.5 13.5 8.5 13V16h-1v-3L4.5 13.5 5 12 .5 9.5 1.5 8.5 0 5.5 2.5 6 3 4.5 5 6 4.5 2 6.5 3z" fill="currentColor"/>
  </svg>`;

const LEAF_COLORS = ["#ef4444", "#dc2626", "#f97316"];
const LEAVES = 10;
const LEAF_SPARKS = 7;

/** A gust of leaves that tumble to the ground. */
export function _spawnMapleLeaves(
  arena: Element,
  cx: number,
  cy: number,
  bottom: number,
  palette: readonly string[] = LEAF_COLORS,
): void {
  // The palette's first colour also lights the flash, so its order matters.
  _fxFlash(arena, cx, cy, _fxRgb(at(palette, 0)), 34, 0.75);
  for (let k = 0; k < LEAF_SPARKS; k++) {
    const [color, glow] = k % 2 ? ["#fbbf24", "#fbbf24"] : ["#f87171", "#ef4444"];
    const angle = sharedRandom() * 2 * Math.PI;
    const distance = between(16, 42);
    // Sparks thrown downwards stop at the floor instead of passing through it.
    const end = moved(Math.cos(angle) * distance, Math.min(bottom - cy, Math.sin(angle) * distance));
    const spark = _fxEl(arena, cx, cy, 2.5, 2.5, color, `border-radius:50%;box-shadow:0 0 4px ${glow}`);
    const poses = [
      { transform: moved(0, 0), opacity: 1 },
      { transform: end, opacity: 0 },
    ];
    playOnce(spark, poses, { duration: between(420, 580), easing: BURST });
  }
  for (let i = 0; i < LEAVES; i++) {
    const size = Math.round(between(10, 17));
    // Fans the leaves over the upper half circle, from left (π) to right (2π), where the sine is
    // negative and so points up. Dividing by LEAVES - 1 lets the last leaf reach the right end; it
    // needs at least two leaves.
    const kick = Math.PI * (1 + i / (LEAVES - 1)) + within(0.25);
    const distance = between(22, 48);
    const [x, y] = [Math.cos(kick) * distance, Math.sin(kick) * distance * 0.8];
    // Measured from the top of the throw, not from the centre. With the floor 50 below, a leaf
    // thrown 20 up falls 50 at most and ends 30 below the centre.
    const fall = Math.min(between(40, 62), bottom - cy);
    // Neighbouring leaves swing and rock to opposite sides, so the gust doesn't move as one.
    const side = i % 2 ? 1 : -1;
    const sway = between(8, 18) * side;
    const rock = between(25, 47) * side;
    // Squeezed to less than half its width and back, a leaf seems to turn over.
    const poses = [
      { offset: 0, transform: pose(0, 0, 0), opacity: 0 },
      { offset: 0.18, transform: pose(0.7 * x, y, rock, "0.45,1"), opacity: 0.95 },
      { offset: 0.45, transform: pose(x + sway, y + 0.35 * fall, -rock), opacity: 0.95 },
      { offset: 0.72, transform: pose(x - sway, y + 0.75 * fall, 0.8 * rock, "0.45,1"), opacity: 0.85 },
      { offset: 1, transform: pose(x + 0.6 * sway, y + fall, -0.5 * rock), opacity: 0 },
    ];
    // LEAF is filled with currentColor, so the text colour set here is what paints it.
    const look = `${square(size)}color:${at(palette, i)};filter:drop-shadow(0 1px 1px rgb(0,0,0,.35))`;
    playOnce(_fxBit(arena, cx, cy, LEAF, look), poses, {
      duration: between(1400, 2000),
      delay: i * 45,
      easing: "cubic-bezier(.3,.1,.6,.9)",
    });
  }
}

// ---- candy

const _FX_CANDY = html`
  <svg viewBox="0 0 18 12">
    <path d="M5 6 1 2.5 1.8 6 1 9.500zM13 6l4-3.500L16.2 6 17 9.500z" fill="currentColor"/>
    <rect x="4" y="2.5" width="10" height="7" rx="3.5" fill="currentColor"/>
    <path d="M6.5 8.8 8 3.200M9 8.800l1.5-5.600M11.5 8.300l1-4" stroke="#fff" stroke-opacity=".7" stroke-width=".9"/>
  </svg>`;

const CANDY_COLORS = ["#a855f7", "#f97316", "#4ade80", "#f8fafc", "#ec4899"];
const CANDIES = 14;

/** Candies that are thrown up, land and slide out. */
export function _spawnCandyBurst(arena: Element, cx: number, cy: number, bottom: number): void {
  _fxFlash(arena, cx, cy, "250,204,21", 30);
  // Where candies come to rest, as an offset from the centre: 4 pixels above the floor.
  const land = bottom - cy - 4;
  for (let i = 0; i < CANDIES; i++) {
    // Spread to both sides of straight up.
    const angle = -Math.PI / 2 + within(1.3);
    const distance = between(40, 100);
    const [x, y] = [Math.cos(angle) * distance * 1.3, Math.sin(angle) * distance];
    const spin = within(450);
    // Up to the peak at 40% of the time, down to the floor at 80%, then a short slide with the
    // spin held still. Math.min keeps the peak from lying below the landing place when the centre
    // is itself under the floor. An easing inside a pose holds only until the next pose.
    const poses = [
      { offset: 0, transform: pose(0, 0, 0, 0.5), opacity: 1 },
      { offset: 0.4, transform: pose(x, Math.min(y, land), spin / 2), opacity: 1, easing: FALL },
      { offset: 0.8, transform: pose(1.25 * x, land, spin), opacity: 1, easing: "ease-in" },
      { offset: 1, transform: pose(1.3 * x, land, spin), opacity: 0 },
    ];
    const look = `${square(Math.round(between(10, 17)))}color:${at(CANDY_COLORS, i)}`;
    const timing = { duration: between(900, 1200), delay: i * 15, inSight: true };
    playOnce(_fxBit(arena, cx, cy, _FX_CANDY, look), poses, timing);
  }
}

// ---- ghosts

const _FX_GHOST = html`
  <svg viewBox="0 0 16 18">
    <path d="M2 17V7.500a6 6 0 0 1 12 0V17l-2-2.200L10 17l-2-2.200L6 17l-2-2.200z" fill="rgb(226,232,240,.85)"/>
    <g fill="#0d0716"><circle cx="6" cy="7.5" r="1.1"/><circle cx="10" cy="7.5" r="1.1"/><ellipse cx="8" cy="10.8" rx="1" ry="1.5"/></g>
  </svg>`;

interface Ghost {
  size: number;
  /** How visible it gets. */
  peak: number;
  /** How far away it is: all its ways are that much shorter. */
  depth: number;
  dur: number;
  delay: number;
  /** More style. */
  look: string;
}

/**
 * Poses are joined by straight lines, so the sway needs many of them: at 1.8 swings, 14 steps
 * still leave about eight to a swing.
 */
const GHOST_STEPS = 14;

/**
 * Works out the whole flight beforehand as evenly spaced poses. Drift, rise and sway are all
 * multiplied by `depth`; size, time and visibility are not, so the caller has to choose those to
 * match.
 */
function _ghostRise(host: Element, x0: number, y0: number, { size, peak, depth, dur, delay, look }: Ghost): void {
  const drift = within(50) * depth;
  const rise = -between(60, 110) * depth;
  const sway = between(5, 10) * depth;
  const phase = sharedRandom() * 2 * Math.PI;
  const cycles = between(1.2, 1.8);
  const poses = Array.from({ length: GHOST_STEPS + 1 }, (_, k) => {
    const t = k / GHOST_STEPS;
    // Fast at first, then slower: at half the time, three quarters of the rise is done.
    const slowing = 1 - (1 - t) ** 2;
    const angle = phase + t * cycles * 2 * Math.PI;
    // Grows from 0.35 to 1.03 in the first 30% of the time, then slowly on to 1.1.
    const grown = 0.35 + 0.65 * Math.min(1, t / 0.3) + 0.1 * t;
    // The sway widens on the way up, from 0.4 to 1.4 times its size. The tilt uses the cosine of
    // the same angle, so a ghost leans most as it crosses the middle and stands upright at the
    // turns. It fades in over the first 15% and out over the last 45%, so both ends are invisible.
    return {
      transform: pose(
        drift * slowing + Math.sin(angle) * sway * (0.4 + t),
        rise * slowing,
        Math.cos(angle) * 8,
        grown.toFixed(2),
      ),
      opacity: peak * Math.min(1, t / 0.15) * Math.min(1, (1 - t) / 0.45),
    };
  });
  const ghost = _fxBit(host, x0, y0, _FX_GHOST, square(Math.round(size)) + look);
  playOnce(ghost, poses, { duration: dur, delay });
}

/** Ghosts that rise out of the monster, and smaller ones behind it, at the middle of the layer `back`. */
export function _spawnGhosts(arena: Element, cx: number, cy: number, back: Element | null): void {
  _fxFlash(arena, cx, cy, "226,232,240", 30);
  const n = rand(2, 6);
  // Half of the ghosts go behind, and a coin decides about an odd one: of 5, either 2 or 3.
  // Without a back layer all of them rise in front, so the total stays the same.
  const behind = back ? Math.floor(n / 2) + (n % 2 && sharedRandom() < 0.5 ? 1 : 0) : 0;
  const halo = (opacity: number): string => `drop-shadow(0 0 6px rgb(168,85,247,${opacity}))`;
  for (let i = 0; i < n - behind; i++)
    _ghostRise(arena, cx, cy + 16, {
      size: between(20, 30),
      peak: 0.8,
      depth: 1,
      dur: between(1100, 1350),
      delay: i * 90,
      look: `filter:${halo(0.8)}`,
    });
  // Fainter, smaller, quicker and blurred, which makes these look farther away.
  for (let i = 0; back && i < behind; i++)
    _ghostRise(back, 0, 6, {
      size: between(14, 20),
      peak: 0.4,
      depth: 0.7,
      dur: between(650, 750),
      delay: i * 40,
      look: `filter:blur(.6px) ${halo(0.5)};z-index:-1`,
    });
}

// ---- the cauldron

const BREW = ["#4ade80", "#a3e635", "#22c55e", "#bbf7d0"];
const DROPS = 12;
const BUBBLES = 6;

/** Green brew that splashes up from the monster's feet and bubbles. */
export function _spawnCauldron(arena: Element, cx: number, feet: number, bottom: number): void {
  // The higher of the two, as y grows downwards: with feet at 310 and the floor at 300, the brew
  // spills at 300.
  const floor = Math.min(feet, bottom);
  const brew = "radial-gradient(closest-side,rgb(163,230,53,.9),rgb(74,222,128,.6) 55%,rgb(74,222,128,0))";
  // Stretched far more in width than in height, the 20 by 8 spot becomes a flat puddle, 120 by 9.6
  // at the end.
  const spread = [
    { transform: "scale(.3,.6)", opacity: 1 },
    { transform: "scale(5,1.4)", opacity: 0.9, offset: 0.35 },
    { transform: "scale(6,1.2)", opacity: 0 },
  ];
  playOnce(_fxEl(arena, cx, floor, 20, 8, brew, LIGHT), spread, { duration: 1000, easing: "ease-out" });
  _fxFlash(arena, cx, floor - 6, "74,222,128", 40);
  for (let i = 0; i < DROPS; i++) {
    const width = between(3, 7);
    const x = within(60);
    const look = `border-radius:50% 50% 50% 50%/65% 65% 35% 35%;box-shadow:0 0 5px ${at(BREW, i)}`;
    const drop = _fxEl(arena, cx, floor - 4, width, 1.6 * width, at(BREW, i), look);
    // A drop peaks at 45% of its time and comes down at the height it started from, so it needs no
    // check against the floor.
    const poses = [
      { transform: pose(0, 0, 0, 0.6), opacity: 1 },
      { transform: pose(0.6 * x, -between(40, 110), 0), opacity: 1, offset: 0.45, easing: FALL },
      { transform: pose(x, 0, 0, 0.7), opacity: 0.2 },
    ];
    playOnce(drop, poses, { duration: between(700, 1000), delay: i * 12, inSight: true });
  }
  for (let i = 0; i < BUBBLES; i++) {
    const size = between(4, 10);
    const rise = between(30, 90);
    const look = "border-radius:50%;border:1.2px solid rgb(74,222,128,.9);box-shadow:0 0 4px rgb(74,222,128,.6)";
    const bubble = _fxEl(arena, cx + within(35), floor, size, size, "rgb(163,230,53,.18)", look);
    // Rises for 85% of the time, then swells to 1.6 and fades within the last 4 pixels, as if it
    // burst.
    const poses = [
      { transform: pose(0, 0, 0, 0.4), opacity: 0.9 },
      { transform: pose(within(7), -rise, 0), opacity: 0.9, offset: 0.85 },
      { transform: pose(0, -rise - 4, 0, 1.6), opacity: 0 },
    ];
    // Bubbles wait until the splash is under way and then come one by one, the last after 120 + 5
    // * 90 = 570 ms.
    const timing = { duration: between(800, 1200), delay: 120 + i * 90, easing: "ease-out", inSight: true };
    playOnce(bubble, poses, timing);
  }
}
