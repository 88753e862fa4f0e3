import "./summary.css";
import { itemIcon } from "../art/item-icon";
import { fmtCount } from "../core/format";
import { type Hole, html, type Markup } from "../core/markup";
import { getItemDisplay } from "../core/text";
import type { Found } from "../items/loot";
import { figures } from "./figures";
import { lootChip, lootGroup } from "./loot-groups";

/* The card that sums up a session when it has ended. */

interface Summary {
  colour: string;
  title: Hole;
  time: string;
  figures: Hole[];
  /** Groups of loot; empty ones are left out. */
  loot: Hole;
  /** More attributes: what a tap does. */
  call?: Markup;
}

export const summaryCard = ({ colour, title, time, figures: numbers, loot, call }: Summary): Markup => html`
  <div class="card summary" style="--accent:${colour}" ${call}>
    <div class="summary-title"><b>${title}</b><span>${time}</span></div>
    ${figures(...numbers)}
    ${loot}
  </div>`;

const SHOWN_FROM = { always: 1, "when several": 2 };

interface GroupLook {
  /** Of the title and the names; without one they have their usual colour. */
  colour?: string;
  /** Whether a single piece is counted too. */
  counted?: keyof typeof SHOWN_FROM;
}

/** One kind of what was found. */
export const summaryGroup = (
  title: Hole,
  found: readonly Found[],
  { colour, counted = "always" }: GroupLook = {},
): Markup =>
  lootGroup(
    title,
    colour ?? "var(--text)",
    found.map(({ name, qty }) =>
      lootChip(
        itemIcon(name, 16),
        getItemDisplay(name) + (qty >= SHOWN_FROM[counted] ? ` x${fmtCount(qty)}` : ""),
        colour,
      ),
    ),
  );
