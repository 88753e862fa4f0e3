import { VERSION } from "../content/version";
import { deviceNow, serverClock } from "../core/clock";
import { game, hasGame } from "../core/game";
import { _diagMask, diag } from "../core/log";
import { PENDING_REPORT_KEY } from "../core/save";
import { curLang } from "../core/text";
import { away, returning } from "../offline/away";
import { owed } from "../offline/owed";
import { tries } from "../offline/return";
import { platform } from "../platform/platform";
import { _netDiag, messageOf } from "./net";
import { session } from "./session";

/** A moment as people read it; what is none stays as it is. */
const time = (ms: unknown): string => (typeof ms === "number" && ms > 0 ? new Date(ms).toISOString() : String(ms));

const json = (value: unknown): string => String(JSON.stringify(value));

const HEADER: readonly (() => string)[] = [
  () => `Quillfen ${VERSION} ${platform.phone.native ? "native" : "web"} lang ${curLang()}`,
  () => `uid ${session.currentUser?.uid ?? "signed out"} signedIn ${session.isSignedIn}`,
  () =>
    `device ${time(deviceNow())} serverOffset ${Math.round(serverClock.offset)}ms confirmed ${serverClock.confirmed}`,
  () => `online ${platform.network.online()} hidden ${!platform.visible()} ua ${navigator.userAgent}`,
  () => `network${_netDiag()}`,
  () => {
    const { lastSave, lastProcessedBgTime, lastGrantedEnd, lastServerMs, leftAtServerEst } = record();
    const times = { lastSave, lastProcessedBgTime, lastGrantedEnd, lastServerMs, leftAt: leftAtServerEst };
    return Object.entries(times)
      .map(([name, ms]) => `${name} ${time(ms)}`)
      .join(" ");
  },
  () =>
    `anchorPending ${owed._offlineAnchorPending} fgPipeline ${returning()} bgCalc ${away.returnStage === "granting"} ` +
    `retries ${tries._fgReadRetries} windowMarker ${time(record().lastProcessedBgTime)}`,
  () => {
    const { lastAction, fightTarget, autoFight, lastActivity } = record();
    return `lastAction ${json(lastAction)} fightTarget ${fightTarget} autoFight ${autoFight} lastActivity ${json(lastActivity)}`;
  },
  () =>
    `parkedWelcomeBack ${Boolean(platform.storage.get(PENDING_REPORT_KEY))} ` +
    `seenVersion ${platform.storage.get("quillfen_seen_version")}`,
];

const record = (): Partial<typeof game> => (hasGame() ? game : {});

function line(write: () => string): string {
  try {
    return write();
  } catch (error) {
    return `n/a (${messageOf(error)})`;
  }
}

/** What support needs to find lost progress: how saving and the time away stand, and what the log says. */
export const _diagText = (): string => [...HEADER.map(line), "----", ...diag._diagLog].map(_diagMask).join("\n");
