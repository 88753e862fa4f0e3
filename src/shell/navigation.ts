import { INTERFACE_ICONS } from "../art/interface-icons";
import { html, raw } from "../core/markup";
import { screen, switchTab } from "../core/screen";
import { show } from "../core/show";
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

/** The town, the forge, the event and the bosses have no button: they are places on the map. */
const isOnMap = (tab: TabId): boolean => !BUTTONS.some((button) => button.tab === tab);

const lookOf = (tab: TabId): string | false =>
  tab === screen.currentTab ? "active" : tab === "map" && isOnMap(screen.currentTab) && "leads-here";

export function renderNav(): void {
  const row = html`<div class="nav-row">${BUTTONS.map(
    ({ tab, label, icon }) => html`
      <button class="nav-btn ${lookOf(tab)}" data-tab="${tab}" ${tap(switchTab, tab)}>
        ${raw(INTERFACE_ICONS[icon] ?? "")}<span>${tNav(label)}</span>
      </button>`,
  )}</div>`;
  show(document.getElementById("nav-bar"), row);
}
