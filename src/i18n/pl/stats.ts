import type { Language } from "../../core/text";

export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Zwiększa twoje obrażenia w walce wręcz, razem z Siłą.",
    "Raises your melee damage.": "Zwiększa twoje obrażenia w walce wręcz.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Zmniejsza otrzymywane obrażenia, więc wrogowie trafiają rzadziej i słabiej.",
    "Your bow and crossbow damage.": "Twoje obrażenia z łuku i kuszy.",
    "Your spell damage, scaled by the equipped spell.": "Twoje obrażenia zaklęć, skalowane przez założone zaklęcie.",
    "Heals you for a percent of the damage you deal.": "Leczy cię o procent zadanych obrażeń.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Obcina otrzymywane obrażenia o stały procent, dodatkowo do Obrony.",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "Obrona chroni cię w każdym stylu walki: wręcz, na dystans i magią.",
    "+5 to +15 HP": "+5 do +15 HP",
    "per Defense level, more at higher levels": "za każdy poziom Obrony, więcej na wyższych poziomach",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "zmniejsza otrzymywane obrażenia, więc wrogowie trafiają rzadziej i słabiej",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(redukcja obrażeń) obcina otrzymywane obrażenia o stały %, dokładając się do Obrony",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Atak: celność i obrażenia w walce wręcz. Im wyższy, tym częściej trafiasz.",
    "Strength: pure melee damage scaling.": "Siła: czyste obrażenia w walce wręcz.",
    "Ranged: both accuracy and damage for bows and crossbows.": "Dystans: celność i obrażenia łuków oraz kusz.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Magia: obrażenia zaklęć. Założone zaklęcie dokłada swój mnożnik.",
    "Sword, blade, and greatsword damage.": "Obrażenia mieczy, kling i mieczy dwuręcznych.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Obrażenia łuków i kusz. Pancerz ze skór oddaje część obrony za większą siłę ataku.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Obrażenia zaklęć pomnożone przez założone zaklęcie. Pancerz z tkanin daje obronę pośrednią między walką wręcz a dystansem.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "Najtwardszy pancerz, równe obrażenia. Dystans i Magia oddają pancerz za większe obrażenia.",
    "+15% damage": "+15% obrażeń",
    "30% lower armor defense": "o 30% mniejsza obrona pancerza",
    "than Melee. A glass cannon.": "niż walka wręcz. Szklana armata.",
    "+7.5% damage": "+7.5% obrażeń",
    "15% lower armor defense": "o 15% mniejsza obrona pancerza",
    "than Melee, then multiplied by your equipped spell.": "niż walka wręcz, a potem mnożone przez założone zaklęcie.",
  },
} satisfies Partial<Language>;
