import { HOUR_MS, serverClock } from "../core/clock";
import { game } from "../core/game";
import { knowsVersion } from "./gate";
import { type CloudGame, resetsOf, totalXp } from "./record";

const MUCH_OLDER_MS = HOUR_MS;
/** How far a clock that no server has confirmed may be off. */
const SKEW_MS = 2 * HOUR_MS;

export interface Comparison {
  /** When the record here was saved, by the server's clock. */
  localTime: number;
  cloudTime: number;
  cloudTotalXP: number;
  localTotalXP: number;
  /** Negative when the record here is the older one. */
  timeDiff: number;
  /** The record here is much older and yet has more XP: most likely the two don't belong together. */
  suspiciousConflict: boolean;
  /** The copy is of a game that was begun after this one. */
  wasReset: boolean;
  useCloud: boolean;
}

/** The record here as it was at an earlier moment. */
export interface LocalSide {
  lastSave: number;
  xp: number;
}

const onServer = (deviceMs: number): number => deviceMs + (serverClock.ready ? serverClock.offset : 0);

/** When a copy was made. One from this device may land long after that, and what came in between is only here. */
const madeAt = ({ lastSave }: CloudGame, landedAt: number): number =>
  lastSave && knowsVersion(lastSave) ? Math.min(landedAt, onServer(lastSave)) : landedAt;

/** Weighs the account's cloud copy against the record here, or against how that one was at the launch. */
export function _cloudCompare(
  cloudGame: CloudGame,
  cloudTimestamp: number | undefined,
  { forceCloud = false, localSide }: { forceCloud?: boolean; localSide?: LocalSide } = {},
): Comparison {
  const local = localSide ?? { lastSave: game.lastSave || 0, xp: totalXp(game) };
  const localTime = onServer(local.lastSave);
  const cloudTime = madeAt(cloudGame, cloudTimestamp || 0);
  const cloudTotalXP = totalXp(cloudGame);
  const localTotalXP = local.xp;
  const timeDiff = localTime - cloudTime;
  const skew = serverClock.confirmed ? 0 : SKEW_MS;
  const muchOlder = timeDiff < -Math.max(MUCH_OLDER_MS, skew);
  const resets = resetsOf(cloudGame) - resetsOf(game);
  const suspiciousConflict = resets === 0 && muchOlder && localTotalXP > cloudTotalXP;
  const cloudIsAhead = cloudTotalXP > localTotalXP || muchOlder || (timeDiff <= -skew && cloudTotalXP >= localTotalXP);
  const wasReset = resets > 0;
  const useCloud = forceCloud || wasReset || (resets === 0 && !suspiciousConflict && cloudIsAhead);
  return { localTime, cloudTime, cloudTotalXP, localTotalXP, timeDiff, suspiciousConflict, wasReset, useCloud };
}
