/*
 * Draws the items tab: stats, gear buttons, worn gear, set bonuses and tools on top, the
 * searchable bag below. Each picture goes through three steps: `before` notes the scroll position
 * during a search, `draw` builds the markup, and `drawn` corrects what markup alone cannot, namely
 * field values and scroll position. The first picture leaves out the rows of the bag, and a second
 * one adds them if a section is open. The search text itself is kept in `inventoryFilter`, so it
 * outlives each redraw.
 */
import { gatheringSetText, vampireSetText } from "../parts/set-bonus";
import "./items.css";
import { icon, skillIcon } from "../art/icon";
import { vampireSetBonus } from "../bonuses/boss-set";
import { swbSetBonus } from "../bonuses/multipliers";
import { museumUnlocked } from "../bonuses/museum";
import { showStatsLegend, statBoxes } from "../combat/stat-boxes.screen";
import { EQUIPMENT, type Equipment } from "../content/equipment";
import { SKILL_BOSSES, WORLD_BOSS } from "../content/weekly-bosses";
import { events } from "../core/events";
import { STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { type Hole, html, type Markup } from "../core/markup";
import { refreshTab, type TabScreen } from "../core/screen";
import { isOn, toggleSwitch } from "../core/switches";
import { cellText } from "../core/syllables";
import { tap, typed } from "../core/taps";
import { _fill, tCombatStyle, tLabel, tMisc, tMon, tPlace, tSkill } from "../core/text";
import { oncePainted } from "../core/timers";
import { type CombatStyle, GATHERING_SKILLS } from "../core/types";
import { equipBestGear } from "../gear/best-gear";
import { showSkillingPicker } from "../gear/gear.screen";
import { openToolSlot, unequipTool } from "../gear/tools";
import { weightsPanel } from "../gear/weights.screen";
import { wornGear } from "../gear/worn";
import { wornGrid } from "../gear/worn.screen";
import { blessingTile, effectTile, petTile, toolTile } from "../skilling/skill-head.screen";
import { goToTown } from "../town/view";
import { activeEffects } from "./active-effects.screen";
import { inventoryFilter, searching } from "./filter";
import { invFilterInput } from "./filter.screen";
import { noteDrawn } from "./live.screen";
import { inventorySections } from "./sections";
import { goToItemsToolShop, inventorySection, sectionPlaces } from "./sections.screen";

// ---- what the player is worth in a fight

const openLog = (): void => events.logWanted.emit();

/**
 * The museum button appears only once the museum is unlocked; the log button merely emits an
 * event, so this screen needs no import of the log.
 */
const myStats = (): Markup => html`
    <div class="card my-stats">
      <div class="stats-head">
        <h2>${cellText(tMisc("My Stats"))}</h2>
        ${museumUnlocked() && html`<button class="to-town" ${tap(goToTown, "museum")}>${icon("museum", 18)}${tPlace("Museum")}</button>`}
        <button class="to-town" ${tap(openLog)}>${icon("adventure_log", 18)}${tMisc("Adventure Log")}</button>
        <button class="round-btn" title="${tMisc("Stat abbreviations")}" aria-label="${tMisc("Stat abbreviations")}" ${tap(showStatsLegend)}>?</button>
      </div>
      ${statBoxes()}
      ${weightsPanel(tMisc("Auto-equip weights:"), "before")}
    </div>`;

// ---- gear

// biome-ignore format: a table
const STYLES: readonly { style: CombatStyle; skill: "attack" | "ranged" | "magic" }[] = [
  { style: "melee", skill: "attack" },
  { style: "ranged", skill: "ranged" },
  { style: "magic", skill: "magic" },
];

/** What the worn gear does for skills, by its colour; nothing when it does nothing. */
function skillingColor(amulet: Equipment | undefined): string | undefined {
  // The first match wins: gathering speed on the amulet, then production speed, then skill XP on
  // any worn piece. An amulet with both speeds therefore shows the gathering colour.
  if (amulet?.gathSpeed) return STAT_COLOR.gather;
  if (amulet?.prodSpeed) return "#fbbf24";
  const skillXp = Object.values(game.equip).some((name) => name && EQUIPMENT[name]?.skillXp);
  return skillXp ? STAT_COLOR.skillxp : undefined;
}

/**
 * A `color` of false or undefined leaves the button unlit and without an accent. `call` is the
 * markup for the button's attributes, so it can carry a tap and other attributes together.
 */
const gearButton = (label: string, picture: Markup, color: string | false | undefined, call: Markup): Markup =>
  html`<button class="gear-btn ${color && "on"}" style="${color && `--accent:${color}`}" ${call}>${picture}<span>${label}</span></button>`;

function bestGear(): Markup {
  // The amulet decides both the picture and the colour of the skilling button: production speed
  // shows crafting, anything else mining.
  const amulet = wornGear("amulet");
  return html`
    <div class="gear-btns">
      ${STYLES.map(({ style, skill }) =>
        gearButton(
          tCombatStyle(style),
          skillIcon(skill, 18),
          (game.combatStyle ?? "melee") === style && STAT_COLOR[style],
          html`${style === "melee" && html`data-tut="equip-melee"`} ${tap(equipBestGear, style)}`,
        ),
      )}
      ${gearButton(
        tMisc("Skilling"),
        skillIcon(amulet?.prodSpeed ? "crafting" : "mining", 18),
        skillingColor(amulet),
        tap(showSkillingPicker),
      )}
    </div>`;
}

/**
 * Gives one line for each set of which at least one piece is worn. The others leave false in the
 * list, which draws nothing, and the nested list of skill bosses needs no flattening.
 */
function setLines(): Hole {
  // A null bonus means that too few pieces are worn, and the line then tells how many are needed.
  const line = (colour: string, set: string, bonus: string | null): Markup =>
    html`<p style="color:${colour}">${set} · ${bonus ?? tMisc("3 pieces for the set bonus")}</p>`;
  const vampire = vampireSetBonus();
  return [
    vampire.pieces > 0 && line(WORLD_BOSS.color, _fill(tMisc("Ashlyn's set {0}/6"), vampire.pieces), vampireSetText()),
    SKILL_BOSSES.map(({ name, skill }) => {
      const { pieces } = swbSetBonus(skill);
      return (
        pieces > 0 &&
        line(STAT_COLOR.gather, `${tLabel(_fill(tMisc("{0} set:"), tMon(name)))}${pieces}/6`, gatheringSetText(skill))
      );
    }),
  ];
}

// ---- the bag

function inventoryHead(): Markup {
  const hides = isOn("hideWeakerGear");
  return html`
    <div class="bag-head">
      <h2>${tMisc("Inventory")}</h2>
      <button class="weaker" role="switch" aria-checked="${String(hides)}" ${tap(toggleSwitch, "hideWeakerGear")}>
        ${tMisc("Hide weaker gear")} <span class="pill ${hides && "on"}">${hides ? tMisc("ON") : tMisc("OFF")}</span>
      </button>
    </div>
    <input id="inv-filter" type="text" placeholder="${tMisc("Filter items")}" aria-label="${tMisc("Filter items")}"
      enterkeyhint="search" autocomplete="off" autocorrect="off" autocapitalize="off" spellcheck="false"
      ${typed(invFilterInput)}>`;
}

/** All that stands above the bag. */
const loadout = (): Markup => html`
  <div class="loadout-tiles">${blessingTile()}${petTile()}${effectTile()}</div>
  ${activeEffects()}
  ${myStats()}
  ${bestGear()}
  ${wornGrid()}
  <div class="gear-notes">${setLines()}<p>${tMisc("Tap slot to view stats • Tap empty slot to equip")}</p></div>
  <div class="stats-head tools-title">
    <h2>${tMisc("Tools")}</h2>
    <button class="to-town" ${tap(goToItemsToolShop)}>${icon("tool_shop", 20)}${tPlace("Tool Shop")}<i class="fold-arrow"></i></button>
  </div>
  <div class="loadout-tiles">${GATHERING_SKILLS.map((skill) =>
    toolTile(skill, tap(unequipTool, skill), {
      picture: skillIcon(skill, 18),
      name: tSkill(skill),
      none: tMisc("none owned"),
      find: tap(openToolSlot, skill),
    }),
  )}</div>
  ${inventoryHead()}`;

/** The tab opens at its top, so the rows of the bag come after the first picture. */
function bag(): Markup {
  // Asks the page as it stands before this picture replaces it. On the first picture `#inventory`
  // is not there yet, so the sections come without rows; on later ones it is, and they get them.
  const withRows = document.getElementById("inventory") !== null;
  const texts = new Map(inventorySections().map((section) => [section.key, inventorySection(section, withRows)]));
  // True only during a search in which no section has any text. Without a search the message stays
  // hidden, even when the bag is empty.
  const isEmpty = searching() && ![...texts.values()].some(({ text }) => text);
  return html`
    <p id="inv-filter-empty" ${!isEmpty && html`hidden`}>${tMisc("Nothing matches")}</p>
    <div id="inventory">${sectionPlaces(texts)}</div>
    <div id="inv-filter-spacer" data-host></div>`;
}

const renderItemsTab = (): Markup => html`<section id="items-top">${loadout()}</section>${bag()}`;

/** While the player searches, the list stays where it is: room at its end makes up for what it has lost in height. */
function keepPlace(main: HTMLElement, scrolled: number): void {
  // The order of the steps counts. The old room is removed first, or it would be part of
  // `scrollHeight` and be counted twice. Scrolled to 900 in a view 700 high, with the content
  // shrunk to 1000, the room becomes 900 + 700 - 1000 = 600, just enough for 900 to be reachable
  // again.
  const room = document.getElementById("inv-filter-spacer");
  // Goes on without a search if room is left over from one, so that the end of the list loses its
  // empty space.
  if (!room || (!searching() && !room.style.height)) return;
  room.style.height = "";
  if (!searching()) return;
  room.style.height = `${Math.max(0, scrolled + main.clientHeight - main.scrollHeight)}px`;
  // The browser may have moved the page up while the list was shorter, so the position is set
  // again once there is room for it.
  main.scrollTop = scrolled;
}

/** Brings the fields in line with the markup: a field that was touched keeps its own value. */
function setFields(main: HTMLElement): void {
  // Once a slider has been moved, a new `value` attribute no longer moves it, so the property is
  // set from it. A slider being dragged is skipped, or it would jump away under the finger.
  for (const slider of main.querySelectorAll<HTMLInputElement>("input[type=range]:not(:active)"))
    slider.value = slider.defaultValue;
  const filter = main.querySelector<HTMLInputElement>("#inv-filter");
  // Compares with the raw text, not the folded one, so capitals, accents and spaces stay as typed.
  // Writing only on a difference leaves the cursor alone while the player types.
  if (filter && filter.value !== inventoryFilter._invFilterRaw) filter.value = inventoryFilter._invFilterRaw;
}

/**
 * Carries the scroll position from `before` to `drawn`. It is renewed only during a search, and
 * `keepPlace` does not use it otherwise.
 */
let scrolled = 0;

export const itemsScreen: TabScreen = {
  draw: renderItemsTab,
  before(main) {
    // The search text is set before the tab is refreshed, so the first letter typed already counts
    // as searching and the position before the list shrinks is caught.
    if (searching()) scrolled = main.scrollTop;
  },
  drawn(main, isNew) {
    noteDrawn();
    // Fields come before the place is kept, so that the scroll position is the last thing set on
    // the finished page.
    setFields(main);
    keepPlace(main, scrolled);
    // An open section in a new picture still lacks its rows. Once that picture is painted, the tab
    // is drawn again; `#inventory` then exists, so `bag` includes them. With every section closed,
    // the second drawing is spared.
    if (isNew && main.querySelector('#inventory [aria-expanded="true"]')) oncePainted(() => refreshTab("items"));
  },
};
