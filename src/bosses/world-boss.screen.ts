/*
 * Draws the world boss in two places: a card on the combat tab while an attempt runs, and a tab of
 * its own with the fight button, the spoils and the catalogue. The running fight is read from the
 * shared `attempt`, and one snapshot of it serves both the first drawing and the later updates.
 * The tab reads the stored record without bringing it up to date, so it has to check itself
 * whether the record's week is over. Bringing it up to date is left to `settle`.
 */
import { vampireSetBonus, wbStyleGroups } from "../bonuses/boss-set";
import { getHitRangeVs } from "../combat/hits";
import { WORLD_BOSS } from "../content/weekly-bosses";
import { fight } from "../core/fight";
import { fmt, fmtTime, STAT_COLOR } from "../core/format";
import { boldIn, html, type Markup } from "../core/markup";
import { screen, switchTab, type TabScreen } from "../core/screen";
import { tap } from "../core/taps";
import { _fill, rich, statPhrases, tCombatStyle, tMisc, tPlace, tSkill } from "../core/text";
import { vampireSetText } from "../parts/set-bonus";
import { _wbChestOrder, ASHLYN_CHESTS } from "../world/chests";
import { wbConfirmEndAttempt } from "../world/end-attempt";
import { attempt, worldBossWeek, worldBossWeekEndsMs } from "../world/weekly-bosses";
import { wbSizeLines } from "./chest-lines.screen";
import { wbCacheChance, wbChestFor } from "./chest-rolls";
import { communityCard, lookUpWeek } from "./community.screen";
import { showWorldBossHelp } from "./help.screen";
import {
  attemptsLine,
  bestAttempt,
  bossCard,
  bossFact,
  bossTitle,
  type LiveAttempt,
  liveAttempt,
  pictureGroup,
  pictures,
  setFact,
  startButton,
  updateLiveAttempt,
  wbFmtLeft,
} from "./look.screen";
import { BOSS_TICK_MS } from "./record";
import { attemptsLeft } from "./shared-week";
import { spoilsCard } from "./spoils.screen";
import { startWorldBossAttempt } from "./world-attempt";
import { ashlyn, wbState, worldBossRecord, worldBossUnlocked, worldHunt } from "./world-boss";

const { color, pet, attemptsPerWeek, attemptTicks } = WORLD_BOSS;
/**
 * The last chest of the list represents the boss on the spoils and community cards. The fallback
 * keeps this a string should the list be empty.
 */
const CHEST = ASHLYN_CHESTS.at(-1) ?? "";

const hitRange = (): Markup => {
  // `ashlyn` builds a new opponent from the player's present stats at each call, so a running
  // fight isn't touched by asking.
  const { min, max } = getHitRangeVs(ashlyn());
  return bossFact(tMisc("Your hit range"), html`<b class="text-gold">${fmt(min)} - ${fmt(max)}</b>`);
};

// ---- the attempt under way, on the combat tab

const now = (): LiveAttempt => {
  // Chest and chance follow from the damage dealt so far, as if the attempt ended now, so both can
  // change with an exchange of blows.
  const { _wbTicksLeft: ticks, _wbAttemptDmg: dmg } = attempt;
  return {
    ticks,
    dmg: fmt(dmg),
    dmgLabel: tMisc("Your damage this attempt:"),
    chest: wbChestFor(dmg).name,
    chance: wbCacheChance(dmg),
  };
};

export const renderBossArena = (): Markup =>
  bossCard(
    WORLD_BOSS,
    liveAttempt(now()),
    hitRange(),
    html`<button class="btn wide bad" ${tap(wbConfirmEndAttempt)}>${tMisc("End Attempt")}</button>`,
  );

/** Shows an exchange of blows. */
export function _wbUpdateArenaDom(): void {
  // Both conditions matter: in another fight, or on another tab, there is no arena card of this
  // boss to update.
  if (fight.currentFight?._worldBoss && screen.currentTab === "combat") updateLiveAttempt(now());
}

// ---- the tab

function fightButton(left: number): Markup {
  // While the fight runs, the button only leads back to it, so a second attempt can't be begun
  // from here.
  if (fight.currentFight?._worldBoss)
    return html`<button class="btn boss-start" ${tap(switchTab, "combat")}>${tMisc("Return to the fight")}</button>`;
  const record = worldBossRecord();
  // Rounded to whole minutes: a length of 270 000 ms is 4.5 and would read 5. The label for
  // resuming gives the time through `fmtTime` instead.
  const minutes = `${Math.round((attemptTicks * BOSS_TICK_MS) / 60_000)}${tMisc("u_m")}`;
  return startButton(record, left, {
    start: startWorldBossAttempt,
    begin: _fill(tMisc("Fight Ashlyn ({0})"), minutes),
    resume: `${tMisc("Resume attempt")} (${fmtTime(record.aTicks * BOSS_TICK_MS)})`,
  });
}

/** Puts a word of a translated text in a colour, in whichever form the language has it there. */
function _hlStatWord(text: string, word: string, colour: string): string {
  // `statPhrases` is keyed by the translated form, with the English word as its value. Forms under
  // four letters are dropped, since they could turn up inside unrelated words.
  const forms = Object.entries(statPhrases() ?? {}).filter(([form, english]) => english === word && form.length >= 4);
  const lower = text.toLowerCase();
  // The longest form is tried first, or a short one would match inside a longer one and colour
  // only part of it. The English word itself serves a text without a translation.
  const found = [...forms.map(([form]) => form), word]
    .sort((a, b) => b.length - a.length)
    .find((form) => lower.includes(form.toLowerCase()));
  if (!found) return text;
  // In "+1% lifesteal" the word is found at 4 and ends at 13. The slices come from the text
  // itself, so its own capitals stay. Placeholders such as {0} stay as well, for `rich` to fill
  // later.
  const at = lower.indexOf(found.toLowerCase());
  const end = at + found.length;
  return text.slice(0, at) + boldIn(colour, text.slice(at, end)).text + text.slice(end);
}

const catalogue = (): Markup => html`
  <div class="card">
    <b>${tMisc("Spoils")}</b>
    ${pictures([...ASHLYN_CHESTS, pet])}
    ${wbSizeLines()}
    ${wbStyleGroups().map(({ style, gear }) => pictureGroup(tCombatStyle(style), gear))}
    <p class="text-dim">${rich(
      _hlStatWord(
        tMisc("3 pieces: +10% {0}, {1} or {2} to match your weapon, +1% lifesteal. Full set: +25%, +3%."),
        "Lifesteal",
        STAT_COLOR.lifesteal,
      ),
      html`${boldIn(STAT_COLOR.atk, tSkill("attack"))}/${boldIn(STAT_COLOR.str, tSkill("strength"))}`,
      boldIn(STAT_COLOR.rng, tSkill("ranged")),
      boldIn(STAT_COLOR.mag, tSkill("magic")),
    )}</p>
  </div>`;

function renderWorldBossTab(): Markup {
  if (!worldBossUnlocked())
    return html`<div class="card boss-locked">${tPlace("The trail to Ashlyn opens when the Drowned Ruins boss falls.")}</div>`;
  const record = worldBossRecord();
  // A record of an earlier week counts as none: every attempt is left, and best and damage are 0,
  // although the old numbers still stand in it.
  const fresh = record.week === worldBossWeek() ? record : null;
  const left = fresh ? attemptsLeft(worldHunt, fresh) : attemptsPerWeek;
  const best = fresh?.bestDmg ?? 0;
  return html`
    ${bossTitle(WORLD_BOSS)}
    ${bossCard(
      WORLD_BOSS,
      hitRange(),
      bestAttempt(best, wbChestFor(best).name, color),
      html`<p>${tPlace("One of the ancients who shaped the realm.")}</p>`,
      bossFact(tMisc("Resets in"), wbFmtLeft(worldBossWeekEndsMs())),
    )}
    <div class="card" style="--accent:${color}">
      ${bossFact(tMisc("Your damage this week:"), boldIn(color, fmt(fresh?.dmg ?? 0)))}
      ${attemptsLine(left, attemptsPerWeek, "How the hunt works", showWorldBossHelp)}
      ${setFact(color, tMisc("Ashlyn's set:"), vampireSetBonus().pieces, vampireSetText())}
      ${fightButton(left)}
    </div>
    ${spoilsCard(fresh, {
      colour: color,
      chest: CHEST,
      order: _wbChestOrder,
      pet,
      prize: "Castle Key",
      nothing: tMisc("Nothing yet. Open an Ashlyn's Chest and it shows here."),
    })}
    ${communityCard(worldHunt, color, CHEST)}
    ${catalogue()}`;
}

export const worldBossScreen: TabScreen = {
  draw: renderWorldBossTab,
  settle() {
    // Called for its effect on the record: it settles an attempt that went on while the player was
    // away, and turns the week.
    wbState();
    lookUpWeek(worldHunt);
  },
};
