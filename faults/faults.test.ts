import { expect, test } from "vitest";
import { pageFactory } from "./bundle";
import { tellStory } from "./story";

test("whatever goes wrong, every absence is paid once and every account keeps its own game", async () => {
  const newPage = await pageFactory();
  for (let seed = 1; seed <= 80; seed++) {
    const { faults } = await tellStory(seed, newPage);
    expect(faults, `npm run faults -- seed ${seed}`).toEqual([]);
  }
}, 60_000);
