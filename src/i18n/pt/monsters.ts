/*
 * Maps English monster names to Portuguese, with Goblin and Kraken deliberately identical in both
 * languages.
 */
import type { Language } from "../../core/text";

/**
 * "Galinha" is also the bold target in the tutorial's first fight, where the sentence ends in the
 * feminine "enfrentá-la", so renaming the monster means editing that sentence as well.
 */
export default {
  monsters: {
    Chicken: "Galinha",
    Goblin: "Goblin",
    "Haunted Relic Wraith": "Espectro Relíquia Assombrado",
    Kraken: "Kraken",
    "Vampire Lord Ashlyn": "Senhora Vampira Ashlyn",
  },
} satisfies Partial<Language>;
