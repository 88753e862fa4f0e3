import { fishing, props } from "../stage/props";
import { trees } from "../stage/trees";
import { veins } from "../stage/veins";

/** What the player works on. */
export const data = { trees, veins, props, fishing };
