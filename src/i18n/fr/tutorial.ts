import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Ouvrez <b>Minage</b>.",
    "Mining Copper Ore... just wait a moment.": "Minage de Copper Ore... patientez un instant.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Appuyez sur <b>Minnow</b> pour attraper un Raw Minnow.",
    "Pick the <b>Chicken</b> to face it.": "Choisissez le <b>Poulet</b> pour l'affronter.",
    "Tap <b>Fight</b> and you're on your way. Good luck!":
      "Appuyez sur <b>Combattre</b> et c'est parti. Bonne chance !",
  },
} satisfies Partial<Language>;
