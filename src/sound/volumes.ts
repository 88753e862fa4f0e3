import { game } from "../core/game";

const DEFAULT = 0.5;

function volume(stored: number | undefined): number {
  const known = Number(stored ?? DEFAULT);
  return Number.isFinite(known) ? Math.min(1, Math.max(0, known)) : DEFAULT;
}

/** From 0 to 1. */
export const musicVolume = (): number => volume(game.musicVolume);
export const sfxVolume = (): number => volume(game.sfxVolume);
