/*
 * Supplies the Korean explanations of stats and combat styles, keyed by the full English text. The
 * stats section has complete sentences, while styles mixes sentences with fragments meant to be
 * read together. Korean puts the pieces in its own order inside an entry, but it cannot move words
 * from one entry to another.
 */
import type { Language } from "../../core/text";

/**
 * Numbers move within an entry where Korean needs it: "+5 to +15 HP" becomes "HP +5 ~ +15", and
 * "+15% damage" becomes "피해 +15%". The comparison "than Melee" cannot follow the figures as a
 * Korean ending, so it is worded as 근접 기준, "measured against melee", which reads well after both
 * the 30% and the 15% armor lines. The equipped spell's multiplier is described as multiplying
 * (곱해집니다) in all three spell entries under styles, even where the English says "adds", so the
 * wording should stay the same in each.
 */
export default {
  stats: {
    "Raises your melee damage, together with Strength.": "힘과 함께 근접 피해를 올립니다.",
    "Raises your melee damage.": "근접 피해를 올립니다.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "받는 피해를 줄여 적의 공격이 덜 명중하고 피해도 더 약해집니다.",
    "Your bow and crossbow damage.": "활과 석궁 피해입니다.",
    "Your spell damage, scaled by the equipped spell.": "주문 피해이며, 장착한 주문의 배율만큼 오릅니다.",
    "Heals you for a percent of the damage you deal.": "입힌 피해의 일정 %만큼 체력을 회복합니다.",
    "Cuts damage taken by a flat percent, on top of Defense.": "방어에 더해 받는 피해를 고정 %만큼 줄입니다.",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "방어는 근접, 원거리, 마법 어떤 전투 방식에서든 당신을 지켜 줍니다.",
    "+5 to +15 HP": "HP +5 ~ +15",
    "per Defense level, more at higher levels": "방어 레벨당, 레벨이 높을수록 더 많이",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "받는 피해를 줄여 적의 공격이 덜 명중하고 피해도 더 약해집니다",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(피해 감소)는 받는 피해를 고정 %만큼 줄이며, 방어 위에 중첩됩니다",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "공격: 명중률과 근접 피해. 공격이 높을수록 더 자주 맞힙니다.",
    "Strength: pure melee damage scaling.": "힘: 순수한 근접 피해.",
    "Ranged: both accuracy and damage for bows and crossbows.": "원거리: 활과 석궁의 명중률과 피해.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "마법: 주문 피해. 여기에 장착한 주문의 배율이 곱해집니다.",
    "Sword, blade, and greatsword damage.": "검, 도, 대검 피해.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "활과 석궁 피해. 가죽 방어구는 방어를 내주고 공격력을 얻습니다.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "주문 피해에 장착한 주문의 배율이 곱해집니다. 천 방어구의 방어는 근접과 원거리 사이입니다.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "가장 단단한 방어구, 꾸준한 피해. 원거리와 마법은 방어를 내주고 피해를 얻습니다.",
    "+15% damage": "피해 +15%",
    "30% lower armor defense": "방어구 방어 30% 낮음",
    "than Melee. A glass cannon.": "근접 기준. 유리 대포입니다.",
    "+7.5% damage": "피해 +7.5%",
    "15% lower armor defense": "방어구 방어 15% 낮음",
    "than Melee, then multiplied by your equipped spell.": "근접 기준, 여기에 장착한 주문 배율이 곱해집니다.",
  },
} satisfies Partial<Language>;
