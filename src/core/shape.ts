import { QUEST_RANKS } from "../content/quests";
import { isMap, isNumber } from "./counts";
import { _freshDefaults, type Game, type LastAction } from "./game";
import { type CombatStyle, GATHERING_SKILLS } from "./types";

/*
 * A stored record may hold anything. What isn't of the kind that a fresh record has in its place gives way to what that
 * one has there; a wrong entry of a map or a list goes.
 */

/** Returns a value as it should be. Undefined when nothing can be made of it. */
type Kind = (value: unknown) => unknown;
type Kinds = Readonly<Record<string, Kind>>;

const anything: Kind = (value) => value;
const number: Kind = (value) => (isNumber(value) ? value : undefined);
const text: Kind = (value) => (typeof value === "string" ? value : undefined);
const flag: Kind = (value) => (typeof value === "boolean" ? value : undefined);
const oneOf =
  (...known: readonly unknown[]): Kind =>
  (value) =>
    known.includes(value) ? value : undefined;
/** What is of another kind becomes null. */
const orNull =
  (kind: Kind): Kind =>
  (value) =>
    value === undefined ? undefined : (kind(value) ?? null);

const listOf =
  (kind: Kind): Kind =>
  (value) =>
    Array.isArray(value) ? value.map(kind).filter((entry) => entry !== undefined) : undefined;

/** Gives an entry its kind, or else the default, if there is any. */
function mend(map: Record<string, unknown>, key: string, kind: Kind = anything, otherwise?: unknown): void {
  const mended = kind(map[key]);
  const value = mended === undefined ? otherwise : mended;
  if (value === undefined) delete map[key];
  else map[key] = value;
}

const mapOf =
  (kind: Kind): Kind =>
  (value) => {
    if (!isMap(value)) return undefined;
    for (const key in value) mend(value, key, kind);
    return value;
  };
const counts = mapOf(number);

/** A map that is of no use without any of these fields. */
const whole =
  (fields: Kinds): Kind =>
  (value) => {
    if (!isMap(value)) return undefined;
    const mended = Object.entries(fields).map(([key, kind]) => [key, kind(value[key])] as const);
    return mended.every(([, entry]) => entry !== undefined)
      ? Object.assign(value, Object.fromEntries(mended))
      : undefined;
  };

/** A map with the fields of this one, which take the place of those that are missing; others may be of a known kind. */
const like =
  (defaults: object, others: Kinds = {}): Kind =>
  (value) => {
    if (!isMap(value)) return undefined;
    const kinds: Kinds = { ...kindsOf(defaults), ...others };
    for (const key in kinds) mend(value, key, kinds[key], defaults[key as keyof object]);
    return value;
  };

const kindsOf = (defaults: object): Kinds =>
  Object.fromEntries(Object.entries(defaults).map(([key, value]) => [key, kindOf(value)]));

/** An empty map is there to count, a list holds names, and in place of nothing there may be a name. */
function kindOf(value: unknown): Kind {
  if (value === null) return orNull(text);
  if (Array.isArray(value)) return listOf(text);
  if (isMap(value)) return Object.keys(value).length ? like(value) : counts;
  return { number, string: text, boolean: flag }[typeof value as string] ?? anything;
}

const STYLES: readonly CombatStyle[] = ["melee", "ranged", "magic"];
/** No player's clock shows this: whatever waited for it would wait forever. */
const LATEST = Date.UTC(2100, 0);

const gathering = whole({ type: oneOf("gathering"), skill: oneOf(...GATHERING_SKILLS) });
const MAKING: readonly LastAction["type"][] = ["cooking", "smithing", "crafting", "arcane_arts"];
const OTHERS: readonly LastAction["type"][] = ["thieving", "divinity", "summon_rune", "summon_relic"];
const otherAction = whole({ type: oneOf(...MAKING, ...OTHERS) });
const action: Kind = (value) => gathering(value) ?? otherAction(value);
const activity: Kind = (value) =>
  whole({ kind: oneOf("skill"), action })(value) ?? whole({ kind: oneOf("combat"), fightTarget: text })(value);

const task = whole({ type: text, qty: number });
/** What a task names: an item, a monster, a skill or a zone. */
const objective: Kind = (value) => {
  const { type, qty, ...names } = Object(task(value));
  return type && Object.values(names).every(text) ? value : undefined;
};
const quests = mapOf(
  whole({
    id: text,
    name: text,
    rank: oneOf(...Object.keys(QUEST_RANKS)),
    objectives: listOf(objective),
    reward: mapOf(anything),
  }),
);
const rewards = mapOf(mapOf(anything));

/** They once stood in a list by their number. */
const tiers: Kind = (value) => (Array.isArray(value) ? { ...value } : mapOf(anything)(value));

const loot = mapOf(whole({ name: text, tier: number, qty: number }));
const found = { gold: number, items: counts };
const boss = like(
  {},
  {
    loot: like(
      { caches: 0, gold: 0, got: {}, opened: {}, items: {}, tiers: {} },
      { tiers: mapOf(tiers), reward: counts },
    ),
  },
);
const session: Kinds = {
  startTime: orNull(number),
  itemRarities: loot,
  petBonusItems: counts,
  petBonusRarities: loot,
  petBonusBy: mapOf(whole({ icon: text, verb: text, items: counts, rarities: loot, gold: number })),
  treasures: whole({ ...found, opened: counts }),
  wbOpened: whole({ ...found, opened: number, chests: counts, tiers: mapOf(counts) }),
  swbOpened: whole({ ...found, opened: counts, tiers: mapOf(counts) }),
};

/** What a fresh record doesn't show, or shows by what only a new player has. */
const kindsBeside = (fresh: Game): { readonly [K in keyof Game]?: Kind } => ({
  gold: (value) => number(value) ?? 0,
  inv: mapOf(anything),
  itemRarities: (value) => mapOf(tiers)(value) ?? {},
  equip: like(fresh.equip, Object.fromEntries(Object.keys(fresh.equip).map((slot) => [slot, orNull(text)]))),
  tools: like(fresh.tools, Object.fromEntries(Object.keys(fresh.tools).map((skill) => [skill, orNull(text)]))),
  equippedRarity: (value) => mapOf(anything)(value) ?? {},
  toolRarities: mapOf(anything),
  keptAmmoTiers: mapOf(listOf(number)),
  combatStyle: oneOf(...STYLES),
  museumStyle: oneOf(...STYLES),
  expandedItems: mapOf(flag),
  eventBought: mapOf(flag),
  lastServerMs: (value) => (isNumber(value) && value < LATEST ? value : undefined),
  lastAction: action,
  lastActivity: activity,
  leftDoing: orNull(activity),
  activeEffects: listOf(whole({ name: text })),
  sessionLoot: like(fresh.sessionLoot, session),
  // Older saves hold a clock that rests; this one never does.
  skillSession: like(fresh.skillSession, { ...session, restingSince: () => undefined }),
  communityCenter: mapOf(anything),
  worldBoss: boss,
  skillBoss: boss,
  quests: like(fresh.quests, {
    stats: counts,
    progress: mapOf(counts),
    dailyDefs: quests,
    weeklyDefs: quests,
    dailyRewards: rewards,
    weeklyRewards: rewards,
  }),
});

/** Gives every field that a record has the shape of a fresh one. */
export function mendShape(record: Partial<Game>): void {
  const fresh = _freshDefaults();
  const beside: Kinds = kindsBeside(fresh);
  const kinds: Kinds = { ...kindsOf(fresh), ...beside };
  const fields: Record<string, unknown> = record;
  for (const key in kinds) {
    const value = fields[key];
    const expected = fresh[key as keyof Game];
    // Null may stand for a number or a text that there isn't.
    if (value === undefined || (value === null && !beside[key] && typeof expected !== "object")) continue;
    mend(fields, key, kinds[key], expected);
  }
}
