/*
 * Holds the Russian pet names in `petNames` and the texts about catching and buying in `petTexts`.
 * Rabbit and Bunny are separate keys and get separate words, "Кролик" and "Крольчонок", so that
 * players can tell the two pets apart.
 */
import type { Language } from "../../core/text";

export default {
  petNames: {
    Bear: "Медведь",
    Turtle: "Черепаха",
    Rabbit: "Кролик",
    Horse: "Лошадь",
    Bunny: "Крольчонок",
    Chick: "Цыплёнок",
    Duckling: "Утёнок",
    Lamb: "Ягнёнок",
    Eagle: "Орёл",
    Moose: "Лось",
    "Black Cat": "Чёрный кот",
    "Pumpkin Slime": "Тыквенный слизень",
  },
  petTexts: {
    Consumables: "Расходники",
    "+15% boss & monster pet catch rate for 1 day": "+15% к шансу поймать питомца с боссов и монстров на 1 день",
    "Skilling Pet Whistle (1 day)": "Свисток для питомцев навыков (1 день)",
    "+15% skilling pet catch rate for 1 day": "+15% к шансу поймать питомца навыков на 1 день",
    "Time stacks": "Время суммируется",
    "Cost:": "Цена:",
    Buy: "Купить",
  },
} satisfies Partial<Language>;
