/*
 * Merges the Chinese tables into one language record, with `nav`, `ui` and the functions for texts
 * with values added after the spread modules. `satisfies` checks each entry against `Language` and
 * gives the arrow functions their parameter types, while `Partial` lets entries be absent.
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
import pets from "./pets";
import places from "./places";
import quests from "./quests";
import reports from "./reports";
import stats from "./stats";
import tutorial from "./tutorial";
import weather from "./weather";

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
  nav: { Skills: "技能", Combat: "战斗", Items: "物品", Map: "地图", Tools: "工具", Account: "账号" },
  ui: { "Fight {0}": "开战：{0}", "Fighting...": "战斗中...", "Max Level": "满级" },
  // Chinese names don't change their form, so the place can follow the verb directly, without a
  // colon.
  backTo: (place) => `返回${place}`,
  goTo: (place) => `前往${place}`,
  equipSlot: (slot) => `装备${slot}`,
  attemptsLeft: (left, all) => `剩余次数 ${left}/${all}`,
  xpLabel: (skill) => `${skill} XP`,
  // Holds a tag like its Russian counterpart, so it too has to be shown as markup.
  away: (time) => `你离开了 <strong>${time}</strong>`,
  diedAfter: (time) => `战斗 ${time} 后阵亡`,
  ammoAfter: (time) => `战斗 ${time} 后弹药耗尽`,
  zoneLevel: (level) => `${level}级+`,
  lockedByBoss: (zone) => `击败${zone}的首领`,
  unlocked: (zone) => `${zone} 已解锁！`,
  timeToLevel: (level) => `距 ${level} 级`,
  goalHit: (level) => `目标达成！${level} 级`,
  goalNotice: (skill, level) => `${skill} 目标达成！${level} 级`,
  // The level comes before the XP here, the reverse of the parameters: 500 XP to level 10 reads "距
  // 10 级 500 XP".
  xpTo: (xp, level) => `距 ${level} 级 ${xp} XP`,
  sessionOf: (skill) => `${skill}会话`,
  signInTip: (provider) => `提示：稍后用 ${provider} 登录，就能在所有设备上保存进度。`,
} satisfies Partial<Language>;
