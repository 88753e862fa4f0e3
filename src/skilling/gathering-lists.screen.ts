/*
 * Draws the rows of the gathering skills and of cooking from their content tables, in table order.
 * Each list compares the player's level with that of the entry and shows times adjusted to the
 * current speed. A row that can be started carries a tap on `startGathering` or `startCooking`;
 * otherwise its `call` is false.
 */
import { getAdjProductionTime, getGatheringSpeed } from "../bonuses/multipliers";
import { COOKABLE, rawOf } from "../content/cooking";
import { GATHERING } from "../content/gathering";
import { fmtCount } from "../core/format";
import { game } from "../core/game";
import { countOf } from "../core/holdings";
import { getLevel } from "../core/levels";
import { html, type Markup } from "../core/markup";
import { run, unitTime, worksAt } from "../core/run";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc } from "../core/text";
import type { GatheringSkill } from "../core/types";
import { startCooking } from "./cooking";
import { startGathering } from "./gathering";
import { dishName } from "./names";
import { _qStar, level, row, seconds, xp } from "./skill-rows.screen";

/**
 * Level is the only condition here, since gathering uses up nothing.
 */
export function gatheringList(skill: GatheringSkill): Markup {
  const reached = getLevel(game.skills[skill]);
  // Read once per drawing, as it depends on the skill and not on the node.
  const speed = getGatheringSpeed(skill);
  return html`${GATHERING[skill].map((node) => {
    const locked = reached < node.level;
    return row({
      item: node.item,
      name: html`${getItemDisplay(node.name)}${_qStar(node.item)}`,
      side: level(node.level),
      lines: [`${xp(node.xp)} · ${getItemDisplay(node.item)} · ${seconds(unitTime(node.time, speed))}`],
      locked,
      running: worksAt(skill, node.name),
      call: !locked && tap(startGathering, skill, node.name),
    });
  })}`;
}

/**
 * Cooking needs both the level and at least one raw item. A dish within reach but without raw food
 * is not locked: its raw item is marked as missing and the row cannot be tapped. The dish's own
 * row, quest star included, goes by the name "Cooked …", while the stock shown is that of the raw
 * item.
 */
export function cookingList(): Markup {
  const reached = getLevel(game.skills.cooking);
  return html`${COOKABLE.map((dish) => {
    const raw = rawOf(dish);
    const held = countOf(raw);
    const locked = reached < dish.level;
    const cooked = `Cooked ${dish.name}`;
    return row({
      item: cooked,
      name: html`${_fill(tMisc("Cook {0}"), dishName(dish))}${_qStar(cooked)}`,
      side: html`<span class="text-green">${held > 0 && `x${fmtCount(held)} | `}</span>${level(dish.level)}`,
      lines: [
        html`<span class="${!held && "missing"}">${getItemDisplay(raw)} (${fmtCount(held)})</span>`,
        `${xp(dish.xp)} · ${_fill(tMisc("Heals {0}"), dish.heal)} · ${seconds(getAdjProductionTime(dish.time))}`,
      ],
      locked,
      running: run.currentAction?.id === dish.id,
      marks: html`data-cook-id="${dish.id}"`,
      call: !locked && held > 0 && tap(startCooking, dish.id),
    });
  })}`;
}
