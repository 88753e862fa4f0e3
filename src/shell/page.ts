/** Runs before anything else of the game: the log must see its first line, and the loading screen must have its picture. */

import { startLog } from "../core/log";
import { paintLoadingScreen } from "./loading-theme";

startLog();
paintLoadingScreen();
void import("../main");
