/*
 * Translates the explanations of combat stats in two tables. Entries of `stats` are closed lines
 * that end in a full stop, while `styles` mixes such lines with fragments that only make sense
 * next to their neighbours.
 */
import type { Language } from "../../core/text";

/**
 * Fragments have to fit together in Russian as well: "защита брони на 30% ниже" is continued by
 * "чем в ближнем бою", so neither can be reworded alone. The sentence about reduced incoming
 * damage stands in both tables, once with a capital and a full stop and once without, because the
 * two are different keys. Percentages are plain text here, and texts.test.ts compares holes, tags
 * and outer blanks but not numbers. When a bonus changes from 15% to another value, both the key
 * and the figure in its translation have to be changed by hand.
 */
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
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "Защита бережёт вас при любом стиле: в ближнем бою, в дальнем и в магии.",
    "+5 to +15 HP": "от +5 до +15 HP",
    "per Defense level, more at higher levels": "за уровень Защиты, больше на высоких уровнях",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "снижает получаемый урон, поэтому враги бьют реже и слабее",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(снижение урона) режет получаемый урон на фиксированный %, поверх Защиты",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Атака: точность и урон ближнего боя. Чем выше атака, тем чаще вы попадаете.",
    "Strength: pure melee damage scaling.": "Сила: чистый урон ближнего боя.",
    "Ranged: both accuracy and damage for bows and crossbows.":
      "Дальний бой: и точность, и урон для луков и арбалетов.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Магия: урон заклинаний. Надетое заклинание умножает его ещё раз.",
    "Sword, blade, and greatsword damage.": "Урон мечей, клинков и двуручных мечей.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Урон луков и арбалетов. Броня из шкур слабее защищает, зато бьёте вы сильнее.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Урон заклинаний, умноженный на надетое заклинание. Броня из ткани защищает лучше, чем в дальнем бою, но хуже, чем в ближнем.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "Самая крепкая броня, ровный урон. Дальний бой и магия меняют броню на урон.",
    "+15% damage": "+15% к урону",
    "30% lower armor defense": "защита брони на 30% ниже",
    "than Melee. A glass cannon.": "чем в ближнем бою. Стеклянная пушка.",
    "+7.5% damage": "+7.5% к урону",
    "15% lower armor defense": "защита брони на 15% ниже",
    "than Melee, then multiplied by your equipped spell.": "чем в ближнем бою, затем умножается на надетое заклинание.",
  },
} satisfies Partial<Language>;
