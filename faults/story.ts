import { type Tree, treeAt } from "../src/platform/local-tree";
import type { NewPage, PageCode } from "./bundle";
import { SAVES, SimDevice } from "./device";
import type { Chronicle } from "./page";
import { type Line, Server } from "./server";
import { START, World } from "./world";

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/** What who does nothing is paid for. */
const IDLE = "fishing";

const ACCOUNTS = ["ada", "ben"];

export interface Outcome {
  /** What was broken; empty when all is well. */
  faults: string[];
  log: string[];
}

/** What a story may contain. Fewer kinds of trouble make a fault easier to read. */
export interface Plot {
  devices: number;
  accounts: number;
  network: boolean;
  refusals: boolean;
  clocks: boolean;
  brokenGrants: boolean;
  /** The player may leave one device open while playing on the other. */
  bothOpen: boolean;
  /** The player signs out and plays on beneath the banner. */
  signOuts: boolean;
  /** The player begins something else now and then. */
  switches: boolean;
  /** The device stops the page while it is in sight. */
  stalls: boolean;
  /** The player takes the copy in the cloud by hand. */
  loads: boolean;
  resets: boolean;
  deletions: boolean;
  /** The player glances at the game and away again, or can't wait until it has counted the time away. */
  haste: boolean;
  /** The game is open in two pages of a browser, of which the player sees one at a time. */
  pages: boolean;
  /** The player leaves while a question is open, behind which the page stands still. */
  questions: boolean;
  /** The game starts before the device has a network. */
  earlyStarts: boolean;
}

const plotOf = (world: World): Plot => ({
  devices: world.chance(0.3) ? 2 : 1,
  accounts: world.chance(0.25) ? 2 : 1,
  network: world.chance(0.6),
  refusals: world.chance(0.3),
  clocks: world.chance(0.2),
  brokenGrants: world.chance(0.2),
  bothOpen: world.chance(0.1),
  signOuts: world.chance(0.2),
  switches: world.chance(0.6),
  stalls: world.chance(0.2),
  loads: world.chance(0.25),
  resets: world.chance(0.25),
  deletions: world.chance(0.1),
  haste: world.chance(0.4),
  pages: world.extras.chance(0.25),
  questions: world.extras.chance(0.15),
  earlyStarts: world.extras.chance(0.25),
});

/** Plays one story from its seed: some days of a player's life with the game, and of everything that goes wrong in them. */
export async function tellStory(seed: number, newPage: NewPage, only: Partial<Plot> = {}): Promise<Outcome> {
  const world = new World(seed);
  const server = new Server(world);
  const faults: string[] = [];
  const plot = { ...plotOf(world), ...only };
  const devices = ["phone", "tablet"].slice(0, plot.devices).map((name) => new SimDevice(name, world, server, newPage));
  watchCopies(server, plot, devices, {
    push: (fault) => {
      faults.push(fault);
      world.say(`FAULT ${fault}`);
    },
  });
  const accounts = ACCOUNTS.slice(0, plot.accounts);
  for (const device of devices) device.chosen = device.uid = "ada";
  let [hand] = devices as [SimDevice];
  if (plot.pages) hand.native = false;
  world.say(`plot ${JSON.stringify(plot)}`);

  const acts: [weight: number, name: string, act: () => void | Promise<void>][] = [
    [6, "opens the game", () => hand.open()],
    [3, "puts it away", () => hand.show(false)],
    [1, "closes it", () => hand.end("closed")],
    [1, "is thrown out by the system", () => hand.end("killed")],
    [1, "has its page stopped", () => hand.freeze()],
    [1, "reloads", () => hand.reload()],
    [2, "has its report closed", () => hand.closeReport()],
  ];
  const use = (run: (code: PageCode) => void): void => {
    hand.live();
    if (hand.page && hand.isUsed) run(hand.page.code);
    hand.live();
  };
  /** One thing, and within some seconds the next. */
  const soon =
    (first: () => void, ms: number, next: () => void): (() => Promise<void>) =>
    async () => {
      first();
      await world.pass(world.span(20, ms));
      next();
    };
  if (plot.haste)
    acts.push(
      [
        5,
        "is left for a moment",
        soon(
          () => hand.show(false),
          5 * SECOND,
          () => hand.open(),
        ),
      ],
      [
        5,
        "gets a glance",
        soon(
          () => hand.open(),
          5 * SECOND,
          () => hand.show(false),
        ),
      ],
      [
        3,
        "is put to sleep after a glance",
        soon(
          () => hand.open(),
          5 * SECOND,
          () => {
            hand.show(false);
            hand.freeze();
          },
        ),
      ],
    );
  if (plot.pages) {
    const turnOver = (): void => hand.turnOver();
    acts.push(
      [4, "has a second page opened", () => hand.openSecond(true)],
      [1, "has a second page opened behind the first", () => hand.openSecond(false)],
      [5, "shows the other page", turnOver],
      [1, "has the page behind closed", () => hand.end("closed", hand.behind)],
      [0.5, "has the page behind thrown out by the system", () => hand.end("killed", hand.behind)],
      [
        2,
        "has a page closed, and shows the other",
        () => {
          hand.end("closed");
          hand.show(true);
        },
      ],
      [1, "shows the other page for a moment", soon(turnOver, 5 * SECOND, turnOver)],
    );
    if (plot.haste)
      acts.push(
        [2, "shows the other page, and the first hears of it late", () => hand.turnOver(world.span(1, 50))],
        [
          2,
          "is opened twice",
          soon(
            () => hand.open(),
            2 * SECOND,
            () => hand.openSecond(true),
          ),
        ],
      );
  }
  if (plot.switches) {
    for (const doing of ["mining", "woodcutting", "attack", null] as const) {
      const begin = (): void =>
        use((code) => {
          const does = code.begin(doing);
          if (doing && does !== doing) faults.push(`not begun: ${doing}, but ${does} goes on`);
        });
      acts.push([doing ? 1 : 0.3, `begins ${doing ?? "nothing"}`, begin]);
      if (plot.haste)
        acts.push([0.8, `is opened for ${doing ?? "nothing"}`, soon(() => hand.open(), 2 * SECOND, begin)]);
    }
  }
  if (plot.stalls) {
    acts.push([1, "stands still in sight", () => hand.stall()], [1, "goes on", () => hand.unstall()]);
  }
  if (plot.questions)
    acts.push([
      2,
      "is left with a question open, which is answered later",
      async () => {
        hand.stall();
        await world.pass(world.span(SECOND, 6 * HOUR));
        hand.answer();
      },
    ]);
  if (plot.earlyStarts)
    acts.push([
      3,
      "starts before it has a network",
      async () => {
        hand.end("killed");
        hand.setOnline(false);
        hand.open();
        await world.pass(world.span(SECOND, MINUTE));
        hand.setOnline(true);
      },
    ]);
  const load = (): void => void hand.loadByHand();
  const switchAccount = (): void => hand.switchAccount(world.pick(accounts));
  if (plot.loads) acts.push([1, "loads the copy", load]);
  if (plot.loads && plot.haste) acts.push([2, "is opened to load the copy", soon(() => hand.open(), 2 * SECOND, load)]);
  if (plot.loads && plot.accounts > 1)
    acts.push([3, "has its account changed while it loads the copy", soon(load, SECOND, switchAccount)]);
  const reset = (): void => void hand.reset(world.span(SECOND, HOUR));
  if (plot.resets) acts.push([0.5, "is reset", reset]);
  if (plot.resets && plot.haste) acts.push([3, "is opened to be reset", soon(() => hand.open(), 2 * SECOND, reset)]);
  if (plot.resets && plot.network)
    acts.push([1, "loses the network over a reset", soon(reset, SECOND, () => hand.setOnline(false))]);
  if (plot.deletions && plot.devices === 1 && plot.accounts === 1)
    acts.push(
      [1, "has its account deleted", () => void hand.leaveForGood()],
      [1, "signs in", () => void signIn(hand, "ada")],
    );
  if (plot.network) {
    acts.push(
      [1, "loses the network", () => hand.setOnline(false)],
      [2, "has a network", () => hand.setOnline(true)],
      [0.5, "has a dead line", () => hand.hang(true)],
      [1, "has a good line", () => hand.hang(false)],
    );
  }
  if (plot.refusals) {
    acts.push([0.7, "is refused by the server", () => server.refuse(world.span(1000, HOUR))]);
  }
  if (plot.clocks)
    acts.push([0.7, "has its clock turned", () => hand.turnClock(world.pick([-1, 1]) * world.span(1000, 8 * HOUR))]);
  if (plot.brokenGrants) acts.push([0.7, "has a grant break", () => hand.page?.code.breakNextGrant()]);
  // Elsewhere the copy of another device or account may rightly replace what was played without one.
  if (plot.signOuts && plot.devices === 1 && plot.accounts === 1) {
    acts.push([1, "signs out", () => void signOut(hand)], [2, "signs in", () => void signIn(hand, "ada")]);
  }
  if (plot.accounts > 1) {
    acts.push(
      [0.7, "changes the account", () => void changeAccount(hand, world.pick(accounts))],
      [0.3, "has its account changed by another page", switchAccount],
      [1, "is opened and has its account changed", soon(() => hand.open(), SECOND, switchAccount)],
      [
        1,
        "is signed in to one account, and by another page to the next",
        async () => {
          void signOut(hand);
          await world.pass(10 * SECOND);
          await soon(() => void signIn(hand, world.pick(accounts)), 2 * SECOND, switchAccount)();
        },
      ],
    );
  }
  if (plot.devices > 1) {
    const swap = (): void => {
      if (!plot.bothOpen) hand.show(false);
      hand = devices.find((device) => device !== hand) as SimDevice;
    };
    acts.push([1.5, "is swapped for the other device", swap]);
    if (plot.loads && plot.resets)
      acts.push([
        3,
        "is reset, and the other device fetches the new game",
        async () => {
          hand.open();
          await world.pass(world.span(SECOND, MINUTE));
          reset();
          await world.pass(world.span(SECOND, MINUTE));
          swap();
          hand.open();
          await world.pass(world.span(20, 2 * SECOND));
          load();
        },
      ]);
  }
  const steps = Math.round(world.span(4, 30));
  for (let i = 0; i < steps; i++) {
    const [, name, act] = world.weigh(acts);
    world.say(`${hand.name} ${name}`);
    await act();
    await world.pass(hand.shown ? world.span(50, 20 * MINUTE) : world.span(50, 6 * HOUR));
  }

  // Everything works again, and the player opens the game twice more.
  server.refuse(0);
  for (const device of devices) {
    device.turnClock(0);
    device.unstall();
    device.hang(false);
    device.setOnline(true);
  }
  for (let i = 0; i < 4; i++) {
    for (const device of devices) {
      if (i === 2) device.end("closed");
      else device.show(false);
    }
    await world.pass(HOUR);
    world.say(`${hand.name} opens the game to see`);
    hand.open();
    await world.pass(SECOND * 30);
    void signIn(hand, hand.chosen);
    await world.pass(8 * MINUTE);
    hand.closeReport();
  }
  hand.live();
  return { faults: [...faults, ...judge(world, plot, devices, hand)], log: world.log };
}

async function changeAccount(device: SimDevice, to: string): Promise<void> {
  const { page } = device;
  if (!page || !device.isUsed || device.uid === device.server.uidOf(to)) return;
  device.live();
  if (device.uid) await page.code.signOut();
  if (page.alive) await signIn(device, to);
}

async function signOut(device: SimDevice): Promise<void> {
  device.live();
  device.giveUpReset();
  if (device.isUsed && device.uid) await device.page?.code.signOut();
}

async function signIn(device: SimDevice, uid: string): Promise<void> {
  device.live();
  device.chosen = uid;
  if (device.page && device.shown && !device.page.frozen && !device.uid) await device.page.code.signIn();
}

// ---- the laws

type Span = readonly [from: number, to: number];

/** The parts of a span that none of the others covers. */
function gaps(whole: Span, covers: readonly Span[]): Span[] {
  const found: Span[] = [];
  let at = whole[0];
  for (const [from, to] of [...covers].sort((a, b) => a[0] - b[0])) {
    if (from > at) found.push([at, Math.min(from, whole[1])]);
    at = Math.max(at, to);
    if (at >= whole[1]) return found;
  }
  found.push([at, whole[1]]);
  return found;
}

/** How much of these spans none of the others covers. */
const missing = (spans: readonly Span[], others: readonly Span[]): number =>
  length(spans.flatMap((span) => gaps(span, others)));

const asText = ([from, to]: Span): string => [from, to].map((ms) => ((ms - START) / 1000).toFixed(1)).join("-");

/** Spans that are too short to be granted by design. */
const SHORT = MINUTE + 5 * SECOND;
const SLACK = 5 * SECOND;

/** The longest that a request is under way. */
const LONG_WAY = 10 * SECOND;

const length = (spans: readonly Span[]): number => spans.reduce((sum, [from, to]) => sum + to - from, 0);

interface Copy {
  follows?: number;
  timestamp?: number;
  game?: {
    lastSave?: number;
    ownerUid?: string;
    resets?: number;
    lastGrantedEnd?: number;
    skills?: Record<string, number>;
    chronicle?: { begun?: number; played?: Record<string, Record<0 | 1, number>> };
  };
}

type Copies = { saves?: Record<string, Copy> } | null;

const copyOf = (tree: Tree, uid: string): Copy | undefined => (tree as Copies)?.saves?.[uid];

const xpOf = (copy: Copy | undefined): number =>
  Object.values(copy?.game?.skills ?? {}).reduce((sum, xp) => sum + xp, 0);

/** When somebody played what this copy holds. */
const playedIn = (copy: Copy | undefined): Span[] =>
  Object.values(copy?.game?.chronicle?.played ?? {}).map((span) => [span[0], span[1]]);

const begunAt = (copy: Copy | undefined): number => copy?.game?.chronicle?.begun ?? 0;

const chronicleOf = (game: object): Chronicle => (game as { chronicle: Chronicle }).chronicle;

/** What must hold for the copies in the cloud at any time. */
function watchCopies(
  server: Server,
  { loads: mayLoad, bothOpen }: Plot,
  devices: readonly SimDevice[],
  faults: { push(fault: string): void },
): void {
  /** Who has brought each version into the cloud. */
  const landed = new Map<number | undefined, Line>();
  server.onRefusal = (line, before, after) => {
    for (const uid of Object.keys((after as Copies)?.saves ?? {})) {
      const [{ lastSave: old, resets } = {}, next] = [copyOf(before, uid)?.game, copyOf(after, uid)];
      // A broken line may rightly be refused what it sends again, and what is of a game that was reset since.
      if (
        landed.get(old) === line &&
        next?.game?.resets === resets &&
        next?.follows !== old &&
        landed.has(next?.follows) &&
        !landed.has(next?.game?.lastSave)
      )
        faults.push(`refused: a save of ${uid} that follows one from before the page's own last one`);
    }
  };
  server.onWrite = (line, before, after) => {
    for (const device of devices.filter(({ page }) => page?.line === line)) {
      const { uid, name, page } = device;
      const [anchor, next] = [before, after].map((tree) => treeAt(tree, ["players", String(uid), "backgroundTime"]));
      if (!anchor || anchor === next || !page?.shown || server.world.now - page.shownSince < LONG_WAY) continue;
      const { game } = page.code.state();
      // Whoever has paid it and is here may let it go only when the cloud knows of that.
      const known = copyOf(after, String(uid))?.game?.lastGrantedEnd ?? 0;
      if (game?.lastProcessedBgTime === anchor && known < (chronicleOf(game).granted.at(-1)?.[1] ?? 0))
        faults.push(`forgotten: ${name} let a leave go before its grant was saved`);
    }
    for (const uid of Object.keys((after as Copies)?.saves ?? {})) {
      const [old, next] = [copyOf(before, uid), copyOf(after, uid)];
      if (!next || old === next) continue;
      landed.set(next.game?.lastSave, line);
      if (next.game?.ownerUid !== uid) faults.push(`wrong copy: that of ${uid} belongs to ${next.game?.ownerUid}`);
      const resets = (next.game?.resets ?? 0) - (old?.game?.resets ?? 0);
      if (resets < 0) faults.push(`written over: a new game of ${uid} by the one before it`);
      if (resets === 0 && !mayLoad && xpOf(next) < xpOf(old) - 1)
        faults.push(
          `written over: a copy of ${uid} with ${xpOf(old).toFixed()} XP by one with ${xpOf(next).toFixed()}`,
        );
      // In XP, pay for time away may make up for what was played. Of two that went on or began at once, one has to give way.
      const wasKnown = server.world.now - (old?.timestamp ?? 0) > MINUTE && begunAt(next) >= begunAt(old);
      const [had, has] = [playedIn(old), playedIn(next)];
      const lost = missing(had, [...has, ...devices.flatMap(({ toldLate }) => toldLate)]);
      if (resets === 0 && !mayLoad && !bothOpen && wasKnown && lost > Math.max(SLACK, missing(has, had)))
        faults.push(`written over: ${(lost / SECOND).toFixed()} s that ${uid} has played`);
    }
  };
}

/** What must hold for the game that is there in the end. */
function judge(world: World, plot: Plot, devices: SimDevice[], hand: SimDevice): string[] {
  const faults = devices.flatMap((device) => device.faults);
  for (const { gone, storage } of devices)
    for (const uid of gone)
      if (Object.values(storage.texts).some((text) => text.includes(`"ownerUid":"${uid}"`)))
        faults.push(`left behind: the record of ${uid}, whose account was deleted`);
  const { uid, game, running } = hand.page?.code.state() ?? { uid: null, game: null, running: false };
  if (!running || !uid || !game) return [...faults, "the game does not run in the end"];
  const { granted, played, begun, counts, did } = chronicleOf(game);
  const resetAt = Math.max(...devices.map((device) => device.resetFrom[uid] ?? 0));
  for (const [owner, since] of hand.page?.code.questsDone() ?? [])
    if (owner !== uid || since < resetAt - SLACK)
      faults.push(`quests of another game: one that ${owner} began at ${asText([since, since])}`);
  // Live play may go on while another account's game is still here; nobody is paid for it then.
  for (const [, to, who] of [...granted, ...played.filter(([, , who]) => who !== "nobody")])
    if (who !== uid) faults.push(`another account's: ${uid} holds what ${who} earned until ${asText([to, to])}`);
  if (begun < resetAt - SLACK) faults.push(`back after a reset: a game begun at ${asText([begun, resetAt])}`);

  const here = played.map(([from, to]): Span => [from, to]);
  const given = devices.flatMap(({ givenUp, toldLate }) => (devices.length > 1 ? [...givenUp, ...toldLate] : givenUp));
  // A game begun on a second device is paid for the account's time before that, too.
  const from =
    devices.length > 1 || devices.some(({ unsure, unheard }) => unsure || unheard)
      ? Math.max(START, resetAt - SAVES)
      : resetAt || begun;
  const most = length(gaps([from, world.now], here));
  // What a start finds too short to pay is settled with it, though the page may be hidden.
  const starts = devices.flatMap((device) => device.starts.map((at): Span => [at, at]));
  const away = gaps([counts, world.now], [...here, ...given, ...starts]);
  const least = length(away.map(([from, to]): Span => [Math.min(to, from + SHORT), to]));
  const paid = granted.reduce((sum, [span]) => sum + span, 0);
  const inSeconds = (ms: number): string => (ms / SECOND).toFixed(1);
  world.say(`${uid} was here ${here.map(asText).join(" ")}`);
  world.say(`did ${did.map(([at, skill]) => `${skill} from ${asText([at, at])}`).join(", ")}`);
  world.say(`paid ${granted.map(([span, to, , skill]) => `${skill} ${asText([to - span, to])}`).join(" ")}`);
  // Two open devices can't both be right about the time.
  if (devices.length > 1 && plot.bothOpen) return faults;
  if (paid > most + 2 * SLACK) faults.push(`paid too much: ${inSeconds(paid)} s for at most ${inSeconds(most)}`);
  if (paid < least - SLACK) faults.push(`paid too little: ${inSeconds(paid)} s for at least ${inSeconds(least)}`);

  // With two devices that both had no network, one of two games has to give way.
  if (devices.length > 1) return faults;
  const [device] = devices as [SimDevice];
  // Nobody else plays. The last save of the page before may still have been under way, once for every start.
  const reasons = device.starts.length - device.restarts + device.switched.length + device.signIns;
  if (device.restarts > reasons + Number(device.unheard)) faults.push("starts anew again and again");
  if (device.sentAway) faults.push("sent away by a page that has ended");
  // The first grant may reach further back than the game has to pay.
  const paidFrom = Math.min(counts, ...granted.map(([span, to]) => to - span));
  faults.push(...wrongWork(granted, gaps([paidFrom, world.now], [...here, ...given, ...starts]), given, did));
  // Of a reset whose answer nobody was there to hear, either may have become of the game.
  if (!device.unsure) faults.push(...untold(granted, device));
  const since = device.resetAt[uid] ?? 0;
  for (const [from, to, who] of device.unsure ? [] : device.played)
    for (const gap of who === uid && to > since ? gaps([Math.max(from, since), to], [...here, ...given]) : [])
      if (gap[1] - gap[0] > SLACK) faults.push(`lost what was played: ${asText(gap)}`);
  return faults;
}

/** Every grant pays what the player did when the time that it pays for began. */
function wrongWork(
  granted: Chronicle["granted"],
  away: readonly Span[],
  given: readonly Span[],
  did: Chronicle["did"],
): string[] {
  const at = (time: number): string => did.filter(([begun]) => begun <= time + SECOND).at(-1)?.[1] ?? IDLE;
  let paidUntil = 0;
  return granted.flatMap(([span, to, , skill]) => {
    const paidFor = away
      .map(([from, end]): Span => [Math.max(from, paidUntil), end])
      .filter(([from, end]) => end - from > SLACK && from < to - SLACK);
    paidUntil = to;
    // Short times before it may have been settled without pay.
    const long = paidFor.findIndex((gap) => length([gap]) > SHORT);
    const right = paidFor.slice(0, long < 0 ? undefined : long + 1).map(([from]) => at(from));
    // Who had never done anything may be paid for anything, and so may time from which the game has forgotten a part.
    return !right.length ||
      span < MINUTE ||
      given.some(([from, end]) => from < to && end > to - span) ||
      right.includes(skill) ||
      right.includes(IDLE)
      ? []
      : [`paid for the wrong work: ${skill}, not ${right}, ${asText([to - span, to])}`];
  });
}

/** The player reads of every grant once, unless a newer report took its place before it could be shown. */
function untold(granted: Chronicle["granted"], { told, ends, played, switched }: SimDevice): string[] {
  const seen = (from: number, to: number): number =>
    length(played.map(([begun, end]): Span => [Math.max(begun, from), Math.max(begun, from, Math.min(end, to))]));
  return granted.flatMap(([span, to, , skill], i) => {
    const text = asText([to - span, to]);
    const reports = told.filter(({ time }) => time === span);
    const next = granted[i + 1]?.[1] ?? Number.POSITIVE_INFINITY;
    const replaced =
      [...ends, ...switched].some((end) => end > to && end < to + SLACK) ||
      seen(to, next) < SLACK ||
      told.some(
        (open) =>
          open.from < to + SLACK &&
          open.to > to &&
          // Nobody reads of another account's time.
          (open.to > next || !open.read || switched.some((at) => at > to && at < open.to)),
      );
    if (!reports.length) return span > MINUTE && !replaced ? [`never told: ${text}`] : [];
    if (reports.length > granted.filter(([time]) => time === span).length) return [`told twice: ${text}`];
    return Math.abs((reports[0]?.xp[skill] ?? 0) - span / SECOND) > 1 ? [`told wrong: ${text}`] : [];
  });
}
