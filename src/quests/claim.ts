/*
 * Pays out a finished quest and records that it was paid. `claimQuestReward` makes all its checks
 * first, then takes what is handed in, gives gold, extras and spell, and saves at the end. The
 * helpers change the game's state directly, and `grant` also returns the words for the closing
 * message, so what is told follows what was given.
 */
import { getXPMultiplier } from "../bonuses/multipliers";
import { type ExtraReward, GOLD_BONUS, type QuestDef } from "../content/quests";
import { events } from "../core/events";
import { fmt } from "../core/format";
import { game } from "../core/game";
import { addItem, addItemWithRarity, giveOnly, logResource, takeItem } from "../core/holdings";
import { saveGame } from "../core/save";
import { render, screen, updateHeader } from "../core/screen";
import { getItemDisplay, tN, tQ, tSkill, tXpLabel } from "../core/text";
import { tierName } from "../core/tier-look";
import { notify } from "../core/toasts";
import { checkLevelUp } from "../skilling/level-ups";
import { getQuestDef, isQuestClaimed, isQuestComplete, isQuestLocked } from "../world/quest-lookup";

/** The reward that was rolled for a daily or weekly quest. */
export const extraRewardOf = (id: string): ExtraReward | undefined =>
  game.quests.dailyRewards[id] ?? game.quests.weeklyRewards[id];

/** What a quest gives beside its gold and its spell. */
function extrasOf(id: string): readonly ExtraReward[] {
  // A rolled reward takes the place of the quest's own items; the two are not added together.
  const extra = extraRewardOf(id);
  return extra ? [extra] : (getQuestDef(id)?.reward.items ?? []);
}

/** Hands one reward out and says what it is. */
function grant(reward: ExtraReward): string {
  if ("skill" in reward) {
    const { skill, xp } = reward;
    // The old value is kept because `checkLevelUp` needs both sides of the change.
    const before = game.skills[skill];
    game.skills[skill] += xp * getXPMultiplier("gathering", skill);
    checkLevelUp(skill, before, game.skills[skill]);
    return `+${fmt(xp)} ${tXpLabel(tSkill(skill))}`;
  }
  const { name } = reward;
  const shown = getItemDisplay(name);
  if ("qty" in reward) {
    const { qty } = reward;
    // The gold bonus is only a marker in the place of a name, so it must go to the purse and never
    // reach the bag.
    if (name === GOLD_BONUS) {
      game.gold += qty;
      return tN("+{0} gold bonus", fmt(qty));
    }
    addItem(name, qty);
    logResource(name, qty);
    events.holdingsChanged.emit([name]);
    return `${qty}x ${shown}`;
  }
  const { rarity } = reward as { rarity?: number };
  addItemWithRarity(name, 1, rarity ?? null);
  events.holdingsChanged.emit([name]);
  return rarity ? tierName(rarity, name) : shown;
}

/** Binds a spell for good. One that is bound already gives nothing more. */
function bindRune({ rune, notify: told }: QuestDef["reward"]): void {
  // Leaving here keeps a second quest with the same spell from listing it twice or telling of it
  // again.
  if (!rune || game.unlockedRunes.includes(rune)) return;
  game.unlockedRunes.push(rune);
  giveOnly(rune);
  if (told) notify(tQ(told), "legendary");
}

function countClaim(id: string, { chainId }: QuestDef): void {
  // The counters may not exist yet and start at zero with the first claim.
  game.quests.stats ??= { dailyDone: 0, weeklyDone: 0, questlineDone: 0 };
  // One claim raises one counter at most; a daily quest that also has a chain counts as daily.
  if (game.quests.daily.includes(id)) game.quests.stats.dailyDone++;
  else if (game.quests.weekly.includes(id)) game.quests.stats.weeklyDone++;
  else if (chainId) game.quests.stats.questlineDone++;
}

/** Gives the reward of a complete quest, once, and tells of it. */
export function claimQuestReward(id: string): void {
  if (isQuestClaimed(id)) {
    notify(tN("Already claimed"));
    return;
  }
  const quest = getQuestDef(id);
  if (!quest || !isQuestComplete(id)) {
    notify(tN("Quest not complete yet"), "error");
    return;
  }
  if (isQuestLocked(quest)) {
    notify(tN("Complete the previous step first"), "error");
    return;
  }
  // Nothing is taken until the checks above have passed, so a refused claim costs the player
  // nothing.
  for (const objective of quest.objectives) if (objective.type === "turn_in") takeItem(objective.item, objective.qty);

  const { gold = 0, rune } = quest.reward;
  game.gold += gold;
  const given = extrasOf(id).map(grant);
  bindRune(quest.reward);
  // Recorded before the save, so the reward and the claim are stored together.
  game.quests.completed.push(id);
  countClaim(id, quest);
  saveGame();
  events.cloudSaveDue.emit();

  // Parts that don't apply are false or undefined and drop out, so a quest without gold leaves no
  // gap between commas.
  const parts = [gold > 0 && tN("+{0} gold", fmt(gold)), ...given, rune && getItemDisplay(rune)].filter(Boolean);
  notify(tN("Quest complete! {0}", parts.join(", ")), "success");
  if (screen.currentTab === "vael") render();
  else updateHeader();
}
