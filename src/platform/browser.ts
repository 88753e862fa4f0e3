import { appPhone } from "./app-phone";
import { browserAudio } from "./audio";
import type { Device, KeyStore, Network, PatientStore, Timers } from "./device";
import { laterCloud } from "./later-cloud";
import { localAccounts } from "./local-accounts";
import { localDatabase } from "./local-database";
import { patientStore } from "./patient-store";
import type { Phone } from "./phone";
import { localDeletion, postByNetwork, timeLimit } from "./post";
import { type CloudConfig, settings } from "./settings";

/** A store of the browser that is looked up at each use: merely naming one can throw where storage is switched off. */
const webStore = (find: () => Storage): KeyStore => ({
  get: (key) => find().getItem(key),
  set: (key, text) => find().setItem(key, text),
  remove: (key) => find().removeItem(key),
});

/** The device's texts, of which none waits once the page goes out of sight. */
function deviceStore(visible: () => boolean, later: Timers["idle"]): PatientStore {
  let leaving = false;
  const store = patientStore(
    webStore(() => localStorage),
    () => visible() && !leaving,
    later,
  );
  if (typeof window === "undefined") return store;
  document.addEventListener("visibilitychange", store.settle);
  for (const event of ["pagehide", "pageshow"])
    window.addEventListener(event, () => {
      leaving = event === "pagehide";
      store.settle();
    });
  return store;
}

/** Whether the page runs inside the phone's app, which makes itself known before any script runs. */
const inApp = (): boolean => typeof window !== "undefined" && "androidBridge" in window;

/** Begins with what is known, and follows what the browser reports. */
function browserNetwork(known: boolean): Network {
  let online = known;
  const listeners: ((online: boolean) => void)[] = [];
  for (const state of typeof window === "undefined" ? [] : (["online", "offline"] as const)) {
    window.addEventListener(state, () => {
      online = state === "online";
      for (const run of listeners) run(online);
    });
  }
  return { online: () => online, onChange: (run) => void listeners.push(run) };
}

const browserPhone: Phone = {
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
};

const ANSWER_MS = 10_000;
const ASK_AGAIN_MS = 5000;

/** What the server would show now in place of this page; null when it doesn't answer. */
const askForPage = (): Promise<Response | null> =>
  fetch(location.href, { cache: "no-store", signal: timeLimit(ANSWER_MS) }).catch(() => null);

/** Stands in the page. */
declare const startAnew: () => void;

/** The project's cloud, whose code only those players load who need it. They can't play without. */
function projectCloud(config: CloudConfig) {
  const code = import("./online-cloud");
  code.catch(() => startAnew());
  return laterCloud(code.then(({ onlineCloud }) => onlineCloud(config, !inApp())));
}

/** What the game needs of a browser, or of the phone's app around it. */
export function browserDevice(): Device {
  const clock = { deviceNow: () => Date.now(), monotonicNow: () => performance.now() };
  const timers: Timers = {
    after: (ms, run) => Number(setTimeout(run, ms)),
    every: (ms, run) => Number(setInterval(run, ms)),
    cancel: (id) => clearTimeout(id),
    frame: (run) => void requestAnimationFrame(run),
    idle: (run, latestMs) =>
      void ("requestIdleCallback" in window
        ? requestIdleCallback(run, { timeout: latestMs })
        : setTimeout(run, latestMs)),
  };
  const visible = () => typeof document === "undefined" || document.visibilityState !== "hidden";
  const storage = deviceStore(visible, timers.idle);
  const random = () => Math.random();
  const config = settings.cloudConfig;
  // The local cloud needs no network, and on a machine without any the browser says "offline" from the start.
  const network = browserNetwork(config === null || navigator.onLine);

  const localCloud = () => {
    const accounts = localAccounts({
      storage,
      clock,
      random,
      // Fetched when it is needed: it brings styles along, which only a page can take.
      choose: async (known) => (await import("./account-window")).chooseAccount(known),
      watch: (key, run) => globalThis.window?.addEventListener("storage", (change) => change.key === key && run()),
    });
    const cloud = localDatabase({ storage, clock, network, uid: () => accounts.current()?.uid ?? null });
    return { accounts, cloud, post: localDeletion(accounts, cloud) };
  };

  const device: Device = {
    storage,
    launchStorage: webStore(() => sessionStorage),
    clock,
    timers,
    random,
    visible,
    onVisibility: (run) => document.addEventListener("visibilitychange", run),
    onUnload: (run) => addEventListener("pagehide", run),
    network,
    ...(config ? { ...projectCloud(config), post: postByNetwork } : localCloud()),
    phone: browserPhone,
    audio: browserAudio(),
    clipboard: { write: async (text) => navigator.clipboard.writeText(text) },
    openInBrowser: (address) => void window.open(address, "_blank", "noopener,noreferrer"),
    reload: () => {
      // Without a network the browser would show a page of its own, and a server in trouble an error.
      let next = 0;
      const start = async (): Promise<void> => {
        timers.cancel(next);
        if (!visible() || !network.online()) return;
        if ((await askForPage())?.ok) location.reload();
        else next = timers.after(ASK_AGAIN_MS, start);
      };
      document.addEventListener("visibilitychange", start);
      network.onChange(start);
      void start();
    },
    fetchAnew: async (files) => {
      const answer = await askForPage();
      if (!answer?.ok) return false;
      const own = document.querySelector<HTMLScriptElement>("script[type=module]")?.src ?? "";
      const [, named = own] = /type="module"[^>]* src="([^"]+)"/.exec(await answer.text()) ?? [];
      const next = new URL(named, document.baseURI).href;
      if (next !== own) {
        // Somewhere on the way an old page may have been kept, and its files are gone.
        const script = await fetch(next, { cache: "no-cache" }).catch(() => null);
        return Boolean(script?.ok && script.headers.get("content-type")?.includes("javascript"));
      }
      await Promise.allSettled([...files].map((file) => fetch(file, { cache: "no-cache" })));
      return false;
    },
  };
  if (!inApp()) return device;

  const plugins = import("./app-plugins");
  const phone = appPhone(plugins);
  return {
    ...device,
    // Google's sign-in is of use to the project's cloud alone.
    phone: config ? phone : { ...phone, signIn: null },
    clipboard: { write: async (text) => (await plugins).Clipboard.write({ string: text }) },
    openInBrowser: (address) => void plugins.then(({ Browser }) => Browser.open({ url: address })),
  };
}
