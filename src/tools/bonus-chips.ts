/*
 * Builds the short texts that tell a player what speeds up or enriches the training of one skill.
 * Blessing, pet, potions, weather, candy, community and gear are read afresh at each call, and
 * each bonus becomes either a text or `false`, which is filtered out at the end. Nothing is kept
 * between calls. The totals come from `paceOf` and not from adding up the chips, so a new source
 * of bonuses has to be made known in both places.
 */
import { getCandyBonuses } from "../bonuses/candy";
import { getPotion } from "../bonuses/effects";
import { getGearSkillingBonus } from "../bonuses/multipliers";
import { getPrayerBonuses } from "../bonuses/prayers";
import { isMaking } from "../content/making";
import { POTIONS, type PotionStat } from "../content/potions";
import { hundredths } from "../core/format";
import { _fill, getItemDisplay, tMisc, tPetName, tPlace, tSkill } from "../core/text";
import { rarityName } from "../core/tier-look";
import { type GatheringSkill, isGathering, type SkillId } from "../core/types";
import { toolSpeed, wornTool, wornToolTier } from "../gear/worn";
import type { InterfaceKey } from "../i18n/keys/interface";
import { equippedSkillPetBonus, skillPetExtraChance } from "../pets/skill-pets";
import { getPetGatheringSpeed, wornPet } from "../pets/worn-pet";
import { getCommunityBonuses } from "../world/community";
import { getWeatherBonuses } from "../world/weather";
import { isCombat, paceOf } from "./training";

/** A factor below this would read as 1. */
const LEAST_FACTOR = 1.001;

/** "Weather +5% XP"; nothing for what adds nothing. */
function chip(source: string, bonus: number | undefined, stat: InterfaceKey): string | false {
  // Bonuses are fractions: 0.05 reads as +5%, and 0.125 is rounded to +13%. The double negation
  // turns undefined and 0 alike into `false`, the one value that `bonusChips` filters out.
  return !!bonus && _fill(tMisc("{0} +{1}% {2}"), source, Math.round(bonus * 100), tMisc(stat));
}

/**
 * Joins the tool's name, its rarity in brackets and its speed. The first tier gets no brackets,
 * and the speed is the one that `toolSpeed` gives for that tier, not the bare `tool.speed`.
 */
function toolChip(skill: GatheringSkill): string | false {
  const tool = wornTool(skill);
  if (!tool) return false;
  const tier = wornToolTier(skill);
  const speed = _fill(tMisc("{0}x speed"), hundredths(toolSpeed(tool.speed, tier)));
  return `${getItemDisplay(tool.name)}${tier > 1 ? ` [${rarityName(tier)}]` : ""} (${speed})`;
}

/**
 * The active effect is asked only for its value here, so the potion's name is found by looking
 * back through the table.
 */
function potionChip(stat: PotionStat, unknown: InterfaceKey, label: InterfaceKey): string | false {
  const value = getPotion(stat)?.value;
  // The first row with the same stat and value gives the name, so two potions that share both
  // would show the earlier one. Without a match the empty array leaves `name` undefined, and the
  // general wording in `unknown` is used.
  const [name] = Object.entries(POTIONS).find(([, row]) => row.stat === stat && row.value === value) ?? [];
  return chip(name ? getItemDisplay(name) : tMisc(unknown), value, label);
}

/** What the pet of a skill finds or makes there. */
function petFinds(skill: SkillId): string | false {
  const pet = wornPet();
  const perks = equippedSkillPetBonus(skill);
  // A pet can be worn without perks for this skill, so both are needed.
  if (!pet || !perks) return false;
  const name = tPetName(pet.name);
  // The first two are used as numbers and default to 0; `mining_coal` is only tested for being
  // set, and its chip shows no percentage.
  const { wc_double = 0, fish_bonus = 0, mining_coal } = perks;
  // Only the first perk that applies is shown, in this order; a pet with both `wc_double` and
  // `fish_bonus` would show just the logs.
  if (wc_double) return `${name} +${Math.round(wc_double * 100)}% ${_fill(tMisc("bonus {0}"), getItemDisplay("Logs"))}`;
  if (fish_bonus) return `${name} +${Math.round(fish_bonus * 100)}% ${tMisc("bonus Fish")}`;
  if (mining_coal) return `${name} ${_fill(tMisc("bonus {0}"), getItemDisplay("Coal"))}`;
  return chip(name, skillPetExtraChance(skill), "free extra");
}

/** All that helps the player train a skill now, from one source each, and what comes of it. */
export function bonusChips(skill: SkillId): string[] {
  // These conditions are kept in constants, yet still narrow `skill` for calls such as
  // `toolChip(skill)`. TypeScript does that only while the parameter is never reassigned.
  const gathers = isGathering(skill);
  const produces = isMaking(skill);
  const prays = skill === "divinity";
  const steals = skill === "thieving";
  const prayer = getPrayerBonuses();
  const pet = wornPet();
  const weather = getWeatherBonuses();
  const candy = getCandyBonuses();
  const community = getCommunityBonuses();
  const gear = getGearSkillingBonus(skill);
  const pace = paceOf(skill);
  // Names and values are matched by position alone, so a new source must be added at the same
  // place on both sides.
  const [blessing, petName, sky, sweets, center, worn] = [
    tSkill("divinity"),
    pet ? tPetName(pet.name) : "",
    tMisc("Weather"),
    tMisc("Candy"),
    tPlace("Community Center"),
    tMisc("Equipment"),
  ];
  // The order here is the order on the page. A bonus that helps only one kind of skill is guarded
  // by that kind, so that weather's gathering speed, say, stays away from a skill that gathers
  // nothing.
  const chips = [
    gathers && toolChip(skill),
    chip(blessing, prayer.xp_boost, "XP"),
    gathers && chip(blessing, prayer.tool_speed, "Gathering Speed"),
    chip(petName, pet?.bonus.xp_boost, "XP"),
    prays && chip(petName, pet?.bonus.divinity_xp_boost, "Divinity XP"),
    gathers && chip(petName, getPetGatheringSpeed(skill), "Gathering Speed"),
    produces && chip(petName, pet?.bonus.production_speed, "Production Speed"),
    gathers && potionChip("gathering_xp_boost", "XP Potion", "Gathering XP"),
    gathers && potionChip("gathering_speed", "Speed Potion", "Gathering Speed"),
    steals && chip(blessing, prayer.thieving_success, "Thieving Success"),
    steals && chip(petName, equippedSkillPetBonus(skill)?.thieving_success, "Thieving Success"),
    chip(sky, weather.xp, "XP"),
    gathers && chip(sky, weather.gather_speed, "Gathering Speed"),
    chip(sweets, candy.xp, "XP"),
    gathers && chip(sweets, candy.gather, "Gathering Speed"),
    produces && chip(sweets, candy.process, "Production Speed"),
    produces && chip(sky, weather.process_speed, "Production Speed"),
    prays && chip(sky, weather.divinity_xp, "Divinity XP"),
    steals && chip(sky, weather.thieving, "Thieving Success"),
    chip(center, community.xp, "XP"),
    gathers && chip(center, community.gather, "Gathering Speed"),
    produces && chip(center, community.prod, "Production Speed"),
    gathers && chip(worn, gear.gath, "Gathering Speed"),
    produces && chip(worn, gear.prod, "Production Speed"),
    !isCombat(skill) && chip(worn, gear.xp, "XP"),
    produces && potionChip("production_speed", "Speed Potion", "Production Speed"),
    petFinds(skill),
    pace.xp > LEAST_FACTOR && _fill(tMisc("Total: {0}× XP"), pace.xp.toFixed(2)),
    pace.speed > LEAST_FACTOR && _fill(tMisc("Total: {0}× speed"), hundredths(pace.speed).toFixed(2)),
  ];
  // Compares with `false` itself, which leaves an array of strings in the order above.
  return chips.filter((text) => text !== false);
}
