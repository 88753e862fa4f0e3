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
  nav: { Skills: "Zdolności", Combat: "Walka", Items: "Ekwipunek", Map: "Mapa", Tools: "Dodatki", Account: "Konto" },
  ui: { "Fight {0}": "Walcz: {0}", "Fighting...": "Walka...", "Max Level": "Maks. poziom" },
  backTo: (place) => `Powrót: ${place}`,
  goTo: (place) => `Przejdź: ${place}`,
  equipSlot: (slot) => `Załóż: ${slot}`,
  attemptsLeft: (left, all) => `Pozostało prób: ${left}/${all}`,
  xpLabel: (skill) => `${skill} XP`,
  away: (time) => `Nie było Cię przez <strong>${time}</strong>`,
  diedAfter: (time) => `Śmierć po ${time} walki`,
  ammoAfter: (time) => `Koniec amunicji po ${time} walki`,
  zoneLevel: (level) => `Poz. ${level}+`,
  lockedByBoss: (zone) => `Pokonaj bossa: ${zone}`,
  unlocked: (zone) => `${zone} odblokowane!`,
  timeToLevel: (level) => `Czas do poz. ${level}`,
  goalHit: (level) => `Cel osiągnięty! Poz. ${level}`,
  goalNotice: (skill, level) => `Cel ${skill} osiągnięty! Poz. ${level}`,
  xpTo: (xp, level) => `${xp} XP do poz. ${level}`,
  sessionOf: (skill) => `Sesja: ${skill}`,
  signInTip: (provider) =>
    `Wskazówka: zaloguj się przez ${provider} później, aby zapisać postępy na wszystkich urządzeniach.`,
} satisfies Partial<Language>;
