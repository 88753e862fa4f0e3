import published from "./access-rules.json";
import type { CloudDatabase } from "./cloud";
import type { Clock, KeyStore, Network } from "./device";
import { compareKeys, fillIn, fromTree, keysOf, type Tree, toTree, treeAt, withTreeAt } from "./local-tree";
import { accessRules } from "./rules";

const KEY = "quillfen_cloud";

/** The local server's clock is the device's; an offset of exactly nothing would count as no answer. */
const CLOCK_OFFSET_MS = 1;

const rules = accessRules(published.rules);

class Refused extends Error {
  readonly code = "PERMISSION_DENIED";
  constructor(path: string) {
    super(`PERMISSION_DENIED: no access to /${path}`);
  }
}

/**
 * The shared database for a game without a cloud project: kept in the browser's storage, shared by the accounts of this
 * device, and as inconvenient as a real one.
 */
export function localDatabase(device: {
  storage: KeyStore;
  clock: Clock;
  network: Network;
  /** The id of the signed-in account. */
  uid(): string | null;
}): CloudDatabase {
  const { storage, clock, network, uid } = device;
  const connectionListeners: ((connected: boolean) => void)[] = [];
  let wanted = true;
  let connected = network.online();
  let line: Promise<unknown> = Promise.resolve();
  let wake = (): void => {};

  const refreshConnection = (): void => {
    const next = wanted && network.online();
    if (next === connected) return;
    connected = next;
    if (next) wake();
    for (const run of connectionListeners) run(next);
  };
  network.onChange(refreshConnection);

  /** Calls are answered one after another, and wait while there is no connection. */
  const whenReachable = <T>(run: () => T): Promise<T> => {
    const answer = line.then(async () => {
      while (!connected) {
        await new Promise<void>((resolve) => {
          wake = resolve;
        });
      }
      return run();
    });
    line = answer.catch(() => {});
    return answer;
  };

  const load = (): Tree => JSON.parse(storage.get(KEY) ?? "null");
  const store = (tree: Tree): void => storage.set(KEY, JSON.stringify(tree));

  const asker = () => ({ uid: uid(), now: clock.deviceNow() + CLOCK_OFFSET_MS });

  const readAt = (keys: readonly string[]): Promise<Tree> =>
    whenReachable(() => {
      const tree = load();
      if (!rules.mayRead(tree, keys, asker())) throw new Refused(keys.join("/"));
      return treeAt(tree, keys);
    });

  /** Lands all changes, or none of them when the rules refuse one. */
  const land = (before: Tree, changes: readonly (readonly [keys: readonly string[], value: Tree])[]): Tree => {
    const by = asker();
    const after = changes.reduce(
      (tree, [keys, value]) => withTreeAt(tree, keys, fillIn(value, by.now, treeAt(before, keys))),
      before,
    );
    for (const [keys] of changes) {
      if (!rules.mayWrite(before, after, keys, by)) throw new Refused(keys.join("/"));
    }
    store(after);
    return after;
  };

  const write = async (values: Readonly<Record<string, unknown>>): Promise<void> => {
    const changes = Object.entries(values).map(([path, value]) => [keysOf(path), toTree(value)] as const);
    await whenReachable(() => void land(load(), changes));
  };

  return {
    read: async (path) => fromTree(await readAt(keysOf(path))),
    readRange: async (path, firstKey, lastKey) =>
      Object.fromEntries(
        Object.entries((await readAt(keysOf(path))) ?? {})
          .filter(([key]) => compareKeys(firstKey, key) <= 0 && compareKeys(key, lastKey) <= 0)
          .sort(([a], [b]) => compareKeys(a, b))
          .map(([key, child]) => [key, fromTree(child)]),
      ),
    set: (path, value) => write({ [path]: value }),
    update: write,
    transact: async (path, step) => {
      const keys = keysOf(path);
      // The device has no copy of the value yet: the first run is a guess against nothing.
      const guess = step(null);
      if (guess === undefined) return { committed: false, value: null };
      return whenReachable(() => {
        const tree = load();
        const current = treeAt(tree, keys);
        const next = current === null ? guess : step(fromTree(current));
        if (next === undefined) return { committed: false, value: fromTree(current) };
        return { committed: true, value: fromTree(treeAt(land(tree, [[keys, toTree(next)]]), keys)) };
      });
    },
    onClockOffset: (run) => void whenReachable(() => run(CLOCK_OFFSET_MS)),
    onConnection: (run) => {
      connectionListeners.push(run);
      void Promise.resolve().then(() => run(connected));
    },
    disconnect: () => {
      wanted = false;
      refreshConnection();
    },
    reconnect: () => {
      wanted = true;
      refreshConnection();
    },
  };
}
