/*
 * Turns the text of an access rule into a function that can be run often. The source is cut into
 * tokens, nested readers take them from the front, and each reader gives back a closure that waits
 * for the names of one request. Places travel through these closures as a tree and keys, and a
 * value is looked up only when a method such as `val()` asks for it. A fault found while reading
 * reaches the caller; one found while running becomes a refusal.
 */
import { type Tree, treeAt } from "./local-tree";

/** One place of the database, as a rule sees it. */
interface Place {
  tree: Tree;
  keys: readonly string[];
}

/** What a rule can name: `auth`, `now`, `root`, `data`, `newData` and the keys that stand for `$names` of its path. */
export type Names = Readonly<Record<string, unknown>>;

export type Rule = (names: Names) => unknown;

class RuleError extends Error {}

/**
 * Typed as `never`, so that it can stand after `??` or in a branch of `? :` without changing the
 * type of the whole expression.
 */
const fail = (reason: string): never => {
  throw new RuleError(reason);
};

const text = (value: unknown): string => (typeof value === "string" ? value : fail("not a text"));
const number = (value: unknown): number => (typeof value === "number" ? value : fail("not a number"));
const flag = (value: unknown): boolean => (typeof value === "boolean" ? value : fail("not true or false"));

/** What places can tell. */
const methods: Record<string, (place: Place, args: readonly unknown[]) => unknown> = {
  val: ({ tree, keys }) => treeAt(tree, keys),
  exists: ({ tree, keys }) => treeAt(tree, keys) !== null,
  isNumber: ({ tree, keys }) => typeof treeAt(tree, keys) === "number",
  parent: ({ tree, keys }) => (keys.length ? { tree, keys: keys.slice(0, -1) } : fail("nothing is above the root")),
  // A path may hold several steps: `child('a/b')` on the keys `x` gives `x`, `a`, `b`.
  child: ({ tree, keys }, [path]) => ({ tree, keys: [...keys, ...text(path).split("/")] }),
  // Without names this asks only whether an object is there; with names, each must hold something
  // in it.
  hasChildren: ({ tree, keys }, [names = []]) => {
    const value = treeAt(tree, keys);
    return (
      typeof value === "object" &&
      value !== null &&
      (names as readonly string[]).every((name) => treeAt(value, [name]) !== null)
    );
  },
};

/** Both sides of a comparison or calculation are numbers; only `+` also joins texts. */
const operators: Record<string, (a: unknown, b: unknown) => unknown> = {
  "===": (a, b) => a === b,
  "!==": (a, b) => a !== b,
  "==": (a, b) => a === b,
  "!=": (a, b) => a !== b,
  "<": (a, b) => number(a) < number(b),
  "<=": (a, b) => number(a) <= number(b),
  ">": (a, b) => number(a) > number(b),
  ">=": (a, b) => number(a) >= number(b),
  "+": (a, b) => (typeof a === "string" ? a + text(b) : number(a) + number(b)),
  "-": (a, b) => number(a) - number(b),
  "*": (a, b) => number(a) * number(b),
  "/": (a, b) => number(a) / number(b),
  "%": (a, b) => number(a) % number(b),
};

/** From the loosest to the tightest. */
const BINDING = [["||"], ["&&"], ["===", "!==", "==", "!="], ["<", "<=", ">", ">="], ["+", "-"], ["*", "/", "%"]];

/** A pattern stands between slashes and only as a last argument; every other slash divides. */
const TOKEN =
  /\s*(?:\/([^/]+)\/(?=\))|(\d+(?:\.\d+)?)|'([^'\\]*)'|([$\w]+)|([=!]==?|[<>]=?|&&|\|\||[-+*/%!?:.,()[\]]))/y;

type Token = { value: string | number; kind: "constant" | "name" | "sign" };

function tokens(source: string): Token[] {
  const found: Token[] = [];
  // A copy, because a sticky pattern keeps its position in `lastIndex`, and a shared one would
  // carry it from one source into the next.
  const pattern = new RegExp(TOKEN);
  while (pattern.lastIndex < source.trimEnd().length) {
    // Kept before the match, since a failed one sets `lastIndex` back to 0 and the message would
    // show the wrong place.
    const at = pattern.lastIndex;
    const [, regex, digits, quoted, name, sign] =
      pattern.exec(source) ?? fail(`can't read the rule at "${source.slice(at)}"`);
    // Compared with undefined instead of tested for truth, because the quoted text `''` is empty
    // and still a constant.
    if (regex !== undefined) found.push({ kind: "constant", value: regex });
    else if (digits !== undefined) found.push({ kind: "constant", value: Number(digits) });
    else if (quoted !== undefined) found.push({ kind: "constant", value: quoted });
    else if (name !== undefined) found.push({ kind: "name", value: name });
    else found.push({ kind: "sign", value: sign ?? "" });
  }
  return found;
}

/**
 * Reads an expression of the database's access rules: the part of their language that ours use. Anything else fails
 * here. A rule that fails while it runs, such as one that counts with a text, refuses.
 */
export function readRule(source: string): Rule {
  // The readers below share this list and shorten it as they go, so the order of their calls must
  // follow the order of the source.
  const rest = tokens(source);
  // Constants and names give null, so a quoted text that looks like a bracket is never taken for
  // one.
  const peek = () => (rest[0]?.kind === "sign" ? rest[0].value : null);
  const skip = (sign: string): boolean => peek() === sign && rest.shift() !== undefined;
  const expect = (sign: string): void => void (skip(sign) || fail(`"${sign}" is missing in the rule ${source}`));

  // Takes the closing sign too. It may come at once, so `()` gives no items, but after a comma
  // another value must follow.
  const list = (end: string): Rule[] => {
    const items: Rule[] = [];
    while (!skip(end)) {
      if (items.length) expect(",");
      items.push(choice());
    }
    return items;
  };

  const simple = (): Rule => {
    if (skip("(")) {
      const inner = choice();
      expect(")");
      return inner;
    }
    if (skip("[")) {
      const items = list("]");
      return (names) => items.map((item) => item(names));
    }
    const token = rest.shift();
    if (!token || token.kind === "sign") return fail(`a value is missing in the rule ${source}`);
    const { kind, value } = token;
    if (kind === "constant") return () => value;
    if (value === "null") return () => null;
    if (value === "true" || value === "false") return () => value === "true";
    // Looked up when the rule runs, so a name without meaning refuses then instead of failing
    // while the rule is read.
    return (names) => (value in names ? names[value] : fail(`${value} has no meaning here`));
  };

  const withMembers = (): Rule => {
    let subject = simple();
    while (skip(".")) {
      const name = String(rest.shift()?.value);
      // The closures run after the loop, when `subject` is the whole chain; reading it there would
      // make them call themselves.
      const owner = subject;
      if (!skip("(")) {
        // A member of null is null, so `auth.uid` can be compared even when nobody is signed in.
        subject = (names) => (owner(names) as Names | null)?.[name] ?? null;
        continue;
      }
      const args = list(")");
      if (name === "matches") {
        subject = (names) => new RegExp(text(args[0]?.(names))).test(text(owner(names)));
        continue;
      }
      const method = methods[name] ?? fail(`the rules here don't know ${name}()`);
      subject = (names) =>
        method(
          owner(names) as Place,
          args.map((arg) => arg(names)),
        );
    }
    return subject;
  };

  const signed = (): Rule => {
    if (!skip("!")) return withMembers();
    const inner = signed();
    return (names) => !flag(inner(names));
  };

  // Reads one row of `BINDING` and leaves the operands to the next tighter row, down to `signed`
  // after the last. In `1 + 2 * 3` the row of `+` takes 1, then has the row of `*` read 2 * 3,
  // which gives 7.
  const joined = (level: number): Rule => {
    const signs = BINDING[level];
    if (!signs) return signed();
    let left = joined(level + 1);
    // What is read so far becomes the left side of the next sign, so `10 - 3 - 2` is (10 - 3) - 2
    // = 5.
    for (let sign = peek(); typeof sign === "string" && signs.includes(sign); sign = peek()) {
      rest.shift();
      const [a, b, operator] = [left, joined(level + 1), operators[sign]];
      // `&&` and `||` have no entry among the operators, because their right side must not run
      // once the left has decided: a failure there would refuse the whole rule.
      if (operator) left = (names) => operator(a(names), b(names));
      else if (sign === "&&") left = (names) => flag(a(names)) && flag(b(names));
      else left = (names) => flag(a(names)) || flag(b(names));
    }
    return left;
  };

  // Both branches are choices again, so `a ? b : c ? d : e` groups to the right. Only the chosen
  // branch runs.
  const choice = (): Rule => {
    const condition = joined(0);
    if (!skip("?")) return condition;
    const yes = choice();
    expect(":");
    const no = choice();
    return (names) => (flag(condition(names)) ? yes(names) : no(names));
  };

  const rule = choice();
  // Without this, `1 2` would pass as 1 and the rest would be dropped unnoticed.
  if (rest.length) fail(`can't read all of the rule ${source}`);
  return (names) => {
    try {
      return rule(names);
    } catch (error) {
      // Other errors are passed on, such as the one from `RegExp` for a pattern that it can't
      // read.
      if (error instanceof RuleError) return false;
      throw error;
    }
  };
}
