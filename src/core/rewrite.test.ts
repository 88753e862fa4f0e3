import { expect, test } from "vitest";
import { compareMarkup } from "./rewrite";

const bar = (width: number, text: string) => `<p title="it&#39;s"><i style="width:${width}%"></i> <b>${text}</b></p>`;

test("a number and a bar that move on are found by their places", () => {
  expect(compareMarkup(bar(10, "1 XP"), bar(20, "2 XP"))).toEqual({
    texts: [{ at: 1, before: "1 XP", now: "2 XP" }],
    styles: [{ at: 1, before: "width:10%", now: "width:20%" }],
    textCount: 2,
    elementCount: 3,
  });
  expect(compareMarkup(bar(10, "1").replace("&#39;", "'"), bar(10, "2"))?.texts).toHaveLength(1);
});

test.each([
  ["another element", "<b>1</b>", "<i>1</i>"],
  ["one more element", "<b>1</b>", "<b>1</b><b>2</b>"],
  ["another attribute", '<b class="on">1</b>', '<b class="">1</b>'],
  ["another attribute beside the style", '<b style="" title="1"></b>', '<b style="" title="2"></b>'],
  ["a text where none was", "<b></b>", "<b>1</b>"],
  ["a text that is gone", "<b>1</b>", "<b></b>"],
  ["an escaped sign", "<b>1</b>", "<b>1 &amp; 2</b>"],
])("%s needs the markup to be read", (_, before, markup) => {
  expect(compareMarkup(before, markup)).toBeNull();
});
