import { doll } from "../stage/doll";
import { npcs } from "../stage/npcs";
import { stalls } from "../stage/stalls";

/** Who stands on the stage, and where hands, tools and purses are. The page gives them their colours. */
export const data: Record<string, () => unknown> = { doll, npcs, stalls };
