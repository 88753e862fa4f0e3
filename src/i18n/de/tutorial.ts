/*
 * Holds the German wording of the guided first session, keyed by the English instruction. Read in
 * order, it leads the player from mining copper through smithing a weapon and equipping it to
 * fishing, cooking and the first fight. Several steps have a pair of texts, one telling the player
 * what to tap and one shown as the work goes on. The `<b>` tags mark the words to look for on
 * screen, so the strings are meant to be rendered as HTML.
 */
import type { Language } from "../../core/text";

/**
 * The bold words have to equal the labels the player sees. "Inventar" and "Kampf" repeat the
 * German `nav` labels for Items and Combat, and "Skills" stays English because `nav` keeps it so;
 * renaming a tab there means changing these sentences too. Item names such as Copper Bar and Raw
 * Minnow are left in English within the German text. Level 3 in smithing is named in two entries,
 * the waiting text and the one that follows it, so both must agree with the level at which the
 * step really advances. The tags belong to the key as well, so a lookup without them finds
 * nothing.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Fangen wir mit den Grundlagen an. Tippe auf <b>Skills</b> und sieh dir an, was du trainieren kannst.",
    "Open <b>Mining</b>.": "Öffne <b>Bergbau</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Tippe auf <b>Copper Vein</b>, um zu schürfen. Hol dir mindestens ein Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Copper Ore wird abgebaut... einen Moment.",
    "Nice! Tap <b>Skills</b> to head back.": "Gut gemacht! Tippe auf <b>Skills</b>, um zurückzukehren.",
    "Open <b>Smithing</b>.": "Öffne <b>Schmieden</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Tippe auf <b>Copper Bar</b> und dann auf <b>Herstellen</b>. Jeder Barren bringt dich im Schmieden voran.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Copper Bars werden geschmiedet... mach weiter, bis Schmieden Stufe 3 erreicht.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "Stufe 3! Tippe jetzt auf <b>Copper Blade</b> und dann auf <b>Herstellen</b>, um eine Waffe zu schmieden.",
    "Forging your Copper Blade...": "Deine Copper Blade wird geschmiedet...",
    "Open your <b>Items</b>.": "Öffne dein <b>Inventar</b>.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Tippe auf <b>Nahkampf</b>, um deine beste Nahkampf-Ausrüstung anzulegen.",
    "Now some food for battle. Tap <b>Skills</b>.": "Jetzt noch Proviant für den Kampf. Tippe auf <b>Skills</b>.",
    "Open <b>Fishing</b>.": "Öffne <b>Angeln</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Tippe auf <b>Minnow</b>, um einen Raw Minnow zu fangen.",
    "Fishing... wait for a Raw Minnow.": "Die Angel ist ausgeworfen... warte auf einen Raw Minnow.",
    "Tap <b>Skills</b> again.": "Tippe noch einmal auf <b>Skills</b>.",
    "Open <b>Cooking</b>.": "Öffne <b>Kochen</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.":
      "Koche deinen <b>Minnow</b>, damit du im Kampf etwas zu essen hast.",
    "Cooking your Minnow...": "Dein Minnow wird gekocht...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Du beginnst in den <b>Grünen Wiesen</b>. Geh zu <b>Kampf</b>, um gegen die Monster dort anzutreten.",
    "Pick the <b>Chicken</b> to face it.": "Wähle das <b>Huhn</b>, um dich ihm zu stellen.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Tippe auf <b>Kämpfen</b> und los geht's. Viel Glück!",
  },
} satisfies Partial<Language>;
