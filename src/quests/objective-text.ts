/*
 * Words an objective as a short instruction. The objective's type picks a template, and craft
 * objectives pass through craftText because their verb depends on the item. Templates go to tQ
 * with their placeholders still in them and are filled afterwards, so the text it gets is the same
 * for any count or name.
 */
import { findMonster } from "../combat/kill";
import { COOKABLE } from "../content/cooking";
import { MAKERS } from "../content/making";
import type { Objective } from "../content/quests";
import { ZONES } from "../content/zones";
import { fmtCount } from "../core/format";
import { _fill, getItemDisplay, tMon, tPlace, tQ, tSkill } from "../core/text";
import type { ZoneId } from "../core/types";
import { dishName } from "../skilling/names";

const placeOf = (zone: ZoneId): string => tPlace(ZONES[zone].name);

/**
 * The first matching check decides the verb, so their order matters.
 */
function craftText(item: string, count: string): string {
  // "Cooked Minnow" matches the entry named "Minnow".
  const dish = COOKABLE.find(({ name }) => item === `Cooked ${name}`);
  if (dish) return _fill(tQ("Cook {0}x {1}"), count, dishName(dish));
  const name = getItemDisplay(item);
  // Must precede the maker check: "Iron Bar" is made by smithing too and would otherwise read
  // "Smith".
  if (item.endsWith(" Bar")) return _fill(tQ("Smelt {0}x {1}"), count, name);
  if (/Potion|Elixir/.test(item)) return _fill(tQ("Brew {0}x {1}"), count, name);
  const maker = MAKERS.get(item);
  if (maker === "smithing") return _fill(tQ("Smith {0}x {1}"), count, name);
  // Items without a known maker end here as "Craft".
  return _fill(maker === "arcane_arts" ? tQ("Imbue {0}x {1}") : tQ("Craft {0}x {1}"), count, name);
}

/** What an objective asks for, in words. */
export function objectiveText(wanted: Objective): string {
  const count = fmtCount(wanted.qty);
  switch (wanted.type) {
    case "kill":
      return _fill(tQ("Vanquish {0}x {1}"), count, tMon(wanted.target));
    case "boss_kill":
      // The target is an id, so the name is looked up; an unknown id is shown as it is. The name
      // fills {0} and the count {1}, the reverse of "kill".
      return _fill(tQ("Vanquish {0} {1}x"), tMon(findMonster(wanted.target)?.name ?? wanted.target), count);
    case "kill_any":
      return _fill(tQ("Vanquish {0} monsters"), count);
    case "kill_magic":
      return _fill(tQ("Vanquish {0} monsters with magic"), count);
    case "kill_zone":
      return _fill(tQ("Vanquish {0} monsters in {1}"), count, placeOf(wanted.zone));
    case "kill_magic_zone":
      return _fill(tQ("Vanquish {0} monsters with magic in {1}"), count, placeOf(wanted.zone));
    case "kill_ranged_zone":
      return _fill(tQ("Vanquish {0} monsters with ranged in {1}"), count, placeOf(wanted.zone));
    case "kill_melee_zone":
      return _fill(tQ("Vanquish {0} monsters with melee in {1}"), count, placeOf(wanted.zone));
    case "gather":
      // The "Raw " prefix, as in "Raw Octopus", picks "Catch".
      return _fill(
        wanted.item.startsWith("Raw ") ? tQ("Catch {0}x {1}") : tQ("Gather {0}x {1}"),
        count,
        getItemDisplay(wanted.item),
      );
    case "craft":
      return craftText(wanted.item, count);
    case "thieve":
      return _fill(tQ("Steal from {0} {1}x"), getItemDisplay(wanted.item), count);
    case "bury":
      return _fill(tQ("Offer {0}x {1} at the altar"), count, getItemDisplay(wanted.item));
    case "reach_level":
      // A level is filled in as the plain number, without fmtCount.
      return _fill(tQ("Reach Lvl {0} {1}"), wanted.qty, tSkill(wanted.skill));
    case "turn_in":
      return _fill(tQ("Turn in {0}x {1}"), count, getItemDisplay(wanted.item));
  }
}
