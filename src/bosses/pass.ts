/*
 * Tells whether the pass can be bought, and carries the purchase out by turning gold into a
 * lasting flag in the game.
 */
import { SKILL_BOSS_PASS_GOLD } from "../content/weekly-bosses";
import { events } from "../core/events";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { canPay } from "../core/shop-guard";
import { tMisc } from "../core/text";
import { notify } from "../core/toasts";
import { skillBossUnlocked } from "./skill-boss";

/** Whether the player can buy the way to the gathering bosses now. */
export const canBuyPass = (): boolean => !skillBossUnlocked() && canPay(SKILL_BOSS_PASS_GOLD);

export function _buySkillBossPassConfirmed(): void {
  // Gold may have been spent while the question was open.
  if (!canBuyPass()) return;
  game.gold -= SKILL_BOSS_PASS_GOLD;
  game.skillBossPass = true;
  // Saved only after both changes, so that payment and pass are stored together.
  saveGame();
  events.cloudSaveDue.emit();
  notify(tMisc("Gathering Pass Scroll bought. The gathering bosses are open."), "legendary");
  render();
}
