import { CANDY_DEFS, CANDY_KINDS, type Candy, type CandyKind } from "../content/candy";
import { EVENTS, type SeasonalEvent } from "../content/events";
import { SKILL_POT_STATS } from "../content/potions";
import { HOUR_MS, MINUTE_MS, serverNow } from "../core/clock";
import { game, hasGame, type TimedEffect } from "../core/game";
import { _fill, tMisc } from "../core/text";
import { isGathering, type SkillId } from "../core/types";
import { eventWindow } from "../world/calendar";

const EVENT = "halloween";

const events: Readonly<Partial<Record<string, (typeof EVENTS)[keyof typeof EVENTS]>>> = EVENTS;

// ---- strength: full during the weeks of the candy's event, less for the rest of the year

/** The factor on an event's candies when it is over. */
export const offStrengthOf = ({ offStrength = 0.5 }: SeasonalEvent): number => offStrength;

/** The factor on candies of an event at a server time. */
export function candyStrengthAt(time: number, eventId: string = EVENT): number {
  const event = events[eventId];
  if (!event) return 1;
  const { start, end } = eventWindow(event, new Date(time).getUTCFullYear());
  return time >= start && time < end ? 1 : offStrengthOf(event);
}

/** The mean factor over a span. */
export function candyStrengthOver(from: number, to: number, eventId: string = EVENT): number {
  const event = events[eventId];
  if (!event) return 1;
  if (to <= from) return candyStrengthAt(from, eventId);
  const cuts = [from];
  for (let year = new Date(from).getUTCFullYear(); year <= new Date(to).getUTCFullYear(); year++) {
    const { start, end } = eventWindow(event, year);
    for (const cut of [start, end]) if (cut > from && cut < to) cuts.push(cut);
  }
  cuts.push(to);
  let sum = 0;
  for (const [i, cut] of cuts.entries()) {
    const next = cuts[i + 1] ?? cut;
    sum += (next - cut) * candyStrengthAt((cut + next) / 2, eventId);
  }
  return sum / (to - from);
}

const _candyEvent = (effect: TimedEffect): string => CANDY_DEFS[effect.name]?.event ?? EVENT;

/** What an eaten candy gives at a server time. */
export const _candyWorth = (effect: TimedEffect, time: number): number =>
  (effect.value ?? 0) * candyStrengthAt(time, _candyEvent(effect));

// ---- bonuses

/** Fractions by kind. */
type CandyBonuses = Readonly<Record<CandyKind, number>>;

export const NO_CANDY: CandyBonuses = { gather: 0, process: 0, dmg: 0, xp: 0 };

/** While time away is worked off, its averages stand here and count in place of the present. */
export const candySpan = { _candySpanBonuses: null as CandyBonuses | null };

const isKind = (kind: string): kind is CandyKind => kind in CANDY_KINDS;

/** The best candy of each kind, by what each gives. */
function best(worth: (effect: TimedEffect, end: number) => number): CandyBonuses {
  let bonuses: Record<CandyKind, number> | null = null;
  for (const effect of game.activeEffects) {
    const { candy, expiresAt = 0 } = effect;
    if (!candy || !isKind(candy)) continue;
    const value = worth(effect, expiresAt);
    if (value <= 0) continue;
    bonuses ??= { ...NO_CANDY };
    bonuses[candy] = Math.max(bonuses[candy], value);
  }
  return bonuses ?? NO_CANDY;
}

/** What the candies that work now give. */
export function getCandyBonuses(): CandyBonuses {
  if (candySpan._candySpanBonuses) return candySpan._candySpanBonuses;
  if (!hasGame() || !game.activeEffects.length) return NO_CANDY;
  const now = serverNow();
  return best((effect, end) => (end > now ? _candyWorth(effect, now) : 0));
}

/** What candies gave on average over a span of server time, also those that ended within it. */
export const candyBonusesOver = (from: number, to: number): CandyBonuses =>
  best((effect, expiresAt) => {
    const end = Math.min(expiresAt, to);
    if (end <= from) return 0;
    return (effect.value ?? 0) * ((end - from) / (to - from)) * candyStrengthOver(from, end, _candyEvent(effect));
  });

/** The factor on the player's hits. */
export const getCandyDmgMult = (): number => 1 + getCandyBonuses().dmg;

const GATHERING_CANDY: readonly CandyKind[] = ["gather", "xp"];
const PRODUCTION_CANDY: readonly CandyKind[] = ["process", "xp"];
const OTHER_CANDY: readonly CandyKind[] = ["xp"];

/** The kinds that act on a skill. */
export const _skillCandyKinds = (skill: SkillId): readonly CandyKind[] =>
  isGathering(skill) ? GATHERING_CANDY : SKILL_POT_STATS[skill] ? PRODUCTION_CANDY : OTHER_CANDY;

// ---- texts

/** A duration in one unit: "30m", "2h". */
export const _candyDur = (ms: number): string =>
  ms % HOUR_MS ? `${Math.round(ms / MINUTE_MS)}${tMisc("u_m")}` : `${ms / HOUR_MS}${tMisc("u_h")}`;

/** The percentage that a candy adds now. */
export const candyPercent = ({ value, event }: Candy): number =>
  Number((value * candyStrengthAt(serverNow(), event) * 100).toFixed(1));

/** What a candy does if it is eaten now. */
export const candyDesc = (candy: Candy): string =>
  _fill(
    tMisc("+{0}% {1} for {2}"),
    candyPercent(candy),
    tMisc(CANDY_KINDS[candy.kind].what),
    _candyDur(candy.duration),
  );
