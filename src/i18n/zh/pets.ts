/*
 * Holds the Chinese pet names in `petNames` and the texts about catching and buying in `petTexts`.
 * Word order is free: the duration "1 天内" moves to the front, while the percentage has to be
 * carried over by hand.
 */
import type { Language } from "../../core/text";

export default {
  petNames: {
    Bear: "熊",
    Turtle: "乌龟",
    Rabbit: "兔子",
    Horse: "马",
    Bunny: "小兔",
    Chick: "雏鸡",
    Duckling: "小鸭",
    Lamb: "小羊",
    Eagle: "鹰",
    Moose: "驼鹿",
    "Black Cat": "黑猫",
    "Pumpkin Slime": "南瓜史莱姆",
  },
  petTexts: {
    Consumables: "消耗品",
    "+15% boss & monster pet catch rate for 1 day": "1 天内BOSS和怪物宠物捕获率 +15%",
    "Skilling Pet Whistle (1 day)": "技能宠物哨（1 天）",
    "+15% skilling pet catch rate for 1 day": "1 天内技能宠物捕获率 +15%",
    "Time stacks": "时长可叠加",
    "Cost:": "价格：",
    Buy: "购买",
  },
} satisfies Partial<Language>;
