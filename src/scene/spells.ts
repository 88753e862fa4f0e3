import { html, type Markup } from "../core/markup";
import { sharedRandom } from "../core/random";
import { type SpellElement, spellElement } from "../gear/spell-element";
import { IMPACT_MS } from "./attacks";
import { playLater, playOnce, type Target } from "./film";
import { _fxBit, _fxEl, _fxKnock, along, DEGREE, flight, moved, type Path, within } from "./fx";

interface MagicColor {
  core: string;
  /** As "r,g,b", with how opaque it is. */
  glow: readonly [rgb: string, opacity: number];
  ring: string;
  spark: string;
}

// biome-ignore format: a table
const MAGIC_COLORS: Readonly<Record<SpellElement, MagicColor>> = {
  soul: { core: "rgb(134,239,172,.9)", glow: ["74,222,128", 0.8], ring: "rgb(74,222,128,.55)", spark: "#86efac" },
  fire: { core: "rgb(252,165,100,.9)", glow: ["239,68,68", 0.8], ring: "rgb(220,38,38,.55)", spark: "#fca5a5" },
  ice: { core: "rgb(186,230,255,.9)", glow: ["96,165,250", 0.8], ring: "rgb(59,130,246,.55)", spark: "#bae6fd" },
  lightning: { core: "rgb(254,240,138,.95)", glow: ["250,204,21", 0.85], ring: "rgb(234,179,8,.55)", spark: "#fde047" },
  void: { core: "rgb(233,213,255,.9)", glow: ["167,139,250", 0.8], ring: "rgb(124,58,237,.55)", spark: "#c4b5fd" },
};

/** The colours of the spell in the ammo slot. */
export const _getMagicColor = (): MagicColor => MAGIC_COLORS[spellElement()];

// ---- what flies out of a burst

const FLAME = html`<svg viewBox="0 0 10 14"><path d="M5 0c1 4 5 5 5 9a5 5 0 0 1-10 0c0-3 3-4 5-9z" fill="currentColor"/><path d="M5 6c.5 2 2.5 2.5 2.5 4.5a2.5 2.5 0 0 1-5 0c0-1.5 2-2.5 2.5-4.5z" fill="#fff3c4"/></svg>`;
const SHARD = html`<svg viewBox="0 0 16 6"><path d="M0 3 5 0l11 3-11 3z" fill="currentColor"/><path d="M0 3 5 0l11 3z" fill="#fff"/></svg>`;
const FORK = html`<svg viewBox="0 0 34 12" fill="none" stroke-linejoin="bevel"><path d="M0 6 9 2l3 6 10-5 2 6 10-4" stroke="currentColor" stroke-width="3"/><path d="M0 6 9 2l3 6 10-5 2 6 10-4" stroke="#fff"/></svg>`;
const WISP = html`<svg viewBox="0 0 10 16"><path d="M5 0a5 5 0 0 1 5 5c0 5-4 5-3 11C3 13 0 10 0 5a5 5 0 0 1 5-5z" fill="currentColor" opacity=".75"/><circle cx="4" cy="5" r="2" fill="#fff"/></svg>`;
const RIFT = html`<svg viewBox="0 0 14 6"><path d="M0 3C4 0 10 0 14 3 10 6 4 6 0 3z" fill="currentColor"/><path d="M3 3h8" stroke="#2e1065" stroke-width="1.5"/></svg>`;

interface Piece {
  picture: Markup;
  size: readonly [w: number, h: number];
  color: string;
  ms: number;
  easing: string;
  /** How it flies from the middle; the angle goes round, `reach` differs from piece to piece. */
  poses(angle: number, reach: number): Keyframe[];
}

const turned = (angle: number): string => ` rotate(${(angle / DEGREE).toFixed()}deg)`;
const out = (angle: number, reach: number): string => moved(Math.cos(angle) * reach, Math.sin(angle) * reach);

/** Fire rises, ice flies apart, lightning flickers, souls go to the player, and the void draws in. */
const BURSTS: Readonly<Record<SpellElement, Piece>> = {
  fire: {
    picture: FLAME,
    size: [10, 14],
    color: "#f97316",
    ms: 560,
    easing: "ease-out",
    poses: (angle, reach) => {
      const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.7];
      return [
        { transform: `${moved(x * 0.3, y * 0.3)} scale(.5)`, opacity: 1 },
        { transform: `${moved(x, y - 10)} scale(1.1)`, opacity: 0.95 },
        { transform: `${moved(x + within(6), y - 36)} scale(.2)`, opacity: 0 },
      ];
    },
  },
  ice: {
    picture: SHARD,
    size: [16, 6],
    color: "#60a5fa",
    ms: 460,
    easing: "cubic-bezier(.1,.8,.4,1)",
    poses: (angle, reach) => [
      { transform: `${out(angle, 4)}${turned(angle)} scale(.6)`, opacity: 1 },
      { transform: `${out(angle, reach * 1.5)}${turned(angle)} scale(1.1)`, opacity: 1 },
      { transform: `${out(angle, reach * 1.8)}${turned(angle)} scale(.7)`, opacity: 0 },
    ],
  },
  lightning: {
    picture: FORK,
    size: [34, 12],
    color: "#facc15",
    ms: 300,
    easing: "linear",
    poses: (angle, reach) =>
      [1, 0.4, 1, 0.5, 0.9, 0].map((opacity, i) => ({
        transform: `${out(angle, reach)}${turned(angle)} scale(${i % 2 ? "1,1" : "1.15,-1.15"})`,
        opacity,
        easing: "step-end",
      })),
  },
  soul: {
    picture: WISP,
    size: [10, 16],
    color: "#4ade80",
    ms: 720,
    easing: "ease-in",
    poses: (angle, reach) => [
      { transform: `${out(angle, 4)} scale(.4)`, opacity: 0.9 },
      { transform: `${out(angle, reach * 1.2)} scale(1)`, opacity: 1, offset: 0.35 },
      { transform: `${moved(-90 + within(12), 44 + within(8))} rotate(70deg) scale(.4)`, opacity: 0 },
    ],
  },
  void: {
    picture: RIFT,
    size: [14, 6],
    color: "#8b5cf6",
    ms: 440,
    easing: "linear",
    poses: (angle, reach) => [
      { transform: `${out(angle, reach * 2)}${turned(angle + 1.2)} scale(.6)`, opacity: 0.4 },
      { transform: `${out(angle + 0.5, reach * 1.7)}${turned(angle + 1.6)} scale(1.2)`, opacity: 1, offset: 0.3 },
      { transform: `${out(angle + 1.8, 2)}${turned(angle + 3)} scale(.3)`, opacity: 0 },
    ],
  },
};

const PIECES = 7;

function burst(arena: Element, cx: number, cy: number): void {
  const { picture, size, color, ms, easing, poses } = BURSTS[spellElement()];
  const [width, height] = size;
  for (let i = 0; i < PIECES; i++) {
    const angle = (i / PIECES) * 2 * Math.PI + sharedRandom() * 0.5;
    const piece = _fxBit(arena, cx, cy, picture, `width:${width}px;height:${height}px;color:${color}`);
    const duration = ms * (0.85 + sharedRandom() * 0.3);
    playOnce(piece, poses(angle, 14 + sharedRandom() * 10), { duration, easing });
  }
}

// ---- the orb

const MOTES = 10;
const BOLT = html`<div><i class="fx-tail"></i><i class="fx-orb"></i></div>`;

/** An orb in the colours of the player's spell, which flies in from the lower left and bursts over the target. */
export function _spawnMagicOrb(arena: Element, cx: number, cy: number, knockEl?: Target): void {
  const { core, glow, ring, spark } = _getMagicColor();
  const shine = (opacity = glow[1]): string => `rgb(${glow[0]},${opacity})`;
  const duration = IMPACT_MS.magic;
  const path: Path = { from: [cx - 210, cy + 76], to: [cx, cy], lift: 30 };

  const colours = `--core:${core};--glow:${shine()};--haze:${shine(0.35)};--none:${shine(0)}`;
  const bolt = _fxBit(arena, 0, 0, BOLT, colours);
  const poses = flight(path, 24, (t) => 0.85 + 0.25 * t);
  playOnce(bolt, poses, { duration });
  const mote = `border-radius:50%;box-shadow:0 0 4px 1px ${shine(0.6)};opacity:0`;
  for (let k = 0; k < MOTES; k++) {
    const { x, y } = along(path, k / (MOTES - 1));
    const fading = [
      { transform: "scale(1)", opacity: 0.8 },
      { transform: `${moved(within(4), -8 - sharedRandom() * 8)} scale(.3)`, opacity: 0 },
    ];
    playOnce(_fxEl(arena, x, y, 4, 4, spark, mote), fading, {
      duration: 360,
      delay: ((k + 1) * duration) / MOTES,
      easing: "ease-out",
    });
  }

  playLater(duration, () => {
    _fxKnock(knockEl, 3);
    const light = `radial-gradient(closest-side,#fff,${core} 30%,${shine(0.5)} 60%,${shine(0)})`;
    const bloom = [
      { transform: "scale(.6)", opacity: 1 },
      { transform: "scale(1.6)", opacity: 0.8, offset: 0.4 },
      { transform: "scale(2.4)", opacity: 0 },
    ];
    playOnce(_fxEl(arena, cx, cy, 26, 26, light), bloom, { duration: 260, easing: "ease-out" });
    const outline = `border-radius:50%;border:2px solid ${spark};box-shadow:0 0 6px 1px ${ring}`;
    const wave = [
      { transform: "scale(.2)", opacity: 0.9 },
      { transform: "scale(2.2)", opacity: 0 },
    ];
    playOnce(_fxEl(arena, cx, cy, 24, 24, "none", outline), wave, {
      duration: 420,
      easing: "cubic-bezier(.1,.7,.3,1)",
    });
    burst(arena, cx, cy);
  });
}
