/*
 * Starts the program: loads the styles, connects the rules and then the screens and sounds of each
 * area, and last sets the game going. The order of the imports matters too, as later styles win
 * over earlier ones of equal weight, which is why those for older browsers close the list.
 */
import "./shell/styles/base.css";
import "./shell/styles/components.css";
import "./shell/styles/shimmer.css";
import "./shell/styles/shell.css";
import { connect as showBosses } from "./bosses/connect.screen";
import { connect as showCloud } from "./cloud/connect.screen";
import { connect as showFights } from "./combat/connect.screen";
import { connect as showGear } from "./gear/connect.screen";
import { connect as showItems } from "./items/connect.screen";
import { connect as showTimeAway } from "./offline/connect.screen";
import { connect as showParts } from "./parts/connect.screen";
import { connect as showQuests } from "./quests/connect.screen";
import { connectRules } from "./rules";
import { connect as showScenes } from "./scene/connect.screen";
import { connect as showPage } from "./shell/connect.screen";
import { startGame } from "./shell/startup";
import { connect as showSkills } from "./skilling/connect.screen";
import { connect as playSounds } from "./sound/connect.screen";
import { connect as showTools } from "./tools/connect.screen";
import { connect as showTown } from "./town/connect.screen";
import "./shell/styles/older-browsers.css";

// Several answers to one event come in the order in which they are connected: what happens comes before what is seen of it.
connectRules();

showGear();
showSkills();
showItems();
showFights();
showBosses();
showQuests();
showTown();
showParts();
showCloud();
showTimeAway();
showTools();
showScenes();
playSounds();
showPage();

// Comes after all the connecting, so that what happens during the start already finds its
// listeners. The result isn't awaited; `void` marks that as intended.
void startGame();
