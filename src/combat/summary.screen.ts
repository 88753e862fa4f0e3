/*
 * Shows a card that sums up a session: its time, kills, gold and loot by kind. The markup is built
 * from the session at the moment of the call, so the card is a snapshot and later kills don't
 * change it. One card object is shared by showing, hiding and the button that closes it.
 */
import "./summary.css";
import { passingCard } from "../core/dialogs";
import { fmt, fmtCount, fmtTime, STAT_COLOR } from "../core/format";
import { game } from "../core/game";
import { html, type Markup } from "../core/markup";
import type { SessionLoot } from "../core/session-loot";
import { sessionMs } from "../core/tally";
import { tap } from "../core/taps";
import { tHud, tMisc } from "../core/text";
import { splitLoot } from "../items/loot";
import { figure } from "../parts/figures";
import { inEventColours } from "../parts/loot-kinds";
import { summaryCard, summaryGroup } from "../parts/summary";
import { getEventColor } from "../world/calendar";

/**
 * Made once for the module, so that hideLootSummary and the tap on the card act on the same card
 * that showLootSummary opened.
 */
const summary = passingCard("loot-summary");

/** A new fight needs the room. */
export const hideLootSummary = (): void => summary.hide();

/** Sums up the session that the player has fled from. */
export const showLootSummary = (session: SessionLoot): void => summary.show(sumUp(session));

/**
 * Only reads the session, and leaves resetting it or stopping its clock to others.
 */
function sumUp(session: SessionLoot): Markup {
  // Divides the items by the three named kinds; what belongs to none of them ends up in others and
  // is listed under "Items Looted:".
  const { event, pets, ammo, others } = splitLoot(session.items, "event", "pets", "ammo");
  // The colour follows the combat style that the game holds now; the session itself isn't asked
  // for one. The line "No items looted" depends on the whole item record, so a session that
  // brought nothing but ammo or pets doesn't show it.
  return summaryCard({
    colour: STAT_COLOR[game.combatStyle],
    title: tMisc("Loot"),
    time: fmtTime(sessionMs(session)),
    figures: [
      figure(tHud("Vanquished"), fmtCount(session.kills)),
      figure(tHud("Gold"), fmt(session.gold), "text-gold"),
    ],
    loot: [
      summaryGroup(tMisc("Pets Looted:"), pets, { colour: "var(--purple)" }),
      summaryGroup(tMisc("Items Looted:"), others),
      !Object.keys(session.items).length && html`<p class="text-dim">${tMisc("No items looted")}</p>`,
      summaryGroup(tMisc("Ammo Looted:"), ammo),
      summaryGroup(inEventColours(tMisc("Event Items:")), event, { colour: getEventColor() }),
    ],
    call: tap(summary.close),
  });
}
