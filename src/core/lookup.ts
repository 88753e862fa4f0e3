/** What a table holds under a key that may be any text. Plain indexing would also find what every object has, as "constructor". */
export const lookUp = <T>(table: Readonly<Record<string, T>> | undefined, key: string): T | undefined =>
  table && Object.hasOwn(table, key) ? table[key] : undefined;

/** Asks once for each name, or list of names, and then knows the answer, for what follows from tables alone. */
export function remembered<T extends NonNullable<unknown> | null, Q = string>(find: (names: Q) => T): (names: Q) => T {
  const known = new Map<string, T>();
  return (names) => {
    const key = String(names);
    let answer = known.get(key);
    if (answer === undefined) {
      answer = find(names);
      known.set(key, answer);
    }
    return answer;
  };
}
