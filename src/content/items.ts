import type { CandyName } from "./candy";
import type { FoodName } from "./cooking";
import type { EquipmentName } from "./equipment";
import type { MaterialName } from "./materials";
import type { PotionName } from "./potions";
import type { ToolName } from "./tools";

/** Every item that the tables name; a table that names another one doesn't compile. */
export type ItemName = EquipmentName | ToolName | PotionName | CandyName | FoodName | MaterialName;
