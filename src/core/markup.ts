/** A piece of page markup. Made by `html` and `raw` only, so that plain text can't become markup by accident. */
export class Markup {
  readonly text: string;
  constructor(text: string) {
    this.text = text;
  }
  toString(): string {
    return this.text;
  }
}

export type Hole = Markup | string | number | boolean | null | undefined | readonly Hole[];

const ENTITIES: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

export const escapeHtml = (text: string): string =>
  /[&<>"']/.test(text) ? text.replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign) : text;

function fill(hole: Hole): string {
  if (hole instanceof Markup) return hole.text;
  if (typeof hole === "string") return escapeHtml(hole);
  if (typeof hole === "number") return String(hole);
  if (Array.isArray(hole)) return hole.map(fill).join("");
  return "";
}

const dense = new WeakMap<TemplateStringsArray, readonly string[]>();

/** The code's indentation says nothing to the page, and a long list holds it thousands of times. */
function withoutIndentation(parts: TemplateStringsArray): readonly string[] {
  const texts = parts.map((text) => text.replace(/\n\s+/g, "\n"));
  dense.set(parts, texts);
  return texts;
}

/** Markup with holes: text in a hole is escaped, markup is not, lists are joined, and null, true and false show nothing. */
export function html(template: TemplateStringsArray, ...holes: Hole[]): Markup {
  const parts = dense.get(template) ?? withoutIndentation(template);
  let text = parts[0] ?? "";
  for (let i = 0; i < holes.length; i++) text += fill(holes[i]) + (parts[i + 1] ?? "");
  return new Markup(text);
}

/** Text of the game's own that is markup already: drawings, and phrases that hold bold words. */
export const raw = (text: string): Markup => new Markup(text);

export const NOTHING = new Markup("");

export const inColour = (colour: string | undefined, text: Hole): Markup =>
  html`<span style="color:${colour}">${text}</span>`;
export const boldIn = (colour: string | undefined, text: Hole): Markup => html`<b style="color:${colour}">${text}</b>`;
