/*
 * The game's own markup, read into pieces. A browser takes much longer to read it, since it makes elements at once; this
 * only finds out what has changed.
 */

/** An element or a text of the markup, and the node on the page that was made from it. */
export interface Piece {
  /** The opening tag; empty for a text. */
  tag: string;
  /** All that is between the tags, or the text itself. */
  inner: string;
  /** Null until somebody asks. */
  children: Piece[] | null;
  node: ChildNode | null;
  parent: Piece | null;
  /** Somebody else has written its attributes since it was drawn. */
  written: boolean;
  /** Somebody else has changed what is in it. */
  torn: boolean;
  /** Something further inside was drawn or changed on its own, so `inner` no longer tells what the page shows. */
  stale: boolean;
}

export const newPiece = (tag: string, inner: string): Piece => ({
  tag,
  inner,
  children: null,
  node: null,
  parent: null,
  written: false,
  torn: false,
  stale: false,
});

const ALONE = new Set(["area", "br", "col", "hr", "img", "input", "source", "wbr"]);
/** None of these stands within another of its kind, so all that is in one is found without reading it. */
const READ_LATER = new Set(["section", "svg"]);

export const nameOf = (tag: string): string => tag.slice(1, tag.search(/[\s/>]/)).toLowerCase();

export const markupOf = ({ tag, inner }: Piece): string => {
  const name = nameOf(tag);
  return tag && !ALONE.has(name) ? `${tag}${inner}</${name}>` : tag || inner;
};

export function readPieces(text: string): Piece[] {
  const top: Piece[] = [];
  const open: { piece: Piece; from: number }[] = [];
  let into = top;
  let at = 0;
  while (at < text.length) {
    const start = text.indexOf("<", at);
    if (start !== at) into.push(newPiece("", text.slice(at, start < 0 ? text.length : start)));
    if (start < 0) break;
    at = text.indexOf(">", start) + 1;
    if (!at) break;
    if (text[start + 1] === "/") {
      const last = open.pop();
      if (last) last.piece.inner = text.slice(last.from, start);
      into = open.at(-1)?.piece.children ?? top;
      continue;
    }
    const piece = newPiece(text.slice(start, at), "");
    const name = nameOf(piece.tag);
    into.push(piece);
    if (READ_LATER.has(name)) {
      const end = text.indexOf(`</${name}>`, at);
      piece.inner = text.slice(at, end);
      at = end + name.length + 3;
    } else if (!ALONE.has(name)) {
      piece.children = into = [];
      open.push({ piece, from: at });
    }
  }
  return top;
}

const SIGNS: Readonly<Record<string, string>> = { amp: "&", lt: "<", gt: ">", quot: '"', "#39": "'", nbsp: "\u00a0" };

function readSign(sign: string, name: string): string {
  const known = SIGNS[name];
  if (known !== undefined) return known;
  const reader = document.createElement("textarea");
  reader.innerHTML = sign;
  return reader.value;
}

/** Markup of a text or a value as the page shows it. */
export const plain = (text: string): string =>
  text.includes("&") ? text.replace(/&(#?\w+);/g, (sign, name: string) => readSign(sign, name)) : text;

const ATTRIBUTE = /\s([^\s=>"/]+)(?:="([^"]*)")?/g;

export const attributesOf = (tag: string): Map<string, string> =>
  new Map([...tag.matchAll(ATTRIBUTE)].map(([, name = "", value = ""]) => [name.toLowerCase(), plain(value)]));
