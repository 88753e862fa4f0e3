import { deviceNow } from "./clock";
import { totalOf } from "./holdings";
import { escapeHtml, raw } from "./markup";
import { getRarityByTier } from "./rarity";
import { byId, show } from "./show";
import { FIRST_SHIMMERING_TIER } from "./tier-look";
import { after, cancel } from "./timers";
import type { Tier } from "./types";

type ToastKind = "info" | "success" | "error" | "warning" | "level" | "legendary";

/** A live toast under a key of its caller, who may keep totals of its own here. */
export interface LiveToast {
  id?: string;
  timeout?: number;
  /** How many of the item named by the key were held when the toast appeared. */
  initialCount?: number;
  purchasedCount?: number;
  [total: string]: unknown;
}

const LIFE_MS = 3000;
const LEGENDARY_LIFE_MS = 5000;
const FADE_MS = 300;

const lifeOf = (kind: ToastKind): number => (kind === "legendary" ? LEGENDARY_LIFE_MS : LIFE_MS);

export const toasts = { activeNotifications: {} as Record<string, LiveToast> };

const START = "\ue000";
const TEXT = "\ue001";
const END = "\ue002";

/** Marks a part of a notice: in a colour, or bold when none is given. */
export const mark = (fragment: string | number, colour = ""): string => `${START}${colour}${TEXT}${fragment}${END}`;
/** Marks an item's name with the look of its tier; Common is only bold. */
export const tierMark = (fragment: string | number, tier: Tier): string => mark(fragment, tier > 1 ? `r${tier}` : "");
export const goldMark = (fragment: string | number): string => mark(fragment, "var(--gold)");
export const petMark = (fragment: string | number): string => mark(fragment, "#f472b6");
export { goldMark as _nhGold, mark as _nh, petMark as _nhPet, tierMark as _nhRar };

function span(tag: string, fragment: string): string {
  const tier = /^r(\d+)$/.exec(tag)?.[1];
  if (tier !== undefined && Number(tier) >= FIRST_SHIMMERING_TIER) {
    return `<span class="rarity-text-${Number(tier)}" style="font-weight:600">${fragment}</span>`;
  }
  const colour =
    tier !== undefined
      ? getRarityByTier(Number(tier)).color
      : /^(#[0-9a-f]{3,8}|var\(--[a-z0-9-]+\))$/i.test(tag)
        ? tag
        : null;
  return colour ? `<span style="color:${colour};font-weight:600">${fragment}</span>` : `<b>${fragment}</b>`;
}

/** The markup of a notice's text: it is escaped first, then its marks are drawn. */
export const _notifHtml = (text: unknown): string =>
  escapeHtml(String(text)).replace(
    new RegExp(`${START}([^${TEXT}]*)${TEXT}([^${END}]*)${END}`, "g"),
    (_, tag: string, fragment: string) => span(tag, fragment),
  );

const container = (): HTMLElement | null => byId("notifications");

function forget(key: string | undefined, id: string): void {
  if (key !== undefined && toasts.activeNotifications[key]?.id === id) delete toasts.activeNotifications[key];
}

/**
 * Shows a short notice. With a key, the live notice under that key is rewritten in place and starts its time again,
 * so that a button held down doesn't fill the screen.
 */
export function notify(text: unknown, kind: ToastKind = "info", updateKey?: string): void {
  const stack = container();
  if (!stack) return;
  const life = lifeOf(kind);
  const live = updateKey === undefined ? undefined : toasts.activeNotifications[updateKey];
  if (updateKey !== undefined && live?.id) {
    const shown = document.getElementById(live.id);
    if (shown) {
      const { id } = live;
      show(shown, raw(_notifHtml(text)));
      cancel(live.timeout ?? null);
      shown.dataset.expiresAt = String(deviceNow() + life);
      live.timeout = after(life, () => {
        shown.remove();
        forget(updateKey, id);
      });
      return;
    }
    delete toasts.activeNotifications[updateKey];
  }
  const toast = showToast(stack, text, kind, life);
  const timeout = after(life, () => {
    forget(updateKey, toast.id);
    toast.classList.add("leaving");
    after(FADE_MS, () => toast.remove());
  });
  if (updateKey === undefined) return;
  const record = toasts.activeNotifications[updateKey] ?? {};
  toasts.activeNotifications[updateKey] = record;
  record.id = toast.id;
  record.timeout = timeout;
  record.initialCount ??= totalOf(updateKey.replace("buy_", "").replace("upgrade_", ""));
}

let lastToast = 0;

function showToast(stack: HTMLElement, text: unknown, kind: ToastKind, life: number): HTMLElement {
  const toast = document.createElement("div");
  toast.id = `notif-${++lastToast}`;
  toast.className = `notification ${kind}`;
  toast.dataset.expiresAt = String(deviceNow() + life);
  show(toast, raw(_notifHtml(text)));
  stack.append(toast);
  return toast;
}

/** A tap on a notice takes it away, and does nothing to what lies under it. */
export function listenForToastTaps(page: Document): void {
  page.addEventListener(
    "click",
    ({ target }) => {
      const toast = target instanceof Element && target.closest(".notification");
      if (!toast) return;
      for (const key of Object.keys(toasts.activeNotifications)) forget(key, toast.id);
      toast.remove();
    },
    { capture: true, passive: true },
  );
}

export function clearAllNotifications(): void {
  container()?.replaceChildren();
  toasts.activeNotifications = {};
}

const shownToasts = (): Iterable<HTMLElement> => container()?.querySelectorAll<HTMLElement>(".notification") ?? [];

/** Removes the notices whose time has passed; their timers may have been cancelled or held up meanwhile. */
export function removeExpiredToasts(): void {
  const now = deviceNow();
  for (const toast of shownToasts()) if (Number(toast.dataset.expiresAt) <= now) toast.remove();
}

/** Errors of what the player did before don't matter to a new fight. */
export function removeErrorToasts(): void {
  for (const toast of shownToasts()) if (toast.classList.contains("error")) toast.remove();
}
