import { expect, test } from "vitest";
import { _freshDefaults, type Game } from "./game";
import { _cyrb53, generateSaveHash, verifySaveHash } from "./hash";
import { toChange } from "./kept";

const VERSIONS = [1, 2, 3, 4];

function record(change: (record: Game) => void = () => {}): Game {
  const made: Game = { ..._freshDefaults(), lastSave: 1_767_268_800_000 };
  Object.assign(made.itemRarities, { "Short Bow": { 2: 5, 10: 1 } });
  made.quests.progress = { first: { chop: 3 } };
  change(made);
  return made;
}

/** The versions whose hash notices a change. */
const noticedBy = (change: (record: Game) => void): number[] =>
  VERSIONS.filter((version) => generateSaveHash(record(change), version) !== generateSaveHash(record(), version));

test("cyrb53 is the published function", () => {
  expect([_cyrb53("a", 0), _cyrb53("b", 0)]).toEqual([7929297801672961, 8684336938537663]);
  expect(_cyrb53("revenue", 1)).toBe(8697026808958300);
});

test.each<[string, number[], (record: Game) => void]>([
  ["gold", [1, 2, 3, 4], (r) => (r.gold += 1)],
  ["the time of the save", [1, 2, 3, 4], (r) => (r.lastSave += 1)],
  ["defence", [2, 3, 4], (r) => (r.skills.defense = 500)],
  ["an item more", [2, 3, 4], (r) => Object.assign(r.inv, { Bones: 6 })],
  ["a better tier", [3, 4], (r) => Object.assign(r.itemRarities, { "Short Bow": { 2: 5, 11: 1 } })],
  ["a worn item", [3, 4], (r) => (r.equip.body = "Copper Plate")],
  ["a quest's step", [3, 4], (r) => (r.quests.progress = { first: { chop: 4 } })],
  ["a finished quest", [3, 4], (r) => r.quests.completed.push("first")],
  ["time granted", [4], (r) => (r.lastGrantedEnd = 5)],
  ["time of leaving", [4], (r) => (r.leftAtServerEst = 5)],
  ["a fraction of gold", [], (r) => (r.gold += 0.5)],
  ["a count that is no number", [], (r) => Object.assign(r.inv, { Feather: Number.NaN })],
  ["an empty place that is missing", [], (r) => Reflect.deleteProperty(r.equip, "body")],
  ["another order", [], (r) => (r.inv = Object.fromEntries(Object.entries(r.inv).reverse()))],
])("%s is noticed by versions %j", (_, versions, change) => expect(noticedBy(change)).toEqual(versions));

test("a stored hash is compared in its own version, letter by letter", () => {
  for (const version of VERSIONS) expect(verifySaveHash(record(), generateSaveHash(record(), version))).toBe(true);
  const hash = generateSaveHash(record());
  expect(verifySaveHash(record(), hash.toUpperCase())).toBe(false);
  expect(verifySaveHash(record(), hash.replace("v4.", "v5."))).toBe(false);
  expect(verifySaveHash({}, hash)).toBe(false);
});

test("tiers are listed as texts, and the record keeps its own order", () => {
  const tomes = record((r) => (r.unlockedTomes = ["b", "a"]));
  expect(generateSaveHash(tomes)).toBe(generateSaveHash(record((r) => (r.unlockedTomes = ["a", "b"]))));
  expect(tomes.unlockedTomes).toEqual(["b", "a"]);
});

test("the hash of a map that has changed is that of a new one", () => {
  const kept = record((r) => (r.inv = { Feathers: 1, Bones: 1 }));
  generateSaveHash(kept);
  delete toChange(kept.inv, "Feathers").Feathers;
  Object.assign(kept.inv, { Ash: 1 });
  expect(generateSaveHash(kept)).toBe(generateSaveHash(structuredClone(kept)));
  expect(generateSaveHash(kept)).toBe(generateSaveHash(record((r) => (r.inv = { Ash: 1, Bones: 1 }))));
});
