import { deleteAccount } from "../src/cloud/delete-account";
import { loadCloudSave } from "../src/cloud/manual-load";
import { forgetPlayedElsewhere } from "../src/cloud/newer-copy";
import { resetEverywhere } from "../src/cloud/reset";
import { session } from "../src/cloud/session";
import { signInWithGoogle } from "../src/cloud/sign-in";
import { confirmSignOut } from "../src/cloud/sign-out";
import { fleeFight, startFight } from "../src/combat/fight-loop";
import { serverClock } from "../src/core/clock";
import { events } from "../src/core/events";
import { fight } from "../src/core/fight";
import { game, hasGame } from "../src/core/game";
import { run } from "../src/core/run";
import { SAVE_KEY, saveGame, saveState } from "../src/core/save";
import { screen } from "../src/core/screen";
import type { SkillId } from "../src/core/types";
import { resumeInRecord, withLastActivity } from "../src/offline/activity";
import { _flushPendingOfflineModal, reportWindow } from "../src/offline/deliver";
import { awayEvents } from "../src/offline/events";
import { simulators } from "../src/offline/grant";
import { awaitsGrant } from "../src/offline/owed";
import { liveOn } from "../src/offline/presence";
import { newAwayOutcome, newOfflineResults, type OfflineResults } from "../src/offline/results";
import type { Device } from "../src/platform/device";
import { usePlatform } from "../src/platform/platform";
import { connectRules } from "../src/rules";
import { launch } from "../src/shell/launch";
import { stopAction } from "../src/skilling/action";
import { startGathering } from "../src/skilling/gathering";

/*
 * The game without its screens, in the order in which the page starts it. Every run of a simulated page gets modules of
 * its own, so that nothing survives it but what was stored.
 */

/** What the player can do. Each pays XP of its own, so that a grant to the wrong one shows. */
export const DOINGS = {
  mining: () => startGathering("mining", "Copper Vein"),
  woodcutting: () => startGathering("woodcutting", "Tree"),
  attack: () => startFight("rat"),
} satisfies Partial<Record<SkillId, () => void>>;

/** What a record has lived through, in true time. It is part of the record, and so it shares its fate. */
export interface Chronicle {
  /** When the game first ran, and when somebody first played who knew the server's time: from then on absences count. */
  begun: number;
  counts: number;
  /** How much time away was granted until when, by the server's clock, to whom, and for which activity. */
  granted: [span: number, to: number, uid: string, skill: SkillId][];
  /** The same of live play. */
  played: [from: number, to: number, uid: string][];
  /** What the player has begun to do, and when. */
  did: [at: number, skill: SkillId][];
}

const chronicle = (): Chronicle => {
  const record = game as typeof game & { chronicle?: Partial<Chronicle> };
  record.chronicle ??= {};
  record.chronicle.granted ??= [];
  record.chronicle.played ??= [];
  record.chronicle.did ??= [];
  return record.chronicle as Chronicle;
};

/** The account whose game runs, also while it is signed out. Until its copy has been read, another one's may still be here. */
const who = (): string => {
  const uid = session.currentUser?.uid ?? game.ownerUid;
  return uid && (game.ownerUid ?? uid) === uid ? uid : "nobody";
};

/** What who does nothing is paid for. */
export const IDLE: SkillId = "fishing";
const atWork = (): SkillId => (fight.currentFight ? "attack" : (run.currentAction?.skill ?? IDLE));
const inRecord = (): SkillId =>
  game.fightTarget ? "attack" : game.lastAction?.type === "gathering" ? game.lastAction.skill : IDLE;

/** How the next grant goes wrong, if it does. */
const trouble = { nextGrantFails: false };
export function breakNextGrant(): void {
  trouble.nextGrantFails = true;
}

/** Stands in for the work of the player's character: one second away is worth one XP, and the chronicle tells when. */
function pay(skill: SkillId, span: number): void {
  game.skills[skill] += span / 1000;
  if (trouble.nextGrantFails) {
    trouble.nextGrantFails = false;
    throw new Error("the simulation broke off half way");
  }
  chronicle().granted.push([span, game.lastGrantedEnd ?? 0, who(), skill]);
}

Object.assign(simulators, {
  calculateOfflineProgress: (span = 0) => {
    resumeInRecord();
    return { ...newOfflineResults(span), xp: { [inRecord()]: span / 1000 } };
  },
  applyOfflineProgress: (results) => {
    if (results) pay(inRecord(), results.time);
    saveGame();
  },
  processBackgroundTime: (span) => {
    withLastActivity(() => pay(atWork(), span));
    saveGame();
    return newAwayOutcome();
  },
} satisfies typeof simulators);

/** The report that the player reads. */
let report: OfflineResults | null = null;
const isRead = (): boolean => report !== null;
Object.assign(reportWindow, { isOpen: isRead, isRead } satisfies typeof reportWindow);

/** The player closes the report; the next one may wait behind it. */
export function closeReport(): void {
  if (!report) return;
  report = null;
  _flushPendingOfflineModal();
}

/**
 * Starts the game; `told` hears of every report that the player gets to see, and `sentAway` of the question whether to
 * play here instead of elsewhere. Whoever is asked does.
 */
export async function start(
  device: Device,
  now: () => number,
  told: (results: OfflineResults) => void,
  sentAway: () => void,
): Promise<void> {
  usePlatform(device);
  if (forgetPlayedElsewhere()) sentAway();
  awayEvents.granted.on((results) => {
    report = results;
    told(results);
  });
  events.activityBegan.on(() => void chronicle().did.push([now(), atWork()]));
  connectRules();
  const opened = now();
  await launch({
    mayPlay: async () => true,
    async texts() {
      // A new game that another device has begun is as old as that, however long this page has waited to be looked at.
      chronicle().begun ??= Math.max(opened, game.lastGrantedEnd ?? 0);
    },
    draw: () => {},
    show: () => {},
    begin: () => {},
  });
}

/** Every game completes a quest that no other one has: it is named for the player and for when the game began. */
function completeOwnQuest(): void {
  const { completed } = game.quests;
  const quest = `${who()} ${chronicle().begun}`;
  if (!completed.includes(quest)) completed.push(quest);
}

/** Whose quests this game has done, and when the games began that they are from. */
export const questsDone = (): [owner: string, begun: number][] =>
  game.quests.completed.map((quest) => quest.split(" ")).map(([owner = "", begun]) => [owner, Number(begun)]);

const running = (): boolean => hasGame() && saveState.startupDone;

/**
 * Time has passed; while the page was shown, it was live play, and one second of that is worth one XP too. Tells for
 * whom it counted.
 */
export function live(from: number, to: number, shown: boolean): string | null {
  if (!running()) return null;
  const record = chronicle();
  record.begun ??= from;
  // A fight that rests earns nothing.
  if (!shown || (screen.fightsRest && fight.currentFight)) return null;
  if (serverClock.confirmed && !(session.currentUser && who() === "nobody")) record.counts ??= to;
  const last = record.played.at(-1);
  if (last && last[1] === from && last[2] === who()) last[1] = to;
  else if (to > from) record.played.push([from, to, who()]);
  if (who() !== "nobody") completeOwnQuest();
  game.skills[atWork()] += (to - from) / 1000;
  if (to - from > 30_000) saveGame();
  return who();
}

/** The game saves after every change. */
export const keep = saveGame;
export const isRecord = (key: string): boolean => key === SAVE_KEY;

/** A second of life. */
export const heartbeat = (): void => {
  if (running()) liveOn();
};

/** The player begins something else, or stops what runs. Tells what goes on then. */
export function begin(doing: keyof typeof DOINGS | null): SkillId {
  if (doing) DOINGS[doing]();
  else if (fight.currentFight) fleeFight();
  else if (run.currentAction) stopAction();
  return atWork();
}

/** What runs has just been completed once more. Quests ask for such work, so the cloud is to hear of it soon. */
export function complete(): void {
  if (run.currentAction) events.questStep.emit("gather", "Logs", 0);
}

export const loadByHand = loadCloudSave;

export async function reset(wanted: () => boolean, now: () => number): Promise<boolean> {
  const done = await resetEverywhere(wanted);
  if (done) chronicle().begun = now();
  saveGame();
  return done;
}

export const leaveForGood = (): Promise<boolean> => deleteAccount(() => {});
export const signIn = signInWithGoogle;
export const signOut = confirmSignOut;
export const state = () => ({
  running: running(),
  owed: awaitsGrant(),
  uid: hasGame() ? who() : "nobody",
  game,
});
