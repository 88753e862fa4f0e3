import type { FirebaseApp } from "@firebase/app";
import {
  type Database,
  endAt,
  getDatabase,
  goOffline,
  goOnline,
  onValue,
  orderByKey,
  type Query,
  query,
  ref,
  runTransaction,
  startAt,
  update,
} from "@firebase/database";
import type { CloudDatabase } from "./cloud";
import { isWritten, toTree } from "./local-tree";

/** The client gives transactions up when the connection ends before their answer comes. */
const isCutOff = (error: unknown): boolean => error instanceof Error && error.message === "disconnect";

/** How long what is written may go without an answer. */
const PATIENCE_MS = 30_000;

/**
 * A line can be dead without knowing it. Over a new one, the client sends again what had no answer. Each gets more time than
 * the one before it, until an answer comes: a slow line must come to the end of a long record. Hand it what is written, and
 * no reads: those have limits of their own.
 */
function watchLine(database: Database): <T>(answer: Promise<T>) => Promise<T> {
  let connected = false;
  let waiting = 0;
  let patienceMs = PATIENCE_MS;
  let limit: ReturnType<typeof setTimeout> | undefined;

  const renew = (): void => {
    patienceMs *= 4;
    goOffline(database);
    goOnline(database);
  };
  const watch = (): void => {
    clearTimeout(limit);
    if (connected && waiting) limit = setTimeout(renew, patienceMs);
  };
  onValue(ref(database, ".info/connected"), (state) => {
    connected = state.val() === true;
    watch();
  });
  return async (answer) => {
    if (waiting++ === 0) watch();
    try {
      const value = await answer;
      patienceMs = PATIENCE_MS;
      return value;
    } finally {
      waiting--;
      watch();
    }
  };
}

/** The shared database of the cloud project, as the account with this id reaches it. */
export function onlineDatabase(app: FirebaseApp, uid: () => string | null): CloudDatabase {
  const database = getDatabase(app);
  const unanswered = new Set<Promise<unknown>>();
  const watched = watchLine(database);

  const write = async (values: Readonly<Record<string, unknown>>): Promise<void> => {
    const answer = watched(update(ref(database), values));
    unanswered.add(answer);
    await answer.finally(() => unanswered.delete(answer));
  };

  /** Follows a value, and gives back how to stop once it is there. */
  const follow = (place: Query) =>
    new Promise<() => void>((resolve, reject) => {
      const stop = onValue(place, () => resolve(() => stop()), reject);
    });

  /** The client shows writes before they land. So a read waits for the answers to those that were sent before it. */
  const readAt = async (place: Query) => {
    await Promise.allSettled(unanswered);
    return new Promise<Parameters<Parameters<typeof onValue>[1]>[0]>((resolve, reject) => {
      onValue(place, resolve, reject, { onlyOnce: true });
    });
  };

  const read = async (path: string): Promise<unknown> => (await readAt(ref(database, path))).val();

  const transact: CloudDatabase["transact"] = async (path, step) => {
    const place = ref(database, path);
    for (;;) {
      // With the stored value at hand, the first run of the step is no guess.
      const stop = await follow(place);
      let wanted: unknown;
      const remember = (current: unknown) => {
        wanted = step(current);
        return wanted;
      };
      try {
        const { committed, snapshot } = await runTransaction(place, remember, { applyLocally: false });
        return { committed, value: snapshot.val() };
      } catch (error) {
        // Somebody else may have written the same number, and then it says nothing about one's own.
        const isOwn = path.split("/").includes(uid() ?? "");
        if (!isCutOff(error) || !isOwn) throw error;
      } finally {
        stop();
      }
      // Whether it landed before the connection ended, only the stored value can say. The client forgets what it knew
      // of that value a moment later.
      await new Promise((resolve) => setTimeout(resolve));
      const value = await read(path);
      if (isWritten(toTree(wanted), toTree(value))) return { committed: true, value };
    }
  };

  return {
    read,
    readRange: async (path, firstKey, lastKey) => {
      const children: Record<string, unknown> = {};
      const found = await readAt(query(ref(database, path), orderByKey(), startAt(firstKey), endAt(lastKey)));
      found.forEach((child) => {
        children[String(child.key)] = child.val();
      });
      return children;
    },
    set: (path, value) => write({ [path]: value }),
    update: write,
    transact: (path, step) => watched(transact(path, step)),
    onClockOffset: (run) => void onValue(ref(database, ".info/serverTimeOffset"), (offset) => run(offset.val())),
    onConnection: (run) => void onValue(ref(database, ".info/connected"), (connected) => run(connected.val() === true)),
    disconnect: () => goOffline(database),
    reconnect: () => goOnline(database),
  };
}
