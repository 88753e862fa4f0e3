/** What a table holds under a key that may be any text. Plain indexing would also find what every object has, as "constructor". */
export const lookUp = <T>(table: Readonly<Record<string, T>> | undefined, key: string): T | undefined =>
  table && Object.hasOwn(table, key) ? table[key] : undefined;
