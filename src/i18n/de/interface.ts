/*
 * Contributes an `interface` section that is present but has no entries, so looking up any text in
 * it yields undefined.
 */
import type { Language } from "../../core/text";

/**
 * The German index imports this object under the name `screens`, because `interface` is a reserved
 * word in module code and can't name an import binding. As a property key it is allowed.
 */
export default { interface: {} } satisfies Partial<Language>;
