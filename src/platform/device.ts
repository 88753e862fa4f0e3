import type { Audio } from "./audio";
import type { CloudAccounts, CloudDatabase } from "./cloud";
import type { Phone } from "./phone";
import type { Post } from "./post";

/** Texts kept by key. Reading and writing may throw where the device refuses. */
export interface KeyStore {
  get(key: string): string | null;
  set(key: string, text: string): void;
  remove(key: string): void;
}

/** A store for what is written many times a minute, too. */
export interface PatientStore extends KeyStore {
  /** As `set`, but what is on the page goes first: the text is read back at once, and written a moment later. */
  setSoon(key: string, text: string): void;
}

export interface Clock {
  /** The device's clock, in whole milliseconds since 1970; the player can change it. */
  deviceNow(): number;
  /** Milliseconds since the page started, with fractions; nothing can turn it back. */
  monotonicNow(): number;
}

/** Timers of the device. Game code goes through `core/timers`, which knows how to cancel them in bulk. */
export interface Timers {
  after(ms: number, run: () => void): number;
  every(ms: number, run: () => void): number;
  cancel(id: number): void;
  /** Runs at the next display frame; while the page is hidden there is none. */
  frame(run: () => void): void;
  /** Runs when the page has nothing else to do, or in the end when it never has. */
  idle(run: () => void, latestMs: number): void;
}

export interface Network {
  /** False only when the device knows that it has no network. */
  online(): boolean;
  onChange(run: (online: boolean) => void): void;
}

interface Clipboard {
  /** Fails where the device does not let the page write. */
  write(text: string): Promise<void>;
}

/** What the game needs of the machine it runs on. */
export interface Device {
  /** Survives restarts. */
  storage: PatientStore;
  /** Empties when the app starts. */
  launchStorage: KeyStore;
  clock: Clock;
  timers: Timers;
  /** A uniform fraction in [0, 1). */
  random(): number;
  /** Whether the player can see the page. */
  visible(): boolean;
  /** Tells whenever the page comes into sight or goes out of it. */
  onVisibility(run: () => void): void;
  /** Tells that the page may end now. */
  onUnload(run: () => void): void;
  network: Network;
  cloud: CloudDatabase;
  accounts: CloudAccounts;
  phone: Phone;
  audio: Audio;
  clipboard: Clipboard;
  post: Post;
  /** Opens an address outside the game, which gets no access to the page. */
  openInBrowser(address: string): void;
  /**
   * Starts the page anew as soon as it is in sight and has a network. The launch goes on, so `launchStorage` keeps what
   * it has.
   */
  reload(): void;
  /**
   * Asks the server anew for files that didn't come. Tells whether they can't come any more, since it has another version of
   * the page by now.
   */
  fetchAnew(files: Iterable<string>): Promise<boolean>;
}
