/*
 * Translates quest objectives, progress lines, notices and quest titles into Portuguese.
 * Objectives are templates whose numbered slots are filled in later, while titles are fixed text
 * keyed by the English title.
 */
import type { Language } from "../../core/text";

/**
 * Slot numbers follow the argument order of the English key, and the two "Vanquish" templates
 * differ in it: "{0}x {1}" takes the count first (5, Goblin gives "Derrote 5x Goblin"), while "{0}
 * {1}x" takes the name first (Goblin, 5 gives "Derrote Goblin 5x"). A translation may move the
 * slots or add words around them but must keep their numbers: "Alcance Nív. {0} em {1}" with 10
 * and "Pesca" reads "Alcance Nív. 10 em Pesca". "The Woodsman" and "Woodsman" are different keys,
 * so both entries are needed.
 */
export default {
  quests: {
    "Vanquish {0}x {1}": "Derrote {0}x {1}",
    "Vanquish {0} {1}x": "Derrote {0} {1}x",
    "Steal from {0} {1}x": "Roube de {0} {1}x",
    "Reach Lvl {0} {1}": "Alcance Nív. {0} em {1}",
    "Turn in {0}x {1}": "Entregue {0}x {1}",
    "(have {0})": "(tem {0})",
    "{0} {1}/{2} done in": "{0} {1}/{2} pronto em",
    "{0} finished.": "{0} concluída.",
    "Unlocks the {0} blessing": "Desbloqueia a bênção {0}",
    "A daily/weekly quest just finished.": "Uma missão diária/semanal foi concluída.",
    "The Frost Covenant Rune has been bound to your soul. Find it in Arcane Arts.":
      "A Runa do Pacto Gélido foi vinculada à sua alma. Encontre-a em Artes Arcanas.",
    "Knight's Vow": "Juramento do Cavaleiro",
    "First Strike": "Primeiro Golpe",
    "The Woodsman": "O Lenhador",
    "Hold your ground on the Molten Peak.": "Mantenha-se firme no Pico Fundido.",
    "Conquer the Molten Peak.": "Conquiste o Pico Incandescente.",
    Woodsman: "Lenhador",
    "Altar Work": "Trabalho no altar",
    "Light Fingers": "Mão leve",
  },
} satisfies Partial<Language>;
