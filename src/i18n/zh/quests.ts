/*
 * Gives quests their Chinese names, keyed by the English name.
 */
import type { Language } from "../../core/text";

export default { quests: { "Knight's Vow": "骑士誓约" } } satisfies Partial<Language>;
