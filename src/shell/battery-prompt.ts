import { closeLayer, layerOpen, modalOpen } from "../core/dialogs";
import { game, hasGame } from "../core/game";
import { html, type Markup } from "../core/markup";
import { saveGame } from "../core/save";
import { refreshTab } from "../core/screen";
import { tap } from "../core/taps";
import { rich, tMisc } from "../core/text";
import { after } from "../core/timers";
import { battery, openBatterySettings, refreshBatteryStatus } from "../offline/battery";
import { platform } from "../platform/platform";
import { _termsOwed, showFirstRunLayer } from "./first-run";

const ID = "battery-modal";
const PROMPT_MS = 1500;
const OTHER_LAYERS = ["signin-banner", "terms-modal", "welcome-modal", "language-modal", ID];

const good = (text: string): Markup => html`<b class="text-green">${text}</b>`;

/** What the phone says of its battery shows in the shops, and may have been changed while the player was away. */
export function followBattery(): void {
  platform.onVisibility(() => {
    if (platform.visible()) void showBattery();
  });
  void showBattery().then(() => after(PROMPT_MS, showBatteryPrompt));
}

async function showBattery(): Promise<void> {
  await refreshBatteryStatus();
  refreshTab("shop");
  refreshTab("vael");
}

/** Asks once to let the game run in the background, when nothing else is on the screen. */
function showBatteryPrompt(): void {
  if (battery._batteryUnrestricted !== false || !hasGame() || game.batteryPromptSeen) return;
  if (_termsOwed() || modalOpen() || OTHER_LAYERS.some(layerOpen)) return;
  const unrestricted = good(tMisc("Unrestricted"));
  const settings = html`<b class="text-gold">${tMisc("Open Settings")}</b>`;
  showFirstRunLayer(
    ID,
    html`<div class="first-run-card narrow">
      <h2>${tMisc("Keep your offline progress")}</h2>
      <p>${rich(tMisc("Android can pause the game in the background and skip your offline rewards. Setting the battery to {0} keeps it working."), unrestricted)}</p>
      <p>${rich(tMisc("Tap {0}, then set Battery (or App battery usage) to {1}."), settings, unrestricted)}</p>
      <button class="btn battery-open" ${tap(goToSettings)}>${tMisc("Open Settings")}</button>
      <button class="btn" ${tap(closeBatteryPrompt)}>${tMisc("Maybe later")}</button>
    </div>`,
  );
}

function goToSettings(): void {
  void openBatterySettings();
  closeBatteryPrompt();
}

function closeBatteryPrompt(): void {
  closeLayer(ID);
  if (!hasGame()) return;
  game.batteryPromptSeen = true;
  saveGame();
}
