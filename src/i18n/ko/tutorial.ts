import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "<b>채광</b>을 여세요.",
    "Mining Copper Ore... just wait a moment.": "Copper Ore 채광 중... 잠시만 기다리세요.",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "<b>Minnow</b>를 눌러 Raw Minnow를 낚으세요.",
    "Pick the <b>Chicken</b> to face it.": "<b>닭</b>을 골라 상대하세요.",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "<b>싸우기</b>를 누르면 준비 완료입니다. 행운을 빕니다!",
  },
} satisfies Partial<Language>;
