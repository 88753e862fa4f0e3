/*
 * Explains combat statistics and fighting styles in Portuguese, in two sections. The stats section
 * holds complete one-line descriptions of single attributes. The styles section holds longer
 * guidance on melee, ranged and magic, partly split into short pieces that read as one sentence
 * when placed together. The two sections cover the same mechanics, so terms such as Defesa and
 * "corpo a corpo" need to stay consistent between them.
 */
import type { Language } from "../../core/text";

/**
 * Fragments in styles depend on their neighbours: "30% menos defesa de armadura" is completed by
 * "que o corpo a corpo. Um canhão de vidro.", so "menos" and "que" must keep fitting together. In
 * the same way "+5 a +15 HP" runs on into "por nível de Defesa". That is why several values start
 * in lower case. The sentence on reduced incoming damage appears in both sections, but the styles
 * key has no capital or full stop, and exact key matching makes them two entries. Percentages are
 * fixed text and do not follow the actual combat values.
 */
export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Aumenta seu dano corpo a corpo, junto com a Força.",
    "Raises your melee damage.": "Aumenta seu dano corpo a corpo.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Reduz o dano recebido, inimigos acertam menos e mais fraco.",
    "Your bow and crossbow damage.": "Seu dano com arco e besta.",
    "Your spell damage, scaled by the equipped spell.": "Seu dano mágico, conforme o feitiço equipado.",
    "Heals you for a percent of the damage you deal.": "Cura você por uma porcentagem do dano causado.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Corta o dano recebido por uma porcentagem fixa, além da Defesa.",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "A Defesa protege você em todos os estilos de combate: corpo a corpo, à distância e magia.",
    "+5 to +15 HP": "+5 a +15 HP",
    "per Defense level, more at higher levels": "por nível de Defesa, mais em níveis altos",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "reduz o dano recebido, inimigos acertam menos e mais fraco",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(redução de dano) corta uma % fixa do dano recebido, além da Defesa",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Ataque: precisão e dano corpo a corpo. Com mais ataque, você acerta mais golpes.",
    "Strength: pure melee damage scaling.": "Força: puro dano corpo a corpo.",
    "Ranged: both accuracy and damage for bows and crossbows.": "À Distância: precisão e dano com arcos e bestas.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Magia: dano de feitiços. O feitiço equipado soma seu multiplicador.",
    "Sword, blade, and greatsword damage.": "Dano com espadas, lâminas e espadões.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Dano com arcos e bestas. A armadura de couro troca defesa por mais ataque.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Dano mágico conforme o multiplicador do feitiço equipado. A armadura de tecido fica entre corpo a corpo e à distância na defesa.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "A armadura mais resistente, dano constante. À Distância e Magia trocam armadura por mais dano.",
    "+15% damage": "+15% de dano",
    "30% lower armor defense": "30% menos defesa de armadura",
    "than Melee. A glass cannon.": "que o corpo a corpo. Um canhão de vidro.",
    "+7.5% damage": "+7.5% de dano",
    "15% lower armor defense": "15% menos defesa de armadura",
    "than Melee, then multiplied by your equipped spell.":
      "que o corpo a corpo, depois multiplicado pelo feitiço equipado.",
  },
} satisfies Partial<Language>;
