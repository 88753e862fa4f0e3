import { platform } from "../platform/platform";

/*
 * The device has one game, and a browser may show it on several pages. The one that the player looks at takes the turn
 * and begins with what the device holds then. From the others nothing gets out any more.
 */

const TURN_KEY = "quillfen_turn";
/** Who turns to a page can be seen there before the one that they come from has saved for the last time. */
export const HANDOVER_MS = 200;

let turn: string | null = null;

/** Null where storage refuses: then there is nothing to share, either. */
function lastTurn(): string | null {
  try {
    return platform.storage.get(TURN_KEY);
  } catch {
    return null;
  }
}

/** Whether no other page has taken the turn since. */
export const hasTurn = (): boolean => [turn, null].includes(lastTurn());

/** The player looks at this page. What it knows of the game may be old. */
export function takeTurn(): void {
  turn = String(Number(lastTurn()) + 1);
  try {
    platform.storage.set(TURN_KEY, turn);
  } catch {
    turn = lastTurn();
  }
}
