import { vi } from "vitest";
import { serverClock } from "../core/clock";
import { loadGame, saveState } from "../core/save";
import { toasts } from "../core/toasts";
import { away } from "../offline/away";
import { owed } from "../offline/owed";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { gate } from "./gate";
import { _resetCloudRetry } from "./retry";
import { cloudSave } from "./save";
import { session, setAccount } from "./session";
import { loadCloudAtStart, type Origin } from "./settle";

/* For tests: what a launch of the app does between the sign-in and the first screen. */

const state = { away, owed, cloudSave, gate, saveState, serverClock, session };
const atLaunch = structuredClone(state);

/** A device of its own for each test, with nothing in the console of what the cloud's failures say. */
export function quietDevice(): FakeDevice {
  for (const method of ["log", "warn", "error"] as const) vi.spyOn(console, method).mockImplementation(() => {});
  const device = fakeDevice();
  usePlatform(device);
  return device;
}

/** Forgets everything that a page knows and storage doesn't. */
function closePage(): void {
  _resetCloudRetry();
  for (const [name, record] of Object.entries(structuredClone(atLaunch)))
    Object.assign(state[name as keyof typeof state], record);
  toasts.activeNotifications = {};
}

/** Starts the game on a device, signed in as this account of the device. */
export async function launch(device: FakeDevice, accountName: string): Promise<Origin> {
  closePage();
  device.accountName = accountName;
  setAccount(await device.accounts.signInWithPopup());
  loadGame();
  return loadCloudAtStart();
}
