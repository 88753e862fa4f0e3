import type * as Plugins from "./app-plugins";
import type { Phone } from "./phone";

/** The services of the phone that the game uses, as far as it uses them. */
export interface PhonePlugins {
  AndroidSettings: Pick<typeof Plugins.AndroidSettings, "ApplicationDetails">;
  App: Pick<typeof Plugins.App, "addListener" | "exitApp">;
  BatteryOptimization: Pick<typeof Plugins.BatteryOptimization, "isBatteryOptimizationEnabled">;
  InAppReview: Pick<typeof Plugins.InAppReview, "requestReview">;
  KeepAwake: Pick<typeof Plugins.KeepAwake, "keepAwake" | "allowSleep">;
  LocalNotifications: Pick<
    typeof Plugins.LocalNotifications,
    "checkExactNotificationSetting" | "checkPermissions" | "requestPermissions" | "schedule" | "cancel"
  >;
  NativeSettings: Pick<typeof Plugins.NativeSettings, "openAndroid">;
  SocialLogin: Pick<typeof Plugins.SocialLogin, "initialize" | "login" | "refresh" | "getAuthorizationCode" | "logout">;
}

const GOOGLE = { provider: "google" } as const;

/** The phone that the app runs on. */
export function appPhone(plugins: Promise<PhonePlugins>): Phone {
  let signInReady: Promise<void> | null = null;
  // Whether notices may come on the minute. A player who forbids that ends the app, so the answer holds for the page.
  const exactNotices = plugins
    .then(({ LocalNotifications }) => LocalNotifications.checkExactNotificationSetting())
    .then(
      ({ exact_alarm }) => exact_alarm === "granted",
      () => false,
    );
  return {
    native: true,
    signIn: {
      // Once is enough for a page: each time, the plugin forgets the sign-in that still waits for the player.
      initialize: ({ clientId }) => {
        // The app needs no access of its own to the player's account: the token that proves who they are is enough.
        const google = { webClientId: clientId, mode: "online" } as const;
        signInReady ??= plugins
          .then(({ SocialLogin }) => SocialLogin.initialize({ google }))
          .catch((error) => {
            signInReady = null;
            throw error;
          });
        return signInReady;
      },
      signIn: async () => {
        const { result } = await (await plugins).SocialLogin.login({ ...GOOGLE, options: {} });
        if (result.responseType === "offline" || !result.idToken) return {};
        const { email } = result.profile;
        return { ...(email ? { email } : {}), authentication: { idToken: result.idToken } };
      },
      refresh: async () => {
        const { SocialLogin } = await plugins;
        await SocialLogin.refresh({ ...GOOGLE, options: {} });
        const { jwt } = await SocialLogin.getAuthorizationCode(GOOGLE);
        return jwt ? { authentication: { idToken: jwt } } : null;
      },
      signOut: async () => (await plugins).SocialLogin.logout(GOOGLE),
    },
    notifications: {
      permission: async () => (await (await plugins).LocalNotifications.checkPermissions()).display,
      requestPermission: async () => (await (await plugins).LocalNotifications.requestPermissions()).display,
      schedule: async (notifications) => {
        const { LocalNotifications } = await plugins;
        // Asked for more than is allowed, the plugin leaves the game for the page of the phone that could allow it.
        const isExactNotification = await exactNotices;
        await LocalNotifications.schedule({
          // Without the last setting a phone that lies still tells of it when it is next picked up.
          notifications: notifications.map(({ at, ...rest }) => ({
            ...rest,
            isExactNotification,
            schedule: { at: new Date(at), allowWhileIdle: true },
          })),
        });
      },
      cancel: async (ids) => (await plugins).LocalNotifications.cancel({ notifications: ids.map((id) => ({ id })) }),
    },
    battery: {
      unrestricted: async () => !(await (await plugins).BatteryOptimization.isBatteryOptimizationEnabled()).enabled,
      // The app's own page has the choice between optimised and unrestricted.
      openSettings: async () => {
        const { NativeSettings, AndroidSettings } = await plugins;
        await NativeSettings.openAndroid({ option: AndroidSettings.ApplicationDetails });
      },
    },
    requestReview: async () => (await plugins).InAppReview.requestReview(),
    // The phone does not end it by itself.
    keepAwake: async () => {
      const { KeepAwake } = await plugins;
      await KeepAwake.keepAwake();
      return () => KeepAwake.allowSleep();
    },
    onAppState: (run) =>
      void plugins.then(({ App }) => App.addListener("appStateChange", ({ isActive }) => run(isActive))),
    onBackButton: (run) => void plugins.then(({ App }) => App.addListener("backButton", run)),
    exit: () => void plugins.then(({ App }) => App.exitApp()),
  };
}
