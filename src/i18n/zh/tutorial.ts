import type { Language } from "../../core/text";

export default {
  tutorial: {
    "Open <b>Mining</b>.": "打开<b>采矿</b>。",
    "Mining Copper Ore... just wait a moment.": "正在采 Copper Ore... 稍等一下。",
    "Tap <b>Minnow</b> to catch a Raw Minnow.": "点<b>Minnow</b>钓一条 Raw Minnow。",
    "Pick the <b>Chicken</b> to face it.": "选<b>小鸡</b>来对战。",
    "Tap <b>Fight</b> and you're on your way. Good luck!": "点<b>开战</b>就出发了。祝好运！",
  },
} satisfies Partial<Language>;
