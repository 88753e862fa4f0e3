import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Abre <b>Minería</b>.",
    "Mining Copper Ore... just wait a moment.": "Minando Copper Ore... espera un momento.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Toca <b>Minnow</b> para pescar un Raw Minnow.",
    "Pick the <b>Chicken</b> to face it.": "Elige la <b>Gallina</b> para enfrentarla.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "¡Toca <b>Luchar</b> y en marcha! ¡Buena suerte!",
  },
} satisfies Partial<Language>;
