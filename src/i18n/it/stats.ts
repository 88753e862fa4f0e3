/*
 * Supplies the Italian wording that explains combat numbers to the player. One section holds
 * one-sentence explanations of stats, the other the notes on combat styles, armor and how Ranged
 * and Magic compare with Melee. The English text itself is the key in both, so an entry matches
 * only the exact English spelling, capitals and final full stop included.
 */
import type { Language } from "../../core/text";

/**
 * The sentence about reducing incoming damage stands in both sections: with a capital and full
 * stop under stats, without them under styles. These are two different keys, so neither can
 * replace the other. Some styles entries are fragments that read on from one another: "+15%
 * damage", "30% lower armor defense", "than Melee. A glass cannon." That is why the Italian for
 * the last begins with a lower-case "rispetto alla", and why each piece has to fit its neighbors
 * when reworded. The percentages are plain text, so a new figure needs an edit in key and value.
 */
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
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "La Difesa ti protegge in ogni stile di combattimento: mischia, distanza e magia.",
    "+5 to +15 HP": "da +5 a +15 HP",
    "per Defense level, more at higher levels": "per livello di Difesa, di più ai livelli alti",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "riduce i danni subiti, così i nemici colpiscono meno spesso e più debolmente",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(riduzione danni) taglia i danni subiti di una % fissa, sommandosi alla Difesa",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Attacco: precisione e danno in mischia. Con un attacco più alto metti a segno più colpi.",
    "Strength: pure melee damage scaling.": "Forza: aumenta solo il danno in mischia.",
    "Ranged: both accuracy and damage for bows and crossbows.": "Distanza: precisione e danno con archi e balestre.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Magia: danno degli incantesimi. L'incantesimo equipaggiato aggiunge il suo moltiplicatore.",
    "Sword, blade, and greatsword damage.": "Danno con spade, lame e spadoni.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Danno con archi e balestre. L'armatura in pelle rinuncia a un po' di difesa per colpire più forte.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Danno degli incantesimi, scalato dal moltiplicatore di quello equipaggiato. Per difesa, l'armatura in stoffa sta tra mischia e distanza.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "L'armatura più robusta, danno costante. Distanza e Magia rinunciano all'armatura per fare più danno.",
    "+15% damage": "+15% danno",
    "30% lower armor defense": "30% di difesa dell'armatura in meno",
    "than Melee. A glass cannon.": "rispetto alla Mischia. Fragile ma letale.",
    "+7.5% damage": "+7.5% danno",
    "15% lower armor defense": "15% di difesa dell'armatura in meno",
    "than Melee, then multiplied by your equipped spell.":
      "rispetto alla Mischia, poi moltiplicato dall'incantesimo equipaggiato.",
  },
} satisfies Partial<Language>;
