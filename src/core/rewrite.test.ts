import { expect, test } from "vitest";
import { compareMarkup, cut } from "./rewrite";

const compare = (before: string, markup: string) => compareMarkup(cut(before), cut(markup));

const bar = (width: number, text: string) => `<p title="it&#39;s"><i style="width:${width}%"></i> <b>${text}</b></p>`;

test("a number and a bar that move on are found by their places", () => {
  expect(compare(bar(10, "1 XP"), bar(20, "2 XP"))).toEqual({
    texts: [{ at: 1, before: "1 XP", now: "2 XP" }],
    attributes: [{ at: 1, name: "style", before: "width:10%", now: "width:20%" }],
    textCount: 2,
    elementCount: 3,
  });
});

test("an element may write its tag in another way, and attributes come and go", () => {
  const row = compare(
    '<p title="it\'s" data-live="" data-at="a"></p>',
    '<p\n  data-live title="it&#39;s" disabled></p>',
  );
  expect(row?.attributes).toEqual([
    { at: 0, name: "data-at", before: "a", now: null },
    { at: 0, name: "disabled", before: null, now: "" },
  ]);
});

test.each([
  ["another element", "<b>1</b>", "<i>1</i>"],
  ["one more element", "<b>1</b>", "<b>1</b><b>2</b>"],
  ["another class", '<b class="on">1</b>', '<b class="">1</b>'],
  ["another picture", '<img src="1">', '<img src="2">'],
  ["a text where none was", "<b></b>", "<b>1</b>"],
  ["a text that is gone", "<b>1</b>", "<b></b>"],
  ["an escaped sign", "<b>1</b>", "<b>1 &amp; 2</b>"],
])("%s needs the markup to be read", (_, before, markup) => {
  expect(compare(before, markup)).toBeNull();
});
