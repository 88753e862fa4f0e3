/*
 * Draws the town tab: the streets with a card for each building, or the page of the building named
 * by town.vaelSubView. BUILDINGS describes the cards, VIEWS holds the pages, and lockOf joins both
 * to say whether a door opens. Cards and inside ask the same lockOf, so setting the view alone
 * does not get the player past a lock. While the player is on the map or in the streets,
 * warmUpTown draws the pages out of sight, taking them one by one from the shared list cold.
 */
import "./vael.css";
import { icon } from "../art/icon";
import { lodgeUnlocked } from "../bonuses/bestiary";
import { museumUnlocked } from "../bonuses/museum";
import { html, type Markup } from "../core/markup";
import { screen, switchTab, type TabScreen } from "../core/screen";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { tLockBoss, tMisc, tPlace } from "../core/text";
import { after, cancel } from "../core/timers";
import { enterGuild, renderAdventurerGuild } from "../quests/guild.screen";
import { checkQuestRefresh } from "../quests/refresh";
import { fillBoard } from "../quests/sets";
import { readSoon } from "../world/community.screen";
import { renderVaelCommunityCenter } from "./community-center.screen";
import { renderVaelEnchanter } from "./cosmetic-shop.screen";
import { renderForgeTab } from "./forge.screen";
import { renderVaelBestiary } from "./lodge.screen";
import { renderVaelMuseum } from "./museum.screen";
import { renderVaelPetShop } from "./pet-shop.screen";
import { renderSellList } from "./sell.screen";
import { updateLimitedStock } from "./stock";
import { renderVaelSupplyShop } from "./supply-shop.screen";
import { renderVaelToolShop } from "./tool-shop.screen";
import { goToTown, type TownView, town } from "./view";

/**
 * A view without an entry has no page: "city" falls through to the streets, and a building whose
 * view is absent here counts as locked.
 */
const VIEWS: Readonly<Partial<Record<TownView, () => Markup>>> = {
  guild: renderAdventurerGuild,
  supplies: renderVaelSupplyShop,
  pets: renderVaelPetShop,
  enchanter: renderVaelEnchanter,
  community: renderVaelCommunityCenter,
  tools: renderVaelToolShop,
  museum: renderVaelMuseum,
  bestiary: renderVaelBestiary,
};

interface Building {
  icon: string;
  name: string;
  about: string;
  view?: TownView;
  /** What keeps the door shut, if anything does. */
  closed?(): string | false;
}

const BUILDINGS: readonly Building[] = [
  {
    icon: "guild",
    name: "Adventurer's Guild",
    about: "Daily quests, weekly challenges, and epic questlines.",
    view: "guild",
  },
  { icon: "supply_shop", name: "Supply Shop", about: "Stock up on materials and essentials.", view: "supplies" },
  { icon: "pet_shop", name: "Pet Shop", about: "Adopt a companion to aid your journey.", view: "pets" },
  { icon: "artificer", name: "Cosmetic Shop", about: "Attack effects and flair. Looks, not stats.", view: "enchanter" },
  {
    icon: "communitycenter",
    name: "Community Center",
    about: "Contribute to buffs for the whole realm.",
    view: "community",
  },
  { icon: "tool_shop", name: "Tool Shop", about: "Upgrade your gathering equipment.", view: "tools" },
  {
    icon: "hunterslodge",
    name: "Hunter's Lodge",
    about: "Track your hunts and earn drop bonuses.",
    view: "bestiary",
    closed: () => !lodgeUnlocked() && tLockBoss(tPlace("Verdant Meadows")),
  },
  {
    icon: "museum",
    name: "Museum",
    about: "Display your gear collection for permanent style bonuses.",
    view: "museum",
    closed: () => !museumUnlocked() && tLockBoss(tPlace("Ancient Dungeon")),
  },
  { icon: "hall", name: "Guild Hall", about: "Rank up and unlock exclusive perks." },
];

/**
 * Gives the text on the shut door, or false when it is open. A building's own condition comes
 * first, then the lack of a page: the Guild Hall has no view, so it reads "Under Construction".
 */
const lockOf = ({ view, closed }: Building): string | false =>
  closed?.() || ((!view || !VIEWS[view]) && tPlace("Under Construction"));

const enter = (view: TownView): void => (view === "guild" ? enterGuild() : goToTown(view));

function buildingCard(building: Building): Markup {
  const { view, icon: picture, name, about } = building;
  const lock = lockOf(building);
  // A locked card gets no tap handler at all, so the lock is more than a matter of looks.
  return html`
    <div class="card building ${lock && "locked"}" ${!lock && view && tap(enter, view)}>
      <div>${icon(picture, 36)}</div>
      <b>${tPlace(name)}</b>
      <p>${tPlace(about)}</p>
      <span class="${!lock && "text-green"}">${lock || tPlace("Enter")}</span>
    </div>`;
}

const streets = (): Markup => html`
  <div id="vael-city">
    <div class="town-gate"><h2>Vael</h2>
      <p>${tPlace("From a frontier camp to the most storied walled city in the realm.")}</p></div>
    <div class="buildings">${BUILDINGS.map(buildingCard)}</div>
  </div>`;

const WARM_UP_MS = 200;
/**
 * Pages that are still to be tried out. The forge and the sell list are named apart because VIEWS
 * does not hold them. Entries are taken out for good, so a warm-up that is broken off goes on
 * later with the rest.
 */
const cold = [renderForgeTab, renderSellList, ...Object.values(VIEWS)];

/** Lets the browser lay a page out that nobody sees: code, styles and letters take longest the first time. */
function layOut(page: Markup): void {
  const place = document.createElement("div");
  place.className = "out-of-sight";
  show(place, page);
  document.body.append(place);
  // Reading the rectangle forces the layout at once. Without it the element would be gone again
  // before the browser had any reason to measure it.
  place.getBoundingClientRect();
  place.remove();
}

const onTheWay = (): boolean =>
  screen.currentTab === "map" || (screen.currentTab === "vael" && town.vaelSubView === "city");

/**
 * The step that is waiting, so that a new call can replace it.
 */
let warmingUp: number | null = null;

/** Tries the buildings out, one after the other, while the player is on the way to them: no door should stick. */
export function warmUpTown(): void {
  // Drops a step that still waits, so repeated calls do not start a second chain beside the first.
  cancel(warmingUp);
  warmingUp = null;
  // Checked before every step, so the chain ends as soon as the player goes elsewhere or nothing
  // is left.
  if (!onTheWay() || !cold.length) return;
  warmingUp = after(WARM_UP_MS, () => {
    // The page leaves the list before it is drawn: one that throws is logged, not tried again, and
    // the next one still gets its turn.
    const draw = cold.shift();
    try {
      if (draw) layOut(draw());
    } catch (error) {
      console.error("Vael warm-up error:", error);
    }
    warmUpTown();
  });
}

function toMap(): void {
  switchTab("map");
}

/** The building that the player is in. One that fails leaves the way out open. */
function inside(): Markup | undefined {
  // No building has the view "city", so the result is undefined there and renderVaelTab shows the
  // streets; a locked building ends the same way.
  const building = BUILDINGS.find(({ view }) => view === town.vaelSubView);
  if (!building || lockOf(building)) return undefined;
  try {
    return VIEWS[town.vaelSubView]?.();
  } catch (error) {
    console.error("Vael render error:", error);
    return html`<p class="missing">Error loading quests.</p>
      <button class="btn" ${tap(toMap)}>${tMisc("Back to Map")}</button>`;
  }
}

/** The town: its streets, or the building that the player is in. */
const renderVaelTab = (): Markup => inside() ?? streets();

/** What else must be up to date before the player sees a building. */
const ARRIVALS: Readonly<Partial<Record<TownView, () => void>>> = {
  guild: fillBoard,
  supplies: updateLimitedStock,
  community: readSoon,
};

export const vaelScreen: TabScreen = {
  draw: renderVaelTab,
  settle() {
    checkQuestRefresh();
    // Only the views listed in ARRIVALS need this; for the others the call is skipped.
    ARRIVALS[town.vaelSubView]?.();
  },
};
