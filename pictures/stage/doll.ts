import { strip } from "../sprites";
import { ARMS, type Arm, BODIES } from "./bodies";
import { HELD, toolColours } from "./held-tools";
import { added, middleOf, outlined, type Pose, painted, posed, type Rows, SHOULDER } from "./layers";

/* Puts the player's character together, but for its colours, which the player chooses. */

/** Pixels of the character's frame, and where the body begins in it. */
const FRAME = { width: 24, height: 27, left: 6, top: 1 };
/** Page pixels to a pixel of the body, and to one of a tool. */
const BODY_SCALE = 2;
const TOOL_SCALE = 3;
/** Arms and their outlines reach over the frame's edge. */
const MARGIN = 6;

interface Point {
  x: number;
  y: number;
}
/** Rows and where their corner lies on the character, in page pixels. */
interface Piece {
  x: number;
  y: number;
  rows: Rows;
}

const armAt = (pose: Pose): Point => ({ x: 3 + SHOULDER[pose][0], y: 8 + SHOULDER[pose][1] });

function armPiece(arm: Arm, pose: Pose, sex: "m" | "f"): Piece {
  const { x, y } = armAt(pose);
  const body = { rows: posed(BODIES[sex], pose), x: FRAME.left, y: FRAME.top + MARGIN };
  const rows = added(FRAME.width + MARGIN, FRAME.height + 2 * MARGIN, [body], { rows: ARMS[arm], x, y: y + MARGIN });
  const filled = rows.flatMap((row, at) => (/[^.]/.test(row) ? [at] : []));
  const [first = 0, last = 0] = [filled[0], filled.at(-1)];
  return { x: 0, y: (first - MARGIN) * BODY_SCALE, rows: rows.slice(first, last + 1) };
}

const handOf = (arm: Arm): Point => {
  const [x, y] = middleOf(ARMS[arm], "Kk");
  const from = armAt("idle");
  return { x: (x + from.x) * BODY_SCALE, y: (y + from.y) * BODY_SCALE };
};

/** The drawn fingers only say where the hand is, and its arm covers them. */
const withoutFingers = (rows: Rows): Rows => rows.map((row) => row.replace(/S/g, "W").replace(/s/g, "w"));

interface HeldPiece extends Piece {
  /** In page pixels of the character: where it strikes, where its line hangs, the middle of its head. */
  hit?: Point;
  tip?: Point;
  head: Point;
}

function heldPiece(skill: string, which: "rest" | "swing", arm: Arm): HeldPiece | null {
  const frame = HELD[skill]?.[which];
  if (!frame) return null;
  const [gripX, gripY] = middleOf(frame.rows, "Ss");
  const hand = handOf(arm);
  const x = Math.round(hand.x - TOOL_SCALE * gripX);
  const y = Math.round(hand.y - TOOL_SCALE * gripY);
  const onCharacter = ([u, v]: readonly [number, number]): Point => ({ x: x + TOOL_SCALE * u, y: y + TOOL_SCALE * v });
  const marked = (point: readonly [number, number] | undefined, name: string): Partial<HeldPiece> => {
    if (!point) return {};
    if (!"Aaz".includes(frame.rows[point[1]]?.[point[0]] ?? "."))
      throw new Error(`the ${name} of ${skill} lies beside the tool`);
    return { [name]: onCharacter([point[0] + 0.5, point[1] + 0.5]) };
  };
  return {
    x,
    y,
    rows: outlined(withoutFingers(frame.rows), frame.thin ? "z" : "O", frame.thin),
    head: onCharacter(middleOf(frame.rows, "Aaz")),
    ...marked(frame.hit, "hit"),
    ...marked(frame.tip, "tip"),
  };
}

const POSES = ["idle", "breath", "back", "fwd"] as const;

const bodySheet = (sex: "m" | "f"): Rows =>
  strip(
    POSES.map((pose) =>
      painted(FRAME.width, FRAME.height, [{ rows: posed(BODIES[sex], pose), x: FRAME.left, y: FRAME.top }]),
    ),
  );

const forBoth = <T>(make: (sex: "m" | "f") => T): Record<"m" | "f", T> => ({ m: make("m"), f: make("f") });
const armOf = (arm: Arm, pose: Pose = "idle") => ({ hand: handOf(arm), ...forBoth((sex) => armPiece(arm, pose, sex)) });

export const doll = () => ({
  bodies: forBoth(bodySheet),
  arms: {
    harm2: armOf("harm2"),
    ready: armOf("ready"),
    hold: armOf("hold"),
    hang: armOf("hang"),
    reach: armOf("reach", "fwd"),
  },
  tools: Object.fromEntries(
    Object.keys(HELD).map((skill) => {
      const arm = skill === "fishing" ? "ready" : "harm2";
      return [skill, { rest: heldPiece(skill, "rest", arm), swing: heldPiece(skill, "swing", arm) }];
    }),
  ),
  toolColours: toolColours(),
});
