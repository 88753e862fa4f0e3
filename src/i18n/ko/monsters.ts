/*
 * Korean monster names keyed by the English name; Ashlyn stays in Latin letters.
 */
import type { Language } from "../../core/text";

export default {
  monsters: { Chicken: "닭", Kraken: "크라켄", "Vampire Lord Ashlyn": "뱀파이어 군주 Ashlyn" },
} satisfies Partial<Language>;
