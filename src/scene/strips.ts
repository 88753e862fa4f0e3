import "./strips.css";
import { playOnce } from "./film";
import { _fxEl, moved } from "./fx";

/**
 * Plays a strip of four frames once. The class gives the strip and the size of one frame.
 */
export function _ssPlay(
  layer: Element,
  cls: string,
  frameWidth: number,
  x: number,
  y: number,
  delay: number,
  frameMs: number,
): void {
  const frame = document.createElement("i");
  frame.className = `ss-strip ${cls}`;
  frame.style.left = `${x}px`;
  frame.style.top = `${y}px`;
  const strip = frame.appendChild(document.createElement("i"));
  layer.append(frame);
  const duration = 3 * frameMs;
  const poses = [{ transform: moved(0, 0) }, { transform: moved(-3 * frameWidth, 0) }];
  playOnce(strip, poses, { duration, delay, easing: "steps(3)" }, frame);
}

const FALL_STEPS = 8;

/** Throws a drop or a pebble: pixels, milliseconds, and pixels a millisecond; `g` pulls it down. */
export function _ssDrop(
  layer: Element,
  x: number,
  y: number,
  vx: number,
  vy: number,
  g: number,
  delay: number,
  duration: number,
  color: string,
): void {
  const poses = Array.from({ length: FALL_STEPS + 1 }, (_, i) => {
    const t = (i / FALL_STEPS) * duration;
    return { transform: moved(x + vx * t, y + vy * t + (g * t * t) / 2), opacity: 1 };
  });
  playOnce(_fxEl(layer, 0, 0, 3, 3, color, "opacity:0"), poses, { duration, delay });
}
