/*
 * Turns a quest into a place to work on it, and takes the player to combat. Objectives are tried
 * in order: finished ones are skipped, and the first that maps to a skill or to a zone and monster
 * decides. That lookup changes nothing; game and screen state change when the combat target is
 * passed on to goToCombatForQuest.
 */
import { GATHERING } from "../content/gathering";
import { MAKERS } from "../content/making";
import { MONSTERS, type Monster } from "../content/monsters";
import type { Objective, QuestDef } from "../content/quests";
import { ZONES } from "../content/zones";
import { fmtG } from "../core/format";
import { game } from "../core/game";
import { enterTab, render, screen } from "../core/screen";
import { tN, tPlace } from "../core/text";
import { notify } from "../core/toasts";
import { GATHERING_SKILLS, type SkillId, type ZoneId } from "../core/types";
import { getQuestProgress } from "../world/quest-lookup";

/** Where a quest can be worked on. */
type NavTarget = { type: "skill"; skill: SkillId } | { type: "combat"; zone: ZoneId | null; monsterId: string | null };

/**
 * The first match in the order of ZONES wins, whether or not that zone is unlocked.
 */
function lairOf(isIt: (monster: Monster) => boolean): { zone: ZoneId; monsterId: string } | null {
  for (const zone of Object.values(ZONES)) {
    const monster = MONSTERS[zone.id].find(isIt);
    if (monster) return { zone: zone.id, monsterId: monster.id };
  }
  return null;
}

function targetOf(objective: Objective): NavTarget | null {
  const toSkill = (skill: SkillId): NavTarget => ({ type: "skill", skill });
  const toCombat = (zone: ZoneId | null, monsterId: string | null = null): NavTarget => ({
    type: "combat",
    zone,
    monsterId,
  });
  switch (objective.type) {
    case "reach_level":
      return toSkill(objective.skill);
    case "thieve":
      return toSkill("thieving");
    case "bury":
      return toSkill("divinity");
    case "gather": {
      // An item that no gathering skill yields gives null, and the caller then tries the next
      // objective.
      const skill = GATHERING_SKILLS.find((id) => GATHERING[id].some(({ item }) => item === objective.item));
      return skill ? toSkill(skill) : null;
    }
    case "craft":
      // Items without an entry in MAKERS count as crafting.
      return toSkill(MAKERS.get(objective.item) ?? "crafting");
    case "kill": {
      // "kill" names its monster by display name, "boss_kill" by id.
      const lair = lairOf(({ name }) => name === objective.target);
      return toCombat(lair?.zone ?? null, lair?.monsterId);
    }
    case "boss_kill":
      // The boss id is passed on even when no zone has it.
      return toCombat(lairOf(({ id }) => id === objective.target)?.zone ?? null, objective.target);
    case "turn_in":
      return null;
    case "kill_any":
    case "kill_magic":
      return toCombat(null);
    default:
      return toCombat(objective.zone);
  }
}

/** Where the first open objective that has a place can be worked on. */
export function getQuestNavTarget(q: QuestDef): NavTarget | null {
  const done = getQuestProgress(q.id);
  for (const [i, objective] of q.objectives.entries()) {
    // Missing progress counts as 0; a full objective gives false without looking up its place.
    const target = (done[i] ?? 0) < objective.qty && targetOf(objective);
    if (target) return target;
  }
  return null;
}

/** Goes to the combat tab, in a zone and with a monster's row opened if they are given. It starts no fight. */
export function goToCombatForQuest(zoneId: ZoneId | null, monsterId: string | null): void {
  if (zoneId && !game.unlocked.includes(zoneId)) {
    const { name, level, cost } = ZONES[zoneId];
    notify(tN("{0} is locked (Lvl {1}, {2})", tPlace(name), level, fmtG(cost)), "error");
    return;
  }
  // Must come before the lookup below, which reads the monsters of the current zone.
  if (zoneId) game.zone = zoneId;
  enterTab("combat");
  const here = MONSTERS[game.zone as ZoneId] ?? [];
  // A monster from another zone gives null, which also clears an earlier selection.
  screen.selectedMonster = here.some(({ id }) => id === monsterId) ? monsterId : null;
  render();
}
