/*
 * Holds the Italian wording of a guided first session, keyed by the English instruction. The
 * entries follow the player's path: mine copper, smith bars up to level 3, forge and equip a
 * blade, fish and cook a minnow, then pick a first fight. Some entries tell the player what to
 * tap, others fill the wait while an action runs.
 */
import type { Language } from "../../core/text";

/**
 * The b tags are part of the keys as well as the values, so changing the markup of an English
 * sentence changes its key. Tagged words name what the player has to tap and should agree with the
 * label used elsewhere: Gallina, for example, is also the word that the Italian monster list gives
 * for Chicken. Combatti serves for both the Combat screen and the Fight button. Level 3 is written
 * out in two consecutive steps, so a different target means editing both, in each language.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Partiamo dalle basi. Tocca <b>Abilità</b> per vedere cosa puoi allenare.",
    "Open <b>Mining</b>.": "Apri <b>Estrazione</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Tocca <b>Copper Vein</b> per iniziare a estrarre. Procurati almeno un Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Stai estraendo Copper Ore... aspetta un momento.",
    "Nice! Tap <b>Skills</b> to head back.": "Ottimo! Tocca <b>Abilità</b> per tornare indietro.",
    "Open <b>Smithing</b>.": "Apri <b>Forgiatura</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Tocca <b>Copper Bar</b>, poi <b>Crea</b>. Ogni lingotto fa crescere la tua Forgiatura.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Stai forgiando Copper Bar... continua finché la Forgiatura non arriva al livello 3.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "Livello 3! Ora tocca <b>Copper Blade</b>, poi <b>Crea</b>, per forgiare un'arma.",
    "Forging your Copper Blade...": "Stai forgiando la tua Copper Blade...",
    "Open your <b>Items</b>.": "Apri i tuoi <b>Oggetti</b>.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Tocca <b>Mischia</b> per indossare in automatico il tuo miglior equipaggiamento da mischia.",
    "Now some food for battle. Tap <b>Skills</b>.": "Ora serve del cibo per la battaglia. Tocca <b>Abilità</b>.",
    "Open <b>Fishing</b>.": "Apri <b>Pesca</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Tocca <b>Minnow</b> per pescare un Raw Minnow.",
    "Fishing... wait for a Raw Minnow.": "Stai pescando... aspetta un Raw Minnow.",
    "Tap <b>Skills</b> again.": "Tocca di nuovo <b>Abilità</b>.",
    "Open <b>Cooking</b>.": "Apri <b>Cucina</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.":
      "Cucina il tuo <b>Minnow</b>: potrai mangiarlo in combattimento.",
    "Cooking your Minnow...": "Stai cucinando il tuo Minnow...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Parti dai <b>Prati Verdeggianti</b>. Vai su <b>Combatti</b> per affrontarne i mostri.",
    "Pick the <b>Chicken</b> to face it.": "Scegli la <b>Gallina</b> per affrontarla.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Tocca <b>Combatti</b> e sei pronto. Buona fortuna!",
  },
} satisfies Partial<Language>;
