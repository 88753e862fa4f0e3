import { gate } from "../cloud/gate";
import { flushPendingActionSave } from "../cloud/save";
import { session } from "../cloud/session";
import { deviceNow, monotonicNow } from "../core/clock";
import { events } from "../core/events";
import { hasGame } from "../core/game";
import { after } from "../core/timers";
import { HANDOVER_MS, hasTurn } from "../core/turn";
import { platform } from "../platform/platform";
import { away, noteBack, noteHidden } from "./away";
import { awayEvents } from "./events";
import { beat, FROZEN_MS } from "./heartbeat";
import { takeUpGame } from "./other-page";
import { hideOverlay, overlayShownAt } from "./overlay";
import { _stampLeaveEstimate, awaitsGrant, owed, stampAnchor } from "./owed";
import { _processForegroundReturn, coverReturn, retryReturn, tellOfflineSafe, tries } from "./return";

/* What the game does when the player leaves and comes back. */

const OVERLAY_FROM_MS = 10_000;
/** Pages that are in sight together for longer lie side by side. */
const BOTH_SEEN_MS = 1000;

/** How a leave shows: the page is hidden, it is unloaded, or the phone puts the app to sleep. */
export type Leave = "hidden" | "unloaded" | "asleep";

/** The player has left: what runs is saved, and the server notes the time. */
export function leave(how: Leave): void {
  // Mostly a page was hidden before it is unloaded, and that leave was noted.
  if (!hasGame() || (how === "unloaded" && !platform.visible())) return;
  // A page that stood still hears of it late: then it was left when it last lived.
  beat();
  if (how !== "hidden") noteHidden();
  if (!hasTurn()) return;
  _stampLeaveEstimate();
  events.leaving.emit();
  if (how === "hidden") writeAnchor();
  flushPendingActionSave();
  if (how !== "hidden" && platform.network.online()) writeAnchor();
  events.left.emit();
}

/** An anchor that is owed stays where it is, and so does one of a game that isn't loaded yet or about to go. */
function writeAnchor(): void {
  const uid = session.currentUser?.uid;
  if (!uid || owed._offlineAnchorPending) return;
  if (gate._freshGuardPending || session.accountDeleting) return;
  const sent = deviceNow();
  stampAnchor(uid).then(
    () => console.log(`[BG] anchor written in ${deviceNow() - sent} ms`),
    (error) => console.warn("[BG] anchor write failed:", error),
  );
}

function coverAfter(gone: number): void {
  if (gone > OVERLAY_FROM_MS && session.isSignedIn && platform.network.online()) coverReturn();
}

/** Since when this page has been in sight while another one had the turn; null when it hasn't. */
let besideSince: number | null = null;

export function comeBack(): void {
  // A phone's app hears that it is active before its page is in sight, and then hears of that, too.
  if (!platform.visible()) return;
  besideSince = null;
  awayEvents.playedBeside.emit(false);
  coverAfter(away.leftAt === null ? 0 : deviceNow() - away.leftAt);
  if (!hasTurn()) {
    after(HANDOVER_MS, takeOver);
    return;
  }
  events.cameBack.emit();
  if (session.connected !== false) tries._fgReadRetries = 0;
  void _processForegroundReturn();
}

/** The player goes on in this page, wherever the game was played until now. */
export function takeOver(): void {
  if (!platform.visible()) return;
  if (!hasTurn()) takeUpGame();
  comeBack();
}

/** Notices leaves from the first moment of the page on: start-up can take a while. */
export const countLeaves = (): void =>
  platform.onVisibility(() => {
    if (!platform.visible()) noteHidden();
  });

/** The game runs: from here on it answers when the player leaves and comes back. */
export function beginPresence(): void {
  noteBack();
  platform.network.onChange(noteNetwork);
  platform.onVisibility(() => (platform.visible() ? comeBack() : leave("hidden")));
  platform.onUnload(() => leave("unloaded"));
  platform.phone.onAppState((active) => (active ? comeBack() : leave("asleep")));
  liveOn();
  if (platform.visible()) {
    if (!hasTurn()) comeBack();
    return;
  }
  noteHidden();
  leave("hidden");
}

/** A second of life. A device may stop a page in sight, and tell nobody when it goes on. */
export function liveOn(): void {
  const gone = beat();
  const isBeside = platform.visible() && !hasTurn() && gone <= FROZEN_MS;
  besideSince = isBeside ? (besideSince ?? monotonicNow()) : null;
  if (besideSince !== null && monotonicNow() - besideSince > BOTH_SEEN_MS) awayEvents.playedBeside.emit(true);
  if (gone <= FROZEN_MS) return;
  if (platform.visible() && hasTurn()) coverAfter(gone);
  retryReturn();
}

/** The device has a network again, or none any more. */
function noteNetwork(online: boolean): void {
  console.log(online ? "[online] Network returned" : "[offline] Network lost");
  if (!online) {
    if (!owed._offlineAnchorPending || away.returnStage === "granting" || overlayShownAt() === null) return;
    hideOverlay();
    tellOfflineSafe();
    return;
  }
  if (!platform.visible()) return;
  console.log("[online] Checking for pending offline progress");
  if (awaitsGrant()) coverReturn();
  void _processForegroundReturn();
}
