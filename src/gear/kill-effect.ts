import { KILL_EFFECT_DEFS, type KillEffect, type KillEffectId } from "../content/kill-effects";
import { game } from "../core/game";
import { lookUp } from "../core/lookup";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { toggled } from "../core/switches";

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

export function toggleFavoriteEffect(id: KillEffectId): void {
  game.favoriteEffects = toggled(game.favoriteEffects ?? [], id);
  saveGame();
}

/** Wears an effect, or takes off the one that is worn; null takes off any. */
export function setKillEffect(id: KillEffectId | null): void {
  game.killEffect = game.killEffect === id ? null : id;
  saveGame();
  render();
}
