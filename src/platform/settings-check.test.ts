/*
 * Changes a complete set of settings row by row and compares which names are reported as wrong and
 * which as missing. Messages need only contain the name, so their wording is free.
 */
import { expect, test } from "vitest";
import { type Settings, settings } from "./settings";
import { checkSettings } from "./settings-check";

const cloudConfig = {
  apiKey: "key",
  authDomain: "game.firebaseapp.com",
  databaseURL: "https://game.firebaseio.com",
  projectId: "game",
  appId: "1:2:web:3",
};
const complete: Settings = {
  cloudConfig,
  googleClientId: "1-a.apps.googleusercontent.com",
  deleteAccountUrl: "https://game.cloudfunctions.net/deleteAccount",
  webSite: "https://game.example/",
  storePage: "https://store.example/quillfen",
  supportEmail: "help@game.example",
  communityInvite: "",
};

// The first row puts `settings` over everything; in test mode they have no cloud, so their empty
// fields are not reported.
test.each<[Partial<Settings>, wrong: string[], missing: string[]]>([
  [settings, [], []],
  [{}, [], []],
  [{ cloudConfig: { ...cloudConfig, databaseURL: "" } }, ["databaseURL"], []],
  [{ cloudConfig: { ...cloudConfig, databaseURL: "game.firebaseio.com" } }, ["databaseURL"], []],
  [{ webSite: "game.example", supportEmail: "help" }, ["webSite", "supportEmail"], []],
  [{ googleClientId: "1:2:android:3", webSite: "", storePage: "" }, ["googleClientId"], ["webSite", "storePage"]],
])("of %j says what is wrong and what is missing", (change, wrong, missing) => {
  const found = checkSettings({ ...complete, ...change });
  const lines = [...wrong, ...missing].map((name) => expect.stringContaining(name));
  // The joined lists are compared in order, and the length below fixes where `wrong` ends, so a
  // message in the other list is noticed.
  expect([...found.wrong, ...found.missing]).toEqual(lines);
  expect(found.wrong).toHaveLength(wrong.length);
});
