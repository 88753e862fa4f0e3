/*
 * Merges the Russian tables into one language record: the modules are spread side by side, then
 * `nav`, `ui` and the functions for texts with values in them are added. The spread is shallow, so
 * a later table replaces an earlier one of the same name as a whole, and two modules can't share
 * one table between them.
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
  nav: { Skills: "Навыки", Combat: "Бой", Items: "Предметы", Map: "Карта", Tools: "Справка", Account: "Аккаунт" },
  ui: { "Fight {0}": "В бой: {0}", "Fighting...": "Бой идёт...", "Max Level": "Макс. уровень" },
  // The colon lets the inserted name keep its basic form, where a running Russian phrase would
  // need a case ending.
  backTo: (place) => `Назад: ${place}`,
  goTo: (place) => `Перейти: ${place}`,
  equipSlot: (slot) => `Надеть: ${slot}`,
  // With 2 of 3 left this reads "Осталось попыток: 2/3"; the noun needn't agree with the number.
  attemptsLeft: (left, all) => `Осталось попыток: ${left}/${all}`,
  xpLabel: (skill) => `Опыт: ${skill}`,
  // The tag is part of the text, so the result has to be shown as markup. texts.test.ts skips
  // functions and won't notice a lost tag or value.
  away: (time) => `Вас не было <strong>${time}</strong>`,
  diedAfter: (time) => `Смерть после ${time} боя`,
  ammoAfter: (time) => `Боеприпасы кончились после ${time} боя`,
  zoneLevel: (level) => `Ур. ${level}+`,
  lockedByBoss: (zone) => `Победите босса: ${zone}`,
  unlocked: (zone) => `${zone} открыто!`,
  timeToLevel: (level) => `Время до ур. ${level}`,
  goalHit: (level) => `Цель достигнута! Ур. ${level}`,
  goalNotice: (skill, level) => `Цель ${skill} достигнута! Ур. ${level}`,
  xpTo: (xp, level) => `${xp} опыта до ур. ${level}`,
  sessionOf: (skill) => `Сессия: ${skill}`,
  signInTip: (provider) => `Совет: войдите через ${provider} позже, чтобы сохранять прогресс на всех устройствах.`,
} satisfies Partial<Language>;
