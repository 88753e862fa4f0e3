/*
 * Assembles the Indonesian language pack by merging one module per subject into a single object,
 * then adding navigation labels, a few interface strings and sentence-building functions. Fixed
 * text is looked up by key, while the functions take values and return a finished sentence, which
 * leaves word order to the language. The interface module is imported as screens because
 * "interface" is a reserved word in module code and cannot name a binding.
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
 * Spreading is shallow and later entries win. If two modules both exported a section called
 * quests, the later one would replace the earlier section whole instead of merging their keys. For
 * the same reason nav and ui, written after the spreads, would override sections of those names
 * coming from a module. Partial lets sections be left out, and satisfies still checks those
 * present and gives the untyped function parameters below their types.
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
  nav: { Skills: "Skill", Combat: "Tempur", Items: "Item", Map: "Peta", Tools: "Alat", Account: "Akun" },
  ui: { "Fight {0}": "Bertarung lawan {0}", "Fighting...": "Bertarung...", "Max Level": "Level Maks" },
  // These functions insert their arguments exactly as given, so place, skill and zone names must
  // already be in the wording the player should see.
  backTo: (place) => `Kembali ke ${place}`,
  goTo: (place) => `Ke ${place}`,
  equipSlot: (slot) => `Pakai ${slot}`,
  // Remaining attempts come first, then the total: 2 and 5 give "2/5 percobaan tersisa".
  attemptsLeft: (left, all) => `${left}/${all} percobaan tersisa`,
  xpLabel: (skill) => `XP ${skill}`,
  // The result contains a strong tag, so it has to be rendered as markup; shown as plain text, the
  // tags would be visible. The time must arrive already formatted, as no unit is added here.
  away: (time) => `Kamu pergi selama <strong>${time}</strong>`,
  diedAfter: (time) => `Tewas setelah ${time} bertarung`,
  ammoAfter: (time) => `Kehabisan amunisi setelah ${time} bertarung`,
  zoneLevel: (level) => `Lv. ${level}+`,
  // Takes the zone, not the boss's name: the sentence tells the player to defeat the boss of that
  // zone.
  lockedByBoss: (zone) => `Kalahkan bos ${zone}`,
  unlocked: (zone) => `${zone} terbuka!`,
  timeToLevel: (level) => `Waktu ke Lv. ${level}`,
  goalHit: (level) => `Target tercapai! Lv. ${level}`,
  // Unlike goalHit, this wording names the skill, so it makes sense away from that skill's own
  // display. Swapping the arguments would put the level where the skill belongs.
  goalNotice: (skill, level) => `Target ${skill} tercapai! Lv. ${level}`,
  // The XP amount comes first and the target level second: 250 and 12 give "250 XP ke Lv. 12".
  xpTo: (xp, level) => `${xp} XP ke Lv. ${level}`,
  sessionOf: (skill) => `Sesi ${skill}`,
  signInTip: (provider) => `Tips: masuk dengan ${provider} nanti untuk menyimpan progres di semua perangkat.`,
} satisfies Partial<Language>;
