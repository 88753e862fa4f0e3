/*
 * Assembles the Italian language object from its topic modules and adds the navigation labels, a
 * few interface strings and the sentences that need values filled in. Each imported module
 * contributes its top-level sections through a spread, and the entries written here come after
 * them. Fixed texts are stored as strings, while sentences with variable parts are small functions
 * that return the finished text. The functions keep no state and insert their arguments exactly as
 * given, so they translate nothing themselves.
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
 * Spreading is shallow and later entries win: if two modules define the same top-level section,
 * the later one replaces it whole instead of merging the keys. The nav and ui sections below would
 * likewise replace a section of the same name from a module. In "Fight {0}" the {0} marker is kept
 * in the Italian value, where it can stand at a different position than in English. The closing
 * satisfies check also gives the arrow function parameters their types, which is why they carry no
 * annotations, and Partial lets top-level sections be absent without a compile error.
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
  nav: { Skills: "Abilità", Combat: "Combatti", Items: "Oggetti", Map: "Mappa", Tools: "Utilità", Account: "Account" },
  ui: { "Fight {0}": "Combatti: {0}", "Fighting...": "In combattimento...", "Max Level": "Livello Massimo" },
  // The place is inserted unchanged, so an English name gives a mixed sentence: "Darkwood Forest"
  // becomes "Torna a Darkwood Forest". The fixed preposition "a" does not adapt to the name that
  // follows.
  backTo: (place) => `Torna a ${place}`,
  goTo: (place) => `Vai a ${place}`,
  equipSlot: (slot) => `Equipaggia ${slot}`,
  // The remaining count comes first and the total second: 2 and 5 give "2/5 tentativi rimasti".
  // Swapping the arguments still compiles if both have the same type, but reverses the meaning.
  attemptsLeft: (left, all) => `${left}/${all} tentativi rimasti`,
  // Italian puts the skill after XP, the reverse of the English order, which a function can
  // express without the caller knowing about it.
  xpLabel: (skill) => `XP ${skill}`,
  // The strong tags belong to the returned string, so the time appears bold only where the result
  // is rendered as HTML; as plain text the tags would be visible.
  away: (time) => `Sei stato via per <strong>${time}</strong>`,
  // Expects a duration that is already formatted as text, such as "5 min", which gives "Morto dopo
  // 5 min di combattimento". The ammunition message below works the same way.
  diedAfter: (time) => `Morto dopo ${time} di combattimento`,
  ammoAfter: (time) => `Munizioni esaurite dopo ${time} di combattimento`,
  // The plus sign marks a minimum: level 20 gives "Liv. 20+", meaning level 20 or higher.
  zoneLevel: (level) => `Liv. ${level}+`,
  lockedByBoss: (zone) => `Sconfiggi il boss di ${zone}`,
  unlocked: (zone) => `${zone} sbloccato!`,
  timeToLevel: (level) => `Tempo al liv. ${level}`,
  // Names only the level; the next entry also names the skill, for places where the text has to
  // make sense without its context.
  goalHit: (level) => `Obiettivo raggiunto! Liv. ${level}`,
  goalNotice: (skill, level) => `Obiettivo ${skill} raggiunto! Liv. ${level}`,
  // The amount of XP comes first, then the level it leads to: 350 and 12 give "350 XP al liv. 12".
  // No number formatting happens here, so thousands separators must already be in the argument.
  xpTo: (xp, level) => `${xp} XP al liv. ${level}`,
  sessionOf: (skill) => `Sessione ${skill}`,
  // The provider name is inserted in the middle of the sentence, so it should be a bare name
  // without an article or punctuation.
  signInTip: (provider) =>
    `Consiglio: accedi con ${provider} più tardi per salvare i progressi su tutti i dispositivi.`,
} satisfies Partial<Language>;
