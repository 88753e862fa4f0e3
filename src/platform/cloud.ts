/** Stands for the server's time in a written value; the server fills it in when the write lands. */
export const SERVER_TIME = Object.freeze({ ".sv": "timestamp" });

/**
 * Stands for the stored number and so much more. The server adds it up when the write lands, so that many players can
 * write to one number at the same time.
 */
export const more = (by: number) => ({ ".sv": { increment: by } });

/**
 * The shared database: one tree of maps, texts, numbers and flags, reached by paths like "players/id/name".
 *
 * While it can't be reached, calls wait and do not fail; a caller that can't wait races them with a limit. What comes
 * back may differ in form from what was written: empty maps and null fields are gone, and a map whose keys are small
 * whole numbers can come back as a list.
 */
export interface CloudDatabase {
  /** The value at a path, null when there is none. */
  read(path: string): Promise<unknown>;
  /** The children of a path from the first key to the last, both included. */
  readRange(path: string, firstKey: string, lastKey: string): Promise<Record<string, unknown>>;
  /** Replaces everything at a path. */
  set(path: string, value: unknown): Promise<void>;
  /** Writes several paths at once: all of them land or none does. */
  update(values: Readonly<Record<string, unknown>>): Promise<void>;
  /**
   * Changes a value that others may change at the same time. The step gets the current value and gives the next one,
   * or undefined to leave it alone. It can run several times, at first perhaps with null, whatever is stored.
   *
   * Fails on a path that all players write when the connection ends before the answer: nobody can tell then whether the
   * change has landed.
   */
  transact(path: string, step: (current: unknown) => unknown): Promise<{ committed: boolean; value: unknown }>;
  /** Tells the server's time minus the device's, now and when it changes. */
  onClockOffset(run: (ms: number | null) => void): void;
  /** Tells whether the server is connected, now and when it changes. */
  onConnection(run: (connected: boolean) => void): void;
  disconnect(): void;
  reconnect(): void;
}

/** Whether a write or read failed because the database's rules forbid it. */
export function isRefused(error: unknown): boolean {
  const { code, message } = Object(error) as { code?: unknown; message?: unknown };
  return [code, message].some((text) => /permission|denied/i.test(String(text)));
}

export interface Account {
  uid: string;
  email: string | null;
  /** Milliseconds since 1970. */
  createdAt: number | null;
}

export interface CloudAccounts {
  /** The signed-in account as the service knows it now. */
  current(): Account | null;
  /** Tells who is signed in as soon as that is known, and again at every change. */
  onChange(run: (account: Account | null) => void): void;
  /** Signs in with a token that the phone's own sign-in gave. */
  signInWithToken(idToken: string): Promise<Account>;
  /** Lets the player choose an account in a window of the service. */
  signInWithPopup(): Promise<Account>;
  /** Makes the signed-in player prove once more who they are. */
  confirmWithToken(idToken: string): Promise<void>;
  confirmWithPopup(): Promise<void>;
  /** A new token that proves to our own servers who is signed in. */
  freshToken(): Promise<string>;
  /** Removes the name and photo that the sign-in brought along; the game needs neither. */
  clearProfile(): Promise<void>;
  signOut(): Promise<void>;
}
