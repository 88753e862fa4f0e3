/*
 * Gives the Korean title of one quest, keyed by its English title.
 */
import type { Language } from "../../core/text";

export default { quests: { "Knight's Vow": "기사의 맹세" } } satisfies Partial<Language>;
