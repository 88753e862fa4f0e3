import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { BrowserContext } from "playwright-core";
import type { Plugin } from "vite";
import { afterAll, beforeAll } from "vitest";
import { dependencies } from "../package.json";
import { fetchedEarly } from "../scripts/build-plugins";
import type { Settings } from "../src/platform/settings";
import { type AccountServer, startAccountServer } from "../src/platform/testing/account-server";
import { type CloudServer, startCloudServer } from "../src/platform/testing/cloud-server";
import { openGame, type Player, show } from "./play";
import { serveBuilt } from "./serve";

type Request = Readonly<Record<string, unknown>>;

/** What the phone answers to a call. It may take its time, refuse by an error, or never come to an end. */
export type Answers = Readonly<Record<string, (request: Request) => unknown>>;

export interface PhonePlayer extends Player {
  /** What the page has asked of the phone, in order. */
  calls: { name: string; request: Request }[];
  /** The player turns to something else, or comes back. */
  look(here: boolean): Promise<void>;
}

/** What Google's window gives once the player has chosen an account. */
export const ROBIN = {
  provider: "google",
  result: { responseType: "online", accessToken: null, idToken: "robin", profile: { email: "robin@example.com" } },
};

/** A phone with Android 14 or later, whose player allows notices. */
const ANSWERS: Answers = {
  "BatteryOptimization.isBatteryOptimizationEnabled": () => ({ enabled: true }),
  "LocalNotifications.checkExactNotificationSetting": () => ({ exact_alarm: "denied" }),
  "LocalNotifications.checkPermissions": () => ({ display: "granted" }),
  "SocialLogin.login": () => ROBIN,
  "SocialLogin.refresh": () => {
    throw new Error("User not logged in");
  },
};

/** What every plugin inherits. */
const INHERITED = ["removeAllListeners", "checkPermissions", "requestPermissions"];

/** The plugins and their methods, as the app makes them known to the page. */
function pluginHeaders(): object[] {
  return Object.keys(dependencies).flatMap((name) => {
    const folder = `node_modules/${name}/android/src/main`;
    if (!existsSync(folder)) return [];
    const files = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter((file) =>
      /\.(java|kt)$/.test(file),
    );
    const code = files.map((file) => readFileSync(join(folder, file), "utf8")).join("\n");
    const [, plugin] = /@CapacitorPlugin\(\s*name = "(\w+)"/.exec(code) ?? [];
    const own = [...code.matchAll(/@PluginMethod[^{]*? (?:void|fun) (\w+)\(/g)].map(([, method]) => method);
    const methods = [...INHERITED, ...own].map((method) => ({ name: method, rtype: "promise" }));
    return [{ name: plugin, methods: [...methods, { name: "addListener" }, { name: "removeListener" }] }];
  });
}

const BRIDGE = readFileSync("node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js", "utf8");

/** Fills in what belongs to an installation, as whoever runs the game does. */
const installed = (own: Partial<Settings>): Plugin => ({
  name: "installed",
  transform: (code, id) =>
    id.endsWith("/platform/settings.ts")
      ? `${code}\nObject.assign(installation, NOT_SET_UP, ${JSON.stringify(own)});`
      : null,
});

let database: CloudServer;
let service: AccountServer;
let built: Awaited<ReturnType<typeof serveBuilt>>;

/**
 * Starts a cloud project and builds the phone's game for it. The database speaks through sockets alone: a client that
 * has failed to open one tries another way from then on, and hears nothing.
 */
export function usePhone(): void {
  beforeAll(async () => {
    database = await startCloudServer();
    service = await startAccountServer();
    const databaseURL = `http://127.0.0.1:${database.port}?ns=quillfen`;
    const cloudConfig = { apiKey: "any", authDomain: "any", projectId: "quillfen", appId: "any", databaseURL };
    built = await serveBuilt({
      plugins: [installed({ cloudConfig, googleClientId: "quillfen" }), fetchedEarly("online-cloud")],
    });
  });
  afterAll(async () => {
    service.close();
    await Promise.all([built.close(), database.close()]);
  });
}

async function reachAccounts(context: BrowserContext): Promise<void> {
  await context.route(/identitytoolkit|securetoken/, async (route) => {
    const request = route.request();
    const { pathname } = new URL(request.url());
    const answer = await fetch(`http://127.0.0.1:${service.port}${pathname}`, {
      method: "POST",
      body: request.postData(),
    });
    await route.fulfill({ json: await answer.json(), headers: { "access-control-allow-origin": "*" } });
  });
}

/** The same game in a browser, as a host hands it out. */
export const openHosted = (prepare: (context: BrowserContext) => Promise<unknown>): Promise<Player> =>
  openGame({
    address: built.address,
    prepare: async (context) => {
      await reachAccounts(context);
      await prepare(context);
    },
  });

/** The phone's app with a new game in it: Capacitor's own bridge, and a phone that answers as the plugins do. */
export async function openApp(own: Answers = {}): Promise<PhonePlayer> {
  const answers = { ...ANSWERS, ...own };
  const calls: PhonePlayer["calls"] = [];
  const listeners = new Map<string, string>();

  const ask = async (text: string): Promise<object | null> => {
    const { callbackId, pluginId, methodName, options } = JSON.parse(text);
    if (methodName === "addListener") {
      listeners.set(options.eventName, callbackId);
      return null;
    }
    const name = `${pluginId}.${methodName}`;
    calls.push({ name, request: options });
    try {
      return { callbackId, success: true, data: await answers[name]?.(options) };
    } catch (error) {
      return { callbackId, success: false, error: { message: String(error) } };
    }
  };

  const prepare = async (context: BrowserContext): Promise<void> => {
    await context.exposeFunction("askPhone", ask);
    await context.addInitScript({
      content: `
        window.androidBridge = {
          postMessage: async (text) => {
            const reply = await askPhone(text);
            if (reply) Capacitor.fromNative(reply);
          },
        };
        window.Capacitor = { DEBUG: false, isLoggingEnabled: false, Plugins: {} };
        window.WEBVIEW_SERVER_URL = location.origin;
        ${BRIDGE}
        window.Capacitor.PluginHeaders = ${JSON.stringify(pluginHeaders())};`,
    });
    await reachAccounts(context);
  };

  const player = await openGame({ address: built.address, prepare });
  const look = async (here: boolean): Promise<void> => {
    await show(player.page, here);
    await player.page.evaluate(
      ([isActive, callbackId]) => {
        const { Capacitor } = window as unknown as { Capacitor: { fromNative(event: object): void } };
        Capacitor.fromNative({ callbackId, success: true, data: { isActive } });
      },
      [here, listeners.get("appStateChange")] as const,
    );
  };
  return { ...player, calls, look };
}
