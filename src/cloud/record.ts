import { countIn } from "../core/counts";
import { _freshDefaults, type Game } from "../core/game";

/** A record of the player as it comes from the cloud: the database drops empty maps and lists and null fields. */
export type CloudGame = Partial<Game>;

export const totalXp = (record: CloudGame): number =>
  Object.values(record.skills ?? {}).reduce((sum, xp) => sum + (xp || 0), 0);

/** Tells the games of an account apart: the player may have reset it. */
export const resetsOf = (record: CloudGame): number => countIn(record.resets);

/** Fields that stay on this device; an older record may still hold the last one. */
const DEVICE_ONLY = ["sessionLoot", "skillSession", "expandedItems", "_regenCounter"];

/** The record as it goes to the cloud: a copy that later play doesn't touch. What is missing in it is left out. */
export const forCloud = (record: Game): CloudGame =>
  JSON.parse(JSON.stringify({ ...record, ...Object.fromEntries(DEVICE_ONLY.map((field) => [field, undefined])) }));

/** Every key of the defaults, empty where the copy has none: a starter item must not come back. */
const worn = <T extends Record<string, string | null>>(defaults: T, held: Partial<T> | undefined): T => {
  const empty = Object.fromEntries(Object.keys(defaults).map((key) => [key, held?.[key] || null]));
  return { ...held, ...empty } as T;
};

const { equip: SLOTS, tools: TOOL_PLACES } = _freshDefaults();
const _cloudEquip = (equip: Partial<Game["equip"]> | undefined): Game["equip"] => worn(SLOTS, equip);
const _cloudTools = (tools: Partial<Game["tools"]> | undefined): Game["tools"] => worn(TOOL_PLACES, tools);

/** Lists that the database made of maps with small whole numbers as keys, as maps again. */
const asMaps = <T extends object>(maps: Record<string, T>): Record<string, T> =>
  Object.fromEntries(Object.entries(maps).map(([key, map]) => [key, { ...map }]));

/** The whole record that a cloud copy stands for. */
export function fromCloud(copy: CloudGame): Game {
  const fresh = _freshDefaults();
  const quests = { ...fresh.quests, ...copy.quests };
  return {
    ...fresh,
    // what the copy lacks here was empty, not new
    inv: {},
    itemRarities: {},
    equippedRarity: {},
    ...copy,
    skills: { ...fresh.skills, ...copy.skills },
    equip: _cloudEquip(copy.equip),
    tools: _cloudTools(copy.tools),
    quests: { ...quests, progress: asMaps(quests.progress) },
  };
}

/** Tells the copies of an account apart: the device time at which this one was made. 0 when there is none. */
export const versionOf = (stored: unknown): number => Number(Object(Object(stored).game).lastSave) || 0;
