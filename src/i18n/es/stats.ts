import type { Language } from "../../core/text";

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
    "+5 to +15 HP": "+5 a +15 PV",
    "per Defense level, more at higher levels": "por nivel de Defensa, más en niveles altos",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "reduce el daño recibido, los enemigos aciertan menos y más flojo",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(reducción de daño) recorta un % fijo del daño recibido, además de la Defensa",
    "+15% damage": "+15% de daño",
    "30% lower armor defense": "30% menos defensa de armadura",
    "than Melee. A glass cannon.": "que cuerpo a cuerpo. Un coloso con pies de barro.",
    "+7.5% damage": "+7.5% de daño",
    "15% lower armor defense": "15% menos defensa de armadura",
    "than Melee, then multiplied by your equipped spell.":
      "que cuerpo a cuerpo, luego multiplicado por tu hechizo equipado.",
  },
} satisfies Partial<Language>;
