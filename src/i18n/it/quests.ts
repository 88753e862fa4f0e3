/*
 * Gives the Italian title of one quest, keyed by its English title.
 */
import type { Language } from "../../core/text";

export default { quests: { "Knight's Vow": "Giuramento del Cavaliere" } } satisfies Partial<Language>;
