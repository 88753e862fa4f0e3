import type { Device, PatientStore } from "./device";
import { localAccounts } from "./local-accounts";
import { localDatabase } from "./local-database";
import { localDeletion } from "./post";

export function memoryStore(texts: Record<string, string> = {}): PatientStore & { texts: Record<string, string> } {
  const set = (key: string, text: string): void => {
    texts[key] = text;
  };
  return {
    texts,
    get: (key) => texts[key] ?? null,
    set,
    setSoon: set,
    remove: (key) => {
      delete texts[key];
    },
  };
}

export interface FakeDevice extends Device {
  storage: ReturnType<typeof memoryStore>;
  launchStorage: ReturnType<typeof memoryStore>;
  /** Lets time pass: both clocks move and every timer that falls due runs, in order. */
  pass(ms: number): void;
  /** Moves the device's clock alone, as a player may. */
  setDeviceClock(ms: number): void;
  /** What every draw gives; 0.5 at first. */
  draw: number | (() => number);
  /** Whether the player looks. */
  shown: boolean;
  setOnline(online: boolean): void;
  /** The name that the player enters or picks when asked for an account; null closes the window. */
  accountName: string | null;
  /** How often the page was started anew. */
  reloads: number;
}

/** A device that stands still: time passes only when `pass` is called, and every draw is known. */
export function fakeDevice(startAt = 1_767_225_600_000): FakeDevice {
  let monotonic = 0;
  let deviceOffset = startAt;
  let lastId = 0;
  const waiting = new Map<number, { due: number; every: number | null; run: () => void }>();
  const add = (ms: number, every: number | null, run: () => void): number => {
    waiting.set(++lastId, { due: monotonic + Math.max(0, ms), every, run });
    return lastId;
  };
  let online = true;
  const networkListeners: ((online: boolean) => void)[] = [];
  const storage = memoryStore();
  const clock = { deviceNow: () => Math.floor(deviceOffset + monotonic), monotonicNow: () => monotonic };
  const network = {
    online: () => online,
    onChange: (run: (online: boolean) => void) => void networkListeners.push(run),
  };
  const accounts = localAccounts({
    storage,
    clock,
    random: () => fake.random(),
    choose: async (known) => {
      const { accountName } = fake;
      return known.find(({ name }) => name === accountName) ?? (accountName === null ? null : { newName: accountName });
    },
    watch: () => {},
  });
  const cloud = localDatabase({ storage, clock, network, uid: () => accounts.current()?.uid ?? null });
  const fake: FakeDevice = {
    storage,
    launchStorage: memoryStore(),
    clock,
    network,
    accounts,
    cloud,
    post: localDeletion(accounts, cloud),
    phone: {
      native: false,
      signIn: null,
      notifications: null,
      battery: null,
      requestReview: null,
      keepAwake: null,
      onAppState: () => {},
      onBackButton: () => {},
      exit: () => {},
    },
    audio: { newContext: () => null, newLoop: () => null },
    clipboard: { write: async () => {} },
    openInBrowser: () => {},
    reload: () => void fake.reloads++,
    fetchAnew: async () => false,
    timers: {
      after: (ms, run) => add(ms, null, run),
      every: (ms, run) => add(ms, Math.max(1, ms), run),
      cancel: (id) => void waiting.delete(id),
      frame: (run) => void add(16, null, run),
      idle: (run, latestMs) => void add(latestMs, null, run),
    },
    random: () => (typeof fake.draw === "function" ? fake.draw() : fake.draw),
    visible: () => fake.shown,
    onVisibility: () => {},
    onUnload: () => {},
    draw: 0.5,
    shown: true,
    accountName: "Robin",
    reloads: 0,
    setOnline: (next) => {
      online = next;
      for (const run of networkListeners) run(next);
    },
    setDeviceClock: (ms) => {
      deviceOffset = ms - monotonic;
    },
    pass: (ms) => {
      const end = monotonic + ms;
      for (;;) {
        const next = [...waiting].filter(([, t]) => t.due <= end).sort((a, b) => a[1].due - b[1].due || a[0] - b[0])[0];
        if (!next) break;
        const [id, timer] = next;
        monotonic = Math.max(monotonic, timer.due);
        if (timer.every === null) waiting.delete(id);
        else timer.due += timer.every;
        timer.run();
      }
      monotonic = end;
    },
  };
  return fake;
}

/** Lets promises settle, without any time passing for the game. */
export const breathe = (): Promise<void> => new Promise((resolve) => setImmediate(resolve));

/** Lets time pass in steps, with room for promises between them. */
export async function passSlowly(device: FakeDevice, ms: number, step = 500): Promise<void> {
  for (let left = ms; left > 0; left -= step) {
    await breathe();
    device.pass(Math.min(step, left));
  }
  await breathe();
}
