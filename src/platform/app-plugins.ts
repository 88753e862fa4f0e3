export { App } from "@capacitor/app";
export { Browser } from "@capacitor/browser";
export { Clipboard } from "@capacitor/clipboard";
export { LocalNotifications } from "@capacitor/local-notifications";
export { InAppReview } from "@capacitor-community/in-app-review";
export { KeepAwake } from "@capacitor-community/keep-awake";
export { BatteryOptimization } from "@capawesome-team/capacitor-android-battery-optimization";
export { SocialLogin } from "@capgo/capacitor-social-login";
export { AndroidSettings, NativeSettings } from "capacitor-native-settings";
