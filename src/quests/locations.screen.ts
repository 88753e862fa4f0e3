/*
 * Builds the cards for the town, the forge and the two weekly bosses, which stand above the zones
 * on the map. They all go through `place`, and what differs is the text, the colour and the tab
 * that a tap opens. A boss card first asks whether its boss is unlocked: if not, it explains the
 * condition and gets no call, otherwise it shows the attempts left and a way in.
 */
import type { Hunt } from "../bosses/hunt";
import { wbFmtLeft } from "../bosses/look.screen";
import { _skillBossPassOfferHtml } from "../bosses/pass.screen";
import { attemptsLeft } from "../bosses/shared-week";
import { skillBossUnlocked, skillHunt } from "../bosses/skill-boss";
import { worldBossUnlocked, worldHunt } from "../bosses/world-boss";
import { SKILL_BOSS_PASS_GOLD, WORLD_BOSS } from "../content/weekly-bosses";
import { game } from "../core/game";
import { type Hole, html, type Markup } from "../core/markup";
import { switchTab } from "../core/screen";
import { tap } from "../core/taps";
import { tAttLeft, tMisc, tMon, tPlace, tSkill } from "../core/text";
import { skillBossFor, worldBossWeek, worldBossWeekEndsMs } from "../world/weekly-bosses";
import { lockedLine, place, placeButton } from "./place.screen";

/**
 * The same switch hangs on the whole card and on its button, so a tap on either leads to the town.
 */
const townCard = (): Markup =>
  place({
    picture: "vael",
    title: "Vael",
    label: tPlace("City of Seekers"),
    colour: "#fbbf24",
    call: tap(switchTab, "vael"),
    lines: [tPlace("Where adventurers go to find work, gear, and trouble")],
    button: placeButton(tPlace("Enter City"), tap(switchTab, "vael")),
  });

const forgeCard = (): Markup =>
  place({
    picture: "forge",
    title: tPlace("The Forge"),
    label: tPlace("Fuse & Upgrade"),
    colour: "#f97316",
    call: tap(switchTab, "forge"),
    lines: [tPlace("Even a crude blade can become a masterwork, given enough fire.")],
    button: placeButton(tPlace("Travel Here"), tap(switchTab, "forge")),
  });

// ---- the weekly bosses

interface Boss {
  /**
   * Passed through `tMon` before it is shown.
   */
  name: string;
  /**
   * Colours the title while the boss is open; a locked one gets grey instead.
   */
  color: string;
  img: string;
}

/** How often the boss can still be fought this week. A record of an earlier week counts for nothing. */
function attemptsLine(hunt: Hunt): string {
  // The number of attempts in a week, which is also what is left when the record is from another
  // week.
  const { attempts } = hunt.family;
  const record = hunt.read();
  // The stored record is compared here, not reset. With 5 attempts a week, a record of last week
  // with 5 used still reads 5 of 5.
  const left = record.week === worldBossWeek() ? attemptsLeft(hunt, record) : attempts;
  return `${tAttLeft(left, attempts)} · ${tMisc("Resets in")} ${wbFmtLeft(worldBossWeekEndsMs())}`;
}

const titleOf = ({ name, color, img }: Boss, open: boolean): Hole =>
  html`<span style="color:${open ? color : "#a0a0ac"}">${tMon(name)}</span><img class="place-boss" src="${img}" alt="" width="56" height="56">`;

function worldBossCard(): Markup {
  const open = worldBossUnlocked();
  // What the locked and the open card have in common; each branch below adds its own look, lines
  // and call.
  const card = {
    picture: "worldboss",
    title: titleOf(WORLD_BOSS, open),
    label: tPlace("World Boss"),
    colour: WORLD_BOSS.color,
  };
  if (!open)
    return place({ ...card, look: "locked", lines: [lockedLine(tPlace("Defeat the Drowned Ruins boss to unlock"))] });
  return place({
    ...card,
    call: tap(switchTab, "worldboss"),
    lines: [attemptsLine(worldHunt)],
    button: placeButton(tPlace("Enter"), tap(switchTab, "worldboss")),
  });
}

/** Where each of them lives. */
const HOMES = { skill_boss_treant: "skillboss", skill_boss_kraken: "abyssal", skill_boss_golem: "frostlands" } as const;

function skillBossCard(): Markup {
  // Read once, so that picture, name, colour and skill on the card belong to the same boss.
  const boss = skillBossFor();
  const open = skillBossUnlocked();
  const card = { picture: HOMES[boss.id], title: titleOf(boss, open), colour: boss.color };
  // A locked boss can still be reached by buying a pass, so the card carries that offer. It looks
  // locked just while the gold is below the price of the pass; with enough gold the look stays
  // undefined.
  if (!open)
    return place({
      ...card,
      label: tPlace("World Boss"),
      look: game.gold < SKILL_BOSS_PASS_GOLD ? "locked" : undefined,
      lines: [lockedLine(tPlace("Defeat the Darkwood Forest boss to unlock")), _skillBossPassOfferHtml(true)],
    });
  return place({
    ...card,
    label: `${tPlace("World Boss")} · ${tSkill(boss.skill)}`,
    call: tap(switchTab, "skillboss"),
    lines: [attemptsLine(skillHunt)],
    button: placeButton(tPlace("Enter"), tap(switchTab, "skillboss")),
  });
}

/** The town, the forge and the weekly bosses. */
export const locations = (): Markup => html`${townCard()}${forgeCard()}${worldBossCard()}${skillBossCard()}`;
