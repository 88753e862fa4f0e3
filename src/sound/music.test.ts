/*
 * Follows one music player through settings, visibility, a replaced game and a failed file, with a
 * fake loop that refuses to play until it is allowed. The steps build on each other, since the
 * player is kept between calls.
 */
import { expect, test } from "vitest";
import { events } from "../core/events";
import { newPlayer } from "../core/fake-player";
import { _freshDefaults, game, replaceGame } from "../core/game";
import { usePlatform } from "../platform/platform";
import { beginSound } from "./connect.screen";
import { followMusic } from "./music";
import { setBgMusicVolume, toggleBgMusic } from "./settings";

test("the music plays while it is wanted and the player is there, as soon as the device lets it", () => {
  const device = newPlayer();
  let allowed = false;
  const loop = {
    volume: 1,
    paused: true,
    error: null as MediaError | null,
    async play() {
      if (!allowed) throw new Error("not before a tap");
      loop.paused = false;
    },
    pause() {
      loop.paused = true;
    },
  };
  const loaded: string[] = [];
  usePlatform({
    audio: {
      newContext: () => null,
      newLoop: (file) => {
        loaded.push(file);
        return loop;
      },
    },
  });

  followMusic();
  setBgMusicVolume(0.1);
  // Setting a volume loads nothing while the music is off.
  expect(loaded).toEqual([]);
  toggleBgMusic();
  expect(loaded).toEqual(["Assets/Sounds/background.mp3"]);
  // The refused start is swallowed, and the player stays for the next call to try again.
  expect(loop).toMatchObject({ volume: 0.1, paused: true });
  allowed = true;
  followMusic();
  expect(loop.paused).toBe(false);
  device.shown = false;
  followMusic();
  expect(loop.paused).toBe(true);
  device.shown = true;
  followMusic();
  setBgMusicVolume(0);
  expect(loop.paused).toBe(true);
  setBgMusicVolume(0.4);
  expect(loop).toMatchObject({ volume: 0.4, paused: false });

  beginSound();
  replaceGame(_freshDefaults());
  events.recordReplaced.emit();
  // A fresh game doesn't have the music on, so the event must pause what the old one played.
  expect(loop.paused).toBe(true);
  toggleBgMusic();
  expect(loop.paused).toBe(false);
  toggleBgMusic();
  expect(game.musicEnabled).toBe(false);
  expect(loop.paused).toBe(true);

  // The file couldn't be loaded.
  loop.error = { code: 4 } as MediaError;
  // Switching on drops the player with the error and asks for a second one.
  toggleBgMusic();
  expect(loaded).toHaveLength(2);
});
