import "./gear.css";
import { itemIcon } from "../art/item-icon";
import { closeLayer, showLayer } from "../core/dialogs";
import { hundredths } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { getRarityByTier } from "../core/rarity";
import { tap } from "../core/taps";
import { _fill, getItemDisplay, tMisc, tN } from "../core/text";
import { inTier, tierName } from "../core/tier-look";
import type { GatheringSkill, Tier } from "../core/types";
import { shopRow } from "../parts/shop-row";
import { goToToolShop } from "../town/view";
import { equipToolByName, type ToolChoice, toolChoices } from "./tools";

const TOOL_TITLES: Readonly<Record<GatheringSkill, () => string>> = {
  woodcutting: () => tMisc("Change Axe"),
  mining: () => tMisc("Change Pick"),
  fishing: () => tMisc("Change Rod"),
};

const TOOL_PICKER = "tool-picker";

function takeTool(name: string, tier: Tier): void {
  closeLayer(TOOL_PICKER);
  equipToolByName(name, tier);
}

function leaveForShop(skill: GatheringSkill): void {
  closeLayer(TOOL_PICKER);
  goToToolShop(skill);
}

const toolRow = ({ tool, tier, speed }: ToolChoice): Markup => html`
    <button class="gear-row list-row" style="--tier:${getRarityByTier(tier).color}" ${tap(takeTool, tool.name, tier)}>
      ${itemIcon(tool.name, 32)}
      <span class="gear-text">
        <b>${inTier(tier, tier > 1 ? tierName(tier, tool.name) : getItemDisplay(tool.name))}</b>
        <span>${_fill(tMisc("{0}x speed"), hundredths(speed).toFixed(2))} · ${tMisc("Lvl")} ${tool.level}+</span>
      </span>
      <i class="text-green">${tMisc("Equip")}</i>
    </button>`;

/** Lets the player choose another tool for a skill. */
export function showToolPickModal(skill: GatheringSkill): void {
  const choices = toolChoices(skill);
  const none = game.tools[skill]
    ? tN("No other tools available. Buy one in the Tool Shop.")
    : tN("No tools available for this skill");
  showLayer(
    TOOL_PICKER,
    TOOL_TITLES[skill](),
    html`<div class="gear-list">
      ${shopRow("tool_shop", "Tool Shop", "Buy axes, picks and rods in Vael", tap(leaveForShop, skill))}
      ${choices.length ? choices.map(toolRow) : html`<p class="text-dim">${none}</p>`}</div>
      <div class="dialog-buttons"><button class="btn" ${tap(closeLayer, TOOL_PICKER)}>${tMisc("Cancel")}</button></div>`,
  );
}
