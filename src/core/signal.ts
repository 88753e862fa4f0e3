/** News that something basic has for whoever is above it. */
export interface Signal<A extends unknown[]> {
  on(run: (...args: A) => void): void;
  emit(...args: A): void;
}

/** Handlers run at once, in the order in which they were connected. */
export function signal<A extends unknown[]>(): Signal<A> {
  const handlers: ((...args: A) => void)[] = [];
  return {
    on: (run) => void handlers.push(run),
    emit: (...args) => {
      for (const run of handlers) run(...args);
    },
  };
}
