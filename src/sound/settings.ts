import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { isOn, toggleSwitch } from "../core/switches";
import { after } from "../core/timers";
import { followMusic } from "./music";
import { followVolume, sfxSkill, sleep } from "./sounds";

const PREVIEW_MS = 30;

export function setBgMusicVolume(volume: number): void {
  game.musicVolume = volume;
  followMusic();
  saveGame();
}

export function toggleBgMusic(): void {
  game.musicEnabled = !game.musicEnabled;
  followMusic();
  saveGame();
  render();
}

/** While the player still slides, the volume changes and isn't saved yet. */
export function slideSfxVolume(volume: number): void {
  game.sfxVolume = volume;
  followVolume();
}

/** Lets the player hear how loud the effects are. */
const sfxPreview = (): void => sfxSkill("smithing");

export function setSfxVolume(volume: number): void {
  slideSfxVolume(volume);
  saveGame();
  sfxPreview();
}

export function toggleSfx(): void {
  toggleSwitch("sfxEnabled");
  if (isOn("sfxEnabled")) after(PREVIEW_MS, sfxPreview);
  else sleep();
}
