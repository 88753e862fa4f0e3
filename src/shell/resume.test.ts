import { expect, test } from "vitest";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { run } from "../core/run";
import { fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { goOn } from "./resume";

test("a theft goes on where time away left it, in a session that began with the last save", () => {
  const device = fakeDevice();
  usePlatform(device);
  const lastSave = device.clock.deviceNow() - 50_000;
  replaceGame({
    ..._freshDefaults(),
    lastSave,
    lastAction: { type: "thieving", thievingType: "pickpocket", name: "Peasant" },
    _offlineLeftoverProgress: 60,
  });
  goOn();
  expect(run).toMatchObject({ actionProgress: 60, currentAction: { name: "Peasant" } });
  expect(game).not.toHaveProperty("_offlineLeftoverProgress");
  expect(game.skillSession).toMatchObject({ skill: "thieving", startTime: lastSave });
  device.pass(1200);
  expect(game.skillSession.count + (game.skillSession.caught ?? 0)).toBe(1);
});

test.each([
  [0, 10],
  [999, 105],
  [30, 30],
  [100, 100],
])("a new player saved with %i hit points comes back with %i", (hp, back) => {
  usePlatform(fakeDevice());
  replaceGame({ ..._freshDefaults(), hp, maxHp: 100 });
  goOn();
  expect(game).toMatchObject({ hp: back, maxHp: 105 });
});
