/** Runs before anything else of the game: the log must see its first line, and the loading screen must have its picture. */

import { startLog } from "../core/log";
import { paintLoadingScreen } from "./loading-theme";

/** They stand in the page, since this script may itself be the one that doesn't come. */
declare const startAnew: () => void;
declare const isTooOld: boolean;

startLog();
paintLoadingScreen();

async function fetchGame(): Promise<void> {
  await import("../main");
  // A server may have answered with something else, and no browser minds that in the place of a style sheet.
  const own = [...document.styleSheets].filter(({ href }) => href?.startsWith(location.origin));
  if (own.some(({ cssRules }) => !cssRules.length)) throw new Error("a style sheet is empty");
}

if (!isTooOld)
  fetchGame().catch((reason) => {
    console.error("Could not load the game", reason);
    startAnew();
  });
