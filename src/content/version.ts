/** The version of the game: whole numbers below 10,000, joined by dots. A new one needs its release in `CHANGELOGS`. */
export const VERSION = "4.1.4.1";
