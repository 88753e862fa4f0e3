/*
 * Provides two separate German lookups for pets: one for the names of the animals, the other for
 * the labels and descriptions around buying pet items. Both use the English text as the key, and
 * keeping them apart means a pet name can't collide with a label of the same wording.
 */
import type { Language } from "../../core/text";

/**
 * The bonus and duration, such as 15% and one day, are plain text in both key and value. Changing
 * the real effect means editing the English source text, this key and the German value together.
 * "Rabbit" and "Bunny" are distinct pets and need distinct German names.
 */
export default {
  petNames: {
    Bear: "Bär",
    Turtle: "Schildkröte",
    Rabbit: "Kaninchen",
    Horse: "Pferd",
    Bunny: "Häschen",
    Chick: "Küken",
    Duckling: "Entenküken",
    Lamb: "Lamm",
    Eagle: "Adler",
    Moose: "Elch",
    "Black Cat": "Schwarze Katze",
    "Pumpkin Slime": "Kürbisschleim",
  },
  petTexts: {
    Consumables: "Verbrauchsgüter",
    "+15% boss & monster pet catch rate for 1 day": "+15% Fangchance für Boss- und Monsterbegleiter, 1 Tag lang",
    "Skilling Pet Whistle (1 day)": "Fertigkeiten-Begleiterpfeife (1 Tag)",
    "+15% skilling pet catch rate for 1 day": "+15% Fangchance für Fertigkeitenbegleiter, 1 Tag lang",
    "Time stacks": "Dauer stapelbar",
    "Cost:": "Kosten:",
    Buy: "Kaufen",
  },
} satisfies Partial<Language>;
