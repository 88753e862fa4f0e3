import { getZoneWalkMult } from "../bonuses/bestiary";
import { tickPotionEffects } from "../bonuses/effects";
import { getPrayerBonuses } from "../bonuses/prayers";
import { EQUIPMENT } from "../content/equipment";
import { type Activity, beginActivity, endActivity } from "../core/activity";
import { deviceNow } from "../core/clock";
import { events } from "../core/events";
import { FIGHT_TICK_MS, type FightRecord, fight } from "../core/fight";
import { game } from "../core/game";
import { sharedRandom } from "../core/random";
import { saveGame } from "../core/save";
import { refreshTab, render, screen, updateHeader, updateStatusBanner } from "../core/screen";
import { newSessionLoot } from "../core/session-loot";
import { isOn, toggleSwitch } from "../core/switches";
import { deservesSummary, restSession, sessionMs, wakeSession } from "../core/tally";
import { tN } from "../core/text";
import { _sweepStrayIntervals, activityTimers, after, cancel } from "../core/timers";
import { clearAllNotifications, notify, notifyUntilSeen, removeErrorToasts } from "../core/toasts";
import type { SkillId } from "../core/types";
import { spendAmmo } from "../gear/ammo";
import { weaponStyle } from "../gear/worn";
import { platform } from "../platform/platform";
import { wbGuardAttempt } from "../world/end-attempt";
import { autoEatWithDelay, EAT_AFTER_FIGHT_MS, eatInFight, getUp } from "./food";
import {
  largestBlow,
  lifestealOf,
  monsterHits,
  netDamageReduction,
  playerHits,
  regenPerTick,
  rollMonsterHit,
  rollPlayerHit,
} from "./hits";
import { findMonster, onMonsterKill } from "./kill";
import { STYLE_SKILLS, xpShare } from "./spoils";
import { getPlayerStats } from "./stats";

const FIRST_BLOW_MS = 50;
/** How long a monster takes to fall. */
const FALL_MS = 800;
const LEAST_WALK_MS = 1000;
const WALK_SPREAD_MS = 1000;

const FIGHTING: Activity = { kind: "fight", stop: dropFight };

/** A fight that can't be won, only timed: an attempt at the world boss. */
interface Bout {
  /** A hit has landed; false when it was the last one. */
  struck(hit: number): boolean;
  playerFell(): void;
  /** The player flees, or has nothing left to shoot with. */
  left(): void;
}

let bout: Bout | null = null;

/** What the fight waits for while no tick runs: its first blow, the end of a fall, or the next monster. */
let nextStep: number | null = null;

function wait(ms: number, run: () => void): void {
  cancel(nextStep);
  nextStep = activityTimers.after(ms, run);
}

export function stopTicks(): void {
  cancel(fight.fightInterval);
  fight.fightInterval = null;
}

function startTicks(): void {
  stopTicks();
  fight.fightInterval = activityTimers.every(FIGHT_TICK_MS, fightTick);
}

/** Ends everything that is timed and puts nobody in the arena. */
export function clearArena(): void {
  stopTicks();
  cancel(nextStep);
  nextStep = null;
  fight.currentFight = null;
  fight.isProcessingDeath = false;
  fight.isWalking = false;
  bout = null;
}

// ---- beginning and ending

export function startFight(monsterId: string): void {
  if (wbGuardAttempt(() => startFight(monsterId))) return;
  if (fight.currentFight?.id === monsterId) return;
  const monster = findMonster(monsterId);
  if (!monster) return;
  const switched = fight.currentFight !== null;
  beginActivity(FIGHTING);
  game.lastAction = null;
  events.fightBegan.emit();
  clearArena();
  _sweepStrayIntervals();
  removeErrorToasts();
  if (switched || !game.sessionLoot.startTime) game.sessionLoot = newSessionLoot(deviceNow());
  wakeSession(game.sessionLoot);
  fight.currentFight = { ...monster, currentHp: monster.hp };
  game.fightTarget = monsterId;
  game.lastActivity = { kind: "combat", fightTarget: monsterId, zone: game.zone };
  saveGame();
  events.plansChanged.emit();
  events.activityBegan.emit();
  wait(FIRST_BLOW_MS, startTicks);
  render();
}

/** Begins a bout once the way is clear; whoever calls it ends it with `clearArena`. */
export function beginBout(foe: FightRecord, rules: Bout): void {
  events.fightBegan.emit();
  clearArena();
  _sweepStrayIntervals();
  bout = rules;
  fight.currentFight = foe;
  wait(FIRST_BLOW_MS, startTicks);
}

/** Takes the player out of the fight, without saving it. */
export function dropFight(): void {
  if (fight.currentFight) restSession(game.sessionLoot);
  clearArena();
  game.fightTarget = null;
  endActivity(FIGHTING);
  events.plansChanged.emit();
}

/** Ends the fight; its session stays open for the next one. */
export function endFight(): void {
  if (bout) {
    bout.left();
    return;
  }
  const ran = fight.currentFight !== null || game.fightTarget !== null || fight.fightInterval !== null;
  dropFight();
  if (!ran) return;
  saveGame();
  render();
}

export function fleeFight(): void {
  if (bout) {
    bout.left();
    return;
  }
  const session = game.sessionLoot;
  if (deservesSummary(session)) events.fightSummed.emit(session);
  endFight();
  game.sessionLoot = newSessionLoot();
  clearAllNotifications();
  after(EAT_AFTER_FIGHT_MS, autoEatWithDelay);
  saveGame();
  render();
}

export function toggleAutoFight(): void {
  toggleSwitch("autoFight");
}

// ---- one exchange of blows

function heal(amount: number, kind: "heal" | "lifesteal"): void {
  if (amount <= 0 || game.hp >= game.maxHp) return;
  game.hp = Math.min(game.maxHp, game.hp + amount);
  events.damageShown.emit(amount, kind);
}

/** The order of the steps decides who survives. */
function fightTick(): void {
  const foe = fight.currentFight;
  if (!foe || fight.isProcessingDeath) return;
  tickPotionEffects();
  const pb = getPrayerBonuses();
  const style = weaponStyle();
  const slotted = game.equip.ammo;
  const trouble = spendAmmo(style === "ranged", style === "magic");
  if (trouble) {
    notifyUntilSeen(tN(trouble), "error", style === "ranged" ? "arrows" : "spells");
    endFight();
    return;
  }
  if (style !== "melee" && slotted && game.equip.ammo && !EQUIPMENT[slotted]?.infinite)
    events.ammoUsed.emit([slotted, game.equip.ammo]);
  const stats = getPlayerStats();
  const incoming = monsterHits(foe, stats, netDamageReduction(stats, pb));
  eatInFight(largestBlow(incoming));
  heal(regenPerTick(pb), "heal");

  const hit = rollPlayerHit(playerHits(foe, stats, pb));
  const watched = screen.currentTab === "combat";
  const effects = isOn("combatEffects");
  foe.currentHp -= hit;
  events.damageShown.emit(hit, "dealt");
  if (effects) events.playerStruck.emit(style, hit);
  if (watched) events.combatSound.emit(style);
  if (stats.lifesteal > 0) heal(lifestealOf(hit, stats.lifesteal), "lifesteal");
  if (bout) {
    foe.currentHp = Math.max(1, foe.currentHp);
    if (!bout.struck(hit)) return;
  } else if (foe.currentHp <= 0) {
    monsterFalls(foe);
    return;
  }

  const { damage, absorbed } = rollMonsterHit(incoming);
  game.hp -= damage;
  if (damage > 0) events.damageShown.emit(damage, "taken");
  if (absorbed > 0 || damage === 0) events.damageShown.emit(absorbed, "shield");
  if (effects) events.monsterStruck.emit();
  if (watched && style !== "magic")
    events.combatSound.emit(damage === 0 ? "block" : absorbed > 0 ? "shield" : "hurt", damage / game.maxHp);
  if (game.hp <= 0) {
    playerFalls();
    return;
  }
  showTick();
  saveGame();
}

function showTick(): void {
  updateHeader();
  updateStatusBanner();
  events.fightTicked.emit();
}

// ---- a monster falls

function monsterFalls(foe: FightRecord): void {
  stopTicks();
  fight.isProcessingDeath = true;
  foe.currentHp = 0;
  if (screen.currentTab !== "combat" || !platform.visible()) {
    reward(foe, FALL_MS);
    return;
  }
  events.fightTicked.emit();
  events.monsterFell.emit();
  wait(FALL_MS, () => reward(foe, 0));
}

/** Pays for the monster and sends the player on to the next one. `fallMs` is what is left of its fall. */
function reward(foe: FightRecord, fallMs: number): void {
  fight.isWalking = game.autoFight;
  onMonsterKill(foe);
  if (fight.currentFight !== foe) return;
  if (!game.autoFight) {
    endFight();
    return;
  }
  const walk = (LEAST_WALK_MS + sharedRandom() * WALK_SPREAD_MS) * getZoneWalkMult(game.zone);
  wait(fallMs + walk, () => meetNext(foe));
}

/** How long it takes on average from the last blow at a monster to the next one. */
export const walkTime = (zone: string): number =>
  FALL_MS + (LEAST_WALK_MS + WALK_SPREAD_MS / 2) * getZoneWalkMult(zone);

/** How long it takes to fell one monster with a number of hits and to reach the next one, on average. */
export const killTime = (hits: number, zone: string): number => hits * FIGHT_TICK_MS + walkTime(zone);

function meetNext(foe: FightRecord): void {
  fight.isProcessingDeath = false;
  fight.isWalking = false;
  fight.currentFight = { ...foe, currentHp: foe.hp };
  startTicks();
  updateHeader();
  updateStatusBanner();
  refreshTab("combat");
}

// ---- the player falls

function sessionXp(): Partial<Record<SkillId, number>> {
  const { xp } = game.sessionLoot;
  if (xp <= 0) return {};
  return Object.fromEntries(STYLE_SKILLS[weaponStyle()].map((skill) => [skill, Math.floor(xp * xpShare(skill))]));
}

function playerFalls(): void {
  game.hp = 0;
  if (bout) {
    bout.playerFell();
    render();
    return;
  }
  const { startTime, kills, gold, items, itemRarities } = game.sessionLoot;
  if (startTime) {
    const time = sessionMs(game.sessionLoot);
    const xp = sessionXp();
    events.playerDied.emit({
      died: true,
      activeDeath: true,
      time,
      diedAfter: time,
      kills,
      gold,
      items,
      itemRarities,
      xp,
    });
    game.sessionLoot = newSessionLoot();
  } else notify(tN("You died!"), "error");
  endFight();
  getUp();
}
