/*
 * Draws the window in which a blessing is chosen, and handles the taps inside it. The open tab is
 * kept in module state, while favorites, the active blessing and the switch live elsewhere and are
 * read again at each draw. The handlers for the tab, the star and the switch change one thing and
 * then redraw the whole window; choosing a blessing closes it instead.
 */
import { icon } from "../art/icon";
import { findPrayer, shownPrayers, toggleFavoritePrayer, togglePrayer } from "../bonuses/prayers";
import { type Prayer, TOME_UNLOCKED_PRAYERS } from "../content/prayers";
import { game } from "../core/game";
import { getLevel } from "../core/levels";
import { html, type Markup } from "../core/markup";
import { isOn, toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { tMisc, tPray } from "../core/text";
import { hiddenLine, type ListTab, star, switchRow } from "../parts/controls";
import { colorizePetDesc } from "../parts/descriptions";
import { closePicker, showPicker, takeOffRow } from "../parts/picker";
import { level } from "./skill-rows.screen";

/**
 * Kept outside the drawing, so that a redraw after a star or the switch stays on the same tab.
 */
const picker = { _prayerPickerTab: "all" as ListTab };

const TOME_COLOR = "#e040fb";
const ICON_SIZE = 32;

/** Lets the player choose a blessing. */
export const openPrayerPicker = (): void => _setPrayerPickerTab(game.favoritePrayers.length ? "favorites" : "all");

function _setPrayerPickerTab(tab: ListTab): void {
  picker._prayerPickerTab = tab;
  _renderPrayerPicker();
}

function _toggleFavoritePrayerInPicker(id: string): void {
  toggleFavoritePrayer(id);
  _renderPrayerPicker();
}

function _toggleHideWeakerInPicker(): void {
  toggleSwitch("hideWeakerBlessings");
  _renderPrayerPicker();
}

/** Activates a blessing, or lets go of the active one. */
function choosePrayer(id: string): void {
  closePicker();
  togglePrayer(id);
}

/**
 * A blessing of exactly the player's level is open: at Divinity 20, level 20 is open and level 21
 * is locked.
 */
const isLocked = (prayer: Prayer): boolean => prayer.level > getLevel(game.skills.divinity);

function prayerRow(prayer: Prayer): Markup {
  const { id, name, desc } = prayer;
  const locked = isLocked(prayer);
  const active = game.activePrayer === id;
  const tome = TOME_UNLOCKED_PRAYERS.includes(prayer);
  // The row takes a tap only when it is neither locked nor active; letting go of the active
  // blessing has its own row at the end of the list. The star has no such condition, so a locked
  // blessing can be a favorite too.
  return html`
    <div class="pick-row list-row ${locked && "locked"} ${active && "chosen"}"
      style="--accent:${tome ? TOME_COLOR : "var(--purple)"}" ${!locked && !active && tap(choosePrayer, id)}>
      ${icon("prayer", ICON_SIZE)}
      <div class="pick-text">
        <div class="pick-name">
          <b>${tPray(name)}</b>
          ${active && html`<small class="text-green">${tMisc("(active)")}</small>`}
          ${locked && html`<small class="missing">${level(prayer.level)}</small>`}
          ${tome && html`<small style="color:${TOME_COLOR}">${tMisc("Tome")}</small>`}
        </div>
        <div class="pick-line">${colorizePetDesc(desc)}</div>
      </div>
      ${star(game.favoritePrayers.includes(id), _toggleFavoritePrayerInPicker, id)}
    </div>`;
}

function _renderPrayerPicker(): void {
  const tab = picker._prayerPickerTab;
  const { shown, hidden } = shownPrayers(tab === "favorites");
  // Sorts in place, so the array from `shownPrayers` must not be one whose order matters
  // elsewhere. At Divinity 20, levels 35, 20 and 5 become 5, 20, 35, the locked one last.
  shown.sort((a, b) => Number(isLocked(a)) - Number(isLocked(b)) || a.level - b.level);
  // Read apart from `shown`, so the row for letting go is there even when the active blessing is
  // hidden as weaker or isn't on the open tab.
  const active = game.activePrayer;
  showPicker({
    title: tMisc("Select Blessing"),
    tab,
    setTab: _setPrayerPickerTab,
    controls:
      tab === "all" &&
      switchRow(tMisc("Hide weaker blessings"), isOn("hideWeakerBlessings"), tap(_toggleHideWeakerInPicker)),
    list: html`
      ${!shown.length && html`<p class="pick-empty">${tMisc("No favorites yet, tap the star on any blessing to save it here.")}</p>`}
      ${shown.map(prayerRow)}
      ${hiddenLine(hidden, tMisc("{0} weaker blessing hidden"), tMisc("{0} weaker blessings hidden"))}
      ${
        active &&
        takeOffRow(
          icon("prayer", ICON_SIZE),
          tPray(findPrayer(active)?.name ?? tMisc("Active Blessing")),
          tMisc("Tap to deactivate"),
          tap(choosePrayer, active),
        )
      }`,
  });
}
