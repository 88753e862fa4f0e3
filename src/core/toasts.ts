import { deviceNow } from "./clock";
import { totalOf } from "./holdings";
import { escapeHtml, html, type Markup, raw } from "./markup";
import { getRarityByTier } from "./rarity";
import { type Lack, remedyButton } from "./remedy";
import { byId, show } from "./show";
import { FIRST_SHIMMERING_TIER } from "./tier-look";
import { _safeTimeout, after, cancel } from "./timers";
import { placeToasts } from "./toast-place";
import type { Tier } from "./types";

export type ToastKind = "info" | "success" | "error" | "warning" | "level" | "legendary";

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

/** What is rare, or has a way on, takes longer to read. */
const lifeOf = (kind: ToastKind, lack?: Lack): number => (kind === "legendary" || lack ? LEGENDARY_LIFE_MS : LIFE_MS);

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

/** A notice of a stop ends with the way on. */
const markupOf = (text: unknown, lack?: Lack): Markup => html`${raw(_notifHtml(text))}${lack && remedyButton(lack)}`;

const container = (): HTMLElement | null => byId("notifications");

function forget(key: string | undefined, id: string): void {
  if (key !== undefined && toasts.activeNotifications[key]?.id === id) delete toasts.activeNotifications[key];
}

/**
 * Shows a short notice. With a key, the live notice under that key is rewritten in place and starts its time again,
 * so that a button held down doesn't fill the screen. With a lack, it has the button that leads to what is missing.
 */
export function notify(text: unknown, kind: ToastKind = "info", updateKey?: string, lack?: Lack): void {
  const stack = container();
  if (!stack) return;
  const life = lifeOf(kind, lack);
  const live = updateKey === undefined ? undefined : toasts.activeNotifications[updateKey];
  if (updateKey !== undefined && live?.id) {
    const shown = document.getElementById(live.id);
    if (shown) {
      const { id } = live;
      show(shown, markupOf(text, lack));
      cancel(live.timeout ?? null);
      shown.dataset.expiresAt = String(deviceNow() + life);
      live.timeout = after(life, () => {
        takeAway(shown);
        forget(updateKey, id);
      });
      return;
    }
    delete toasts.activeNotifications[updateKey];
  }
  const toast = showToast(stack, text, kind, lack);
  if (areCovered()) {
    leaveOnceSeen(toast, life, updateKey);
    return;
  }
  const timeout = leaveAfter(toast, life, updateKey);
  if (updateKey === undefined) return;
  const record = toasts.activeNotifications[updateKey] ?? {};
  toasts.activeNotifications[updateKey] = record;
  record.id = toast.id;
  record.timeout = timeout;
  record.initialCount ??= totalOf(updateKey.replace("buy_", "").replace("upgrade_", ""));
}

/** So long a notice that nobody has touched the screen for stays in sight. */
const UNTOUCHED_MS = 30_000;

/** Tells what has ended by itself. Nobody may be looking just then, so the notice waits for the next touch, or a while. */
export function notifyUntilSeen(text: unknown, kind: ToastKind = "warning", lack?: Lack): void {
  const stack = container();
  if (!stack) return;
  const toast = showToast(stack, text, kind, lack);
  const leave = (): void => {
    if (!toast.dataset.expiresAt) leaveOnceSeen(toast, lifeOf(kind, lack));
  };
  // Who has come far wants to look around first, and then to follow the way that the notice shows, or to go their own.
  if (kind !== "legendary" || !lack) document.addEventListener("pointerdown", leave, { once: true, capture: true });
  _safeTimeout(leave, UNTOUCHED_MS);
}

/** A window that must be read first lies over the notices, which wait until it is closed. */
const areCovered = (): boolean => document.querySelector("[data-before-notices]") !== null;
const LOOK_MS = 200;

function leaveOnceSeen(toast: HTMLElement, life: number, key?: string): void {
  if (areCovered()) after(LOOK_MS, () => leaveOnceSeen(toast, life, key));
  else leaveAfter(toast, life, key);
}

let lastToast = 0;

function showToast(stack: HTMLElement, text: unknown, kind: ToastKind, lack?: Lack): HTMLElement {
  const toast = document.createElement("div");
  toast.id = `notif-${++lastToast}`;
  toast.className = `notification ${kind}`;
  if (lack !== undefined) toast.dataset.lack = lack;
  show(toast, markupOf(text, lack));
  // Those with a button stand above the others, which leave sooner: it must not slip away from under a finger.
  if (lack === undefined) stack.append(toast);
  else stack.insertBefore(toast, stack.querySelector(".notification:not([data-lack])"));
  placeToasts();
  return toast;
}

/** Takes a notice away. One below it that has a button stays where it is: a finger may be on its way there. */
function takeAway(toast: Element): void {
  const below = toast.nextElementSibling;
  const stays = below instanceof HTMLElement && below.dataset.lack !== undefined && below;
  const top = stays ? stays.offsetTop : 0;
  toast.remove();
  if (!stays) return;
  stays.style.marginTop = "";
  stays.style.marginTop = `${top - stays.offsetTop}px`;
}

function leaveAfter(toast: HTMLElement, life: number, key?: string): number {
  toast.dataset.expiresAt = String(deviceNow() + life);
  return after(life, () => {
    forget(key, toast.id);
    toast.classList.add("leaving");
    after(FADE_MS, () => takeAway(toast));
  });
}

/** A tap on a notice takes it away, and does nothing to what lies under it. */
export function listenForToastTaps(page: Document): void {
  page.addEventListener(
    "click",
    ({ target }) => {
      const toast = target instanceof Element && target.closest(".notification");
      if (!toast) return;
      for (const key of Object.keys(toasts.activeNotifications)) forget(key, toast.id);
      takeAway(toast);
    },
    { capture: true, passive: true },
  );
}

export function clearAllNotifications(): void {
  container()?.replaceChildren();
  toasts.activeNotifications = {};
}

/** Removes the notices whose time has passed; their timers may have been cancelled or held up meanwhile. */
export function removeExpiredToasts(): void {
  const now = deviceNow();
  for (const toast of seenToasts()) if (Number(toast.dataset.expiresAt) <= now) toast.remove();
}

/** The notices whose time runs. The others tell something that nobody has seen yet, and only the player may end that. */
const seenToasts = (): Iterable<HTMLElement> => container()?.querySelectorAll<HTMLElement>("[data-expires-at]") ?? [];

/** The key of what the player can't do. */
export const REFUSED = "missing";

/** What can't be done on one page, or has stopped there, needs no notice on the next. Good news goes along for a while. */
export function dismissStops(): void {
  for (const toast of container()?.querySelectorAll<HTMLElement>(".legendary[data-lack]:not([data-expires-at])") ?? [])
    leaveOnceSeen(toast, LIFE_MS);
  const refused = toasts.activeNotifications[REFUSED]?.id;
  for (const toast of seenToasts())
    if (toast.id === refused || ("lack" in toast.dataset && !toast.classList.contains("legendary"))) toast.remove();
}

/** Errors of what the player did before don't matter to a new fight. */
export function removeErrorToasts(): void {
  for (const toast of seenToasts()) if (toast.classList.contains("error")) toast.remove();
}
