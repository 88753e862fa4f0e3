/** Runs before anything else of the game: the log must see its first line, and the loading screen must have its picture. */

import { startLog } from "../core/log";
import { paintLoadingScreen } from "./loading-theme";

/** It stands in the page, since this script may itself be the one that doesn't come. */
declare const startAnew: () => void;

startLog();
paintLoadingScreen();
import("../main").catch((reason) => {
  console.error("Could not load the game", reason);
  startAnew();
});
