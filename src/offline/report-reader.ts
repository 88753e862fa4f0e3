import { isMap, isNumber } from "../core/counts";
import { RARITIES } from "../core/rarity";
import type { PetShare, TieredLoot } from "../core/session-loot";
import { newOfflineResults, type OfflineResults } from "./results";

/* A report that has waited on the device may be of another version, or not be one at all. What makes no sense is left out. */

/** Names look things up in tables, where every object has some entries by nature. */
const isName = (value: unknown): value is string => typeof value === "string" && !(value in {});

const entriesOf = (value: unknown): [string, unknown][] =>
  isMap(value) ? Object.entries(value).filter(([name]) => isName(name)) : [];

const count = (value: unknown): number => (isNumber(value) ? Math.max(0, value) : 0);
const text = (value: unknown): string => (isName(value) ? value : "");

const counts = (value: unknown): Record<string, number> =>
  Object.fromEntries(entriesOf(value).filter((entry): entry is [string, number] => isNumber(entry[1]) && entry[1] > 0));

function tiered(value: unknown): Record<string, TieredLoot> {
  const loot: Record<string, TieredLoot> = {};
  for (const [key, row] of entriesOf(value)) {
    if (!isMap(row)) continue;
    const { name, tier, qty } = row;
    if (isName(name) && RARITIES.some((rarity) => rarity.tier === tier))
      loot[key] = { name, tier: Number(tier), qty: count(qty) };
  }
  return loot;
}

const shares = (value: unknown): Record<string, PetShare> =>
  Object.fromEntries(
    entriesOf(value).map(([pet, share]) => {
      const { icon, verb, items, rarities, gold } = isMap(share) ? share : {};
      return [
        pet,
        { icon: text(icon), verb: text(verb), items: counts(items), rarities: tiered(rarities), gold: count(gold) },
      ];
    }),
  );

/** Reads a parked report as far as it is shown; null when the text holds none. */
export function readReport(json: string): OfflineResults | null {
  const stored: unknown = JSON.parse(json);
  if (!isMap(stored)) return null;
  return {
    ...newOfflineResults(count(stored.time)),
    died: stored.died === true,
    diedAfter: count(stored.diedAfter),
    ranOutOfAmmo: stored.ranOutOfAmmo === true,
    ranOutAfter: count(stored.ranOutAfter),
    ...(stored.activeDeath === true && { activeDeath: true }),
    kills: count(stored.kills),
    gold: count(stored.gold),
    xp: counts(stored.xp),
    items: counts(stored.items),
    itemRarities: tiered(stored.itemRarities),
    foodEaten: count(stored.foodEaten),
    thievingSuccess: count(stored.thievingSuccess),
    thievingCaught: count(stored.thievingCaught),
    skillActions: count(stored.skillActions),
    _eventDrops: counts(stored._eventDrops),
    _eventEggs: count(stored._eventEggs),
    _wbAwayDmg: count(stored._wbAwayDmg),
    _wbAwayCache: count(stored._wbAwayCache),
    _swbAwayDmg: count(stored._swbAwayDmg),
    _swbAwayCache: count(stored._swbAwayCache),
    _swbAwayBoss: text(stored._swbAwayBoss),
    petBonusItems: counts(stored.petBonusItems),
    petBonusRarities: tiered(stored.petBonusRarities),
    petBonusGold: count(stored.petBonusGold),
    petName: text(stored.petName),
    petIcon: text(stored.petIcon),
    petVerb: text(stored.petVerb),
    ...(isMap(stored.petBonusBy) && { petBonusBy: shares(stored.petBonusBy) }),
    ...(isName(stored.uid) && { uid: stored.uid }),
  };
}
