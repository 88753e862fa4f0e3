/*
 * Supplies the Indonesian pet names and the wording around pet consumables. Both sections are
 * plain lookup tables whose keys are the English text and whose values are the Indonesian text.
 * The type import exists only for the compile-time check at the end and leaves nothing behind at
 * runtime.
 */
import type { Language } from "../../core/text";

/**
 * Keys must keep the exact English spelling, including punctuation such as the colon in "Cost:",
 * because a changed character makes a different property. Rabbit and Bunny need separate wording,
 * so Bunny becomes Kelinci Kecil, "small rabbit", while Rabbit is plain Kelinci. Percentages and
 * durations sit inside both key and value: a change from 15% or 1 day has to be made on both
 * sides.
 */
export default {
  petNames: {
    Bear: "Beruang",
    Turtle: "Kura-kura",
    Rabbit: "Kelinci",
    Horse: "Kuda",
    Bunny: "Kelinci Kecil",
    Chick: "Anak Ayam",
    Duckling: "Anak Bebek",
    Lamb: "Anak Domba",
    Eagle: "Elang",
    Moose: "Rusa Besar",
    "Black Cat": "Kucing Hitam",
    "Pumpkin Slime": "Slime Labu",
  },
  petTexts: {
    Consumables: "Barang Habis Pakai",
    "+15% boss & monster pet catch rate for 1 day": "+15% peluang dapat pet bos & monster selama 1 hari",
    "Skilling Pet Whistle (1 day)": "Skilling Pet Whistle (1 hari)",
    "+15% skilling pet catch rate for 1 day": "+15% peluang dapat pet skill selama 1 hari",
    "Time stacks": "Durasi bertumpuk",
    "Cost:": "Harga:",
    Buy: "Beli",
  },
} satisfies Partial<Language>;
