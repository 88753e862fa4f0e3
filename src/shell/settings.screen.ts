import { INTERFACE_ICONS } from "../art/interface-icons";
import { accountCard } from "../cloud/account.screen";
import { showDeleteAccountInfo } from "../cloud/delete-account.screen";
import { showPrivacyPolicyWarning, showTermsWarning } from "../cloud/legal.screen";
import { resetGame } from "../cloud/reset.screen";
import { game } from "../core/game";
import { html, type Markup, NOTHING, raw } from "../core/markup";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import { isOn, type Switch, toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { curLang, LANGS, setLang, tMisc, tSkill } from "../core/text";
import { notify } from "../core/toasts";
import { weightsPanel } from "../gear/weights.screen";
import { battery, openBatterySettings } from "../offline/battery";
import {
  toggleFoodOutNotif,
  toggleGoalNotif,
  toggleMatsOutNotif,
  toggleQuestDoneNotif,
} from "../offline/notifications";
import { _applyWakeLock } from "../offline/wake-lock";
import { onOff } from "../parts/controls";
import { pill, settingGroup, settingRow, toggleRow } from "../parts/settings";
import { platform } from "../platform/platform";
import { settings } from "../platform/settings";
import { _ssLookRows } from "../scene/look.screen";
import { toggleHideThievingMax } from "../skilling/thieving";
import { soundSettings } from "../sound/settings.screen";
import { showChangelogs } from "../tools/changelog.screen";
import { forgeStylePills } from "../town/forge-styles.screen";
import { COLOR_MODES, type ColorMode, setColorblindMode } from "./color-mode";

const switchPill = (label: string, setting: Switch): Markup => pill(label, isOn(setting), tap(toggleSwitch, setting));

function joinCommunity(): void {
  if (settings.communityInvite) platform.openInBrowser(settings.communityInvite);
  else notify("The players' chat server is not set up for this copy.");
}

const community = (): Markup => html`
  <h2 class="section-title">${tMisc("Community")}</h2>
  <div class="card">
    ${settingRow(tMisc("Discord Server"), null, html`<button class="btn btn-sm brand-btn" ${tap(joinCommunity)}>${raw(INTERFACE_ICONS.discord ?? "")}${tMisc("Join")}</button>`)}
  </div>`;

const languages = (): Markup =>
  settingRow(
    tMisc("Language"),
    null,
    html`${LANGS.map(({ code, label }) => pill(label, code === curLang(), tap(setLang, code)))}`,
  );

// ---- display

const weakerItems = (): Markup => html`
  ${switchPill(tMisc("Gear"), "hideWeakerGear")}
  ${switchPill(tMisc("Blessings"), "hideWeakerBlessings")}
  ${switchPill(tMisc("Forge"), "hideWeakerForge")}
  ${pill(tSkill("thieving"), isOn("hidePickpocketMax") && isOn("hideHeistMax"), tap(toggleHideThievingMax), { tip: "Pickpockets + Heists" })}
  ${switchPill(tMisc("Bones"), "hideWeakerBones")}`;

function toggleKeepScreenOn(): void {
  game.keepScreenOn = !game.keepScreenOn;
  saveGame();
  void _applyWakeLock();
  render();
}

const display = (): Markup => html`
  ${settingRow(tMisc("Hide weaker items"), tMisc("Skip lower-tier entries when a better one is owned/unlocked"), weakerItems())}
  ${settingRow(tMisc("Forge styles"), tMisc("Choose which gear styles show in the Forge and Auto Forge"), forgeStylePills())}
  ${toggleRow(tMisc("Loot popups"), tMisc("Show loot notifications"), "showLootPopups")}
  ${toggleRow(tMisc("Combat effects"), tMisc("Slash, arrow and magic visual effects during combat"), "combatEffects")}
  ${toggleRow(tMisc("Skill animations"), tMisc("Animated scene on each skill page"), "skillEffects")}
  ${toggleRow(tMisc("Timers as text"), tMisc("Potion, candy and whistle timers show names instead of icons"), "fxText")}
  ${
    platform.phone.keepAwake !== null &&
    settingRow(
      tMisc("Keep screen on"),
      tMisc("Stops the screen sleeping while the app is open (uses more battery)"),
      onOff(game.keepScreenOn === true, tap(toggleKeepScreenOn)),
    )
  }`;

// ---- the others

const combat = (): Markup => html`
  ${toggleRow(tMisc("Ammo: use worst first"), tMisc("Cycles arrows & spells from weakest to strongest in combat"), "ammoWorstFirst")}
  ${toggleRow(tMisc("Food: use worst first"), tMisc("Auto-eats lowest heal food first, saving best for later"), "foodWorstFirst")}
  ${weightsPanel(tMisc("Auto-equip weights"), "above")}
  ${toggleRow(tMisc("Always auto-equip best rune"), tMisc("Equips best rune when auto-equipping magic, ignoring worst-first"), "alwaysBestRune")}`;

const notifications = (): Markup =>
  settingRow(
    tMisc("Push notifications"),
    tMisc("Phone alerts while the app is closed"),
    html`
      ${pill(tMisc("Materials"), isOn("matsOutNotif"), tap(toggleMatsOutNotif), { tip: "~5 min before crafting/cooking/smithing/divinity materials run out" })}
      ${pill(tMisc("Food"), isOn("foodOutNotif"), tap(toggleFoodOutNotif), { tip: "~5 min before your food runs out in a fight" })}
      ${pill(tMisc("Skill Goal"), isOn("goalNotif"), tap(toggleGoalNotif), { tip: "When a skill goal level is reached" })}
      ${pill(tMisc("Quest"), isOn("questDoneNotif"), tap(toggleQuestDoneNotif), { tip: "When a daily or weekly quest you are progressing completes" })}`,
  );

function batteryUse(): Markup {
  const free = battery._batteryUnrestricted;
  if (free === null) return NOTHING;
  const state = free
    ? html`<b class="text-green">${tMisc("Unrestricted")}</b>`
    : html`<b class="battery-limited">${tMisc("Optimized")}</b>`;
  return settingGroup(
    tMisc("Battery"),
    html`${settingRow(tMisc("Battery usage"), tMisc("Unrestricted keeps offline progress and alerts reliable"), state)}
      ${!free && html`<button class="btn wide battery-limited" ${tap(openBatterySettings)}>${tMisc("Set to Unrestricted")}</button>`}`,
  );
}

const colors = (): Markup =>
  settingRow(
    tMisc("Combat number colors"),
    tMisc("Adjust damage/heal colors for color vision"),
    html`${Object.entries(COLOR_MODES).map(([mode, label]) =>
      pill(tMisc(label), (game.colorblindMode ?? "none") === mode, tap(setColorblindMode, mode as ColorMode)),
    )}`,
  );

const info = (): Markup => html`
  <button class="btn wide" ${tap(showChangelogs)}>${tMisc("View Changelog")}</button>
  <div class="dialog-buttons">
    <button class="btn" ${tap(showPrivacyPolicyWarning)}>${tMisc("Privacy Policy")}</button>
    <button class="btn" ${tap(showTermsWarning)}>${tMisc("Terms of Service")}</button>
  </div>`;

const gameData = (): Markup => html`
  <div class="dialog-buttons">
    <button class="btn bad" ${tap(resetGame)}>${tMisc("Reset Progress")}</button>
    <button class="btn bad" ${tap(showDeleteAccountInfo)}>${tMisc("Delete Account")}</button>
  </div>`;

/** The Account tab: who plays, and everything that can be set. */
export const renderShopTab = (): Markup => html`<div id="shop-page">
  <h2 class="section-title" id="shop-account-section">${tMisc("Account")}</h2>
  ${accountCard()}
  ${community()}
  <h2 class="section-title">${tMisc("Settings")}</h2>
  <div class="card">
    ${settingGroup(tMisc("Language"), languages())}
    ${settingGroup(tMisc("Display"), display())}
    ${settingGroup(tMisc("Character"), _ssLookRows())}
    ${settingGroup(tMisc("Auto-equip & Combat"), combat())}
    ${settingGroup(tMisc("Audio"), soundSettings())}
    ${settingGroup(tMisc("Notifications"), notifications())}
    ${batteryUse()}
    ${settingGroup(tMisc("Accessibility"), colors())}
    ${settingGroup(tMisc("Info"), info())}
    ${settingGroup(tMisc("Game Data"), gameData())}
  </div>
</div>`;
