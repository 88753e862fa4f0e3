import { afterAll, afterEach, expect, it, vi } from "vitest";
import { SERVER_TIME } from "./cloud";
import { cloudContract } from "./cloud.contract";
import { rulesContract } from "./rules.contract";
import { serveCloud } from "./testing/online-cloud";

const served = await serveCloud();
const { database } = served;
afterEach(() => served.disconnect());
afterAll(() => served.close());

async function signedIn() {
  database.fill({});
  const { cloud, accounts, uid } = await served.connect("robin");
  let name = "robin";
  return {
    uid,
    cloud,
    // No window opens here: the player's choice comes as a token, as it does on the phone.
    accounts: { ...accounts, signInWithPopup: () => accounts.signInWithToken(name) },
    pickOther: () => {
      name = "kim";
    },
    fill: async (values: Readonly<Record<string, unknown>>) => database.fill(values),
  };
}

cloudContract("of a project", signedIn);
rulesContract("of a project", signedIn);

it("lands every write once when the connection ends before the answer comes", async () => {
  const { cloud, uid } = await signedIn();
  const [attempts, save] = [`worldboss_att/${uid}/2944`, `saves/${uid}`];
  const lost: string[] = [];
  // The first transaction at each path, and the first update.
  database.losesAnswer = ({ a, b }) => {
    const write = `${a} ${b.p}`;
    return /^[pm]$/.test(a) && !lost.includes(write) && lost.push(write) > 0;
  };
  const one = (current: unknown) => Number(current ?? 0) + 1;
  expect(await cloud.transact(attempts, one)).toEqual({ committed: true, value: 1 });
  expect(await cloud.transact(attempts, one)).toEqual({ committed: true, value: 2 });
  // The server fills in the time, and keeps no empty maps.
  const copy = { timestamp: SERVER_TIME, game: { lastSave: 7, inv: {}, zone: null, unlocked: ["meadow"] } };
  expect(await cloud.transact(save, (current) => (current ? undefined : copy))).toMatchObject({
    committed: true,
    value: { timestamp: expect.any(Number), game: { lastSave: 7 } },
  });
  await cloud.update({ [save]: "saved" });
  expect([await cloud.read(attempts), await cloud.read(save)]).toEqual([2, "saved"]);
  expect(lost).toEqual([`p /${attempts}`, `p /${save}`, "m /"]);
  database.losesAnswer = () => false;
}, 15_000);

it("replaces a record that holds a long list", async () => {
  const { cloud, uid } = await signedIn();
  const save = `saves/${uid}`;
  await cloud.set(save, { game: { unlocked: Array.from({ length: 12 }, (_, i) => `zone ${i}`) } });
  expect(await cloud.transact(save, () => "new")).toEqual({ committed: true, value: "new" });
});

it("calls no write landed that anybody else may have made, when the connection ends before the answer", async () => {
  const { cloud } = await signedIn();
  database.losesAnswer = ({ a }) => a === "p";
  await expect(cloud.transact("communitycenter/pool", () => ({ points: 7, day: 20_000 }))).rejects.toThrow();
  database.losesAnswer = () => false;
});

it("writes over a new line when the one it has is dead without a word", async () => {
  const { cloud, uid } = await signedIn();
  const [attempts, save] = [`worldboss_att/${uid}/2944`, `saves/${uid}`];
  await cloud.set(save, "old");
  vi.useFakeTimers({ shouldAdvanceTime: true, toFake: ["setTimeout", "clearTimeout"] });
  try {
    for (const write of [() => cloud.set(save, "new"), () => cloud.transact(attempts, () => 1)]) {
      database.goSilent();
      const landed = write();
      await vi.advanceTimersByTimeAsync(30_000);
      await landed;
    }
    expect([await database.stored(save), await database.stored(attempts)]).toEqual(["new", 1]);
  } finally {
    vi.useRealTimers();
  }
}, 10_000);
