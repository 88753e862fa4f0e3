/*
 * Plays out a fight for a closed game, collecting XP, gold and kills in the results while the
 * record keeps its old skills and gold. Because of that, levels have to be read through xpOf,
 * which adds the XP earned so far. The loop sets the outcome flags in the same results object, and
 * the totals of the duel are copied there once it has ended. Hit points are the exception and go
 * into the record directly.
 */
import { walkTime } from "../combat/fight-loop";
import { getUp } from "../combat/food";
import { findMonster, zoneOfMonster } from "../combat/kill";
import { addCount } from "../core/counts";
import { FIGHT_TICK_MS } from "../core/fight";
import { game } from "../core/game";
import { addItem } from "../core/holdings";
import { XP_CAP } from "../core/levels";
import { _ejectSigilForWeapon, wornGear } from "../gear/worn";
import { _offlineGrant } from "../skilling/extras-away";
import type { FightTime } from "./budget";
import { _withLentXp, type CombatSkill } from "./combat-levels";
import { beginDuel, type Duel, endDuel, fightOn, usePotions, win } from "./duel";
import type { OfflineResults } from "./results";

/** Fights on for a span after the game was closed. What the record doesn't hold at the end stands in the results. */
export function fightCold(results: OfflineResults, { ms: span, from }: FightTime): void {
  const foe = game.fightTarget ? findMonster(game.fightTarget) : undefined;
  if (!foe) return;
  _ejectSigilForWeapon(wornGear("weapon"));
  const xpOf = (skill: CombatSkill): number => Math.min(XP_CAP, game.skills[skill] + (results.xp[skill] ?? 0));
  // Each kill pays the mean and takes no draw: a range of 3 to 8 gives 5.5, so the total may be a
  // fraction.
  const meanGold = (foe.gold[0] + foe.gold[1]) / 2;
  const duel = beginDuel(foe, game.maxHp, from, {
    xp: results.xp,
    xpOf,
    withLevels: (read) => _withLentXp(xpOf, read),
    rollGold: () => meanGold,
    gain: (item, qty, rolled) => {
      // Without tiers from the grant, the item goes into the holdings as a plain one.
      const tiers = _offlineGrant(results, item, qty, rolled);
      if (!tiers) addItem(item, qty);
    },
    gainPet: (pet, qty) => {
      addItem(pet, qty);
      addCount(results.items, pet, qty);
    },
    huntCounts: false,
  });
  console.log("=== OFFLINE COMBAT STARTING ===", foe.name, `${span}ms`);
  const spent = spend(duel, results, span, walkTime(zoneOfMonster(foe.id)));
  endDuel(duel);
  results.combatMs = Math.min(spent, span);
  results.kills = duel.kills;
  results.gold += duel.gold;
  results.foodEaten = duel.eaten;
  if (duel.kills) results.killLog = { [foe.name]: duel.kills };
  // A survivor comes back with whole hit points and at least 1: 0.4 left becomes 1, and 7.9
  // becomes 7.
  if (results.died) getUp();
  else game.hp = Math.max(1, Math.floor(duel.hp));
  console.log("=== OFFLINE COMBAT ENDED ===", `${duel.kills} kills, ${duel.gold} gold, ${spent}ms`);
}

/** Returns the time spent, which may end up to one tick or one walk after the span. */
function spend(duel: Duel, results: OfflineResults, span: number, walkMs: number): number {
  let spent = 0;
  while (spent < span) {
    // Rounded up, so a rest shorter than a tick still gets one blow and the loop moves on.
    spent += fightOn(duel, Math.ceil((span - spent) / FIGHT_TICK_MS)) * FIGHT_TICK_MS;
    if (duel.unarmed) {
      spent += FIGHT_TICK_MS;
      results.ranOutOfAmmo = true;
      results.ranOutAfter = spent;
      break;
    }
    if (duel.hp <= 0) {
      results.died = true;
      results.diedAfter = spent;
      break;
    }
    if (duel.foeHp > 0) break;
    win(duel, spent);
    // Checked after the payout, so the one kill still counts when no next foe is to be sought.
    if (!game.autoFight) {
      results.autoFightOff = true;
      break;
    }
    if (spent >= span) break;
    spent += walkMs;
    usePotions(duel, walkMs);
  }
  return spent;
}
