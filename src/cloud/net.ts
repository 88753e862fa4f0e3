import { deviceNow } from "../core/clock";
import { after, cancel } from "../core/timers";
import { platform } from "../platform/platform";
import { session } from "./session";

export const messageOf = (error: unknown): string => (error instanceof Error ? error.message : String(error));

/** How the database has been connected lately, to go with the message of a failed call. */
export function _netDiag(): string {
  if (session.connected === null) return " [db unknown]";
  const seconds = ((deviceNow() - session.connectedAt) / 1000).toFixed(1);
  return ` [db ${session.connected ? "connected" : "NOT connected"} for ${seconds}s]`;
}

/** Without a network an answer comes soon, from what is here already, or not at all. */
const OFFLINE_MS = 1000;

/** Whether an answer can be hoped for. */
export const isReachable = (): boolean => platform.network.online() || session.connected === true;

/** The call goes on after the limit, but nobody hears of it any more. */
function race<T>(call: Promise<T>, ms: number, message: () => string): Promise<T> {
  return new Promise((resolve, reject) => {
    const limit = after(isReachable() ? ms : Math.min(ms, OFFLINE_MS), () => reject(new Error(message())));
    call.then(resolve, reject).finally(() => cancel(limit));
  });
}

/** A cloud call that fails instead of hanging: "<label> timed out". */
export const _netTimeout = <T>(call: Promise<T>, ms: number, label: string): Promise<T> =>
  race(call, ms, () => `${label} timed out${_netDiag()}`);

/** As `_netTimeout`, with the limit in the message. */
export const _withTimeout = <T>(call: Promise<T>, ms: number, label: string): Promise<T> =>
  race(call, ms, () => `${label} timed out after ${ms}ms${_netDiag()}`);

/** Reads over a new connection: one that hangs is mostly dead without knowing it. Tries twice, for the second time longer. */
export async function readAnew(path: string, limitsMs: readonly [number, number], label: string): Promise<unknown> {
  const read = (ms: number) => _netTimeout(platform.cloud.read(path), ms, label);
  platform.cloud.reconnect();
  try {
    return await read(limitsMs[0]);
  } catch {
    platform.cloud.disconnect();
    platform.cloud.reconnect();
    return read(limitsMs[1]);
  }
}
