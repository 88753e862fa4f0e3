import type { Translations } from "../core/text";
import { labels } from "./labels";
import { phrases } from "./phrases";

/** Every translation that the game has, as `useTranslations` takes them. */
export const tables: Partial<Translations> = { ...labels, ...phrases };
