import { cloudEvents } from "../cloud/session";
import { goOn } from "./resume";

export function connect(): void {
  cloudEvents.recordReady.on(goOn);
}
