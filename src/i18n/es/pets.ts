/*
 * Supplies the Spanish wording for pets, split into one map for pet names and another for the
 * texts around pet items that are bought and used. Both maps are keyed by the exact English text.
 */
import type { Language } from "../../core/text";

/**
 * Near-synonyms keep separate translations so that two pets never end up with the same label:
 * Rabbit is "Conejo" and Bunny is the diminutive "Conejito". The bonus and duration are written
 * into both key and value, so changing the 15% or the 1 day in the English text creates a new key,
 * and the entry here has to be updated on both sides.
 */
export default {
  petNames: {
    Bear: "Oso",
    Turtle: "Tortuga",
    Rabbit: "Conejo",
    Horse: "Caballo",
    Bunny: "Conejito",
    Chick: "Pollito",
    Duckling: "Patito",
    Lamb: "Cordero",
    Eagle: "Águila",
    Moose: "Alce",
    "Black Cat": "Gato Negro",
    "Pumpkin Slime": "Slime Calabaza",
  },
  petTexts: {
    Consumables: "Consumibles",
    "+15% boss & monster pet catch rate for 1 day":
      "+15% de probabilidad de atrapar mascotas de jefes y monstruos durante 1 día",
    "Skilling Pet Whistle (1 day)": "Silbato de mascota de habilidad (1 día)",
    "+15% skilling pet catch rate for 1 day": "+15% de probabilidad de atrapar mascotas de habilidad durante 1 día",
    "Time stacks": "Duración acumulable",
    "Cost:": "Coste:",
    Buy: "Comprar",
  },
} satisfies Partial<Language>;
