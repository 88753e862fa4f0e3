import { afterAll, afterEach, expect, it } from "vitest";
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
  const lost: string[] = [];
  // The first transaction's write and the first update.
  database.losesAnswer = ({ a }) => /^[pm]$/.test(a) && !lost.includes(a) && lost.push(a) > 0;
  const attempts = `worldboss_att/${uid}/2944`;
  const one = (current: unknown) => Number(current ?? 0) + 1;
  expect(await cloud.transact(attempts, one)).toEqual({ committed: true, value: 1 });
  expect(await cloud.transact(attempts, one)).toEqual({ committed: true, value: 2 });
  await cloud.update({ [`saves/${uid}`]: "saved" });
  expect([await cloud.read(attempts), await cloud.read(`saves/${uid}`), lost]).toEqual([2, "saved", ["p", "m"]]);
  database.losesAnswer = () => false;
}, 15_000);

it("calls no write landed that anybody else may have made, when the connection ends before the answer", async () => {
  const { cloud } = await signedIn();
  database.losesAnswer = ({ a }) => a === "p";
  await expect(cloud.transact("communitycenter/pool", () => ({ points: 7, day: 20_000 }))).rejects.toThrow();
  database.losesAnswer = () => false;
});
