/** Plays one file over and over. */
export type LoopPlayer = Pick<HTMLAudioElement, "volume" | "paused" | "error" | "play" | "pause">;

export interface Audio {
  /** Something to build and schedule sounds on; null where there is no sound. */
  newContext(): AudioContext | null;
  /** Loads nothing before it first plays. */
  newLoop(file: string): LoopPlayer | null;
}

export const browserAudio = (): Audio => ({
  newContext: () => {
    if (typeof AudioContext === "undefined") return null;
    for (const options of [{ latencyHint: "balanced" } as const, undefined]) {
      try {
        return new AudioContext(options);
      } catch {
        // some devices refuse the hint, and some any further context
      }
    }
    return null;
  },
  newLoop: (file) => {
    if (typeof document === "undefined") return null;
    const player = document.createElement("audio");
    player.preload = "none";
    player.loop = true;
    player.src = file;
    return player;
  },
});
