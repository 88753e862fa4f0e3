/** A recipe of a production skill. */
export interface Recipe<Item extends string = string> {
  /** What a craft is started and saved by; no two recipes of any skill share one. */
  name: string;
  level: number;
  xp: number;
  /** Milliseconds, before any speed. */
  time: number;
  input: Readonly<Partial<Record<Item, number>>>;
  output: Item;
  /** How many of the output one craft makes; 1 when missing. */
  qty?: number;
}
