/*
 * Gives the French for quest goals, progress lines and quest titles, looked up by their English
 * text. Goal lines are templates with numbered values, while titles are fixed strings.
 */
import type { Language } from "../../core/text";

/**
 * The two Vanquish templates take their values in opposite order: "{0}x {1}" gets the count first,
 * "{0} {1}x" gets the target first. With 5 and Poulet both come out as "Vainquez 5x Poulet",
 * because the second translation swaps its markers. "The Woodsman" and "Woodsman" are separate
 * keys, so a change to one leaves the other as it was.
 */
export default {
  quests: {
    "Vanquish {0}x {1}": "Vainquez {0}x {1}",
    "Vanquish {0} {1}x": "Vainquez {1}x {0}",
    "Steal from {0} {1}x": "Volez {1}x à {0}",
    "Reach Lvl {0} {1}": "Atteignez le niv. {0} en {1}",
    "Turn in {0}x {1}": "Remettez {0}x {1}",
    "(have {0})": "(vous en avez {0})",
    "{0} {1}/{2} done in": "{0} {1}/{2} terminé dans",
    "{0} finished.": "{0} terminée.",
    "Unlocks the {0} blessing": "Débloque la bénédiction {0}",
    "A daily/weekly quest just finished.": "Une quête journalière ou hebdomadaire vient de se terminer.",
    "The Frost Covenant Rune has been bound to your soul. Find it in Arcane Arts.":
      "La Rune du pacte de givre est désormais liée à votre âme. Retrouvez-la dans Arts Arcaniques.",
    "Knight's Vow": "Serment du Chevalier",
    "First Strike": "Première Frappe",
    "The Woodsman": "Le Bûcheron",
    "Hold your ground on the Molten Peak.": "Tenez bon sur le Pic de Lave.",
    "Conquer the Molten Peak.": "Conquérez le Pic de Lave.",
    Woodsman: "Bûcheron",
    "Altar Work": "Service d'autel",
    "Light Fingers": "Doigts crochus",
  },
} satisfies Partial<Language>;
