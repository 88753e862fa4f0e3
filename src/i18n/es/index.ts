/*
 * Assembles the Spanish language table from fifteen topic modules plus a few entries written here.
 * The modules' top-level groups are spread into one object first, then short label maps and
 * sentence-building functions are added on top. Text that never varies is stored under its English
 * wording, while text with a value in the middle is a function, so Spanish word order can differ
 * from English. No state is held: the object is built once when the module loads, and the
 * functions depend only on their arguments.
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
 * Spreading is shallow and the last writer wins. If two modules export the same top-level group,
 * the later one replaces the earlier group whole instead of merging their entries, so the spread
 * order matters as soon as a group name is shared. The nav and ui literals come after the spreads
 * and therefore win over any spread group of those names. The {0} in the ui key "Fight {0}" is
 * repeated in its Spanish value, because dropping it would leave no place for the name.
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
  nav: { Skills: "Destrezas", Combat: "Combate", Items: "Objetos", Map: "Mapa", Tools: "Extras", Account: "Cuenta" },
  ui: { "Fight {0}": "Luchar: {0}", "Fighting...": "Luchando...", "Max Level": "Nivel máx." },
  // These functions insert their arguments exactly as received and translate nothing themselves.
  // The caller has to pass wording that is already Spanish: backTo("Mapa") gives "Volver a Mapa",
  // while the English key "Map" would give "Volver a Map".
  backTo: (place) => `Volver a ${place}`,
  goTo: (place) => `Ir a ${place}`,
  equipSlot: (slot) => `Equipar ${slot}`,
  // The remaining count comes first and the total second, so attemptsLeft(2, 5) gives "2/5
  // intentos restantes". Swapping the arguments would still compile if both share a type, but
  // would read as five of two.
  attemptsLeft: (left, all) => `${left}/${all} intentos restantes`,
  xpLabel: (skill) => `XP de ${skill}`,
  // The result holds markup, so it has to be rendered as HTML for the duration to appear in bold.
  // Shown as plain text, the strong tags would be visible to the player.
  away: (time) => `Estuviste ausente durante <strong>${time}</strong>`,
  // The duration must arrive already formatted with its units, because the template adds none:
  // diedAfter("5 min") gives "Muerto tras 5 min de combate", but a bare 5 would give "Muerto tras
  // 5 de combate".
  diedAfter: (time) => `Muerto tras ${time} de combate`,
  ammoAfter: (time) => `Se acabó la munición tras ${time} de combate`,
  // The trailing plus marks the level as a lower bound, so zoneLevel(20) reads "Niv. 20+", meaning
  // level 20 and above.
  zoneLevel: (level) => `Niv. ${level}+`,
  // Phrased as an instruction to the player, unlike unlocked below, which announces a result. The
  // two are not interchangeable even though both take just a zone name.
  lockedByBoss: (zone) => `Derrota al jefe de ${zone}`,
  unlocked: (zone) => `¡${zone} desbloqueado!`,
  timeToLevel: (level) => `Tiempo hasta niv. ${level}`,
  // Leaves the skill unnamed, so it only makes sense where the surroundings already show which
  // skill is meant. goalNotice carries the skill name for places without that context:
  // goalNotice("Pesca", 50) gives "¡Meta de Pesca alcanzada! Niv. 50".
  goalHit: (level) => `¡Meta alcanzada! Niv. ${level}`,
  goalNotice: (skill, level) => `¡Meta de ${skill} alcanzada! Niv. ${level}`,
  // The amount comes before the target level: xpTo(1200, 31) gives "1200 XP hasta niv. 31". Plain
  // interpolation adds no thousands separator, so any digit grouping has to be applied before the
  // call. The first argument is the XP still missing, as "hasta" (until) implies, and not the
  // total earned.
  xpTo: (xp, level) => `${xp} XP hasta niv. ${level}`,
  sessionOf: (skill) => `Sesión de ${skill}`,
  // The provider's name is shown as passed. The tip is a single plain sentence without tags,
  // unlike the away text above.
  signInTip: (provider) =>
    `Consejo: inicia sesión con ${provider} más tarde para guardar tu progreso en todos tus dispositivos.`,
} satisfies Partial<Language>;
