/*
 * Gives monsters their Chinese names; Ashlyn's own name stays in Latin letters.
 */
import type { Language } from "../../core/text";

export default {
  monsters: { Chicken: "小鸡", Kraken: "海妖", "Vampire Lord Ashlyn": "吸血鬼领主 Ashlyn" },
} satisfies Partial<Language>;
