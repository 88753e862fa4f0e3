import { events } from "../core/events";
import { refreshTab } from "../core/screen";
import { addQuestProgress } from "./progress";
import { checkQuestRefresh } from "./refresh";

export function connect(): void {
  events.clockReady.on(() => {
    checkQuestRefresh();
    refreshTab("vael");
  });
  events.questStep.on(addQuestProgress);
}
