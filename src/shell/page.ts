/** Runs before anything else of the game: the log must see its first line, and the first paint must have its theme. */

import { startLog } from "../core/log";
import { paintLoadingScreen } from "./loading-theme";

startLog();
paintLoadingScreen();
