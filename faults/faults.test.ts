import { beforeAll, expect, test } from "vitest";
import { type NewPage, pageFactory } from "./bundle";
import { type Plot, tellStory } from "./story";

let newPage: NewPage;
beforeAll(async () => {
  newPage = await pageFactory();
}, 60_000);

const ALONE = { devices: 1, accounts: 1 };

/** Stories that noticed a fault planted where this trouble is dealt with. Of the usual ones, hardly any would. */
const STORIES: readonly [trouble: string, plot: Partial<Plot>, seeds: readonly number[]][] = [
  ["whatever comes", {}, Array.from({ length: 25 }, (_, i) => i + 1)],
  ["a copy loaded by hand without a connection", { ...ALONE, loads: true, network: true }, [178, 279, 292]],
  ["a reset that is cancelled while it waits", { ...ALONE, resets: true, network: true }, [61, 138, 160]],
  ["a reset on one of two devices", { devices: 2, accounts: 1, bothOpen: false, resets: true }, [200, 469]],
  ["a reset by somebody signed out", { ...ALONE, resets: true, signOuts: true }, [286, 433]],
  ["saves that are refused", { refusals: true }, [39, 166, 305]],
  ["a sign-out with time owed", { ...ALONE, signOuts: true, network: true, refusals: true }, [19, 23, 37]],
  ["other work begun before a grant", { ...ALONE, switches: true, network: true }, [71, 138, 171]],
  ["a page that stands still in sight", { ...ALONE, stalls: true }, [1, 2, 3]],
  ["work changed after a standstill", { stalls: true }, [1617]],
  ["a grant that breaks off half way", { ...ALONE, brokenGrants: true }, [2, 5, 6]],
  ["a player who reads the reports", ALONE, [1, 17, 18]],
  ["an account that is deleted", { ...ALONE, deletions: true }, [1, 6, 8, 135, 155]],
  ["a report that has to wait", {}, [2070, 4457, 13785, 17096]],
  ["a save on its way since before a grant", {}, [11542]],
  ["other work begun while time is owed", {}, [5972, 10330, 13498, 14543]],
  ["a sign-in while nothing runs", {}, [3622, 4728]],
  ["an account that another page changes", { accounts: 2 }, [81, 114, 1391, 1904]],
  ["two devices at play", { devices: 2, accounts: 1, bothOpen: true, resets: true }, [10, 15, 23]],
];

test.each(STORIES)(
  "with %s, every absence is paid and told once and no game is lost",
  async (_, plot, seeds) => {
    for (const seed of seeds) {
      const { faults } = await tellStory(seed, newPage, plot);
      expect(faults, `PLOT='${JSON.stringify(plot)}' npm run faults -- seed ${seed}`).toEqual([]);
    }
  },
  60_000,
);
