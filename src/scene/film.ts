import { monotonicNow } from "../core/clock";
import { remembered } from "../core/lookup";
import { after, cancel } from "../core/timers";

/*
 * Motions that are over soon. Each begin and each end of an animation costs the browser several frames on the page's own
 * thread, on a slow phone much more than the motion itself. So a motion begins at once, and nothing shows before its
 * moment: until then it is in its last pose, in which it also rests until it ends together with the others.
 */

/** What a blow may move. */
export type Target = Element | null | undefined;

interface Timing {
  duration: number;
  delay?: number;
  /** Of the way as a whole. Poses may have one each instead. */
  easing?: string;
  pseudoElement?: string;
  /** While its delay lasts, it stands there as it was made instead of being hidden. */
  inSight?: boolean;
}

type Pose = Keyframe & { offset: number };

// ---- easings

type Curve = readonly [x1: number, y1: number, x2: number, y2: number];

const CURVES: Readonly<Record<string, Curve>> = {
  linear: [0, 0, 1, 1],
  "ease-in": [0.42, 0, 1, 1],
  "ease-out": [0, 0, 0.58, 1],
  "ease-in-out": [0.42, 0, 0.58, 1],
};

const curveOf = (easing: string): Curve => CURVES[easing] ?? (easing.match(/[\d.]+/g)?.map(Number) as unknown as Curve);

const mix = (a: number, b: number, t: number): number => a + (b - a) * t;

/** A part of the curve that leads from 0 to 1 by way of p and q: its two ends and what it leads by. */
function cutOut(p: number, q: number, from: number, to: number): readonly [number, number, number, number] {
  const at = (a: number, b: number, c: number): number => {
    const [first, second, third] = [mix(0, p, a), mix(p, q, a), mix(q, 1, a)];
    return mix(mix(first, second, b), mix(second, third, b), c);
  };
  return [at(from, from, from), at(from, from, to), at(from, to, to), at(to, to, to)];
}

const HALVINGS = 24;

/** Where on the curve it has come so far up. */
function placeAt(height: number, [, y1, , y2]: Curve): number {
  if (height <= 0 || height >= 1) return height;
  let [low, high] = [0, 1];
  for (let i = 0; i < HALVINGS; i++) {
    const middle = (low + high) / 2;
    if (cutOut(y1, y2, 0, middle)[3] < height) low = middle;
    else high = middle;
  }
  return high;
}

/** When a way that is eased as a whole passes its poses, and how it goes on from each of them. */
const passing = remembered(([easing, ...offsets]: [string, ...number[]]) => {
  const curve = curveOf(easing);
  const places = offsets.map((offset) => placeAt(offset, curve));
  return places.map((place, i) => {
    const next = places[i + 1] ?? 1;
    const x = cutOut(curve[0], curve[2], place, next);
    const y = cutOut(curve[1], curve[3], place, next);
    const share = ([from, , , to]: typeof x, value: number): string => ((value - from) / (to - from || 1)).toFixed(3);
    return {
      offset: x[0],
      easing: `cubic-bezier(${share(x, x[1])},${share(y, y[1])},${share(x, x[2])},${share(y, y[2])})`,
    };
  });
});

/** The poses with the moments and easings that the browser would find for them. */
export function spread(poses: readonly Keyframe[], easing: string | undefined): Pose[] {
  const last = poses.length - 1;
  const even = poses.map((pose, i) => ({ easing: "linear", ...pose, offset: pose.offset ?? i / last }));
  if (!easing) return even;
  if (last === 1) return even.map((pose) => ({ ...pose, easing }));
  const passed = passing([easing, ...even.map(({ offset }) => offset)]);
  return even.map((pose, i) => ({ ...pose, ...passed[i] }));
}

// ---- endings

/** Longer than any motion is left to rest. */
const REEL_MS = 20_000;
/** How long the last motions rest when nothing else begins. */
const LINGER_MS = 1000;

interface Ending {
  over: number;
  run: () => void;
}

let endings: Ending[] = [];
let last: number | null = null;

/** Ends what is over. This happens when something else begins, as that costs frames anyway. */
function endWhatIsOver(): void {
  const now = monotonicNow();
  const over = endings.filter((ending) => ending.over <= now);
  if (over.length === 0) return;
  endings = endings.filter((ending) => ending.over > now);
  for (const ending of over) ending.run();
}

/** Runs with the next common ending after some milliseconds. */
export function atEnding(ms: number, run: () => void): void {
  const now = monotonicNow();
  endings.push({ over: now + ms, run });
  cancel(last);
  last = after(Math.max(...endings.map(({ over }) => over)) + LINGER_MS - now, endWhatIsOver);
}

/** Easing to a pose that is there at once when its time has come. */
export const SUDDENLY = "step-end";

/** What differs while a motion waits and rests. */
const SEEN: { opacity?: number; transform?: string } = {};
const HIDDEN: typeof SEEN = { opacity: 0 };
const AS_MADE: typeof SEEN = { opacity: 1, transform: "none" };

/** What is begun now waits for so long, on top of its own delay. */
let wait = 0;

/** Plays everything that `show` begins some milliseconds later. It is all begun now: one begin costs less than two. */
export function playLater(ms: number, show: () => void): void {
  wait += ms;
  try {
    show();
  } finally {
    wait -= ms;
  }
}

function reel(poses: readonly Keyframe[], timing: Timing, outside: typeof SEEN): Pose[] {
  const { duration, easing } = timing;
  const delay = wait + (timing.delay ?? 0);
  const way = spread(poses, easing).map((pose) => ({ ...pose, offset: (delay + pose.offset * duration) / REEL_MS }));
  const rest: Pose = { ...(way.at(-1) ?? { offset: 0 }), ...outside, easing: SUDDENLY };
  const waits = delay > 0 ? [{ ...rest, ...(timing.inSight && AS_MADE), offset: 0 }] : [];
  return [...waits, ...way, rest, { ...rest, offset: 1 }];
}

function run(el: Element, film: Keyframe[], timing: Timing, ended?: () => void): Animation {
  endWhatIsOver();
  const { pseudoElement, delay = 0, duration } = timing;
  const motion = el.animate(film, { duration: REEL_MS, fill: "forwards", ...(pseudoElement && { pseudoElement }) });
  atEnding(wait + delay + duration, () => {
    motion.cancel();
    ended?.();
  });
  return motion;
}

interface Motion {
  animation: Animation;
  film: readonly Pose[];
}

const moving = new WeakMap<Element, Map<string, Motion>>();

/** What a motion changes: two of one kind would hide each other. */
function kindOf({ offset, computedOffset, easing, composite, ...changed }: Keyframe, pseudoElement?: string): string {
  return `${Object.keys(changed)} ${pseudoElement}`;
}

/**
 * Moves something that stays. Its last pose must look as if nothing moved it. This takes the place of its last
 * motion of the same kind, even one that rests: of two at once, the browser would ask the page for every frame.
 */
export function play(el: Target, poses: readonly Keyframe[], timing: Timing): void {
  if (!el) return;
  const motions = moving.get(el) ?? new Map<string, Motion>();
  const kind = kindOf(poses[0] ?? {}, timing.pseudoElement);
  motions.get(kind)?.animation.cancel();
  const film = reel(poses, timing, SEEN);
  moving.set(el, motions.set(kind, { film, animation: run(el, film, timing) }));
}

/**
 * What a film of a motion that is over shows instead of resting: the loop that it interrupted, which has come `elapsed` ms
 * into a turn when the film begins. A loop that jumps is at once where it would be; one that glides is so from its next pose on.
 */
export function joined(film: readonly Pose[], loop: readonly Pose[], turnMs: number, elapsed: number): Pose[] {
  const way = film.slice(0, -2);
  const over = film.at(-2) ?? { offset: 0 };
  const turns = Array.from({ length: Math.ceil(REEL_MS / turnMs) + 1 }, (_, turn) =>
    loop.map((pose) => ({ ...pose, offset: ((turn + pose.offset) * turnMs - elapsed) / REEL_MS })),
  ).flat();
  const next = turns.findIndex(({ offset }) => offset > over.offset);
  const before = turns[next - 1];
  const joint = before?.easing?.startsWith("step") ? before : { ...over, easing: "ease-in-out" };
  const rest = [{ ...joint, offset: over.offset }, ...turns.slice(next).filter(({ offset }) => offset < 1)];
  // Without a last pose the film would end in what lies below it, and the browser would ask the page for every frame.
  return [...way, ...rest, { ...rest.at(-1), offset: 1 }];
}

const loopPoses = new WeakMap<Animation, Pose[]>();

/** Asked once: the browser works out the page's styles to answer. */
function posesOf(loop: Animation, effect: KeyframeEffect): Pose[] {
  const known = loopPoses.get(loop);
  if (known) return known;
  const poses = effect
    .getKeyframes()
    .map(({ computedOffset, composite, ...pose }) => ({ ...pose, offset: computedOffset }));
  loopPoses.set(loop, poses);
  return poses;
}

/**
 * Lets what a motion interrupts go on within the motion's own film, since another animation would cost frames. Says whether
 * there is such a motion; the loop itself isn't needed then.
 */
export function goOnWith(loop: Animation): boolean {
  const { effect } = loop;
  if (!(effect instanceof KeyframeEffect) || !effect.target) return false;
  const poses = posesOf(loop, effect);
  const motion = moving.get(effect.target)?.get(kindOf(poses[0] ?? {}));
  if (!motion || motion.animation.playState === "idle") return false;
  const { progress, duration } = effect.getComputedTiming();
  const turnMs = Number(duration);
  const film = joined(motion.film, poses, turnMs, Number(progress) * turnMs);
  (motion.animation.effect as KeyframeEffect).setKeyframes(film);
  return true;
}

/** Shows what can't be seen otherwise. */
export const reveal = (el: Target, duration: number): void =>
  play(el, [{ opacity: 1, easing: SUDDENLY }, { opacity: 0 }], { duration });

/** Hides what can be seen otherwise. */
export const hide = (el: Target, duration: number): void =>
  play(el, [{ opacity: 0, easing: SUDDENLY }, { opacity: 1 }], { duration });

/** Plays the one motion of a piece that is seen only then, and takes `whole`, what it is part of, away some time later. */
export function playOnce(piece: HTMLElement, poses: readonly Keyframe[], timing: Timing, whole = piece): void {
  const visible = poses.map((pose) => ({ opacity: 1, ...pose }));
  run(piece, reel(visible, timing, HIDDEN), timing, () => whole.remove());
}
