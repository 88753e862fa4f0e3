import { itemIcon } from "../art/item-icon";
import { getGatheringSpeed, swbSetBonus } from "../bonuses/multipliers";
import { CHEST_BANDS, SKILL_BOSS_SPOILS } from "../content/containers";
import { SKILL_BOSS, SKILL_BOSS_PASS_GOLD, type SkillBoss } from "../content/weekly-bosses";
import { events } from "../core/events";
import { fmt, fmtCount, hundredths } from "../core/format";
import { game } from "../core/game";
import { boldIn, html, type Markup } from "../core/markup";
import { screen, type TabScreen } from "../core/screen";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tGoTo, tLabel, tMisc, tMon, tPlace, tSkill } from "../core/text";
import { swbArmor, swbResourcePool } from "../items/container-rolls";
import { gatheringSetText } from "../parts/set-bonus";
import { goToTown } from "../town/view";
import { _swbChestOrder, SKILL_BOSS_CHESTS } from "../world/chests";
import { wbConfirmEndAttempt } from "../world/end-attempt";
import { attempt, skillBossFor, worldBossWeek, worldBossWeekEndsMs } from "../world/weekly-bosses";
import { swbBandLines } from "./chest-lines.screen";
import { swbChestFor } from "./chest-rolls";
import { communityCard, lookUpWeek } from "./community.screen";
import { showSkillBossHelp } from "./help.screen";
import {
  attemptsLine,
  bestAttempt,
  bossCard,
  bossFact,
  bossTitle,
  type LiveAttempt,
  liveAttempt,
  pictureGroup,
  setFact,
  startButton,
  updateLiveAttempt,
  wbFmtLeft,
} from "./look.screen";
import { _skillBossPassOfferHtml } from "./pass.screen";
import { attemptsLeft } from "./shared-week";
import { startSkillBossAttempt } from "./skill-attempt";
import { skillBossRecord, skillBossUnlocked, skillHunt, swbState, swbTickDamage } from "./skill-boss";
import { spoilsCard } from "./spoils.screen";

const { attemptsPerWeek, attemptTicks } = SKILL_BOSS;

// ---- the attempt under way

function now(boss: SkillBoss): LiveAttempt {
  const { _swbTicksLeft: ticks, _swbAttemptDmg: dmg } = attempt;
  const { name: chest, chance } = swbChestFor(boss, dmg);
  const dmgLabel = `${tMisc("Attempt")} ${attempt._swbAttemptNum}/${attemptsPerWeek}`;
  const share = (ticks / attemptTicks) * 100;
  return { ticks, share, dmg: _fill(tMisc("{0} dmg"), fmt(dmg)), dmgLabel, chest, chance };
}

/** Answers `events.gathererStruck`. */
export function showGatheringBlow(dmg: number): void {
  if (screen.currentTab !== "skillboss") return;
  const boss = skillBossFor(attempt._swbAttemptWeek);
  updateLiveAttempt(now(boss));
  show(document.getElementById("week-dmg"), html`${fmt(skillBossRecord().dmg)}`);
  events.damageShown.emit(dmg, "dealt");
}

// ---- the tab

const toolLine = ({ skill }: SkillBoss): Markup => {
  const tool = game.tools[skill];
  const perTick = _fill(tMisc("{0} per tick"), _fill(tMisc("{0} dmg"), fmtCount(swbTickDamage(skill))));
  return bossFact(
    tool && html`<span class="boss-tool">${itemIcon(tool, 20)}${getItemDisplay(tool)}</span>`,
    html`<b class="text-gold">${perTick}</b>`,
  );
};

/** What the names of a set's pieces have in common in the player's language: "Sapling", "de Brote". */
function setWord(armor: readonly string[]): string {
  const [first = "", ...others] = armor.map(getItemDisplay);
  for (let length = first.length; length > 0; length--)
    for (const part of [first.slice(0, length), first.slice(-length)])
      if (others.every((name) => name.startsWith(part) || name.endsWith(part))) return part.replace(/-$/, "").trim();
  return "";
}

/** The last resources of the largest chests stand for all. */
const SHOWN_RESOURCES = 3;

function catalogue(boss: SkillBoss): Markup {
  const chests = SKILL_BOSS_CHESTS[boss.id];
  const { table, staple, extras } = SKILL_BOSS_SPOILS[boss.id];
  const resources = [
    ...table.map(({ item }) => item),
    staple,
    ...swbResourcePool(boss, CHEST_BANDS[2]).slice(-SHOWN_RESOURCES),
    ...extras.map(({ item }) => item),
  ];
  return html`
    <div class="card">
      <b>${tMisc("Spoils")}</b>
      ${pictureGroup(tMisc("Chests"), chests)}
      ${swbBandLines(boss)}
      ${pictureGroup(tMisc("Tools"), boss.tools)}
      ${chests.map((chest, size) => {
        const armor = swbArmor(boss, size);
        return pictureGroup(`${_fill(tMisc("{0} set"), setWord(armor))} · ${getItemDisplay(chest)}`, armor);
      })}
      ${pictureGroup(tMisc("Pet"), [boss.pet])}
      ${pictureGroup(tMisc("Resources"), resources)}
    </div>`;
}

function renderSkillBossTab(): Markup {
  if (!skillBossUnlocked())
    return html`
      <div class="card boss-locked">
        <p>${tPlace("The gathering bosses stir once the Darkwood Forest boss falls.")}</p>
        ${_skillBossPassOfferHtml(false)}
        ${game.gold < SKILL_BOSS_PASS_GOLD && html`<button class="btn shop-way" ${tap(goToTown, "supplies")}>${tGoTo(tPlace("Supply Shop"))}</button>`}
      </div>`;
  const record = skillBossRecord();
  const week = worldBossWeek();
  const boss = skillBossFor(week);
  const { color, skill } = boss;
  const fresh = record.week === week ? record : null;
  const left = fresh ? attemptsLeft(skillHunt, fresh) : attemptsPerWeek;
  const best = fresh?.bestDmg ?? 0;
  const next = skillBossFor(week + 1);
  const chest = SKILL_BOSS_CHESTS[boss.id][1] ?? "";
  return html`
    ${bossTitle(boss)}
    ${bossCard(
      boss,
      attempt._swbActive ? liveAttempt(now(boss)) : bestAttempt(best, swbChestFor(boss, best).name, color),
      toolLine(boss),
      bossFact(tMisc("Resets in"), wbFmtLeft(worldBossWeekEndsMs())),
      bossFact(tMisc("Next week"), boldIn(next.color, tMon(next.name))),
      attempt._swbActive &&
        html`<button class="btn wide bad" ${tap(wbConfirmEndAttempt)}>${tMisc("End Attempt")}</button>`,
    )}
    <div class="card" style="--accent:${color}">
      ${bossFact(tMisc("Your damage this week:"), html`<b style="color:${color}" id="week-dmg">${fmt(fresh?.dmg ?? 0)}</b>`)}
      ${attemptsLine(left, attemptsPerWeek, tMisc("How it works"), showSkillBossHelp)}
      ${bossFact(tLabel(_fill(tMisc("Your {0} speed"), tSkill(skill))), html`<b>${hundredths(getGatheringSpeed(skill)).toFixed(2)}x</b>`)}
      ${setFact(color, _fill(tMisc("{0} set:"), tMon(boss.name)), swbSetBonus(boss.skill).pieces, gatheringSetText(boss.skill))}
      ${
        !attempt._swbActive &&
        startButton(record, left, {
          start: startSkillBossAttempt,
          begin: tMisc("Begin attempt"),
          resume: tMisc("Resume attempt"),
        })
      }
    </div>
    ${spoilsCard(fresh, {
      colour: color,
      chest,
      order: _swbChestOrder,
      nothing: _fill(tMisc("Nothing yet. Open a {0} and it shows here."), getItemDisplay(chest)),
    })}
    ${communityCard(skillHunt, color, chest)}
    ${catalogue(boss)}`;
}

export const skillBossScreen: TabScreen = {
  draw: renderSkillBossTab,
  settle() {
    swbState();
    lookUpWeek(skillHunt);
  },
};
