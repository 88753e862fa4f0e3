/*
 * Turns settings into two lists of messages: values that can't work, and empty ones that players
 * will feel. An empty setting counts as wrong only among the needed fields of a cloud
 * configuration, and nothing counts as missing while there is no cloud.
 */
import type { CloudConfig, Settings } from "./settings";

const NEEDED = ["apiKey", "authDomain", "databaseURL", "projectId", "appId"] as const satisfies (keyof CloudConfig)[];

const WHERE_FROM: Partial<Record<string, string>> = {
  databaseURL: "copy it from the page of the Realtime Database, which was made after the web app",
};

const ADDRESSES = ["deleteAccountUrl", "webSite", "storePage", "communityInvite"] as const;

const isAddress = (text: string): boolean => URL.canParse(text) && text.startsWith("https://");

/** What players of a game with a cloud miss while a setting is empty. */
const MISSED: Partial<Record<keyof Settings, string>> = {
  webSite: "players can't read the terms that they agree to",
  deleteAccountUrl: "players can't delete their accounts",
  storePage: "'Update Now' in the phone's app only loads the same version again",
  supportEmail: "players don't learn where to ask for help",
  googleClientId: "nobody can sign in with the phone's app",
};

/** Reads the settings as whoever filled them in may have got them wrong: what can't work, and what is missing. */
export function checkSettings(settings: Settings): { wrong: string[]; missing: string[] } {
  const wrong: string[] = [];
  const { cloudConfig, googleClientId, supportEmail } = settings;
  for (const name of cloudConfig ? NEEDED : []) {
    const from = WHERE_FROM[name];
    if (!cloudConfig?.[name]) wrong.push(`cloudConfig has no ${name}${from ? `: ${from}` : ""}.`);
  }
  // An empty address was already reported by the loop above, so only one that is filled in is
  // judged here.
  if (cloudConfig?.databaseURL && !isAddress(cloudConfig.databaseURL))
    wrong.push(`The databaseURL of cloudConfig is no address that begins with https://.`);
  for (const name of ADDRESSES)
    if (settings[name] && !isAddress(settings[name])) wrong.push(`${name} is no address that begins with https://.`);
  if (googleClientId && !googleClientId.endsWith(".apps.googleusercontent.com"))
    wrong.push("googleClientId is no client id: one ends in .apps.googleusercontent.com.");
  if (supportEmail && !/^\S+@\S+$/.test(supportEmail)) wrong.push("supportEmail is no email address.");
  // Messages keep the order of `MISSED`. An empty `communityInvite` has no entry there and goes
  // unmentioned.
  const missing = Object.entries(MISSED)
    .filter(([name]) => cloudConfig && !settings[name as keyof Settings])
    .map(([name, consequence]) => `${name} is empty: ${consequence}.`);
  return { wrong, missing };
}
