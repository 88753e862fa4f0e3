/** Everything that `sounds.ts` fetches. */
export { sfxCombat } from "./combat-sounds";
export { followVolume, sleep, wake } from "./engine";
export { _rareGearSfx } from "./jingles";
export { sfxSkill, sfxTreasure } from "./skill-sounds";
