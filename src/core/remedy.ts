import { html, type Markup } from "./markup";
import { tap } from "./taps";

/** What keeps the player from going on: "food", "arrows", "spells", "bones", "gear", "pet", "autoeat", "quests", "zone", or one item by its name. */
export type Lack = string;

interface Way {
  label: string;
  go(): void;
}

/** The ways out of a stop; the shell fills them in. */
export const remedies = {
  /** The way to what is missing, if there is one. */
  wayTo: (_lack: Lack): Way | undefined => undefined,
};

export const takeWay = (lack: Lack): void => remedies.wayTo(lack)?.go();

/** The button that leads to what is missing. What it lies on may have to be closed first: `go` then does both. */
export function remedyButton(lack: Lack, go = takeWay): Markup | false {
  const way = remedies.wayTo(lack);
  return way !== undefined && html`<button class="btn btn-sm remedy" ${tap(go, lack)}>${way.label}</button>`;
}
