/*
 * Holds French pet names and the wording around buying pet whistles, in two separate sections so
 * that a name and a label cannot collide on the same English key.
 */
import type { Language } from "../../core/text";

/**
 * Rabbit and Bunny need different French words, here Lapin and Lapereau, or two pets would look
 * the same to the player. Colons and bracketed durations belong to the keys, so "Cost:" without
 * its colon would find nothing.
 */
export default {
  petNames: {
    Bear: "Ours",
    Turtle: "Tortue",
    Rabbit: "Lapin",
    Horse: "Cheval",
    Bunny: "Lapereau",
    Chick: "Poussin",
    Duckling: "Caneton",
    Lamb: "Agneau",
    Eagle: "Aigle",
    Moose: "Élan",
    "Black Cat": "Chat noir",
    "Pumpkin Slime": "Slime citrouille",
  },
  petTexts: {
    Consumables: "Consommables",
    "+15% boss & monster pet catch rate for 1 day":
      "+15% de chance d'attraper les familiers de boss et monstres pendant 1 jour",
    "Skilling Pet Whistle (1 day)": "Sifflet à familier de compétence (1 jour)",
    "+15% skilling pet catch rate for 1 day": "+15% de chance d'attraper les familiers de compétence pendant 1 jour",
    "Time stacks": "Durée cumulable",
    "Cost:": "Coût :",
    Buy: "Acheter",
  },
} satisfies Partial<Language>;
