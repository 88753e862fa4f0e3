/*
 * Provides two Portuguese sections for pets: the names of the animals, and the shop text for
 * consumables that raise the chance of catching them.
 */
import type { Language } from "../../core/text";

/**
 * Rabbit and Bunny are separate pets, so they need distinct names; the diminutive "Coelhinho"
 * keeps Bunny apart from "Coelho". The +15% and the one-day duration are literal text in key and
 * value, so a balance change has to touch both.
 */
export default {
  petNames: {
    Bear: "Urso",
    Turtle: "Tartaruga",
    Rabbit: "Coelho",
    Horse: "Cavalo",
    Bunny: "Coelhinho",
    Chick: "Pintinho",
    Duckling: "Patinho",
    Lamb: "Cordeiro",
    Eagle: "Águia",
    Moose: "Alce",
    "Black Cat": "Gato Preto",
    "Pumpkin Slime": "Slime Abóbora",
  },
  petTexts: {
    Consumables: "Consumíveis",
    "+15% boss & monster pet catch rate for 1 day": "+15% de chance de pegar mascotes de chefes e monstros por 1 dia",
    "Skilling Pet Whistle (1 day)": "Apito de mascote de habilidade (1 dia)",
    "+15% skilling pet catch rate for 1 day": "+15% de chance de pegar mascotes de habilidade por 1 dia",
    "Time stacks": "Duração acumula",
    "Cost:": "Custo:",
    Buy: "Comprar",
  },
} satisfies Partial<Language>;
