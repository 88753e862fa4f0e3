import type { Device, KeyStore } from "./device";

/** A store of the browser that is looked up at each use: merely naming one can throw where storage is switched off. */
const webStore = (find: () => Storage): KeyStore => ({
  get: (key) => find().getItem(key),
  set: (key, text) => find().setItem(key, text),
  remove: (key) => find().removeItem(key),
});

export const browserDevice = (): Device => ({
  storage: webStore(() => localStorage),
  launchStorage: webStore(() => sessionStorage),
  clock: { deviceNow: () => Date.now(), monotonicNow: () => performance.now() },
  timers: {
    after: (ms, run) => Number(setTimeout(run, ms)),
    every: (ms, run) => Number(setInterval(run, ms)),
    cancel: (id) => clearTimeout(id),
    frame: (run) => void requestAnimationFrame(run),
  },
  random: () => Math.random(),
  visible: () => typeof document === "undefined" || document.visibilityState !== "hidden",
});
