import { vampireSetBonus } from "../bonuses/boss-set";
import { swbSetBonus } from "../bonuses/multipliers";
import { _fill, tMisc, tSkill } from "../core/text";
import type { GatheringSkill } from "../core/types";
import { weaponStyle } from "../gear/worn";

/* What the worn pieces of a boss's set give. */

const percent = (share: number): number => Math.round(share * 100);

/** The stats that the vampire's set raises, by the worn weapon. */
const vampireSetStatLabel = (): string => {
  const style = weaponStyle();
  return style === "melee" ? `${tSkill("attack")}/${tSkill("strength")}` : tSkill(style);
};

/** Null while too few pieces are worn. */
export function vampireSetText(): string | null {
  const { statMult, lifesteal } = vampireSetBonus();
  if (statMult <= 1) return null;
  return _fill(tMisc("+{0}% {1}, +{2}% lifesteal"), percent(statMult - 1), vampireSetStatLabel(), percent(lifesteal));
}

/** Null while too few pieces are worn. */
export function gatheringSetText(skill: GatheringSkill): string | null {
  const { speed } = swbSetBonus(skill);
  return speed > 0 ? _fill(tMisc("+{0}% {1} speed"), percent(speed), tSkill(skill)) : null;
}
