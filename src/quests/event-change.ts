import type { SeasonalEvent } from "../content/events";
import { render } from "../core/screen";
import { tMisc } from "../core/text";
import { notify } from "../core/toasts";
import { getActiveEvent, isEventEarnActive } from "../world/calendar";

/** What was found at the last look; never saved. */
const lastSeen = { event: null as SeasonalEvent | null, earning: false };

/** Brings an event's beginning and end to the open screen, and tells when its currency has run dry. */
export function checkEventChange(): void {
  const event = getActiveEvent();
  const earning = isEventEarnActive(event);
  if (event === lastSeen.event && earning === lastSeen.earning) return;
  if (event && event === lastSeen.event && !earning) notify(tMisc(event.closeBlurb), "warning");
  Object.assign(lastSeen, { event, earning });
  render();
}
