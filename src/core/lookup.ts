/** What a table holds under a key that may be any text. Plain indexing would also find what every object has, as "constructor". */
export const lookUp = <T>(table: Readonly<Record<string, T>> | undefined, key: string): T | undefined =>
  table && Object.hasOwn(table, key) ? table[key] : undefined;

/** Asks once for each name and then knows the answer, for what follows from tables alone. */
export function remembered<T extends NonNullable<unknown> | null>(find: (name: string) => T): (name: string) => T {
  const known = new Map<string, T>();
  return (name) => {
    let answer = known.get(name);
    if (answer === undefined) {
      answer = find(name);
      known.set(name, answer);
    }
    return answer;
  };
}
