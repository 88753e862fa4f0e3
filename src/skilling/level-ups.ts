import { KIND_COLOR, SS_TYPE_COLOR } from "../content/skill-colors";
import { game } from "../core/game";
import { putBack } from "../core/holdings";
import { toChange } from "../core/kept";
import { announced, getLevel, getMaxHpFor } from "../core/levels";
import { moveCount } from "../core/repair";
import { saveGame } from "../core/save";
import { refreshTab, screen } from "../core/screen";
import { tN, tSkill } from "../core/text";
import { mark, notify } from "../core/toasts";
import { GATHERING_SKILLS, SKILL_IDS, type SkillId } from "../core/types";
import { wornTool, wornToolTier } from "../gear/worn";
import { platform } from "../platform/platform";

/** Called after every grant of XP, with the skill's XP before and after it. Every level is announced once. */
export function checkLevelUp(skill: SkillId, oldXP: number, newXP: number): void {
  const level = getLevel(newXP);
  const known = announced.levels[skill] ?? getLevel(oldXP);
  announced.levels[skill] = Math.max(known, level);
  if (level > known) {
    notify(
      tN("{0} leveled up to {1}!", mark(tSkill(skill), SS_TYPE_COLOR[skill] ?? KIND_COLOR.Combat), mark(level)),
      "level",
    );
    if (skill === "defense") raiseHitPoints();
    void checkReviewPrompt();
  }
  updateSkillXpLive();
}

/** Gives the player the hit points of the defence levels that they have gained. */
export function raiseHitPoints(): void {
  const maxHp = getMaxHpFor(getLevel(game.skills.defense));
  game.hp = Math.min(maxHp, game.hp + maxHp - game.maxHp);
  game.maxHp = maxHp;
}

const REVIEW_LEVELS = 50;
const NOT_REVIEWED: readonly SkillId[] = ["alchemy", "thieving"];
const REVIEWED = SKILL_IDS.filter((skill) => !NOT_REVIEWED.includes(skill));

/** Asks for a rating in the store, once, when a player has come some way. */
async function checkReviewPrompt(): Promise<void> {
  const { phone, network } = platform;
  if (game.hasRequestedReview || !phone.native || !phone.requestReview || !network.online()) return;
  if (REVIEWED.reduce((sum, skill) => sum + getLevel(game.skills[skill]), 0) < REVIEW_LEVELS) return;
  try {
    await phone.requestReview();
    game.hasRequestedReview = true;
    saveGame();
    console.log("Review prompt shown");
  } catch (error) {
    console.warn("Review request failed:", error);
  }
}

const OLD_NAMES = [
  ["Raw Leviathan", "Raw Sea Snake"],
  ["Cooked Leviathan", "Cooked Sea Snake"],
  ["Raw Kraken", "Raw Octopus"],
  ["Cooked Kraken", "Cooked Octopus"],
  ["Reinforced Leather Boots", "Reinforced Boots"],
  ["Blood Vial", "Vital Essence"],
] as const;

/** Puts worn tools above the player's level back into the bag. */
function dropToolsAboveLevel(): void {
  for (const skill of GATHERING_SKILLS) {
    const tool = wornTool(skill);
    if (!tool || tool.level <= getLevel(game.skills[skill])) continue;
    putBack(tool.name, wornToolTier(skill));
    game.tools[skill] = null;
    delete game.toolRarities[skill];
    console.log(`Unequipped ${tool.name}: it needs level ${tool.level} in ${skill}`);
  }
}

/** Shows a skill's new XP on the open overview. What no longer fits the record is put right there, too. */
function updateSkillXpLive(): void {
  if (screen.currentTab !== "skills" || screen.currentSkill) return;
  dropToolsAboveLevel();
  for (const [old, name] of OLD_NAMES) {
    for (const counts of [game.inv, game.resourceLog])
      if (old in counts) moveCount(toChange(toChange(counts, old), name), old, name);
  }
  refreshTab("skills");
}
