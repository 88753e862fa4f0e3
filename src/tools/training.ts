import { getGatheringSpeed, getProductionSpeed, getXPMultiplier } from "../bonuses/multipliers";
import { BONE_TYPES } from "../content/divinity";
import { GATHERING } from "../content/gathering";
import { isMaking, MAKING_SKILLS, type MakingSkill, RECIPES, STEPS } from "../content/making";
import { THIEVING } from "../content/thieving";
import { HOUR_MS } from "../core/clock";
import { game } from "../core/game";
import { getXPFor } from "../core/levels";
import { unitTime } from "../core/run";
import { SKILL_EN } from "../core/text";
import { type Counts, GATHERING_SKILLS, type GatheringSkill, isGathering, type SkillId } from "../core/types";
import { equippedSkillPetBonus, skillPetExtraChance } from "../pets/skill-pets";
import { nextNode, nodeHeight, xpOf } from "../skilling/extras";
import { bonusWithoutPet, chanceWith, petSuccess } from "../skilling/thieving";

/* How long the way from one level to another is, with all that helps the player now. */

export interface Method {
  name: string;
  level: number;
  /** Of one action, before any factor, as is the time in milliseconds. */
  xp: number;
  time: number;
  input: Readonly<Counts>;
  /** The English heading of its list; empty where a skill has one list. */
  type: string;
}

type Row = Pick<Method, "name" | "level" | "xp" | "time"> & { readonly input?: Readonly<Counts> };

const list = (type: string, rows: readonly Row[]): Method[] =>
  rows.map(({ name, level, xp, time, input = {} }) => ({ name, level, xp, time, input, type }));

const COMBAT_SKILLS = ["attack", "strength", "defense", "ranged", "magic"] as const satisfies readonly SkillId[];
type CombatSkill = (typeof COMBAT_SKILLS)[number];
export const isCombat = (skill: SkillId): skill is CombatSkill => (COMBAT_SKILLS as readonly SkillId[]).includes(skill);

const heading = (group: string): string => group.charAt(0).toUpperCase() + group.slice(1);

function making(skill: MakingSkill): Method[] {
  const steps = Object.entries(STEPS[skill] ?? {});
  if (steps.length) return steps.flatMap(([group, recipes]) => list(heading(group), recipes));
  const methods = list(SKILL_EN[skill], RECIPES[skill]);
  // What is cooked is gathered on the way, and nobody counts it.
  return skill === "cooking" ? methods.map((dish) => ({ ...dish, input: {} })) : methods;
}

/** All ways to train a skill; a fighter has none. Of two that are equally fast the earlier one counts as the better. */
const METHODS: { readonly [Skill in SkillId]?: readonly Method[] } = {
  ...Object.fromEntries(GATHERING_SKILLS.map((skill) => [skill, list("", GATHERING[skill])])),
  ...Object.fromEntries(MAKING_SKILLS.map((skill) => [skill, making(skill)])),
  divinity: list(
    "Divinity",
    BONE_TYPES.map((bone) => ({ ...bone, level: 1, input: { [bone.name]: 1 } })),
  ),
  thieving: [
    ...list("Pickpocket", THIEVING.pickpocket),
    ...list("Stall", THIEVING.stalls),
    ...list("Heist", THIEVING.heists),
  ],
};

export const getCalMethods = (skill: SkillId): readonly Method[] => METHODS[skill] ?? [];

/** Whole XP in an hour of an action. */
export const xpHr = (xp: number, ms: number): number => (ms > 0 ? Math.round((xp * HOUR_MS) / ms) : 0);

// ---- one action

/** What speeds a skill up now: asked once for a whole way. */
export interface Pace {
  skill: SkillId;
  /** Factors. */
  xp: number;
  speed: number;
  /** What is added to the chance of a theft. */
  luck: number;
}

export const paceOf = (skill: SkillId): Pace => ({
  skill,
  xp: getXPMultiplier(isCombat(skill) ? "combat" : "gathering", skill),
  speed: isGathering(skill) ? getGatheringSpeed(skill) : isMaking(skill) ? getProductionSpeed() : 1,
  luck: skill === "thieving" ? bonusWithoutPet() + petSuccess() : 0,
});

/** XP of what the worn pet of a gathering skill finds in one action on average, before the factor. */
function foundByPet(skill: GatheringSkill, method: Method): number {
  const pet = equippedSkillPetBonus(skill);
  if (skill === "woodcutting") return (pet?.wc_double ?? 0) * method.xp;
  if (skill === "fishing") return (pet?.fish_bonus ?? 0) * (nextNode(skill, method)?.xp ?? method.xp);
  return (pet?.mining_coal ?? 0) * nodeHeight(skill, method) * xpOf(skill, "Coal");
}

const petExtraXp = (skill: SkillId, method: Method): number =>
  isGathering(skill) ? foundByPet(skill, method) : skillPetExtraChance(skill) * method.xp;

interface Action {
  xp: number;
  time: number;
}

/** What one action gives and takes at a level, failed thefts included. */
export function getEffective(pace: Pace, method: Method, level: number): Action {
  const success = pace.skill === "thieving" ? chanceWith(level - method.level, pace.luck) : 1;
  return {
    xp: (method.xp * success + petExtraXp(pace.skill, method)) * pace.xp,
    time: unitTime(method.time, pace.speed),
  };
}

// ---- a way

/** Levels that are trained in one way. */
export interface Stretch {
  method: Method;
  from: number;
  to: number;
  xp: number;
  actions: number;
  time: number;
  /** One action at its beginning. */
  action: Action;
}

export interface Way {
  from: number;
  to: number;
  /** XP at its beginning. */
  startXp: number;
}

/** The way between two levels; who has XP beyond the first one begins there. */
export const wayOf = (skill: SkillId, from: number, to: number): Way => ({
  from,
  to,
  startXp: Math.max(getXPFor(from), game.skills[skill]),
});

export const xpBetween = ({ from, to, startXp }: Way, first = from, last = to): number =>
  Math.max(0, getXPFor(last) - (first === from ? startXp : getXPFor(first)));

const actionsFor = (xp: number, action: Action): number => (action.xp > 0 ? Math.ceil(xp / action.xp) : 0);

/** Counts level by level, for what goes better with every level and for what the player wants to stay with. */
export function trainWith(pace: Pace, method: Method, way: Way, from = way.from, to = way.to): Stretch {
  const stretch: Stretch = {
    method,
    from,
    to,
    xp: xpBetween(way, from, to),
    actions: 0,
    time: 0,
    action: getEffective(pace, method, from),
  };
  for (let level = from; level < to; level++) {
    const action = getEffective(pace, method, level);
    const actions = actionsFor(xpBetween(way, level, level + 1), action);
    stretch.actions += actions;
    stretch.time += actions * action.time;
  }
  return stretch;
}

function trainAtOnce(pace: Pace, method: Method, way: Way, from: number, to: number): Stretch {
  const action = getEffective(pace, method, from);
  const xp = xpBetween(way, from, to);
  const actions = actionsFor(xp, action);
  return { method, from, to, xp, actions, time: actions * action.time, action };
}

function bestAt(pace: Pace, methods: readonly Method[], level: number): Method | undefined {
  let best: Method | undefined;
  let most = Number.NEGATIVE_INFINITY;
  for (const method of methods) {
    if (method.level > level) continue;
    const { xp, time } = getEffective(pace, method, level);
    const rate = xpHr(xp, time);
    if (rate <= most) continue;
    most = rate;
    best = method;
  }
  return best;
}

/** The fastest way: what is best is asked anew at each level that opens something. Levels that nothing trains are left out. */
export function optimalWay(pace: Pace, methods: readonly Method[], way: Way): Stretch[] {
  const opening = new Set(methods.map(({ level }) => level).filter((level) => level > way.from && level < way.to));
  const stops = [way.from, ...[...opening].sort((a, b) => a - b), way.to];
  const train = pace.skill === "thieving" ? trainWith : trainAtOnce;
  const stretches: Stretch[] = [];
  for (const [i, from] of stops.slice(0, -1).entries()) {
    const method = bestAt(pace, methods, from);
    if (!method) continue;
    const next = train(pace, method, way, from, stops[i + 1] ?? way.to);
    const last = stretches.at(-1);
    if (last?.method !== method) {
      stretches.push(next);
      continue;
    }
    last.to = next.to;
    last.xp += next.xp;
    last.actions += next.actions;
    last.time += next.time;
  }
  return stretches;
}
