import { _offlineCapMs, MINUTE_MS, monotonicNow } from "../core/clock";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { killTime } from "./fight-loop";
import { hitsToKill } from "./hits";
import { zoneOfMonster } from "./kill";
import { foresee } from "./outlook";

/** What can't be foreseen in good health may be certain now. */
const LOW_SHARE = 0.2;

let seen = { player: "", meals: 0, at: 0, food: 0, fall: 0 };

/** How long so many meals last in the running fight, and how long the player does. Null where no end is in sight. */
export function timeLeft(meals: number): { food: number | null; fall: number | null } {
  const foe = fight.currentFight;
  if (!foe || !game.autoFight) return { food: null, fall: null };
  const now = monotonicNow();
  const { activePrayer, autoEat, autoEatThreshold, equip } = game;
  const isLow = game.hp < game.maxHp * LOW_SHARE;
  const player = [foe.id, activePrayer, autoEat, autoEatThreshold, isLow, ...Object.values(equip)].join();
  // To look ahead takes longer than a blow may, so it isn't done at every one; but luck changes much before an end.
  const known = Math.min(MINUTE_MS, seen.food / 2, seen.fall / 2);
  if (player !== seen.player || meals > seen.meals || now - seen.at >= known)
    seen = { player, meals, at: now, ...foresee(foe) };
  seen.meals = meals;
  const left = (ms: number): number | null => (ms < _offlineCapMs() ? Math.max(0, ms - (now - seen.at)) : null);
  return { food: meals > 0 ? left(seen.food) : null, fall: left(seen.fall) };
}

/** How long so many shots last in the running fight. */
export function shotsMs(shots: number): number {
  const foe = fight.currentFight;
  if (!foe) return 0;
  const hits = hitsToKill(foe);
  return (shots / hits) * killTime(hits, zoneOfMonster(foe.id));
}
