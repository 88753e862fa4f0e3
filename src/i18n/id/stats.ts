/*
 * Translates the explanations of combat stats and combat styles into Indonesian. One section
 * describes what each stat does, the other describes the styles and their trade-offs, partly in
 * whole sentences and partly in short fragments. Both are keyed by the full English text, so the
 * English wording itself is the identifier. Game terms such as damage, melee, Defense and Strength
 * stay in English inside the Indonesian sentences.
 */
import type { Language } from "../../core/text";

/**
 * The sentence about reducing incoming damage appears in both sections, but the styles key starts
 * in lower case and has no full stop; property names are case-sensitive, so these are two separate
 * entries. Several styles entries are pieces of one sentence: "+15% damage", "30% lower armor
 * defense" and "than Melee. A glass cannon." read on from each other, so their Indonesian values
 * must also join up, with "daripada Melee" following "lebih rendah". The figures are literal text
 * rather than computed values, so a balance change such as 15% to 20% means editing key and value
 * together.
 */
export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Menaikkan damage melee-mu, bersama Strength.",
    "Raises your melee damage.": "Menaikkan damage melee-mu.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Mengurangi damage yang masuk, jadi musuh lebih jarang kena dan pukulannya lebih lemah.",
    "Your bow and crossbow damage.": "Damage busur dan crossbow-mu.",
    "Your spell damage, scaled by the equipped spell.": "Damage sihirmu, diskalakan oleh spell yang dipakai.",
    "Heals you for a percent of the damage you deal.":
      "Memulihkan HP-mu sebesar persentase dari damage yang kamu berikan.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Memotong damage yang diterima dengan persen tetap, di atas Defense.",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "Defense melindungimu di semua gaya tempur: melee, ranged, maupun magic.",
    "+5 to +15 HP": "+5 sampai +15 HP",
    "per Defense level, more at higher levels": "per level Defense, makin besar di level tinggi",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "mengurangi damage yang masuk, jadi musuh lebih jarang kena dan pukulannya lebih lemah",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(damage reduction) memotong damage yang diterima dengan % tetap, menumpuk di atas Defense",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Attack: akurasi dan damage melee. Attack lebih tinggi berarti lebih sering kena.",
    "Strength: pure melee damage scaling.": "Strength: skala damage melee murni.",
    "Ranged: both accuracy and damage for bows and crossbows.":
      "Ranged: akurasi sekaligus damage untuk busur dan crossbow.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Magic: damage spell. Spell yang dipakai menambahkan pengalinya.",
    "Sword, blade, and greatsword damage.": "Damage pedang, bilah, dan pedang besar.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Damage busur dan crossbow. Armor berbahan kulit menukar pertahanan dengan serangan lebih kuat.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Damage spell dikalikan pengali spell yang dipakai. Pertahanan armor berbahan kain ada di antara melee dan ranged.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "Armor terkuat, damage stabil. Ranged dan Magic menukar armor dengan damage lebih besar.",
    "+15% damage": "+15% damage",
    "30% lower armor defense": "pertahanan armor 30% lebih rendah",
    "than Melee. A glass cannon.": "daripada Melee. Damage besar, badan rapuh.",
    "+7.5% damage": "+7.5% damage",
    "15% lower armor defense": "pertahanan armor 15% lebih rendah",
    "than Melee, then multiplied by your equipped spell.": "daripada Melee, lalu dikalikan spell yang kamu pakai.",
  },
} satisfies Partial<Language>;
