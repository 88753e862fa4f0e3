import { INTERFACE_ICONS } from "../art/interface-icons";
import { html, raw } from "../core/markup";
import { screen, switchTab } from "../core/screen";
import { show } from "../core/show";
import { tap } from "../core/taps";
import { tNav } from "../core/text";
import type { TabId } from "../core/types";

/** The town, the forge, the event and the bosses have none: they are places on the map. */
const BUTTONS: readonly { tab: TabId; label: string; icon: string }[] = [
  { tab: "skills", label: "Skills", icon: "skills" },
  { tab: "combat", label: "Combat", icon: "combat" },
  { tab: "items", label: "Items", icon: "bag" },
  { tab: "map", label: "Map", icon: "map" },
  { tab: "tools", label: "Tools", icon: "tools" },
  { tab: "shop", label: "Account", icon: "account" },
];

export function renderNav(): void {
  const row = html`<div class="nav-row">${BUTTONS.map(
    ({ tab, label, icon }) => html`
      <button class="nav-btn ${tab === screen.currentTab && "active"}" data-tab="${tab}" ${tap(switchTab, tab)}>
        ${raw(INTERFACE_ICONS[icon] ?? "")}<span>${tNav(label)}</span>
      </button>`,
  )}</div>`;
  show(document.getElementById("nav-bar"), row);
}
