import { expect, test } from "vitest";
import { memoryStore } from "./fake";
import { localAccounts } from "./local-accounts";

test("every page hears once when any of them changes the account", async () => {
  const storage = memoryStore();
  const pages: { heard: (string | undefined)[]; wake: () => void }[] = [];
  const open = (name: string) => {
    const page = { heard: [] as (string | undefined)[], wake: () => {} };
    pages.push(page);
    const others = () => pages.filter((other) => other !== page);
    const accounts = localAccounts({
      storage: {
        ...storage,
        set: (key, text) => {
          storage.set(key, text);
          for (const { wake } of others()) wake();
        },
      },
      clock: { deviceNow: () => 1, monotonicNow: () => 1 },
      random: () => 0.5,
      choose: async () => ({ newName: name }),
      watch: (_, run) => {
        page.wake = run;
      },
    });
    accounts.onChange((account) => page.heard.push(account?.email ?? undefined));
    return accounts;
  };
  const [ada, ben] = [open("Ada"), open("Ben")];
  await ada.signInWithPopup();
  await ben.signInWithPopup();
  await ada.signOut();
  expect(pages.map(({ heard }) => heard)).toEqual([
    [undefined, "Ada", "Ben", undefined],
    [undefined, "Ada", "Ben", undefined],
  ]);
});
