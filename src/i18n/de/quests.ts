/*
 * Translates quest goals, progress lines and quest titles, keyed by the English text. The goal
 * lines are templates with numbered slots, while titles and story lines are fixed strings matched
 * as a whole.
 */
import type { Language } from "../../core/text";

/**
 * What a slot means depends on its template. "Vanquish {0}x {1}" takes the count first, so 5 and
 * "Goblin" give "Besiege 5x Goblin"; "Vanquish {0} {1}x" takes the target first, so "Goblin" and 5
 * give "Besiege Goblin 5x". Swapping the two keys would put the number where the name belongs.
 * "The Woodsman" and "Woodsman" are both needed because a key matches only its exact text. "{0}
 * {1}/{2} done in" ends open, so a remaining time can follow it.
 */
export default {
  quests: {
    "Vanquish {0}x {1}": "Besiege {0}x {1}",
    "Vanquish {0} {1}x": "Besiege {0} {1}x",
    "Steal from {0} {1}x": "Bestiehl {0} {1}x",
    "Reach Lvl {0} {1}": "Erreiche Stufe {0} in {1}",
    "Turn in {0}x {1}": "Gib {0}x {1} ab",
    "(have {0})": "(vorhanden: {0})",
    "{0} {1}/{2} done in": "{0} {1}/{2} fertig in",
    "{0} finished.": "{0} abgeschlossen.",
    "Unlocks the {0} blessing": "Schaltet den Segen {0} frei",
    "A daily/weekly quest just finished.": "Eine Tages- oder Wochenquest wurde abgeschlossen.",
    "The Frost Covenant Rune has been bound to your soul. Find it in Arcane Arts.":
      "Die Frostpakt-Rune ist jetzt an deine Seele gebunden. Du findest sie unter Arkane Künste.",
    "Knight's Vow": "Rittereid",
    "First Strike": "Erster Schlag",
    "The Woodsman": "Der Holzfäller",
    "Hold your ground on the Molten Peak.": "Behaupte dich auf dem Glutgipfel.",
    "Conquer the Molten Peak.": "Erobere den Geschmolzenen Gipfel.",
    Woodsman: "Holzfäller",
    "Altar Work": "Altardienst",
    "Light Fingers": "Lange Finger",
  },
} satisfies Partial<Language>;
