import { SF_FORGE, WIND_UP } from "./doll";
import { hide, play, reveal, SUDDENLY, type Target } from "./film";

/* How the character moves when an action is completed. When a motion is over, everything is as it was before. */

/** What holds from a moment on, in milliseconds, and the easing of the way to it. */
type Step = readonly [at: number, value: number, easing?: string | undefined];
type Property = "opacity" | "rotate" | "translate";

const asCss = { opacity: String, rotate: (turn: number) => `${turn}deg`, translate: (left: number) => `${left}px` };

function change(part: Target, ms: number, property: Property, steps: readonly Step[], always?: string): void {
  const poses = steps.map(([at, value], i) => ({
    offset: at / ms,
    easing: always ?? steps[i + 1]?.[2] ?? "linear",
    [property]: asCss[property](value),
  }));
  play(part, poses, { duration: ms });
}

/** Frames of the body's drawing, which lie side by side. */
const FRAME = { idle: 0, back: 2, fwd: 3 } as const;
const FRAME_PX = 48;

export const lean = (
  body: Element,
  ms: number,
  frames: readonly (readonly [at: number, frame: keyof typeof FRAME])[],
): void =>
  change(
    body,
    ms,
    "translate",
    [...frames, [ms, "idle"] as const].map(([at, frame]) => [at, -FRAME_PX * FRAME[frame]]),
    SUDDENLY,
  );

export const bodyOf = (character: Element): Element | null => character.querySelector(".ss-body > i");

/** A tool is drawn at rest and in the blow. The two turn together in the hand and change places on the way. */
interface Blow {
  body: Parameters<typeof lean>[2];
  arm: readonly Step[];
  /** The turn of the tool at rest; the other is a quarter turn behind. */
  tool: readonly Step[];
  resting: readonly Step[];
  striking: readonly Step[];
  trail: readonly Step[];
}

const BLOW_MS = 600;
const SOFT = "ease-in-out";

// biome-ignore format: one moment a line
const swing = (degrees: number): Blow => ({
  body: [[0, "back"], [200, "fwd"], [420, "idle"]],
  arm: [
    [0, 0],
    [150, WIND_UP, "cubic-bezier(.45,0,.4,1)"],
    [260, degrees, "cubic-bezier(.6,0,1,.6)"],
    [320, degrees],
    [580, 0, SOFT],
    [600, 0],
  ],
  tool: [[0, 0], [130, 90, SOFT], [320, 90], [580, 0, SOFT], [600, 0]],
  resting: [[0, 1], [90, 1], [90, 0], [410, 0], [410, 1], [600, 1]],
  striking: [[0, 0], [40, 0], [90, 1], [410, 1], [490, 0], [600, 0]],
  trail: [[0, 0], [150, 0], [240, 1], [330, 0], [600, 0]],
});

const { rest, tilt, up } = SF_FORGE;
// biome-ignore format: one moment a line
const hammering = (degrees: number): Blow => ({
  body: [[0, "idle"], [60, "back"], [240, "fwd"], [400, "idle"]],
  arm: [
    [0, rest],
    [170, up, "cubic-bezier(.3,.6,.4,1)"],
    [260, degrees, "cubic-bezier(.7,0,1,.7)"],
    [290, degrees - 5, "ease-out"],
    [320, degrees, "ease-in"],
    [570, rest, SOFT],
    [600, rest],
  ],
  tool: [[0, tilt], [150, 0, "ease-out"], [175, 0], [245, 90, "ease-in"], [330, 90], [570, tilt, SOFT], [600, tilt]],
  resting: [[0, 1], [210, 1], [210, 0], [400, 0], [400, 1], [600, 1]],
  striking: [[0, 0], [210, 0], [210, 1], [400, 1], [400, 0], [600, 0]],
  trail: [[0, 0], [190, 0], [255, 1], [330, 0], [600, 0]],
});

/** Strikes with the tool in the hand; it meets its mark after 260 ms. */
export function _ssCharSwing(character: HTMLElement, degrees: number): void {
  const body = bodyOf(character);
  const striking = character.querySelector(".ss-as");
  const tools = ["ss-ax0", "ss-ax1"].map((name) => striking?.getElementsByClassName(name)[0]);
  if (!body || !striking || !tools[0] || !tools[1]) return;
  const blow = character.dataset.sk === "smithing" ? hammering(degrees) : swing(degrees);
  lean(body, BLOW_MS, blow.body);
  hide(character.querySelector(".ss-ar"), BLOW_MS);
  reveal(striking, BLOW_MS);
  change(striking, BLOW_MS, "rotate", blow.arm);
  for (const [i, tool] of tools.entries()) {
    if (!tool) continue;
    change(
      tool,
      BLOW_MS,
      "rotate",
      blow.tool.map(([at, turn, easing]) => [at, turn - 90 * i, easing]),
    );
    change(tool, BLOW_MS, "opacity", i === 0 ? blow.resting : blow.striking);
  }
  const trail = character.querySelector(".ss-arc");
  change(trail, BLOW_MS, "opacity", blow.trail);
}

/** Tosses what is in the pan. */
export function _ssCharToss(stage: Element): void {
  const [MS, up] = [420, "ease-in"];
  const toss = (part: string, low: string, high: string): void => {
    const poses = [
      { transform: "none" },
      { offset: 70 / MS, transform: low, easing: up },
      { offset: 150 / MS, transform: high, easing: "ease-out" },
      { transform: "none" },
    ];
    play(stage.querySelector(part), poses, { duration: MS });
  };
  toss(".ss-char .ss-ar", "rotate(4deg)", "rotate(-10deg)");
  toss(".ss-pan", "translateY(1px) rotate(3deg)", "translateY(-4px) rotate(-9deg)");
}

/** Reaches into a pocket, or starts back when caught. */
export function _ssCharReach(character: Element, caught: boolean): void {
  const body = bodyOf(character);
  const hanging = character.querySelector(".ss-ar");
  const reaching = character.querySelector(".ss-as");
  if (!body || !hanging || !reaching) return;
  const ms = caught ? 520 : 420;
  lean(body, ms, [
    [0, caught ? "back" : "fwd"],
    [0.7 * ms, "idle"],
  ]);
  if (caught) return;
  const show = (from: number): Step[] => [
    [0, from],
    [0.75 * ms, 1 - from],
    [ms, 1 - from],
  ];
  change(hanging, ms, "opacity", show(0), SUDDENLY);
  change(reaching, ms, "opacity", show(1), SUDDENLY);
}
