/*
 * Maps English monster names to the French shown in their place; names spelled alike in both
 * languages are still listed.
 */
import type { Language } from "../../core/text";

export default {
  monsters: {
    Chicken: "Poulet",
    Bandit: "Bandit",
    Scorpion: "Scorpion",
    Zombie: "Zombie",
    Vampire: "Vampire",
    "Haunted Relic Wraith": "Spectre relique hanté",
    Kraken: "Kraken",
    "Vampire Lord Ashlyn": "Dame Vampire Ashlyn",
  },
} satisfies Partial<Language>;
