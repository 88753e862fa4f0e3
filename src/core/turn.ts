import { storedText, storeText } from "./storage";

/*
 * The device has one game, and a browser may show it on several pages. The one that the player looks at takes the turn
 * and begins with what the device holds then. From the others nothing gets out any more.
 */

const TURN_KEY = "quillfen_turn";

let turn: string | null = null;

/** Whether no other page has taken the turn since. */
export const hasTurn = (): boolean => [turn, null].includes(storedText(TURN_KEY));

/** The player looks at this page. What it knows of the game may be old. */
export function takeTurn(): void {
  turn = String(Number(storedText(TURN_KEY)) + 1);
  storeText(TURN_KEY, turn);
}
