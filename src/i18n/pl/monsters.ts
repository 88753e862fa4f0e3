import type { Language } from "../../core/text";

export default {
  monsters: {
    Chicken: "Kurczak",
    Goblin: "Goblin",
    Zombie: "Zombie",
    Kraken: "Kraken",
    "Vampire Lord Ashlyn": "Władczyni wampirów Ashlyn",
  },
} satisfies Partial<Language>;
