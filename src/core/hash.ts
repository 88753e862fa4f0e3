import { isNumber } from "./counts";
import type { Game } from "./game";
import { type MapWriter, writeAnew } from "./kept";
import type { SkillId } from "./types";

/*
 * A save carries a hash of the values that count as progress, so that one changed outside the game is noticed. Records
 * come here as they were stored, before any repair: their type is a promise that needn't hold.
 */

const SEED = 0x5f1e0d37;
/** Goes into every hash, so that the published function alone doesn't reproduce it. */
const SALT = "quillfen:inkwell";

/**
 * The two halves of the published cyrb53 hash, fed piece by piece: a record has thousands, and to join them would take
 * longer than this. In a typed array they stay plain integers, which makes every save several times faster.
 */
const lanes = new Int32Array(2);
const lane = (which: 0 | 1): number => lanes[which] ?? 0;

function begin(seed: number): void {
  lanes[0] = 0xdeadbeef ^ seed;
  lanes[1] = 0x41c6ce57 ^ seed;
}

function add(text: string): void {
  let a = lane(0);
  let b = lane(1);
  for (let i = 0; i < text.length; i++) {
    const unit = text.charCodeAt(i);
    a = Math.imul(a ^ unit, 2654435761);
    b = Math.imul(b ^ unit, 1597334677);
  }
  lanes[0] = a;
  lanes[1] = b;
}

/** The hash of all that was added: a whole number below 2^53. */
function finish(): number {
  let a = lane(0);
  let b = lane(1);
  a = Math.imul(a ^ (a >>> 16), 2246822507) ^ Math.imul(b ^ (b >>> 13), 3266489909);
  b = Math.imul(b ^ (b >>> 16), 2246822507) ^ Math.imul(a ^ (a >>> 13), 3266489909);
  return 4294967296 * (2097151 & b) + (a >>> 0);
}

export function _cyrb53(text: string, seed: number): number {
  begin(seed);
  add(text);
  return finish();
}

type Fields = Readonly<Record<string, unknown>>;
const NONE: Fields = {};

const fieldsOf = (value: unknown): Fields => (typeof value === "object" && value !== null ? (value as Fields) : NONE);
const whole = (value: unknown): number => (isNumber(value) ? Math.floor(value) : 0);

/** The keys of a map when it was last sorted. Every save asks again, and a map of hundreds of keys rarely gets a new one. */
const sortings = new WeakMap<Fields, { keys: readonly string[]; sorted: readonly string[] }>();

/** How many keys two lists have in common from their start. */
function sameUpTo(keys: readonly string[], others: readonly string[]): number {
  let i = 0;
  while (i < keys.length && keys[i] === others[i]) i++;
  return i;
}

function areSorted(keys: readonly string[]): boolean {
  for (let i = 1; i < keys.length; i++) if ((keys[i - 1] ?? "") > (keys[i] ?? "")) return false;
  return true;
}

/** The keys in the order of code units. */
function sortedKeys(map: Fields): readonly string[] {
  const keys = Object.keys(map);
  if (areSorted(keys)) return keys;
  const last = sortings.get(map);
  if (last && last.keys.length === keys.length && sameUpTo(keys, last.keys) === keys.length) return last.sorted;
  const sorted = [...keys].sort();
  sortings.set(map, { keys, sorted });
  return sorted;
}

// Each of these gives "|", the tag, the key, ":" and the value, by sorted key.

const byKey = (entry: MapWriter["entry"]): MapWriter => ({
  keys: sortedKeys,
  entry,
  whole: (entries) => entries.join(""),
});

/** The numbers of a map, rounded down unless they are tiers. */
const counts = (tag: string, round = Math.floor): MapWriter =>
  byKey((key, count) => (isNumber(count) ? `${tag}${key}:${round(count)}` : ""));

/** As `counts`, one map deeper. */
const nestedCounts = (tag: string): MapWriter => byKey((key, map) => writeAnew(fieldsOf(map), counts(`${tag}${key}:`)));

/** What is worn or in use; an empty place and a missing one are the same. */
const names = (tag: string): MapWriter => byKey((key, name) => (name ? `${tag}${key}:${name}` : ""));

const asIs = (tier: number): number => tier;

const SKILLS = counts("|sk.");
const ITEMS = counts("|in.");
const TIERED_ITEMS = nestedCounts("|ir.");
const WORN = names("|eq.");
const WORN_TIERS = counts("|er.", asIs);
const TOOLS = names("|tl.");
const TOOL_TIERS = counts("|tr.", asIs);
const BEST_TIERS = counts("|br.", asIs);
const QUESTS = nestedCounts("|qp.");

const listText = (tag: string, value: unknown): string =>
  (Array.isArray(value) ? [...value].sort() : []).map((entry) => `${tag}${entry}`).join("");

function addProgress(record: Partial<Game>, writeLarge: typeof writeAnew): void {
  const quests = fieldsOf(record.quests);
  const completed = quests.completed;
  add(String(whole(record.gold)));
  add(writeAnew(fieldsOf(record.skills), SKILLS));
  add(writeLarge(fieldsOf(record.inv), ITEMS));
  add(writeLarge(fieldsOf(record.itemRarities), TIERED_ITEMS));
  add(writeAnew(fieldsOf(record.equip), WORN));
  add(writeAnew(fieldsOf(record.equippedRarity), WORN_TIERS));
  add(writeAnew(fieldsOf(record.tools), TOOLS));
  add(writeAnew(fieldsOf(record.toolRarities), TOOL_TIERS));
  add(writeLarge(fieldsOf(record.bestRarities), BEST_TIERS));
  add(listText("|ut.", record.unlockedTomes));
  add(listText("|ur.", record.unlockedRunes));
  add(writeAnew(fieldsOf(quests.progress), QUESTS));
  add(listText("|qc.", Array.isArray(completed) ? completed.filter((id) => typeof id === "string") : []));
  add(`|${SALT}|${record.lastSave ?? 0}`);
}

const awayText = (record: Partial<Game>): string =>
  `|ow:${whole(record.leftAtServerEst)}:${whole(record.lastGrantedEnd)}:${whole(record.lastProcessedBgTime)}`;

/** The hash of a record's progress and of what else is given. */
function digits(record: Partial<Game>, more = "", writeLarge = writeAnew): string {
  begin(SEED);
  addProgress(record, writeLarge);
  add(more);
  return finish().toString(36);
}

// The first two versions hid a short list of values instead of hashing the whole record.

const scramble = (text: string): string => btoa([...text].reverse().join(""));

function shortList(record: Partial<Game>, defence: string, ...more: number[]): string {
  const skills = fieldsOf(record.skills);
  const gathering: SkillId[] = ["woodcutting", "mining", "fishing", "thieving"];
  const xp = ["attack", "strength", defence, ...gathering].map((skill) => whole(skills[skill]));
  return scramble([whole(record.gold), ...xp, ...more, record.lastSave ?? 0].join("|"));
}

function holdingsSum(record: Partial<Game>): [entries: number, units: number] {
  const maps = [record.inv, ...Object.values(fieldsOf(record.itemRarities))].map(fieldsOf);
  const held = maps.flatMap((map) => Object.values(map)).filter(isNumber);
  return [held.length, held.reduce((sum, count) => sum + Math.floor(count), 0)];
}

/**
 * The hash of a record. Saves are written with version 4; the older ones are for reading older saves. Who saves often
 * knows the texts of large maps already and gives its own way to write them.
 */
export function generateSaveHash(record: Partial<Game>, version = 4, writeLarge?: typeof writeAnew): string {
  switch (version) {
    case 1:
      // This version asked for a skill that never existed, so its value is always 0.
      return shortList(record, "defence");
    case 2:
      return `v2.${shortList(record, "defense", ...holdingsSum(record))}`;
    case 3:
      return `v3.${digits(record)}`;
    default:
      return `v4.${digits(record, awayText(record), writeLarge)}`;
  }
}

/** Whether a record is the one that was hashed. */
export function verifySaveHash(record: Partial<Game>, stored: string): boolean {
  const version = Number(/^v([234])\./.exec(stored)?.[1] ?? 1);
  return stored === generateSaveHash(record, version);
}
