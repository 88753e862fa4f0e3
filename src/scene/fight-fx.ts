import { getRarityByTier } from "../core/rarity";
import { screen } from "../core/screen";
import type { CombatStyle } from "../core/types";
import { wornTier, wornToolTier } from "../gear/worn";
import { attempt, skillBossFor } from "../world/weekly-bosses";
import { _spawnArrow, _spawnSlash } from "./attacks";
import { play, type Target } from "./film";
import { _spawnKillFX } from "./kill-fx";
import { _spawnMagicOrb } from "./spells";

/* What blows look like on the card of a fight. Nobody calls this while combat effects are off. */

const monster = (): Element | null => document.querySelector(".monster-display-icon, .boss-picture");

/** Without `transform`, which knocks the monster aside at the same time. */
const LUNGE = [
  { translate: "0px", scale: 1, easing: "ease-out" },
  { translate: "6px", scale: 1.05, offset: 0.25, easing: "ease-out" },
  { translate: "-2px", scale: 0.98, offset: 0.65, easing: "ease-out" },
  { translate: "0px", scale: 1 },
];

const GLARE = [
  { filter: "none", easing: "ease-out" },
  { filter: "brightness(3) saturate(.2)", offset: 0.18, easing: "ease-out" },
  { filter: "brightness(1.6)", offset: 0.55, easing: "ease-out" },
  { filter: "none" },
];

/** Only for blows that the monster doesn't answer. */
const glare = (target: Element): void => play(target.querySelector("img, svg"), GLARE, { duration: 280 });

/** The player's blow with what is worn, over a target whose middle is at a place of the arena. */
export function strikeWith(style: CombatStyle, arena: Element, x: number, y: number, target: Target): void {
  if (style === "melee") _spawnSlash(arena, x, y, getRarityByTier(wornTier("weapon")).color, target);
  else if (style === "ranged") _spawnArrow(arena, x, y, getRarityByTier(wornTier("ammo")).color, target);
  else _spawnMagicOrb(arena, x, y, target);
}

/** The player's blow. */
export function triggerCombatEffect(style: CombatStyle): void {
  const arena = document.getElementById("combat-fx-arena");
  if (screen.currentTab === "combat" && arena) strikeWith(style, arena, 0, 0, monster());
}

const HURT = [
  { opacity: 0, easing: "ease-out" },
  { opacity: 1, offset: 0.2, easing: "ease-out" },
  { opacity: 0.2, offset: 0.7, easing: "ease-out" },
  { opacity: 0 },
];

/** The monster's blow. */
export function triggerEnemyAttackFX(): void {
  if (screen.currentTab !== "combat") return;
  play(monster(), LUNGE, { duration: 250 });
  play(document.getElementById("hp-section"), HURT, { duration: 450, pseudoElement: "::after" });
}

/** The last blow: the monster turns white before it falls. */
export function showKill(): void {
  const target = monster();
  if (!target) return;
  glare(target);
  _spawnKillFX(target);
}

/** The gatherer's blow at a weekly boss, in the colour of the tool. */
export function showGatheringFx(): void {
  const arena = document.getElementById("combat-fx-arena");
  const target = monster();
  if (screen.currentTab !== "skillboss" || !arena || !target) return;
  const { skill } = skillBossFor(attempt._swbAttemptWeek);
  _spawnSlash(arena, 0, 0, getRarityByTier(wornToolTier(skill)).color, target);
  glare(target);
}
