/*
 * Translates short messages about saving, pets, gear, trading and goals, using the full English
 * sentence as the key. Numbered slots such as {0} and {1} stand for values, and nothing in this
 * table fills them in. Each German text uses the same slot numbers as its key but may place them
 * elsewhere in the sentence, so the values can be supplied in one order for both languages.
 */
import type { Language } from "../../core/text";

/**
 * A key must match the English text character for character, including "×" in the buying and
 * selling lines against a plain "x" in "Need {0}x {1} to claim". If the English wording changes
 * without the key, the lookup misses. Slots follow their number, not their position: with 40 and
 * "Angeln", "Need level {0} {1} to claim" becomes "Zum Abholen Angeln Stufe 40 nötig". The
 * trailing spaces in "Cloud save failed: " and "Purchased {0}! " leave room for text that follows,
 * so keep them in key and value. In "Equipped {0}{1}" the slots touch, so {1} has to bring its own
 * leading space.
 */
export default {
  notices: {
    "WARNING: Auto-sync was disabled because your local save had more XP than cloud. Saving now will OVERWRITE your cloud save. Are you sure you want to continue?":
      "WARNUNG: Die automatische Cloud-Synchronisierung wurde deaktiviert, weil dein lokaler Spielstand mehr XP hatte als die Cloud. Wenn du jetzt speicherst, wird dein Cloud-Spielstand ÜBERSCHRIEBEN. Willst du wirklich fortfahren?",
    "Cloud save failed: ": "Cloud-Speichern fehlgeschlagen: ",
    "Not enough Chocolate Bars": "Nicht genug Chocolate Bars",
    "1 minute": "1 Minute",
    "Notification permission needed. Enable in phone Settings → Apps → Quillfen.":
      "Benachrichtigungen erlauben. Einstellungen → Apps → Quillfen.",
    "Tutorial complete. Have fun in Quillfen!": "Tutorial abgeschlossen. Viel Spaß in Quillfen!",
    "No {0} this time. The roll was {1}%": "{0}: diesmal nicht. Der Wurf lag bei {1}%",
    "No chest this time. The roll was {0}% for a {1}": "Diesmal keine Truhe. Der Wurf lag bei {0}% für eine {1}",
    "You have a stronger {0} active!": "Ein stärkeres {0} ist schon aktiv!",
    "Combat Pet Whistle active for {0}! +15% boss & monster pet catch rate.":
      "Kampf-Begleiterpfeife aktiv für {0}! +15% Fangchance für Boss- und Monster-Pets.",
    "Skilling Pet Whistle active for {0}! +15% skilling pet catch rate.":
      "Skilling Pet Whistle aktiv für {0}! +15% Fangchance für Fertigkeiten-Pets.",
    "{0} leveled up to {1}!": "{0} auf Stufe {1} aufgestiegen!",
    "Caught! ({0}% chance)": "Gefangen! ({0}% Chance)",
    "{0} unlocked! Infinite {1} power!": "{0} freigeschaltet! Unendliche {1}-Kraft!",
    "The {0} is spent. Your {1} is now {2}.": "Die {0} ist verbraucht. Deine {1} ist jetzt {2}.",
    "Equipped best {0} gear!": "Beste {0}-Ausrüstung angelegt!",
    "{0} gear equipped": "{0}-Ausrüstung angelegt",
    "Requires {0} level {1}": "Erfordert {0} Stufe {1}",
    "Equipped {0}{1}": "{0}{1} angelegt",
    "{0} is locked{1}": "{0} ist gesperrt{1}",
    "Bought {0}× {1}": "{0}× {1} gekauft",
    "Purchased {0}! ": "{0} gekauft! ",
    "Sold {0}× {1} for {2}": "{0}× {1} für {2} verkauft",
    "Forged {0} {1}!": "{0} {1} geschmiedet!",
    "Need level {0} {1} to claim": "Zum Abholen {1} Stufe {0} nötig",
    "Need {0}x {1} to claim": "Zum Abholen {0}x {1} nötig",
    "{0} goal reached!": "{0}: Ziel erreicht!",
  },
} satisfies Partial<Language>;
