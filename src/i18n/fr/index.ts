/*
 * Builds the French language table by merging fifteen topic modules and then adding navigation
 * labels, a few interface texts and the functions for sentences that contain a value. Fixed texts
 * are looked up by their English wording, whereas the functions place their arguments where French
 * grammar wants them. The player is addressed with the formal "vous" throughout the sentences
 * here. Everything is created once at load and nothing is changed afterwards by this code.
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
 * Each spread copies only top-level groups, so a group exported by two modules is not combined:
 * the later module's version is kept and the other's entries vanish. The satisfies check compares
 * the result with Partial<Language>, which lets whole top-level entries be absent but still
 * requires those present to have the right shape. It also gives the arrow functions their
 * parameter types, which is why none are annotated. The module for interface texts is imported as
 * screens because interface is a reserved word in module code and cannot name a binding.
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
  nav: { Skills: "Talents", Combat: "Combat", Items: "Objets", Map: "Carte", Tools: "Outils", Account: "Compte" },
  ui: { "Fight {0}": "Combattre : {0}", "Fighting...": "En combat...", "Max Level": "Niveau max" },
  // The preposition is fixed as "à" and is never contracted, so names should be passed without an
  // article: backTo("Carte") gives "Retour à Carte", while "le ..." would produce the
  // ungrammatical "à le".
  backTo: (place) => `Retour à ${place}`,
  goTo: (place) => `Aller à ${place}`,
  // The colon separates the verb from the slot name, so no article or gender agreement is needed
  // whatever the slot is. The space before the colon is normal French typography, as is the one
  // before the exclamation marks further down.
  equipSlot: (slot) => `Équiper : ${slot}`,
  // Remaining attempts come before the total, and the noun stays plural for every count:
  // attemptsLeft(1, 3) gives "1/3 tentatives restantes".
  attemptsLeft: (left, all) => `${left}/${all} tentatives restantes`,
  // The skill follows "XP" directly, with no "de", which avoids choosing between "de" and "d'"
  // before a vowel: xpLabel("Attaque") gives "XP Attaque". sessionOf uses the same pattern.
  xpLabel: (skill) => `XP ${skill}`,
  // Contains strong tags, so the caller has to output it as HTML; in a plain-text context the tags
  // themselves would be printed.
  away: (time) => `Vous étiez absent pendant <strong>${time}</strong>`,
  diedAfter: (time) => `Mort après ${time} de combat`,
  // "Plus de munitions" means that the ammunition has run out, not that there is more of it. The
  // duration is expected with its units already included, as in diedAfter.
  ammoAfter: (time) => `Plus de munitions après ${time} de combat`,
  zoneLevel: (level) => `Niv. ${level}+`,
  // The infinitive states a requirement that is still open, whereas unlocked reports that the zone
  // has become available.
  lockedByBoss: (zone) => `Vaincre le boss de ${zone}`,
  unlocked: (zone) => `${zone} débloqué !`,
  // "jusqu'au" is already contracted for the masculine "niveau" behind the abbreviation, so only
  // the bare level belongs in the argument: timeToLevel(10) gives "Temps jusqu'au niv. 10".
  timeToLevel: (level) => `Temps jusqu'au niv. ${level}`,
  // Names no skill, so it fits only where the skill is already clear. goalNotice adds it:
  // goalNotice("Pêche", 50) gives "Objectif Pêche atteint ! Niv. 50".
  goalHit: (level) => `Objectif atteint ! Niv. ${level}`,
  goalNotice: (skill, level) => `Objectif ${skill} atteint ! Niv. ${level}`,
  // Takes the missing XP first and the target level second, so xpTo(1200, 31) gives "1200 XP
  // jusqu'au niv. 31". The number is inserted without grouping, so separators must be added by the
  // caller.
  xpTo: (xp, level) => `${xp} XP jusqu'au niv. ${level}`,
  sessionOf: (skill) => `Session ${skill}`,
  // The provider name is inserted unchanged in the middle of the sentence, so it should be a
  // display name and not an internal identifier.
  signInTip: (provider) =>
    `Astuce : connectez-vous avec ${provider} plus tard pour sauvegarder votre progression sur tous vos appareils.`,
} satisfies Partial<Language>;
