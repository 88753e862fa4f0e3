/*
 * Translates the steps of the tutorial, which leads from mining and smithing through equipping,
 * fishing and cooking to the first fight. The keys are the complete English sentences with their
 * bold tags, and the bold words name what the player should tap.
 */
import type { Language } from "../../core/text";

/**
 * Bold words have to match the labels the player sees: "Навыки", "Бой" and "Предметы" are those of
 * `nav` in index.ts, "Курица" comes from monsters.ts and "Цветущие луга" from places.ts. Rename
 * one there and the step here has to follow. Item names such as Copper Vein and Raw Minnow stay in
 * English. The test compares the set of different tags, not their number, so a sentence with two
 * bold words passes with one; count them by eye.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "Начнём с основ. Нажмите <b>Навыки</b>, чтобы увидеть, чему можно научиться.",
    "Open <b>Mining</b>.": "Откройте раздел <b>Горное дело</b>.",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "Нажмите <b>Copper Vein</b>, чтобы начать добычу. Добудьте хотя бы один Copper Ore.",
    "Mining Copper Ore... just wait a moment.": "Добываем Copper Ore... просто подождите немного.",
    "Nice! Tap <b>Skills</b> to head back.": "Отлично! Нажмите <b>Навыки</b>, чтобы вернуться.",
    "Open <b>Smithing</b>.": "Откройте раздел <b>Кузнечное дело</b>.",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "Нажмите <b>Copper Bar</b>, затем <b>Создать</b>. Каждый слиток повышает кузнечное дело.",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "Плавим Copper Bars... продолжайте, пока кузнечное дело не достигнет 3 уровня.",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "Уровень 3! Теперь нажмите <b>Copper Blade</b>, затем <b>Создать</b>, чтобы выковать оружие.",
    "Forging your Copper Blade...": "Куём Copper Blade...",
    "Open your <b>Items</b>.": "Откройте раздел <b>Предметы</b>.",
    "Tap <b>Melee</b> to auto-equip your best melee gear.":
      "Нажмите <b>Ближний бой</b>, и лучшее снаряжение наденется само.",
    "Now some food for battle. Tap <b>Skills</b>.": "Теперь запасёмся едой для боя. Нажмите <b>Навыки</b>.",
    "Open <b>Fishing</b>.": "Откройте раздел <b>Рыбалка</b>.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "Нажмите <b>Minnow</b>, чтобы поймать Raw Minnow.",
    "Fishing... wait for a Raw Minnow.": "Рыбачим... дождитесь, пока клюнет Raw Minnow.",
    "Tap <b>Skills</b> again.": "Снова нажмите <b>Навыки</b>.",
    "Open <b>Cooking</b>.": "Откройте раздел <b>Готовка</b>.",
    "Cook your <b>Minnow</b> into food you can eat in combat.": "Приготовьте <b>Minnow</b>: эта еда поможет вам в бою.",
    "Cooking your Minnow...": "Готовим Minnow...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "Вы начинаете в зоне <b>Цветущие луга</b>. Откройте раздел <b>Бой</b>, чтобы сразиться с её монстрами.",
    "Pick the <b>Chicken</b> to face it.": "Выберите противника <b>Курица</b>, чтобы сразиться с ним.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "Нажмите <b>В бой</b>, и вы в деле. Удачи!",
  },
} satisfies Partial<Language>;
