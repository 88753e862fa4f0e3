import { expect, test } from "vitest";
import { _ssPix } from "./pix";

const pal = { r: "#ff0000", k: "#000000" };

test("a colour is one path of runs, and what the palette lacks is transparent", () => {
  expect(_ssPix({ pal, rows: ["rrk.rr", "..?..."] }, 3)).toBe(
    '<svg width="18" height="6" viewBox="0 0 6 2" shape-rendering="crispEdges">' +
      '<path fill="#ff0000" d="M0 0h2v1H0zM4 0h2v1H4z"/><path fill="#000000" d="M2 0h1v1H2z"/></svg>',
  );
});

test("a mirrored sprite has its first column last", () => {
  expect(_ssPix({ pal, rows: ["rk.."] }, 2, true)).toContain('fill="#ff0000" d="M3 0h1v1H3z"');
});
