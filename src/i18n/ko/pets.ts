/*
 * Korean names for pets and the wording for buying pet catch-rate boosts, keyed by the English
 * text.
 */
import type { Language } from "../../core/text";

/**
 * Bunny becomes 아기 토끼, "baby rabbit", which keeps it apart from Rabbit, plain 토끼. In the whistle's
 * title only the duration is translated.
 */
export default {
  petNames: {
    Bear: "곰",
    Turtle: "거북이",
    Rabbit: "토끼",
    Horse: "말",
    Bunny: "아기 토끼",
    Chick: "병아리",
    Duckling: "새끼 오리",
    Lamb: "새끼 양",
    Eagle: "독수리",
    Moose: "무스",
    "Black Cat": "검은 고양이",
    "Pumpkin Slime": "호박 슬라임",
  },
  petTexts: {
    Consumables: "소모품",
    "+15% boss & monster pet catch rate for 1 day": "1일 동안 보스 및 몬스터 펫 획득률 +15%",
    "Skilling Pet Whistle (1 day)": "Skilling Pet Whistle (1일)",
    "+15% skilling pet catch rate for 1 day": "1일 동안 스킬 펫 획득률 +15%",
    "Time stacks": "지속시간 중첩",
    "Cost:": "가격:",
    Buy: "구매",
  },
} satisfies Partial<Language>;
