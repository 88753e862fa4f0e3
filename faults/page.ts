import { noteHidden, timeAway } from "../src/cloud/away";
import { saveToCloudSilent } from "../src/cloud/save";
import { session } from "../src/cloud/session";
import { signInWithGoogle } from "../src/cloud/sign-in";
import { confirmSignOut } from "../src/cloud/sign-out";
import { initCloud, initGoogleSignIn } from "../src/cloud/start";
import { serverClock } from "../src/core/clock";
import { game, hasGame } from "../src/core/game";
import { saveGame, saveState } from "../src/core/save";
import { every } from "../src/core/timers";
import { _grantColdStartAway } from "../src/offline/cold-start";
import { simulators } from "../src/offline/grant";
import { beat } from "../src/offline/heartbeat";
import { coverPage, hideOverlay } from "../src/offline/overlay";
import { beginPresence, comeBack, leave, noteNetwork } from "../src/offline/presence";
import { newAwayOutcome, newOfflineResults } from "../src/offline/results";
import { retryReturn } from "../src/offline/return";
import type { Device } from "../src/platform/device";
import { platform, usePlatform } from "../src/platform/platform";
import { loadRecord } from "../src/shell/load-record";

/*
 * The game without its screens, in the order in which the page starts it. Every run of a simulated page gets modules of
 * its own, so that nothing survives it but what was stored.
 */

/** What a record has lived through, in true time. It is part of the record, and so it shares its fate. */
export interface Chronicle {
  /** When the game first ran, and when somebody first played who knew the server's time: from then on absences count. */
  begun: number;
  counts: number;
  /** How much time away was granted until when, by the server's clock, and to whom. */
  granted: [span: number, to: number, uid: string][];
  /** The same of live play. */
  played: [from: number, to: number, uid: string][];
}

const chronicle = (): Chronicle => {
  const record = game as typeof game & { chronicle?: Partial<Chronicle> };
  record.chronicle ??= {};
  record.chronicle.granted ??= [];
  record.chronicle.played ??= [];
  return record.chronicle as Chronicle;
};

/** The account whose game runs, also while it is signed out. Until its copy has been read, another one's may still be here. */
const who = (): string => {
  const uid = session.currentUser?.uid ?? game.ownerUid;
  return uid && (game.ownerUid ?? uid) === uid ? uid : "nobody";
};

/** How the next grant goes wrong, if it does. */
const trouble = { nextGrantFails: false };
export function breakNextGrant(): void {
  trouble.nextGrantFails = true;
}

/** Stands in for the work of the player's character: one second away is worth one XP, and the chronicle tells when. */
function work(span: number): void {
  const to = game.lastGrantedEnd ?? 0;
  game.skills.mining += span / 1000;
  if (trouble.nextGrantFails) {
    trouble.nextGrantFails = false;
    throw new Error("the simulation broke off half way");
  }
  chronicle().granted.push([span, to, who()]);
}

Object.assign(simulators, {
  calculateOfflineProgress: newOfflineResults,
  applyOfflineProgress: (results) => {
    if (results) work(results.time);
    saveGame();
  },
  processBackgroundTime: (span) => {
    work(span);
    saveGame();
    return newAwayOutcome();
  },
} satisfies typeof simulators);

Object.assign(timeAway, {
  showOverlay: coverPage,
  hideOverlay,
  grantAtSignIn: (uid) => _grantColdStartAway("signIn", uid),
  retryReturn,
} satisfies typeof timeAway);

export async function start(device: Device, now: () => number): Promise<void> {
  usePlatform(device);
  await initCloud();
  await initGoogleSignIn();
  const found = await loadRecord();
  if (found && session.currentUser) await _grantColdStartAway("start", session.currentUser.uid);
  saveState.startupDone = true;
  chronicle().begun ??= now();
  every(360_000, () => {
    if (platform.visible()) void saveToCloudSilent();
  });
  beginPresence();
  device.network.onChange(noteNetwork);
  device.phone.onAppState((active) => (active ? comeBack() : leave("asleep")));
  if (!platform.visible()) {
    noteHidden();
    leave("hidden");
  }
}

const running = (): boolean => hasGame() && saveState.startupDone;

/**
 * Time has passed; while the page was shown, it was live play, and one second of that is worth one XP too. Tells for
 * whom it counted.
 */
export function live(from: number, to: number, shown: boolean): string | null {
  if (!running()) return null;
  const record = chronicle();
  record.begun ??= from;
  if (!shown) return null;
  if (serverClock.confirmed) record.counts ??= to;
  const last = record.played.at(-1);
  if (last && last[1] === from && last[2] === who()) last[1] = to;
  else if (to > from) record.played.push([from, to, who()]);
  game.skills.fishing += (to - from) / 1000;
  if (to - from > 30_000) saveGame();
  return who();
}

/** The game saves after every change. */
export const keep = saveGame;

/** The page is hidden or shown. */
export function show(shown: boolean): void {
  if (!shown) noteHidden();
  if (!running()) return;
  if (shown) comeBack();
  else leave("hidden");
}

export const unload = (): void => {
  if (running()) leave("unloaded");
};

/** A second of life. */
export const heartbeat = (): void => {
  if (running()) beat();
};

export const signIn = signInWithGoogle;
export const signOut = confirmSignOut;
export const state = () => ({
  running: running(),
  uid: hasGame() ? who() : "nobody",
  game,
});
