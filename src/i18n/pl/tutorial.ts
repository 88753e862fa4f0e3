import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Otwórz <b>Górnictwo</b>.",
    "Mining Copper Ore... just wait a moment.": "Wydobywasz Copper Ore... chwilę poczekaj.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Dotknij <b>Minnow</b>, by złowić Raw Minnow.",
    "Pick the <b>Chicken</b> to face it.": "Wybierz przeciwnika <b>Kurczak</b>, by z nim zawalczyć.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Dotknij <b>Walcz</b> i ruszasz. Powodzenia!",
  },
} satisfies Partial<Language>;
