/*
 * Maps English monster names to the names shown in Indonesian, as one section of a larger language
 * object.
 */
import type { Language } from "../../core/text";

/**
 * Only Chicken gets a different word here; the other entries repeat their key. The tutorial text
 * also calls this monster Ayam, so renaming it means editing both places.
 */
export default {
  monsters: {
    Chicken: "Ayam",
    Goblin: "Goblin",
    Bandit: "Bandit",
    Zombie: "Zombie",
    Voidspawn: "Voidspawn",
    Phoenix: "Phoenix",
    Kraken: "Kraken",
    "Vampire Lord Ashlyn": "Vampire Lord Ashlyn",
  },
} satisfies Partial<Language>;
