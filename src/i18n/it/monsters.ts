/*
 * Italian monster names keyed by the English name; Goblin, Zombie and Kraken are spelled alike in
 * both languages.
 */
import type { Language } from "../../core/text";

export default {
  monsters: {
    Chicken: "Gallina",
    Goblin: "Goblin",
    Zombie: "Zombie",
    "Haunted Relic Wraith": "Spettro Reliquia Infestato",
    Kraken: "Kraken",
    "Vampire Lord Ashlyn": "Lord Vampiro Ashlyn",
  },
} satisfies Partial<Language>;
