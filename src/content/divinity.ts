/*
 * Lists the bones that can be buried, with the XP and time of each, and derives from that table
 * the set that tells by name whether an item is a bone.
 */
import type { MaterialName } from "./materials";

export interface BoneType {
  /**
   * Cannot be derived from `name`: `giant_bones` goes with "Giant Bone".
   */
  id: string;
  /** The item. */
  name: MaterialName;
  /**
   * Rises with every row, while `time` does not: "Colossus Bone" has 390 for 6500, "Ruin Bone" 480
   * for 6000.
   */
  xp: number;
  /** Milliseconds to bury one. */
  time: number;
}

/** From the weakest to the strongest. */
export const BONE_TYPES: readonly BoneType[] = [
  { id: "bones", name: "Bones", xp: 5, time: 2500 },
  { id: "big_bones", name: "Big Bones", xp: 18, time: 3000 },
  { id: "mossy_bones", name: "Mossy Bones", xp: 38, time: 3200 },
  { id: "young_dragon_bones", name: "Young Dragon Bones", xp: 42, time: 3600 },
  { id: "giant_bones", name: "Giant Bone", xp: 55, time: 3800 },
  { id: "small_dragon_bones", name: "Small Dragon Bones", xp: 62, time: 4000 },
  { id: "ancient_bones", name: "Ancient Bone", xp: 67, time: 4000 },
  { id: "hellfire_bones", name: "Hellfire Bone", xp: 78, time: 4200 },
  { id: "dragon_bones", name: "Dragon Bones", xp: 85, time: 4500 },
  { id: "frost_bone", name: "Frost Bone", xp: 115, time: 4800 },
  { id: "giant_frost_bone", name: "Giant Frost Bone", xp: 155, time: 5100 },
  { id: "frost_dragon_bones", name: "Frost Dragon Bones", xp: 190, time: 5500 },
  { id: "abyssal_bone", name: "Abyssal Bone", xp: 260, time: 6000 },
  { id: "colossus_bone", name: "Colossus Bone", xp: 390, time: 6500 },
  { id: "ruin_bone", name: "Ruin Bone", xp: 480, time: 6000 },
  { id: "wraith_bone", name: "Wraith Bone", xp: 720, time: 6500 },
];

/**
 * Holds names, not ids: "Bones" is in it, "bones" is not.
 */
export const BONE_NAME_SET: ReadonlySet<string> = new Set(BONE_TYPES.map((bone) => bone.name));
