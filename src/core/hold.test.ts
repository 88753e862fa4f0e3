import { beforeEach, expect, test } from "vitest";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { endHold, letGo, startAutoBuy, startAutoDrink } from "./hold";

let device: FakeDevice;
let calls: number[];
const act = () => void calls.push(Math.floor(device.clock.monotonicNow()));

beforeEach(() => {
  device = fakeDevice();
  usePlatform(device);
  calls = [];
});

test("a held buy button speeds up to one purchase every 50 ms", () => {
  startAutoBuy(act);
  device.pass(1000);
  letGo();
  device.pass(1000);
  expect(calls).toEqual([200, 383, 450, 500, 550, 600, 650, 700, 750, 800, 850, 900, 950, 1000]);
});

test("drinking keeps its beat", () => {
  startAutoDrink(act);
  device.pass(2000);
  letGo();
  expect(calls).toEqual([300, 600, 900, 1200, 1500, 1800]);
});

test("a tap acts once, a press that turned into a scroll not at all", () => {
  startAutoBuy(act);
  device.pass(150);
  letGo();
  letGo();
  startAutoBuy(act);
  endHold();
  letGo();
  device.pass(1000);
  expect(calls).toEqual([150]);
});

test("a purchase that is refused ends the hold", () => {
  startAutoBuy(() => {
    act();
    endHold();
  });
  device.pass(1000);
  letGo();
  expect(calls).toEqual([200]);
});
