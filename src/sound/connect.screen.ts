import { events } from "../core/events";
import { afterPaint } from "../core/timers";
import { platform } from "../platform/platform";
import { followMusic } from "./music";
import { _rareGearSfx, fetchSounds, sfxCombat, sleep, wake } from "./sounds";

/** Phones let a page be heard only after a tap, and a call may have silenced it. */
function tapped(): void {
  void fetchSounds();
  wake();
  followMusic();
}

function seenOrNot(): void {
  if (!platform.visible()) sleep();
  followMusic();
}

export function connect(): void {
  events.gearRolled.on(_rareGearSfx);
  events.combatSound.on((sound, loudness) => afterPaint(() => sfxCombat(sound, null, loudness)));
  events.monsterFell.on(() => afterPaint(() => sfxCombat("kill")));
  // The lifted finger is what counts as a tap there, and it comes before anything that the tap does.
  addEventListener("pointerup", tapped, { capture: true, passive: true });
  platform.onVisibility(seenOrNot);
}

/** The game can be played: now there is time for what is heard. */
export function beginSound(): void {
  void fetchSounds();
  followMusic();
  events.recordReplaced.on(followMusic);
}
