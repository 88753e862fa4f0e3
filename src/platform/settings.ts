/** Where the cloud project is found. These values are public: every installed copy of the game carries them. */
export interface CloudConfig {
  apiKey: string;
  authDomain: string;
  databaseURL: string;
  projectId: string;
  appId: string;
  storageBucket?: string;
  messagingSenderId?: string;
  measurementId?: string;
}

export interface Settings {
  /** What the cloud project shows for a web app. Without it the game keeps its cloud in the browser. */
  cloudConfig: CloudConfig | null;
  /** The cloud project's web client id, with which the phone's app signs in. */
  googleClientId: string;
  /** Address of the cloud function that deletes an account. */
  deleteAccountUrl: string;
  /** Address of the game's web site, with the legal pages and the page for deleting an account. */
  webSite: string;
  /** The game's page in the phone's store. */
  storePage: string;
  /** Where players write for help. */
  supportEmail: string;
  /** Invites to the players' chat server. */
  communityInvite: string;
}

/** What differs between installations, to be filled in by whoever runs the game for others. None of it is a secret. */
export const installation: Settings = {
  cloudConfig: null,
  googleClientId: "",
  deleteAccountUrl: "",
  webSite: "",
  storePage: "",
  supportEmail: "",
  communityInvite: "",
};

/** For tests and scripts: they play a copy that nobody has set up. */
const NOT_SET_UP: Settings = {
  cloudConfig: null,
  googleClientId: "",
  deleteAccountUrl: "",
  webSite: "",
  storePage: "",
  supportEmail: "",
  communityInvite: "",
};

const forPlayers = import.meta.env !== undefined && import.meta.env.MODE !== "test";

export const settings: Settings = forPlayers ? installation : NOT_SET_UP;

/** The address of a page of the web site. */
export const webPage = (page: string): string => `${settings.webSite.replace(/\/*$/, "/")}${page}`;
