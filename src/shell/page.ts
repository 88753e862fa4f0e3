/** Runs before anything else of the game: the log must see its first line, and the first paint must have its theme. */
import { paintLoadingScreen } from "./loading-theme";
import { startLog } from "./log";

startLog();
paintLoadingScreen();
