import published from "../src/platform/access-rules.json";
import type { CloudDatabase } from "../src/platform/cloud";
import { fillIn, fromTree, isWritten, keysOf, type Tree, toTree, treeAt, withTreeAt } from "../src/platform/local-tree";
import { accessRules } from "../src/platform/rules";
import type { World } from "./world";

const rules = accessRules(published.rules);
/** A dead line is noticed by itself after this long. */
const NOTICED_MS = 45_000;

/** The shared database, and what can go wrong on the way to it. */
export class Server {
  tree: Tree = null;
  private refusesUntil = 0;
  /** How often the account behind each name was deleted; who signs in again gets a new one. */
  private readonly deletions = new Map<string, number>();
  readonly deleted = new Set<string>();
  /** Whose line has brought the copy of each account. */
  readonly savedBy = new Map<string | undefined, Line>();

  /** Called before a write is carried out that came by this line. */
  onWrite = (_line: Line, _before: Tree, _after: Tree): void => {};
  /** Called with what the rules have refused. */
  onRefusal = (_line: Line, _before: Tree, _after: Tree): void => {};

  constructor(readonly world: World) {}

  /** Refuses all writes for a while. */
  refuse(ms: number): void {
    this.refusesUntil = this.world.now + ms;
  }

  /** The account that somebody has now. */
  uidOf(name: string): string {
    return `${name}${this.deletions.get(name) ?? ""}`;
  }

  /** Deletes an account with all that it has; nothing may be written in its name any more. */
  delete(name: string): void {
    const uid = this.uidOf(name);
    for (const path of ["saves", "players"]) this.tree = withTreeAt(this.tree, [path, uid], null);
    this.deleted.add(uid);
    this.deletions.set(name, (this.deletions.get(name) ?? 0) + 1);
  }

  /** Carries a request out and gives the answer, or throws. */
  answer(line: Line, uid: string | null, values: Readonly<Record<string, Tree>>): void {
    const { now } = this.world;
    const entries = Object.entries(values).map(([path, value]) => [keysOf(path), value] as const);
    const after = entries.reduce(
      (tree, [keys, value]) => withTreeAt(tree, keys, fillIn(value, now, treeAt(tree, keys))),
      this.tree,
    );
    const allowed = entries.every(([keys]) => rules.mayWrite(this.tree, after, keys, { uid, now }));
    if (!allowed) this.onRefusal(line, this.tree, after);
    if (!allowed || now < this.refusesUntil) throw refusal();
    this.onWrite(line, this.tree, after);
    this.tree = after;
    for (const [[place, owner]] of entries) if (place === "saves") this.savedBy.set(owner, line);
  }

  read(uid: string | null, path: string): Tree {
    const keys = keysOf(path);
    if (!rules.mayRead(this.tree, keys, { uid, now: this.world.now })) throw refusal();
    return treeAt(this.tree, keys);
  }
}

class CutOff extends Error {}

const refusal = (): Error => Object.assign(new Error("PERMISSION_DENIED"), { code: "PERMISSION_DENIED" });

interface Request {
  /** A transaction's write is given up when the connection ends before its answer. */
  once?: boolean;
  sent?: boolean;
  ask: () => unknown;
  resolve: (answer: unknown) => void;
  reject: (error: unknown) => void;
}

/**
 * One page's line to the server. Requests arrive in order. What was sent on a line that breaks before the answer is sent
 * again on the next one, so the server may carry it out twice.
 */
export class Line {
  /** The network carries nothing, though the device may not know it yet. */
  hung = false;
  private wanted = true;
  private up = false;
  /** One more for every new connection; answers of earlier ones are lost. */
  private connection = 0;
  private waiting: Request[] = [];
  private lastArrival = 0;
  private readonly connectionListeners: ((up: boolean) => void)[] = [];
  private readonly clockListeners: ((ms: number | null) => void)[] = [];

  constructor(
    private readonly server: Server,
    private readonly page: {
      online(): boolean;
      uid(): string | null;
      deviceNow(): number;
      /** Runs the page's code later, if the page still lives. */
      deliver(ms: number, run: () => void): void;
    },
  ) {}

  /** Call after everything that may bring the line up or down. */
  refresh(): void {
    const up = this.wanted && this.page.online() && !this.hung;
    if (up === this.up) return;
    this.up = up;
    const connection = ++this.connection;
    if (up) {
      // Nothing is answered before the two have greeted each other.
      const greeting = this.latency();
      this.lastArrival = this.server.world.now + greeting;
      this.page.deliver(greeting, () => {
        if (connection !== this.connection) return;
        const offset =
          this.server.world.now - this.page.deviceNow() + Math.round(this.server.world.noise.draw() * 40 - 20) || 1;
        for (const run of this.clockListeners) run(offset);
        for (const run of this.connectionListeners) run(true);
      });
      for (const request of this.waiting) this.send(request);
    } else {
      for (const request of this.waiting.filter(({ once, sent }) => once && sent)) {
        this.waiting.splice(this.waiting.indexOf(request), 1);
        this.page.deliver(1, () => request.reject(new CutOff("disconnect")));
      }
      // A device without a network knows it at once; a dead line takes its time.
      this.page.deliver(this.hung && this.page.online() ? NOTICED_MS : 1, () => {
        if (connection === this.connection) for (const run of this.connectionListeners) run(false);
      });
    }
  }

  /** The line breaks, and the next one takes its place at once. */
  renew(): void {
    const { wanted } = this;
    this.wanted = false;
    this.refresh();
    this.wanted = wanted;
    this.refresh();
  }

  private latency(): number {
    const { noise } = this.server.world;
    return noise.span(10, noise.chance(0.1) ? 9000 : 300);
  }

  request<T>(ask: () => T, once = false): Promise<T> {
    return new Promise<T>((resolve, reject) => {
      const request: Request = { ask, resolve: resolve as (answer: unknown) => void, reject, once };
      this.waiting.push(request);
      if (this.up) this.send(request);
    });
  }

  private send(request: Request): void {
    const { world } = this.server;
    const connection = this.connection;
    request.sent = true;
    this.lastArrival = Math.max(this.lastArrival, world.now + this.latency());
    world.after(this.lastArrival - world.now, () => {
      let settle: () => void;
      try {
        const answer = request.ask();
        settle = () => request.resolve(answer);
      } catch (error) {
        settle = () => request.reject(error);
      }
      this.page.deliver(this.latency(), () => {
        if (connection !== this.connection) return;
        const place = this.waiting.indexOf(request);
        if (place < 0) return;
        this.waiting.splice(place, 1);
        settle();
      });
    });
  }

  database(): CloudDatabase {
    const { server } = this;
    const write = (values: Readonly<Record<string, unknown>>): Promise<void> => {
      const trees = Object.fromEntries(Object.entries(values).map(([path, value]) => [path, toTree(value)]));
      const uid = this.page.uid();
      // The server judges by who is signed in on the line by then.
      return this.request(() => server.answer(this, this.page.uid() === uid ? uid : null, trees));
    };
    const read = (path: string): Promise<Tree> => this.request(() => server.read(this.page.uid(), path));
    return {
      read: async (path) => fromTree(await read(path)),
      readRange: async () => ({}),
      set: (path, value) => write({ [path]: value }),
      update: write,
      transact: async (path, step) => {
        const uid = this.page.uid();
        for (;;) {
          const known = await read(path);
          const next = step(fromTree(known));
          if (next === undefined) return { committed: false, value: fromTree(known) };
          const tree = toTree(next);
          try {
            const landed = await this.request(() => {
              if (JSON.stringify(server.read(uid, path)) !== JSON.stringify(known)) return null;
              server.answer(this, uid, { [path]: tree });
              return { committed: true, value: fromTree(server.read(uid, path)) };
            }, true);
            if (landed) return landed;
          } catch (error) {
            if (!(error instanceof CutOff)) throw error;
            const value = await read(path);
            if (isWritten(tree, value)) return { committed: true, value: fromTree(value) };
          }
        }
      },
      onClockOffset: (run) => void this.clockListeners.push(run),
      onConnection: (run) => void this.connectionListeners.push(run),
      disconnect: () => {
        this.wanted = false;
        this.refresh();
      },
      reconnect: () => {
        this.wanted = true;
        this.refresh();
      },
    };
  }
}
