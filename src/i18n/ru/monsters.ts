/*
 * Gives monsters their Russian names, keyed by the exact English name.
 */
import type { Language } from "../../core/text";

export default {
  monsters: { Chicken: "Курица", Kraken: "Кракен", "Vampire Lord Ashlyn": "Владычица вампиров Эшлин" },
} satisfies Partial<Language>;
