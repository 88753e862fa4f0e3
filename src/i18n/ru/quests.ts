/*
 * Gives quests their Russian names, keyed by the English name.
 */
import type { Language } from "../../core/text";

export default { quests: { "Knight's Vow": "Клятва рыцаря" } } satisfies Partial<Language>;
