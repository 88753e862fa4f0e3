import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Abra <b>Mineração</b>.",
    "Mining Copper Ore... just wait a moment.": "Minerando Copper Ore... espere um pouco.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Toque em <b>Minnow</b> para pescar um Raw Minnow.",
    "Pick the <b>Chicken</b> to face it.": "Escolha a <b>Galinha</b> para enfrentá-la.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Toque em <b>Lutar</b> e boa sorte!",
  },
} satisfies Partial<Language>;
