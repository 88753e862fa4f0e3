import { beforeEach, expect, test, vi } from "vitest";
import { timedEffectTick } from "../bonuses/effects";
import { setAccount } from "../cloud/session";
import { startFight } from "../combat/fight-loop";
import { endActivity } from "../core/activity";
import { events } from "../core/events";
import { level, potion, wear } from "../core/fake-player";
import { fight } from "../core/fight";
import { _freshDefaults, game, type LastAction, replaceGame } from "../core/game";
import { getLevel, getMaxHpFor, resetAnnouncedLevels } from "../core/levels";
import { _seededRandom } from "../core/random";
import { enterTab } from "../core/screen";
import { every } from "../core/timers";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { startLastAction } from "../skilling/resume";
import { noWeather } from "../world/fake-weather";
import { applyOfflineProgress } from "./apply";
import { processBackgroundTime } from "./background";
import { calculateOfflineProgress } from "./cold";

/* Time away must be worth what the same time of live play is: the same player does both. */

vi.mock("../core/rarity", async (load) => {
  const real = await load<typeof import("../core/rarity")>();
  // Everything is Common: how many draws tiers take is no part of the comparison.
  const rollTiers = (qty: number, take: (tier: number, qty: number) => void) => take(1, qty);
  return { ...real, rollRarity: () => real.RARITIES[0], rollTiers, rollRarityCounts: (qty: number) => ({ 1: qty }) };
});

const HOUR = 3_600_000;

let device: FakeDevice;

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
});

function begin(player: () => void): void {
  device = fakeDevice(Date.UTC(2026, 5, 10));
  usePlatform(device);
  noWeather();
  setAccount({ uid: "robin", email: null, createdAt: null });
  endActivity();
  replaceGame(_freshDefaults());
  enterTab("items");
  player();
  game.maxHp = getMaxHpFor(getLevel(game.skills.defense));
  game.hp = game.maxHp;
  resetAnnouncedLevels(game.skills);
}

// ---- fights: the same draws must lead to the same end

type Way = "cold" | "background";
const MEAN = 0.5;

/** A kill has paid out: the next draw is for the way to the next monster. */
let paidOut = false;
events.gained.on(() => {
  paidOut = true;
});

/** Fights for a span without the player and returns how many draws that took. */
function fightAway(way: Way, foe: string, span: number, seed: number): number {
  const draw = _seededRandom(seed);
  let draws = 0;
  device.draw = () => {
    draws++;
    return draw();
  };
  game.lastActivity = { kind: "combat", fightTarget: foe, zone: "meadow" };
  if (way === "cold") applyOfflineProgress(calculateOfflineProgress(span));
  else processBackgroundTime(span);
  return draws;
}

/**
 * Fights live until as many draws are used, or to the end, and returns the time. What time away takes the mean of is no
 * draw of these: the way to the next monster, and after a start the gold.
 */
function fightLive(way: Way, foe: string, draws: number, seed: number): number {
  const draw = _seededRandom(seed);
  let drawn = 0;
  let goldDue = true;
  paidOut = false;
  device.draw = () => {
    if (paidOut) {
      paidOut = false;
      goldDue = true;
      return MEAN;
    }
    if (way === "cold" && goldDue && fight.currentFight?.currentHp === 0) {
      goldDue = false;
      return MEAN;
    }
    drawn++;
    return draw();
  };
  const from = device.clock.monotonicNow();
  startFight(foe);
  while (drawn < draws && fight.currentFight) device.pass(50);
  return device.clock.monotonicNow() - from;
}

const outcome = () => {
  const { hp, inv, itemRarities, equip, kills, killLog, skills } = structuredClone(game);
  const xp = Object.values(skills).map((each) => each.toFixed(3));
  return { hp, inv, itemRarities, ammo: equip.ammo, kills, killLog, xp };
};

const FIGHTS: [what: string, foe: string, span: number, player: () => void][] = [
  [
    "levels gained on the way",
    "goblin",
    HOUR / 2,
    () => {
      level({ attack: 5, strength: 5, defense: 60 });
      game.inv = { "Cooked Chicken": 5000 };
    },
  ],
  [
    "food that runs out, and a death",
    "scorpion",
    10 * HOUR,
    () => {
      level({ attack: 30, strength: 30, defense: 45 });
      wear({ amulet: "Glacial Amulet" });
      game.inv = { "Cooked Chicken": 40, "Cooked Minnow": 20 };
    },
  ],
  [
    "arrows that run out",
    "cow",
    10 * HOUR,
    () => {
      level({ ranged: 20, defense: 60 });
      game.equip.shield = null;
      wear({ weapon: "Short Bow", ammo: ["Copper Arrows", 1] });
      game.itemRarities = { "Copper Arrows": { "1": 700, "2": 300 } };
    },
  ],
  [
    "arrows that are picked up again",
    "bandit",
    HOUR / 2,
    () => {
      level({ ranged: 50, defense: 90 });
      game.equip.shield = null;
      wear({ weapon: "Short Bow", ammo: ["Copper Arrows", 1] });
      game.itemRarities = { "Copper Arrows": { "1": 400, "4": 300 } };
      game.inv = { "Cooked Chicken": 5000 };
    },
  ],
];

test.each(FIGHTS)("%s: away and live, a fight ends alike", (_, foe, span, player) => {
  for (const way of ["cold", "background"] as const)
    for (const seed of [1, 2, 3]) {
      begin(player);
      const used = fightAway(way, foe, span, seed);
      const draws = game.lastActivity ? used : Number.POSITIVE_INFINITY;
      const away = outcome();
      const time = game.timeSpent.combat ?? 0;
      begin(player);
      const live = fightLive(way, foe, draws, seed);
      expect([way, seed, outcome()]).toEqual([way, seed, away]);
      expect(live / time).toBeCloseTo(1, 1);
    }
});

// ---- work: the same time must bring the same, but for luck

const potionFor = (stat: string) => ({ ...potion("Minor Gathering Potion"), stat, value: 0.5, msLeft: HOUR / 3 });

/** What is compared, and how much of it may be luck or the part of a completion. */
const WORKS: [what: string, action: LastAction, slack: number, player: () => void][] = [
  [
    "a miner whose potion ends",
    { type: "gathering", skill: "mining", name: "Iron Vein" },
    0.002,
    () => {
      level({ mining: 60 });
      game.activeEffects = [potionFor("gathering_speed"), { ...potionFor("gathering_xp_boost"), msLeft: HOUR / 2 }];
    },
  ],
  [
    "a smith whose potion ends before the coal",
    { type: "smithing", name: "Steel Bar" },
    0.002,
    () => {
      level({ smithing: 40 });
      game.activeEffects = [potionFor("production_speed")];
      game.inv = { "Iron Bar": 5000, Coal: 900 };
    },
  ],
  [
    "a cook who does several at once",
    { type: "cooking", id: "minnow" },
    0.002,
    () => {
      game.inv = { "Raw Minnow": 50_000 };
    },
  ],
  [
    "a thief who gets better",
    { type: "thieving", thievingType: "pickpocket", name: "Peasant" },
    0.05,
    () => level({ thieving: 1 }),
  ],
];

test.each(WORKS)("%s: an hour away and one of live play bring the same", (_, action, slack, player) => {
  const gains = () => {
    const { skills, inv, gold } = structuredClone(game);
    return { ...skills, ...inv, gold };
  };
  const work = (pass: () => void): Record<string, number> => {
    begin(player);
    device.draw = _seededRandom(3);
    startLastAction(action);
    pass();
    return gains();
  };
  const live = work(() => {
    every(1000, timedEffectTick);
    device.pass(HOUR);
  });
  const aways = {
    cold: work(() => applyOfflineProgress(calculateOfflineProgress(HOUR))),
    background: work(() => void processBackgroundTime(HOUR)),
  };
  const far = Object.entries(aways).flatMap(([way, away]) =>
    Object.entries(live)
      .filter(([what, qty]) => Math.abs((away[what] ?? 0) - qty) > Math.max(2, qty * slack))
      .map(([what, qty]) => `${way} ${what}: ${away[what]}, live ${qty}`),
  );
  expect(far).toEqual([]);
});
