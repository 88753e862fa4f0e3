/*
 * Drives saving and loading through a fake device, whose storage and clock the tests read and move
 * by hand. Records reach `loadGame` in two ways: written by `saveGame`, or put straight into
 * storage so that they can be damaged, old or unsigned. The tests then look at the live `game`,
 * the flags in `saveState`, the stored text and the console calls. These are shared module state,
 * so `beforeEach` sets them back before each test.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { type FakeDevice, fakeDevice } from "../platform/fake";
import { usePlatform } from "../platform/platform";
import { _anchorServerClock, serverClock } from "./clock";
import { addCount } from "./counts";
import { _freshDefaults, type Game, game, replaceGame } from "./game";
import { generateSaveHash } from "./hash";
import { addItem, addItemWithRarity, logResource, takeItem, takeTiered } from "./holdings";
import { announced, XP_CAP } from "./levels";
import { BAD_SAVE_KEY, HASH_KEY, loadGame, QUEST_BACKUP_KEY, SAVE_KEY, saveGame, saveState } from "./save";

const NOON = 1_767_268_800_000;
let device: FakeDevice;
const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
const error = vi.spyOn(console, "error").mockImplementation(() => {});
vi.spyOn(console, "log").mockImplementation(() => {});

// The platform is set first, as the rest works on it. `mockClear` drops the recorded calls but
// keeps the console silent.
beforeEach(() => {
  device = fakeDevice(NOON);
  usePlatform(device);
  Object.assign(saveState, { hashWasMissing: false, startupDone: false, signedInUid: null });
  Object.assign(serverClock, { offset: 0, ready: false, confirmed: false });
  for (const log of [warn, error]) log.mockClear();
  replaceGame(_freshDefaults());
});

/**
 * Goes round `saveGame`, so the record is neither cleaned nor hashed on its way into storage.
 */
const store = (record: unknown) => device.storage.set(SAVE_KEY, JSON.stringify(record));
const stored = (key = SAVE_KEY) => JSON.parse(device.storage.get(key) ?? "null");

/** Loads a record that lacks some fields or holds odd ones. */
function load(fields: object, ...missing: (keyof Game)[]): Game {
  // Fields named as missing are deleted, since a null would be stored and is handled differently
  // from an absent field.
  const record = { ..._freshDefaults(), ...fields };
  for (const field of missing) delete record[field];
  store(record);
  expect(loadGame()).toBe(true);
  return game;
}

test("a saved record comes back as it was", () => {
  game.gold = 4321.5;
  game.skills.mining = 12345.6;
  game.fightTarget = "rat";
  saveGame();
  const before = structuredClone(game);
  // Without a fresh record in between, the comparison would pass even if loading did nothing.
  replaceGame(_freshDefaults());
  expect(loadGame()).toBe(true);
  expect(game).toEqual({ ...before, hideHeistMax: true });
  expect([saveState.hashWasMissing, announced.levels.mining]).toEqual([false, 21]);
  expect(warn).not.toHaveBeenCalled();
  expect(game).not.toHaveProperty("_h");
});

test("a record changed outside the game loads, flagged", () => {
  saveGame();
  // The old `_h` is carried along with the new gold, so the hash no longer fits the record.
  store({ ...stored(), gold: 1e6 });
  expect(loadGame()).toBe(true);
  expect([game.gold, saveState.hashWasMissing]).toEqual([1e6, true]);
  expect(warn).toHaveBeenCalledWith("Save hash mismatch - loading flagged, cloud copy wins when available");
});

test("a record without a hash of its own is compared with the one beside it, or flagged without a word", () => {
  const record = _freshDefaults();
  device.storage.set(HASH_KEY, generateSaveHash(record, 3));
  // A number is no usable hash, so `read` turns to the one under `HASH_KEY`. The intact case has
  // to come first, because loading only ever raises the flag.
  store({ ...record, _h: 5 });
  loadGame();
  expect(saveState.hashWasMissing).toBe(false);
  device.storage.remove(HASH_KEY);
  loadGame();
  expect([saveState.hashWasMissing, warn.mock.calls.length]).toEqual([true, 0]);
});

// The first text fails in `JSON.parse`; the other two parse but are no map. 175 is the gold of a
// new record.
test.each(["{broken", "null", "[]"])("the unreadable save %s is kept for rescue", (text) => {
  device.storage.set(SAVE_KEY, text);
  expect([loadGame(), game.gold]).toEqual([false, 175]);
  saveGame();
  expect(device.storage.get(BAD_SAVE_KEY)).toBe(text);
  expect(error).toHaveBeenCalledTimes(1);
  // A second unreadable save must not push out the text that was kept first.
  device.storage.set(SAVE_KEY, "worse");
  loadGame();
  expect(device.storage.get(BAD_SAVE_KEY)).toBe(text);
});

test("no save at all begins a new record, quietly", () => {
  expect([loadGame(), game.gold, error.mock.calls.length]).toEqual([false, 175, 0]);
});

test("what an older record lacks is completed", () => {
  const old = load(
    {
      favorDefense: true,
      inv: { "Pet Whistle": 3, "Pet Whistle (7 days)": 2 },
      skills: { mining: 50 },
      equip: { weapon: null, cape: "Fire Cape" },
      quests: { daily: ["a"], lastDailyDay: null },
    },
    "autoEquipWeights",
    "itemRarities",
    "equippedRarity",
    "unlocked",
  );
  // `favorDefense` gives 1 and 2, while lifesteal comes from the defaults.
  expect(old.autoEquipWeights).toEqual({ offense: 1, defense: 2, lifesteal: 0 });
  expect(old.inv).toEqual({ "Pet Whistle (7 days)": 5 });
  expect(old.skills).toMatchObject({ mining: 50, thieving: 0 });
  // A stored null is an empty slot and stays; only the absent helm is filled in.
  expect(old.equip).toMatchObject({ weapon: null, cape: "Fire Cape", helm: "Copper Helm" });
  expect(old.quests).toMatchObject({ daily: ["a"], weekly: [], lastDailyDay: 0, progress: {} });
  expect([old.itemRarities, old.equippedRarity, old.unlocked]).toEqual([{}, {}, ["meadow"]]);
});

test("a stored null gives way where a map or a list belongs, and only there", () => {
  const holed = load({ inv: null, killLog: null, unlocked: null, sessionLoot: null, fightTarget: null, lang: null });
  expect(holed).toMatchObject({ killLog: {}, unlocked: ["meadow"], sessionLoot: { kills: 0 }, lang: null });
  expect(() => saveGame()).not.toThrow();
});

test("a save cleans the record", () => {
  // Short Bow has tiers, so its untiered count goes with a warning; Bones and Feathers go silently
  // for not being above zero.
  game.inv = { "Short Bow": 2, Bones: 0, Feathers: -1, "Oak Logs": 3 };
  game.itemRarities = { "Short Bow": { 1: 0 }, "Copper Sword": { 2: 1, 3: 0 } };
  game.skills.magic = 2e9;
  saveGame();
  expect(stored()).toMatchObject({ inv: { "Oak Logs": 3 }, itemRarities: { "Copper Sword": { 2: 1 } } });
  expect([game.inv, game.skills.magic, game.lastSave]).toEqual([{ "Oak Logs": 3 }, XP_CAP, NOON]);
  expect(warn.mock.calls).toEqual([["Removing phantom game.inv entry for rarity item: Short Bow"]]);
});

test("only live play stamps the time of live play", () => {
  const stamp = () => {
    saveGame();
    return game.liveSavedAt;
  };
  expect(stamp()).toBeUndefined();
  saveState.startupDone = true;
  expect(stamp()).toBe(0);
  _anchorServerClock(NOON + 500.5);
  // The clock is anchored half a millisecond past, and the stamp is rounded down. Once the page is
  // hidden, a second more moves `lastServerMs` but leaves this stamp alone.
  expect(stamp()).toBe(NOON + 500);
  device.shown = false;
  device.pass(1000);
  expect([stamp(), game.lastServerMs]).toEqual([NOON + 500, NOON + 1500]);
});

test("the quest backup names its owner", () => {
  const owner = () => {
    saveGame();
    return stored(QUEST_BACKUP_KEY)._owner;
  };
  expect(owner()).toBe(null);
  game.ownerUid = "older";
  expect(owner()).toBe("older");
  saveState.signedInUid = "now";
  expect(owner()).toBe("now");
});

test("full storage doesn't stop the game", () => {
  usePlatform({
    storage: {
      ...device.storage,
      // The quest backup calls `set` directly, so the error arises inside `saveGame`. Gold is
      // clamped before anything is written, hence 0.
      set: () => {
        throw new Error("full");
      },
    },
  });
  game.gold = -5;
  expect(() => saveGame()).not.toThrow();
  expect(game.gold).toBe(0);
});

test("nothing that changes counts takes those of which every change must be noted", () => {
  // @ts-expect-error
  addCount(game.inv, "Coal", 1);
  // @ts-expect-error
  addCount(game.itemRarities["Copper Sword"] ?? {}, 1, 1);
  // @ts-expect-error
  game.resourceLog.Coal = 1;
  expect(game.inv.Coal).toBe(1);
});

test("a save holds what has changed since the last one, and after a while also what nobody noted", () => {
  const saved = () => {
    saveGame();
    // The hash is built from kept pieces, so it is worked out anew from the parsed text to show
    // that both agree.
    expect(stored()._h).toBe(generateSaveHash({ ...stored(), _h: undefined }));
    return [stored().inv.Coal, stored().itemRarities["Iron Axe"], stored().resourceLog.Coal];
  };
  addItem("Coal", 2);
  addItemWithRarity("Iron Axe", 1, 3);
  expect(saved()).toEqual([2, { 3: 1 }, undefined]);
  takeItem("Coal");
  logResource("Coal", 5);
  takeTiered("Iron Axe", 3);
  expect(saved()).toEqual([1, undefined, 5]);
  // `Object.assign` slips past the noting. The change is found after 20 seconds, and the later one
  // to `inv` without any wait because the page is hidden.
  Object.assign(game.resourceLog, { Coal: 7 });
  device.pass(20_000);
  expect(saved()).toEqual([1, undefined, 7]);
  Object.assign(game.inv, { Coal: 8 });
  device.shown = false;
  expect(saved()).toEqual([8, undefined, 7]);
});
