import { SKILL_BOSS_PASS_GOLD } from "../content/weekly-bosses";
import { events } from "../core/events";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { tMisc, tN } from "../core/text";
import { notify } from "../core/toasts";
import { skillBossUnlocked } from "./skill-boss";

/** Whether the player can buy the way to the gathering bosses now. Who lacks the gold is told so. */
export function canBuyPass(): boolean {
  if (skillBossUnlocked()) return false;
  if (game.gold >= SKILL_BOSS_PASS_GOLD) return true;
  notify(tN("Not enough gold"), "error");
  return false;
}

export function _buySkillBossPassConfirmed(): void {
  if (!canBuyPass()) return;
  game.gold -= SKILL_BOSS_PASS_GOLD;
  game.skillBossPass = true;
  saveGame();
  events.cloudSaveDue.emit();
  notify(tMisc("Gathering Pass Scroll bought. The gathering bosses are open."), "legendary");
  render();
}
