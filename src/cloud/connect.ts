import { claims } from "../bosses/claim";
import { events } from "../core/events";
import { confirmCopy } from "./newer-copy";
import { saveLastActionDebounced, saveToCloudSilent } from "./save";

export function connect(): void {
  claims.confirmCopy = confirmCopy;
  events.activityBegan.on(saveLastActionDebounced);
  events.forged.on(saveLastActionDebounced);
  events.cloudSaveDue.on(() => void saveToCloudSilent());
}
