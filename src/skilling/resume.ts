/*
 * Translates a stored last action two ways: into the skill whose session it counts for, and into
 * the call that starts it again. Both functions switch on `type`, which also tells TypeScript
 * which other fields the action carries.
 */
import { isAlchemyRecipe } from "../content/alchemy";
import type { LastAction } from "../core/game";
import type { SkillId } from "../core/types";
import { startCooking } from "./cooking";
import { trainDivinity } from "./divinity";
import { startGathering } from "./gathering";
import { startArcaneArts, startCrafting, startSmithing } from "./production";
import { summonQuestRelic, summonRune } from "./summon";
import { startThieving } from "./thieving";

/** The skill whose session an action counts for; a summon has none. */
export function sessionSkill(action: LastAction): SkillId | null {
  switch (action.type) {
    case "gathering":
      return action.skill;
    case "crafting":
      // Alchemy recipes are recorded as crafting actions too, so only the name tells the two
      // skills apart.
      return isAlchemyRecipe(action.name) ? "alchemy" : "crafting";
    case "summon_rune":
    case "summon_relic":
      return null;
    default:
      // For the types left over, such as "cooking" or "divinity", the type is itself the skill's
      // id. A new type that is no `SkillId` needs a case above.
      return action.type;
  }
}

/** Starts again what the player was doing. A summon begins anew. */
export function startLastAction(action: LastAction): void {
  // There is no default, so an action type without a case starts nothing.
  switch (action.type) {
    case "gathering":
      startGathering(action.skill, action.name);
      break;
    case "cooking":
      startCooking(action.id);
      break;
    case "smithing":
      startSmithing(action.name);
      break;
    case "crafting":
      startCrafting(action.name);
      break;
    case "arcane_arts":
      startArcaneArts(action.name);
      break;
    case "thieving":
      startThieving(action.thievingType, action.name);
      break;
    case "divinity":
      trainDivinity(action.boneType);
      break;
    case "summon_rune":
      summonRune(action.name);
      break;
    case "summon_relic":
      summonQuestRelic(action.quest);
      break;
  }
}
