/*
 * Draws the Tool Shop as one long list of tools. wantedSkills picks the skills by where the visit
 * began, offersFor turns each into its tools for sale, and offerRow draws one of them, with a
 * button that depends on the player's level and gold.
 */
import { itemIcon } from "../art/item-icon";
import { TOOLS, type Tool } from "../content/tools";
import { game } from "../core/game";
import { hold } from "../core/hold";
import { getLevel } from "../core/levels";
import { html, type Markup } from "../core/markup";
import { _fill, getItemDisplay, tMisc, tPlace, tSkill } from "../core/text";
import { GATHERING_SKILLS, type GatheringSkill } from "../core/types";
import { buyTool } from "../gear/tools";
import { longList } from "../parts/long-list";
import {
  _backFromShopHtml,
  GOODS_HEIGHT,
  GOODS_PICTURE,
  goods,
  HEAD_HEIGHT,
  townHead,
  tradeButton,
} from "./shop.screen";
import { town } from "./view";

/** Who comes from a skill's page wants the tools of that skill. */
function wantedSkills(): readonly GatheringSkill[] {
  // A visit from the items may name a toolSkill, one from a skill's page names its skill: "mining"
  // leaves mining alone, and no skill at all shows every gathering skill.
  const from = town._returnFrom;
  const skill = from?.type === "skill" ? from.skill : from?.toolSkill;
  return skill ? GATHERING_SKILLS.filter((id) => id === skill) : GATHERING_SKILLS;
}

interface Offer {
  tool: Tool;
  skill: GatheringSkill;
}

const offersFor = (skill: GatheringSkill): Offer[] =>
  TOOLS[skill].filter(({ drop }) => !drop).map((tool) => ({ tool, skill }));

/** The first tool of a skill stands under the skill's name. */
function offerRow({ tool, skill }: Offer): Markup {
  const { name, cost, speed } = tool;
  const open = getLevel(game.skills[skill]) >= tool.level && game.gold >= cost;
  // The heading hangs on the first entry of TOOLS, before offersFor drops anything, so that entry
  // must be one that is sold.
  return html`
    ${tool === TOOLS[skill][0] && html`<h4 class="goods-group">${tSkill(skill)}</h4>`}
    ${goods(
      itemIcon(name, GOODS_PICTURE),
      getItemDisplay(name),
      `${tMisc("Lvl")} ${tool.level} | ${_fill(tMisc("{0}x speed"), speed)}`,
      tradeButton("", cost, open, hold(buyTool, skill, name, cost)),
    )}`;
}

export const renderVaelToolShop = (): Markup => html`
  <div id="tool-shop">
    ${townHead("tool_shop", "Tool Shop", tPlace("Upgrade your gathering equipment"), _backFromShopHtml())}
    ${longList("tools", GOODS_HEIGHT, wantedSkills().flatMap(offersFor), offerRow, HEAD_HEIGHT)}
  </div>`;
