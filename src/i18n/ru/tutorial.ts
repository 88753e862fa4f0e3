import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Откройте раздел <b>Горное дело</b>.",
    "Mining Copper Ore... just wait a moment.": "Добываем Copper Ore... просто подождите немного.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Нажмите <b>Minnow</b>, чтобы поймать Raw Minnow.",
    "Pick the <b>Chicken</b> to face it.": "Выберите противника <b>Курица</b>, чтобы сразиться с ним.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Нажмите <b>В бой</b>, и вы в деле. Удачи!",
  },
} satisfies Partial<Language>;
