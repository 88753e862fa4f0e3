import { expect, test } from "vitest";
import { _nh, _nhRar, _notifHtml } from "./toasts";

test.each([
  [
    `<b>x</b> ${_nhRar("Bow", 12)}`,
    '&lt;b&gt;x&lt;/b&gt; <span class="rarity-text-12" style="font-weight:600">Bow</span>',
  ],
  [_nhRar('a "Bow"', 3), '<span style="color:#0070dd;font-weight:600">a &quot;Bow&quot;</span>'],
  [_nhRar("Bow", 1), "<b>Bow</b>"],
  [_nh(5, "var(--gold)"), '<span style="color:var(--gold);font-weight:600">5</span>'],
  [_nh("x", "red;background:url(y)"), "<b>x</b>"],
])("the notice %s is drawn safely", (text, markup) => {
  expect(_notifHtml(text)).toBe(markup);
});
