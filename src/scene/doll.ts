import "./doll.css";
import { game } from "../core/game";
import { lookUp, remembered } from "../core/lookup";
import { type Hole, html, type Markup, NOTHING, raw } from "../core/markup";
import art from "./art/doll.json";
import { _sfDk, _sfLt, _sfMute, _sfSkin, _ssHex, type Palette, withLines } from "./colours";
import { _ssLook } from "./look";
import { _ssPix, type Point, SCENE_SCALE } from "./pix";

/** Page pixels to a pixel of the character. Its tools are drawn as large as the scene. */
export const SF_K = 2;
/** The shoulder, about which the arms turn, in page pixels from the character's corner. */
export const SF_SH = { x: 23, y: 17 } as const;
/** Degrees of the hammer's arm at rest, of the hammer in its hand, and of the arm before the blow. */
export const SF_FORGE = { rest: 35, tilt: 10, up: -55 } as const;
/** Where the arm with axe or pick is before the blow, in degrees. */
export const WIND_UP = -160;

interface Piece extends Point {
  rows: readonly string[];
}
interface Held extends Piece {
  head: Point;
  hit?: Point;
  tip?: Point;
}
/** The tools in the hand, and where they are on the character, in page pixels. */
export const HELD: Readonly<Record<string, { rest: Held; swing: Held | null }>> = art.tools;
export const HANDS = { swing: art.arms.harm2.hand, rod: art.arms.ready.hand, pan: art.arms.hold.hand };
type Arm = keyof typeof art.arms;

// ---- colours

/** How much light the lines inside the character keep. */
const INNER_LIGHT = 0.55;

export function _sfPal({ hair, skin, top, pants, boots }: ReturnType<typeof _ssLook>): Palette {
  const [H, R, P, B] = [_sfMute(hair, 0.15), _sfMute(top, 0.3), _sfMute(pants, 0.3), _sfMute(boots, 0.2)];
  const sleeve = { U: R, u: _sfDk(R, 0.7) };
  const face = {
    s: _sfSkin(skin, 0.8),
    x: _sfSkin(skin, 0.6, true),
    n: _sfLt(skin, 0.25),
    m: _sfSkin(skin, 0.62, true),
  };
  const colours = {
    ...{ H, h: _sfDk(H, 0.7), G: _sfLt(H, 0.3) },
    ...{ S: skin, ...face, e: "#1c1218", K: skin, k: face.s },
    ...{ R, r: sleeve.u, q: _sfLt(R, 0.22), ...sleeve },
    ...{ P, p: _sfDk(P, 0.72), B, b: _sfDk(B, 0.68), W: _sfLt(B, 0.25) },
  };
  return withLines(colours, INNER_LIGHT);
}

/** The hammer's colours, and those of a tool that nobody knows. */
const PLAIN: readonly string[] = ["#dfe3ea", "#8d939e", "#555a64", "#b8824e", "#8a5a30", "#5a381c"];
const PLAIN_ROD: readonly string[] = ["#c8ccd4", "#7a808c", "#4a4e58", "#a87a4e", "#7c5430", "#4e3218"];

const toolOf = (skill: string): string | undefined => lookUp(game.tools, skill) ?? undefined;

/** The colours of the tool that the player wears for a skill, and what colour it shines in, if it does. */
function _ssCharTool(skill: string): { pal: Palette; glow: string | null } {
  const own = lookUp<readonly string[]>(art.toolColours, toolOf(skill) ?? "");
  const [A, a, z, W, w, v, glow] = own ?? (skill === "fishing" ? PLAIN_ROD : PLAIN);
  const pal = { A, a, z, W, w, v, O: "#1f1714" } as Palette;
  return { pal, glow: glow ? _ssHex(glow).join(",") : null };
}

// ---- drawings

const placed = ({ rows, x, y }: Piece, pal: Palette, scale: number): Markup =>
  raw(_ssPix({ pal, rows }, scale).replace("<svg ", `<svg style="left:${x}px;top:${y}px" `));

/** A faint trail of the tool's head on a circle about the shoulder, brighter towards the blow. Angles in radians. */
function _sfArc(radius: number, from: number, to: number): Markup {
  const STEPS = 48;
  const SHADES = 12;
  const taken = new Set<string>();
  const paths = new Map<string, string>();
  for (let i = 0; i <= STEPS; i++) {
    const angle = from + ((to - from) * i) / STEPS;
    const light = 0.08 + (0.36 * Math.round((i * SHADES) / STEPS)) / SHADES;
    for (const [r, strength] of [[radius, 1] as const, [radius - SF_K, 0.55] as const]) {
      const x = Math.round((SF_SH.x + r * Math.cos(angle)) / SF_K);
      const y = Math.round((SF_SH.y + r * Math.sin(angle)) / SF_K);
      const place = `M${x} ${y}`;
      if (taken.has(place)) continue;
      taken.add(place);
      const opacity = (light * strength).toFixed(3);
      paths.set(opacity, `${paths.get(opacity) ?? ""}${place}h1v1h-1z`);
    }
  }
  const content = [...paths].map(([opacity, d]) => `<path fill-opacity="${opacity}" d="${d}"/>`).join("");
  const size = `width="${SF_K}" height="${SF_K}" viewBox="0 0 1 1"`;
  return raw(`<svg ${size} fill="#fff6e0" shape-rendering="crispEdges">${content}</svg>`);
}

const DEGREE = Math.PI / 180;

/** A part of the character that turns about a point of it. */
const turning = (name: string, about: Point, degrees: number, content: Hole, style = ""): Markup =>
  html`<i class="${name}" style="transform-origin:${about.x}px ${about.y}px;rotate:${degrees}deg;${style}">${content}</i>`;

/** The trail of a blow that is turned by so many degrees. */
const trail = remembered(([skill, degrees]: readonly [skill: string, degrees: number]): Markup => {
  const head = lookUp(HELD, skill)?.swing?.head;
  if (!head) return NOTHING;
  const [x, y] = [head.x - SF_SH.x, head.y - SF_SH.y];
  const resting = Math.atan2(y, x);
  const from = resting + (skill === "smithing" ? SF_FORGE.up : WIND_UP) * DEGREE;
  return html`<i class="ss-arc">${_sfArc(Math.hypot(x, y), from, resting + degrees * DEGREE)}</i>`;
});

/** What is drawn of the character for a skill, with the look and the tool of this moment. */
function compose(skill: string): Markup {
  const look = _ssLook();
  const pal = _sfPal(look);
  const { pal: toolPal, glow } = _ssCharTool(skill);
  const arm = (name: Arm): Markup => placed(art.arms[name][look.sex], pal, SF_K);
  const tool = (piece: Held): Markup => placed(piece, toolPal, SCENE_SCALE);
  const layer = (name: string, content: Hole, rest = 0): Markup => turning(name, SF_SH, rest, content);
  const armed = (name: string, content: Hole, rest = 0): Markup =>
    glow ? turning(`${name} ss-glow`, SF_SH, rest, content, `--ss-glow:${glow}`) : layer(name, content, rest);
  const body = html`<div class="ss-body"><i>${raw(_ssPix({ pal, rows: art.bodies[look.sex] }, SF_K))}</i></div>`;
  if (skill === "thieving") return html`${body}${layer("ss-ar", arm("hang"))}${layer("ss-as", arm("reach"))}`;
  if (skill === "cooking") return html`${body}${layer("ss-ar", arm("hold"))}`;
  const held = lookUp(HELD, skill);
  if (!held) return body;
  const { rest, swing } = held;
  if (!swing) return html`${body}${armed("ss-ar", [tool(rest), arm("ready")])}`;
  const inHand = (name: string, piece: Held, tilt = 0): Markup => turning(name, HANDS.swing, tilt, tool(piece));
  const lowered = skill === "smithing";
  return html`${body}${armed(
    "ss-ar",
    [lowered ? inHand("", rest, SF_FORGE.tilt) : tool(rest), arm("harm2")],
    lowered ? SF_FORGE.rest : 0,
  )}${armed("ss-as", [inHand("ss-ax0", rest), inHand("ss-ax1", swing), arm("harm2")])}`;
}

const composed = new Map<string, Markup>();

/** Drawn once for every look and tool: a scene is drawn at each completion. */
function _sfChar(skill: string): Markup {
  const key = [skill, ...Object.values(_ssLook()), toolOf(skill)].join("|");
  let drawn = composed.get(key);
  if (!drawn) {
    drawn = compose(skill);
    composed.set(key, drawn);
  }
  return drawn;
}

/** The player's character at the work of a skill; `style` puts it in its place, `degrees` is how far its blow is turned. */
export const _ssCharHtml = (skill: string, style: string, degrees = 0): Markup =>
  html`<div class="ss-char" data-sk="${skill}" data-deg="${degrees}" style="${style}">${_sfChar(skill)}${trail([skill, degrees])}</div>`;
