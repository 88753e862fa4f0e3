/*
 * Checks that a notice's text is escaped before its marks become markup.
 */
import { expect, test } from "vitest";
import { _notifHtml, mark, tierMark } from "./toasts";

// Tier 12 gets a class, tier 3 a colour, tier 1 bold; a colour that fails the pattern turns bold
// too.
test.each([
  [
    `<b>x</b> ${tierMark("Bow", 12)}`,
    '&lt;b&gt;x&lt;/b&gt; <span class="rarity-text-12" style="font-weight:600">Bow</span>',
  ],
  [tierMark('a "Bow"', 3), '<span style="color:#0070dd;font-weight:600">a &quot;Bow&quot;</span>'],
  [tierMark("Bow", 1), "<b>Bow</b>"],
  [mark(5, "var(--gold)"), '<span style="color:var(--gold);font-weight:600">5</span>'],
  [mark("x", "red;background:url(y)"), "<b>x</b>"],
])("the notice %s is drawn safely", (text, markup) => {
  expect(_notifHtml(text)).toBe(markup);
});
