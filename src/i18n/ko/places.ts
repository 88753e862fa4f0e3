/*
 * Holds the Korean places section, which has no entries.
 */
import type { Language } from "../../core/text";

export default { places: {} } satisfies Partial<Language>;
