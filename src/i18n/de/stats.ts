/*
 * Explains in German what the combat stats and combat styles do, as two lookups keyed by the
 * English wording. `stats` holds complete sentences about single stats, while `styles` mixes full
 * sentences with fragments that only make sense next to their neighbours. The texts describe the
 * rules but don't compute anything, so every percentage in them is a copy of a value that lives
 * elsewhere.
 */
import type { Language } from "../../core/text";

/**
 * Several `styles` entries are pieces of one line, so their case and punctuation matter. "+15%
 * Schaden", "30% weniger Rüstungsverteidigung" and "als Nahkampf. Eine Glaskanone." read on from
 * one another, and the 7.5% and 15% pieces pair up in the same way with the ending about the spell
 * multiplier. "+5 bis +15 LP" likewise leads into "pro Verteidigungsstufe". The sentence on
 * reduced incoming damage appears capitalised with a full stop in `stats` and in lower case
 * without one in `styles`; these are different keys, and each must match its own English source.
 * When a balance number changes, update it in both key and value.
 */
export default {
  stats: {
    "Raises your melee damage, together with Strength.": "Erhöht deinen Nahkampfschaden, zusammen mit Stärke.",
    "Raises your melee damage.": "Erhöht deinen Nahkampfschaden.",
    "Reduces incoming damage, so enemies land fewer and weaker hits.":
      "Senkt erlittenen Schaden, Gegner treffen seltener und schwächer.",
    "Your bow and crossbow damage.": "Dein Schaden mit Bogen und Armbrust.",
    "Your spell damage, scaled by the equipped spell.": "Dein Zauberschaden, skaliert mit dem ausgerüsteten Zauber.",
    "Heals you for a percent of the damage you deal.": "Heilt dich um einen Prozentsatz des verursachten Schadens.",
    "Cuts damage taken by a flat percent, on top of Defense.":
      "Senkt erlittenen Schaden um einen festen Prozentsatz, zusätzlich zur Verteidigung.",
  },
  styles: {
    "Defense protects you in every combat style: melee, ranged, and magic alike.":
      "Verteidigung schützt dich in jedem Kampfstil: im Nahkampf, im Fernkampf und mit Magie.",
    "+5 to +15 HP": "+5 bis +15 LP",
    "per Defense level, more at higher levels": "pro Verteidigungsstufe, mehr auf hohen Stufen",
    "reduces incoming damage, so enemies land fewer and weaker hits":
      "senkt erlittenen Schaden, Gegner treffen seltener und schwächer",
    "(damage reduction) cuts damage taken by a flat %, stacking on top of Defense":
      "(Schadensreduktion) senkt erlittenen Schaden um einen festen %-Wert, zusätzlich zur Verteidigung",
    "Attack: accuracy and melee damage. Higher attack lands more hits.":
      "Angriff: Präzision und Nahkampfschaden. Mehr Angriff, mehr Treffer.",
    "Strength: pure melee damage scaling.": "Stärke: reine Nahkampfschadensskalierung.",
    "Ranged: both accuracy and damage for bows and crossbows.":
      "Fernkampf: Präzision und Schaden mit Bogen und Armbrust.",
    "Magic: spell damage. Equipped spell adds its multiplier on top.":
      "Magie: Zauberschaden. Der ausgerüstete Zauber multipliziert ihn noch.",
    "Sword, blade, and greatsword damage.": "Schaden mit Schwert, Klinge und Großschwert.",
    "Bow and crossbow damage. Hide based armor trades defense for higher offense.":
      "Schaden mit Bogen und Armbrust. Lederrüstung tauscht Verteidigung gegen mehr Angriffskraft.",
    "Spell damage scaled by the equipped spell multiplier. Cloth based armor sits between melee and ranged in defense.":
      "Zauberschaden, multipliziert mit deinem ausgerüsteten Zauber. Stoffrüstung schützt besser als die des Fernkampfs, aber schlechter als die des Nahkampfs.",
    "Toughest armor, steady damage. Ranged and Magic trade armor for more damage.":
      "Die stärkste Rüstung, verlässlicher Schaden. Fernkampf und Magie tauschen Rüstung gegen mehr Schaden.",
    "+15% damage": "+15% Schaden",
    "30% lower armor defense": "30% weniger Rüstungsverteidigung",
    "than Melee. A glass cannon.": "als Nahkampf. Eine Glaskanone.",
    "+7.5% damage": "+7.5% Schaden",
    "15% lower armor defense": "15% weniger Rüstungsverteidigung",
    "than Melee, then multiplied by your equipped spell.": "als Nahkampf, dann mit deinem Zauber multipliziert.",
  },
} satisfies Partial<Language>;
