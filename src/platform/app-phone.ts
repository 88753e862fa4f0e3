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
    "checkPermissions" | "requestPermissions" | "schedule" | "cancel"
  >;
  NativeSettings: Pick<typeof Plugins.NativeSettings, "openAndroid">;
  SocialLogin: Pick<typeof Plugins.SocialLogin, "initialize" | "login" | "refresh" | "getAuthorizationCode" | "logout">;
}

const GOOGLE = { provider: "google" } as const;

/** The phone that the app runs on. */
export function appPhone(plugins: Promise<PhonePlugins>): Phone {
  return {
    native: true,
    signIn: {
      // The app needs no access of its own to the player's account: the token that proves who they are is enough.
      initialize: async ({ clientId }) =>
        (await plugins).SocialLogin.initialize({ google: { webClientId: clientId, mode: "online" } }),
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
        await LocalNotifications.schedule({
          // Without the last setting a phone that lies still tells of it when it is next picked up.
          notifications: notifications.map(({ at, ...rest }) => ({
            ...rest,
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
