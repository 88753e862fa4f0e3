import { afterAll, expect, test, vi } from "vitest";
import { serveCloud } from "../platform/testing/online-cloud";

/* A week of many players in a few seconds: the client that they use, against a server with the access rules. */

const PLAYERS = 40;
const WEEK = 2944;
/** One in so many writes lands without the player hearing of it, since the connection ends. */
const LOST = 25;

const served = await serveCloud();
afterAll(() => served.close());

/** One player with a game of their own: all modules of the game are loaded anew. */
async function newPlayer(name: string) {
  vi.resetModules();
  const { enterWeek } = await import("./fake-week");
  const { worldHunt: hunt } = await import("./world-boss");
  const { saveState } = await import("../core/save");
  const { usePlatform } = await import("../platform/platform");
  const week = await import("./shared-week");
  await enterWeek();
  const { cloud, uid } = await served.connect(name);
  usePlatform({ cloud });
  saveState.signedInUid = uid;
  return { hunt, week, uid };
}

type Player = Awaited<ReturnType<typeof newPlayer>>;

/** Sends the player's damage until all of it has landed. */
async function landAll({ hunt, week }: Player): Promise<void> {
  const record = hunt.record();
  for (let tries = 0; record.flushed < record.dmg; tries++) {
    if (tries === 20) throw new Error("The damage doesn't land");
    await week.flushCurrent(hunt);
  }
}

/** Asks for attempts until there are none left, and lands the damage of each, every write twice. */
async function playWeek(player: Player, strength: number): Promise<(number | null)[]> {
  const { hunt, week } = player;
  const attempts: (number | null)[] = [];
  do {
    attempts.push(await week.reserveAttempt(hunt, WEEK));
    await week.joinHunters(hunt);
    const record = hunt.record();
    const before = record.dmg;
    if (attempts.at(-1)) record.dmg += strength * attempts.length;
    await landAll(player);
    record.flushed = before;
    await landAll(player);
  } while (attempts.at(-1) && attempts.length < 10);
  return attempts;
}

test("the total of all players is the sum of what each has done, whatever the connections do", async () => {
  const players: Player[] = [];
  for (let i = 0; i < PLAYERS; i++) players.push(await newPlayer(`player${i}`));
  let writes = 0;
  served.database.losesAnswer = ({ a }) => /^[pm]$/.test(a) && ++writes % LOST === 0;

  const attempts = await Promise.all(players.map((player, i) => playWeek(player, 100_000 + i)));

  for (const numbers of attempts) expect(numbers).toEqual([1, 2, 3, 4, 5, null]);
  const done = players.reduce((sum, { hunt }) => sum + hunt.record().dmg, 0);
  expect(await served.database.stored(`worldboss/${WEEK}/total`)).toBe(done);
  expect(await served.database.stored(`worldboss/${WEEK}/hunters`)).toBe(PLAYERS);
  for (const { uid, hunt } of players) {
    const { dmg } = hunt.record();
    expect(await served.database.stored(`worldboss_dmg/${uid}/${WEEK}`)).toEqual({ dmg, flushed: dmg });
  }
}, 60_000);
