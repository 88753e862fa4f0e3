import type { Language } from "../../core/text";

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
    "+5 to +15 HP": "+5 sampai +15 HP",
    "per Defense level, more at higher levels": "per level Defense, makin besar di level tinggi",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "mengurangi damage yang masuk, jadi musuh lebih jarang kena dan pukulannya lebih lemah",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(damage reduction) memotong damage yang diterima dengan % tetap, menumpuk di atas Defense",
    "+15% damage": "+15% damage",
    "30% lower armor defense": "pertahanan armor 30% lebih rendah",
    "than Melee. A glass cannon.": "daripada Melee. Damage besar, badan rapuh.",
    "+7.5% damage": "+7.5% damage",
    "15% lower armor defense": "pertahanan armor 15% lebih rendah",
    "than Melee, then multiplied by your equipped spell.": "daripada Melee, lalu dikalikan spell yang kamu pakai.",
  },
} satisfies Partial<Language>;
