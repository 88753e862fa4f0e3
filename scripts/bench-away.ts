/** How long the game takes to work off four weeks away at once, with a late-game save. */
import { setAccount } from "../src/cloud/session";
import { DAY_MS } from "../src/core/clock";
import { game, type LastAction, replaceGame } from "../src/core/game";
import { simulators } from "../src/offline/grant";
import { fakeDevice } from "../src/platform/fake";
import { usePlatform } from "../src/platform/platform";
import { lateGame } from "../test/late-game";

const SPAN = 28 * DAY_MS;
const LIMIT_MS = 200;
const ROUNDS = 8;

const work = (action: LastAction) => (): void => {
  game.lastAction = action;
  Object.assign(game.inv, { "Aeonite Bar": 1e9, "Iron Bar": 1e9, Coal: 1e9 });
};
const fight = (target: string, weapon?: string, ammo?: string) => (): void => {
  game.fightTarget = target;
  Object.assign(game.inv, { "Cooked Gravemaw": 1e9 });
  if (!weapon || !ammo) return;
  Object.assign(game.equip, { weapon, ammo });
  if (!game.itemRarities[ammo]) Object.assign(game.inv, { [ammo]: 1e9 });
};

const CASES: [what: string, begin: () => void][] = [
  ["mining", work({ type: "gathering", skill: "mining", name: "Copper Vein" })],
  ["smithing", work({ type: "smithing", name: "Steel Bar" })],
  ["stealing", work({ type: "thieving", thievingType: "stall", name: "Village Market" })],
  // The longest of their kinds: the most kills with the most drops, and the most blows.
  ["short fights", fight("meadow_boss")],
  ["long fights", fight("hollow_sentinel")],
  ["a bow that finds arrows", fight("meadow_boss", "Ashlyn's Longbow", "Iron Arrows")],
  ["a wand", fight("hollow_sentinel", "Frostweave Wand", "Drowned Cataclysm")],
];

const log = console.log;
usePlatform({ ...fakeDevice(), random: Math.random });
setAccount({ uid: "bench", email: null, createdAt: null });

function measure(begin: () => void): number {
  replaceGame(lateGame());
  game.lastActivity = null;
  begin();
  const start = performance.now();
  const results = simulators.calculateOfflineProgress(SPAN);
  if (results) simulators.applyOfflineProgress(results);
  return performance.now() - start;
}

for (const [what, begin] of CASES) {
  console.log = () => {};
  // The quickest: what else the machine does is no concern of the game's.
  const ms = Math.min(...Array.from({ length: ROUNDS }, () => measure(begin)));
  console.log = log;
  log(`${`four weeks away: ${what}`.padEnd(44)} ${ms.toFixed(1).padStart(8)} ms   should stay under ${LIMIT_MS} ms`);
}
