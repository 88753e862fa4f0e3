/*
 * Supplies an empty `lore` table, so the merged Chinese record has one without entries.
 */
import type { Language } from "../../core/text";

export default { lore: {} } satisfies Partial<Language>;
