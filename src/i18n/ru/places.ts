/*
 * Gives places their Russian names, keyed by the English name.
 */
import type { Language } from "../../core/text";

export default { places: { "Verdant Meadows": "Цветущие луга" } } satisfies Partial<Language>;
