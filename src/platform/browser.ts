import { browserAudio } from "./audio";
import type { Device, KeyStore, Network } from "./device";
import { localAccounts } from "./local-accounts";
import { localDatabase } from "./local-database";
import type { Phone } from "./phone";

/** A store of the browser that is looked up at each use: merely naming one can throw where storage is switched off. */
const webStore = (find: () => Storage): KeyStore => ({
  get: (key) => find().getItem(key),
  set: (key, text) => find().setItem(key, text),
  remove: (key) => find().removeItem(key),
});

/**
 * The local cloud needs no network, and on a machine without any the browser says "offline" from the start. So only a
 * loss reported while the page runs counts.
 */
function localNetwork(): Network {
  let online = true;
  const listeners: ((online: boolean) => void)[] = [];
  for (const state of typeof window === "undefined" ? [] : (["online", "offline"] as const)) {
    window.addEventListener(state, () => {
      online = state === "online";
      for (const run of listeners) run(online);
    });
  }
  return { online: () => online, onChange: (run) => void listeners.push(run) };
}

const browserPhone = (): Phone => ({
  native: false,
  signIn: null,
  notifications: null,
  battery: null,
  requestReview: null,
  keepAwake:
    typeof navigator === "undefined" || !("wakeLock" in navigator)
      ? null
      : async (released) => {
          const lock = await navigator.wakeLock.request("screen");
          lock.addEventListener("release", released);
          return () => lock.release();
        },
  onAppState: () => {},
  onBackButton: () => {},
  exit: () => {},
});

export function browserDevice(): Device {
  const storage = webStore(() => localStorage);
  const clock = { deviceNow: () => Date.now(), monotonicNow: () => performance.now() };
  const random = () => Math.random();
  const network = localNetwork();
  const accounts = localAccounts({
    storage,
    clock,
    random,
    // Fetched when it is needed: it brings styles along, which only a page can take.
    choose: async (known) => (await import("./account-window")).chooseAccount(known),
  });
  return {
    storage,
    launchStorage: webStore(() => sessionStorage),
    clock,
    timers: {
      after: (ms, run) => Number(setTimeout(run, ms)),
      every: (ms, run) => Number(setInterval(run, ms)),
      cancel: (id) => clearTimeout(id),
      frame: (run) => void requestAnimationFrame(run),
    },
    random,
    visible: () => typeof document === "undefined" || document.visibilityState !== "hidden",
    network,
    cloud: localDatabase({ storage, clock, network, uid: () => accounts.current()?.uid ?? null }),
    accounts,
    phone: browserPhone(),
    audio: browserAudio(),
    clipboard: { write: async (text) => navigator.clipboard.writeText(text) },
    openInBrowser: (address) => void window.open(address, "_blank", "noopener,noreferrer"),
    reload: () => location.reload(),
  };
}
