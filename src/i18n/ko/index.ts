/*
 * Assembles the Korean language object from its section modules and adds the short labels and
 * sentence builders that need arguments. The modules contribute whole sections by spreading, while
 * the functions put names, times and levels into Korean word order. Where a particle depends on
 * the sound of the word before it, the particle helper picks it.
 */
import type { Language } from "../../core/text";
import blessings from "./blessings";
import bonuses from "./bonuses";
import screens from "./interface";
import items from "./items";
import lore from "./lore";
import monsters from "./monsters";
import names from "./names";
import notices from "./notices";
import { _koRo } from "./particle";
import pets from "./pets";
import places from "./places";
import quests from "./quests";
import reports from "./reports";
import stats from "./stats";
import tutorial from "./tutorial";
import weather from "./weather";

/**
 * Spreading is shallow: if two modules had the same section, the later one would replace it whole,
 * not merge with it.
 */
export default {
  ...blessings,
  ...bonuses,
  ...screens,
  ...items,
  ...lore,
  ...monsters,
  ...names,
  ...notices,
  ...pets,
  ...places,
  ...quests,
  ...reports,
  ...stats,
  ...tutorial,
  ...weather,
  nav: { Skills: "스킬", Combat: "전투", Items: "아이템", Map: "지도", Tools: "도구", Account: "계정" },
  ui: { "Fight {0}": "싸우기: {0}", "Fighting...": "전투 중...", "Max Level": "최대 레벨" },
  // The particle depends on the last syllable of place. For 지도 the offset is 1988, and 1988 % 28
  // is 0, so it becomes 지도로; for 계정 7189 % 28 is 21, giving 계정으로.
  backTo: (place) => `${place}${_koRo(place)} 돌아가기`,
  goTo: (place) => `${place}${_koRo(place)} 이동`,
  equipSlot: (slot) => `${slot} 장착`,
  attemptsLeft: (left, all) => `${left}/${all}회 남음`,
  xpLabel: (skill) => `${skill} XP`,
  away: (time) => `<strong>${time}</strong> 동안 자리를 비웠습니다`,
  diedAfter: (time) => `전투 ${time} 만에 사망`,
  ammoAfter: (time) => `전투 ${time} 만에 탄약 소진`,
  zoneLevel: (level) => `Lv. ${level}+`,
  lockedByBoss: (zone) => `${zone} 보스 처치 필요`,
  unlocked: (zone) => `${zone} 해금!`,
  timeToLevel: (level) => `Lv. ${level}까지`,
  goalHit: (level) => `목표 달성! Lv. ${level}`,
  goalNotice: (skill, level) => `${skill} 목표 달성! Lv. ${level}`,
  // The sentence names the level first, the reverse of the parameter order.
  xpTo: (xp, level) => `Lv. ${level}까지 ${xp} XP`,
  sessionOf: (skill) => `${skill} 세션`,
  // 으로 can be fixed here because it follows the constant word 계정, whatever the provider is called.
  signInTip: (provider) => `팁: 나중에 ${provider} 계정으로 로그인하면 여러 기기에서 진행 상황이 저장됩니다.`,
} satisfies Partial<Language>;
