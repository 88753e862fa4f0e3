import { MONSTERS } from "../content/monsters";
import { ZONES } from "../content/zones";
import { game } from "../core/game";
import { getPetWalkSpeed } from "../pets/worn-pet";

/** What hunting many of one monster adds against it, as fractions. */
export interface BestiaryBonus {
  label: string;
  drop: number;
  dmg: number;
  def: number;
  walk: number;
}

export const BESTIARY_TIERS: readonly (BestiaryBonus & { kills: number })[] = [
  { label: "I", kills: 500, drop: 0.005, dmg: 0, def: 0, walk: 0.001 },
  { label: "II", kills: 1_500, drop: 0.01, dmg: 0, def: 0, walk: 0.002 },
  { label: "III", kills: 5_000, drop: 0.015, dmg: 0, def: 0, walk: 0.003 },
  { label: "IV", kills: 15_000, drop: 0.025, dmg: 0, def: 0, walk: 0.005 },
  { label: "V", kills: 50_000, drop: 0.04, dmg: 0, def: 0, walk: 0.008 },
  { label: "VI", kills: 150_000, drop: 0.06, dmg: 0.02, def: 0, walk: 0.012 },
  { label: "VII", kills: 300_000, drop: 0.08, dmg: 0.04, def: 0.02, walk: 0.018 },
  { label: "VIII", kills: 600_000, drop: 0.1, dmg: 0.06, def: 0.04, walk: 0.028 },
  { label: "IX", kills: 1_200_000, drop: 0.13, dmg: 0.08, def: 0.06, walk: 0.042 },
  { label: "X", kills: 2_500_000, drop: 0.16, dmg: 0.1, def: 0.08, walk: 0.06 },
];

const NO_BONUS: BestiaryBonus = { label: "", drop: 0, dmg: 0, def: 0, walk: 0 };
const LARGEST_SHARE = 0.5;
const WALK_PER_BOSS = 0.1;

/** The lodge that counts the hunts opens with the first zone's boss. */
export const lodgeUnlocked = (): boolean => game.bossesKilled.includes("meadow_boss");

/** `more` are kills that the record doesn't count yet. */
export function getBestiaryBonus(monsterName: string, more = 0): BestiaryBonus {
  if (!lodgeUnlocked()) return NO_BONUS;
  const kills = (game.killLog[monsterName] ?? 0) + more;
  return BESTIARY_TIERS.filter((tier) => tier.kills <= kills).at(-1) ?? NO_BONUS;
}

/** The tier that comes after this many kills; none after the last. */
export const _nextBestiaryTier = (kills: number): (typeof BESTIARY_TIERS)[number] | undefined =>
  BESTIARY_TIERS.find((tier) => tier.kills > kills);

/** Kills that are missing for the next tier; Infinity at the last. */
export function killsToNextTier(monsterName: string, more = 0): number {
  const kills = (game.killLog[monsterName] ?? 0) + more;
  return (_nextBestiaryTier(kills)?.kills ?? Number.POSITIVE_INFINITY) - kills;
}

export const getBestiaryDropMult = (name: string, more = 0): number => 1 + getBestiaryBonus(name, more).drop;
export const getBestiaryDmgMult = (name: string): number => 1 + getBestiaryBonus(name).dmg;
export const getBestiaryDefMult = (name: string): number => 1 + getBestiaryBonus(name).def;

/** The part that hunts in a zone take off the walk between its monsters. */
const getZoneWalkReduction = (zoneId: string): number =>
  Math.min(
    LARGEST_SHARE,
    monstersOf(zoneId).reduce((sum, monster) => sum + getBestiaryBonus(monster.name).walk, 0),
  );

const monstersOf = (zoneId: string) => Object.entries(MONSTERS).find(([id]) => id === zoneId)?.[1] ?? [];

/** A fallen zone boss shortens the walk in its zone and in every zone before it. */
function getZoneBossWalkReduction(zoneId: string): number {
  const zones = Object.values(ZONES);
  const place = zones.findIndex((zone) => zone.id === zoneId);
  const fallen = (id: string | undefined): boolean => id !== undefined && game.bossesKilled.includes(id);
  if (zones[place]?.event) return fallen(monstersOf(zoneId).find((monster) => monster.boss)?.id) ? WALK_PER_BOSS : 0;
  const cleared = place < 0 ? 0 : zones.slice(place).filter((zone) => fallen(zone.bossId)).length;
  return Math.min(LARGEST_SHARE, WALK_PER_BOSS * cleared);
}

export const getZoneWalkReductionTotal = (zoneId: string): number =>
  Math.min(1, getZoneWalkReduction(zoneId) + getZoneBossWalkReduction(zoneId) + getPetWalkSpeed());

/** The factor on the walk from one monster to the next; 0 is no walk at all. */
export const getZoneWalkMult = (zoneId: string): number => 1 - getZoneWalkReductionTotal(zoneId);
