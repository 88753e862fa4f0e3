import type { KillEffectId } from "../content/kill-effects";
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";

/** Wears an effect, or takes off the one that is worn. */
export function setKillEffect(id: KillEffectId): void {
  game.killEffect = game.killEffect === id ? null : id;
  saveGame();
  render();
}
