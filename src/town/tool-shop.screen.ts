import { itemIcon } from "../art/item-icon";
import { TOOLS } from "../content/tools";
import { game } from "../core/game";
import { hold } from "../core/hold";
import { getLevel } from "../core/levels";
import { html, type Markup } from "../core/markup";
import { _fill, getItemDisplay, tMisc, tPlace, tSkill } from "../core/text";
import { GATHERING_SKILLS, type GatheringSkill } from "../core/types";
import { buyTool } from "../gear/tools";
import { _backFromShopHtml, GOODS_PICTURE, goods, townHead, tradeButton } from "./shop.screen";
import { town } from "./view";

/** Who comes from a skill's page wants the tools of that skill. */
function wantedSkills(): readonly GatheringSkill[] {
  const from = town._returnFrom;
  const skill = from?.type === "skill" ? from.skill : from?.toolSkill;
  return skill ? GATHERING_SKILLS.filter((id) => id === skill) : GATHERING_SKILLS;
}

function toolsOf(skill: GatheringSkill): Markup {
  const level = getLevel(game.skills[skill]);
  return html`
    <h4 class="goods-group">${tSkill(skill)}</h4>
    ${TOOLS[skill]
      .filter(({ drop }) => !drop)
      .map((tool) =>
        goods(
          itemIcon(tool.name, GOODS_PICTURE),
          getItemDisplay(tool.name),
          html`<span class="${level < tool.level && "missing"}">${tMisc("Lvl")} ${tool.level}</span> | ${_fill(tMisc("{0}x speed"), tool.speed)}`,
          tradeButton(
            "",
            tool.cost,
            level >= tool.level && game.gold >= tool.cost,
            hold(buyTool, skill, tool.name, tool.cost),
          ),
        ),
      )}`;
}

export const renderVaelToolShop = (): Markup => html`
  <div id="tool-shop">
    ${townHead("tool_shop", "Tool Shop", tPlace("Upgrade your gathering equipment"), _backFromShopHtml())}
    ${wantedSkills().map(toolsOf)}
  </div>`;
