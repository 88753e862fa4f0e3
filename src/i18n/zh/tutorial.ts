/*
 * Translates the steps of the tutorial into Chinese, from the first mining to the first fight,
 * with the bold tags of the English sentences kept around the words to tap.
 */
import type { Language } from "../../core/text";

/**
 * "技能", "战斗" and "物品" repeat the labels of `nav` in index.ts, "开战" repeats the start of the `ui`
 * text for a fight, and "小鸡" is the name from monsters.ts; they have to change together, or the
 * step points to a label that isn't on the screen. Item names stay in English here as well.
 * Waiting steps end in three typed dots, since the test refuses the single ellipsis character.
 */
export default {
  tutorial: {
    "Let's learn the basics. Tap <b>Skills</b> to see what you can train.":
      "先来学点基础。点<b>技能</b>，看看你能练什么。",
    "Open <b>Mining</b>.": "打开<b>采矿</b>。",
    "Tap <b>Copper Vein</b> to start mining. Grab at least one Copper Ore.":
      "点<b>Copper Vein</b>开始采矿。至少采一块 Copper Ore。",
    "Mining Copper Ore... just wait a moment.": "正在采 Copper Ore... 稍等一下。",
    "Nice! Tap <b>Skills</b> to head back.": "不错！点<b>技能</b>返回。",
    "Open <b>Smithing</b>.": "打开<b>锻造</b>。",
    "Tap <b>Copper Bar</b>, then <b>Craft</b>. Each bar levels up your Smithing.":
      "点<b>Copper Bar</b>，再点<b>制作</b>。每打一块锭，锻造都会长进。",
    "Smithing Copper Bars... keep going until Smithing hits level 3.":
      "正在锻造 Copper Bar... 继续，直到锻造升到 3 级。",
    "Level 3! Now tap <b>Copper Blade</b>, then <b>Craft</b>, to forge a weapon.":
      "3 级了！现在点<b>Copper Blade</b>，再点<b>制作</b>，打造一把武器。",
    "Forging your Copper Blade...": "正在打造你的 Copper Blade...",
    "Open your <b>Items</b>.": "打开<b>物品</b>。",
    "Tap <b>Melee</b> to auto-equip your best melee gear.": "点<b>近战</b>，自动穿上你最好的近战装备。",
    "Now some food for battle. Tap <b>Skills</b>.": "接下来准备战斗用的食物。点<b>技能</b>。",
    "Open <b>Fishing</b>.": "打开<b>钓鱼</b>。",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "点<b>Minnow</b>钓一条 Raw Minnow。",
    "Fishing... wait for a Raw Minnow.": "正在钓鱼... 等一条 Raw Minnow 上钩。",
    "Tap <b>Skills</b> again.": "再点一次<b>技能</b>。",
    "Open <b>Cooking</b>.": "打开<b>烹饪</b>。",
    "Cook your <b>Minnow</b> into food you can eat in combat.": "把<b>Minnow</b>做熟，战斗时就能吃了。",
    "Cooking your Minnow...": "正在烹饪你的 Minnow...",
    "You start in <b>Verdant Meadows</b>. Head to <b>Combat</b> to fight its monsters.":
      "你从<b>青翠草原</b>起步。去<b>战斗</b>会会那里的怪物吧。",
    "Pick the <b>Chicken</b> to face it.": "选<b>小鸡</b>来对战。",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "点<b>开战</b>就出发了。祝好运！",
  },
} satisfies Partial<Language>;
