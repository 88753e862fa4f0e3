import { wbStyleGroups } from "../bonuses/boss-set";
import { EQUIPMENT } from "../content/equipment";
import { KILL_EFFECT_DEFS } from "../content/kill-effects";
import { SKILL_BOSSES, type SkillBoss } from "../content/weekly-bosses";
import { remembered } from "../core/lookup";
import { getItemDisplay, shownLang, tMon, tSkill } from "../core/text";
import { after } from "../core/timers";
import type { TabId } from "../core/types";
import { swbArmor } from "../items/container-rolls";
import { _foldSearch } from "../items/filter";
import { getPetDef } from "../pets/pets";
import { ASHLYN_CHESTS, SKILL_BOSS_CHESTS, skillBossForChest } from "../world/chests";
import { findSources, type IndexEntry } from "./item-sources";

/* Finds items by what the player types. What a search needs to know of every item is worked out once. */

// ---- the families of the weekly bosses, whose items stand together

interface Family {
  /** Its first chest, by whose name it takes its place. */
  anchor: string;
  members: readonly string[];
}

function findFamilies(): Family[] {
  const families = SKILL_BOSSES.map((boss) => {
    const chests = SKILL_BOSS_CHESTS[boss.id];
    return [...chests, ...boss.tools, ...chests.flatMap((_, size) => swbArmor(boss, size)), boss.pet];
  });
  families.push([...ASHLYN_CHESTS, ...new Set(wbStyleGroups().flatMap(({ gear }) => gear))]);
  return families.map((members) => ({ anchor: members[0] ?? "", members }));
}

let families: readonly Family[] | null = null;
const _bossIndexFamilies = (): readonly Family[] => {
  families ??= findFamilies();
  return families;
};

interface BossKey {
  fam: number;
  rank: number;
}

let bossKeys: ReadonlyMap<string, BossKey> | null = null;
/** The first family that an item belongs to, and its place in it. */
function _bossIndexKey(name: string): BossKey | undefined {
  bossKeys ??= new Map(
    _bossIndexFamilies()
      .flatMap(({ members }, fam) => members.map((member, rank) => [member, { fam, rank }] as const))
      .reverse(),
  );
  return bossKeys.get(name);
}

/** The gathering boss that an item comes from, and its size or tier, counted from 1. */
export function gatheringBossOf(name: string): { boss: SkillBoss; tier: number } | null {
  const gear = EQUIPMENT[name];
  const ofSet = SKILL_BOSSES.find(({ id }) => id === gear?.bossSet);
  if (ofSet) return { boss: ofSet, tier: gear?.setTier ?? 1 };
  const bosses: readonly SkillBoss[] = SKILL_BOSSES;
  const boss = skillBossForChest(name) ?? bosses.find(({ tools }) => tools.includes(name));
  if (!boss) return null;
  const places = boss.tools.includes(name) ? boss.tools : SKILL_BOSS_CHESTS[boss.id];
  return { boss, tier: places.indexOf(name) + 1 };
}

// ---- the index

let index: readonly IndexEntry[] | null = null;
/** All items with their sources, by name. */
export const buildCalItemIndex = (): readonly IndexEntry[] => {
  index ??= findSources();
  return index;
};

const WARM_UP_MS = 400;

/** Works the index out and tries a search while the player is on the way to it. */
export function warmUpIndex(tab: TabId): void {
  if (tab === "tools" && !index) after(WARM_UP_MS, () => void findItems("e"));
}

const fold = remembered(_foldSearch);

/** An item's English and its shown name, made alike for comparing. */
const namesOf = (name: string): readonly string[] => [fold(name), fold(getItemDisplay(name))];

// ---- searching

const PETS: ReadonlySet<string> = new Set(["pet", "pets"]);
const EFFECTS: ReadonlySet<string> = new Set(
  ["effect", "attack effect", "weapon effect", "cosmetic"].flatMap((word) => [word, `${word}s`]),
);
const effectNames: ReadonlySet<string> = new Set(Object.values(KILL_EFFECT_DEFS).map(({ name }) => name));

const isOfBoss = (name: string, query: string): boolean => {
  const set = EQUIPMENT[name]?.bossSet;
  const boss = set && SKILL_BOSSES.find(({ id }) => id === set);
  return !!boss && [boss.name, tMon(boss.name), tSkill(boss.skill)].some((text) => fold(text).includes(query));
};

/** Whether an item answers a query, which is folded as its names are. */
const _itemIndexMatch = ({ name }: IndexEntry, query: string): boolean =>
  namesOf(name).some((text) => text.includes(query)) ||
  isOfBoss(name, query) ||
  (PETS.has(query) && getPetDef(name) !== undefined) ||
  (EFFECTS.has(query) && effectNames.has(name));

/** What begins with the query comes first, and a boss's items stay together where its first chest belongs. */
function _sortItemIndex(list: IndexEntry[], query: string): IndexEntry[] {
  const begins = (name: string): boolean => namesOf(name).some((text) => text.startsWith(query));
  const familyBegins = _bossIndexFamilies().map(({ members }) => members.some(begins));
  const keyOf = (name: string): string => {
    const key = _bossIndexKey(name);
    const hit = key ? familyBegins[key.fam] : begins(name);
    const place = key ? (_bossIndexFamilies()[key.fam]?.anchor ?? name) : name;
    // Ranks of three digits sort as the numbers that they are.
    return [hit ? 0 : 1, place.toLowerCase(), 100 + (key?.rank ?? 0), name].join("\n");
  };
  const keys = new Map(list.map((entry) => [entry, keyOf(entry.name)]));
  return list.sort((a, b) => ((keys.get(a) ?? "") < (keys.get(b) ?? "") ? -1 : 1));
}

export const toolsItemSearch = { text: "" };

/** What the field asks for; empty for spaces alone. */
export const currentQuery = (): string => _foldSearch(toolsItemSearch.text).trim();

const latest = { key: "", found: [] as readonly IndexEntry[] };

/** The items that answer the query, in their order. */
export function findItems(query: string): readonly IndexEntry[] {
  const key = `${shownLang()} ${query}`;
  if (latest.key !== key) {
    const found = buildCalItemIndex().filter((entry) => _itemIndexMatch(entry, query));
    Object.assign(latest, { key, found: _sortItemIndex(found, query) });
  }
  return latest.found;
}
