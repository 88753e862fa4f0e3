/*
 * Provides the French explanations of combat stats and of the three combat styles. Some entries
 * are whole sentences and others are pieces of a sentence, so a translation has to read well both
 * alone and next to its neighbours. The figures are written into the text by hand and are not
 * computed from game values, so a balance change means editing both the English key and the French
 * value.
 */
import type { Language } from "../../core/text";

/**
 * Lower-case entries are fragments. "30% lower armor defense" and "than Melee. A glass cannon."
 * become "30% de défense d'armure en moins" and "que la Mêlée. Un colosse aux pieds d'argile.",
 * where "en moins" needs the "que" that opens the next piece; translating either alone would break
 * the sentence. The pieces have no space at their ends, so the gap must come from whatever joins
 * them. Keys are case-sensitive: "Reduces incoming damage..." under stats and "reduces incoming
 * damage..." under styles are two entries, one opening a sentence and one continuing it.
 */
export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Augmente vos dégâts de mêlée, avec la Force.",
    "Raises your melee damage.": "Augmente vos dégâts de mêlée.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Réduit les dégâts subis : les ennemis touchent moins souvent et moins fort.",
    "Your bow and crossbow damage.": "Vos dégâts à l'arc et à l'arbalète.",
    "Your spell damage, scaled by the equipped spell.": "Vos dégâts de sort, selon le sort équipé.",
    "Heals you for a percent of the damage you deal.": "Vous soigne d'un pourcentage des dégâts infligés.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Réduit les dégâts subis d'un pourcentage fixe, en plus de la Défense.",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "La Défense vous protège dans tous les styles de combat : mêlée, distance et magie.",
    "+5 to +15 HP": "+5 à +15 PV",
    "per Defense level, more at higher levels": "par niveau de Défense, davantage aux hauts niveaux",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "réduit les dégâts subis : les ennemis touchent moins souvent et moins fort",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(réduction de dégâts) retire un % fixe des dégâts subis, en plus de la Défense",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Attaque : précision et dégâts de mêlée. Plus d'attaque, plus de coups portés.",
    "Strength: pure melee damage scaling.": "Force : des dégâts de mêlée, rien d'autre.",
    "Ranged: both accuracy and damage for bows and crossbows.":
      "Distance : précision et dégâts des arcs et des arbalètes.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Magie : dégâts des sorts. Le sort équipé y ajoute son multiplicateur.",
    "Sword, blade, and greatsword damage.": "Dégâts à l'épée, à la lame et à l'épée à deux mains.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Dégâts à l'arc et à l'arbalète. L'armure en cuir échange de la défense contre plus d'attaque.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Dégâts des sorts, selon le multiplicateur du sort équipé. L'armure en tissu se situe entre mêlée et distance pour la défense.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "L'armure la plus solide, des dégâts réguliers. Distance et Magie échangent de l'armure contre plus de dégâts.",
    "+15% damage": "+15% de dégâts",
    "30% lower armor defense": "30% de défense d'armure en moins",
    "than Melee. A glass cannon.": "que la Mêlée. Un colosse aux pieds d'argile.",
    "+7.5% damage": "+7.5% de dégâts",
    "15% lower armor defense": "15% de défense d'armure en moins",
    "than Melee, then multiplied by your equipped spell.": "que la Mêlée, puis multiplié par votre sort équipé.",
  },
} satisfies Partial<Language>;
