import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "Öffne <b>Bergbau</b>.",
    "Mining Copper Ore... just wait a moment.": "Copper Ore wird abgebaut... einen Moment.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Tippe auf <b>Minnow</b>, um einen Raw Minnow zu fangen.",
    "Pick the <b>Chicken</b> to face it.": "Wähle das <b>Huhn</b>, um dich ihm zu stellen.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Tippe auf <b>Kämpfen</b> und los geht's. Viel Glück!",
  },
} satisfies Partial<Language>;
