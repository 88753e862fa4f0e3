/*
 * Provides the Spanish explanations of combat stats and combat styles. The stats group holds
 * one-sentence descriptions, while the styles group mixes full sentences with fragments that read
 * as parts of a longer line. Each entry is found by its full English wording, so the English text
 * acts as the identifier and any edit to it, even to punctuation, separates it from its
 * translation.
 */
import type { Language } from "../../core/text";

/**
 * Several keys differ only slightly and are still distinct entries. "Reduces incoming damage..."
 * in stats is a capitalised sentence with a full stop, while its twin in styles starts in lower
 * case and has none. The Spanish values mirror this, as a fragment such as "que cuerpo a cuerpo.
 * Un coloso con pies de barro." continues a comparison like "30% menos defensa de armadura".
 * Figures are repeated in key and value: a balance change from 15% to 20% alters the key, so the
 * translation must be re-keyed and its own number changed too.
 */
export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Aumenta tu daño cuerpo a cuerpo, junto con la Fuerza.",
    "Raises your melee damage.": "Aumenta tu daño cuerpo a cuerpo.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Reduce el daño recibido, los enemigos aciertan menos y más flojo.",
    "Your bow and crossbow damage.": "Tu daño con arco y ballesta.",
    "Your spell damage, scaled by the equipped spell.": "Tu daño de hechizo, según el hechizo equipado.",
    "Heals you for a percent of the damage you deal.": "Te cura un porcentaje del daño que causas.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Recorta el daño recibido un porcentaje fijo, además de la Defensa.",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "La Defensa te protege en todos los estilos de combate: cuerpo a cuerpo, a distancia y mágico.",
    "+5 to +15 HP": "+5 a +15 PV",
    "per Defense level, more at higher levels": "por nivel de Defensa, más en niveles altos",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "reduce el daño recibido, los enemigos aciertan menos y más flojo",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(reducción de daño) recorta un % fijo del daño recibido, además de la Defensa",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Ataque: precisión y daño cuerpo a cuerpo. Cuanto más alto, más golpes aciertas.",
    "Strength: pure melee damage scaling.": "Fuerza: puro daño cuerpo a cuerpo.",
    "Ranged: both accuracy and damage for bows and crossbows.": "A Distancia: precisión y daño de arcos y ballestas.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Magia: daño de hechizos. El hechizo equipado suma su multiplicador.",
    "Sword, blade, and greatsword damage.": "Daño de espadas, hojas y mandobles.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Daño de arcos y ballestas. La armadura de piel cede defensa a cambio de más ataque.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Daño de hechizos según el multiplicador del hechizo equipado. La armadura de tela defiende menos que la de cuerpo a cuerpo y más que la de distancia.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "La armadura más dura y un daño constante. A Distancia y Magia ceden armadura a cambio de más daño.",
    "+15% damage": "+15% de daño",
    "30% lower armor defense": "30% menos defensa de armadura",
    "than Melee. A glass cannon.": "que cuerpo a cuerpo. Un coloso con pies de barro.",
    "+7.5% damage": "+7.5% de daño",
    "15% lower armor defense": "15% menos defensa de armadura",
    "than Melee, then multiplied by your equipped spell.":
      "que cuerpo a cuerpo, luego multiplicado por tu hechizo equipado.",
  },
} satisfies Partial<Language>;
