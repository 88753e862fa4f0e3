export interface Box {
  left: number;
  top: number;
  width: number;
  height: number;
}

const HOLE_ROOM = 6;
const BUBBLE_WIDTH = 248;
/** A bubble of two lines needs so much below the hole, and above it. */
const ROOM_BELOW = 120;
const ROOM_ABOVE = 130;
const GAP = 12;

const box = (left: number, top: number, width: number, height: number): Box => ({
  left,
  top,
  width: Math.max(0, width),
  height: Math.max(0, height),
});

/** The target with some room around it. */
export const grow = (target: Box, by = HOLE_ROOM): Box =>
  box(target.left - by, target.top - by, target.width + 2 * by, target.height + 2 * by);

/** The four dark areas that leave only the hole free: above, below, left and right of it. */
export function masksAround(hole: Box, width: number, height: number): [Box, Box, Box, Box] {
  const bottom = hole.top + hole.height;
  const right = hole.left + hole.width;
  return [
    box(0, 0, width, hole.top),
    box(0, bottom, width, height - bottom),
    box(0, hole.top, hole.left, hole.height),
    box(right, hole.top, width - right, hole.height),
  ];
}

/** The bubble, `high` as its text makes it, stands below the hole, or above it where there is no room. */
export const bubblePlace = (hole: Box, width: number, height: number, high: number): { left: number; top: number } => {
  const below = hole.top + hole.height;
  return {
    left: Math.min(Math.max(8, hole.left), width - BUBBLE_WIDTH - 8),
    top:
      below + Math.max(ROOM_BELOW, high + GAP) < height
        ? below + GAP
        : Math.max(8, hole.top - Math.max(ROOM_ABOVE, high + GAP)),
  };
};
