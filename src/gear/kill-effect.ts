import { KILL_EFFECT_DEFS, type KillEffect, type KillEffectId } from "../content/kill-effects";
import { game } from "../core/game";
import { lookUp } from "../core/lookup";
import { saveGame } from "../core/save";
import { render } from "../core/screen";

/** Some belong to every player; the others are bought. */
export const ownsKillEffect = (id: string): boolean => {
  const effect = lookUp<KillEffect>(KILL_EFFECT_DEFS, id);
  return effect !== undefined && (!effect.src || game.killEffectsOwned?.[id] === true);
};

/** The effect that the player wears. A record may name one that isn't theirs; it doesn't count. */
export function wornKillEffect(): KillEffect | undefined {
  const id = game.killEffect;
  return id && ownsKillEffect(id) ? lookUp<KillEffect>(KILL_EFFECT_DEFS, id) : undefined;
}

/** Wears an effect, or takes off the one that is worn. */
export function setKillEffect(id: KillEffectId): void {
  game.killEffect = game.killEffect === id ? null : id;
  saveGame();
  render();
}
