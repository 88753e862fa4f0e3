import { connect as connectBonuses } from "./bonuses/connect";
import { connect as connectBosses } from "./bosses/connect";
import { connect as connectCloud } from "./cloud/connect";
import { connect as connectGear } from "./gear/connect";
import { connect as connectTimeAway } from "./offline/connect";
import { connect as connectPets } from "./pets/connect";
import { connect as connectQuests } from "./quests/connect";
import { connect as connectShell } from "./shell/connect";

/**
 * Lets the rules of every room answer what happens below. The game without a page is this and no more, and that is how
 * `faults/` runs it.
 */
export function connectRules(): void {
  connectGear();
  connectPets();
  // Potions stand still before a leave ends the attempt that they belong to.
  connectBonuses();
  connectBosses();
  connectQuests();
  connectCloud();
  connectTimeAway();
  connectShell();
}
