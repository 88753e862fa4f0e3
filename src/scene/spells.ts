/*
 * Plays a magic attack: an orb flies to the target, leaves a trail of sparks, and at its arrival
 * knocks the target and bursts into a flash, a ring and rising embers. The colours are looked up
 * once at the start and the delayed callbacks keep them, so a change of spell during the flight
 * doesn't recolour the burst. One duration times the flight, the trail and the moment of the
 * burst; change it in one place or they fall out of step.
 */
import { html } from "../core/markup";
import { sharedRandom } from "../core/random";
import { type SpellElement, spellElement } from "../gear/spell-element";
import { IMPACT_MS } from "./attacks";
import { playLater, playOnce, type Target } from "./film";
import { _fxBit, _fxEl, _fxKnock, along, flight, LIGHT, moved, type Path, within } from "./fx";

interface MagicColor {
  /**
   * A complete CSS colour, unlike the glow, which is kept in parts because the spell needs it at
   * several opacities.
   */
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
const _getMagicColor = (): MagicColor => MAGIC_COLORS[spellElement()];

/**
 * Must be more than one: the sparks are spread by k / (MOTES - 1), here k / 9, which runs from 0
 * to 1 over the whole path.
 */
const MOTES = 10;
const EMBERS = 7;
const BOLT = html`<div><i class="fx-tail"></i><i class="fx-orb"></i></div>`;

/** An orb in the colours of the player's spell, which flies in from the lower left and bursts over the target. */
export function _spawnMagicOrb(arena: Element, cx: number, cy: number, knockEl?: Target): void {
  const { core, glow, ring, spark } = _getMagicColor();
  // Without an argument this is the element's own strength: for soul, rgb(74,222,128,0.8).
  const shine = (opacity = glow[1]): string => `rgb(${glow[0]},${opacity})`;
  const duration = IMPACT_MS.magic;
  const path: Path = { from: [cx - 210, cy + 76], to: [cx, cy], lift: 30 };
  const dot = `border-radius:50%;box-shadow:0 0 4px 1px ${shine(0.6)}`;

  // Custom properties carry the colours, so the same markup serves each element.
  const colours = `--core:${core};--glow:${shine()};--halo:${shine(0.55)};--haze:${shine(0.35)};--none:${shine(0)}`;
  const bolt = _fxBit(arena, 0, 0, BOLT, colours);
  const poses = flight(path, 24, (t) => 0.85 + 0.25 * t);
  playOnce(bolt, poses, { duration });
  for (let k = 0; k < MOTES; k++) {
    const { x, y } = along(path, k / (MOTES - 1));
    const fading = [
      { transform: "scale(1)", opacity: 0.8 },
      { transform: `${moved(within(4), -8 - sharedRandom() * 8)} scale(.3)`, opacity: 0 },
    ];
    // Spark 0 lies at the start and lights after a tenth of the flight; spark 9 lies on the target
    // and lights as the orb bursts. Each is created only when its turn comes, so none shows early.
    playLater(((k + 1) * duration) / MOTES, () =>
      playOnce(_fxEl(arena, x, y, 4, 4, spark, dot), fading, { duration: 360, easing: "ease-out" }),
    );
  }

  playLater(duration, () => {
    _fxKnock(knockEl, 3);
    const light = `radial-gradient(#fff,${core} 30%,${shine(0)} 72%)`;
    const bloom = [
      { transform: "scale(.6)", opacity: 1 },
      { transform: "scale(1.6)", opacity: 0.7, offset: 0.4 },
      { transform: "scale(2.4)", opacity: 0 },
    ];
    playOnce(_fxEl(arena, cx, cy, 22, 22, light, LIGHT), bloom, { duration: 260, easing: "ease-out" });
    const outline = `border-radius:50%;border:2px solid ${ring};box-shadow:0 0 6px ${shine(0.5)}`;
    const wave = [
      { transform: "scale(.2)", opacity: 0.8 },
      { transform: "scale(1.7)", opacity: 0 },
    ];
    playOnce(_fxEl(arena, cx, cy, 24, 24, "none", outline), wave, {
      duration: 420,
      easing: "cubic-bezier(.1,.7,.3,1)",
    });
    for (let i = 0; i < EMBERS; i++) {
      // Seven embers stand about 0.9 radians apart; the random turn of at most half a radian
      // breaks the regular circle without letting one overtake the next.
      const angle = (i / EMBERS) * 2 * Math.PI + sharedRandom() * 0.5;
      const distance = 8 + sharedRandom() * 12;
      const [x, y] = [cx + Math.cos(angle) * distance, cy + Math.sin(angle) * distance];
      const rising = [
        { transform: "scale(1)", opacity: 0.9 },
        { transform: `${moved(within(5), -14)} scale(.85)`, opacity: 0.6 },
        { transform: `${moved(within(8), -30)} scale(.3)`, opacity: 0 },
      ];
      // Unequal durations keep the embers from going out all at once.
      playOnce(_fxEl(arena, x, y, 3, 3, spark, dot), rising, {
        duration: 620 + sharedRandom() * 200,
        easing: "ease-out",
      });
    }
  });
}
