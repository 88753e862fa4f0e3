/*
 * Holds the Indonesian quest titles, currently a single entry keyed by its English title.
 */
import type { Language } from "../../core/text";

/**
 * The key is double-quoted because it contains an apostrophe and a space.
 */
export default { quests: { "Knight's Vow": "Sumpah Ksatria" } } satisfies Partial<Language>;
