import { INTERFACE_ICONS } from "../art/interface-icons";
import { html, raw } from "../core/markup";
import { patchIfNew } from "../core/patch";
import { screen, switchTab } from "../core/screen";
import { tap } from "../core/taps";
import { tNav } from "../core/text";
import type { TabId } from "../core/types";

const BUTTONS: readonly { tab: TabId; label: string; icon: string }[] = [
  { tab: "skills", label: "Skills", icon: "skills" },
  { tab: "combat", label: "Combat", icon: "combat" },
  { tab: "items", label: "Items", icon: "bag" },
  { tab: "map", label: "Map", icon: "map" },
  { tab: "tools", label: "Tools", icon: "tools" },
  { tab: "shop", label: "Account", icon: "account" },
];

export function renderNav(): void {
  const bar = document.getElementById("nav-bar");
  if (!bar) return;
  const row = html`<div class="nav-row">${BUTTONS.map(
    ({ tab, label, icon }) => html`
      <button class="nav-btn" data-tab="${tab}" ${tap(switchTab, tab)}>
        ${raw(INTERFACE_ICONS[icon] ?? "")}<span>${tNav(label)}</span>
      </button>`,
  )}</div>`;
  patchIfNew(bar, row.text);
  for (const button of bar.querySelectorAll<HTMLElement>(".nav-btn"))
    button.classList.toggle("active", button.dataset.tab === screen.currentTab);
}
