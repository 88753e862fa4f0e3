import type { OfflineResults } from "../src/offline/results";
import type { Account, CloudAccounts } from "../src/platform/cloud";
import type { Device } from "../src/platform/device";
import { fakeDevice, memoryStore } from "../src/platform/fake";
import { treeAt } from "../src/platform/local-tree";
import type { NativeSignIn } from "../src/platform/phone";
import type { NewPage, PageCode } from "./bundle";
import { Line, type Server } from "./server";
import type { World } from "./world";

/** Real ones come every second. Up to three are no pause. */
const HEARTBEAT_MS = 2900;
const SECOND = 1000;
/** Who plays on is saved in the cloud so often, and known there to have been here. */
export const SAVES = 360 * SECOND;
/** No line outlives a sleep that is longer. */
const LONGEST_LINE = 60 * SECOND;
/** Whoever signs in while the game runs has their own one by then, or a new one. */
const LONGEST_SIGN_IN = 30 * SECOND;
/** The longest that a request and its answer are under way. */
const LONG_WAY = 11 * SECOND;

/** One run of the game on a device, from its start until the page or the system ends it. */
class Page {
  alive = true;
  /** True time since which the system has stopped the page: what falls due waits. Null while it runs. */
  private frozenAt: number | null = null;
  /** How long that has lasted in all. */
  private slept = 0;
  /** The account is being deleted. */
  private leaving = false;
  private held: (() => void)[] = [];
  private readonly cancelled = new Set<number>();
  private frames: (() => void)[] = [];
  private readonly visibilityListeners: (() => void)[] = [];
  private readonly unloadListeners: (() => void)[] = [];
  private readonly networkListeners: ((online: boolean) => void)[] = [];
  private readonly appListeners: ((active: boolean) => void)[] = [];
  private readonly accountListeners: ((account: Account | null) => void)[] = [];
  private readonly startedAt: number;
  readonly line: Line;
  /** True time at which it last came into sight or went out of it. */
  shownSince = 0;
  /** True time up to which live play was counted. */
  private playedUntil: number;
  /** For how long somebody has played another account's game. */
  private astray = 0;

  constructor(
    readonly owner: SimDevice,
    readonly code: PageCode,
    readonly launchStorage: ReturnType<typeof memoryStore>,
    public shown: boolean,
  ) {
    const { world, server } = owner;
    this.startedAt = world.now;
    this.playedUntil = world.now;
    this.line = new Line(server, {
      online: () => owner.online,
      uid: () => owner.uid,
      deviceNow: () => owner.clock(),
      deliver: (ms, run) => this.later(ms, run),
    });
  }

  private later(ms: number, run: () => void): void {
    this.owner.world.after(ms, () => {
      if (!this.alive) return;
      if (this.frozen) this.held.push(run);
      else {
        this.owner.live();
        run();
        this.owner.live();
      }
    });
  }

  get frozen(): boolean {
    return this.frozenAt !== null;
  }

  freeze(): void {
    this.frozenAt ??= this.owner.world.now;
  }

  /** Milliseconds since the page began, on many devices without those for which it slept. */
  private monotonic(): number {
    const { world, clockSleeps } = this.owner;
    const asleep = this.slept + (this.frozenAt === null ? 0 : world.now - this.frozenAt);
    return world.now - this.startedAt - (clockSleeps ? asleep : 0);
  }

  thaw(): void {
    const asleep = this.owner.world.now - (this.frozenAt ?? this.owner.world.now);
    this.slept += asleep;
    this.frozenAt = null;
    if (asleep > LONGEST_LINE) this.line.renew();
    const held = this.held.splice(0);
    for (const run of held) this.later(0, run);
  }

  /** An app hears of it twice: as a page and as an app. */
  show(shown: boolean): void {
    this.shown = shown;
    this.shownSince = this.owner.world.now;
    if (this.owner.native) for (const run of this.appListeners) this.later(5, () => run(shown));
    if (shown) {
      this.thaw();
      for (const run of this.frames.splice(0)) this.later(16, run);
    }
    for (const run of this.visibilityListeners) run();
  }

  /** Live play counts up to now. */
  live(): void {
    const { code, owner, shown, playedUntil: from } = this;
    const { now } = owner.world;
    this.playedUntil = now;
    const awake = shown && !this.frozen;
    if (awake) owner.world.relive(from, HEARTBEAT_MS, code.heartbeat);
    const uid = code.live(from, now, awake);
    if (!uid) return;
    const last = owner.played.at(-1);
    if (last && last[1] === from && last[2] === uid) last[1] = now;
    else owner.played.push([from, now, uid]);
    const isSignedIn = owner.uid !== null && !owner.server.deleted.has(owner.uid);
    this.astray = uid === "nobody" && isSignedIn ? this.astray + now - from : 0;
    if (this.astray > LONGEST_SIGN_IN) owner.blame("plays on in another one's game");
  }

  unload(): void {
    for (const run of this.unloadListeners) run();
  }

  networkChanged(): void {
    this.line.refresh();
    for (const run of this.networkListeners) this.later(1, () => run(this.owner.online));
  }

  accountChanged(): void {
    const account = this.account();
    for (const run of this.accountListeners) this.later(1, () => run(account));
  }

  private account(): Account | null {
    const { uid } = this.owner;
    return uid ? { uid, email: `${uid}@example.org`, createdAt: 1 } : null;
  }

  /** How many times the record on the device had been written when this page last read or wrote it. */
  private known = 0;

  /** Called before the game is written, here or in the cloud. */
  private noteWrite(): void {
    if (this.known < this.owner.writes)
      this.owner.blame("written by a page that doesn't know what another one has played");
  }

  /** What the game sees of the device. */
  platform(): Device {
    const { owner } = this;
    const { storage, world } = owner;
    const write =
      (how: typeof storage.set): typeof storage.set =>
      (key, text) => {
        if (this.code.isRecord(key)) {
          this.noteWrite();
          this.known = ++owner.writes;
        }
        how(key, text);
      };
    const accounts: CloudAccounts = {
      current: () => this.account(),
      onChange: (run) => {
        this.accountListeners.push(run);
        this.later(50, () => run(this.account()));
      },
      signInWithToken: async (name) => {
        owner.uid = owner.server.uidOf(name);
        owner.accountChanged();
        return this.account() as Account;
      },
      signInWithPopup: async () => {
        if (!owner.online) throw new Error("no network");
        owner.signIns++;
        return accounts.signInWithToken(owner.chosen);
      },
      confirmWithToken: async () => {},
      confirmWithPopup: async () => {},
      freshToken: async () => owner.uid ?? "",
      clearProfile: async () => {},
      signOut: async () => {
        owner.uid = null;
        owner.accountChanged();
      },
    };
    const signIn: NativeSignIn = {
      initialize: async () => {},
      signIn: async () => ({ authentication: { idToken: owner.chosen } }),
      refresh: async () => (owner.uid ? { authentication: { idToken: owner.chosen } } : null),
      signOut: async () => {},
    };
    let lastId = 0;
    const fake = fakeDevice();
    const cloud = this.line.database();
    return {
      ...fake,
      storage: {
        ...storage,
        get: (key) => {
          if (this.code.isRecord(key)) this.known = owner.writes;
          return storage.get(key);
        },
        set: write(storage.set),
        setSoon: write(storage.setSoon),
      },
      launchStorage: this.launchStorage,
      clock: { deviceNow: () => owner.clock(), monotonicNow: () => this.monotonic() },
      timers: {
        after: (ms, run) => {
          const id = ++lastId;
          this.later(ms, () => {
            if (!this.cancelled.delete(id)) run();
          });
          return id;
        },
        every: (ms, run) => {
          const id = ++lastId;
          // What an activity does many times a second is counted by `live`.
          if (ms < SECOND) return id;
          const next = (): void => {
            if (this.cancelled.delete(id)) return;
            run();
            this.later(ms, next);
          };
          this.later(ms, next);
          return id;
        },
        cancel: (id) => void this.cancelled.add(id),
        // A slow phone: one frame in two seconds.
        frame: (run) => {
          if (this.shown) this.later(2000, () => (this.shown ? run() : this.frames.push(run)));
          else this.frames.push(run);
        },
        idle: (run, latestMs) => this.later(latestMs, run),
      },
      random: world.noise.draw,
      visible: () => this.shown,
      onVisibility: (run) => void this.visibilityListeners.push(run),
      onUnload: (run) => void this.unloadListeners.push(run),
      network: {
        online: () => owner.online,
        onChange: (run) => void this.networkListeners.push(run),
      },
      accounts,
      phone: {
        ...fake.phone,
        native: owner.native,
        signIn: owner.native ? signIn : null,
        onAppState: (run) => void this.appListeners.push(run),
      },
      cloud: {
        ...cloud,
        set: (path, value) => {
          if (path.endsWith("/backgroundTime") && this.code.state().owed)
            owner.blame("forgotten: a leave was moved that was still owed");
          if (path.startsWith("saves/") && this.leaving)
            owner.blame("left behind: a copy of an account that is being deleted");
          if (path.startsWith("saves/")) this.noteWrite();
          return cloud.set(path, value);
        },
      },
      post: async () => {
        this.leaving = true;
        const deleted = this.line.request(() => owner.server.delete(owner.chosen));
        const limit = new Promise<never>((_, fail) => this.later(30 * SECOND, () => fail(new Error("no answer"))));
        await Promise.race([deleted, limit]).finally(() => {
          this.leaving = false;
        });
        return { status: 200, text: '{"result":{"ok":true}}' };
      },
      reload: () => {
        const start = (): void => {
          if (!this.shown || !owner.online) return;
          // It asks whether the server has it. A page that asks twice starts anew once.
          this.later(world.noise.span(100, 2000), () => {
            if (!owner.online) return;
            owner.restarts++;
            owner.reload(this);
          });
        };
        this.visibilityListeners.push(start);
        this.networkListeners.push(start);
        start();
      },
    };
  }
}

/** A phone or a browser with the game on it, and what its owner may do with it. */
export class SimDevice {
  readonly storage = memoryStore();
  /** An app on a phone, or a page in a browser. */
  native: boolean;
  /** Only the clock that its owner sees goes on while it sleeps. */
  readonly clockSleeps: boolean;
  /** The page that the player looks at, or has looked at last. */
  page: Page | null = null;
  /** A second page of the game, of which nothing is to be seen. */
  behind: Page | null = null;
  /** How often the record on the device was written. */
  writes = 0;
  online = true;
  /** The account that is signed in; the device keeps it. */
  uid: string | null = null;
  /** The account that its owner picks when asked. */
  chosen = "";
  /** When somebody really played here, whatever the game has made of it. */
  readonly played: [from: number, to: number, uid: string][] = [];
  /** The reports that the player has seen, and from when to when. */
  readonly told: (Pick<OfflineResults, "time" | "xp"> & { page: Page; from: number; to: number; read: boolean })[] = [];
  /** What the player has knowingly given up by loading the copy in the cloud. */
  readonly givenUp: [from: number, to: number][] = [];
  private offlineSince = 0;
  /** Around leaves that the server heard of only when the network was back: no other device can know what came after the last save. */
  readonly toldLate: [from: number, to: number][] = [];
  /** True time of each account's last reset that was told to be through, and whether there was one that nobody was told about. */
  readonly resetAt: Record<string, number> = {};
  unsure = false;
  /** True time at which the new game took the old one's place in the cloud: another device may go on with it before the answer. */
  readonly resetFrom: Record<string, number> = {};
  /** A reset that the player waits for. */
  private resetting: Page | null = null;
  /** A page ended before the answer to its reset: the new game may be taken up later, and is paid from the reset on. */
  unheard = false;
  private wantsReset = false;
  /** Accounts that were deleted here, as far as the game knows. */
  readonly gone: string[] = [];
  /** True times at which another page changed the account. */
  readonly switched: number[] = [];
  /** What went wrong here that no record shows. */
  readonly faults: string[] = [];
  /** True times at which the game began to run, and at which it ended. */
  readonly starts: number[] = [];
  readonly ends: number[] = [];
  /** How often the game itself has started the page anew. */
  restarts = 0;
  /** How often the player has signed in in a browser, which starts that page anew. */
  signIns = 0;
  /** A page has told its player that the game is played elsewhere, and no page behind it was the reason. */
  sentAway = false;
  /** Device time minus true time. */
  skew = 0;
  /** When the page stopped in sight, in true time and by the device's clock. */
  private stalled = { at: 0, clock: 0 };

  constructor(
    readonly name: string,
    readonly world: World,
    readonly server: Server,
    private readonly newPage: NewPage,
  ) {
    this.native = world.chance(0.5);
    this.clockSleeps = world.traits.chance(0.5);
  }

  /** Notes a fault, once. */
  blame(fault: string): void {
    if (this.faults.includes(fault)) return;
    this.world.say(`FAULT ${fault}`);
    this.faults.push(fault);
  }

  get pages(): Page[] {
    return [this.page, this.behind].filter((page) => page !== null);
  }

  get shown(): boolean {
    return this.page?.shown ?? false;
  }

  clock(): number {
    return Math.floor(this.world.now + this.skew) + this.name.length;
  }

  private begin(place: "page" | "behind", shown: boolean, launchStorage = memoryStore()): void {
    if (this.uid && this.server.deleted.has(this.uid)) this.uid = null;
    const say = (line: string): void =>
      this.world.say(`  ${this.name}${this.behind?.launchStorage === launchStorage ? ", page behind" : ""}: ${line}`);
    const page = new Page(this, this.newPage(say), launchStorage, shown);
    this[place] = page;
    this.starts.push(this.world.now);
    page.line.refresh();
    page.code
      .start(
        page.platform(),
        () => this.world.now,
        (report) => this.tell(page, report),
        () => this.sendAway(),
      )
      .then(
        () => page.alive && this.live(),
        (error) => this.world.say(`${this.name} START FAILED ${error.stack}`),
      );
  }

  private sendAway(): void {
    this.world.say(`${this.name} SENDS ITS PLAYER AWAY`);
    if (this.behind && this.server.savedBy.get(this.uid ?? "") === this.behind.line)
      this.blame("sent away by a page that nobody looks at");
    else this.sentAway = true;
  }

  /** The player gets to see a report. */
  private tell(page: Page, { time, xp }: OfflineResults): void {
    const { now } = this.world;
    if (this.reportOn(page)) this.blame("unread: a report took the place of another one");
    this.told.push({ page, time, xp, from: now, to: Number.POSITIVE_INFINITY, read: false });
  }

  /** Live play counts up to now. */
  live(): void {
    for (const page of this.pages) page.live();
  }

  /** As `live`, and stores it: the game does so after every change. */
  private keep(): void {
    this.live();
    if (this.shown && !this.page?.frozen) this.page?.code.keep();
  }

  private forgetPage(page: Page): void {
    page.alive = false;
    this.ends.push(this.world.now);
    this.endReading(page, false);
    if (this.resetting !== page) return;
    this.unheard = true;
    this.resetting = null;
  }

  open(): void {
    if (this.page) {
      this.show(true);
      return;
    }
    this.begin("page", true);
  }

  show(shown: boolean): void {
    const { page } = this;
    if (!page || shown === this.shown) return;
    this.unstall();
    this.live();
    page.show(shown);
  }

  /** A browser shows the game in a second page, or opens one that the player doesn't look at. */
  openSecond(shown: boolean): void {
    if (this.native || !this.page || this.behind) return;
    if (!shown) {
      this.begin("behind", false);
      return;
    }
    this.putBehind();
    this.begin("page", true);
  }

  /** The player looks at the other page, and the one before may hear of it later than that one. */
  turnOver(lateMs = 0): void {
    const { behind } = this;
    if (!behind) return;
    this.putBehind(lateMs);
    this.page = behind;
    this.show(true);
  }

  private putBehind(lateMs = 0): void {
    const { page } = this;
    if (this.isUsed) page?.code.complete();
    this.giveUpReset();
    this.behind = page;
    if (!lateMs) {
      this.show(false);
      return;
    }
    this.unstall();
    this.keep();
    this.world.after(lateMs, () => {
      // It may have started anew since, or be looked at again.
      const { behind } = this;
      if (!behind?.shown) return;
      this.live();
      behind.show(false);
    });
  }

  freeze(): void {
    for (const page of this.pages) if (!page.shown) page.freeze();
  }

  /** The system stops the page although it is in sight, as when the screen locks over it. */
  stall(): void {
    if (!this.page || !this.shown) return;
    this.keep();
    if (!this.page.frozen) this.stalled = { at: this.world.now, clock: this.clock() };
    for (const page of this.pages) page.freeze();
  }

  unstall(): void {
    if (!this.page?.frozen || !this.shown) return;
    const { at, clock } = this.stalled;
    // The one clock has slept and the other was turned back: nothing tells the game of this time.
    if (this.clockSleeps && this.clock() - clock < HEARTBEAT_MS) this.givenUp.push([at, this.world.now]);
    this.live();
    this.page.thaw();
  }

  /** The page goes on, and hears only now that the player has left and is back. */
  answer(): void {
    if (!this.page?.frozen || !this.shown) return;
    this.unstall();
    this.page.show(false);
    this.page.show(true);
  }

  /** Whether the game answers its player. */
  get isUsed(): boolean {
    return this.shown && this.page?.frozen === false && this.page.code.state().running;
  }

  /** The open report goes, because the player has read it or because the page ends. */
  private endReading(page: Page, read: boolean): void {
    Object.assign(this.reportOn(page) ?? {}, { to: this.world.now, read });
  }

  private reportOn(page: Page) {
    return this.told.filter((report) => report.page === page && report.to > this.world.now).at(-1);
  }

  closeReport(): void {
    if (!this.page) return;
    this.endReading(this.page, true);
    this.page.code.closeReport();
  }

  /** Takes the copy in the cloud, and knows that what was played since is gone. */
  async loadByHand(): Promise<void> {
    const { page, uid, world } = this;
    if (!page || !uid || !this.isUsed) return;
    const asked = world.now;
    const copy = treeAt(this.server.tree, ["saves", uid]);
    const played = Object.values(Object(treeAt(copy, ["game", "chronicle", "played"])));
    // The copy was made before it arrived, and a dead line may have kept it for long.
    const made = Math.min(Number(treeAt(copy, ["timestamp"])) - LONG_WAY, Number(Object(played.at(-1))[1] ?? 0));
    if (await page.code.loadByHand()) this.givenUp.push([made, asked + LONG_WAY]);
  }

  /** Begins anew, but may not wait as long as that takes. */
  async reset(patience: number): Promise<void> {
    const { page, world, uid } = this;
    if (!page || !this.isUsed || this.resetting) return;
    this.live();
    this.wantsReset = true;
    world.after(patience, () => this.giveUpReset());
    this.resetting = page;
    const done = await page.code.reset(
      () => this.wantsReset,
      () => world.now,
    );
    this.resetting = null;
    if (!done) return;
    world.say(`${this.name} WAS RESET`);
    if (!this.wantsReset) this.blame("reset although the player had cancelled");
    // Who is signed out resets only the device, and the account's game may come back.
    if (uid) {
      this.resetAt[uid] = world.now;
      this.resetFrom[uid] = page.code.state().game.lastGrantedEnd ?? world.now;
    } else this.unsure = true;
  }

  /** Another page has signed somebody else in. */
  switchAccount(name: string): void {
    if (!this.page || !this.uid || this.native || !this.online) return;
    this.live();
    this.chosen = name;
    this.uid = this.server.uidOf(name);
    this.switched.push(this.world.now);
    this.accountChanged();
  }

  /** All pages of a browser share one account. */
  accountChanged(): void {
    for (const page of this.pages) page.accountChanged();
  }

  /** The window in which the player has asked for it is closed. */
  giveUpReset(): void {
    this.wantsReset = false;
  }

  async leaveForGood(): Promise<void> {
    const { page, uid } = this;
    if (!page || !uid || !this.isUsed) return;
    if (!(await page.code.leaveForGood())) return;
    this.gone.push(uid);
    this.world.say(`${this.name} HAS NO ACCOUNT ANY MORE`);
    if (page.alive && page.code.state().game.ownerUid === uid) this.blame("the game has outlived its account");
  }

  /** Ends a page; it may or may not get to know. Nobody sees another one until the player looks for it. */
  end(how: "closed" | "killed", page = this.page): void {
    if (!page) return;
    this.keep();
    if (how === "closed" && !page.frozen) {
      if (page.shown) this.show(false);
      page.unload();
    }
    this.forgetPage(page);
    if (page === this.page) this.page = this.behind;
    this.behind = null;
  }

  reload(page = this.page): void {
    if (!page) return;
    this.unstall();
    this.keep();
    page.unload();
    this.forgetPage(page);
    this.begin(page === this.page ? "page" : "behind", page.shown, page.launchStorage);
  }

  setOnline(online: boolean): void {
    if (online === this.online) return;
    this.live();
    if (!online) this.offlineSince = this.world.now;
    else if (this.page && !this.shown) this.toldLate.push([this.offlineSince - SAVES, this.world.now]);
    this.online = online;
    for (const page of this.pages) page.networkChanged();
  }

  hang(hung: boolean): void {
    for (const { line } of this.pages) {
      line.hung = hung;
      line.refresh();
    }
  }

  turnClock(skew: number): void {
    this.live();
    this.skew = skew;
    for (const page of this.pages) if (!page.frozen) page.code.heartbeat();
  }
}
