import { SERVER_TIME } from "./cloud";

/** A value as the local database keeps it: maps only, none of them empty. Null is nothing at all. */
export type Tree = string | number | boolean | { [key: string]: Tree } | null;

const isMap = (tree: Tree | undefined): tree is { [key: string]: Tree } => typeof tree === "object" && tree !== null;

/** The keys of a path. Paths and keys can't hold signs that mean something to the database. */
export function keysOf(path: string): string[] {
  const keys = path.split("/").filter((key) => key !== "");
  // biome-ignore lint/suspicious/noControlCharactersInRegex: a real database refuses them
  const bad = keys.find((key) => /[.#$[\]\x00-\x1f\x7f]/.test(key));
  if (bad !== undefined) throw new Error(`The key ${JSON.stringify(bad)} has a sign that the database does not take`);
  return keys;
}

/** Copies a value into the form that is kept, refusing what can't be stored. */
export function toTree(value: unknown): Tree {
  if (value === null || typeof value === "string" || typeof value === "boolean") return value;
  if (typeof value === "number" && Number.isFinite(value)) return value;
  if (typeof value !== "object") throw new Error(`The database does not take the value ${String(value)}`);
  if (".sv" in value) return structuredClone(value) as Tree;
  const entries = Object.entries(value).map(([key, child]): [string, Tree] => {
    if (keysOf(key)[0] !== key) throw new Error(`The database does not take the key ${JSON.stringify(key)}`);
    return [key, toTree(child)];
  });
  const kept = entries.filter(([, child]) => child !== null);
  return kept.length ? Object.fromEntries(kept) : null;
}

/** Fills in what only the server knows: the time, and the sum of a stored number and what is to be added. */
export function fillIn(tree: Tree, time: number, stored: Tree): Tree {
  if (!isMap(tree)) return tree;
  const asked = tree[".sv"];
  if (asked === SERVER_TIME[".sv"]) return time;
  if (isMap(asked)) return Number(asked.increment) + (typeof stored === "number" ? stored : 0);
  return Object.fromEntries(
    Object.entries(tree).map(([key, child]) => [key, fillIn(child, time, treeAt(stored, [key]))]),
  );
}

/** Whether what is stored is what was written, with anything that the server may have filled in. */
export function isWritten(written: Tree, stored: Tree): boolean {
  if (!isMap(written)) return written === stored;
  if (".sv" in written) return typeof stored === "number";
  const keys = Object.keys(written);
  return (
    isMap(stored) &&
    Object.keys(stored).length === keys.length &&
    keys.every((key) => isWritten(treeAt(written, [key]), treeAt(stored, [key])))
  );
}

/** Reads a value back. A map whose keys are whole numbers, at least half of them in use, comes as a list. */
export function fromTree(tree: Tree): unknown {
  if (!isMap(tree)) return tree;
  const entries = Object.entries(tree).map(([key, child]): [string, unknown] => [key, fromTree(child)]);
  const places = entries.map(([key]) => (/^(0|[1-9]\d*)$/.test(key) ? Number(key) : Number.POSITIVE_INFINITY));
  if (Math.max(...places) >= 2 * places.length) return Object.fromEntries(entries);
  return Object.assign([], Object.fromEntries(entries));
}

export const treeAt = (tree: Tree, keys: readonly string[]): Tree =>
  keys.reduce<Tree>((node, key) => (isMap(node) && Object.hasOwn(node, key) ? (node[key] ?? null) : null), tree);

/** A tree with another value at one place. The old one stays as it is, and maps that become empty go. */
export function withTreeAt(tree: Tree, keys: readonly string[], value: Tree): Tree {
  const [key, ...rest] = keys;
  if (key === undefined) return value;
  const others = isMap(tree) ? Object.entries(tree).filter(([name]) => name !== key) : [];
  const child = withTreeAt(treeAt(tree, [key]), rest, value);
  if (child !== null) others.push([key, child]);
  return others.length ? Object.fromEntries(others) : null;
}

/** Whole numbers come first and by size, all other keys by their letters. */
export function compareKeys(a: string, b: string): number {
  const [x, y] = [a, b].map((key) => (/^-?\d+$/.test(key) ? Number(key) : Number.POSITIVE_INFINITY)) as [
    number,
    number,
  ];
  if (x !== y) return x < y ? -1 : 1;
  return a < b ? -1 : a > b ? 1 : 0;
}
