/** Where the cloud project is found. These values are public: every installed copy of the game carries them. */
export interface CloudConfig {
  apiKey: string;
  authDomain: string;
  databaseURL: string;
  projectId: string;
  storageBucket: string;
  messagingSenderId: string;
  appId: string;
  measurementId: string;
}

/** Everything that differs between installations. Each may stay empty, and none is a secret. */
export const settings = {
  cloudConfig: null as CloudConfig | null,
  /** Client id of the app's Google sign-in. */
  googleClientId: "",
  /** Address of the cloud function that deletes an account. */
  deleteAccountUrl: "",
  /** Address of the game's web site, with the legal pages and the page for deleting an account. */
  webSite: "",
  /** The game's page in the phone's store. */
  storePage: "",
  /** Where players write for help. */
  supportEmail: "",
  /** Invites to the players' chat server. */
  communityInvite: "",
};
