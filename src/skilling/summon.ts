/*
 * Handles runes that are unlocked once and can be had again, relics from quests, and the trade of
 * one rune for a higher tier of another. The unlock in game.unlockedRunes is kept apart from the
 * copy in the bag or the ammo slot, so a lost copy can be summoned back. Both kinds of summon run
 * through one timed action that hands over the item at its end. For the sacrifice, one function
 * works out whether and what can be lifted, and another carries that out.
 */
import { ARCANE_ARTS } from "../content/arcane";
import { EQUIPMENT } from "../content/equipment";
import { fmt } from "../core/format";
import { game, type LastAction } from "../core/game";
import {
  addItemWithRarity,
  countOf,
  getItemRarityBreakdown,
  giveOnly,
  noteBest,
  takeItem,
  takeTiered,
  totalOf,
} from "../core/holdings";
import { getLevel } from "../core/levels";
import { type Markup, raw } from "../core/markup";
import { type RunningAction, run, SUMMONING } from "../core/run";
import { saveGame } from "../core/save";
import { drawing, render } from "../core/screen";
import { _fill, getItemDisplay, tMisc, tN } from "../core/text";
import { rarityName } from "../core/tier-look";
import { _notifHtml, mark, notify, tierMark } from "../core/toasts";
import type { Tier } from "../core/types";
import { emptySlot } from "../gear/worn";
import { wbGuardAttempt } from "../world/end-attempt";
import { getQuestDef, isQuestClaimed } from "../world/quest-lookup";
import { advance, dropAction, startTicking, stopEverything } from "./action";

const SUMMON_MS = 30_000;

const highlighted = (name: string): string => mark(getItemDisplay(name));
const runeNamed = (name: string) => ARCANE_ARTS.runes.find((rune) => rune.name === name);
/**
 * Runes are worn in the ammo slot, so the bag and that one slot are the places to look.
 */
const heldOrWorn = (rune: string): boolean => countOf(rune) > 0 || game.equip.ammo === rune;

/** Spends a stock of spells on a rune that lasts. */
export function unlockRune(runeName: string): void {
  const rune = runeNamed(runeName);
  if (!rune) return;
  const { name, level, spell, require } = rune;
  // The first obstacle found is the one reported, and nothing is spent until all three checks have
  // passed. Holding exactly the required number is enough.
  if (game.unlockedRunes.includes(name)) {
    notify(tN("{0} already unlocked!", highlighted(name)));
  } else if (getLevel(game.skills.arcane_arts) < level) {
    notify(tN("Requires Arcane Arts level {0}", level), "error");
  } else if (countOf(spell) < require) {
    notify(tN("Need {0} {1} (have {2})", fmt(require), getItemDisplay(spell), fmt(countOf(spell))), "error");
  } else {
    takeItem(spell, require);
    // The unlock is stored besides the rune itself, because returnRune and summonRune go by it
    // once the copy is gone.
    game.unlockedRunes.push(name);
    giveOnly(name);
    saveGame();
    render();
    notify(tN("{0} unlocked! Infinite {1} power!", highlighted(name), highlighted(spell)), "success");
  }
}

// ---- summons: what was lost comes back

/** Gives an unlocked rune back that the player has no more. */
export function returnRune(name: string): void {
  // Looks again when the summon ends: if a copy has turned up in the meantime, or the unlock is
  // gone, no second rune is given.
  if (game.unlockedRunes.includes(name) && !heldOrWorn(name)) giveOnly(name);
}

/** Gives the relic of a claimed quest back, in its own tier, if it is gone. */
export function returnRelic(questId: string): void {
  const relic = _questRelicMissing(questId);
  if (relic) addItemWithRarity(relic.name, 1, relic.rarity);
}

/** A summon trains nothing: it has no session, no XP and no luck with pets. */
function summon(name: string, last: LastAction, giveBack: () => void): void {
  stopEverything();
  game.lastAction = last;
  const action: RunningAction = { skill: "arcane_arts", name, displayName: SUMMONING, time: SUMMON_MS };
  // Runs on every tick. Below 100 only the progress moves; the item is handed over on the tick
  // that completes it, and before saveGame, so that the save includes it.
  startTicking(action, () => {
    advance(SUMMON_MS);
    drawing.progress(run.actionProgress);
    if (run.actionProgress < 100) return;
    giveBack();
    dropAction();
    saveGame();
    render();
    notify(tN("{0} summoned!", highlighted(name)), "success");
  });
  saveGame();
  render();
}

export function summonRune(runeName: string): void {
  // The guard gets this whole call as a closure. When it answers true, the function ends before
  // anything has been changed.
  if (wbGuardAttempt(() => summonRune(runeName)) || !runeNamed(runeName)) return;
  if (!game.unlockedRunes.includes(runeName)) notify(tN("Rune not unlocked"), "error");
  else if (countOf(runeName)) notify(tN("Already in inventory"));
  else if (game.equip.ammo === runeName) notify(tN("Already equipped"));
  else {
    // The rune is given by the callback at the end, not here, so beginning a summon brings nothing
    // yet.
    summon(runeName, { type: "summon_rune", name: runeName, time: SUMMON_MS }, () => returnRune(runeName));
  }
}

interface Relic {
  name: string;
  rarity: Tier;
}

/** The sigil or quiver that a quest rewards. */
function _questRelicFor(questId: string): Relic | null {
  // Only the first item of the reward is looked at. The empty object leaves both fields undefined
  // when the quest, its reward or the item is missing, and the next line then returns null.
  const { name, rarity } = getQuestDef(questId)?.reward?.items?.[0] ?? {};
  if (!name || !rarity) return null;
  return EQUIPMENT[name]?.sigil || EQUIPMENT[name]?.quiver ? { name, rarity } : null;
}

/**
 * Goes by name alone, in the bag and in every equipment slot; the tier of the copy plays no part.
 */
const _hasRelic = (name: string): boolean => totalOf(name) > 0 || Object.values(game.equip).includes(name);

/** The relic of a claimed quest that the player has no more. */
export function _questRelicMissing(questId: string): Relic | null {
  const relic = isQuestClaimed(questId) ? _questRelicFor(questId) : null;
  return relic && !_hasRelic(relic.name) ? relic : null;
}

export function summonQuestRelic(questId: string): void {
  if (wbGuardAttempt(() => summonQuestRelic(questId))) return;
  const relic = _questRelicMissing(questId);
  if (!relic) {
    notify(tN("Already in inventory"));
    return;
  }
  const { name } = relic;
  // Passes the quest's id, not the relic found above, so that returnRelic checks afresh after the
  // 30 seconds.
  summon(name, { type: "summon_relic", name, quest: questId, time: SUMMON_MS }, () => returnRelic(questId));
}

// ---- the sacrifice: one rune, and its unlock, for a better tier of another

export const SACRIFICED_RUNE = "Dragonfire Rune";
export const LIFTED_RUNE = "Wraith Rune";
export const WRAITH_SACRIFICE_TIER: Tier = 14;

interface Refusal {
  can: false;
}
interface Offer {
  can: true;
  /** The tier that will be lifted. */
  tier: Tier;
  /** The worn copy is lifted, not one in the bag. */
  fromEquipped: boolean;
}
/**
 * The field can tells the two shapes apart: tier and fromEquipped are readable only after it has
 * been checked.
 */
type SacrificeState = (Refusal | Offer) & {
  /** Says what happens, or what is missing, with the highlights of a notice. */
  why: string;
  whyHtml: Markup;
};

export const sacrificeTierName = (): string => rarityName(WRAITH_SACRIFICE_TIER);
const highlightTier = (text: string): string => tierMark(text, WRAITH_SACRIFICE_TIER);

/**
 * Changes nothing, so it can be called for display as well as before the act. The refusals follow
 * the player's steps: unlock the rune, have a copy, own the rune to be lifted, and have one below
 * the target tier.
 */
export function _wraithSacrificeState(): SacrificeState {
  const state = (result: Refusal | Offer, why: string): SacrificeState => ({
    ...result,
    why,
    whyHtml: raw(_notifHtml(why)),
  });
  const refuse = (why: string): SacrificeState => state({ can: false }, why);

  const spent = getItemDisplay(SACRIFICED_RUNE);
  const lifted = getItemDisplay(LIFTED_RUNE);
  const tierName = sacrificeTierName();
  const prize = highlightTier(`${tierName} ${lifted}`);
  const tier = highlightTier(tierName);

  if (!game.unlockedRunes.includes(SACRIFICED_RUNE))
    return refuse(_fill(tMisc("Unlock and summon the {0} to sacrifice it for a {1}"), spent, prize));
  if (!heldOrWorn(SACRIFICED_RUNE))
    return refuse(_fill(tMisc("Summon the {0}, then sacrifice it for a {1}"), spent, prize));

  // 0 stands for not worn. A worn rune without a recorded tier counts as tier 1, so it is never
  // mistaken for that.
  const worn = game.equip.ammo === LIFTED_RUNE ? (game.equippedRarity.ammo ?? 1) : 0;
  if (!worn && !totalOf(LIFTED_RUNE))
    return refuse(_fill(tMisc("Craft a {0} first, then the sacrifice lifts it to {1}"), lifted, tier));

  const wornBelow = worn < WRAITH_SACRIFICE_TIER ? worn : 0;
  // Stops at the first row that fits, so the order of getItemRarityBreakdown decides which held
  // copy counts.
  const held =
    getItemRarityBreakdown(LIFTED_RUNE).find((row) => row.qty > 0 && row.tier < WRAITH_SACRIFICE_TIER)?.tier ?? 0;
  if (!wornBelow && !held) return refuse(_fill(tMisc("Your {0} is already {1} or better"), lifted, tier));

  // Worn 9 and held 11 lifts the held one; 11 and 11 lifts the worn one. Worn 14 has become 0
  // above, so a held 6 is taken.
  const fromEquipped = wornBelow >= held;
  return state(
    { can: true, tier: Math.max(wornBelow, held), fromEquipped },
    _fill(tMisc("Lifts your best {0} below {1} to {1}. The {2} and its unlock are lost."), lifted, tier, spent),
  );
}

export function sacrificeDragonfireRune(): void {
  // Worked out anew at the moment of the act, as the bag and the slots may have changed since the
  // offer was drawn.
  const state = _wraithSacrificeState();
  if (!state.can) {
    notify(state.why, "error");
    return;
  }
  // Both runes use the ammo slot. If the sacrificed one is worn, the other cannot be, so emptying
  // the slot does not touch the copy to be lifted.
  if (game.equip.ammo === SACRIFICED_RUNE) emptySlot("ammo");
  else takeItem(SACRIFICED_RUNE);
  // Without the unlock, neither summonRune nor returnRune brings the rune back.
  game.unlockedRunes = game.unlockedRunes.filter((name) => name !== SACRIFICED_RUNE);

  // A worn copy stays in its slot and only its recorded tier changes. In the bag, one copy of the
  // tier found is swapped for one of the new tier, so the number held stays the same.
  if (state.fromEquipped) game.equippedRarity.ammo = WRAITH_SACRIFICE_TIER;
  else {
    takeTiered(LIFTED_RUNE, state.tier);
    addItemWithRarity(LIFTED_RUNE, 1, WRAITH_SACRIFICE_TIER);
  }
  noteBest(LIFTED_RUNE, WRAITH_SACRIFICE_TIER);

  notify(
    tN(
      "The {0} is spent. Your {1} is now {2}.",
      highlighted(SACRIFICED_RUNE),
      highlighted(LIFTED_RUNE),
      highlightTier(sacrificeTierName()),
    ),
    "legendary",
  );
  // Saved once both the loss and the gain are in place.
  saveGame();
  render();
}
