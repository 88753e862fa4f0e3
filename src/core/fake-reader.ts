import type { Markup } from "./markup";

/** For tests: what a player reads on a piece of the page, in one line. */
export const readable = (page: Markup | string): string =>
  String(page)
    .replace(/<[^>]*>/g, " ")
    .replace(/\s+/g, " ")
    .trim();
