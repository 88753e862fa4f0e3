import { _wbKickAfterReturn, resumeStoredAttempt } from "../bosses/return";
import { startFight } from "../combat/fight-loop";
import { REVIVED_SHARE } from "../combat/food";
import { deviceNow } from "../core/clock";
import { fight } from "../core/fight";
import { game } from "../core/game";
import { getLevel, getMaxHpFor } from "../core/levels";
import { run } from "../core/run";
import { saveGame } from "../core/save";
import { enterTab } from "../core/screen";
import { openSkillSession } from "../core/tally";
import { sessionSkill, startLastAction } from "../skilling/resume";

/** Gives the action that will go on a session of its own when the saved one belongs to another skill. */
export function mendSkillSession(): void {
  if (!game.lastAction || game.fightTarget) return;
  const skill = sessionSkill(game.lastAction);
  if (skill) openSkillSession(skill, game.lastSave || deviceNow());
}

function restoreHitPoints(): void {
  game.maxHp = getMaxHpFor(getLevel(game.skills.defense));
  game.hp = Math.min(game.hp, game.maxHp);
  if (game.hp <= 0) game.hp = Math.max(1, Math.floor(game.maxHp * REVIVED_SHARE));
}

/** Goes on with what the player was doing: the last skill action, or else the fight. */
function resumeActivity(): void {
  if (game.lastAction && !game.fightTarget) {
    console.log("Resuming action", game.lastAction.type);
    startLastAction(game.lastAction);
    if (game._offlineLeftoverProgress !== undefined) {
      run.actionProgress = game._offlineLeftoverProgress;
      delete game._offlineLeftoverProgress;
      saveGame();
    }
  }
  if (game.fightTarget && game.autoFight && !fight.currentFight) {
    console.log("Resuming fight", game.fightTarget);
    enterTab("combat");
    startFight(game.fightTarget);
  }
}

/** Takes up a record that has just been read or has replaced another one. */
export function goOn(): void {
  mendSkillSession();
  restoreHitPoints();
  if (!resumeStoredAttempt()) resumeActivity();
  // The server's clock may not have answered yet, and an attempt may have ended meanwhile.
  _wbKickAfterReturn();
}
