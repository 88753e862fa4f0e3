import { keysOf, type Tree, toTree, withTreeAt } from "../local-tree";

/** A cloud's content with these values at their paths, whatever its rules say. */
export const fillTree = (values: Readonly<Record<string, unknown>>, before: Tree = null): Tree =>
  Object.entries(values).reduce((tree, [path, value]) => withTreeAt(tree, keysOf(path), toTree(value)), before);
