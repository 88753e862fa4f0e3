/*
 * Maps English monster names to the Spanish names shown to players.
 */
import type { Language } from "../../core/text";

/**
 * The English name is the key, so it must match character for character, including capitals and
 * spaces. Goblin and Kraken are spelled the same in both languages and simply map to themselves.
 * The tutorial text also says "Gallina" for the Chicken, so renaming it here means changing that
 * sentence as well.
 */
export default {
  monsters: {
    Chicken: "Gallina",
    Goblin: "Goblin",
    "Haunted Relic Wraith": "Espectro Reliquia Encantado",
    Kraken: "Kraken",
    "Vampire Lord Ashlyn": "Señora Vampira Ashlyn",
  },
} satisfies Partial<Language>;
