import { doll } from "../stage/doll";
import { npcs } from "../stage/npcs";
import { stalls } from "../stage/stalls";
import { streets } from "../stage/streets";

/** Who stands on the stage, and where hands, tools and purses are, and the streets where that happens. The page gives them their colours. */
export const data: Record<string, () => unknown> = { doll, npcs, stalls, streets };
