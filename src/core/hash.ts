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

/** The published cyrb53 hash: a whole number below 2^53. */
export function _cyrb53(text: string, seed: number): number {
  let a = 0xdeadbeef ^ seed;
  let b = 0x41c6ce57 ^ seed;
  for (let i = 0; i < text.length; i++) {
    const unit = text.charCodeAt(i);
    a = Math.imul(a ^ unit, 2654435761);
    b = Math.imul(b ^ unit, 1597334677);
  }
  a = Math.imul(a ^ (a >>> 16), 2246822507) ^ Math.imul(b ^ (b >>> 13), 3266489909);
  b = Math.imul(b ^ (b >>> 16), 2246822507) ^ Math.imul(a ^ (a >>> 13), 3266489909);
  return 4294967296 * (2097151 & b) + (a >>> 0);
}

type Fields = Readonly<Record<string, unknown>>;
const NONE: Fields = {};

const fieldsOf = (value: unknown): Fields => (typeof value === "object" && value !== null ? (value as Fields) : NONE);
const whole = (value: unknown): number => (isNumber(value) ? Math.floor(value) : 0);

/** The keys of a map when it was last sorted. Every save asks again, and a map of hundreds of keys rarely gets a new one. */
const sortings = new WeakMap<Fields, { keys: readonly string[]; sorted: readonly string[] }>();

const rises = (keys: readonly string[]): boolean => keys.every((key, i) => i === 0 || (keys[i - 1] ?? "") < key);

/** The keys in the order of code units. */
function sortedKeys(map: Fields): readonly string[] {
  const keys = Object.keys(map);
  if (rises(keys)) return keys;
  const last = sortings.get(map);
  if (last?.keys.length === keys.length && keys.every((key, i) => key === last.keys[i])) return last.sorted;
  const sorted = [...keys].sort();
  sortings.set(map, { keys, sorted });
  return sorted;
}

// Each of these writes "|", the tag, the key, ":" and the value, by sorted key.

/** The numbers of a map, rounded down unless they are tiers. */
function countsText(tag: string, value: unknown, round = Math.floor): string {
  const map = fieldsOf(value);
  let text = "";
  for (const key of sortedKeys(map)) {
    const count = map[key];
    if (isNumber(count)) text += `|${tag}${key}:${round(count)}`;
  }
  return text;
}

/** As `countsText`, one map deeper. */
function nestedCountsText(tag: string, value: unknown): string {
  const map = fieldsOf(value);
  let text = "";
  for (const key of sortedKeys(map)) text += countsText(`${tag}${key}:`, map[key]);
  return text;
}

const asIs = (tier: number): number => tier;

/** What is worn or in use; an empty place and a missing one are the same. */
function namesText(tag: string, value: unknown): string {
  const map = fieldsOf(value);
  const used = sortedKeys(map).filter((key) => map[key]);
  return used.map((key) => `|${tag}${key}:${map[key]}`).join("");
}

const listText = (tag: string, value: unknown): string =>
  Array.isArray(value)
    ? [...value]
        .sort()
        .map((entry) => `|${tag}${entry}`)
        .join("")
    : "";

function progressText(record: Partial<Game>): string {
  const quests = fieldsOf(record.quests);
  const completed = quests.completed;
  return [
    whole(record.gold),
    countsText("sk.", record.skills),
    countsText("in.", record.inv),
    nestedCountsText("ir.", record.itemRarities),
    namesText("eq.", record.equip),
    countsText("er.", record.equippedRarity, asIs),
    namesText("tl.", record.tools),
    countsText("tr.", record.toolRarities, asIs),
    countsText("br.", record.bestRarities, asIs),
    listText("ut.", record.unlockedTomes),
    listText("ur.", record.unlockedRunes),
    nestedCountsText("qp.", quests.progress),
    listText("qc.", Array.isArray(completed) ? completed.filter((id) => typeof id === "string") : []),
    `|${SALT}|${record.lastSave ?? 0}`,
  ].join("");
}

const awayText = (record: Partial<Game>): string =>
  `|ow:${whole(record.leftAtServerEst)}:${whole(record.lastGrantedEnd)}:${whole(record.lastProcessedBgTime)}`;

const digits = (text: string): string => _cyrb53(text, SEED).toString(36);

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
      return `v3.${digits(progressText(record))}`;
    default:
      return `v4.${digits(progressText(record) + awayText(record))}`;
  }
}

/** Whether a record is the one that was hashed. */
export function verifySaveHash(record: Partial<Game>, stored: string): boolean {
  const version = Number(/^v([234])\./.exec(stored)?.[1] ?? 1);
  return stored === generateSaveHash(record, version);
}
