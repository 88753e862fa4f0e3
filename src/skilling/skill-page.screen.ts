import { SS_TYPE_COLOR } from "../content/skill-colors";
import { html, type Markup } from "../core/markup";
import type { SkillId } from "../core/types";
import { renderInfoLine } from "../parts/info-line";
import { divinityList } from "./divinity-lists.screen";
import { cookingList, gatheringList } from "./gathering-lists.screen";
import { alchemyList, arcaneList, craftingList, smithingList } from "./production-lists.screen";
import { renderSkillSession, renderSkillTop } from "./sessions.screen";
import { _skillHeaderCard, _skillMods } from "./skill-head.screen";
import { readQuestMarks } from "./skill-rows.screen";
import { styleCard } from "./style-card.screen";
import { thievingList } from "./thieving-lists.screen";

/** What the player can do to train a skill; combat skills are trained by fighting. */
const LISTS: Partial<Record<SkillId, () => Markup[]>> = {
  woodcutting: () => [gatheringList("woodcutting")],
  mining: () => [gatheringList("mining")],
  fishing: () => [gatheringList("fishing")],
  cooking: () => [cookingList()],
  smithing: smithingList,
  crafting: craftingList,
  alchemy: alchemyList,
  arcane_arts: arcaneList,
  divinity: divinityList,
  thieving: thievingList,
};

/** The parts of a skill's page: its top, and the sections of what there is to do. A skill always has as many. */
export function renderSkillDetail(skill: SkillId): Markup[] {
  readQuestMarks();
  const top = SS_TYPE_COLOR[skill]
    ? html`${renderSkillTop(skill, _skillMods(skill))}<section>${renderInfoLine()}</section>`
    : html`<section>${_skillHeaderCard(skill)}${styleCard(skill)}${renderSkillSession()}</section>`;
  return [top, ...(LISTS[skill]?.() ?? [])];
}
