import { TREASURE_FINDS } from "../content/treasures";
import { events } from "../core/events";
import { lookUp } from "../core/lookup";
import { screen } from "../core/screen";
import type { SkillId } from "../core/types";
import { platform } from "../platform/platform";
import { followMusic } from "./music";
import { _rareGearSfx, fetchSounds, sfxCombat, sfxSkill, sfxTreasure, sleep, wake } from "./sounds";

const TREASURE_S = 0.1;

/** An action on the open page of its skill is heard, and what it finds. */
function hearAction(skill: SkillId, ok: boolean, loot: Readonly<Record<string, number>>): void {
  if (screen.currentTab !== "skills" || screen.currentSkill !== skill) return;
  sfxSkill(skill, ok);
  const treasure = lookUp(TREASURE_FINDS, skill)?.item;
  if (treasure && loot[treasure]) sfxTreasure(TREASURE_S);
}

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
  events.actionHit.on(hearAction);
  events.gearRolled.on(_rareGearSfx);
  events.combatSound.on((sound, loudness) => sfxCombat(sound, null, loudness));
  events.monsterFell.on(() => sfxCombat("kill"));
  // The lifted finger is what counts as a tap there, and it comes before anything that the tap does.
  addEventListener("pointerup", tapped, { capture: true, passive: true });
  document.addEventListener("visibilitychange", seenOrNot);
}

/** The game can be played: now there is time for what is heard. */
export function beginSound(): void {
  void fetchSounds();
  followMusic();
}
