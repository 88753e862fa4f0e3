import { _freshDefaults, type Game } from "../core/game";

/** A record of the player as it comes from the cloud: the database drops empty maps and lists and null fields. */
export type CloudGame = Partial<Game>;

export const totalXp = (record: CloudGame): number =>
  Object.values(record.skills ?? {}).reduce((sum, xp) => sum + (xp || 0), 0);

/** The record as it goes to the cloud: a copy without what belongs to this device alone. */
export function forCloud(record: Game): CloudGame {
  const { sessionLoot: _combat, skillSession: _skill, expandedItems: _rows, ...shared } = record;
  return JSON.parse(JSON.stringify(shared));
}

/** Every key of the defaults, empty where the copy has none: a starter item must not come back. */
const worn = <T extends Record<string, string | null>>(defaults: T, held: Partial<T> | undefined): T => {
  const empty = Object.fromEntries(Object.keys(defaults).map((key) => [key, held?.[key] || null]));
  return { ...held, ...empty } as T;
};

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
    equip: worn(fresh.equip, copy.equip),
    tools: worn(fresh.tools, copy.tools),
    quests: { ...quests, progress: asMaps(quests.progress) },
  };
}
