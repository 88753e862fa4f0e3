/*
 * Reads markup into pieces, writes it back unchanged, and looks at the tags, contents and
 * attributes found on the way.
 */
import { expect, test } from "vitest";
import { attributesOf, markupOf, readPieces } from "./pieces";

const ROW = `<div class="row" data-tap="eat('Cook&#39;s pie')"><img src="a.png" hidden><b>1 &lt; 2</b> left</div>`;

// The number counts top-level pieces only: in the first row three texts, one of them a lone space,
// and two elements.
test.each([
  ["texts between elements", ` a <b>1</b> <i></i> b`, 5],
  ["what stands alone", `<img src="a.png"><br><input type="text">`, 3],
  ["a section with all that is in it", `<section id="a">${ROW}${ROW}</section><section></section>`, 2],
  ["a drawing", `<svg viewBox="0 0 1 1"><path d="M0 0"/></svg>${ROW}`, 2],
])("markup is read into pieces and back: %s", (_, markup, count) => {
  const pieces = readPieces(markup);
  expect(pieces).toHaveLength(count);
  expect(pieces.map(markupOf).join("")).toBe(markup);
});

test("a piece knows what is in it, and its attributes as the page has them", () => {
  const [row] = readPieces(ROW);
  // `inner` keeps its escapes as written, while `attributesOf` below resolves them.
  expect(row?.children?.map(({ tag, inner }) => [tag, inner])).toEqual([
    ['<img src="a.png" hidden>', ""],
    ["<b>", "1 &lt; 2"],
    ["", " left"],
  ]);
  expect([...attributesOf(row?.tag ?? "")]).toEqual([
    ["class", "row"],
    ["data-tap", "eat('Cook's pie')"],
  ]);
  // An attribute without a value reads as empty text, not as undefined.
  expect(attributesOf(row?.children?.[0]?.tag ?? "").get("hidden")).toBe("");
});
