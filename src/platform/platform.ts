import { browserDevice } from "./browser";
import type { Device } from "./device";

/**
 * The outside world of the game. The page uses the browser's; tests and the time-away simulation put others in its
 * place with `usePlatform`.
 */
export const platform: Device = browserDevice();

/** Replaces parts of the outside world and returns a function that puts the previous ones back. */
export function usePlatform(parts: Partial<Device>): () => void {
  const before = { ...platform };
  Object.assign(platform, parts);
  return () => void Object.assign(platform, before);
}
