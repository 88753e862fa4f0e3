/*
 * Builds the German language table by spreading fifteen section modules into one object and adding
 * the entries that are written inline. The sections hold keyed strings, while the inline arrow
 * functions build sentences around values the caller passes in, so German word order stays in this
 * table and not in the calling code. `Language` is imported as a type only, so it guides checking
 * and leaves nothing behind at run time. The functions keep no state, and their result depends
 * only on their arguments.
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
 * The spread is shallow and later keys win: if two modules export the same top-level key, the
 * later one replaces the whole section and does not merge its entries. `nav` and `ui` come after
 * the spreads, so they would replace sections of those names as well. `satisfies` checks the
 * object against `Language` and gives the arrow parameters their types, while `Partial` lets
 * top-level keys be absent. Code that uses this table must therefore be ready for a missing
 * section.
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
  nav: { Skills: "Skills", Combat: "Kampf", Items: "Inventar", Map: "Karte", Tools: "Extras", Account: "Konto" },
  ui: { "Fight {0}": "Kämpfen: {0}", "Fighting...": "Im Kampf...", "Max Level": "Max. Stufe" },
  // The place name goes in exactly as passed, without a lookup here, so a caller that wants a
  // German name has to translate it first. The same holds for the other name arguments below.
  backTo: (place) => `Zurück zu ${place}`,
  goTo: (place) => `Zu ${place}`,
  // German puts the verb last, so the slot leads: "Helm" gives "Helm ausrüsten". A fixed prefix
  // joined to the slot name could not produce this.
  equipSlot: (slot) => `${slot} ausrüsten`,
  // Remaining count first, total second: (2, 5) gives "2/5 Versuche übrig". The noun stays plural
  // for every count.
  attemptsLeft: (left, all) => `${left}/${all} Versuche übrig`,
  xpLabel: (skill) => `${skill} XP`,
  // The result contains a `<strong>` tag, so it has to be rendered as HTML; set as plain text, the
  // tag itself would be visible. `time` must arrive as a finished, readable duration.
  away: (time) => `Du warst <strong>${time}</strong> weg`,
  diedAfter: (time) => `Nach ${time} im Kampf gestorben`,
  ammoAfter: (time) => `Nach ${time} im Kampf ging die Munition aus`,
  // The plus sign marks a lower bound: 10 gives "Stufe 10+", meaning level 10 and up.
  zoneLevel: (level) => `Stufe ${level}+`,
  lockedByBoss: (zone) => `Besiege den Boss von ${zone}`,
  unlocked: (zone) => `${zone} freigeschaltet!`,
  timeToLevel: (level) => `Zeit bis Stufe ${level}`,
  goalHit: (level) => `Ziel erreicht! Stufe ${level}`,
  // The hyphen joins the skill to "Ziel" as a German compound, so "Angeln" and 20 give
  // "Angeln-Ziel erreicht! Stufe 20". Unlike `goalHit`, this text names the skill and so makes
  // sense away from that skill's own screen.
  goalNotice: (skill, level) => `${skill}-Ziel erreicht! Stufe ${level}`,
  // Numbers are inserted with their default string form, so 12500 and 30 give "12500 XP bis Stufe
  // 30". Any digit grouping has to be done before the call.
  xpTo: (xp, level) => `${xp} XP bis Stufe ${level}`,
  sessionOf: (skill) => `${skill} Sitzung`,
  signInTip: (provider) =>
    `Tipp: Melde dich später mit ${provider} an, um deinen Fortschritt geräteübergreifend zu sichern.`,
} satisfies Partial<Language>;
