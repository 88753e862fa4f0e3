import "./settings.css";
import { accountCard } from "../cloud/account.screen";
import { showPrivacyPolicyWarning, showTermsWarning } from "../cloud/legal.screen";
import { html, type Markup } from "../core/markup";
import { isOn, type Switch, toggleSwitch } from "../core/switches";
import { tap } from "../core/taps";
import { curLang, LANGS, setLang, tMisc, tSkill } from "../core/text";
import { onOff } from "../parts/controls";
import { toggleHideThievingMax } from "../skilling/thieving";

const pill = (label: string, on: boolean, call: Markup): Markup =>
  html`<button class="pill ${on ? "on" : ""}" ${call}>${label}</button>`;

const row = (title: string, about: string | null, controls: Markup): Markup => html`
  <div class="setting">
    <div class="setting-text"><b>${title}</b>${about && html`<span>${about}</span>`}</div>
    <div class="setting-controls">${controls}</div>
  </div>`;

const toggleRow = (title: string, about: string, setting: Switch): Markup =>
  row(title, about, onOff(isOn(setting), tap(toggleSwitch, setting)));

const languages = (): Markup =>
  html`${LANGS.map(({ code, label }) => pill(label, code === curLang(), tap(setLang, code)))}`;

const weakerItems = (): Markup => html`
  ${pill(tMisc("Gear"), isOn("hideWeakerGear"), tap(toggleSwitch, "hideWeakerGear"))}
  ${pill(tMisc("Blessings"), isOn("hideWeakerBlessings"), tap(toggleSwitch, "hideWeakerBlessings"))}
  ${pill(tSkill("thieving"), isOn("hidePickpocketMax") && isOn("hideHeistMax"), tap(toggleHideThievingMax))}
  ${pill(tMisc("Bones"), isOn("hideWeakerBones"), tap(toggleSwitch, "hideWeakerBones"))}`;

/** The Account tab: who plays, and the settings of what there is to set. */
export const renderShopTab = (): Markup => html`
  <h2 class="section-title" id="shop-account-section">${tMisc("Account")}</h2>
  ${accountCard()}
  <h2 class="section-title">${tMisc("Settings")}</h2>
  <div class="card">
    <h3 class="setting-group">${tMisc("Language")}</h3>
    <div class="setting-pills">${languages()}</div>
    <h3 class="setting-group">${tMisc("Display")}</h3>
    ${row(tMisc("Hide weaker items"), tMisc("Skip lower-tier entries when a better one is owned/unlocked"), weakerItems())}
    ${toggleRow(tMisc("Loot popups"), tMisc("Show loot notifications"), "showLootPopups")}
    ${toggleRow(tMisc("Timers as text"), tMisc("Potion, candy and whistle timers show names instead of icons"), "fxText")}
    <h3 class="setting-group">${tMisc("Auto-equip & Combat")}</h3>
    ${toggleRow(tMisc("Ammo: use worst first"), tMisc("Cycles arrows & spells from weakest to strongest in combat"), "ammoWorstFirst")}
    ${toggleRow(tMisc("Food: use worst first"), tMisc("Auto-eats lowest heal food first, saving best for later"), "foodWorstFirst")}
    ${toggleRow(tMisc("Always auto-equip best rune"), tMisc("Equips best rune when auto-equipping magic, ignoring worst-first"), "alwaysBestRune")}
    <h3 class="setting-group">${tMisc("Info")}</h3>
    <div class="dialog-buttons">
      <button class="btn" ${tap(showPrivacyPolicyWarning)}>${tMisc("Privacy Policy")}</button>
      <button class="btn" ${tap(showTermsWarning)}>${tMisc("Terms of Service")}</button>
    </div>
  </div>`;
