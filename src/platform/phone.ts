/** What the phone's own sign-in answers. */
export interface NativeUser {
  email?: string;
  authentication?: { idToken?: string };
}

export interface NativeSignIn {
  /** Needed before each of the other calls. */
  initialize(settings: { clientId: string; scopes: readonly string[]; grantOfflineAccess: boolean }): Promise<void>;
  /** Lets the player choose an account. */
  signIn(): Promise<NativeUser>;
  /** Signs in again without asking, if the phone still knows the player. */
  refresh(): Promise<NativeUser | null>;
  signOut(): Promise<void>;
}

export interface PhoneNotification {
  id: number;
  title: string;
  body: string;
  smallIcon: string;
  /** #rrggbb */
  iconColor: string;
  /** Device time. */
  at: number;
}

interface Notifications {
  /** "granted", or what stands in the way. */
  permission(): Promise<string>;
  requestPermission(): Promise<string>;
  schedule(notifications: readonly PhoneNotification[]): Promise<void>;
  cancel(ids: readonly number[]): Promise<void>;
}

interface Battery {
  /** Whether the phone lets the app run in the background as it likes. */
  unrestricted(): Promise<boolean>;
  openSettings(): Promise<void>;
}

/** The phone around the page. In a browser there is none, and the services that it lacks are null. */
export interface Phone {
  native: boolean;
  signIn: NativeSignIn | null;
  notifications: Notifications | null;
  battery: Battery | null;
  /** Asks the player to rate the game in the store. */
  requestReview: (() => Promise<void>) | null;
  /** Keeps the screen on and gives back how to stop; `released` runs when the device ends it by itself. */
  keepAwake: ((released: () => void) => Promise<() => Promise<void>>) | null;
  onAppState(run: (active: boolean) => void): void;
  onBackButton(run: () => void): void;
  exit(): void;
}
