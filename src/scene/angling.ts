/*
 * Plays the 900 milliseconds of a catch: the rod jerks back, the fish is drawn up the line and
 * fades, and the float is cast again. `pullOf` fixes a few random values once and returns
 * functions of time for the rod's angle, its tip, the fish's mouth and the float. `fishingHit`
 * measures the stage, samples those functions at the same moments for line, arm, float and fish,
 * and hands the poses to `play`, so that the parts stay joined.
 */
import { sharedRandom } from "../core/random";
import { _sfGeo } from "./aim";
import { hide, play, reveal } from "./film";
import { moved, within } from "./fx";
import { bodyOf, lean } from "./motions";
import { _ssLootFly, type Hit, part, poses } from "./particles";
import { type Point, SCENE_SCALE } from "./pix";
import { _ssDrop, _ssPlay } from "./strips";

/* The fish is struck, fights its way up on the line, and is in the bag; then the line is cast again. */

/** When what happens, in milliseconds. */
const ALL = 900;
/**
 * These times must stay in rising order, since the phases below divide by the gaps between them.
 * The rod's own turning points are written out as numbers, and it is back at 0 degrees at 670 +
 * 120 = 790, just when the float lands.
 */
const STRUCK = 110;
const REELED_IN = 420;
const CAST = 600;
const LANDED = 790;

const STEPS = 45;
/** How short the line gets, and how far the float rides from the fish. */
const SHORT_LINE = 20;
const FLOAT_GAP = 10;
/** The float dips by a pixel of the scene. */
const DIP = 3;
const DROP_PULL = 0.0007;
const DEGREE = Math.PI / 180;

const held = (x: number): number => Math.max(0, Math.min(1, x));
/**
 * Fast at first: half the time brings 1 - 0.5³ = 0.875 of the way.
 */
const slowing = (x: number): number => 1 - (1 - held(x)) ** 3;
const softly = (x: number): number => (held(x) < 0.5 ? 4 * held(x) ** 3 : 1 - (2 - 2 * held(x)) ** 3 / 2);
const between = (a: Point, b: Point, t: number): Point => ({ x: a.x + (b.x - a.x) * t, y: a.y + (b.y - a.y) * t });

/** The point some pixels from one towards another, but at most half way there. */
function towards(from: Point, to: Point, px: number): Point {
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  return between(from, to, length > 0 ? Math.min(0.5, px / length) : 0);
}

/** Where everything is at a time. `float` is where the float rests, `surface` where the water begins. */
function pullOf(shoulder: Point, tipOffset: Point, float: Point, surface: number) {
  // Degrees between -12 and -15.3. It is drawn once per strike, like the swing and the phase, so
  // that the functions below all describe the same pull.
  const pull = -12 - sharedRandom() * 3.3;
  const swing = -0.06 + sharedRandom() * 0.22;
  const phase = sharedRandom() * 6.3;

  const fight = (t: number): number =>
    t < STRUCK || t > REELED_IN ? 0 : Math.sin((t - STRUCK) / 40 + phase) * (1 - (t - STRUCK) / (REELED_IN - STRUCK));

  // Degrees about the shoulder. The pieces meet at their ends: at 200 `slowing` has reached 1 and
  // the rod stands at `pull` plus the fight, at 670 it has swung over to 4, and from there it
  // settles to 0.
  function rod(t: number): number {
    if (t < 40) return 0;
    if (t < 200) return pull * slowing((t - 40) / 160) + fight(t);
    if (t < 520) return pull + fight(t);
    if (t < 670) return pull + (4 - pull) * softly((t - 520) / 150);
    return 4 - 4 * softly((t - 670) / 120);
  }

  function tip(t: number): Point {
    const [cos, sin] = [Math.cos(rod(t) * DEGREE), Math.sin(rod(t) * DEGREE)];
    return {
      x: shoulder.x + tipOffset.x * cos - tipOffset.y * sin,
      y: shoulder.y + tipOffset.x * sin + tipOffset.y * cos,
    };
  }

  const hook = { x: float.x, y: surface };
  const first = tip(STRUCK);
  const length = Math.hypot(hook.x - first.x, hook.y - first.y);
  // Measured from straight down, hence x before y; at `STRUCK` the line from the tip then ends at
  // the hook.
  const slant = Math.atan2(hook.x - first.x, hook.y - first.y);

  function mouth(t: number): Point & { slant: number } {
    const u = (t - STRUCK) / (REELED_IN - STRUCK);
    const line = length + (SHORT_LINE - length) * slowing(u);
    const angle = slant + swing * Math.sin(Math.PI * held(u));
    const top = tip(t);
    return { x: top.x + line * Math.sin(angle), y: top.y + line * Math.cos(angle), slant: angle };
  }

  const dipped = { x: float.x, y: float.y + DIP };
  // The same point that `floatAt` gets from mouth and tip at `STRUCK`, so the float goes over to
  // riding the line without a jump; `castFrom` does this for `CAST`.
  const yanked = towards(hook, first, FLOAT_GAP);
  const castFrom = towards(mouth(CAST), tip(CAST), FLOAT_GAP);

  function floatAt(t: number): Point {
    if (t < 50) return dipped;
    if (t < STRUCK) return between(dipped, yanked, slowing((t - 50) / (STRUCK - 50)));
    if (t < CAST) return towards(mouth(t), tip(t), FLOAT_GAP);
    if (t < LANDED) {
      const u = (t - CAST) / (LANDED - CAST);
      const way = between(castFrom, float, u);
      return { x: way.x, y: way.y - 40 * u * (1 - u) };
    }
    return t < LANDED + 60 ? dipped : float;
  }

  return { rod, tip, mouth, floatAt, fight };
}

/** Where an element rests, whatever moves it now. */
const restOf = (el: HTMLElement): Point => ({
  x: el.offsetLeft + el.offsetWidth / 2,
  y: el.offsetTop + el.offsetHeight / 2,
});

export function fishingHit({ stage, fx, loot }: Hit): void {
  const [angler, float, line, water, fish] = [".ss-char", ".ss-bob", ".ss-line", ".ss-water", ".ss-catch"].map((name) =>
    part(stage, name),
  );
  const arm = part(stage, ".ss-char .ss-ar");
  const body = angler && bodyOf(angler);
  if (!angler || !float || !line || !water || !arm || !body) return;

  const { sh, tip: rodTip } = _sfGeo();
  const shoulder = {
    x: angler.offsetLeft + (sh.x + 0.5) * SCENE_SCALE,
    y: angler.offsetTop + (sh.y + 0.5) * SCENE_SCALE,
  };
  const surface = water.offsetTop;
  const rest = restOf(float);
  const at = pullOf(shoulder, { x: rodTip.x * SCENE_SCALE, y: rodTip.y * SCENE_SCALE }, rest, surface);
  /** From the fish's mouth to its middle. */
  const half = 0.4 * (fish?.offsetWidth ?? 0);

  // Carried from pose to pose, so the frames must be mapped in order. After 3.1 an angle of -3.1
  // becomes about 3.18, and the line doesn't spin round.
  let turn = 0;
  const frames = poses(STEPS, (u) => ({ time: u * ALL })).map(({ time }) => Number(time));
  const linePoses = frames.map((t): Keyframe => {
    const [top, bob, mouth] = [at.tip(t), at.floatAt(t), at.mouth(Math.max(t, STRUCK))];
    // The line ends at the float until the strike, then at the mouth, and between 500 and 560 goes
    // back to the float, after the fish has faded.
    const end = between(mouth, bob, t < STRUCK ? 1 : held((t - REELED_IN - 80) / 60));
    const angle = Math.atan2(top.x - end.x, end.y - top.y);
    // the short way round from the last pose
    turn = angle + 2 * Math.PI * Math.round((turn - angle) / (2 * Math.PI));
    const length = Math.hypot(end.x - top.x, end.y - top.y);
    return {
      transform: `${moved(top.x, top.y)} rotate(${turn.toFixed(3)}rad) scaleY(${length.toFixed(1)})`,
    };
  });
  play(line, linePoses, { duration: ALL });
  reveal(line, ALL);
  play(
    arm,
    frames.map((t) => ({ rotate: `${at.rod(t).toFixed(2)}deg` })),
    { duration: ALL },
  );
  play(
    float,
    frames.map((t) => ({ transform: moved(at.floatAt(t).x - rest.x, at.floatAt(t).y - rest.y) })),
    { duration: ALL },
  );
  play(
    fish,
    frames.map((t) => {
      const mouth = at.mouth(Math.max(t, STRUCK));
      // The slant counts from straight down and a CSS turn from the x axis, hence the difference;
      // the fish then lies along the line, shaking with the fight.
      const angle = Math.PI / 2 - mouth.slant + 0.35 * at.fight(t);
      const gone = held((t - REELED_IN) / 80);
      const place = moved(mouth.x + half * Math.cos(angle), mouth.y + half * Math.sin(angle));
      return {
        transform: `${place} rotate(${angle.toFixed(3)}rad) scale(${(1 - 0.4 * gone).toFixed(2)})`,
        opacity: t < STRUCK ? 0 : 1 - gone,
      };
    }),
    { duration: ALL },
  );
  for (const resting of [".ss-cord", ".ss-rip"]) hide(part(stage, resting), ALL);
  lean(body, ALL, [
    [0, "back"],
    [520, "fwd"],
    [720, "idle"],
  ]);

  _ssPlay(fx, "ss-splash", 36, rest.x, surface + DIP, STRUCK, 67);
  _ssPlay(fx, "ss-wake", 48, rest.x, surface, STRUCK + 80, 100);
  _ssPlay(fx, "ss-wake", 48, rest.x, surface, LANDED, 36);
  for (let i = 0; i < 5; i++) {
    const vy = -0.08 - sharedRandom() * 0.05;
    const vx = (i - 2) * 0.018 + within(0.006);
    const colour = i % 2 ? "#7cc4e8" : "#bfe6f8";
    // The time to rise and come back to the starting height: 0.16 / 0.0007 is about 229 ms for the
    // slowest drop.
    const fall = (-2 * vy) / DROP_PULL;
    _ssDrop(fx, rest.x + (i - 2) * 3, surface - 2, vx, vy, DROP_PULL, STRUCK + 20, fall, colour);
  }
  for (const t of fish ? [230, 330] : []) {
    const mouth = at.mouth(t);
    const angle = Math.PI / 2 - mouth.slant;
    const tail = { x: mouth.x + 2 * half * Math.cos(angle), y: mouth.y + 2 * half * Math.sin(angle) };
    // A tail still under water sheds no drop. Past this check the height is above 0, and a fall of
    // 14 pixels takes √(28 / 0.0007) = 200 ms.
    if (tail.y >= surface) continue;
    const fall = Math.sqrt((2 * (surface - tail.y)) / DROP_PULL);
    _ssDrop(fx, tail.x, tail.y, 0, 0, DROP_PULL, t, fall, "#a9dcf5");
  }
  _ssLootFly(stage, rest.x, surface - 4, loot, "fishing", STRUCK);
}
