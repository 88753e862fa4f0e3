import { DAY_MS, dayOf, serverNow } from "../core/clock";
import { countIn, isMap, isNumber } from "../core/counts";
import { type CommunityCenter, type CommunityPool, game, hasGame } from "../core/game";

/*
 * One pool of points that all players fill and that serves them all. The record keeps the last value that was read, and
 * what drains away each day is worked out here, so that the bonuses hold without a connection too.
 */

/** Points that make 100 %. */
export const CC_MAX = 20_000;
/** The most that the pool holds. */
export const CC_RESERVE_MAX = 50_000;
export const CC_DECAY_PER_DAY = 2000;
/** Days that are gone through when the pool must be worked out from what was given on each. */
export const CC_REPLAY_DAYS = 30;

type CommunityBonus = "gather" | "prod" | "xp" | "drops";

/** What the pool gives, from the first mark to the last. */
export const CC_TIERS = [
  { at: 5000, key: "gather", label: "+5% Gathering Speed" },
  { at: 10_000, key: "prod", label: "+5% Production Speed" },
  { at: 15_000, key: "xp", label: "+5% All XP" },
  { at: 20_000, key: "drops", label: "+5% Drop Rate" },
] as const satisfies readonly { at: number; key: CommunityBonus; label: string }[];
const TIER_BONUS = 0.05;

/** Days turn at 00:00 UTC. */
export const ccDay = (time = serverNow()): number => dayOf(time);
export const _ccNextDecayMs = (): number => (ccDay() + 1) * DAY_MS - serverNow();

// ---- values from outside: any player could have written them

/** Points as they can stand in the pool. */
const ccPoints = (value: unknown): number => Math.min(countIn(value), CC_RESERVE_MAX);

/** The pool as it was stored or read, or null when there is none. */
export function asPool(value: unknown): CommunityPool | null {
  if (!isMap(value)) return null;
  const { points, day } = value as Partial<Record<keyof CommunityPool, unknown>>;
  return isNumber(points) ? { points: ccPoints(points), day: countIn(day) } : null;
}

// ---- the points of today

/** The pool as it is on a day when nothing is added. */
export const ccPoolProjected = (pool: CommunityPool, atDay = ccDay()): number =>
  Math.max(0, pool.points - CC_DECAY_PER_DAY * Math.max(0, atDay - pool.day));

/** The pool on a day, from the points that were given on each day before. */
export function ccEffectiveFrom(days: Readonly<Record<string, unknown>>, atDay: number): number {
  let points = 0;
  for (let day = atDay - CC_REPLAY_DAYS; day <= atDay; day++)
    points = ccPoints(Math.max(0, points - CC_DECAY_PER_DAY) + countIn(days[day]));
  return points;
}

export function ccEffectivePoints(): number {
  const center = hasGame() ? game.communityCenter : null;
  const pool = asPool(center?.pool);
  if (pool) return ccPoolProjected(pool);
  return isMap(center?.days) ? ccEffectiveFrom(center.days, ccDay()) : 0;
}

export const ccIsFull = (): boolean => ccEffectivePoints() >= CC_RESERVE_MAX;

/** How many marks the pool has reached. */
export function ccTierCount(): number {
  const points = ccEffectivePoints();
  return CC_TIERS.filter(({ at }) => at <= points).length;
}

/** The bonuses by how many marks are reached. */
const BONUSES: readonly Readonly<Partial<Record<CommunityBonus, number>>>[] = Array.from(
  { length: CC_TIERS.length + 1 },
  (_, reached) => Object.fromEntries(CC_TIERS.slice(0, reached).map(({ key }) => [key, TIER_BONUS])),
);

/** What the pool adds for everybody, as fractions; what it doesn't give yet is missing. */
export const getCommunityBonuses = (): Readonly<Partial<Record<CommunityBonus, number>>> =>
  BONUSES[ccTierCount()] ?? {};

// ---- the player's own part

/** The record's part about the pool, begun when there is none. */
export function communityCenter(): CommunityCenter {
  game.communityCenter ??= {};
  return game.communityCenter;
}

/** Points that were given but have not reached the pool. */
export const ccPending = (): number => countIn(game.communityCenter?.pending);

/** Gifts of gold that one player can make in a day. */
export const CC_GOLD_DAILY_CAP = 10;

function ccGoldUsedToday(): number {
  const center = game.communityCenter;
  return center?.goldDay === ccDay() ? countIn(center.goldUsed) : 0;
}

export const ccGoldLeftToday = (): number => Math.max(0, CC_GOLD_DAILY_CAP - ccGoldUsedToday());
