/*
 * Maps an English quest name to its Spanish title, with the key in double quotes because it
 * contains an apostrophe and a space.
 */
import type { Language } from "../../core/text";

export default { quests: { "Knight's Vow": "Juramento del Caballero" } } satisfies Partial<Language>;
