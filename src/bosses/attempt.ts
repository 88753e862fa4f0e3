import type { WeeklyBossRecord } from "../core/boss-record";
import { serverClock } from "../core/clock";
import { saveGame, saveState } from "../core/save";
import { refreshTab } from "../core/screen";
import { getItemDisplay, tN } from "../core/text";
import { mark, notify } from "../core/toasts";
import { platform } from "../platform/platform";
import { _containerAccent } from "../world/chests";
import { attemptRuns, wbGuardAttempt } from "../world/end-attempt";
import { worldBossWeek } from "../world/weekly-bosses";
import { _wbAwayNotice } from "./away-notice";
import type { Hunt } from "./hunt";
import { _wbResumeLastAction } from "./paused";
import { keepPrepaid, prepaidOf, reserveAttempt } from "./shared-week";

/**
 * How an attempt ends: its time is up, the player fell or gave up, something else begins, or the player leaves the game
 * and the attempt goes on alone.
 */
export type EndReason = "done" | "died" | "fled" | "switched" | "background";

export interface Attempts {
  hunt: Hunt;
  unlocked(): boolean;
  runs(): boolean;
  /** Begins the attempt that the record counts, or goes on with the stored one. */
  begin(stored: boolean): void;
}

/** An attempt of this week that waits to be gone on with. */
export const hasStored = ({ aTicks, aWeek, week }: WeeklyBossRecord): boolean => aTicks > 0 && aWeek === week;

/** Starts an attempt. `fromResume` only goes on with the stored one; when that has ended meanwhile, so has its pause. */
export function startAttempt(attempts: Attempts, fromResume: boolean): void {
  const { hunt, unlocked, runs, begin } = attempts;
  if (!unlocked()) return;
  if (!serverClock.confirmed) {
    notify(tN("Waiting for the server clock. Try again in a moment."), "error");
    return;
  }
  const record = hunt.record();
  const { week } = record;
  if (week !== worldBossWeek() || runs() || hunt.now.starting) return;
  if (wbGuardAttempt(() => startAttempt(attempts, fromResume))) return;
  if (hasStored(record)) {
    begin(true);
    return;
  }
  if (fromResume) {
    _wbResumeLastAction(record);
    _wbAwayNotice();
    refreshTab(hunt.tab);
    return;
  }
  const prepaid = prepaidOf(record);
  if (prepaid) {
    record.att = Math.max(record.att, prepaid);
    record.prepaidAtt = 0;
    record.prepaidWeek = 0;
    begin(false);
  } else if (record.att >= hunt.family.attempts) notify(tN("No attempts left this week."), "error");
  else void reserveAndBegin(attempts, week);
}

async function reserveAndBegin({ hunt, begin }: Attempts, week: number): Promise<void> {
  const uid = saveState.signedInUid;
  let att: number | null;
  hunt.now.starting = true;
  try {
    att = await reserveAttempt(hunt, week);
  } catch (error) {
    console.warn(`${hunt.label} attempt not reserved:`, error instanceof Error ? error.message : error);
    notify(tN("Could not reach the server. Try again in a moment."), "error");
    return;
  } finally {
    hunt.now.starting = false;
  }
  const record = hunt.record();
  if (saveState.signedInUid !== uid || record.week !== week) return;
  if (att === null) {
    record.att = Math.max(record.att, hunt.family.attempts);
    saveGame();
    notify(tN("No attempts left this week."), "error");
    refreshTab(hunt.tab);
  } else if (attemptRuns() || !platform.visible()) keepPrepaid(hunt, week, att);
  else {
    record.att = Math.max(record.att + 1, att);
    begin(false);
  }
}

export const announceChest = (name: string): void =>
  notify(tN("{0} received.", mark(getItemDisplay(name), _containerAccent(name))), "success");

export const asPercent = (chance: number): number => Math.round(chance * 100);
