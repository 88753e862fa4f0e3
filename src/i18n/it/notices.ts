/*
 * Holds the Italian notices section, which has no entries.
 */
import type { Language } from "../../core/text";

export default { notices: {} } satisfies Partial<Language>;
