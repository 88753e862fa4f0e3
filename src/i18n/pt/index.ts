/*
 * Assembles the Portuguese language pack by spreading the topic modules into one object and adding
 * the navigation labels, a few interface strings and the sentence builders. The modules hold fixed
 * text looked up by key, while the functions here take values and return finished sentences.
 * Merging happens once, when the module loads, and is one level deep. The interface module is
 * imported as screens because interface is a reserved word in module code and cannot name a
 * binding.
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

/**
 * Spreading copies whole sections, so if two modules exported the same section name, the later one
 * would replace the earlier one entirely instead of merging entries. The nav and ui sections come
 * after the spreads and would win in the same way. Partial lets a top-level section be absent
 * without a type error, so forgetting to spread a module is not reported here. The satisfies check
 * also gives the unannotated function parameters below their types from Language.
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
  nav: { Skills: "Perícias", Combat: "Combate", Items: "Itens", Map: "Mapa", Tools: "Extras", Account: "Conta" },
  ui: { "Fight {0}": "Lutar: {0}", "Fighting...": "Lutando...", "Max Level": "Nível máximo" },
  // Arguments are inserted exactly as received, here and in the functions below, so a name has to
  // be in Portuguese before it is passed in: backTo("Mapa") gives "Voltar a Mapa".
  backTo: (place) => `Voltar a ${place}`,
  goTo: (place) => `Ir para ${place}`,
  equipSlot: (slot) => `Equipar ${slot}`,
  // The remaining count comes first and the total second: attemptsLeft(2, 5) gives "2/5 tentativas
  // restantes". Swapping them would still compile if both are typed as numbers.
  attemptsLeft: (left, all) => `${left}/${all} tentativas restantes`,
  xpLabel: (skill) => `XP de ${skill}`,
  // The result contains <strong> markup, so it has to be rendered as HTML; set as plain text, the
  // tags would be visible to the player.
  away: (time) => `Você esteve fora por <strong>${time}</strong>`,
  // The time arrives as ready text, because no unit or formatting is added here: "5 min" gives
  // "Morreu após 5 min de combate".
  diedAfter: (time) => `Morreu após ${time} de combate`,
  ammoAfter: (time) => `Ficou sem munição após ${time} de combate`,
  // The plus sign marks a minimum, so zoneLevel(20) reads "Nív. 20+", meaning level 20 or higher.
  zoneLevel: (level) => `Nív. ${level}+`,
  lockedByBoss: (zone) => `Derrote o chefe de ${zone}`,
  unlocked: (zone) => `${zone} desbloqueado!`,
  timeToLevel: (level) => `Tempo até nív. ${level}`,
  goalHit: (level) => `Meta alcançada! Nív. ${level}`,
  // Unlike goalHit, this names the skill, so the message makes sense away from that skill's own
  // screen: ("Pesca", 30) gives "Meta de Pesca alcançada! Nív. 30".
  goalNotice: (skill, level) => `Meta de ${skill} alcançada! Nív. ${level}`,
  // The XP amount is printed as passed, with no digit grouping or rounding, so any formatting must
  // be done beforehand: xpTo(250, 12) gives "250 XP até nív. 12".
  xpTo: (xp, level) => `${xp} XP até nív. ${level}`,
  sessionOf: (skill) => `Sessão de ${skill}`,
  signInTip: (provider) => `Dica: entre com ${provider} depois para salvar seu progresso em todos os aparelhos.`,
} satisfies Partial<Language>;
