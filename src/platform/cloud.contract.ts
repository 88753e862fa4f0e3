import { describe, expect, it } from "vitest";
import { type CloudAccounts, type CloudDatabase, isRefused, more, SERVER_TIME } from "./cloud";

/** One form of the cloud, with an account signed in, and with nothing stored below the paths that are used here. */
export interface CloudUnderTest {
  cloud: CloudDatabase;
  accounts: CloudAccounts;
  uid: string;
  /** Makes the form's sign-in window answer with a second account. */
  pickOther(): void;
}

const settled = async (call: Promise<unknown>): Promise<boolean> =>
  Promise.race([call.then(() => true), new Promise<boolean>((resolve) => setTimeout(() => resolve(false), 30))]);

/** What every form of the cloud must do; the game relies on nothing else. */
export function cloudContract(name: string, open: () => Promise<CloudUnderTest>): void {
  describe(`the cloud, ${name}`, () => {
    it("gives back what was written, without what is empty, and lists in place of some maps", async () => {
      const { cloud, uid } = await open();
      const cases: [written: unknown, read: unknown][] = [
        [{ a: 1, none: null, empty: {}, deep: { emptier: [] } }, { a: 1 }],
        [{ bow: { "0": 2, "1": 5 } }, { bow: [2, 5] }],
        [{ bow: { "1": 5 } }, { bow: [undefined, 5] }],
        [{ bow: { "2": 5 } }, { bow: { "2": 5 } }],
        [
          ["x", { y: false }],
          ["x", { y: false }],
        ],
        [{}, null],
      ];
      for (const [written, read] of cases) {
        await cloud.set(`saves/${uid}`, written);
        expect(await cloud.read(`saves/${uid}`)).toEqual(read);
      }
      for (const bad of [{ a: undefined }, { a: Number.NaN }, { "a.b": 1 }, { "a/b": 1 }]) {
        await expect(cloud.set(`saves/${uid}`, bad)).rejects.toThrow();
      }
    });

    it("reads the children between two keys, whole numbers by size", async () => {
      const { cloud, uid } = await open();
      await cloud.set(`saves/${uid}`, { "9": "a", "10": "b", "11": "c", "12": "d", x: "e" });
      expect(await cloud.readRange(`saves/${uid}`, "9", "11")).toEqual({ "9": "a", "10": "b", "11": "c" });
      expect(await cloud.readRange(`saves/${uid}/nothing`, "1", "2")).toEqual({});
    });

    it("refuses what belongs to another account, and then lands no part of an update", async () => {
      const { cloud, uid } = await open();
      await cloud.set(`players/${uid}/backgroundTime`, 1);
      const refusals = [
        cloud.set("saves/somebody", { a: 1 }),
        cloud.transact("saves/somebody", () => 1),
        cloud.update({ [`players/${uid}/backgroundTime`]: 2, "saves/somebody/a": 1 }),
      ];
      for (const { status, ...result } of await Promise.allSettled(refusals)) {
        expect([status, isRefused(Object(result).reason)]).toEqual(["rejected", true]);
      }
      expect(await cloud.read(`players/${uid}/backgroundTime`)).toBe(1);
      await cloud.update({ [`players/${uid}/backgroundTime`]: 2, [`saves/${uid}/a`]: 1 });
      expect([await cloud.read(`players/${uid}/backgroundTime`), await cloud.read(`saves/${uid}`)]).toEqual([
        2,
        { a: 1 },
      ]);
    });

    it("runs a transaction's step on the stored value, whoever else changes it", async () => {
      const { cloud, uid } = await open();
      const path = `saves/${uid}/count`;
      await cloud.set(path, 4);
      const seen: unknown[] = [];
      const add = (current: unknown) => {
        seen.push(current);
        return Number(current ?? 0) + 1;
      };
      expect(await cloud.transact(path, add)).toEqual({ committed: true, value: 5 });
      expect(seen.at(-1)).toBe(4);
      await Promise.all([cloud.transact(path, add), cloud.transact(path, add)]);
      expect(await cloud.read(path)).toBe(7);
      const atMost = (limit: number) => (current: unknown) => (Number(current ?? 0) >= limit ? undefined : 99);
      expect(await cloud.transact(path, atMost(7))).toEqual({ committed: false, value: 7 });
      expect(await cloud.transact(path, () => null)).toEqual({ committed: true, value: null });
    });

    it("adds to a stored number, whoever else does at the same time", async () => {
      const { cloud, uid } = await open();
      const path = `saves/${uid}/count`;
      await Promise.all([5, 6, 7].map((by) => cloud.update({ [path]: more(by), [`saves/${uid}/by/${by}`]: true })));
      expect(await cloud.read(path)).toBe(18);
    });

    it("fills in the server's time when a write lands, and tells how far its clock is off", async () => {
      const { cloud, uid } = await open();
      const offset = await new Promise<number>((resolve) => cloud.onClockOffset((ms) => ms && resolve(ms)));
      expect(offset).not.toBe(0);
      await cloud.set(`players/${uid}`, { backgroundTime: SERVER_TIME });
      const first = (await cloud.read(`players/${uid}/backgroundTime`)) as number;
      await cloud.set(`players/${uid}/foregroundTime`, SERVER_TIME);
      expect(first).toBeGreaterThan(1.6e12);
      expect(await cloud.read(`players/${uid}/foregroundTime`)).toBeGreaterThanOrEqual(first);
    });

    it("keeps calls waiting while disconnected, and then answers them in order", async () => {
      const { cloud, uid } = await open();
      const states: boolean[] = [];
      cloud.onConnection((connected) => states.push(connected));
      await cloud.set(`saves/${uid}/a`, 1);
      cloud.disconnect();
      const writes = [cloud.set(`saves/${uid}/a`, 2), cloud.set(`saves/${uid}/a`, 3)];
      const read = cloud.read(`saves/${uid}/a`);
      expect(await settled(read)).toBe(false);
      expect(states.at(-1)).toBe(false);
      cloud.reconnect();
      await Promise.all(writes);
      expect(await read).toBe(3);
      expect(states.at(-1)).toBe(true);
    });

    it("tells who is signed in, and keeps the accounts apart", async () => {
      const { cloud, accounts, uid, pickOther } = await open();
      const seen: (string | null)[] = [];
      accounts.onChange((account) => seen.push(account?.uid ?? null));
      await cloud.set(`saves/${uid}`, "mine");
      expect(await accounts.freshToken()).not.toBe("");
      await accounts.signOut();
      expect(accounts.current()).toBeNull();
      await expect(accounts.freshToken()).rejects.toThrow();
      await expect(cloud.read(`saves/${uid}`)).rejects.toThrow();
      pickOther();
      const other = await accounts.signInWithPopup();
      expect(other.uid).not.toBe(uid);
      expect(await cloud.read(`saves/${other.uid}`)).toBeNull();
      await expect(cloud.read(`saves/${uid}`)).rejects.toThrow();
      expect(seen).toEqual([uid, null, other.uid]);
    });
  });
}
