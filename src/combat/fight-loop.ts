import { getZoneWalkMult } from "../bonuses/bestiary";
import { tickPotionEffects } from "../bonuses/effects";
import { getPrayerBonuses } from "../bonuses/prayers";
import { EQUIPMENT } from "../content/equipment";
import { beginActivity, endActivity, goOnAfter, goOnEvery, holdActivity } from "../core/activity";
import { deviceNow } from "../core/clock";
import { events } from "../core/events";
import { FIGHT_TICK_MS, type Fight, fight } from "../core/fight";
import { game } from "../core/game";
import { sharedRandom } from "../core/random";
import { saveGame } from "../core/save";
import { refreshTab, render, screen, updateHeader, updateStatusBanner } from "../core/screen";
import { newSessionLoot } from "../core/session-loot";
import { isOn, toggleSwitch } from "../core/switches";
import { deservesSummary, sessionMs } from "../core/tally";
import { tN } from "../core/text";
import { after } from "../core/timers";
import { clearAllNotifications, notify, removeErrorToasts } from "../core/toasts";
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
import { restSession, wakeSession } from "./session";
import { STYLE_SKILLS, xpShare } from "./spoils";
import { getPlayerStats } from "./stats";

const FIRST_BLOW_MS = 50;
/** How long a monster takes to fall. */
const FALL_MS = 800;
const LEAST_WALK_MS = 1000;
const WALK_SPREAD_MS = 1000;

// ---- beginning and ending

export function startFight(monsterId: string): void {
  if (wbGuardAttempt(() => startFight(monsterId))) return;
  if (fight.currentFight?.id === monsterId) return;
  const monster = findMonster(monsterId);
  if (!monster) return;
  const switched = fight.now !== null;
  enterArena({ kind: "fight", foe: { ...monster, currentHp: monster.hp }, isWalking: false, stop: dropFight });
  game.lastAction = null;
  removeErrorToasts();
  if (switched || !game.sessionLoot.startTime) game.sessionLoot = newSessionLoot(deviceNow());
  game.fightTarget = monsterId;
  game.lastActivity = { kind: "combat", fightTarget: monsterId, zone: game.zone };
  saveGame();
  events.plansChanged.emit();
  events.activityBegan.emit();
  render();
}

/** Begins a fight of any kind; the first blow falls a moment later. */
export function enterArena(next: Fight): void {
  beginActivity(next);
  wakeSession();
  events.fightBegan.emit();
  goOnAfter(FIRST_BLOW_MS, startTicks);
}

const startTicks = (): void => goOnEvery(FIGHT_TICK_MS, fightTick);

/** Takes the player out of the fight, without saving it. */
export function dropFight(): void {
  restSession();
  if (fight.now) endActivity();
  game.fightTarget = null;
  events.plansChanged.emit();
}

/** Ends the fight; its session stays open for the next one. */
export function endFight(): void {
  if (fight.now?.bout) {
    fight.now.bout.left();
    return;
  }
  const ran = fight.now !== null || game.fightTarget !== null;
  dropFight();
  if (!ran) return;
  saveGame();
  render();
}

export function fleeFight(): void {
  if (fight.now?.bout) {
    fight.now.bout.left();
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
  const { now } = fight;
  // The player may not have outlived the time away.
  if (!now || screen.fightsRest) return;
  const { foe, bout } = now;
  tickPotionEffects();
  const pb = getPrayerBonuses();
  const style = weaponStyle();
  const slotted = game.equip.ammo;
  const trouble = spendAmmo(style === "ranged", style === "magic");
  if (trouble) {
    notify(tN(trouble), "error");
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
    monsterFalls(now);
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

function monsterFalls(now: Fight): void {
  holdActivity();
  now.foe.currentHp = 0;
  if (screen.currentTab !== "combat" || !platform.visible()) {
    reward(now, FALL_MS);
    return;
  }
  events.fightTicked.emit();
  events.monsterFell.emit();
  goOnAfter(FALL_MS, () => reward(now, 0));
}

/** Pays for the monster and sends the player on to the next one. `fallMs` is what is left of its fall. */
function reward(now: Fight, fallMs: number): void {
  now.isWalking = game.autoFight;
  onMonsterKill(now.foe);
  if (fight.now !== now) return;
  if (!game.autoFight) {
    endFight();
    return;
  }
  const walk = (LEAST_WALK_MS + sharedRandom() * WALK_SPREAD_MS) * getZoneWalkMult(game.zone);
  goOnAfter(fallMs + walk, () => meetNext(now));
}

/** How long it takes on average from the last blow at a monster to the next one. */
export const walkTime = (zone: string): number =>
  FALL_MS + (LEAST_WALK_MS + WALK_SPREAD_MS / 2) * getZoneWalkMult(zone);

/** How long it takes to fell one monster with a number of hits and to reach the next one, on average. */
export const killTime = (hits: number, zone: string): number => hits * FIGHT_TICK_MS + walkTime(zone);

function meetNext(now: Fight): void {
  now.isWalking = false;
  now.foe = { ...now.foe, currentHp: now.foe.hp };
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
  if (fight.now?.bout) {
    fight.now.bout.playerFell();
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
