import type { Language } from "../../core/text";

export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Повышает урон ближнего боя вместе с Силой.",
    "Raises your melee damage.": "Повышает урон ближнего боя.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Снижает получаемый урон, поэтому враги бьют реже и слабее.",
    "Your bow and crossbow damage.": "Ваш урон луков и арбалетов.",
    "Your spell damage, scaled by the equipped spell.": "Ваш урон заклинаний, умноженный на надетое заклинание.",
    "Heals you for a percent of the damage you deal.": "Лечит вас на процент от нанесённого урона.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Режет получаемый урон на фиксированный процент, поверх Защиты.",
  },
  styles: {
    "+5 to +15 HP": "от +5 до +15 HP",
    "per Defense level, more at higher levels": "за уровень Защиты, больше на высоких уровнях",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "снижает получаемый урон, поэтому враги бьют реже и слабее",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(снижение урона) режет получаемый урон на фиксированный %, поверх Защиты",
    "+15% damage": "+15% к урону",
    "30% lower armor defense": "защита брони на 30% ниже",
    "than Melee. A glass cannon.": "чем в ближнем бою. Стеклянная пушка.",
    "+7.5% damage": "+7.5% к урону",
    "15% lower armor defense": "защита брони на 15% ниже",
    "than Melee, then multiplied by your equipped spell.": "чем в ближнем бою, затем умножается на надетое заклинание.",
  },
} satisfies Partial<Language>;
