import type { SkillId } from "../core/types";

/** By the kinds of skills, under which effects are listed too. */
export const KIND_COLOR = {
  Gathering: "#6ee7b7",
  Production: "#f97316",
  Combat: "#f87171",
  Divinity: "#c084fc",
  Thieving: "#6b7280",
  Other: "#6b7280",
} as const;
const { Gathering: GATHERING, Production: PRODUCTION } = KIND_COLOR;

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
  divinity: KIND_COLOR.Divinity,
  thieving: "#9ca3af",
};
