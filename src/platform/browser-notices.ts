import type { Clock, Timers } from "./device";
import type { Notifications, PhoneNotification } from "./phone";

/** The longest delay that a browser's timer takes; a longer one would run at once. */
const LONGEST_WAIT_MS = 2 ** 31 - 1;

/** Keeps notifications until they are due. A browser has no service for it, so they last as long as the page. */
export function noticeTimers(
  clock: Clock,
  timers: Timers,
  show: (notice: PhoneNotification) => void,
): Pick<Notifications, "schedule" | "cancel"> {
  const waiting = new Map<number, number>();
  const drop = (id: number): void => {
    const timer = waiting.get(id);
    if (timer !== undefined) timers.cancel(timer);
    waiting.delete(id);
  };
  const wait = (notice: PhoneNotification): void => {
    drop(notice.id);
    const left = notice.at - clock.deviceNow();
    const due = (): void => {
      waiting.delete(notice.id);
      if (left > LONGEST_WAIT_MS) wait(notice);
      else show(notice);
    };
    waiting.set(notice.id, timers.after(Math.min(left, LONGEST_WAIT_MS), due));
  };
  return {
    schedule: async (notices) => notices.forEach(wait),
    cancel: async (ids) => ids.forEach(drop),
  };
}

/** The notifications of a browser; null where it has none, or only on a secure page. */
export function browserNotices(clock: Clock, timers: Timers, visible: () => boolean): Notifications | null {
  if (typeof window === "undefined" || !("Notification" in window) || !("serviceWorker" in navigator)) return null;
  const show = async ({ id, title, body }: PhoneNotification): Promise<void> => {
    // Who looks at the game needs no notice.
    if (visible()) return;
    await navigator.serviceWorker.register("notices.js");
    const worker = await navigator.serviceWorker.ready;
    await worker.showNotification(title, { body, tag: String(id), icon: "Assets/quillfen.png" });
  };
  return {
    permission: async () => Notification.permission,
    requestPermission: () => Notification.requestPermission(),
    ...noticeTimers(clock, timers, (notice) => {
      show(notice).catch((error) => console.warn("The browser shows no notice:", error));
    }),
  };
}
