import { lookUp } from "../core/lookup";

/** Resources that are found in one of these zones only: there the scene shows the zone instead of the week's weather. */
const CZ_NODES = {
  woodcutting: { "Frozen Tree": "frostlands", "Abyssal Grove": "abyssal", "Sunken Grove": "ruins" },
  mining: { "Glacial Vein": "frostlands", "Abyssalite Vein": "abyssal", "Aeonite Vein": "ruins" },
  fishing: {
    "Frozen Tuna": "frostlands",
    Deepfin: "abyssal",
    Razorjaw: "abyssal",
    "Abyssal Angler": "abyssal",
    Relicfin: "ruins",
    Gravemaw: "ruins",
  },
} as const;

export type NodeZone = "frostlands" | "abyssal" | "ruins";

export const hasNodes = (skill: string): boolean => lookUp(CZ_NODES, skill) !== undefined;

export function czNodeZone(skill: string, name = ""): NodeZone | undefined {
  const nodes: Readonly<Record<string, NodeZone>> | undefined = lookUp(CZ_NODES, skill);
  return nodes && lookUp(nodes, name);
}
