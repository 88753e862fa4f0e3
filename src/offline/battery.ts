import { platform } from "../platform/platform";

/** Whether the phone lets the game run in the background as it likes; null where nobody knows. */
export const battery = { _batteryUnrestricted: null as boolean | null };

export async function refreshBatteryStatus(): Promise<void> {
  try {
    battery._batteryUnrestricted = (await platform.phone.battery?.unrestricted()) ?? null;
  } catch {
    battery._batteryUnrestricted = null;
  }
}

export async function openBatterySettings(): Promise<void> {
  try {
    await platform.phone.battery?.openSettings();
  } catch (error) {
    console.warn("The battery settings did not open:", error);
  }
}
