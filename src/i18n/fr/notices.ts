/*
 * Supplies the French wording of short in-game messages, keyed by the exact English sentence.
 * Because the English text is the key, rewording it where the message is raised without changing
 * it here breaks the match. The numbered markers stand for values filled in at run time, and each
 * translation carries the same markers as its key.
 */
import type { Language } from "../../core/text";

/**
 * Markers go by number, not position, so French can move them: with Mining and 5, "Requires {0}
 * level {1}" becomes "Niveau 5 en Mining requis". Keep the numbers when reordering. Spaces at the
 * ends of strings count too: "Cloud save failed: " and "Purchased {0}! " end in a space on both
 * sides so that text added after them does not run on. In "{0} is locked{1}" nothing separates the
 * markers from the words, so the second value has to bring its own leading space or punctuation.
 */
export default {
  notices: {
    "WARNING: Auto-sync was disabled because your local save had more XP than cloud. Saving now will OVERWRITE your cloud save. Are you sure you want to continue?":
      "ATTENTION : la synchro cloud auto a été désactivée car votre sauvegarde locale avait plus d'XP que le cloud. Sauvegarder maintenant ÉCRASERA votre sauvegarde cloud. Voulez-vous vraiment continuer ?",
    "Cloud save failed: ": "Échec de la sauvegarde cloud : ",
    "Not enough Chocolate Bars": "Pas assez de Chocolate Bars",
    "1 minute": "1 minute",
    "Notification permission needed. Enable in phone Settings → Apps → Quillfen.":
      "Autorisation de notification requise. Activez-la dans Paramètres → Applications → Quillfen.",
    "Tutorial complete. Have fun in Quillfen!": "Tutoriel terminé. Amusez-vous bien dans Quillfen !",
    "No {0} this time. The roll was {1}%": "Pas de {0} cette fois. Le tirage était de {1} %",
    "No chest this time. The roll was {0}% for a {1}": "Pas de coffre cette fois. Le tirage était de {0} % pour un {1}",
    "You have a stronger {0} active!": "Un {0} plus puissant est déjà actif !",
    "Combat Pet Whistle active for {0}! +15% boss & monster pet catch rate.":
      "Sifflet à familier de combat actif {0} ! +15% de capture de familiers de boss et de monstres.",
    "Skilling Pet Whistle active for {0}! +15% skilling pet catch rate.":
      "Skilling Pet Whistle actif {0} ! +15% de capture de familiers de compétence.",
    "{0} leveled up to {1}!": "{0} niveau {1} !",
    "Caught! ({0}% chance)": "Attrapé ! ({0}% de chance)",
    "{0} unlocked! Infinite {1} power!": "{0} débloqué ! Puissance {1} infinie !",
    "The {0} is spent. Your {1} is now {2}.": "La {0} est consumée. Votre {1} a maintenant la rareté {2}.",
    "Equipped best {0} gear!": "Meilleur équipement {0} équipé !",
    "{0} gear equipped": "Équipement {0} équipé",
    "Requires {0} level {1}": "Niveau {1} en {0} requis",
    "Equipped {0}{1}": "{0}{1} équipé",
    "{0} is locked{1}": "{0} est verrouillé{1}",
    "Bought {0}× {1}": "Acheté : {0}× {1}",
    "Purchased {0}! ": "{0} acheté ! ",
    "Sold {0}× {1} for {2}": "Vendu : {0}× {1} pour {2}",
    "Forged {0} {1}!": "Forgé : {0} {1} !",
    "Need level {0} {1} to claim": "Niveau {0} en {1} requis pour réclamer",
    "Need {0}x {1} to claim": "Il faut {0}x {1} pour réclamer",
    "{0} goal reached!": "Objectif {0} atteint !",
  },
} satisfies Partial<Language>;
