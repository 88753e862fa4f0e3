import type { Language } from "../../core/text";

export default {
  nav: { Skills: "Skills", Combat: "Kampf", Items: "Inventar", Map: "Karte", Tools: "Extras", Account: "Konto" },
  ui: { Fight: "Kämpfen", "Fighting...": "Im Kampf...", "Max Level": "Max. Stufe" },
  backTo: (place) => `Zurück zu ${place}`,
  goTo: (place) => `Zu ${place}`,
  equipSlot: (slot) => `${slot} ausrüsten`,
  attemptsLeft: (left, all) => `${left}/${all} Versuche übrig`,
  xpLabel: (skill) => `${skill} XP`,
  away: (time) => `Du warst <strong>${time}</strong> weg`,
  diedAfter: (time) => `Nach ${time} im Kampf gestorben`,
  ammoAfter: (time) => `Nach ${time} im Kampf ging die Munition aus`,
  zoneLevel: (level) => `Stufe ${level}+`,
  lockedByBoss: (zone) => `Besiege den Boss von ${zone}`,
  unlocked: (zone) => `${zone} freigeschaltet!`,
  timeToLevel: (level) => `Zeit bis Stufe ${level}`,
  goalHit: (level) => `Ziel erreicht! Stufe ${level}`,
  goalNotice: (skill, level) => `${skill}-Ziel erreicht! Stufe ${level}`,
  xpTo: (xp, level) => `${xp} XP bis Stufe ${level}`,
  sessionOf: (skill) => `${skill} Sitzung`,
  signInTip: (provider) =>
    `Tipp: Melde dich später mit ${provider} an, um deinen Fortschritt geräteübergreifend zu sichern.`,
} satisfies Partial<Language>;
