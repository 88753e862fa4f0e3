/*
 * Holds the French prompts that lead a new player through mining, smithing, equipping, fishing,
 * cooking and a first fight. Entries stand in the order of play, though each is identified by its
 * English text and not by its place. The bold tags are part of both key and value, so the text has
 * to be shown as markup, and editing a tag in the English prompt changes the key.
 */
import type { Language } from "../../core/text";

/**
 * A bold word names something the player has to find and tap, so it must match the label on
 * screen. Skills is therefore "Talents" in each prompt that mentions it, and Chicken is "Poulet",
 * the same word as in the monster names. Copper Vein, Copper Blade and Minnow stay in English even
 * inside French sentences; translating one here alone would send the player looking for a label
 * that does not exist. The level 3 in the smithing prompts is plain text and has to agree with the
 * level at which the tutorial moves on.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Voyons les bases. Appuyez sur <b>Talents</b> pour découvrir ce que vous pouvez entraîner.",
    "Open <b>Mining</b>.": "Ouvrez <b>Minage</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Appuyez sur <b>Copper Vein</b> pour commencer à miner. Il vous faut au moins un Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Minage de Copper Ore... patientez un instant.",
    "Nice! Tap <b>Skills</b> to head back.": "Bien ! Appuyez sur <b>Talents</b> pour revenir.",
    "Open <b>Smithing</b>.": "Ouvrez <b>Métallurgie</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Appuyez sur <b>Copper Bar</b>, puis sur <b>Fabriquer</b>. Chaque lingot fait progresser votre Métallurgie.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Fonte de Copper Bars... continuez jusqu'au niveau 3 en Métallurgie.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "Niveau 3 ! Appuyez maintenant sur <b>Copper Blade</b>, puis sur <b>Fabriquer</b>, pour forger une arme.",
    "Forging your Copper Blade...": "Votre Copper Blade est à la forge...",
    "Open your <b>Items</b>.": "Ouvrez vos <b>Objets</b>.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Appuyez sur <b>Mêlée</b> pour équiper d'un coup votre meilleur équipement de mêlée.",
    "Now some food for battle. Tap <b>Skills</b>.":
      "Il faut maintenant de quoi manger au combat. Appuyez sur <b>Talents</b>.",
    "Open <b>Fishing</b>.": "Ouvrez <b>Pêche</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Appuyez sur <b>Minnow</b> pour attraper un Raw Minnow.",
    "Fishing... wait for a Raw Minnow.": "Pêche en cours... attendez un Raw Minnow.",
    "Tap <b>Skills</b> again.": "Appuyez de nouveau sur <b>Talents</b>.",
    "Open <b>Cooking</b>.": "Ouvrez <b>Cuisine</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.":
      "Cuisinez votre <b>Minnow</b> : vous pourrez le manger au combat.",
    "Cooking your Minnow...": "Votre Minnow est sur le feu...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Vous débutez dans les <b>Prairies Verdoyantes</b>. Allez dans <b>Combat</b> pour affronter leurs monstres.",
    "Pick the <b>Chicken</b> to face it.": "Choisissez le <b>Poulet</b> pour l'affronter.",
    "Tap <b>Fight</b> and you're on your way. Good luck!":
      "Appuyez sur <b>Combattre</b> et c'est parti. Bonne chance !",
  },
} satisfies Partial<Language>;
