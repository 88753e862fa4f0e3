/*
 * Holds access rules to a table of writes, against whatever database `open` provides. Each case
 * lays down its stored values, tries one write as the signed-in player, and expects it either to
 * land or to be refused by the rules. Paths in the table say `/ME` where the player's own key
 * belongs, and `named` puts the uid there once it is known. A separate test covers reading.
 */
import { describe, expect, it } from "vitest";
import { type CloudDatabase, isRefused, more } from "./cloud";

/**
 * `fill` must get past the rules under test, because it also stores what the player may not write,
 * such as somebody else's attempts.
 */
export interface RulesUnderTest {
  cloud: CloudDatabase;
  /** The signed-in account. */
  uid: string;
  /** What is stored before the player begins. */
  fill(values: Readonly<Record<string, unknown>>): Promise<void>;
}

type Values = Record<string, unknown>;
/** Some of the stored paths, one write, and whether it lands. */
type Case = [title: string, stored: Values, written: Values, lands: boolean];

/**
 * Counted in days since 1970, like the `Date.now() / 86_400_000` below. It lies in the past, so
 * `DAY + 3` is not refused as a day that hasn't come.
 */
const DAY = 20_000;

/**
 * Both bosses keep the same kinds of paths, so they share these cases and differ in two numbers:
 * `hp`, at which the total stops, and `cap`, above which a player's damage for the week is
 * refused. Because the total stops at `hp`, a flush of 500 into a boss at hp - 1 lands as hp,
 * while the same flush from 1000 may not claim to fell it.
 */
function bossCases(boss: string, hp: number, cap: number): Case[] {
  const total = `${boss}/2944/total`;
  const hunters = `${boss}/2944/hunters`;
  const attempts = `${boss}_att/ME/2944`;
  const ledger = `${boss}_dmg/ME/2944`;
  // The player has dealt 700 and flushed 200, so 500 are still to land. The total and `flushed`
  // must rise together: 1000 to 1500 with 200 to 700 lands. A total of 1501 with 700 flushed adds
  // one too many, and 1501 with 701 flushed goes beyond the damage dealt. `more(500)` names the
  // step instead of the result, so it fits any stored total.
  const some = { [total]: 1000, [`${ledger}/dmg`]: 700, [`${ledger}/flushed`]: 200 };
  return [
    ["the first attempt", {}, { [attempts]: 1 }, true],
    ["the fifth attempt", { [attempts]: 4 }, { [attempts]: 5 }, true],
    ["an attempt in a week that is none", {}, { [`${boss}_att/ME/soon`]: 1 }, false],
    ["damage in a week that is none", {}, { [`${boss}_dmg/ME/29440/dmg`]: 1 }, false],
    ["a hunter in a week that is none", {}, { [`${boss}/x/hunters`]: 1, [`${boss}_dmg/ME/x/dmg`]: 0 }, false],
    ["a sixth attempt", { [attempts]: 5 }, { [attempts]: 6 }, false],
    ["attempts given back", { [attempts]: 5 }, { [attempts]: 4 }, false],
    ["attempts wiped", { [attempts]: 5 }, { [attempts]: null }, false],
    ["attempts wiped with the whole account's", { [attempts]: 5 }, { [`${boss}_att/ME`]: null }, false],
    ["somebody else's attempt", {}, { [`${boss}_att/other/2944`]: 1 }, false],
    ["one hunter more", { [hunters]: 7 }, { [hunters]: 8, [`${ledger}/dmg`]: 0 }, true],
    [
      "one hunter more, sent twice",
      { [hunters]: 8, [`${ledger}/dmg`]: 0 },
      { [hunters]: 9, [`${ledger}/dmg`]: 0 },
      false,
    ],
    ["a hunter without a name", { [hunters]: 7 }, { [hunters]: 8 }, false],
    ["two hunters at once", { [hunters]: 7 }, { [hunters]: 9, [`${ledger}/dmg`]: 0 }, false],
    ["hunters as markup", {}, { [hunters]: "<img src=x onerror=alert(1)>", [`${ledger}/dmg`]: 0 }, false],
    ["more damage", some, { [`${ledger}/dmg`]: 900 }, true],
    ["damage over the week's cap", some, { [`${ledger}/dmg`]: cap + 1 }, false],
    ["less damage", some, { [`${ledger}/dmg`]: 600 }, false],
    ["a wiped ledger", some, { [ledger]: null }, false],
    ["damage in somebody else's name", some, { [`${boss}_dmg/other/2944/dmg`]: 1 }, false],
    ["a flush", some, { [total]: 1500, [`${ledger}/flushed`]: 700 }, true],
    ["a flush on any total", some, { [total]: more(500), [`${ledger}/flushed`]: 700 }, true],
    ["a flush on any total, sent twice", some, { [total]: more(500), [`${ledger}/flushed`]: 200 }, false],
    ["the first flush of the week", { [`${ledger}/dmg`]: 7 }, { [total]: 7, [`${ledger}/flushed`]: 7 }, true],
    ["a flush on an old total", some, { [total]: 1400, [`${ledger}/flushed`]: 700 }, false],
    ["a flush that adds more than it flushed", some, { [total]: 1501, [`${ledger}/flushed`]: 700 }, false],
    ["a flush of more than the damage", some, { [total]: 1501, [`${ledger}/flushed`]: 701 }, false],
    ["a flush taken back, to land it again", some, { [`${ledger}/flushed`]: 0 }, false],
    ["the total alone", some, { [total]: 1500 }, false],
    ["a lower total", some, { [total]: 900 }, false],
    ["the blow that fells the boss", { ...some, [total]: hp - 1 }, { [total]: hp, [`${ledger}/flushed`]: 700 }, true],
    ["a flush into a fallen boss", { ...some, [total]: hp }, { [total]: hp, [`${ledger}/flushed`]: 700 }, true],
    ["a boss felled by a small blow", some, { [total]: hp, [`${ledger}/flushed`]: 700 }, false],
    ["more than the boss has", { ...some, [total]: hp }, { [total]: hp + 500, [`${ledger}/flushed`]: 700 }, false],
    ["a wiped boss", some, { [`${boss}/2944`]: null }, false],
  ];
}

/**
 * Sets points and day in one value; cases that touch only one of them write its path directly.
 */
const pool = (points: unknown, day: unknown = DAY) => ({ "communitycenter/pool": { points, day } });
/**
 * One count for each player and day. Ten is the most it may reach.
 */
const gold = `communitycenter_gold/ME/${DAY}`;

/**
 * The pool's cases rest on three numbers: one write adds at most 1,000 points, a day takes 2,000
 * away, and the brim is 50,000. So 17,500 becomes 15,500 a day later, or 16,500 with a full step
 * of points; leaving it at 17,500 is refused. Decay ends at zero: 500 points are gone after three
 * days, and 1,000 can land on the empty pool.
 */
const cases: Case[] = [
  ...bossCases("worldboss", 20_000_000_000, 100_000_000),
  ...bossCases("skillboss", 80_000_000_000, 80_000_000),
  ["the pool's first value", {}, pool(48_000), true],
  ["points for the pool", pool(9000), pool(10_000), true],
  ["more points than one step lands", pool(9000), pool(10_001), false],
  ["a day's decay", pool(17_500), pool(15_500, DAY + 1), true],
  ["a day's decay and points", pool(17_500), pool(16_500, DAY + 1), true],
  ["a day without decay", pool(17_500), pool(17_500, DAY + 1), false],
  ["a day of its own, to spare the pool the decay", pool(17_500), { "communitycenter/pool/day": DAY + 1 }, false],
  ["points for a pool that has run dry", pool(500), pool(1000, DAY + 3), true],
  ["a pool emptied for everybody", pool(17_500), pool(0), false],
  ["a pool above its brim", pool(50_000), pool(50_001), false],
  ["a pool of words", {}, pool("many"), false],
  ["a pool without a day", {}, pool(5, null), false],
  ["a pool from tomorrow", {}, pool(5, Math.floor(Date.now() / 86_400_000) + 2), false],
  ["a pool back in time", pool(5000), pool(5000, DAY - 1), false],
  ["a wiped pool", pool(5000), { "communitycenter/pool": null }, false],
  ["a pool whose points are wiped, to give it others", pool(5000), { "communitycenter/pool/points": null }, false],
  ["a pool whose day is wiped, so that it runs dry", pool(5000), { "communitycenter/pool/day": null }, false],
  ["something else in the pool", pool(5000), { "communitycenter/pool/fish": 1 }, false],
  ["points for a past day", {}, { [`communitycenter/days/${DAY}`]: 40_000 }, false],
  ["the tenth contribution", { [gold]: 9 }, { [gold]: 10 }, true],
  ["an eleventh contribution", { [gold]: 10 }, { [gold]: 11 }, false],
  ["contributions wiped", { [gold]: 10 }, { [gold]: null }, false],
  ["contributions on a day that is none", {}, { "communitycenter_gold/ME/today": 1 }, false],
  ["the time of a leave", {}, { "players/ME/backgroundTime": 1 }, true],
  ["a text where an account's times belong", {}, { "players/ME": "long" }, false],
  ["a time that is none", {}, { "players/ME/backgroundTime": "yesterday" }, false],
  ["anything but times beside them", {}, { "players/ME/notes": 1 }, false],
  ["another version of the game", {}, { minVersion: "9.9.9" }, false],
  ["a place that the game doesn't have", {}, { "notes/ME": 1 }, false],
  ["everything", {}, { saves: null }, false],
];

/**
 * Replaces the first `/ME` of a path, which is enough because no path here has two. Paths without
 * it, such as those of the shared totals, stay as they are.
 */
const named = (values: Values, uid: string): Values =>
  Object.fromEntries(Object.entries(values).map(([path, value]) => [path.replace("/ME", `/${uid}`), value]));

/** What the access rules let a player do, and what they don't, whatever the player's copy of the game sends. */
export function rulesContract(name: string, open: () => Promise<RulesUnderTest>): void {
  describe(`access rules, ${name}`, () => {
    it.each(cases)("%s", async (_, stored, written, lands) => {
      // Opened for each case, since a case counts on finding nothing but its own stored values.
      const { cloud, uid, fill } = await open();
      await fill(named(stored, uid));
      // An error that is no refusal is kept as the outcome, so a lost connection can't pass for a
      // write that the rules turned down.
      const outcome = await cloud.update(named(written, uid)).then(
        () => "landed",
        (error: unknown) => (isRefused(error) ? "refused" : error),
      );
      expect(outcome).toBe(lands ? "landed" : "refused");
    });

    it("lets players read what all share, and nothing of each other", async () => {
      const { cloud, uid, fill } = await open();
      await fill({ "worldboss/2944/total": 5, "communitycenter/days/20000": 7, "worldboss_att/other/2944": 3 });
      expect(await cloud.read("worldboss/2944")).toEqual({ total: 5 });
      // The last key of the range belongs to it: day 20000 must come back.
      expect(await cloud.readRange("communitycenter/days", "19990", "20000")).toEqual({ "20000": 7 });
      // An empty place of one's own reads as null; it must not be refused.
      expect(await cloud.read(`worldboss_att/${uid}/2944`)).toBeNull();
      // The parents `worldboss_att` and `saves` are asked for too, because whoever may read a
      // parent reads every player's entry below it. Nothing is stored under `saves/other`, so a
      // refusal can't depend on a value being there.
      for (const path of ["worldboss_att/other/2944", "worldboss_att", "saves/other", "players/other", "saves"]) {
        expect(isRefused(await cloud.read(path).catch((error: unknown) => error))).toBe(true);
      }
    });
  });
}
