import { beforeAll, expect, test } from "vitest";
import type { NewPage } from "./bundle";
import { pageFactory } from "./bundle";
import { tellStory } from "./story";

let newPage: NewPage;
beforeAll(async () => {
  newPage = await pageFactory();
});

test("whatever goes wrong, every absence is paid once and nobody loses a game", async () => {
  for (let seed = 1; seed <= 60; seed++) {
    const { faults } = await tellStory(seed, newPage, { devices: 1 });
    expect(faults, `npm run faults -- seed ${seed}`).toEqual([]);
  }
}, 60_000);
