import { TREASURE_FINDS, TREASURE_MS } from "../content/treasures";
import type { Flying } from "../core/events";
import { late } from "../core/late";
import { lookUp } from "../core/lookup";
import { screen } from "../core/screen";
import { isOn } from "../core/switches";
import type { SkillId } from "../core/types";
import { platform } from "../platform/platform";
import { sfxSkill, sfxTreasure } from "../sound/sounds";

/*
 * The way to the scenes. Their code and drawings come with the first one: until then its place on the page stays empty,
 * and nothing moves when it is filled.
 */

const player = late(
  () => import("./player"),
  ({ showScenes }) => showScenes(),
);

/** Fills the places for scenes on the page that was just drawn. */
export function showScenes(): void {
  if (player.now) player.now.showScenes();
  else if (document.querySelector(".scene")) void player.fetch();
}

/** Milliseconds until the eye sees an action land; it is heard then. */
const SS_IMPACT_MS: Readonly<Partial<Record<SkillId, number>>> = {
  mining: 260,
  woodcutting: 260,
  smithing: 260,
  crafting: 380,
  thieving: 60,
  fishing: 110,
};

/** Shows a completed action, or a failed theft, on the open page of its skill, and lets it be heard. */
export function skillSceneHit(skill: SkillId, ok: boolean, loot: Flying, gold: number): void {
  if (!platform.visible() || screen.currentTab !== "skills" || screen.currentSkill !== skill) return;
  const animated = isOn("skillEffects");
  const impact = (animated && ok && SS_IMPACT_MS[skill]) || 0;
  sfxSkill(skill, ok, impact / 1000);
  if (!animated || !player.now) return;
  player.now.playHit(skill, ok, loot, gold);
  const treasure = lookUp(TREASURE_FINDS, skill)?.item;
  if (treasure && loot[treasure]) sfxTreasure((impact + TREASURE_MS) / 1000);
}
