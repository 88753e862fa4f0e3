import { beforeEach, expect, test } from "vitest";
import { THIEVING } from "../content/thieving";
import { newPlayer, work } from "../core/fake-player";
import { getRarityByTier } from "../core/rarity";
import { _ssStolen } from "./particles";

beforeEach(() => void newPlayer());

test("a theft shows the two things that are stolen least often, the better one first", () => {
  const stall = THIEVING.stalls.find(({ name }) => name === "Village Market");
  const drops = [...(stall?.drops ?? [])].sort((a, b) => b.c - a.c);
  const [often = "", rare = ""] = [drops[0]?.item, drops.at(-1)?.item];
  if (!stall) throw new Error("no such stall");
  work({ ...stall, skill: "thieving", type: "stall" });
  const tier = (n: number) => ({ [n]: { qty: 1, rarity: getRarityByTier(n) } });
  const shown = _ssStolen({ "not on the stall": 3, [often]: 1, [rare]: { ...tier(1), ...tier(4) } });
  expect(shown.map(({ name, tier }) => [name, tier])).toEqual([
    [rare, 4],
    [often, 0],
  ]);
});
