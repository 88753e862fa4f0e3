import { addCount, addTiered, isMap } from "../core/counts";
import type { PetShare, PetShares, TieredLoot } from "../core/session-loot";
import type { ReportVerb } from "../core/text";
import { type Counts, isGathering, type SkillId, type Tier } from "../core/types";
import { wornPet } from "./worn-pet";

/*
 * What pets find is part of a session's or a report's totals and is booked once more, by pet, so that it can be shown
 * apart. The flat fields are what screens take off the totals; `petBonusBy` is what they list.
 */

type Rarities = Readonly<Record<string, TieredLoot>>;

const _petVerbForSkill = (skill: SkillId): ReportVerb =>
  skill === "thieving" ? "Stolen" : isGathering(skill) ? "Gathered" : "Produced";

/** Adds to what one pet has found. */
function _petShareAdd(
  by: Record<string, PetShare>,
  pet: string | undefined,
  icon = "",
  verb = "",
  items: Readonly<Counts> = {},
  rarities: Rarities = {},
  gold = 0,
): void {
  const name = pet || "Pet";
  const before: Partial<PetShare> = isMap(by[name]) ? by[name] : {};
  const share: PetShare = {
    icon: icon || before.icon || "",
    verb: verb || before.verb || "",
    items: before.items ?? {},
    rarities: before.rarities ?? {},
    gold: (before.gold ?? 0) + Math.max(0, gold),
  };
  by[name] = share;
  for (const [item, qty] of Object.entries(items)) if (qty > 0) addCount(share.items, item, qty);
  for (const { name: item, tier, qty } of Object.values(rarities))
    if (qty > 0) addTiered(share.rarities, item, tier, qty);
}

/** Whether pets found anything. */
export const _hasPetBonus = (record: PetShares | null | undefined): boolean =>
  Object.keys(record?.petBonusItems ?? {}).length > 0 ||
  Object.keys(record?.petBonusRarities ?? {}).length > 0 ||
  (record?.petBonusGold ?? 0) > 0;

/** The finds by pet. An older record's go to the pet that it names. */
export function _petBonusBy(record: PetShares): Record<string, PetShare> {
  if (isMap(record.petBonusBy)) return record.petBonusBy;
  const by: Record<string, PetShare> = {};
  const { petName, petIcon, petVerb, petBonusItems, petBonusRarities, petBonusGold } = record;
  if (_hasPetBonus(record)) _petShareAdd(by, petName, petIcon, petVerb, petBonusItems, petBonusRarities, petBonusGold);
  record.petBonusBy = by;
  return by;
}

function book(
  record: PetShares,
  by: Record<string, PetShare>,
  verb: ReportVerb | "",
  items: Readonly<Counts>,
  rarities: Rarities,
  gold: number,
): void {
  const pet = wornPet();
  if (pet) {
    record.petName = pet.name;
    record.petIcon = pet.icon;
  }
  if (verb) record.petVerb = verb;
  _petShareAdd(by, pet?.name, pet?.icon, verb, items, rarities, gold);
}

/** Books items without tiers, gold or both as found by the worn pet. */
export function _addPetBonus(
  target: PetShares | null | undefined,
  skill: SkillId | null,
  item: string | null,
  qty: number,
  gold = 0,
  verb: ReportVerb | "" = skill ? _petVerbForSkill(skill) : "",
): void {
  const found = item !== null && qty > 0;
  if (!target || !wornPet() || !(found || gold > 0)) return;
  const by = _petBonusBy(target);
  if (found) {
    target.petBonusItems ??= {};
    addCount(target.petBonusItems, item, qty);
  }
  if (gold > 0) target.petBonusGold = (target.petBonusGold ?? 0) + gold;
  book(target, by, verb, found ? { [item]: qty } : {}, {}, gold);
}

/** As `_addPetBonus`, for units of one tier. */
export function _addPetBonusRarity(
  target: PetShares | null | undefined,
  skill: SkillId | null,
  item: string,
  tier: Tier,
  qty: number,
): void {
  if (!target || !(qty > 0)) return;
  const by = _petBonusBy(target);
  target.petBonusRarities ??= {};
  addTiered(target.petBonusRarities, item, tier, qty);
  book(target, by, skill ? _petVerbForSkill(skill) : "", {}, { found: { name: item, tier, qty } }, 0);
}

/** Adds the finds of one record, pet by pet, to those of another. */
export function _mergePetBonusBy(into: PetShares, from: PetShares): void {
  const by = _petBonusBy(into);
  for (const [pet, share] of Object.entries(_petBonusBy(from)))
    if (isMap(share)) _petShareAdd(by, pet, share.icon, share.verb, share.items, share.rarities, share.gold);
}

/** The rows less the units that pets found. */
export function _reduceRaritiesByPetBonus(rows: readonly TieredLoot[], found: Rarities | undefined): TieredLoot[] {
  return rows.flatMap((row) => {
    const byPets = found?.[`${row.name}::${row.tier}`]?.qty ?? 0;
    if (!byPets) return [row];
    return row.qty > byPets ? [{ ...row, qty: row.qty - byPets }] : [];
  });
}
