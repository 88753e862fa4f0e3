/*
 * Translates the explanations of combat stats into Chinese, with closed sentences in `stats` and a
 * mix of sentences and fragments in `styles`.
 */
import type { Language } from "../../core/text";

/**
 * The fragments are worded to work in sequence: "护甲防御低 30%" is followed by "低于近战", which repeats
 * the comparison because Chinese has no loose "than" to carry on with. Keys have to stay exactly
 * as the English text is written, down to the capital and the full stop that set the two lines
 * about incoming damage apart. Multipliers are described in words only, so a changed spell
 * multiplier needs no edit here, but a changed percentage does.
 */
export default {
  stats: {
    "Raises your melee damage, together with Strength.": "与力量一起提升你的近战伤害。",
    "Raises your melee damage.": "提升你的近战伤害。",
    "Reduces incoming damage, so enemies land fewer and weaker hits.": "降低受到的伤害，敌人命中更少、伤害更低。",
    "Your bow and crossbow damage.": "你的弓和弩伤害。",
    "Your spell damage, scaled by the equipped spell.": "你的法术伤害，按装备的法术缩放。",
    "Heals you for a percent of the damage you deal.": "按你造成伤害的一定百分比回血。",
    "Cuts damage taken by a flat percent, on top of Defense.": "在防御之上，按固定百分比削减受到的伤害。",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "无论近战、远程还是魔法，防御在每种战斗流派中都保护你。",
    "+5 to +15 HP": "+5 到 +15 HP",
    "per Defense level, more at higher levels": "每级防御，等级越高加得越多",
    "reduces incoming damage, so enemies land fewer and weaker hits": "降低受到的伤害，敌人命中更少、伤害更低",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "（伤害减免）按固定百分比削减受到的伤害，与防御叠加",
    "Attack: accuracy and melee damage. Higher attack lands more hits.": "攻击：命中和近战伤害。攻击越高，命中越多。",
    "Strength: pure melee damage scaling.": "力量：纯粹提升近战伤害。",
    "Ranged: both accuracy and damage for bows and crossbows.": "远程：弓和弩的命中与伤害。",
    "Magic: spell damage. Equipped spell adds its multiplier on top.": "魔法：法术伤害。再乘上所装备法术的倍率。",
    "Sword, blade, and greatsword damage.": "剑、刀和巨剑的伤害。",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "弓和弩的伤害。皮甲牺牲防御，换取更强的攻势。",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "法术伤害，按所装备法术的倍率缩放。布甲的防御介于近战和远程之间。",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "护甲最坚固，伤害稳定。远程和魔法以护甲换取更高伤害。",
    "+15% damage": "+15% 伤害",
    "30% lower armor defense": "护甲防御低 30%",
    "than Melee. A glass cannon.": "低于近战。玻璃大炮。",
    "+7.5% damage": "+7.5% 伤害",
    "15% lower armor defense": "护甲防御低 15%",
    "than Melee, then multiplied by your equipped spell.": "低于近战，再乘上装备的法术倍率。",
  },
} satisfies Partial<Language>;
