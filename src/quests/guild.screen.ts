import "./guild.css";
import { QUEST_CHAINS, STANDALONE_QUESTS } from "../content/quest-chains";
import type { QuestDef } from "../content/quests";
import { ZONES } from "../content/zones";
import { DAY_MS, HOUR_MS, MINUTE_MS, serverNow, WEEK_MS } from "../core/clock";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import { refreshTab } from "../core/screen";
import { tap } from "../core/taps";
import { tAmount, tCombatStyle, tLabel, tMisc, tPlace } from "../core/text";
import { longList } from "../parts/long-list";
import { townHead } from "../town/shop.screen";
import { goToTown } from "../town/view";
import { getQuestDef, isQuestLocked } from "../world/quest-lookup";
import { renderQuestCard } from "./card.screen";
import { guild } from "./guild";
import { rankHeight } from "./wanted";

/** How long until new quests come; the same in every language. */
export function fmtQuestTimer(msLeft: number): string {
  if (msLeft <= 0) return "Refreshing...";
  const hours = Math.floor(msLeft / HOUR_MS);
  if (hours > 24) return `${Math.floor(hours / 24)}d ${hours % 24}h`;
  return `${hours}h ${Math.floor((msLeft % HOUR_MS) / MINUTE_MS)}m`;
}

const byRank = (a: QuestDef, b: QuestDef): number => rankHeight(a.rank) - rankHeight(b.rank);

interface Posted {
  quest: QuestDef;
  /** What stands above the first quest of a group. */
  title?: Markup;
}

/** About as many pixels as a quest takes with the gap below, and as stand above the first one. */
const CARD_HEIGHT = 130;
const ABOVE = 200;

function postedCard({ quest, title }: Posted): Markup {
  const waits = isQuestLocked(quest) && html`<div class="quest-foot">${tMisc("Complete previous step first")}</div>`;
  return html`${title}${renderQuestCard(quest, waits || undefined)}`;
}

/** The board that is shown. Another one is another page: none turns into the next one card by card. */
const boardId = (): string => `guild-${guild.guildSubTab}-${guild._qlTab}`;

const cards = (): Markup => longList(boardId(), CARD_HEIGHT, posted(), postedCard, ABOVE);

/** The quests of a day or a week, and when the next ones come. */
const board = (endsAt: number): Markup => html`
  <div class="quest-timer">${tLabel(tMisc("Resets in:"))}<b>${fmtQuestTimer(endsAt - serverNow())}</b></div>
  ${cards()}`;

// ---- the questlines

type Filter = typeof guild._qlTab;

const FILTERS: Readonly<Record<Filter, { colour: string; chain: keyof typeof QUEST_CHAINS }>> = {
  general: { colour: "#f59e0b", chain: "knights_vow" },
  melee: { colour: "#f87171", chain: "berserker_path" },
  ranged: { colour: "#4ade80", chain: "ranger_path" },
  magic: { colour: "#a78bfa", chain: "mages_path" },
};

const filterLabel = (filter: Filter): string => (filter === "general" ? tMisc("General") : tCombatStyle(filter));

function chooseQuestline(filter: Filter): void {
  guild._qlTab = filter;
  refreshTab("vael");
}

const zoneQuests: readonly Posted[] = Object.values(ZONES).flatMap(({ id }) =>
  STANDALONE_QUESTS.filter(({ zone }) => zone === id)
    .sort(byRank)
    .map((quest) => ({ quest })),
);

/** The first quest of a zone stands under its name, the first of all under the name of their kind, too. */
const withZones = (quests: readonly Posted[]): Posted[] =>
  quests.map(({ quest }, i) => {
    const { zone } = quest;
    if (!zone || zone === quests[i - 1]?.quest.zone) return { quest };
    const kind = i === 0 && html`<h3 class="questline">${tMisc("Zone Quests")}</h3>`;
    return { quest, title: html`${kind}<h4 class="quest-zone">${tPlace(ZONES[zone].name)}</h4>` };
  });

/** What hangs on the board, from top to bottom. */
function posted(): readonly Posted[] {
  const post = (ids: readonly string[]): Posted[] =>
    ids.flatMap((id) => getQuestDef(id) ?? []).map((quest) => ({ quest }));
  if (guild.guildSubTab !== "questlines")
    return post(game.quests[guild.guildSubTab]).sort((a, b) => byRank(a.quest, b.quest));
  const steps = post(QUEST_CHAINS[FILTERS[guild._qlTab].chain].quests.map(({ id }) => id));
  return guild._qlTab === "general" ? [...steps, ...withZones(zoneQuests)] : steps;
}

function questlines(): Markup {
  const chosen = guild._qlTab;
  return html`
    <div class="tabs">
      ${(Object.keys(FILTERS) as Filter[]).map(
        (filter) => html`
          <button class="${filter === chosen && "on"}" style="--tab:${FILTERS[filter].colour}"
            ${tap(chooseQuestline, filter)}>${filterLabel(filter)}</button>`,
      )}
    </div>
    <h3 class="questline">${QUEST_CHAINS[FILTERS[chosen].chain].name}</h3>
    ${cards()}`;
}

// ---- the board

const TABS = { daily: "Daily", weekly: "Weekly", questlines: "Questlines" } as const;
type GuildTab = keyof typeof TABS;

function chooseTab(tab: GuildTab): void {
  guild.guildSubTab = tab;
  refreshTab("vael");
}

function quests(): Markup {
  const { lastDailyDay, lastWeeklyWeek } = game.quests;
  if (guild.guildSubTab === "questlines") return questlines();
  return guild.guildSubTab === "daily" ? board((lastDailyDay + 1) * DAY_MS) : board((lastWeeklyWeek + 1) * WEEK_MS);
}

/** The Adventurer's Guild, where quests are handed out and paid. */
export function renderAdventurerGuild(): Markup {
  const { dailyDone = 0, weeklyDone = 0, questlineDone = 0 } = game.quests.stats ?? {};
  const counts = [
    tAmount(`${dailyDone}`, tMisc("Daily")),
    tAmount(`${weeklyDone}`, tMisc("Weekly")),
    tAmount(`${questlineDone}`, tPlace("Questline")),
  ].map((count) => count.replaceAll(" ", "\u00a0"));
  const done = tLabel(tPlace("Quests done:")) + counts.join(" · ");
  return html`<div id="${boardId()}">
    ${townHead("guild", "Adventurer's Guild", done)}
    <div class="tabs" style="--tab:var(--green)">
      ${(Object.keys(TABS) as GuildTab[]).map(
        (tab) =>
          html`<button class="${tab === guild.guildSubTab && "on"}" ${tap(chooseTab, tab)}>${tMisc(TABS[tab])}</button>`,
      )}
    </div>
    ${quests()}</div>`;
}

/** Who comes through the door finds the quests of the day. */
export function enterGuild(): void {
  guild.guildSubTab = "daily";
  goToTown("guild");
}
