import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { toggleSwitch } from "../core/switches";

const DEFAULT_VOLUME = 0.5;

/** From 0 to 1. */
export const musicVolume = (): number => game.musicVolume ?? DEFAULT_VOLUME;
export const sfxVolume = (): number => game.sfxVolume ?? DEFAULT_VOLUME;

export function setBgMusicVolume(volume: number): void {
  game.musicVolume = volume;
  saveGame();
}

export function toggleBgMusic(): void {
  game.musicEnabled = !game.musicEnabled;
  saveGame();
  render();
}

/** While the player still slides, the volume changes and isn't saved yet. */
export function slideSfxVolume(volume: number): void {
  game.sfxVolume = volume;
}

export function setSfxVolume(volume: number): void {
  slideSfxVolume(volume);
  saveGame();
}

export const toggleSfx = (): void => toggleSwitch("sfxEnabled");
