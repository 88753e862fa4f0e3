/*
 * Keeps in the saved game which gear styles the forge lists.
 */
import { game } from "../core/game";
import { saveGame } from "../core/save";
import { render } from "../core/screen";
import type { CombatStyle } from "../core/types";

export type ForgeStyle = CombatStyle | "skilling";
export const FORGE_STYLES: readonly ForgeStyle[] = ["melee", "ranged", "magic", "skilling"];

/** Whether the forge lists gear of this style. */
export const showsForgeStyle = (style: ForgeStyle): boolean => game.forgeStyles?.[style] !== false;

export function toggleForgeStyle(style: ForgeStyle): void {
  // Later entries win: defaults, then saved choices, then the flipped style. A style never set
  // counts as shown, so its first toggle stores false.
  game.forgeStyles = {
    melee: true,
    ranged: true,
    magic: true,
    skilling: true,
    ...game.forgeStyles,
    [style]: !showsForgeStyle(style),
  };
  saveGame();
  render();
}
