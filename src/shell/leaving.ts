import { noteHidden } from "../cloud/away";
import { refreshTab } from "../core/screen";
import { after } from "../core/timers";
import { refreshBatteryStatus } from "../offline/battery";
import { beginPresence, comeBack, leave, noteNetwork } from "../offline/presence";
import { _applyWakeLock } from "../offline/wake-lock";
import { platform } from "../platform/platform";
import { showBatteryPrompt } from "./battery-prompt";

const PROMPT_MS = 1500;

/** Counts leaves from the first moment of the page on: start-up can take a while. */
export function countLeaves(): void {
  document.addEventListener("visibilitychange", () => {
    if (!platform.visible()) noteHidden();
  });
}

/** From now on the game answers when the player leaves and comes back. */
export function listenForLeaves(): void {
  beginPresence();
  platform.network.onChange(noteNetwork);
  document.addEventListener("visibilitychange", () => {
    void _applyWakeLock();
    if (!platform.visible()) {
      leave("hidden");
      return;
    }
    comeBack();
    void refreshBatteryStatus().then(() => {
      refreshTab("shop");
      refreshTab("vael");
    });
  });
  addEventListener("pagehide", () => leave("unloaded"));
  platform.phone.onAppState((active) => (active ? comeBack() : leave("asleep")));
  if (!platform.visible()) {
    noteHidden();
    leave("hidden");
  }
  void _applyWakeLock();
  void refreshBatteryStatus().then(() => {
    refreshTab("shop");
    after(PROMPT_MS, showBatteryPrompt);
  });
}
