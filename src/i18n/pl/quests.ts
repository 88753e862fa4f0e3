import type { Language } from "../../core/text";

export default { quests: { "Knight's Vow": "Ślubowanie Rycerza" } } satisfies Partial<Language>;
