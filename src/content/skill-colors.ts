import type { SkillId } from "../core/types";

const GATHERING = "#6ee7b7";
const PRODUCTION = "#f97316";

/** The accent colour of each skill by its type; the combat skills have none. */
export const SS_TYPE_COLOR: Readonly<Partial<Record<SkillId, string>>> = {
  woodcutting: GATHERING,
  mining: GATHERING,
  fishing: GATHERING,
  cooking: PRODUCTION,
  smithing: PRODUCTION,
  crafting: PRODUCTION,
  alchemy: PRODUCTION,
  arcane_arts: PRODUCTION,
  divinity: "#c084fc",
  thieving: "#9ca3af",
};
