/*
 * Italian names for pets, and the wording for buying pet catch-rate boosts: titles, effects, how
 * time adds up and the price labels, all keyed by the English text.
 */
import type { Language } from "../../core/text";

/**
 * Rabbit and Bunny are separate entries, so the second takes the diminutive Coniglietto to stay
 * distinguishable. The 15% and the one day are typed into key and value alike, so a changed figure
 * has to be edited on both sides.
 */
export default {
  petNames: {
    Bear: "Orso",
    Turtle: "Tartaruga",
    Rabbit: "Coniglio",
    Horse: "Cavallo",
    Bunny: "Coniglietto",
    Chick: "Pulcino",
    Duckling: "Anatroccolo",
    Lamb: "Agnello",
    Eagle: "Aquila",
    Moose: "Alce",
    "Black Cat": "Gatto Nero",
    "Pumpkin Slime": "Slime Zucca",
  },
  petTexts: {
    Consumables: "Consumabili",
    "+15% boss & monster pet catch rate for 1 day":
      "+15% probabilità di ottenere mascotte da boss e mostri per 1 giorno",
    "Skilling Pet Whistle (1 day)": "Fischietto per Mascotte di abilità (1 giorno)",
    "+15% skilling pet catch rate for 1 day": "+15% probabilità di ottenere mascotte di abilità per 1 giorno",
    "Time stacks": "Durata cumulabile",
    "Cost:": "Costo:",
    Buy: "Compra",
  },
} satisfies Partial<Language>;
