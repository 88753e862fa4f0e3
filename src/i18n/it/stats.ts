import type { Language } from "../../core/text";

export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Aumenta il tuo danno in mischia, insieme alla Forza.",
    "Raises your melee damage.": "Aumenta il tuo danno in mischia.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Riduce i danni subiti, così i nemici colpiscono meno spesso e più debolmente.",
    "Your bow and crossbow damage.": "Il tuo danno con archi e balestre.",
    "Your spell damage, scaled by the equipped spell.": "Il tuo danno magico, scalato dall'incantesimo equipaggiato.",
    "Heals you for a percent of the damage you deal.": "Ti cura per una percentuale del danno che infliggi.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Taglia i danni subiti di una percentuale fissa, in aggiunta alla Difesa.",
  },
  styles: {
    "+5 to +15 HP": "da +5 a +15 HP",
    "per Defense level, more at higher levels": "per livello di Difesa, di più ai livelli alti",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "riduce i danni subiti, così i nemici colpiscono meno spesso e più debolmente",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(riduzione danni) taglia i danni subiti di una % fissa, sommandosi alla Difesa",
    "+15% damage": "+15% danno",
    "30% lower armor defense": "30% di difesa dell'armatura in meno",
    "than Melee. A glass cannon.": "rispetto alla Mischia. Fragile ma letale.",
    "+7.5% damage": "+7.5% danno",
    "15% lower armor defense": "15% di difesa dell'armatura in meno",
    "than Melee, then multiplied by your equipped spell.":
      "rispetto alla Mischia, poi moltiplicato dall'incantesimo equipaggiato.",
  },
} satisfies Partial<Language>;
