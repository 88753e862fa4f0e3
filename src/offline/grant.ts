import { fight } from "../core/fight";
import { game, replaceGame } from "../core/game";
import { run } from "../core/run";
import { type AwayOutcome, newAwayOutcome, type OfflineResults } from "./results";

/** What works a span of time away off, and what writes the yield into the record. */
export const simulators = {
  calculateOfflineProgress: (_span: number): OfflineResults | null => null,
  applyOfflineProgress: (_results: OfflineResults): void => {},
  processBackgroundTime: (_span: number): AwayOutcome => newAwayOutcome(),
};

/**
 * Runs a grant that happens whole or not at all: when it fails, the record and what runs are as before, so that the
 * span can be granted again.
 */
export function wholeOrNot<T>(grant: () => T): T {
  const before = structuredClone({ game, run, currentFight: fight.currentFight });
  try {
    return grant();
  } catch (error) {
    replaceGame(before.game);
    Object.assign(run, before.run);
    fight.currentFight = before.currentFight;
    throw error;
  }
}
