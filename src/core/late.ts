/** What a page needs only later, such as code of its own. */
export interface Late<T> {
  /** What has come; null until then. */
  readonly now: T | null;
  /** Sends for it, once. Null when that fails, and then the next call tries again. */
  fetch(): Promise<T | null>;
}

/** `come` is told once it is here. */
export function late<T>(load: () => Promise<T>, come: (value: T) => void = () => {}): Late<T> {
  let now: T | null = null;
  let coming: Promise<T | null> | null = null;
  const bring = async (): Promise<T | null> => {
    try {
      now = await load();
      come(now);
    } catch (error) {
      console.warn("Could not load a part of the game", error);
      coming = null;
    }
    return now;
  };
  return {
    get now() {
      return now;
    },
    fetch: () => {
      coming ??= bring();
      return coming;
    },
  };
}
