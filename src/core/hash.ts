import { isNumber } from "./counts";
import type { Game } from "./game";
import type { SkillId } from "./types";

/*
 * A save carries a hash of the values that count as progress, so that one changed outside the game is noticed. Records
 * come here as they were stored, before any repair: their type is a promise that needn't hold.
 */

const SEED = 0x5f1e0d37;
/** Goes into every hash, so that the published function alone doesn't reproduce it. */
const SALT = "quillfen:inkwell";

/**
 * The published cyrb53 hash of a text that comes in pieces: a whole number below 2^53. To join the thousands of pieces
 * of a record first would take longer than to hash them.
 */
function hashPieces(pieces: readonly string[], seed: number): number {
  let a = 0xdeadbeef ^ seed;
  let b = 0x41c6ce57 ^ seed;
  for (const piece of pieces) {
    for (let i = 0; i < piece.length; i++) {
      const unit = piece.charCodeAt(i);
      a = Math.imul(a ^ unit, 2654435761);
      b = Math.imul(b ^ unit, 1597334677);
    }
  }
  a = Math.imul(a ^ (a >>> 16), 2246822507) ^ Math.imul(b ^ (b >>> 13), 3266489909);
  b = Math.imul(b ^ (b >>> 16), 2246822507) ^ Math.imul(a ^ (a >>> 13), 3266489909);
  return 4294967296 * (2097151 & b) + (a >>> 0);
}

export const _cyrb53 = (text: string, seed: number): number => hashPieces([text], seed);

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

// Each of these adds "|", the tag, the key, ":" and the value, by sorted key.

/** The numbers of a map, rounded down unless they are tiers. */
function addCounts(pieces: string[], tag: string, value: unknown, round = Math.floor): void {
  const map = fieldsOf(value);
  for (const key of sortedKeys(map)) {
    const count = map[key];
    if (isNumber(count)) pieces.push(tag, key, ":", String(round(count)));
  }
}

/** As `addCounts`, one map deeper. */
function addNestedCounts(pieces: string[], tag: string, value: unknown): void {
  const map = fieldsOf(value);
  for (const outer of sortedKeys(map)) {
    const counts = fieldsOf(map[outer]);
    for (const key of sortedKeys(counts)) {
      const count = counts[key];
      if (isNumber(count)) pieces.push(tag, outer, ":", key, ":", String(Math.floor(count)));
    }
  }
}

const asIs = (tier: number): number => tier;

/** What is worn or in use; an empty place and a missing one are the same. */
function addNames(pieces: string[], tag: string, value: unknown): void {
  const map = fieldsOf(value);
  for (const key of sortedKeys(map)) if (map[key]) pieces.push(`${tag}${key}:${map[key]}`);
}

function addList(pieces: string[], tag: string, value: unknown): void {
  for (const entry of Array.isArray(value) ? [...value].sort() : []) pieces.push(`${tag}${entry}`);
}

function progressOf(record: Partial<Game>): string[] {
  const quests = fieldsOf(record.quests);
  const completed = quests.completed;
  const pieces = [String(whole(record.gold))];
  addCounts(pieces, "|sk.", record.skills);
  addCounts(pieces, "|in.", record.inv);
  addNestedCounts(pieces, "|ir.", record.itemRarities);
  addNames(pieces, "|eq.", record.equip);
  addCounts(pieces, "|er.", record.equippedRarity, asIs);
  addNames(pieces, "|tl.", record.tools);
  addCounts(pieces, "|tr.", record.toolRarities, asIs);
  addCounts(pieces, "|br.", record.bestRarities, asIs);
  addList(pieces, "|ut.", record.unlockedTomes);
  addList(pieces, "|ur.", record.unlockedRunes);
  addNestedCounts(pieces, "|qp.", quests.progress);
  addList(pieces, "|qc.", Array.isArray(completed) ? completed.filter((id) => typeof id === "string") : []);
  pieces.push(`|${SALT}|${record.lastSave ?? 0}`);
  return pieces;
}

const awayText = (record: Partial<Game>): string =>
  `|ow:${whole(record.leftAtServerEst)}:${whole(record.lastGrantedEnd)}:${whole(record.lastProcessedBgTime)}`;

const digits = (pieces: readonly string[]): string => hashPieces(pieces, SEED).toString(36);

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

/** The hash of a record. Saves are written with version 4; the older ones are for reading older saves. */
export function generateSaveHash(record: Partial<Game>, version = 4): string {
  switch (version) {
    case 1:
      // This version asked for a skill that never existed, so its value is always 0.
      return shortList(record, "defence");
    case 2:
      return `v2.${shortList(record, "defense", ...holdingsSum(record))}`;
    case 3:
      return `v3.${digits(progressOf(record))}`;
    default:
      return `v4.${digits([...progressOf(record), awayText(record)])}`;
  }
}

/** Whether a record is the one that was hashed. */
export function verifySaveHash(record: Partial<Game>, stored: string): boolean {
  const version = Number(/^v([234])\./.exec(stored)?.[1] ?? 1);
  return stored === generateSaveHash(record, version);
}
