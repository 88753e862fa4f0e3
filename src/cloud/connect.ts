import { events } from "../core/events";
import { saveLastActionDebounced, saveToCloudSilent } from "./save";

export function connect(): void {
  events.activityBegan.on(saveLastActionDebounced);
  events.forged.on(saveLastActionDebounced);
  events.cloudSaveDue.on(() => void saveToCloudSilent());
}
