import { escapeHtml, Markup } from "./markup";

/** What a tap can hand to its function: it stands in the markup, so only plain values. */
export type TapArg = string | number | boolean | null;

// biome-ignore lint/suspicious/noExplicitAny: the types of the arguments are checked where the markup is written
type Handler = (...args: any[]) => unknown;

const names = new Map<Handler, string>();
const handlers = new Map<string, Handler>();

/** The name under which a function stands in the markup: its own, with a number where two share one. */
function nameOf(run: Handler): string {
  const known = names.get(run);
  if (known) return known;
  let name = run.name || "tap";
  for (let i = 2; handlers.has(name); i++) name = `${run.name || "tap"}_${i}`;
  names.set(run, name);
  handlers.set(name, run);
  return name;
}

const write = (arg: TapArg): string =>
  typeof arg === "string" ? `'${arg.replace(/[\\']/g, (sign) => `\\${sign}`)}'` : String(arg);

/** A call as it stands in an attribute; `runCall` reads it back. */
export const call = (run: Handler, args: readonly TapArg[]): string =>
  escapeHtml(`${nameOf(run)}(${args.map(write).join(",")})`);

/**
 * Makes an element call a function when it is tapped: `<button ${tap(startCooking, "minnow")}>`. The innermost tapped
 * element with a call answers alone. The function must be one that lasts, not one made while drawing. A button whose
 * arguments change with each tap loses fast ones: they were aimed at what it did before (`core/aim.ts`).
 */
export const tap = <A extends TapArg[]>(run: (...args: A) => unknown, ...args: A): Markup =>
  new Markup(`data-tap="${call(run, args)}"`);

/** As `tap`, for a text field or a slider: the function gets the field's value as its last argument at every change. */
export const typed = <A extends TapArg[]>(run: (...args: [...A, string]) => unknown, ...args: A): Markup =>
  new Markup(`data-typed="${call(run, args)}"`);

/** As `typed`, but only when the player is done: a field left, a choice made, a slider let go. */
export const changed = <A extends TapArg[]>(run: (...args: [...A, string]) => unknown, ...args: A): Markup =>
  new Markup(`data-changed="${call(run, args)}"`);

/** Reads a call back and makes it. Unknown names and texts in another form do nothing. */
export function runCall(text: string, ...more: unknown[]): void {
  const [, name = "", list = ""] = /^(\w+)\((.*)\)$/s.exec(text) ?? [];
  const run = handlers.get(name);
  if (!run) return;
  const args = [...list.matchAll(/'((?:\\.|[^'\\])*)'|([^,]+)/gs)].map(([, quoted, plain]) =>
    quoted === undefined ? (JSON.parse(plain ?? "null") as TapArg) : quoted.replace(/\\(.)/gs, "$1"),
  );
  run(...args, ...more);
}

/** Answers the calls of the whole page. */
export function listenForTaps(page: Document): void {
  const find = (event: Event, kind: string): HTMLElement | null =>
    event.target instanceof Element ? event.target.closest<HTMLElement>(`[data-${kind}]`) : null;
  // A picture that a moving mouse carries away would take the click with it.
  page.addEventListener("dragstart", (event) => event.preventDefault());
  page.addEventListener("click", (event) => {
    const element = find(event, "tap");
    if (element && !element.matches(":disabled")) runCall(element.dataset.tap ?? "");
  });
  for (const [event, kind] of [
    ["input", "typed"],
    ["change", "changed"],
  ] as const) {
    page.addEventListener(event, (happened) => {
      const field = find(happened, kind);
      if (
        field instanceof HTMLInputElement ||
        field instanceof HTMLSelectElement ||
        field instanceof HTMLTextAreaElement
      )
        runCall(field.dataset[kind] ?? "", field.value);
    });
  }
}
