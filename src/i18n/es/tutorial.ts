/*
 * Carries the Spanish text of the guided introduction, keyed by the full English sentence of each
 * step. The entries follow the course of the lesson: mine copper, smelt bars, forge a blade, equip
 * it, catch and cook a fish, then pick a monster and fight. Steps that ask for a tap alternate
 * with short waiting messages shown while the action runs. The sentences quote labels the player
 * must find on screen, so they depend on the wording used by other Spanish texts.
 */
import type { Language } from "../../core/text";

/**
 * The b tags belong to the key as well as the value, so an English sentence without them would not
 * match, and the text has to be rendered as HTML for the bold to show. Bold words should equal the
 * on-screen labels: "Destrezas", "Objetos" and "Combate" repeat the nav entries of the Spanish
 * index, "Luchar" repeats its ui entry, and "Gallina" repeats the monster name. Item names such as
 * Copper Bar and Raw Minnow stay in English here. The level 3 goal appears in two consecutive
 * steps, in both key and value, so all four places must change together.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Vamos con lo básico. Toca <b>Destrezas</b> para ver qué puedes entrenar.",
    "Open <b>Mining</b>.": "Abre <b>Minería</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Toca <b>Copper Vein</b> para empezar a minar. Consigue al menos un Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Minando Copper Ore... espera un momento.",
    "Nice! Tap <b>Skills</b> to head back.": "¡Bien! Toca <b>Destrezas</b> para volver.",
    "Open <b>Smithing</b>.": "Abre <b>Herrería</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Toca <b>Copper Bar</b> y luego <b>Fabricar</b>. Cada lingote te da experiencia en Herrería.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Forjando Copper Bars... sigue hasta que Herrería llegue al nivel 3.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "¡Nivel 3! Ahora toca <b>Copper Blade</b> y luego <b>Fabricar</b> para forjar un arma.",
    "Forging your Copper Blade...": "Forjando tu Copper Blade...",
    "Open your <b>Items</b>.": "Abre tus <b>Objetos</b>.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Toca <b>Cuerpo a cuerpo</b> para equiparte con lo mejor que tengas.",
    "Now some food for battle. Tap <b>Skills</b>.": "Ahora, algo de comida para la batalla. Toca <b>Destrezas</b>.",
    "Open <b>Fishing</b>.": "Abre <b>Pesca</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Toca <b>Minnow</b> para pescar un Raw Minnow.",
    "Fishing... wait for a Raw Minnow.": "Pescando... espera a que pique un Raw Minnow.",
    "Tap <b>Skills</b> again.": "Toca <b>Destrezas</b> otra vez.",
    "Open <b>Cooking</b>.": "Abre <b>Cocina</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.":
      "Cocina tu <b>Minnow</b> y tendrás comida para el combate.",
    "Cooking your Minnow...": "Cocinando tu Minnow...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Empiezas en las <b>Praderas Verdes</b>. Ve a <b>Combate</b> para luchar contra sus monstruos.",
    "Pick the <b>Chicken</b> to face it.": "Elige la <b>Gallina</b> para enfrentarla.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "¡Toca <b>Luchar</b> y en marcha! ¡Buena suerte!",
  },
} satisfies Partial<Language>;
