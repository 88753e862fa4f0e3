/*
 * Supplies the Portuguese text for the guided first session, from mining copper to winning gear,
 * cooking food and choosing a first opponent. Prompts that tell the player what to tap alternate
 * with waiting messages such as "Pescando... espere por um Raw Minnow.". The English sentence,
 * tags included, is the key, so editing the English wording requires the same edit here.
 */
import type { Language } from "../../core/text";

/**
 * Bold tab names must agree with the nav labels in the Portuguese index: "Perícias", "Itens" and
 * "Combate" match there, and renaming a tab means updating these sentences too. Resource and item
 * names such as Copper Vein, Copper Bar and Minnow remain in English, yet the words around them
 * still need a gender: "um Copper Ore" is masculine, "sua Copper Blade" feminine. The <b> pairs
 * have to stay balanced in the values, since they mark the word to tap. Level 3 is fixed text in
 * two consecutive steps, the goal and its confirmation, and both must name the same level.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Vamos aprender o básico. Toque em <b>Perícias</b> para ver o que você pode treinar.",
    "Open <b>Mining</b>.": "Abra <b>Mineração</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Toque em <b>Copper Vein</b> para começar a minerar. Consiga pelo menos um Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Minerando Copper Ore... espere um pouco.",
    "Nice! Tap <b>Skills</b> to head back.": "Boa! Toque em <b>Perícias</b> para voltar.",
    "Open <b>Smithing</b>.": "Abra <b>Ferraria</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Toque em <b>Copper Bar</b> e depois em <b>Criar</b>. Cada barra aumenta sua Ferraria.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Fundindo Copper Bars... continue até a Ferraria chegar ao nível 3.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "Nível 3! Agora toque em <b>Copper Blade</b> e depois em <b>Criar</b> para forjar uma arma.",
    "Forging your Copper Blade...": "Forjando sua Copper Blade...",
    "Open your <b>Items</b>.": "Abra seus <b>Itens</b>.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Toque em <b>Corpo a corpo</b> para equipar seu melhor equipamento corpo a corpo.",
    "Now some food for battle. Tap <b>Skills</b>.": "Agora, comida para a batalha. Toque em <b>Perícias</b>.",
    "Open <b>Fishing</b>.": "Abra <b>Pesca</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Toque em <b>Minnow</b> para pescar um Raw Minnow.",
    "Fishing... wait for a Raw Minnow.": "Pescando... espere por um Raw Minnow.",
    "Tap <b>Skills</b> again.": "Toque em <b>Perícias</b> de novo.",
    "Open <b>Cooking</b>.": "Abra <b>Culinária</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.":
      "Cozinhe seu <b>Minnow</b> para ter o que comer em combate.",
    "Cooking your Minnow...": "Cozinhando seu Minnow...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Você começa em <b>Prados Verdejantes</b>. Vá para <b>Combate</b> e enfrente os monstros de lá.",
    "Pick the <b>Chicken</b> to face it.": "Escolha a <b>Galinha</b> para enfrentá-la.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Toque em <b>Lutar</b> e boa sorte!",
  },
} satisfies Partial<Language>;
