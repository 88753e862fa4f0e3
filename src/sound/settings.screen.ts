/*
 * Draws the two sound rows of the settings, each with a slider and a switch, and passes what the
 * player does on to the setters. Sliders count in whole percent, while the game stores volumes
 * from 0 to 1.
 */
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { isOn } from "../core/switches";
import { changed, tap, typed } from "../core/taps";
import { tMisc } from "../core/text";
import { onOff } from "../parts/controls";
import { settingRow } from "../parts/settings";
import { setBgMusicVolume, setSfxVolume, slideSfxVolume, toggleBgMusic, toggleSfx } from "./settings";
import { musicVolume, sfxVolume } from "./volumes";

const slideMusic = (percent: string): void => setBgMusicVolume(Number(percent) / 100);
const slideSounds = (percent: string): void => slideSfxVolume(Number(percent) / 100);
/**
 * Called once the slider's change is final, as this one saves and plays a preview; `slideSounds`
 * does neither.
 */
const keepSounds = (percent: string): void => setSfxVolume(Number(percent) / 100);

/**
 * Rounding matters: 0.29 * 100 gives 28.999999999999996.
 */
const slider = (label: string, volume: number, calls: Markup): Markup =>
  html`<input type="range" min="0" max="100" value="${Math.round(volume * 100)}" aria-label="${label}" ${calls}>`;

export const soundSettings = (): Markup => html`
  ${settingRow(
    tMisc("Background Music"),
    tMisc("Loop music while playing"),
    html`${slider("Music volume", musicVolume(), typed(slideMusic))}
      ${onOff(game.musicEnabled === true, tap(toggleBgMusic))}`,
  )}
  ${settingRow(
    tMisc("Sound effects"),
    tMisc("Skill actions and rare gear drops"),
    html`${slider("Sound effects volume", sfxVolume(), html`${typed(slideSounds)} ${changed(keepSounds)}`)}
      ${onOff(isOn("sfxEnabled"), tap(toggleSfx))}`,
  )}`;
