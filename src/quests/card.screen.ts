/*
 * Builds the markup of a quest's card from the quest's definition and the player's state.
 * `renderQuestCard` asks once for progress, claimed, complete and locked, and those answers decide
 * which of the small builders above it take part. The builders only read the game; changes happen
 * in the functions that the buttons are tied to, for claiming, comparing, travelling and
 * summoning.
 */
import { isMaking } from "../content/making";
import { bar } from "../parts/controls";
import "./card.css";
import { icon } from "../art/icon";
import { EQUIPMENT } from "../content/equipment";
import { GOLD_BONUS, type Objective, QUEST_RANKS, type QuestDef, type RewardItem } from "../content/quests";
import { fmt, fmtCount } from "../core/format";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { type Hole, html, type Markup, NOTHING } from "../core/markup";
import { tap } from "../core/taps";
import { _fill, _skillDisplayName, getItemDisplay, tGoTo, tLabel, tMisc, tQ, tSkill, tXpLabel } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import { isGathering } from "../core/types";
import { openSkill } from "../skilling/skills.screen";
import { _questRelicMissing, summonQuestRelic } from "../skilling/summon";
import {
  getQuestProgress,
  isObjectiveMet,
  isQuestClaimed,
  isQuestComplete,
  isQuestLocked,
} from "../world/quest-lookup";
import { claimQuestReward, extraRewardOf } from "./claim";
import { compareQuestGear } from "./compare.screen";
import { getQuestNavTarget, goToCombatForQuest } from "./navigate";
import { objectiveText } from "./objective-text";

// ---- what must be done

function objectiveLine(wanted: Objective, done = 0): Markup {
  // The mark is decided before the kinds part ways, so each kind of objective shows it by the same
  // rule.
  const met = isObjectiveMet(wanted, done);
  const mark = html`<i class="${met && "text-green"}">${met ? "✓" : "◦"}</i>`;
  // A level has no count to show, so this line goes without numbers and without a bar.
  if (wanted.type === "reach_level")
    return html`<div class="quest-goal">${mark}<span>${objectiveText(wanted)}</span></div>`;
  if (wanted.type === "turn_in") {
    // The number in brackets is what the player holds right now, not the recorded progress in
    // `done`.
    const held = _fill(tQ("(have {0})"), countOf(wanted.item));
    return html`<div class="quest-goal">${mark}<span>${objectiveText(wanted)} ${held}</span></div>`;
  }
  // Rounded down, so 499 of 500 gives 99 and the bar is full only when the whole quantity is
  // there. Progress past the goal stays at 100.
  const percent = Math.min(100, Math.floor((done / wanted.qty) * 100));
  return html`
    <div class="quest-goal">
      ${mark}<span>${objectiveText(wanted)}</span><b>${fmtCount(done)}/${fmtCount(wanted.qty)}</b>
    </div>
    ${bar(percent, met ? "var(--green)" : "var(--blue)")}`;
}

// ---- what it pays

/** Gear can be set against what the player has; a sigil has no stats of its own. */
const comparable = (name: string): boolean => Boolean(EQUIPMENT[name]?.slot && !EQUIPMENT[name]?.sigil);

/**
 * A reward without a rarity is shown by its plain name and compared as tier 1.
 */
const gearReward = ({ name, rarity }: RewardItem): Markup => html`
  ${rarity ? inTier(rarity, tierName(rarity, name)) : getItemDisplay(name)}
  ${comparable(name) && html`<button class="quest-vs" ${tap(compareQuestGear, name, rarity ?? 1)}>${tMisc("vs")}</button>`}`;

/**
 * Lists the parts in a fixed order: gold, items, spell, then the rolled extra. A gold bonus is not
 * a part of its own but joins the gold, so 200 gold with a bonus of 50 shows as a single 250.
 */
function rewards({ id, reward: { gold = 0, items = [], rune } }: QuestDef): Hole[] {
  const extra = extraRewardOf(id);
  const parts: Hole[] = [];
  // The kinds of extra are told apart by their fields, so `qty` has to be looked for before the
  // name can mark a gold bonus. For anything else the bonus is 0.
  const bonus = extra && "qty" in extra && extra.name === GOLD_BONUS ? extra.qty : 0;
  if (gold + bonus > 0) parts.push(html`<b class="text-gold">${icon("gold", 14)} ${fmt(gold + bonus)}</b>`);
  parts.push(...items.map(gearReward));
  if (rune) parts.push(getItemDisplay(rune));
  // A gold bonus is in the sum already and would be shown twice if it went on from here.
  if (!extra || bonus) return parts;
  if ("skill" in extra) parts.push(`+${fmt(extra.xp)} ${tXpLabel(tSkill(extra.skill))}`);
  else if ("qty" in extra) parts.push(`${fmtCount(extra.qty)}x ${getItemDisplay(extra.name)}`);
  else parts.push(gearReward(extra));
  return parts;
}

function rewardLine(quest: QuestDef): Markup {
  const parts = rewards(quest);
  // The dot stands before each part but the first. With no parts the label is left out as well.
  return parts.length
    ? html`<div class="quest-reward"><span>${tLabel(tMisc("Reward:"))}</span>${parts.map((part, i) => html`${i > 0 && " · "}${part}`)}</div>`
    : NOTHING;
}

// ---- what can be tapped

const FIGHT = "#f87171";
const GATHER = "#4ade80";
const MAKE = "#fbbf24";
const OTHER = "#6b7280";
const CLOSED = "#4b5563";

function goButton(quest: QuestDef): Markup {
  const target = getQuestNavTarget(quest);
  if (!target) return NOTHING;
  // The colour is handed over as a custom property, so one style rule can serve each kind of
  // target.
  const button = (label: string, colour: string, call: Markup, closed: boolean): Markup =>
    html`<button class="btn btn-sm quest-go ${closed && "closed"}" style="--go:${colour}" ${call}>${label}</button>`;
  if (target.type === "skill") {
    const { skill } = target;
    // Gathering is asked first, then making; a skill that is neither gets the grey of `OTHER`.
    const colour = isGathering(skill) ? GATHER : isMaking(skill) ? MAKE : OTHER;
    return button(tGoTo(_skillDisplayName(skill)), colour, tap(openSkill, skill), false);
  }
  const { zone, monsterId } = target;
  // A target without a zone counts as open. A closed one keeps its tap, and only label, colour and
  // class differ.
  const closed = zone !== null && !game.unlocked.includes(zone);
  return button(
    closed ? tMisc("Zone Locked") : tMisc("Go to Combat"),
    closed ? CLOSED : FIGHT,
    tap(goToCombatForQuest, zone, monsterId),
    closed,
  );
}

function lostRelic(id: string): Markup {
  // The card asks this for claimed quests only, since a relic can't be missing before it was
  // given.
  const relic = _questRelicMissing(id);
  return relic
    ? html`
      <div class="quest-foot"><span>${_fill(tMisc("{0} is missing from your bag"), getItemDisplay(relic.name))}</span>
        <button class="btn btn-sm magic" ${tap(summonQuestRelic, id)}>${tMisc("Summon (30s)")}</button></div>`
    : NOTHING;
}

// ---- the card

/** The rank's picture; its letters show when the picture can't be loaded. */
function badge({ rank }: QuestDef): Markup {
  // A rank that the table doesn't know is shown as E; the card's own colour falls back in the same
  // way.
  const { label, img } = QUEST_RANKS[rank] ?? QUEST_RANKS.E;
  return html`<span class="quest-rank">${icon(img, 18)}<b>${label}</b></span>`;
}

/** One quest, with the one button that fits its state. `extra` stands at the end. */
export function renderQuestCard(q: QuestDef, extra: Markup = NOTHING): Markup {
  // Progress is read by the position of the objective in the quest. A position without an entry is
  // undefined, which `objectiveLine` turns into 0.
  const done = getQuestProgress(q.id);
  const claimed = isQuestClaimed(q.id);
  const complete = isQuestComplete(q.id);
  const locked = isQuestLocked(q);
  // Claimed is asked before complete, because a quest that was claimed may still count as complete
  // and must not look as if its reward were waiting.
  const state = claimed ? "claimed" : complete ? "complete" : "";
  return html`
    <div class="card quest-card ${state} ${locked && "locked"}"
      style="--rank:${(QUEST_RANKS[q.rank] ?? QUEST_RANKS.E).color}">
      <div class="quest-head">
        ${badge(q)}<b>${tQ(q.name || q.desc || "") || tMisc("Quest")}</b>
        ${claimed ? html`<span class="text-green">✓ ${tMisc("Done")}</span>` : !complete && !locked && goButton(q)}
      </div>
      ${q.name && q.desc && html`<p>${tQ(q.desc)}</p>`}
      ${q.objectives.map((wanted, i) => objectiveLine(wanted, done[i]))}
      ${rewardLine(q)}
      ${complete && !claimed && html`<button class="btn good wide" ${tap(claimQuestReward, q.id)}>${tMisc("Claim Reward")}</button>`}
      ${claimed && lostRelic(q.id)}
      ${extra}
    </div>`;
}
