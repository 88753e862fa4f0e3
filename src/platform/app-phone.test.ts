import { expect, it, vi } from "vitest";
import { appPhone, type PhonePlugins } from "./app-phone";

type Hear = (event: { isActive: boolean }) => void;

/** The phone's services, each noting what it is asked. */
function standIns(answers: Record<string, unknown> = {}) {
  // Each entry is the service and method, followed by the request if there was one, for example
  // `["KeepAwake.allowSleep"]`.
  const asked: unknown[][] = [];
  const heard = new Map<string, Hear>();
  // Answers to any method name, even `then`. A service must therefore stay inside a plain object
  // when a promise resolves to it, or the promise would take it for a thenable and wait forever.
  const service = (name: string) =>
    new Proxy(
      {},
      {
        get: (_, method) => async (request?: unknown) => {
          asked.push([`${name}.${String(method)}`, ...(request === undefined ? [] : [request])]);
          // Answers are found by the method's name alone, whatever the service; a method without
          // one gets an empty object.
          return answers[String(method)] ?? {};
        },
      },
    );
  const plugins = Object.fromEntries(
    ["BatteryOptimization", "InAppReview", "KeepAwake", "LocalNotifications", "NativeSettings", "SocialLogin"].map(
      (name) => [name, service(name)],
    ),
  );
  const App = { addListener: async (event: string, run: Hear) => heard.set(event, run), exitApp: vi.fn() };
  const AndroidSettings = { ApplicationDetails: "application_details" };
  const phone = appPhone(Promise.resolve({ ...plugins, App, AndroidSettings } as unknown as PhonePlugins));
  return { phone, asked, heard, App };
}

it("signs in with the token that Google gives, and again without asking", async () => {
  const profile = { email: "robin@example.com" };
  const { phone, asked } = standIns({
    login: { provider: "google", result: { responseType: "online", idToken: "first", profile } },
    getAuthorizationCode: { jwt: "second" },
  });
  const settings = { clientId: "quillfen", scopes: ["email"], grantOfflineAccess: true };
  await phone.signIn?.initialize(settings);
  expect(await phone.signIn?.signIn()).toEqual({ email: "robin@example.com", authentication: { idToken: "first" } });
  expect(await phone.signIn?.refresh()).toEqual({ authentication: { idToken: "second" } });
  // A second call with the same settings must not reach the plugin, so the log below holds one
  // entry. That entry also shows that `clientId` arrives as `webClientId` and that the scopes are
  // not passed on.
  await phone.signIn?.initialize(settings);
  expect(asked.filter(([name]) => name === "SocialLogin.initialize")).toEqual([
    ["SocialLogin.initialize", { google: { webClientId: "quillfen", mode: "online" } }],
  ]);
});

it("gives no token when Google gave none", async () => {
  const { phone } = standIns({
    login: { provider: "google", result: { responseType: "online", idToken: null, profile: {} } },
    getAuthorizationCode: {},
  });
  // `toEqual` ignores properties that are undefined, so the sign-in may carry an undefined email
  // or token here, but no value.
  expect([await phone.signIn?.signIn(), await phone.signIn?.refresh()]).toEqual([{}, null]);
});

it("schedules notifications for a time of the device's clock, and takes them back by id", async () => {
  const { phone, asked } = standIns({
    checkPermissions: { display: "prompt" },
    checkExactNotificationSetting: { exact_alarm: "denied" },
  });
  const texts = { title: "Quest complete!", body: "Done.", smallIcon: "ic_stat_name", iconColor: "#60a5fa" };
  expect(await phone.notifications?.permission()).toBe("prompt");
  await phone.notifications?.schedule([{ id: 1003, ...texts, at: 1_767_225_600_000 }]);
  await phone.notifications?.cancel([1003]);
  const schedule = { at: new Date("2026-01-01T00:00:00Z"), allowWhileIdle: true };
  // Leaves the first two logged calls out of the comparison. The milliseconds given as `at` must
  // arrive as a `Date` of the same instant, and with exact alarms denied the notification is
  // marked as not exact.
  expect(asked.slice(2)).toEqual([
    ["LocalNotifications.schedule", { notifications: [{ id: 1003, ...texts, isExactNotification: false, schedule }] }],
    ["LocalNotifications.cancel", { notifications: [{ id: 1003 }] }],
  ]);
});

it("tells whether the battery holds the app back, and opens the page to change it", async () => {
  const { phone, asked } = standIns({ isBatteryOptimizationEnabled: { enabled: true } });
  // The sense is turned round: optimization that is enabled means that the app is restricted.
  expect(await phone.battery?.unrestricted()).toBe(false);
  await phone.battery?.openSettings();
  expect(asked.at(-1)).toEqual(["NativeSettings.openAndroid", { option: "application_details" }]);
});

it("keeps the screen on until told otherwise", async () => {
  const { phone, asked } = standIns();
  // The promise gives the function that lets the screen sleep again, so a caller has to keep it.
  const stop = await phone.keepAwake?.(() => {});
  expect(asked.at(-1)).toEqual(["KeepAwake.keepAwake"]);
  await stop?.();
  expect(asked.at(-1)).toEqual(["KeepAwake.allowSleep"]);
});

it("hears of the back button and of leaving and coming back", async () => {
  const { phone, heard, App } = standIns();
  const states: boolean[] = [];
  const back = vi.fn();
  phone.onAppState((active) => states.push(active));
  phone.onBackButton(back);
  // The plugins come through a promise, so the listeners are attached only after the two calls
  // above have returned; firing an event earlier would find none. The map keeps insertion order,
  // so this checks the order of registration as well.
  await vi.waitFor(() => expect([...heard.keys()]).toEqual(["appStateChange", "backButton"]));
  heard.get("appStateChange")?.({ isActive: false });
  // The argument only satisfies the shared `Hear` type; the test just counts the calls.
  heard.get("backButton")?.({ isActive: false });
  expect([states, back.mock.calls.length]).toEqual([[false], 1]);
  phone.exit();
  // Leaving waits for the plugins too, so the call is polled for.
  await vi.waitFor(() => expect(App.exitApp).toHaveBeenCalled());
});
