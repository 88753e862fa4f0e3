/*
 * Plays a span of fighting out in one go, with the live record as its ledger. The loop alternates
 * blows, walk and payout until the ticks are used up, the player falls or the shots run out. Hit
 * points, gold and kills gather in the duel meanwhile and are booked into the record and the
 * combat session only after endDuel. Notices and quest counts come last, since they need the final
 * totals and the outcome flags that the loop has set.
 */
import { walkTime } from "../combat/fight-loop";
import { getUp } from "../combat/food";
import { countForQuests, zoneOfMonster } from "../combat/kill";
import { countAway } from "../combat/session";
import { addCount } from "../core/counts";
import { FIGHT_TICK_MS, type FightRecord } from "../core/fight";
import { fmtCount, fmtG, fmtTime } from "../core/format";
import { game } from "../core/game";
import { addItem } from "../core/holdings";
import { rand } from "../core/random";
import { gainMany, tallyItem } from "../core/tally";
import { tN } from "../core/text";
import { goldMark, notify } from "../core/toasts";
import { raiseHitPoints } from "../skilling/level-ups";
import type { FightTime } from "./budget";
import { beginDuel, type Duel, endDuel, fightOn, usePotions, type Ways, win } from "./duel";
import { endFightAway } from "./fight-end";
import type { AwayOutcome } from "./results";

/** Everything goes into the record at once, and into the combat session. */
const straight = ({ gold }: FightRecord): Ways => ({
  xp: game.skills,
  xpOf: (skill) => game.skills[skill],
  // XP goes straight into game.skills, so whatever reads levels there finds the current ones
  // without any help.
  withLevels: (read) => read(),
  rollGold: () => rand(gold[0], gold[1]),
  gain: (item, qty, rolled) => void gainMany(game.sessionLoot, item, qty, rolled),
  gainPet: (pet, qty) => {
    addItem(pet, qty);
    tallyItem(game.sessionLoot, pet, qty);
  },
  huntCounts: true,
});

/** Fights on for a span in the background. Returns the milliseconds of fighting. */
export function fightInBackground(foe: FightRecord, outcome: AwayOutcome, { ms: span, from }: FightTime): number {
  const duel = beginDuel(foe, game.hp, from, straight(foe));
  console.log("=== OFFLINE COMBAT ===", foe.name, `${span}ms`, duel.stance);
  const ticks = spend(duel, outcome, Math.floor(span / FIGHT_TICK_MS), walkTime(zoneOfMonster(foe.id)));
  endDuel(duel);
  const { kills, gold } = duel;
  game.hp = duel.hp;
  raiseHitPoints();
  game.gold += gold;
  game.kills += kills;
  if (kills) addCount(game.killLog, foe.name, kills);
  countAway(span);
  const session = game.sessionLoot;
  session.gold += gold;
  session.kills += kills;
  session.xp += duel.xp;
  session.foodEaten += duel.eaten;
  session.activeTicks += ticks;

  if (outcome.died) {
    notify(
      tN(
        "You died after vanquishing {0} monsters while away! ({1} survived)",
        fmtCount(kills),
        fmtTime(outcome.diedAfter),
      ),
      "error",
    );
    getUp();
  }
  if (outcome.died || outcome.ranOutOfAmmo) endFightAway();
  if (kills) {
    countForQuests(foe, duel.style, kills);
    notify(tN("{0} vanquished while away! +{1} gold", fmtCount(kills), goldMark(fmtG(gold))), "success");
  } else if (!outcome.died && !outcome.ranOutOfAmmo) notify(tN("AFK time too short, nothing vanquished"), "info");
  console.log(`${kills} kills, ${gold} gold, ${ticks} ticks`);
  // The last walk may overshoot, so the time is capped at the span that was given.
  return Math.min(span, ticks * FIGHT_TICK_MS);
}

/** Returns the ticks that have passed, walks included; the last walk may end after the span. */
function spend(duel: Duel, outcome: AwayOutcome, span: number, walkMs: number): number {
  let ticks = 0;
  /** Milliseconds of walks that make no whole tick yet. */
  let carry = 0;
  while (ticks < span) {
    ticks += fightOn(duel, span - ticks);
    if (duel.unarmed) {
      outcome.ranOutOfAmmo = true;
      outcome.ranOutAfter = ticks * FIGHT_TICK_MS;
      break;
    }
    if (duel.hp <= 0) {
      // The tick that kills is not survived.
      ticks--;
      outcome.died = true;
      outcome.diedAfter = ticks * FIGHT_TICK_MS;
      break;
    }
    // The player is alive and armed but the foe still stands: the ticks ran out in mid-fight, so
    // there is no kill to pay out.
    if (duel.foeHp > 0) break;
    // Walks are charged in whole ticks and the rest is carried over, so that rounding doesn't add
    // up over many kills. If a tick were 100 ms and a walk 250 ms, walks would cost 2, 3, 2, 3
    // ticks: 50 ms stay over from the first and complete a tick in the second.
    carry += walkMs;
    const walk = Math.floor(carry / FIGHT_TICK_MS);
    const walked = walk * FIGHT_TICK_MS;
    carry -= walked;
    ticks += walk;
    win(duel, ticks * FIGHT_TICK_MS);
    // No potion time is taken for a walk that uses up the span.
    if (ticks < span) usePotions(duel, walked);
  }
  return ticks;
}
