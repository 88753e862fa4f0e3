/*
 * Maps English monster names to German ones, with the English name itself as the key. Names that
 * read the same in both languages, such as "Goblin" and "Kraken", are still listed, so looking
 * them up gives a string and not undefined.
 */
import type { Language } from "../../core/text";

/**
 * "Huhn" is also the word the German tutorial tells the player to pick, so the two have to change
 * together.
 */
export default {
  monsters: {
    Chicken: "Huhn",
    Goblin: "Goblin",
    Bandit: "Bandit",
    Zombie: "Zombie",
    "Haunted Relic Wraith": "Spuk-Reliktgeist",
    Kraken: "Kraken",
    "Vampire Lord Ashlyn": "Vampirfürstin Ashlyn",
  },
} satisfies Partial<Language>;
