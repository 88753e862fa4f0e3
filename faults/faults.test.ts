import { beforeAll, expect, test } from "vitest";
import { type NewPage, pageFactory } from "./bundle";
import { type Plot, tellStory } from "./story";

let newPage: NewPage;
beforeAll(async () => {
  newPage = await pageFactory();
}, 60_000);

const ALONE = { devices: 1, accounts: 1 };
const TWO = { devices: 2, accounts: 1 };

/** One page on a device, and it hears of every leave, where a story doesn't say otherwise. */
const USUAL = { pages: false, questions: false, earlyStarts: false };

/** Stories that noticed a fault planted where this trouble is dealt with. Of the usual ones, hardly any would. */
const STORIES: readonly [trouble: string, plot: Partial<Plot>, seeds: readonly number[]][] = [
  ["whatever comes", {}, Array.from({ length: 12 }, (_, i) => i + 1)],
  ["a player who reads the reports", ALONE, [5, 6, 7, 11]],
  ["glances, and sleep after them", { ...ALONE, haste: true }, [3, 45, 58]],
  ["sleep after a glance, and a clock turned back", {}, [9806]],
  ["a question that stays open while the player is away", { ...ALONE, questions: true }, [28, 33]],
  ["other work begun within a second of a return", { ...ALONE, switches: true, haste: true }, [40, 187]],
  ["other work begun while time is owed", { ...ALONE, switches: true, network: true }, [21, 28, 45]],
  ["work that is only known from its beginning", { ...ALONE, switches: true }, [21, 28]],
  ["a page that stands still in sight", { ...ALONE, stalls: true }, [17, 75]],
  ["a network that comes and goes", { ...ALONE, network: true }, [3, 9]],
  ["a save while a return asks for the copy", {}, [49, 65]],
  ["saves that are refused", { ...ALONE, network: true, refusals: true }, [3, 8]],
  ["a grant whose save is refused before the page starts anew", ALONE, [96001971]],
  ["a grant that breaks off half way", { ...ALONE, brokenGrants: true }, [3, 5]],
  ["a copy loaded by hand", { ...ALONE, loads: true, switches: true }, [85, 94]],
  ["a copy loaded while another page changes the account", { devices: 1, accounts: 2, loads: true }, [181, 463]],
  ["a copy loaded over a reset", { ...ALONE, loads: true, resets: true, haste: true }, [345]],
  ["a new game fetched from another device", { ...TWO, loads: true, resets: true }, [14, 31]],
  [
    "a reset that the page didn't live to hear of",
    { ...ALONE, network: true, loads: true, resets: true, haste: true },
    [16],
  ],
  ["a reset with time owed", { ...ALONE, resets: true, haste: true, network: false }, [149, 249, 894]],
  ["a new game after one that slept without a network", ALONE, [96009527]],
  ["play without an account or a network after a reset", ALONE, [96013371]],
  ["a reset after a sleep while the game started", ALONE, [96014421]],
  ["a reset that is cancelled, or whose answer is lost", { ...ALONE, resets: true, network: true }, [36, 201, 360]],
  ["a reset on one of two devices", { ...TWO, resets: true }, [36, 37, 98302352]],
  ["a sign-out with time owed", { ...ALONE, signOuts: true }, [20, 138]],
  ["an account that is deleted", { ...ALONE, deletions: true }, [16, 39]],
  ["two accounts that share a device", { accounts: 2 }, [39, 1187]],
  ["an account that changes while its copy is read or fetched", { devices: 1, accounts: 2 }, [298, 1199, 2484]],
  ["a copy loaded while a return is under way", {}, [202707]],
  [
    "an answer that sleeps, and a clock turned back",
    { ...ALONE, clocks: true, haste: true, network: true, stalls: false },
    [4439, 6498],
  ],
  ["an account that changes while its time away is worked off", { accounts: 2, haste: true }, [506, 1010]],
  ["a game that ended in sight, taken up elsewhere", { devices: 2, network: true, stalls: true }, [2625, 3259]],
  ["a sleep while the game starts", { devices: 1, accounts: 2 }, [36, 164]],
  [
    "clocks that are turned back or sleep, and first work begun after the first absence",
    { ...ALONE, clocks: true, stalls: true, haste: true, network: true, switches: true },
    [6, 28, 181, 246],
  ],
  ["a reset without an account, and another one that signs in", { devices: 1, accounts: 2 }, [95500642]],
  ["another account's play without a network", { accounts: 2, network: true }, [85, 102, 186, 1475]],
  ["a copy that is ahead, and was read late", {}, [330005198]],
  ["a second device that was ahead", { ...TWO, network: true }, [346, 844]],
  ["a second device", TWO, [5, 546]],
  ["a second device that is opened before the last save of the first has landed", { devices: 2 }, [1501]],
  ["a second device that starts before it has a network", { ...TWO, earlyStarts: true }, [730000055, 730000185]],
  ["two devices at play", { ...TWO, bothOpen: true }, [1, 5]],
  ["a second page", { ...ALONE, pages: true }, [5, 10, 28, 45, 57, 91, 118, 421]],
  ["a second page while the game is reset or deleted", { devices: 1, pages: true }, [23834, 32911, 602736]],
  ["a game that is opened twice at once on a new device", { pages: true }, [8008765]],
  ["a game that ends unheard after play without a network", {}, [8023141]],
  ["a second page whose time away nobody has read of", { devices: 1, pages: true, haste: true }, [4207, 5794]],
];

test.each(STORIES)(
  "with %s, every absence is paid and told once and no game is lost",
  async (_, trouble, seeds) => {
    const plot = { ...USUAL, ...trouble };
    for (const seed of seeds) {
      const { faults } = await tellStory(seed, newPage, plot);
      expect(faults, `PLOT='${JSON.stringify(plot)}' npm run faults -- seed ${seed}`).toEqual([]);
    }
  },
  60_000,
);
