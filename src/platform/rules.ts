import { type Tree, treeAt } from "./local-tree";
import { type Names, type Rule, readRule } from "./rule-language";

/** Access rules in the form that the cloud's database takes: a tree of paths with conditions. */
export interface RuleTree {
  [key: string]: RuleTree | string | boolean | undefined;
}

type Kind = ".read" | ".write" | ".validate";

/** Who asks, and when. */
interface Asker {
  uid: string | null;
  now: number;
}

export interface AccessRules {
  mayRead(tree: Tree, keys: readonly string[], asker: Asker): boolean;
  /** Judges one changed path by everything stored before and after the whole change. */
  mayWrite(before: Tree, after: Tree, keys: readonly string[], asker: Asker): boolean;
}

interface Stop {
  rules: RuleTree;
  keys: readonly string[];
  names: Names;
}

const isTree = (rules: unknown): rules is RuleTree => typeof rules === "object" && rules !== null;

/** The rules for one child: those under its own name, or else those under a `$name`, which then stands for its key. */
function childOf({ rules, keys, names }: Stop, key: string): Stop | null {
  const own = Object.hasOwn(rules, key) ? rules[key] : undefined;
  if (isTree(own)) return { rules: own, keys: [...keys, key], names };
  const wild = Object.keys(rules).find((name) => name.startsWith("$"));
  const others = wild === undefined ? undefined : rules[wild];
  return isTree(others) ? { rules: others, keys: [...keys, key], names: { ...names, [String(wild)]: key } } : null;
}

export function accessRules(root: RuleTree): AccessRules {
  const read = new Map<string, Rule>();
  const holds = (kind: Kind, { rules, keys, names }: Stop, before: Tree, after: Tree): boolean => {
    const source = rules[kind];
    if (typeof source !== "string") return source === true;
    const rule = read.get(source) ?? readRule(source);
    read.set(source, rule);
    return rule({ ...names, data: { tree: before, keys }, newData: { tree: after, keys } }) === true;
  };

  /** Every place with rules from the root to the path. */
  const way = (keys: readonly string[], { uid, now }: Asker, tree: Tree): Stop[] => {
    const names = { auth: uid === null ? null : { uid }, now, root: { tree, keys: [] } };
    const stops: Stop[] = [{ rules: root, keys: [], names }];
    for (const key of keys) {
      const next = childOf(stops[stops.length - 1] as Stop, key);
      if (!next) break;
      stops.push(next);
    }
    return stops;
  };

  const valid = (stop: Stop, before: Tree, after: Tree): boolean =>
    stop.rules[".validate"] === undefined || holds(".validate", stop, before, after);

  const validBelow = (stop: Stop, before: Tree, after: Tree): boolean => {
    const value = treeAt(after, stop.keys);
    if (typeof value !== "object" || value === null || !Object.values(stop.rules).some(isTree)) return true;
    return Object.keys(value).every((key) => {
      const child = childOf(stop, key);
      return !child || (valid(child, before, after) && validBelow(child, before, after));
    });
  };

  return {
    mayRead: (tree, keys, asker) => way(keys, asker, tree).some((stop) => holds(".read", stop, tree, tree)),
    mayWrite: (before, after, keys, asker) => {
      const stops = way(keys, asker, before);
      if (!stops.some((stop) => holds(".write", stop, before, after))) return false;
      // What is gone needs no form.
      if (treeAt(after, keys) === null) return true;
      const last = stops[stops.length - 1] as Stop;
      return (
        stops.every((stop) => valid(stop, before, after)) &&
        (last.keys.length < keys.length || validBelow(last, before, after))
      );
    },
  };
}
