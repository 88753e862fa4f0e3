import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Apri <b>Estrazione</b>.",
    "Mining Copper Ore... just wait a moment.": "Stai estraendo Copper Ore... aspetta un momento.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Tocca <b>Minnow</b> per pescare un Raw Minnow.",
    "Pick the <b>Chicken</b> to face it.": "Scegli la <b>Gallina</b> per affrontarla.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Tocca <b>Combatti</b> e sei pronto. Buona fortuna!",
  },
} satisfies Partial<Language>;
