import { game, hasGame } from "../core/game";
import type { LoopPlayer } from "../platform/audio";
import { platform } from "../platform/platform";
import { musicVolume } from "./volumes";

const TRACK = "Assets/Sounds/background.mp3";

let player: LoopPlayer | null = null;

/** Plays or pauses the music as the settings and the player's presence ask. Where it may not play yet, the next call tries again. */
export function followMusic(): void {
  if (!hasGame()) return;
  // A file that couldn't be loaded is never asked for again by the same player.
  if (player?.error) player = null;
  // An iPhone plays everything as loud as itself, also what is at nothing.
  const wanted = Boolean(game.musicEnabled) && musicVolume() > 0 && platform.visible();
  if (wanted) player ??= platform.audio.newLoop(TRACK);
  if (!player) return;
  player.volume = musicVolume();
  if (!wanted) player.pause();
  else if (player.paused) player.play().catch(() => {});
}
