import { platform } from "../platform/platform";
import { askToOverwrite } from "./overwrite.screen";
import { cloudEvents } from "./session";
import { showNetworkChange, showSignInBanner, welcomeAccount } from "./sign-in.screen";

export function connect(): void {
  cloudEvents.signInNeeded.on(showSignInBanner);
  cloudEvents.signedIn.on(welcomeAccount);
  cloudEvents.overwriteAsked.on(askToOverwrite);
  platform.network.onChange(showNetworkChange);
}
