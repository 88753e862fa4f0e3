import type { FirebaseApp } from "@firebase/app";
import {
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

/** The shared database of the cloud project, as the account with this id reaches it. */
export function onlineDatabase(app: FirebaseApp, uid: () => string | null): CloudDatabase {
  const database = getDatabase(app);
  const unanswered = new Set<Promise<unknown>>();

  const write = async (values: Readonly<Record<string, unknown>>): Promise<void> => {
    const answer = update(ref(database), values);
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
    remove: (path) => write({ [path]: null }),
    update: write,
    transact: async (path, step) => {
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
    },
    onClockOffset: (run) => void onValue(ref(database, ".info/serverTimeOffset"), (offset) => run(offset.val())),
    onConnection: (run) => void onValue(ref(database, ".info/connected"), (connected) => run(connected.val() === true)),
    disconnect: () => goOffline(database),
    reconnect: () => goOnline(database),
  };
}
