import { TOOLS, type Tool } from "../content/tools";
import { events } from "../core/events";
import { game } from "../core/game";
import { endHold } from "../core/hold";
import {
  addItemWithRarity,
  getBestRarityTier,
  getItemRarityBreakdown,
  logResource,
  putBack,
  takeToWear,
  totalOf,
  wearable,
} from "../core/holdings";
import { getLevel } from "../core/levels";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { canPay, passShopGuard, tellBought } from "../core/shop-guard";
import { getItemDisplay, tN, tSkill } from "../core/text";
import { rarityName } from "../core/tier-look";
import { notify, tierMark } from "../core/toasts";
import { GATHERING_SKILLS, type GatheringSkill, type Tier } from "../core/types";
import { toolSpeed, wornTool, wornToolTier } from "./worn";

const findTool = (skill: GatheringSkill, name: string): Tool | undefined =>
  TOOLS[skill].find((tool) => tool.name === name);

export const getToolSkillForName = (name: string): GatheringSkill | null =>
  GATHERING_SKILLS.find((skill) => findTool(skill, name)) ?? null;

export interface SkillTool {
  tool: Tool;
  skill: GatheringSkill;
}

/** A tool by its name, with the skill that it serves. */
export function toolNamed(name: string): SkillTool | null {
  const skill = getToolSkillForName(name);
  const tool = skill && findTool(skill, name);
  return tool ? { tool, skill } : null;
}

const levelAllows = (skill: GatheringSkill, tool: Tool): boolean => getLevel(game.skills[skill]) >= tool.level;

const refuseLevel = (skill: GatheringSkill, tool: Tool): void =>
  notify(tN("Requires {0} level {1}", tSkill(skill), tool.level), "error");

function wornSpeed(skill: GatheringSkill): number {
  const tool = wornTool(skill);
  return tool ? toolSpeed(tool.speed, wornToolTier(skill)) : 0;
}

function putToolBack(skill: GatheringSkill): void {
  const name = game.tools[skill];
  if (name) putBack(name, wornToolTier(skill));
  game.tools[skill] = null;
  delete game.toolRarities[skill];
}

function wearTool(skill: GatheringSkill, name: string, tier: Tier): void {
  putToolBack(skill);
  game.tools[skill] = name;
  game.toolRarities[skill] = tier;
  takeToWear(name, tier);
}

const bestSpeed = (tool: Tool): number => toolSpeed(tool.speed, getBestRarityTier(tool.name));

/** Puts on the best copy held of a tool if that makes the skill faster. */
function upgradeTo(skill: GatheringSkill, tool: Tool): void {
  if (game.tools[skill] && bestSpeed(tool) <= wornSpeed(skill)) return;
  const tier = getBestRarityTier(tool.name);
  wearTool(skill, tool.name, tier);
  const rarity = tierMark(rarityName(tier), tier);
  notify(tN("{0} {1} equipped!", rarity, tierMark(getItemDisplay(tool.name), tier)), "legendary", `upgrade_${skill}`);
}

export function buyTool(skill: GatheringSkill, name: string, cost: number): void {
  const tool = findTool(skill, name);
  if (!tool || !passShopGuard()) return;
  if (!levelAllows(skill, tool)) {
    refuseLevel(skill, tool);
    endHold();
    return;
  }
  if (!canPay(cost)) {
    endHold();
    return;
  }
  game.gold -= cost;
  addItemWithRarity(name);
  logResource(name, 1);
  tellBought(name);
  upgradeTo(skill, tool);
  saveGame();
  render();
}

/** The player takes one copy of a tool in hand. */
export function equipToolByName(name: string, tier: Tier): void {
  const found = toolNamed(name);
  if (!found) {
    notify(tN("Not a recognized tool"), "error");
    return;
  }
  const { tool, skill } = found;
  if (!levelAllows(skill, tool)) {
    refuseLevel(skill, tool);
    return;
  }
  if (!wearable(name, tier)) {
    notify(tN("Tool not found in inventory"), "error");
    return;
  }
  wearTool(skill, name, tier);
  saveGame();
  const rarity = tier > 1 ? tierMark(`${rarityName(tier)} `, tier) : "";
  notify(tN("Equipped {0}{1}", rarity, tierMark(getItemDisplay(name), tier)), "success");
  render();
}

export function unequipTool(skill: GatheringSkill): void {
  if (!game.tools[skill]) return;
  putToolBack(skill);
  saveGame();
  render();
}

/** Fills an empty hand with the fastest tool that the player holds and may use. */
export function openToolSlot(skill: GatheringSkill): void {
  const [fastest] = TOOLS[skill]
    .filter((tool) => totalOf(tool.name) > 0 && levelAllows(skill, tool))
    .sort((a, b) => bestSpeed(b) - bestSpeed(a));
  if (!fastest) {
    events.toolWanted.emit(skill);
    return;
  }
  wearTool(skill, fastest.name, getBestRarityTier(fastest.name));
  saveGame();
  render();
}

export interface ToolChoice {
  tool: Tool;
  tier: Tier;
  speed: number;
}

/** Every copy that the player could change to, the fastest first. */
export const toolChoices = (skill: GatheringSkill): ToolChoice[] =>
  TOOLS[skill]
    .filter((tool) => levelAllows(skill, tool))
    .flatMap((tool) =>
      getItemRarityBreakdown(tool.name)
        .filter(({ tier, qty }) => qty > 0 && !(game.tools[skill] === tool.name && wornToolTier(skill) === tier))
        .map(({ tier }) => ({ tool, tier, speed: toolSpeed(tool.speed, tier) })),
    )
    .sort((a, b) => b.speed - a.speed);
