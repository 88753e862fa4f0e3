import { expect, test } from "vitest";
import { bubblePlace, grow, masksAround } from "./tutorial-layout";

test("leaves only the target free and puts the bubble where there is room", () => {
  const hole = grow({ left: 100, top: 300, width: 80, height: 40 });
  expect(masksAround(hole, 400, 800).map((m) => [m.left, m.top, m.width, m.height])).toEqual([
    [0, 0, 400, 294],
    [0, 346, 400, 454],
    [0, 294, 94, 52],
    [186, 294, 214, 52],
  ]);
  expect(bubblePlace(hole, 400, 800, 100)).toEqual({ left: 94, top: 358 });
  const low = grow({ left: 300, top: 700, width: 80, height: 40 });
  expect(bubblePlace(low, 400, 800, 100)).toEqual({ left: 144, top: 564 });
  const lower = grow({ left: 300, top: 620, width: 80, height: 40 });
  expect(bubblePlace(lower, 400, 800, 100)).toEqual({ left: 144, top: 678 });
  expect(bubblePlace(lower, 400, 800, 140)).toEqual({ left: 144, top: 462 });
});
