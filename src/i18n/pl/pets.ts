import type { Language } from "../../core/text";

export default {
  petNames: {
    Bear: "Niedźwiedź",
    Turtle: "Żółw",
    Rabbit: "Królik",
    Horse: "Koń",
    Bunny: "Zajączek",
    Chick: "Pisklę",
    Duckling: "Kaczuszka",
    Lamb: "Jagnię",
    Eagle: "Orzeł",
    Moose: "Łoś",
    "Black Cat": "Czarny kot",
    "Pumpkin Slime": "Dyniowy szlam",
  },
  petTexts: {
    Consumables: "Zużywalne",
    "+15% boss & monster pet catch rate for 1 day": "+15% szansy na zwierzaka z bossów i potworów przez 1 dzień",
    "Skilling Pet Whistle (1 day)": "Gwizdek na zwierzaki umiejętności (1 dzień)",
    "+15% skilling pet catch rate for 1 day": "+15% szansy na zwierzaka z umiejętności przez 1 dzień",
    "Time stacks": "Czas się kumuluje",
    "Cost:": "Koszt:",
    Buy: "Kup",
  },
} satisfies Partial<Language>;
